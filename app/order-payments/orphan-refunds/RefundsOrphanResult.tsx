import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { Paragraph } from '../../ui/text/Paragraph';
import { atoms } from '../../ui/theme/theme';
import { Page } from '../after-sales/Page';
import { ReturnsHelpLink } from '../after-sales/ReturnsHelpLink';
import { getOrphanError, getOrphanHasFinalised } from '../store/selectors';

declare global {
  interface RouteParameters {
    refundsOrphanResult: { orderName: string };
  }
}

export function RefundsOrphanResult({ orderName }: ScreenProps<'refundsOrphanResult'>) {
  const isAssigned = useSelector(getOrphanHasFinalised);
  const isRefused = useSelector(getOrphanError);

  if (isRefused) {
    return (
      <Page
        title={t('orders.refunds.orphan.error.title')}
        subtitle={t('orders.refunds.orphan.error.text')}
      />
    );
  }
  // An answer that is lost is looked up.
  if (!isAssigned) return <Page isLoading />;
  return (
    <Page
      title={t('orders.refunds.orphan.success.title')}
      subtitle={t('orders.refunds.orphan.success.intro', { orderName })}
    >
      <Paragraph I18nId="orders.refunds.orphan.success.disclaimer" />
      <Paragraph I18nId="orders.refunds.orphan.success.help.description" />
      <ReturnsHelpLink
        testID="orphanedRefundsHelp"
        I18nId="orders.refunds.orphan.success.help.cta"
        style={[atoms.f5, atoms.asfs]}
      />
    </Page>
  );
}
