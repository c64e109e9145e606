import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { device } from '../../platform/device';
import { TLCloseButton } from '../iconButtons/TLCloseButton';
import { atoms } from '../theme/theme';

interface Props {
  onClose?: () => void;
  scroll?: boolean;
  children?: ReactNode;
}

/** A white page with a close button. */
export function TLModalContainer({ onClose, scroll = true, children }: Props) {
  const content = (
    <>
      <TLCloseButton onPress={onClose} />
      {children}
    </>
  );
  return (
    <View style={[atoms.absolute_fill, atoms.bg_white, { paddingTop: device.insets.top }]}>
      {scroll ? (
        <ScrollView keyboardShouldPersistTaps="always" contentContainerStyle={page}>
          {content}
        </ScrollView>
      ) : (
        content
      )}
    </View>
  );
}

const page = { minWidth: device.width, minHeight: device.height, paddingTop: 80 };
