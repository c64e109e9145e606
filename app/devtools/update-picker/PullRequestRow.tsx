import { useState } from 'react';
import { View } from 'react-native';
import { crashReporter } from '../../platform/crashReporter';
import { installUpdate, type UpdateStatus } from '../../platform/updates';
import { recordError } from '../../services/reporting/errors';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLActivityIndicator } from '../../ui/loading/TLActivityIndicator';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { PullRequest } from './pullRequests';

interface Props extends PullRequest {
  /** Of the update that runs. */
  currentKey?: string;
}

const attributes: Partial<Record<UpdateStatus, string>> = {
  installing: 'Codepush installing update',
  installed: 'Codepush installed completed',
  error: 'Codepush install error',
};

export function PullRequestRow({ id, title, deploymentKey, currentKey }: Props) {
  // Only the restart into the update ends it.
  const [isInstalling, setIsInstalling] = useState(false);
  const isActive = deploymentKey === currentKey;
  const label = isActive ? 'Active' : 'Install';

  function install() {
    setIsInstalling(true);
    installUpdate(deploymentKey ?? '', (status) => {
      const attribute = attributes[status];
      if (attribute) crashReporter.setAttribute(attribute, title);
    }).catch(recordError);
  }

  return (
    <View style={[atoms.flx_row, atoms.aic, atoms.pv3]}>
      <View style={[atoms.flx_i, atoms.mr2]}>
        <TLText style={[atoms.f7, atoms.b]}>#{id}</TLText>
        <TLText style={atoms.f5}>{title}</TLText>
      </View>
      <View style={[atoms.aic, { minWidth: 50 }]}>
        {isInstalling ? (
          <TLActivityIndicator style={{ height: 36 }} />
        ) : (
          <TLButton
            small
            semiRounded
            accessibilityLabel={`${label} #${id}`}
            disabled={isActive}
            style={[isActive ? atoms.bg_primary : atoms.bg_secondary, atoms.bw0]}
            textStyle={isActive ? atoms.black : atoms.white}
            onPress={install}
          >
            {label}
          </TLButton>
        )}
      </View>
    </View>
  );
}
