import { useEffect, useEffectEvent } from 'react';
import { type ModalProps, Modal as PlainModal } from 'react-native';
import { onBackButton } from './backButton';

interface Props extends ModalProps {
  visible: boolean;
  onRequestClose: () => void;
}

/** On a phone the back button asks the modal in front to close; the browser knows only Escape. */
export function Modal(properties: Props) {
  const { visible, onRequestClose } = properties;
  const onBack = useEffectEvent(() => {
    onRequestClose();
    return true;
  });
  useEffect(() => {
    if (visible) return onBackButton(() => onBack());
  }, [visible]);
  return <PlainModal {...properties} />;
}
