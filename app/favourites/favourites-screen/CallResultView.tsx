import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';

interface Props<Data> {
  data?: Data;
  error?: unknown;
  render: (data: Data) => ReactNode;
  onTryAgain: () => Promise<unknown>;
}

/** What a typed call has come to. An error takes the place of an earlier result. */
export function CallResultView<Data>({ data, error, render, onTryAgain }: Props<Data>) {
  const [isTrying, setIsTrying] = useState(false);

  function tryAgain() {
    setIsTrying(true);
    onTryAgain().finally(() => setIsTrying(false));
  }

  if (error && !isTrying) {
    return (
      <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.pa3]}>
        <TLErrorText I18nId="errors.default" style={atoms.tc} />
        <TLBlueLink I18nId="sharedComponents.tryAgain" onPress={tryAgain} />
      </View>
    );
  }
  return data && !error ? render(data) : <LoadingBody />;
}
