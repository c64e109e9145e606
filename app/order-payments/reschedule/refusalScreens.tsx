/*
 * Tells the consumer that a payment can't be rescheduled, and why if there is a text for the
 * reason. Two routes, one for each look, pass the error code to RefusalPage, which picks the text
 * and leaves the way back to them.
 */
import type { ScreenProps } from '../../base/navigation/table';
import { t, textNames } from '../../i18n/translator';
import { Paragraph } from '../../ui/text/Paragraph';
import { DesignButton } from '../after-sales/DesignButton';
import { Page } from '../after-sales/Page';
import { FaqLink } from './FaqLink';
import { OwnHeader } from './OwnHeader';

interface Refusal {
  /** The service's code. */
  error?: string;
  title?: string;
}

declare global {
  interface RouteParameters {
    paymentReschedulingUnavailable: Refusal;
    paymentReschedulingUnavailableNew: Refusal;
  }
}

export const PaymentReschedulingUnavailable = ({
  error,
  navigation,
}: ScreenProps<'paymentReschedulingUnavailable'>) => (
  <OwnHeader>
    <RefusalPage error={error} onBack={() => navigation.goBack()} />
  </OwnHeader>
);

/**
 * Reads the code from the navigation state, where the older screen takes it from its props. The
 * optional chaining lets it open without parameters, which leads to the general text.
 */
export const PaymentReschedulingUnavailableNew = ({
  navigation,
}: ScreenProps<'paymentReschedulingUnavailableNew'>) => (
  <RefusalPage
    isRedesign
    error={navigation.state.params?.error}
    onBack={() => navigation.goBack()}
  />
);

interface Props {
  error?: string;
  isRedesign?: boolean;
  onBack: () => void;
}

function RefusalPage({ error = '', isRedesign, onBack }: Props) {
  // A code becomes part of a text key only when a text of that name exists, so an unknown code
  // gets the general sentence and not a broken key. The redesign adds the FAQ link only after a
  // listed reason; the older look adds it in both cases.
  const isListed = textNames('orders.reschedulingErrors').includes(error);
  return (
    <Page
      title={t('orders.paymentReschedulingUnavailable.uhoh')}
      subtitle={t('orders.paymentReschedulingUnavailable.subheader')}
      footer={
        <DesignButton
          isRedesign={isRedesign}
          I18nId="orders.paymentReschedulingUnavailable.backToOrder"
          onPress={onBack}
        />
      }
    >
      <Paragraph>
        {isListed
          ? t(`orders.reschedulingErrors.${error}`)
          : t('orders.paymentReschedulingUnavailable.somethingWentWrong')}
        {(isListed || !isRedesign) && (
          <>
            {` ${t('orders.paymentReschedulingUnavailable.moreInfo')} `}
            <FaqLink text={t('orders.paymentReschedulingUnavailable.seeFaqs')} />
          </>
        )}
      </Paragraph>
    </Page>
  );
}
