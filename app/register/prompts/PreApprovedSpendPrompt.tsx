/*
 * Shows the credit limit in large type with two notes below it, and lets the sign-in go on at a
 * press of the button. The limit, its loading flag and the country code are read from the store;
 * the component starts no request for them itself.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { getCreditLimit, getIsFetching } from '../../profile/store/creditLimitSelectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { formatMoney } from '../../ui/format/money';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLHeader } from '../../ui/text/TLHeader';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { usePromptAnswer } from './usePromptAnswer';

const texts = 'register.preApprovedSpend';

/** What a new consumer may spend. */
export function PreApprovedSpendPrompt() {
  const isFetching = useSelector(getIsFetching);
  const limit = useSelector(getCreditLimit);
  // Becomes part of a text key: a sentence for this country is looked up first, with the general
  // `subHeader` named as the fallback.
  const countryCode = useSelector(getCountryCode);
  const answer = usePromptAnswer();

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_primary]}>
      <TLLoadingContainer scroll isLoading={isFetching} style={atoms.bg_primary}>
        <TLHeader>{t(`${texts}.header`)}</TLHeader>
        <TLText style={[atoms.f5, atoms.mt3]}>
          {t(`${texts}.subHeader-${countryCode}`, { defaults: [{ scope: `${texts}.subHeader` }] })}
        </TLText>
        <TLText allowFontScaling={false} style={[atoms.f0, atoms.b, atoms.mv3]}>
          {formatMoney(limit)}
        </TLText>
        <View style={[atoms.flx_grow, atoms.mb4]}>
          <Note name="unique" />
          <Note name="fyi" />
        </View>
        <TLButton type="primary-dark" I18nId={`${texts}.start`} onPress={answer} />
      </TLLoadingContainer>
    </SafeAreaView>
  );
}

/**
 * `name` builds two keys: 'fyi' reads `register.preApprovedSpend.fyiHeader` and
 * `register.preApprovedSpend.fyi`. A new note needs both texts and a place in the union.
 */
const Note = ({ name }: { name: 'unique' | 'fyi' }) => (
  <View style={atoms.mt4}>
    <TLText I18nId={`${texts}.${name}Header`} style={[atoms.f5, atoms.b]} />
    <TLText I18nId={`${texts}.${name}`} style={[atoms.f5, atoms.mt1]} />
  </View>
);
