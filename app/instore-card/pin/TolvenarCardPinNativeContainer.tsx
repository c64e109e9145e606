import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { useIsLoading } from '../../services/loading/isLoading';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLBackButton } from '../../ui/iconButtons/TLBackButton';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { CodeCells } from '../CodeCells';
import { TOLVENAR_CARD_PIN_SETUP_REQUEST, tolvenarCardPinSetup } from '../store/actions';
import { useCardEvents } from '../useCardEvents';
import { weakPinList } from './weakPinList';

const texts = 'POS.card.tolvenarCard.pinNativeContainer';
const PIN_LENGTH = 4;

interface Entry {
  /** What the cells show. */
  typed: string;
  /** The first entry, while it is being confirmed. */
  chosen?: string;
  mistake?: 'invalid' | 'mismatch';
}

/** The card's PIN, typed twice. */
export function TolvenarCardPinNativeContainer({
  navigation,
  prevRouteName,
}: ScreenProps<'tolvenarCardPinNativeContainer'>) {
  const dispatch = useDispatch();
  const isLoading = useIsLoading(TOLVENAR_CARD_PIN_SETUP_REQUEST);
  const log = useCardEvents();
  const [{ typed, chosen, mistake }, setEntry] = useState<Entry>({ typed: '' });

  function change(digits: string) {
    if (digits.length < PIN_LENGTH) return setEntry({ typed: digits, chosen });
    if (!chosen && weakPinList.includes(digits)) return setEntry({ typed: '', mistake: 'invalid' });
    if (!chosen) return setEntry({ typed: '', chosen: digits });
    if (digits !== chosen) return setEntry({ typed: '', mistake: 'mismatch' });
    // This screen stays open beneath the next step.
    setEntry({ typed: '' });
    dispatch(tolvenarCardPinSetup(digits, prevRouteName));
  }

  function goBack() {
    log('Closed - Provisioning Set PIN');
    navigation.goBack();
  }

  return (
    <SafeAreaView edges={['top']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLBackButton color={palette.black} style={atoms.asfs} onPress={goBack} />
      <TLLoadingContainer scroll isLoading={isLoading} style={[atoms.pt0, atoms.pb3]}>
        <TLText
          accessibilityRole="header"
          I18nId={`${texts}.default.header`}
          style={[atoms.f3, atoms.b]}
        />
        <TLText I18nId={`${texts}.default.subHeader`} style={[atoms.f5, atoms.mt2]} />
        <TLText
          I18nId={`${texts}.PINCode.${chosen ? 'confirm' : 'setup'}`}
          style={[atoms.f6, atoms.gray40, atoms.mt3, atoms.mb2]}
        />
        <CodeCells
          masked
          codeLength={PIN_LENGTH}
          value={typed}
          errorMessage={mistake && t(`${texts}.PINCode.${mistake}`)}
          onTextChange={change}
        />
        <TLButton
          semiRounded
          I18nId={`${texts}.continue`}
          accessibilityLabel="PIN Code Continue"
          disabled={typed.length !== PIN_LENGTH}
          style={atoms.mt4}
          onPress={() => change(typed)}
        />
      </TLLoadingContainer>
    </SafeAreaView>
  );
}
