import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { submitCardCvv } from '../../payment-methods/store/actions';
import { getDefaultCard, getIsCvvEntryRequired } from '../../payment-methods/store/selectors';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import { PreApprovalCardInfo } from '../PreApprovalCardInfo';
import { scanQrCodeFlow } from '../store/qrCodeActions';
import * as selectors from '../store/selectors';
import { PreApprovalAmount } from './PreApprovalAmount';
import { PreApprovalBarCode } from './PreApprovalBarCode';
import { PreApprovalButtons } from './PreApprovalButtons';
import { PreApprovalCvvEntry } from './PreApprovalCvvEntry';
import { PreApprovalHeader } from './PreApprovalHeader';
import { PreApprovalLink } from './PreApprovalLink';
import { PreApprovalQrCode } from './PreApprovalQrCode';

/** The amount, the way to a code, and the code itself. */
export function PreApprovalCard({ isPosting }: { isPosting: boolean }) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const preApproval = useSelector(selectors.getCurrentPreApproval);
  const summary = useSelector(selectors.getCurrentPreApprovalSummary);
  const isActive = useSelector(selectors.getIsPreApprovalActive);
  const isShowingBarCode = useSelector(selectors.getIsShowingBarCode);
  const isShowingQrCode = useSelector(selectors.getIsShowingQrCode);
  const contract = useSelector(selectors.getPreApprovalRepaymentContract);
  const error = useSelector(selectors.getPreApprovalError);
  const isCvvRequired = useSelector(getIsCvvEntryRequired);
  const card = useSelector(getDefaultCard);
  const countryCode = useSelector(getCountryCode);
  const barcode = preApproval?.barCode;
  const offer = { preApproval, summary, isActive };

  return (
    <View style={frame}>
      <PreApprovalHeader {...offer} isPosting={isPosting} />
      {isCvvRequired ? (
        <PreApprovalCvvEntry
          brand={card?.brand}
          onSubmit={(code) => dispatch(submitCardCvv(code))}
        />
      ) : (
        <>
          {(preApproval || summary || error?.isRefusal) && (
            <PreApprovalAmount {...offer} countryCode={countryCode} />
          )}
          <PreApprovalButtons
            isActive={isActive}
            isPosting={isPosting}
            contract={(isActive ? preApproval : summary)?.repaymentContract}
          />
        </>
      )}
      {error?.message ? (
        <View style={[atoms.bt, atoms.b__lightGray, atoms.mt2, atoms.pt3, atoms.ph3]}>
          <TLErrorText style={[atoms.tc, atoms.mb0]}>{error.message}</TLErrorText>
        </View>
      ) : null}
      {isShowingBarCode && barcode && <PreApprovalBarCode barcode={barcode} contract={contract} />}
      {isShowingQrCode && <PreApprovalQrCode onPress={() => dispatch(scanQrCodeFlow())} />}
      {isActive && !isCvvRequired && (
        <PreApprovalLink isShowingBarCode={isShowingBarCode} hasBarCode={Boolean(barcode)} />
      )}
      <PreApprovalCardInfo
        navigation={navigation}
        paymentListRouteName="preApprovalPaymentList"
        isPosting={isPosting}
        style={atoms.ma3}
      />
    </View>
  );
}

const frame = [
  atoms.bg_white,
  atoms.br3,
  atoms.mh3,
  atoms.mt2,
  { boxShadow: '0 1px 8px rgba(0, 0, 0, 0.14)' },
];
