/*
 * Shows one category as a menu row: a plain button when it has no sub-categories, otherwise an
 * accordion that unfolds them. Presses on a plain row and on an unfolded line meet in `choose`,
 * which logs the view and then opens a link or the store list; a press on the accordion's heading
 * goes to `flip`. The accordion's height is calculated from `lineHeight`, so the styles at the end
 * and the animation must agree.
 */
import { useState } from 'react';
import { Animated, TouchableOpacity, View } from 'react-native';
import type { NavigationHandle } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { ChevronIconThin, ChevronIconThinDown } from '../../icons/IconIndex';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { runTiming } from '../../ui/animation/runTiming';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import type { CategoryRecord, CategoryWithChildren } from '../store/records';

interface Props {
  navigation: Pick<NavigationHandle, 'navigate'>;
  category: CategoryWithChildren;
  /** The sub-categories begin with a line for the whole category. */
  withAllCategoryItem: boolean;
}

export function CategoryRow({ navigation, category, withAllCategoryItem }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  // `isOpen` changes at once and drives the chevron, the accessibility state and whether the lines
  // can be pressed; `openness` moves between 0 and 1 and drives the height.
  const openness = useAnimatedValue(0);
  const { name, children, highlighted, color } = category;

  // The event is logged before the branch, so a category that leads to a link is counted in the
  // same way as one that opens the list.
  function choose(chosen: CategoryRecord) {
    ProductAnalytics.logEventWithProps('ShopDirectory - Category List - View', {
      categoryName: chosen.name,
      categoryId: chosen.id,
      context: 'menu',
      position: chosen.position,
    });
    if (chosen.isLink) openLinkingURL({ url: chosen.link ?? '' });
    else
      navigation.navigate('categoryStoresListModal', {
        selectedCategory: chosen,
        context: 'category',
      });
  }

  function flip() {
    setIsOpen(!isOpen);
    // `isOpen` still holds the value from before the press here, so an open row heads for 0 and a
    // closed one for 1.
    runTiming(openness, isOpen ? 0 : 1, 200, isOpen ? 0 : 200);
  }

  if (!children.length) {
    return (
      <TouchableOpacity accessibilityRole="button" onPress={() => choose(category)}>
        <TLText
          maxFontSizeMultiplier={GROWTH}
          style={[
            menuText,
            atoms.mv3,
            highlighted ? atoms.b : atoms.normal,
            { color: color ?? palette.offBlack },
          ]}
        >
          {name}
        </TLText>
      </TouchableOpacity>
    );
  }

  // The category's own record goes in front, not a copy: the rendering below recognises it with
  // `each === category` to give it the bold, translated label.
  const lines = withAllCategoryItem ? [category, ...children] : children;
  // Closed, the row is one line high; open, it has the heading plus its lines. Three
  // sub-categories with the whole-category line make four lines, so the height goes from 1 to 5
  // times `lineHeight`. The lines stay mounted while closed, which is why they are also disabled
  // and hidden from screen readers then.
  const height = openness.interpolate({
    inputRange: [0, 1],
    outputRange: [lineHeight, (1 + lines.length) * lineHeight],
  });
  const Chevron = isOpen ? ChevronIconThinDown : ChevronIconThin;
  return (
    <Animated.View testID="categoryAccordion" style={[atoms.of_hidden, { height }]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        style={[line, atoms.flx_row, atoms.aic, atoms.jcsb]}
        onPress={flip}
      >
        <TLText maxFontSizeMultiplier={GROWTH} style={[menuText, atoms.b]}>
          {name}
        </TLText>
        <Chevron size={20} color={palette.black} />
      </TouchableOpacity>
      <View aria-hidden={!isOpen} style={atoms.mt3}>
        {lines.map((each) => (
          <TouchableOpacity
            key={each.id}
            accessibilityRole="button"
            disabled={!isOpen}
            style={[line, atoms.pl3]}
            onPress={() => choose(each)}
          >
            <TLText maxFontSizeMultiplier={GROWTH} style={[atoms.f5, each === category && atoms.b]}>
              {each === category ? t('categories.row', { categoryName: name }) : each.name}
            </TLText>
          </TouchableOpacity>
        ))}
      </View>
    </Animated.View>
  );
}

export const menuText = { fontSize: 0.95 * atomSizes.f4 };
/** The lines have one height. */
export const GROWTH = 1.3;
/**
 * The accordion counts its height in this unit and measures nothing, so a line with another height
 * would be cut off or leave a gap.
 */
const lineHeight = 0.75 * atomSizes.h3;
const line = { height: lineHeight };
