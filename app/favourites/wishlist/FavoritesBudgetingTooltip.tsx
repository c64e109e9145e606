import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { t } from '../../i18n/translator';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { rounded } from '../../ui/theme/rounded';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { TooltipBubble } from '../../ui/tips/TooltipBubble';
import { updateShowFavoritesBudgetingTooltip } from '../store/actions';
import { updateTooltipShownTimes } from './updateTooltipShownTimes';

interface Props {
  containerStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
}

/** Points at the header's budgeting control. */
export function FavoritesBudgetingTooltip({ containerStyle }: Props) {
  const dispatch = useDispatch();
  const text = t('favorites.budgetingTooltip.title');

  function dismiss() {
    dispatch(updateShowFavoritesBudgetingTooltip(false));
    updateTooltipShownTimes();
  }

  return (
    <Animated.View style={[layer, containerStyle]}>
      <TooltipBubble
        body={text}
        accessibilityLabel={text}
        bodyTextStyle={{ lineHeight: 20 }}
        containerStyle={[rounded(12), atoms.w_100, { paddingLeft: 16, paddingRight: 16 }]}
        triangleStyle={{ right: 27 + atomSizes.ph3 + atomSizes.ph2 }}
        onPress={dismiss}
      >
        <TLCloseButton relative small type="thicker" color={palette.white} onPress={dismiss} />
      </TooltipBubble>
    </Animated.View>
  );
}

const layer = [
  atoms.absolute,
  atoms.left_0,
  atoms.right_0,
  atoms.ph3,
  { minHeight: atomSizes.h3, zIndex: 2 },
];
