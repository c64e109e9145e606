import { View } from 'react-native';
import { show } from '../gallery/exhibit';
import { text } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atomSizes, atoms, getLineHeightForFont, rem } from './theme';
import { fontSteps } from './typeScale';

const TypeSteps = ({ sample }: { sample: string }) => (
  <View>
    <TLText style={atoms.f6}>{`rem ${rem}`}</TLText>
    {fontSteps.map((step) => (
      <View key={step} style={atoms.mt3}>
        <TLText style={[atoms.f8, atoms.gray40]}>
          {`${step}: ${atomSizes[step]} on ${getLineHeightForFont(step)}`}
        </TLText>
        <TLText numberOfLines={1} style={atoms[step]}>
          {sample}
        </TLText>
      </View>
    ))}
  </View>
);

export const exhibit = show(TypeSteps, { sample: text('Pay $25.00 today') });
