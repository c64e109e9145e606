/*
 * Renders a bottom sheet whose title and HTML body come from translations, with the store's name
 * from the route parameters filled into the body.
 */
import type { ScreenProps } from '../../base/navigation/table';
import { tMarkup } from '../../i18n/tMarkup';
import { t } from '../../i18n/translator';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import { TLHtmlText } from '../../ui/text/TLHtmlText';
import { atoms } from '../../ui/theme/theme';

declare global {
  // Merges into the global table of route parameters, so the key has to match the name that
  // `ScreenProps` is given below.
  interface RouteParameters {
    orderAmountPendingBottomSheet: {
      /**
       * Optional: without it the body is still rendered, with `storeName` undefined.
       */
      storeName?: string;
    };
  }
}

/** Why an order that was paid with a single-use card has no final amount yet. */
export const OrderAmountPendingBottomSheet = ({
  storeName,
}: ScreenProps<'orderAmountPendingBottomSheet'>) => (
  <TLBottomSheet scroll hidePill showCloseButton title={t('orders.pendingOrder.title')}>
    <TLHtmlText
      html={tMarkup('orders.pendingOrder.body', { storeName })}
      containerStyle={[atoms.ph3, atoms.pb5]}
    />
  </TLBottomSheet>
);
