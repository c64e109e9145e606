/*
 * Numbers its children and joins them with dotted lines. Each element is cloned with a style that
 * lets it fill the row beside its number, so a child has to accept a `style` prop for this to
 * work.
 */
import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { TLDottedLine } from '../layout/TLDottedLine';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';

interface Props {
  style?: StyleProp<ViewStyle>;
  numberStyle?: StyleProp<TextStyle>;
  /** Whatever is no element is left out, but counted. */
  children?: ReactNode;
}

export function TLOrderedList({ style, numberStyle, children }: Props) {
  // Counts null and false too, just as the places in `Children.map` do. A fragment is one child,
  // whatever it holds.
  const count = Children.count(children);
  // With an element, a null and another element the count is 3: the numbers are 1 and 3, and a
  // dotted line follows the first but not the last. A child's own style comes after the added one
  // and wins.
  return (
    <View style={style}>
      {Children.map(
        children,
        (child, place) =>
          isValidElement<{ style?: StyleProp<ViewStyle> }>(child) && (
            <>
              <View style={atoms.flx_row}>
                <TLText
                  style={[atoms.b, atoms.ph2, { flexShrink: 0 }, numberStyle]}
                >{`${place + 1}.`}</TLText>
                {cloneElement(child, { style: [atoms.flx_i, child.props.style] })}
              </View>
              {place + 1 < count && <TLDottedLine style={atoms.pv3} />}
            </>
          ),
      )}
    </View>
  );
}
