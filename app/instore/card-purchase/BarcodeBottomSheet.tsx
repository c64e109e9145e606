import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { isIOS, isMediumPhone, isSmallPhone, isThickPhone } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { getIsCvvEntryRequired } from '../../payment-methods/store/selectors';
import { device } from '../../platform/device';
import { display, type Orientation } from '../../platform/display';
import { useIsLoading } from '../../services/loading/isLoading';
import { TLCountdownTimer } from '../../ui/progress/TLCountdownTimer';
import { TLLoadingLogo } from '../../ui/screens/TLLoadingLogo';
import { sheetBody } from '../../ui/sheets/sheetBody';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { BarcodeItem } from '../BarcodeItem';
import { CREATE_PRE_APPROVAL_FLOW_REQUEST } from '../store/actions';
import type { BarCode } from '../store/records';
import { getCurrentPreApproval } from '../store/selectors';
import { ExpandOutlineIcon } from './ExpandOutlineIcon';
import { useSwitchToCard } from './useSwitchToCard';

const TEXTS = 'POS.card.tolvenarCard.bottomSheet';
const isCompact = isSmallPhone || isMediumPhone;
const turnedLength = device.height - 160;

const portrait = {
  bars: { barWidth: isSmallPhone ? 3 : 4, height: atomSizes.h4 * (isThickPhone ? 0.5 : 0.8) },
  logo: { width: 200, height: 150 },
  turnsTo: 'LANDSCAPE-LEFT',
} as const;
const landscape = {
  bars: { barWidth: isCompact ? 5 : 7, height: atomSizes.h4 * (isThickPhone ? 1 : 1.6) },
  logo: { width: device.height - 300, height: device.width / 2 },
  turnsTo: 'PORTRAIT',
} as const;

/** The barcode for shops that don't take the in-store card, as bright as the screen can be. */
export function BarcodeBottomSheet() {
  const barcode = useSelector(getCurrentPreApproval)?.barCode;
  const isCvvRequired = useSelector(getIsCvvEntryRequired);
  const isCreating = useIsLoading(CREATE_PRE_APPROVAL_FLOW_REQUEST) && !isCvvRequired;
  const switchToCard = useSwitchToCard();
  const [orientation, setOrientation] = useState<Orientation>('PORTRAIT');
  const isTurned = orientation !== 'PORTRAIT';
  const shown = isCreating ? undefined : barcode;

  useEffect(() => {
    const stopListening = display.onOrientation(setOrientation);
    display.setBrightness(1);
    return () => {
      stopListening();
      display.restoreBrightness();
      display.setOrientation('PORTRAIT');
    };
  }, []);

  return (
    <TLBottomSheet
      // On iOS it slides in anew with the other layout.
      key={String(isIOS && isTurned)}
      hidePill
      showCloseButton
      title={isTurned ? undefined : t(`${TEXTS}.${isCreating ? 'titleIsLoading' : 'title'}`)}
      onClose={switchToCard}
    >
      {isTurned ? (
        <View style={[atoms.aic, atoms.jcc, { height: turnedLength }]}>
          <View
            style={{
              width: turnedLength - 48,
              transform: [{ rotate: orientation === 'LANDSCAPE-LEFT' ? '90deg' : '270deg' }],
            }}
          >
            <TLText
              numberOfLines={1}
              style={[atoms.f4, atoms.b, atoms.mb2]}
              I18nId={`${TEXTS}.title`}
            />
            <BarcodeBox barcode={shown} layout={landscape} />
          </View>
        </View>
      ) : (
        <View style={sheetBody}>
          <BarcodeBox barcode={shown} layout={portrait} />
          <TLText
            style={[atoms.f6, atoms.tc, atoms.gray40, atoms.mt3, atoms.mb2]}
            I18nId={`${TEXTS}.footer`}
          />
        </View>
      )}
    </TLBottomSheet>
  );
}

function BarcodeBox({
  barcode,
  layout,
}: {
  barcode?: BarCode;
  layout: typeof portrait | typeof landscape;
}) {
  if (!barcode?.code) {
    return (
      <View style={[box, atoms.aic]}>
        <TLLoadingLogo testID="barcodeLoading" {...layout.logo} />
      </View>
    );
  }
  const size = isCompact ? atoms.f6 : atoms.f5;
  return (
    <View style={box}>
      <View style={quietZones}>
        <BarcodeItem code={barcode.code} {...layout.bars} />
      </View>
      <View style={[atoms.flx_row, atoms.flx_wrap, atoms.aic, atoms.jcsb, atoms.mt3]}>
        <TLText style={[size, atoms.b]} I18nId={`${TEXTS}.codeExpiry`}>
          {' '}
          <TLCountdownTimer endTime={dayjs(barcode.expiresAt)} />
        </TLText>
        <View style={[atoms.flx_row, atoms.aic]}>
          <TLText accessibilityLabel="barcode" style={size}>{`${barcode.code} `}</TLText>
          <ExpandOutlineIcon
            style={atoms.ml1}
            onPress={() => display.setOrientation(layout.turnsTo)}
          />
        </View>
      </View>
    </View>
  );
}

/** A scanner finds the ends of a barcode by the empty room beside them. */
const quietZones = { paddingLeft: '5%', paddingRight: '5%' } as const;
const box = [atoms.bg_primary, atoms.br4, atoms.pa3];
