import type { Screens } from '../base/Feature';
import { AuIdCheck } from './australia/AuIdCheck';
import { IdCheckSkipBottomSheet } from './australia/IdCheckSkipBottomSheet';
import { BiometricContainer } from './capture/BiometricContainer';
import { DocTypeContainer } from './capture/DocTypeContainer';
import { CountrySearch } from './help/CountrySearch';
import { IdCheckVerifyAccountWebView } from './help/IdCheckVerifyAccountWebView';
import { LicenceHelpModal } from './help/LicenceHelpModal';
import { MedicareHelpModal } from './help/MedicareHelpModal';
import { IdCheckModal } from './modal/IdCheckModal';
import { IdCheckVerifyAddress } from './resubmit/IdCheckVerifyAddress';
import { ResubmitAddressContainer } from './resubmit/ResubmitAddressContainer';
import { ResubmitProfileContainer } from './resubmit/ResubmitProfileContainer';

export const screens: Screens = {
  auIdCheck: AuIdCheck,
  idCheckSkipBottomSheet: IdCheckSkipBottomSheet,
  idCheckModal: IdCheckModal,
  idCheckVerifyAddress: IdCheckVerifyAddress,
  biometricContainer: BiometricContainer,
  docTypeContainer: DocTypeContainer,
  resubmitProfileContainer: ResubmitProfileContainer,
  resubmitAddressContainer: ResubmitAddressContainer,
  countrySearch: CountrySearch,
  idCheckVerifyAccountWebView: IdCheckVerifyAccountWebView,
  licenceHelpModal: LicenceHelpModal,
  medicareHelpModal: MedicareHelpModal,
};
