import { View } from 'react-native';
import { RadioMark } from '../choice/RadioMark';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { PickerFrame } from './PickerFrame';
import { PickerIcon } from './PickerIcon';
import type { PickerItem, PickerProps } from './PickerItem';
import { PickerList } from './PickerList';

/** Chooses one of several rows. The screen keeps the choice. */
export const TLPicker = <Item extends PickerItem>(properties: PickerProps<Item>) => (
  <PickerFrame
    {...properties}
    renderList={(choose) => (
      <PickerList
        {...properties}
        choose={choose}
        rowStyle={[atoms.mh3, atoms.pv3]}
        renderRow={({ icon, label }, isSelected) => (
          <>
            <View style={atoms.mr2}>
              <PickerIcon icon={icon} />
            </View>
            <TLText style={[atoms.flx_i, atoms.offBlack]}>{label}</TLText>
            <RadioMark selected={isSelected} />
          </>
        )}
      />
    )}
  />
);
