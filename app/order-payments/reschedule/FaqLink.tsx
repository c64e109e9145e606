import { useNavigation } from '../../base/navigation/useNavigation';
import { InlineLink } from '../after-sales/InlineLink';

/** The end of a sentence, with its full stop. */
export function FaqLink({ text }: { text: string }) {
  const navigation = useNavigation();
  return (
    <>
      <InlineLink onPress={() => navigation.navigate('paymentReschedulingHelpWebView')}>
        {text}
      </InlineLink>
      .
    </>
  );
}
