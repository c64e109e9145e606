import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { t } from '../../i18n/translator';
import { CloseIconThicker } from '../../icons/IconIndex';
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
  return (
    <Animated.View style={[layer, containerStyle]}>
      <TooltipBubble
        body={text}
        accessibilityLabel={text}
        bodyTextStyle={{ lineHeight: 20 }}
        containerStyle={[rounded(12), atoms.w_100, { paddingLeft: 16, paddingRight: 16 }]}
        triangleStyle={{ right: 27 + atomSizes.ph3 + atomSizes.ph2 }}
        onPress={() => {
          dispatch(updateShowFavoritesBudgetingTooltip(false));
          updateTooltipShownTimes();
        }}
      >
        <CloseIconThicker size={12} color={palette.white} />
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
