import { useRef, useState } from 'react';
import {
  FlatList,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  TouchableOpacity,
  View,
} from 'react-native';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { device } from '../../platform/device';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLBackButton } from '../../ui/iconButtons/TLBackButton';
import { TLStatusBar } from '../../ui/layout/TLStatusBar';
import { rowsOfHeight } from '../../ui/lists/longList';
import { TLProgressStepper } from '../../ui/progress/TLProgressStepper';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { updateShowHubTutorial } from '../store/actions';
import { BenefitsIllustration } from './BenefitsIllustration';
import { OffersIllustration } from './OffersIllustration';
import { ProgressIllustration } from './ProgressIllustration';

const texts = 'loyaltyV2.hubTutorial';
const { width } = device;
const pages = [
  { key: 'progress', Illustration: ProgressIllustration },
  { key: 'offers', Illustration: OffersIllustration },
  { key: 'benefits', Illustration: BenefitsIllustration },
];
const pageLayout = rowsOfHeight(width);
/** How far past the last page a drag closes the screen. */
const OVERSCROLL = 50;

export function LoyaltyHubTutorialScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const pager = useRef<FlatList<(typeof pages)[number]>>(null);
  const isClosed = useRef(false);
  const [step, setStep] = useState(0);
  const [height, setHeight] = useState<number>();
  const turnTo = (index: number) => pager.current?.scrollToIndex({ index, animated: true });

  function close(exitMode: 'skip' | 'done' | 'scrollBack') {
    if (isClosed.current) return;
    isClosed.current = true;
    ProductAnalytics.logEventWithProps('Loyalty - Hub Tutorial - Seen', {
      pageNumberReached: step + 1,
      exitMode,
    });
    dispatch(updateShowHubTutorial(false));
    navigation.goBack();
  }

  const paging = useScrollEvents({
    horizontal: true,
    pagingEnabled: true,
    scrollEventThrottle: 30,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
    onScroll({
      nativeEvent: { contentOffset, contentSize },
    }: NativeSyntheticEvent<NativeScrollEvent>) {
      if (contentOffset.x + width > contentSize.width + OVERSCROLL) close('scrollBack');
      setStep(Math.trunc((contentOffset.x + 1) / width));
    },
  });

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_black]}>
      {isFocused && <TLStatusBar customColor={palette.transparent} barStyle="light-content" />}
      <View style={[atoms.flx_row, atoms.aic, { height: 56 }]}>
        <View style={[atoms.flx_i, atoms.aifs]}>
          {step > 0 && <TLBackButton color={palette.white} onPress={() => turnTo(step - 1)} />}
        </View>
        <View style={[atoms.flx_i, atoms.flx_row, atoms.jcc]}>
          <TLProgressStepper totalSteps={pages.length} currentStep={step} color={palette.white} />
        </View>
        <View style={[atoms.flx_i, atoms.aife]}>
          <TouchableOpacity
            accessibilityRole="button"
            style={atoms.pa3}
            onPress={() => close('skip')}
          >
            <TLText I18nId={`${texts}.skipButton`} style={[atoms.f5, atoms.b, atoms.white]} />
          </TouchableOpacity>
        </View>
      </View>
      <FlatList
        {...paging}
        ref={pager}
        testID="hubTutorial"
        initialNumToRender={1}
        showsHorizontalScrollIndicator={false}
        getItemLayout={pageLayout}
        data={pages}
        renderItem={({ item: { key, Illustration }, index }) => {
          const isLast = index === pages.length - 1;
          return (
            <View aria-hidden={index !== step} style={{ width, height }}>
              <View style={[atoms.ph3, atoms.mt3, atoms.mb4]}>
                <TLText
                  accessibilityRole="header"
                  I18nId={`${texts}.${key}.title`}
                  style={[atoms.f2, atoms.b, atoms.white]}
                />
                <TLText
                  I18nId={`${texts}.${key}.text`}
                  style={[atoms.f5, atoms.white, atoms.mt2]}
                />
              </View>
              <ScrollView bounces={false} style={atoms.flx_i}>
                <Illustration />
              </ScrollView>
              <TLButton
                semiRounded
                type="secondary"
                accessibilityLabel="Continue"
                I18nId={isLast ? `${texts}.doneButton` : `${texts}.nextButton`}
                style={atoms.ma3}
                textStyle={atoms.black}
                onPress={() => (isLast ? close('done') : turnTo(index + 1))}
              />
            </View>
          );
        }}
      />
    </SafeAreaView>
  );
}
