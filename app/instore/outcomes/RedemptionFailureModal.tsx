import { CARD_BRAND_NAMES } from '../../base/constants/enumerations';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { TLAlertModal } from '../../ui/modals/TLAlertModal';

declare global {
  interface RouteParameters {
    preApprovalRedemptionFailureModal: { reason?: string; cardBrand?: string };
  }
}

const TEXTS = 'preApprovals.redemptionFailureModal';

export function RedemptionFailureModal({
  reason,
  cardBrand,
  navigation,
}: ScreenProps<'preApprovalRedemptionFailureModal'>) {
  const text = (name: string, general: string) =>
    t(`${TEXTS}.reason.${reason}.${name}`, {
      cardBrand: CARD_BRAND_NAMES[cardBrand ?? ''],
      defaults: [{ scope: general }],
    });
  return (
    <TLAlertModal
      isError
      title={text('title', `${TEXTS}.title`)}
      body={text('body', `${TEXTS}.body`)}
      ctaTitle={text('ctaTitle', 'sharedComponents.alertModal.ctaTitle')}
      onClosePress={navigation.goBack}
    />
  );
}
