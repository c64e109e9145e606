import { useNavigation } from '../../base/navigation/useNavigation';
import { UnderlinedLink } from '../../ui/text/UnderlinedLink';

/** The end of a sentence, with its full stop. */
export function FaqLink({ text }: { text: string }) {
  const navigation = useNavigation();
  return (
    <>
      <UnderlinedLink onPress={() => navigation.navigate('paymentReschedulingHelpWebView')}>
        {text}
      </UnderlinedLink>
      .
    </>
  );
}
