import { ScrollView, type StyleProp, type TextStyle, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { PaymentMethodsIconBlack } from '../../icons/drawn/PaymentMethodsIconBlack';
import { TLCardIconBlack } from '../../icons/drawn/TLCardIconBlack';
import { BarcodeIcon } from '../../icons/free/BarcodeIcon';
import { LocationIcon } from '../../icons/free/LocationIcon';
import { LockIcon } from '../../icons/free/LockIcon';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { getBarcodeEligible } from '../../profile/store/consumerSelectors';
import { getEnableChangePin } from '../../services/flags/store/selectors';
import { showHelpCenter } from '../../services/helpdesk/actions';
import { TLButton } from '../../ui/buttons/TLButton';
import { Section, TLAccordion } from '../../ui/containers/TLAccordion';
import { TLCarousel } from '../../ui/containers/TLCarousel';
import { TLBackButton } from '../../ui/iconButtons/TLBackButton';
import { TLCard } from '../../ui/layout/TLCard';
import { TLOrderedList } from '../../ui/screens/TLOrderedList';
import { TLMarkupText } from '../../ui/text/TLMarkupText';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { DottedLine } from '../DottedLine';
import { RecommendedPicture, ShopInStorePicture } from '../pictures/shopPictures';
import { changeTolvenarCardPin } from '../store/actions';

const text = (name: string) => t(`tolvenarCard.howItWorks.${name}`);
const { black } = palette;

/** Common questions about paying in shops. */
export function TolvenarCardHowItWorks({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const canChangePin = useSelector(getEnableChangePin);
  const isBarcodeEligible = useSelector(getBarcodeEligible);

  return (
    <SafeAreaView edges={['top']} style={[atoms.flx_i, atoms.bg_white]}>
      <View style={[atoms.flx_row, atoms.flx_wrap, atoms.aic, atoms.jcsb, atoms.pr3]}>
        <TLBackButton color={black} text={text('backText')} onPress={() => navigation.goBack()} />
        <TLButton small semiRounded onPress={() => dispatch(showHelpCenter())}>
          Help Centre
        </TLButton>
      </View>
      <ScrollView contentContainerStyle={atoms.pa3}>
        <TLText accessibilityRole="header" style={[atoms.f2, atoms.b, atoms.mb2]}>
          {text('title')}
        </TLText>
        <Paragraph name="body" />
        <DottedLine style={atoms.mb3} />
        <TLText style={[atoms.f4, atoms.b]}>{text('subtitle')}</TLText>
        <TLAccordion>
          <Section title={text('where.title')} icon={<LocationIcon color={black} />}>
            <Paragraph name="where.text" />
            <TLCarousel>
              <TLCard style={picture}>
                <RecommendedPicture />
              </TLCard>
              <TLCard style={picture}>
                <ShopInStorePicture />
              </TLCard>
            </TLCarousel>
            <DottedLine style={atoms.mv3} />
            <Paragraph name="where.shop-tab" />
          </Section>
          <Section title={text('how-much.title')} icon={<PaymentMethodsIconBlack />}>
            <Paragraph name="how-much.p1" />
            <Paragraph name="how-much.p2" />
          </Section>
          <Section title={text('usage.title')} icon={<TLCardIconBlack />}>
            <Paragraph name="usage.text" />
            <Steps of="usage" numbers={[1, 2, 3]} />
          </Section>
          <Section
            hidden={!canChangePin}
            title={text('set-pin.title')}
            icon={<LockIcon color={black} />}
          >
            <Paragraph name="set-pin.p1" />
            <Paragraph name="set-pin.p2" />
            <TLButton
              semiRounded
              style={atoms.mb3}
              onPress={() => dispatch(changeTolvenarCardPin('tolvenarCardHowItWorks'))}
            >
              {text('set-pin.button')}
            </TLButton>
          </Section>
          <Section
            hidden={!isBarcodeEligible}
            title={text('barcode.title')}
            icon={<BarcodeIcon color={black} />}
          >
            <Paragraph name="barcode.text" />
            <Steps of="barcode" numbers={[1, 2, 3, 4]} />
          </Section>
        </TLAccordion>
      </ScrollView>
    </SafeAreaView>
  );
}

const Paragraph = ({ name, style = atoms.mb3 }: { name: string; style?: StyleProp<TextStyle> }) => (
  <TLMarkupText style={[atoms.f5, style]}>{text(name)}</TLMarkupText>
);

const Steps = ({ of, numbers }: { of: string; numbers: number[] }) => (
  <TLOrderedList style={atoms.mb3} numberStyle={atoms.f5}>
    {numbers.map((number) => (
      <Paragraph key={number} name={`${of}.${number}`} />
    ))}
  </TLOrderedList>
);

const picture = { height: 180 };
