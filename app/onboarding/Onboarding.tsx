import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  View,
} from 'react-native';
import { useSelector } from 'react-redux';
import type { ParamsArgument, RouteName } from '../base/navigation/routes';
import type { ScreenProps } from '../base/navigation/table';
import { useIsFocused } from '../base/navigation/useIsFocused';
import { onBackButton } from '../platform/backButton';
import { device } from '../platform/device';
import { SafeAreaView } from '../platform/SafeAreaView';
import { useScrollEvents } from '../platform/useScrollEvents';
import { ProductAnalytics } from '../services/analytics/ProductAnalytics';
import { getRegistrationRedesignV1Enabled } from '../services/flags/store/selectors';
import { useAnimatedValue } from '../ui/animation/useAnimatedValue';
import { TLLogo } from '../ui/brand/TLLogo';
import { pageAt, snapToPages } from '../ui/containers/screenPages';
import { TLPageIndicator } from '../ui/progress/TLPageIndicator';
import { atoms } from '../ui/theme/theme';
import { OnboardingFooter } from './OnboardingFooter';
import { InstalmentsPage } from './pages/InstalmentsPage';
import { MerchantsPage } from './pages/MerchantsPage';
import { PhotosPage } from './pages/PhotosPage';
import { SloganPage } from './pages/SloganPage';

const pages = [SloganPage, MerchantsPage, PhotosPage, InstalmentsPage];
const { width } = device;
const pageBox = { width: width - 32, marginLeft: 16, marginRight: 16 };

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** What the service offers, for who opens the app for the first time. */
export function Onboarding({ navigation }: ScreenProps) {
  const registrationRedesignEnabled = useSelector(getRegistrationRedesignV1Enabled);
  const isFocused = useIsFocused();
  const pager = useRef<FlatList>(null);
  const scrollX = useAnimatedValue(0);
  const [activePage, setActivePage] = useState(0);

  useEffect(() => ProductAnalytics.logEvent('Viewed Onboarding Screen'), []);
  useEffect(() => (isFocused ? onBackButton(() => true) : undefined), [isFocused]);

  const show = (offset: number) => {
    scrollX.setValue(offset);
    setActivePage(pageAt(offset, pages.length));
  };
  const leaveFor = <Route extends RouteName>(
    routeName: Route,
    ...params: ParamsArgument<Route>
  ) => {
    pager.current?.scrollToOffset({ offset: 0, animated: false });
    show(0);
    navigation.navigate(routeName, ...params);
  };

  const scrolling = useScrollEvents({
    ...snapToPages,
    scrollEventThrottle: 30,
    onScroll: ({ nativeEvent }: ScrollEvent) => show(nativeEvent.contentOffset.x),
    onMomentumScrollEnd: ({ nativeEvent }: ScrollEvent) => {
      if (!navigation.isFocused()) return; // the way back to the first page is no swipe
      const page = pageAt(nativeEvent.contentOffset.x, pages.length);
      ProductAnalytics.logEvent(`Viewed Onboarding Image #${page + 1}`);
    },
  });

  return (
    <View style={[atoms.flx_i, atoms.bg_gray96]}>
      <Animated.View style={[atoms.absolute_fill, atoms.bg_primary, { opacity: fade(scrollX) }]} />
      <SafeAreaView edges={['top']} style={[atoms.flx_i, atoms.aic, atoms.jcsb]}>
        <TLLogo style={[atoms.mv3, { width: 125 }]} />
        <FlatList
          {...scrolling}
          ref={pager}
          testID="tutorialSteps"
          horizontal
          style={atoms.w_100}
          showsHorizontalScrollIndicator={false}
          initialNumToRender={1}
          maxToRenderPerBatch={1}
          data={pages}
          keyExtractor={(_, page) => String(page)}
          renderItem={({ item: Page }) => (
            <View style={pageBox}>
              <Page />
            </View>
          )}
        />
        <View style={atoms.mv3}>
          <TLPageIndicator
            totalPages={pages.length}
            activePage={activePage}
            scrollX={scrollX}
            scrollWidth={width}
          />
        </View>
        <OnboardingFooter
          isOnOuterPage={activePage === 0 || activePage === pages.length - 1}
          onRegister={() => {
            leaveFor('register', { registrationRedesignEnabled });
            ProductAnalytics.logEvent('Tapped "Create an account"');
          }}
          onLogIn={() => {
            leaveFor('login');
            ProductAnalytics.logEvent('Tapped "log in"');
          }}
        />
      </SafeAreaView>
    </View>
  );
}

/** The brand's colour belongs to the first page. */
const fade = (scrollX: Animated.Value) =>
  scrollX.interpolate({ inputRange: [0, width], outputRange: [1, 0], extrapolate: 'clamp' });
