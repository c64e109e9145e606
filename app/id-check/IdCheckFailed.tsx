/*
 * Tells the consumer that the identity check failed, in sentences put together from translated
 * pieces. New Zealand has its own wording and an extra paragraph about documents; another country,
 * null or no country gets the general text.
 */
import { View } from 'react-native';
import { t } from '../i18n/translator';
import { SafeAreaView } from '../platform/SafeAreaView';
import { TLButton } from '../ui/buttons/TLButton';
import { TLBlueLink } from '../ui/text/TLBlueLink';
import { TLHeader } from '../ui/text/TLHeader';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';

interface Props {
  /** Without it there is neither heading nor button. */
  onContinue?: () => void;
  showHelp?: () => void;
  countryCode?: string | null;
  /**
   * Only whether the list is empty matters: it decides between the texts 'doc1' and 'doc2', and a
   * missing list counts as empty.
   */
  acceptedDocuments?: readonly unknown[];
}

const text = (key: string) => t(`idCheck.idCheckFailed.${key}`);

/** For a consumer whom the service has given up verifying in the app. */
export function IdCheckFailed({
  onContinue,
  showHelp,
  countryCode,
  acceptedDocuments = [],
}: Props) {
  const isNZ = countryCode === 'NZ';
  // This is the start of three keys, such as helpGenericCopy1 to helpGenericCopy3. The middle one
  // is the link, so the numbering must keep that order.
  const help = isNZ ? 'helpCopy' : 'helpGenericCopy';
  return (
    <SafeAreaView edges={['top']}>
      <View style={atoms.pa4}>
        {onContinue && <TLHeader style={atoms.mt4}>{text('header')}</TLHeader>}
        <TLText testID="verifyIdentity" style={paragraph}>
          {text(isNZ ? 'verifyIdentity_NZ' : 'verifyIdentity')}
        </TLText>
        {isNZ && (
          <TLText style={paragraph}>
            {text('requirementCopy1')}{' '}
            <TLText style={[atoms.f5, atoms.b]}>
              {text(acceptedDocuments.length ? 'doc1' : 'doc2')}
            </TLText>{' '}
            {text('requirementCopy2')}
          </TLText>
        )}
        <TLText style={paragraph}>
          {text(`${help}1`)}{' '}
          <TLBlueLink nested style={atoms.f5} onPress={() => showHelp?.()}>
            {text(`${help}2`)}
          </TLBlueLink>{' '}
          {text(`${help}3`)}
        </TLText>
        {onContinue && (
          <TLButton style={atoms.mt4} onPress={onContinue}>
            {text('onContinue')}
          </TLButton>
        )}
      </View>
    </SafeAreaView>
  );
}

/**
 * The component reads this only when it renders, after the module has loaded, so it can stand
 * below its use.
 */
const paragraph = [atoms.f5, atoms.mt3];
