import type { StyleProp, TextStyle } from 'react-native';
import { TLBlueLink } from '../../../ui/text/TLBlueLink';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';

interface Props {
  style?: StyleProp<TextStyle>;
  onTryAgain: () => void;
}

/** In place of an amount that could not be loaded. */
export const UnknownAmount = ({ style, onTryAgain }: Props) => (
  <>
    <TLText style={style}>–</TLText>
    <TLBlueLink
      I18nId="sharedComponents.tryAgain"
      style={[atoms.f7, atoms.ml2]}
      onPress={onTryAgain}
    />
  </>
);
