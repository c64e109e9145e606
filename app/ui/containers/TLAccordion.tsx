import { Children, cloneElement, isValidElement, type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Section, type SectionProps } from './Section';

interface Props {
  style?: StyleProp<ViewStyle>;
  /** Each a `TLAccordion.Section`. */
  children?: ReactNode;
}

/** Titled sections, of which one at most is open. */
export function TLAccordion({ style, children }: Props) {
  const [openPlace, setOpenPlace] = useState<number>();
  return (
    <View style={style}>
      {Children.map(children, (child, place) => {
        if (!isValidElement<SectionProps>(child)) {
          console.warn('Accordion Compnent must have AccordionSection child elements');
          return null;
        }
        return cloneElement(child, {
          expanded: place === openPlace,
          onPress() {
            setOpenPlace(place === openPlace ? undefined : place);
            child.props.onPress?.();
          },
        });
      })}
    </View>
  );
}

TLAccordion.Section = Section;

export { Section, TLAccordion as Accordion };
