import type { ScreenProps } from '../../base/navigation/table';
import {
  getCreditReportingPolicyURL,
  getInstallmentURL,
  getLoyaltyTermsURL,
  getOptOutURL,
  getPrivacyPolicyURL,
  getTermsOfServiceURL,
} from './addresses';
import { LegalDocument } from './LegalDocument';

interface Props extends ScreenProps {
  modal?: boolean;
}

export const legalScreens = {
  termsWebView: (props: Props) => (
    <LegalDocument
      {...props}
      getURL={getTermsOfServiceURL}
      titleKey="sharedComponents.termsOfService"
    />
  ),
  loyaltyTermsWebView: (props: Props) => (
    <LegalDocument
      {...props}
      getURL={getLoyaltyTermsURL}
      titleKey="loyaltyV2.termsAndConditions.webViewTitle"
    />
  ),
  privacyWebView: (props: Props) => (
    <LegalDocument
      {...props}
      getURL={getPrivacyPolicyURL}
      titleKey="sharedComponents.privacyPolicy"
    />
  ),
  crpWebView: (props: Props) => (
    <LegalDocument
      {...props}
      getURL={getCreditReportingPolicyURL}
      titleKey="sharedComponents.crp"
    />
  ),
  optOutWebView: (props: Props) => <LegalDocument {...props} getURL={getOptOutURL} />,
  installmentAgreementWebView: (props: Props) => (
    <LegalDocument
      {...props}
      getURL={getInstallmentURL}
      titleKey="sharedComponents.installmentAgreement"
    />
  ),
};
