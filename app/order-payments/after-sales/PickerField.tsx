/*
 * Offers a picker whose placeholder lies inside the field and moves up once something is chosen.
 * Two exported variants set how far it rises and how large it is then; `PickerField` does the
 * work. Entries of any type pass through `pickerItem`, which gives the picker a key, a label and
 * the value that comes back to `onSelected`.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';
import { ChevronIconThinDown } from '../../icons/IconIndex';
import { useAnimatedTo } from '../../ui/animation/useAnimatedTo';
import { TLSeparator } from '../../ui/layout/TLSeparator';
import type { PickerItem } from '../../ui/pickers/PickerItem';
import { TLPicker } from '../../ui/pickers/TLPicker';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, getLineHeightForFont, palette } from '../../ui/theme/theme';

interface Props<Entry> {
  items: readonly Entry[];
  selected?: Entry;
  pickerItem: (entry: Entry) => PickerItem<Entry>;
  placeholder: string;
  onSelected: (entry: Entry) => void;
}

interface Label {
  /** How far the label rises. */
  rise: number;
  raisedSize: number;
}

export const ReturnFormPicker = <Entry,>(props: Props<Entry>) => (
  <PickerField {...props} rise={getLineHeightForFont('f4')} raisedSize={atomSizes.f6} />
);

/**
 * Here the raised size equals the one at rest, so the label moves without shrinking.
 */
export const RefundsPickerField = <Entry,>(props: Props<Entry>) => (
  <PickerField {...props} rise={atomSizes.f1} raisedSize={atomSizes.f4} />
);

/** An underlined picker. Its label makes way for the first choice, and stays up. */
function PickerField<Entry>(props: Props<Entry> & Label) {
  const { items, selected, pickerItem, placeholder, onSelected, rise, raisedSize } = props;
  // An entry that is falsy, such as an empty string, counts as no choice.
  const chosen = selected && pickerItem(selected);
  const [isRaised, setIsRaised] = useState(false);
  // Set during rendering, which React allows for a component's own state: it renders again at
  // once. The check of `isRaised` ends the loop. Nothing lowers the label again, even if the
  // choice is taken back.
  if (chosen && !isRaised) setIsRaised(true);

  const position = useAnimatedTo(isRaised ? 1 : 0, 400);
  const between = (from: number, to: number) =>
    position.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  // At rest the label stands `rise` below the top, level with the text that the padding pushes
  // down; raised, it stands at 0.
  const label = {
    top: between(rise, 0),
    fontSize: between(atomSizes.f4, raisedSize),
  };

  return (
    <View style={atoms.mt3}>
      <TLPicker
        items={items.map(pickerItem)}
        selectedItem={chosen || null}
        keyExtractor={({ key }) => String(key)}
        onItemSelected={({ value }) => onSelected(value)}
        renderInput={() => (
          <View style={[atoms.flx_row, atoms.aic, atoms.pb2, { paddingTop: rise }]}>
            <Animated.Text
              numberOfLines={1}
              maxFontSizeMultiplier={LARGE_ALREADY}
              style={[floating, label]}
            >
              {placeholder}
            </Animated.Text>
            <TLText style={[atoms.flx_i, atoms.f4, oneLineAtLeast]}>
              {chosen ? chosen.label : ''}
            </TLText>
            <ChevronIconThinDown size={18} color={palette.darkGray} />
          </View>
        )}
      />
      <TLSeparator color={palette.offBlack} />
    </View>
  );
}

/** Enlarged, a question would not fit its line. */
const LARGE_ALREADY = 1;
/**
 * Keeps the line's height while the text is still empty, so the field does not grow at the first
 * choice.
 */
const oneLineAtLeast = { minHeight: getLineHeightForFont('f4') };
const floating = [
  atoms.ff_italianPlateNo2_Regular,
  atoms.lh_f4,
  atoms.modalGray,
  atoms.absolute,
  atoms.left_0,
  atoms.right_2,
];
