import { View } from 'react-native';
import { RadioMark } from '../choice/RadioMark';
import { TLText } from '../text/TLText';
import { borderSides, each } from '../theme/Atom';
import { rounded } from '../theme/rounded';
import { atoms } from '../theme/theme';
import { PickerFrame } from './PickerFrame';
import { PickerIcon } from './PickerIcon';
import type { PickerItem, PickerProps } from './PickerItem';
import { PickerList } from './PickerList';

interface Props<Item extends PickerItem> extends PickerProps<Item> {
  /** In the frame, over the rows. */
  containerTitle?: string;
}

/** The picker of the redesigned screens: the same in a frame. */
export const TLPickerNew = <Item extends PickerItem>({ containerTitle, ...rest }: Props<Item>) => (
  <PickerFrame
    {...rest}
    renderList={(choose) => (
      <View style={frame}>
        <View style={{ height: containerTitle ? 64 : 32 }}>
          {containerTitle ? (
            <TLText accessibilityRole="header" style={heading}>
              {containerTitle}
            </TLText>
          ) : null}
        </View>
        <PickerList
          {...rest}
          choose={choose}
          style={list}
          rowStyle={atoms.pa3}
          renderRow={({ icon, label }, isSelected) => (
            <>
              <RadioMark checked selected={isSelected} />
              {icon && (
                <View style={atoms.ml3}>
                  <PickerIcon icon={icon} />
                </View>
              )}
              <TLText style={rowLabel}>{label}</TLText>
            </>
          )}
        />
      </View>
    )}
  />
);

const frame = [atoms.bg_white, atoms.b__white, atoms.of_hidden, each(borderSides, 9), rounded(12)];
const heading = [atoms.b, atoms.tc, { fontSize: 16, marginTop: 8 }];
const list = [atoms.ba, atoms.b__gray80, rounded(12), { marginLeft: 16, marginRight: 16 }];
const rowLabel = [atoms.flx_i, atoms.ml3, atoms.tl, atoms.offBlack, { fontSize: 16 }];
