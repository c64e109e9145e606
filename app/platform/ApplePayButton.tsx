import { requireNativeComponent, UIManager, type ViewProps } from 'react-native';

export type ApplePayButtonKind =
  | 'InStoreBlack'
  | 'InStoreWhiteOutline'
  | 'PlainBlackOutline'
  | 'PlainWhiteOutline'
  | 'SetUpBlack';

export interface ApplePayButtonProps extends ViewProps {
  kind: ApplePayButtonKind;
}

function find(kind: ApplePayButtonKind) {
  const name = `ApplePayButton${kind}`;
  return UIManager.hasViewManagerConfig(name) ? requireNativeComponent<ViewProps>(name) : null;
}
const buttons = {
  InStoreBlack: find('InStoreBlack'),
  InStoreWhiteOutline: find('InStoreWhiteOutline'),
  PlainBlackOutline: find('PlainBlackOutline'),
  PlainWhiteOutline: find('PlainWhiteOutline'),
  SetUpBlack: find('SetUpBlack'),
};

/** Apple's own button, as an iPhone draws it. It only looks like one: presses are for what lies around it. */
export function ApplePayButton({ kind, ...view }: ApplePayButtonProps) {
  const Button = buttons[kind];
  return Button && <Button {...view} />;
}
