/*
 * Shows the tutorial as a row of pages one screen wide and leads on to the card or its setup at
 * the end. The scroll offset moves the page indicator, settles which page is active and so
 * visible, and tells when the list is pulled beyond its last page. The button on a page scrolls
 * one page on; on the last page it leaves, as the pull does.
 */
import { useRef, useState } from 'react';
import {
  FlatList,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type PointerEvent,
  View,
} from 'react-native';
import { useSelector } from 'react-redux';
import { moveNow } from '../../base/navigation/moveNow';
import { navigateToShop, navigateToTolvenarCard } from '../../base/navigation/navigationActions';
import type { ScreenProps } from '../../base/navigation/table';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { device } from '../../platform/device';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { snapToPages } from '../../ui/containers/screenPages';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLPageIndicator } from '../../ui/progress/TLPageIndicator';
import { atoms } from '../../ui/theme/theme';
import { getNextSetupStep } from '../getNextSetupStep';
import { getIsTolvenarCardAddedToWallet } from '../store/selectors';
import { useCardEvents } from '../useCardEvents';
import { TolvenarCardTutorialPage } from './TolvenarCardTutorialPage';
import { TolvenarCardTutorialPageData } from './TolvenarCardTutorialPageData';

const { width } = device;
/** How far past the last page ends the tutorial. */
const PULL = 50;

/** What the card is for, before it is set up. */
export function TolvenarCardTutorialContainer({ navigation }: ScreenProps) {
  const isInWallet = useSelector(getIsTolvenarCardAddedToWallet);
  const nextStep = useSelector(getNextSetupStep);
  const isFocused = useIsFocused();
  const [activePage, setActivePage] = useState(0);
  // The list's own height, given to each page; undefined until the first layout.
  const [height, setHeight] = useState<number>();
  const scrollX = useAnimatedValue(0);
  const pager = useRef<FlatList>(null);
  // A ref, since several scroll events can arrive before the next render and one pull must
  // navigate once. It isn't reset while the screen stays mounted.
  const finished = useRef(false);
  const draggedFrom = useRef<number>(undefined);
  const pages = TolvenarCardTutorialPageData();
  const lastPage = pages.length - 1;
  // Events count from 1. Pulling the first page to the right makes `activePage` -1, which is no
  // step.
  useCardEvents(activePage >= 0 ? `Viewed Tutorial Step ${activePage + 1}` : undefined);

  function navigateToCardSetup() {
    // A card on the watch alone doesn't count here and goes on to the next setup step.
    if (isInWallet) moveNow(navigateToTolvenarCard());
    else navigation.navigate(nextStep);
  }

  function pullPastEnd(distance: number) {
    if (distance <= PULL || finished.current) return;
    finished.current = true;
    navigateToCardSetup();
  }

  const scrolling = useScrollEvents({
    ...snapToPages,
    scrollEventThrottle: 30,
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      // A height of 0 is ignored, so the pages keep the last real one.
      if (nativeEvent.layout.height) setHeight(nativeEvent.layout.height);
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const offset = nativeEvent.contentOffset.x;
      scrollX.setValue(offset);
      // With three pages of 400 the last one starts at 800, so an offset of 851 ends the tutorial
      // and 850 doesn't.
      pullPastEnd(offset - lastPage * width);
      // A page counts once it is fully reached. The added 1 forgives an offset that stops just
      // short: 399.5 on pages of 400 gives page 1, not 0.
      setActivePage(Math.floor((offset + 1) / width));
    },
  });

  // A browser's list can't be pulled past its end: there the drag itself counts.
  const dragging = {
    onPointerDown({ nativeEvent }: PointerEvent) {
      draggedFrom.current = nativeEvent.pageX;
    },
    onPointerMove({ nativeEvent }: PointerEvent) {
      // A mouse also moves with no button down; forgetting the start keeps such a move from
      // counting as a drag.
      if (!nativeEvent.buttons) draggedFrom.current = undefined;
      // Leftward is positive: from 300 to 240 makes 60, past the limit of 50.
      if (draggedFrom.current) pullPastEnd(draggedFrom.current - nativeEvent.pageX);
    },
  };

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <View style={[atoms.flx_row, atoms.aic, atoms.jcsb, atoms.pl3, atoms.pr2, atoms.pt2]}>
        <TLPageIndicator
          totalPages={pages.length}
          activePage={activePage}
          scrollX={scrollX}
          scrollWidth={width}
        />
        <TLCloseButton
          relative
          type="thicker"
          accessibilityLabel="skip tutorial"
          onPress={() => moveNow(navigateToShop())}
        />
      </View>
      <FlatList
        {...scrolling}
        ref={pager}
        testID="tutorialSteps"
        horizontal
        style={atoms.flx_i}
        showsHorizontalScrollIndicator={false}
        initialNumToRender={1}
        data={pages}
        getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
        onScrollToIndexFailed={() => {}}
        renderItem={({ item: { key, ...page }, index }) => (
          <View style={{ width, height }} {...(index === lastPage && dragging)}>
            <TolvenarCardTutorialPage
              {...page}
              visible={isFocused && index === Math.max(activePage, 0)}
              onPress={() =>
                index === lastPage
                  ? navigateToCardSetup()
                  : pager.current?.scrollToIndex({ index: index + 1, animated: true })
              }
            />
          </View>
        )}
      />
    </SafeAreaView>
  );
}
