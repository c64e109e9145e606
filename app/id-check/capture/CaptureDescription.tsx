/*
 * Chooses the explanatory paragraphs of the capture page from two flags. An open scan gives
 * sections 1 to 3 with a soft check left and 7 to 8 without; a closed one gives 4 to 6 or nothing.
 */
import { t } from '../../i18n/translator';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

const section = (name: string) => t(`idCheck.biometric.description.section${name}`);
/**
 * The section name is also the React key, so a name may appear only once in a call.
 */
const paragraphs = (...names: string[]) =>
  names.map((name) => <Paragraph key={name}>{section(name)}</Paragraph>);

export function CaptureDescription({
  isOpen,
  hasSoftCheck,
}: {
  isOpen: boolean;
  hasSoftCheck: boolean;
}) {
  if (isOpen) return hasSoftCheck ? paragraphs('1', '2', '3') : paragraphs('7', '8');
  if (!hasSoftCheck) return null;
  return (
    <>
      {paragraphs('4')}
      <Paragraph>
        {section('5a').trimEnd()} <TLText style={[atoms.f5, atoms.b]}>{section('5b')}</TLText>{' '}
        {section('5c').trimStart()}
      </Paragraph>
      {paragraphs('6')}
    </>
  );
}
