/*
 * Pins down what the kit exports at run time by comparing the module's own keys with a written
 * list. A component added, removed or renamed fails the test until the list agrees. Exported types
 * don't count, as they are gone at run time.
 */
import { expect, test } from 'vitest';
import * as kit from './TLKit';

/**
 * Keep these in the order of a plain `sort()`, which puts capitals before small letters: the
 * comparison below sorts the kit's keys but not this list.
 */
const names = `
  StoreCard StoreCardLoading TLAccordion TLActivityButton TLActivityIndicator TLAlertModal
  TLAnimatedHeader TLAnimatedTextLabel TLApplePayButtonManager TLApplePayImage TLBackButton
  TLBlueLink TLBottomSheet TLBottomToast TLBottomTooltip TLBullet TLButton TLCard TLCardForm
  TLCardInfo TLCardToast TLCarousel TLCheckbox TLChip TLCloseButton TLCodeInput TLContainer
  TLCountdownTimer TLDashLine TLDottedLine TLErrorBoundary TLErrorText TLFatalError
  TLFlashingText TLGradientSeparator TLGradientWhite TLHeader TLHelpButton TLHorizontalLoader
  TLHtmlText TLInfoButton TLInfoTip TLInput TLKeyboardAwareScrollView TLLargeAmount
  TLLegalFooter TLListSeparator TLLoadingContainer TLLoadingImage TLLoadingLogo TLLogo
  TLMarkupText TLMobileInput TLMobileInputGroup TLModalContainer TLModalWrapper TLNextButton
  TLNotificationBadge TLNotificationCountBadge TLNumericKeypad TLNumericKeypadKey
  TLOnboardingContainer TLOrderedList TLPageIndicator TLPasswordInput TLPasswordStrengthMeter
  TLPaymentDateListHorizontal TLPaymentDateListVertical TLPaymentProgress TLPicker TLPickerNew
  TLPinCodeContainer TLPinCodeEntries TLProgressBar TLProgressStepper TLPromoBottomSheet
  TLRadioButton TLSecuredInput TLSeparator TLSmallHintText TLStaticModalWrapper TLStatusBar
  TLStepBar TLStoreLogo TLSuperToast TLTabHeader TLTabIcon TLTabIconWithLabel TLTabSelector
  TLTermsModal TLText TLTextInput TLTitleText TLToast TLValidatedDateInput TLValidatedInput
  TLValidatedNewDateInput TLValidatedTextInput TLVerificationStep TLWebView
`;

test('the kit offers every component by its name, and nothing else', () => {
  // Without `trim`, the line breaks at both ends of the list would give two empty names.
  expect(Object.keys(kit).sort()).toEqual(names.trim().split(/\s+/));
  // A key can exist while its value is undefined, which the comparison of names would not notice.
  for (const component of Object.values(kit)) expect(component).toBeTruthy();
});
