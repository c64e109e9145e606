import { useState } from 'react';
import { openLinkingURLWithFlags } from '../../services/links/openLinkingURL';
import { TLCheckbox } from '../../ui/choice/TLCheckbox';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { MenuButton } from './MenuButton';
import { MenuField } from './MenuField';

export function InAppBrowserTestingMenu() {
  const [url, setUrl] = useState('');
  const [isShopMode, setIsShopMode] = useState(false);

  const open = () =>
    openLinkingURLWithFlags({
      url,
      isDenyList: false,
      isInAppBrowserEnabled: true,
      logAmplitudeEvents: false,
      ...(isShopMode && { storeId: '1' }),
    });

  return (
    <>
      <TLText style={[atoms.f6, atoms.b]}>
        Open link in the In App Browser - must include protocol (https://)
      </TLText>
      <MenuField placeholder="URL" value={url} onChangeText={setUrl} />
      <TLCheckbox
        selected={isShopMode}
        containerStyle={atoms.mv2}
        onPress={() => setIsShopMode(!isShopMode)}
      >
        <TLText style={[atoms.flx_i, atoms.f6]}>Shop Mode (enables favorites and logo)</TLText>
      </TLCheckbox>
      <MenuButton onPress={open}>Open Link</MenuButton>
    </>
  );
}
