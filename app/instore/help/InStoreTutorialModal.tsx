/*
 * Wraps `InStoreHiw` for two occasions. On the first show there is no close button, and finishing
 * the pages leads a consumer without a default card to adding one. On later shows a close button
 * offers a way out from any page, and nothing follows.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { getDefaultCard } from '../../payment-methods/store/selectors';
import { device } from '../../platform/device';
import { dismissKeyboard } from '../../platform/keyboard';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { palette } from '../../ui/theme/theme';
import { InStoreHiw } from './InStoreHiw';

declare global {
  interface RouteParameters {
    inStoreTutorialGlobalModal: { isFirstShow?: boolean };
  }
}

export function InStoreTutorialModal({
  isFirstShow,
  navigation,
}: ScreenProps<'inStoreTutorialGlobalModal'>) {
  const card = useSelector(getDefaultCard);
  useEffect(() => () => void dismissKeyboard(), []);

  // Runs after `InStoreHiw` has gone back, so the card route opens from what lay below the modal.
  function leadToFirstCard() {
    if (isFirstShow && !card) navigation.navigate('addCardInPreApprovals');
  }

  return (
    <>
      <InStoreHiw didClose={leadToFirstCard} />
      {!isFirstShow && (
        <TLCloseButton
          color={palette.black}
          style={{ top: device.insets.top + 20 }}
          onPress={navigation.goBack}
        />
      )}
    </>
  );
}
