/*
 * Draws the two buttons that take turns in the middle of the browser's bottom bar, before and
 * after there is a card. They share the same box and icon measures. Neither decides anything on a
 * press: active changes only colours, so the caller has to handle a press on the grey button
 * itself.
 */
import { useSelector } from 'react-redux';
import { settings } from '../../base/settings';
import { TolVenarIcon } from '../../icons/IconIndex';
import { getGhostCardCopyGroup } from '../../services/flags/store/selectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { atoms, palette } from '../../ui/theme/theme';
import { getCopyForGroup } from '../model/ghostCardCopy';

/** Can be pressed while it is grey, too. */
export const BuyNowPayLaterButton = ({ active, onPress }: { active: boolean; onPress(): void }) => (
  <TLButton
    semiRounded
    testID="buyNowPayLater"
    accessibilityLabel={`Buy now. Pay later with ${settings.appName}`}
    I18nId="ghostCard.browser.buyNowPayLaterButton"
    suffix={<TolVenarIcon color={active ? palette.black : palette.midGray} style={mark} />}
    style={[box, !active && [atoms.bg_lightGray, atoms.b__lightGray]]}
    textStyle={!active && atoms.midGray}
    onPress={onPress}
  />
);

export function GhostCardOptionsButton({ onPress }: { onPress(): void }) {
  const group = useSelector(getGhostCardCopyGroup);
  return (
    <TLButton
      semiRounded
      testID="optionsButton"
      suffix={<TolVenarIcon style={mark} />}
      style={box}
      textStyle={atoms.f6}
      onPress={onPress}
    >
      {getCopyForGroup('ghostCard.browser.optionsButton', group)}
    </TLButton>
  );
}

/**
 * Both constants stand below the components that use them, which works because they are read only
 * when a component is drawn, after the module has run.
 */
const box = [atoms.pv0, atoms.ph3, { minHeight: 44 }];
const mark = [atoms.ml2, { width: 16, height: 15 }];
