/*
 * Explains in three steps how to send goods back by mail or hand them in at a shop. Both screens
 * are thin covers over Steps, giving it the name of their group of texts and the screen that
 * follows: returnDetails for mail, returnInStoreConfirmation for the shop. The order and the
 * redesign flag pass through unchanged.
 */
import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { DesignButton } from '../after-sales/DesignButton';
import { Page } from '../after-sales/Page';
import type { ReturnParams } from './ReturnParams';
import { useViewedEvent } from './useViewedEvent';

declare global {
  interface RouteParameters {
    returnByMail: ReturnParams;
    returnInStore: ReturnParams;
  }
}

export function ReturnByMail({
  order,
  isOrderRedesignEnabled,
  navigation,
}: ScreenProps<'returnByMail'>) {
  useViewedEvent('Returning by mail', isOrderRedesignEnabled);
  return (
    <Steps
      way="byMail"
      isRedesign={isOrderRedesignEnabled}
      onNext={() => navigation.navigate('returnDetails', { order, isOrderRedesignEnabled })}
    />
  );
}

/**
 * Unlike ReturnByMail, this one logs no view of its own.
 */
export const ReturnInStore = ({
  order,
  isOrderRedesignEnabled,
  navigation,
}: ScreenProps<'returnInStore'>) => (
  <Steps
    way="returnInStore"
    isRedesign={isOrderRedesignEnabled}
    onNext={() =>
      navigation.navigate('returnInStoreConfirmation', { order, isOrderRedesignEnabled })
    }
  />
);

interface Props {
  /**
   * Goes straight into the text keys: "byMail" at step 2 reads orders.return.byMail.detailsTitle2.
   * Another way would need a title, a text, a cta and three pairs of step texts under its name.
   */
  way: 'byMail' | 'returnInStore';
  isRedesign: boolean;
  onNext: () => void;
}

const Steps = ({ way, isRedesign, onNext }: Props) => (
  <Page
    title={t(`orders.return.${way}.title`)}
    subtitle={t(`orders.return.${way}.text`)}
    footer={
      <DesignButton isRedesign={isRedesign} I18nId={`orders.return.${way}.cta`} onPress={onNext} />
    }
  >
    {[1, 2, 3].map((step) => (
      <View key={step} style={atoms.mt3}>
        <TLText I18nId={`orders.return.${way}.detailsTitle${step}`} style={[atoms.f5, atoms.b]} />
        <TLText
          I18nId={`orders.return.${way}.detailsText${step}`}
          style={[atoms.f5, atoms.ml3, atoms.mt1]}
        />
      </View>
    ))}
  </Page>
);
