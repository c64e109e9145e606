/*
 * Reads a code with the camera and hands it to the store as `qrCodeScanned`. The permission is
 * asked for once, when the modal opens; its answer in `isAllowed` decides between the camera
 * behind a viewfinder and a text that says it was refused. Each return to the app checks again, so
 * a permission given in the settings starts the camera without opening the modal anew.
 */
import { useEffect, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { CloseIcon } from '../../icons/free/CloseIcon';
import { CameraPreview } from '../../platform/CameraPreview';
import { hasCamera, requestCamera } from '../../platform/cameraPermission';
import { device } from '../../platform/device';
import { onHostStateChange } from '../../platform/host';
import { recordError } from '../../services/reporting/errors';
import { TLStatusBar } from '../../ui/layout/TLStatusBar';
import { SpokenTitle } from '../../ui/text/SpokenTitle';
import { TLText } from '../../ui/text/TLText';
import { TouchArea } from '../../ui/theme/TouchArea';
import { atoms, palette } from '../../ui/theme/theme';
import { qrCodeScanned } from '../store/qrCodeActions';

/**
 * The texts are looked up on each call, so they are in the language set at that moment and not in
 * the one set when the module loaded.
 */
function askForCamera() {
  const text = (name: string) => t(`qrCode.scanner.androidPermission.${name}`);
  const rationale = {
    title: text('title'),
    message: text('message'),
    buttonPositive: text('buttonPositive'),
    buttonNegative: text('buttonNegative'),
  };
  return requestCamera(rationale);
}

export function QrCodeScanModal({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  // Undefined while the question is open. The refusal is therefore drawn on `=== false`: a test
  // for any falsy value would show it before the consumer has answered.
  const [isAllowed, setIsAllowed] = useState<boolean>();
  // Runs once, on mount. What `onHostStateChange` returns becomes the effect's cleanup, so the
  // listening ends with the modal.
  useEffect(() => {
    // A request that fails counts as a refusal; otherwise the viewfinder would stand on black for
    // good.
    askForCamera().then(setIsAllowed, () => setIsAllowed(false));
    // Who was refused is sent to the phone's settings, and comes back from there.
    return onHostStateChange((state) => {
      if (state !== 'active') return;
      // Can only switch the camera on. A "no" is ignored, since the request above may still be
      // waiting for its answer, and a check that fails is recorded without changing the screen.
      hasCamera().then((isGranted) => isGranted && setIsAllowed(true), recordError);
    });
  }, []);

  return (
    <View style={[atoms.flx_i, atoms.bg_black, atoms.jcc]}>
      <TLStatusBar barStyle="light-content" />
      <SpokenTitle I18nId="preApprovals.qrCode" />
      {isAllowed && (
        <CameraPreview refused={<Refused />} onCode={(code) => dispatch(qrCodeScanned(code))} />
      )}
      {isAllowed === false ? <Refused /> : <Viewfinder />}
      <TouchableOpacity accessibilityRole="button" style={closeControl} onPress={navigation.goBack}>
        <TouchArea hitSlop={20} />
        <TLText style={[atoms.f5, atoms.b, atoms.white, atoms.mr2]} I18nId="qrCode.scanner.close" />
        <CloseIcon size={18} color={palette.white} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * Fills the whole modal and lies above the preview and the viewfinder.
 */
const Refused = () => (
  <View style={[atoms.absolute_fill, atoms.bg_black, atoms.jcc, atoms.pa4, { zIndex: 1 }]}>
    <TLText style={[atoms.f5, atoms.white, atoms.tc]} I18nId="qrCode.scanner.notAuthorized" />
  </View>
);

/**
 * Four corners, each 60 long and 60 from the edge of a square as wide as the phone. On a width of
 * 390 the frame measures 270, with 150 open between two corners. It is a drawing only: the preview
 * is not told of it.
 */
const Viewfinder = () => (
  <View style={{ width: device.width, height: device.width }}>
    <View style={[bracket, { top: 60, left: 60, borderTopWidth: 3, borderLeftWidth: 3 }]} />
    <View style={[bracket, { top: 60, right: 60, borderTopWidth: 3, borderRightWidth: 3 }]} />
    <View style={[bracket, { bottom: 60, left: 60, borderBottomWidth: 3, borderLeftWidth: 3 }]} />
    <View style={[bracket, { bottom: 60, right: 60, borderBottomWidth: 3, borderRightWidth: 3 }]} />
  </View>
);

const bracket = [atoms.absolute, atoms.b__white, { width: 60, height: 60 }];
/**
 * Lies above the refusal, whose black would otherwise cover the way out. It keeps 40 from the top,
 * or more where the inset is larger: 20 gives 40, 59 gives 59.
 */
const closeControl = [
  atoms.absolute,
  atoms.flx_row,
  atoms.aic,
  { top: Math.max(40, device.insets.top), right: 40, zIndex: 2 },
];
