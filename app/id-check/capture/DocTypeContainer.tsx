/*
 * Lets the consumer pick a passport or a driving licence and runs the capture SDK for it. A
 * finished capture submits the applicant's check and goes to biometricContainer, while one that
 * throws makes the list usable again. The token and applicant id are read from the store.
 */
import { useEffect, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { ChevronIcon } from '../../icons/IconIndex';
import { type CapturedDocument, documentCapture } from '../../platform/documentCapture';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLHeader } from '../../ui/text/TLHeader';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { LicencePicture, PassportPicture } from '../images/documentPictures';
import { Page } from '../shared/Page';
import { RESET_SDK_TOKEN, submitCheck } from '../store/actions';
import { getApplicantId, getSdkToken } from '../store/selectors';

/**
 * The literal types kept by "as const" let docType be passed to capture, and let name complete a
 * translation key.
 */
const documents = [
  { docType: 'PASSPORT', name: 'passport', Picture: PassportPicture },
  { docType: 'DRIVING_LICENCE', name: 'driverLicence', Picture: LicencePicture },
] as const;

/** Which document is to be photographed. */
export function DocTypeContainer({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const sdkToken = useSelector(getSdkToken);
  const applicantId = useSelector(getApplicantId);
  const [isCapturing, setIsCapturing] = useState(false);
  // The effect does nothing on mount and only resets the token on unmount. A token left behind
  // would make a newly mounted biometricContainer come straight back to this choice.
  useEffect(() => () => void dispatch({ type: RESET_SDK_TOKEN }), [dispatch]);

  async function capture(docType: CapturedDocument) {
    if (!sdkToken || !applicantId) return;
    // This disables both rows while the SDK is open. It is undone only on failure, since success
    // leaves the screen.
    setIsCapturing(true);
    try {
      const captureDocument = { docType, countryCode: 'GBR' };
      await documentCapture.start({ sdkToken, flowSteps: { welcome: false, captureDocument } });
    } catch {
      setIsCapturing(false); // cancelled or refused: the choice stays
      return;
    }
    if (!navigation.isFocused()) return; // signed out meanwhile
    dispatch(submitCheck(applicantId));
    navigation.navigate('biometricContainer');
  }

  return (
    <Page isUnderHeader>
      <TLHeader>{t('idCheck.docType.choose')}</TLHeader>
      <Paragraph I18nId="idCheck.docType.photoId" style={atoms.mb3} />
      {documents.map(({ docType, name, Picture }) => (
        <TouchableOpacity
          key={docType}
          accessibilityRole="button"
          disabled={isCapturing}
          style={row}
          onPress={() => capture(docType)}
        >
          <View aria-hidden>
            <Picture />
          </View>
          <TLText
            I18nId={`idCheck.docType.${name}`}
            style={[atoms.flx_i, atoms.f5, atoms.b, atoms.ml3]}
          />
          <ChevronIcon size={18} />
        </TouchableOpacity>
      ))}
    </Page>
  );
}

/**
 * Declared below the component, which is fine because it is read only at render, after the module
 * has been evaluated.
 */
const row = [atoms.flx_row, atoms.aic, atoms.pv3, atoms.bb, atoms.b__strokeGray];
