/*
 * Joins the names of the in-store routes to the components that draw them. Navigation knows a
 * screen by its key alone, while the component behind it can change freely. The components are
 * imported directly, so loading this table loads them all.
 */
import type { Screens } from '../base/Feature';
import { BarcodeBottomSheet } from './card-purchase/BarcodeBottomSheet';
import { LocationPrimer } from './card-purchase/LocationPrimer';
import { PreApprovalSuccessModal } from './card-purchase/PreApprovalSuccessModal';
import { TolvenarCardCVV } from './card-purchase/TolvenarCardCVV';
import { CardScan } from './card-scan/CardScan';
import { CardScanResult } from './card-scan/CardScanResult';
import { InStoreTutorialModal } from './help/InStoreTutorialModal';
import { PaymentCalculatorModal } from './help/PaymentCalculatorModal';
import { RedemptionFailureModal } from './outcomes/RedemptionFailureModal';
import { RedemptionSuccessModal } from './outcomes/RedemptionSuccessModal';
import { BarcodeZoom } from './pre-approval/BarcodeZoom';
import { PreApprovalScreen } from './pre-approval/PreApprovalScreen';
import { InStorePromoTermsModal } from './promotions/InStorePromoTermsModal';
import { PaymentAuthorization } from './qr-code/PaymentAuthorization';
import { QrCodeHelpModal } from './qr-code/QrCodeHelpModal';
import { QrCodeScanModal } from './qr-code/QrCodeScanModal';

/**
 * A key is also written out where a route is opened, checked in a test or given its parameters in
 * `RouteParameters`, so all of these change together. It need not resemble the component:
 * `tolvenarCardBottomSheet` draws `BarcodeBottomSheet`, and `tolvenarCardLocationScreen` draws
 * `LocationPrimer`.
 */
export const screens: Screens = {
  barcodeZoom: BarcodeZoom,
  cardScan: CardScan,
  cardScanResult: CardScanResult,
  inStorePromoTermsModal: InStorePromoTermsModal,
  inStoreTutorialGlobalModal: InStoreTutorialModal,
  paymentAuthorization: PaymentAuthorization,
  paymentCalculatorModal: PaymentCalculatorModal,
  preApproval: PreApprovalScreen,
  preApprovalRedemptionFailureModal: RedemptionFailureModal,
  preApprovalRedemptionSuccessModal: RedemptionSuccessModal,
  qrCodeHelpModal: QrCodeHelpModal,
  qrCodeScanModal: QrCodeScanModal,
  tolvenarCardBottomSheet: BarcodeBottomSheet,
  tolvenarCardCVV: TolvenarCardCVV,
  tolvenarCardLocationScreen: LocationPrimer,
  tolvenarCardPreApprovalSuccessModal: PreApprovalSuccessModal,
};
