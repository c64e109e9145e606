import { Paragraph } from '../../ui/text/Paragraph';
import { ReturnsHelpLink } from '../after-sales/ReturnsHelpLink';

/** `texts` is the group of the screen's texts. */
export const HelpLine = ({ texts }: { texts: string }) => (
  <Paragraph I18nId={`${texts}.help.description`}>
    <ReturnsHelpLink I18nId={`${texts}.help.cta`} />
  </Paragraph>
);
