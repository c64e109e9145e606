import { LocationIcon } from '../../icons/IconIndex';
import { show } from '../gallery/exhibit';
import { atomNames, text, yesNo } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLAccordion } from './TLAccordion';

interface Properties {
  first: string;
  isSecondHidden: boolean;
  titleStyle: ReturnType<ReturnType<typeof atomNames>['read']>;
}

const Questions = ({ first, isSecondHidden, titleStyle }: Properties) => (
  <TLAccordion>
    <TLAccordion.Section title={first} titleStyle={titleStyle} icon={<LocationIcon />}>
      <TLText style={atoms.pb3}>In every shop that shows our sign at the till.</TLText>
    </TLAccordion.Section>
    <TLAccordion.Section title="When do I pay?" hidden={isSecondHidden}>
      <TLText style={atoms.pb3}>
        A quarter today, and the rest in three instalments, one every two weeks.
      </TLText>
    </TLAccordion.Section>
    <TLAccordion.Section title="How do I return something?">
      <TLText style={atoms.pb3}>Take it back to the shop.</TLText>
    </TLAccordion.Section>
  </TLAccordion>
);

export const exhibit = show(Questions, {
  first: text('Where can I shop?'),
  isSecondHidden: yesNo(),
  titleStyle: atomNames(),
});
