/*
 * Shows a horizontal pager above a bar with dots and one button. `current` drives the dots and the
 * button, and it changes in two ways: `next` sets it at once and then scrolls, while a swipe sets
 * it from the offset where the scroll came to rest. `isSwiped` tells the two apart. On the last
 * page the button calls `close` instead of `next`.
 */
import { useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { ChevronIcon } from '../../icons/free/ChevronIcon';
import { device } from '../../platform/device';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { TLButton } from '../../ui/buttons/TLButton';
import { pageAt, snapToPages } from '../../ui/containers/screenPages';
import { TLText } from '../../ui/text/TLText';
import { TLTitleText } from '../../ui/text/TLTitleText';
import { rounded } from '../../ui/theme/rounded';
import { atoms, palette } from '../../ui/theme/theme';
import { CreateCodePicture, TakeHomePicture } from './tutorialPictures';

/**
 * Read once, when the module loads. The page width and the offset in `next` must use the same
 * value, or a press would stop between two pages.
 */
const { width, insets } = device;

/**
 * The order of the pictures sets the step number: `TakeHomePicture` at index 1 gets `step2Title`
 * and `step2Text`. Another picture needs texts for its step, while the dots and `last` follow by
 * themselves.
 */
const pages = [CreateCodePicture, TakeHomePicture].map((Picture, index) => ({
  key: `key-${index}`,
  title: `preApprovals.inStoreHiw.step${index + 1}Title`,
  text: `preApprovals.inStoreHiw.step${index + 1}Text`,
  Picture,
}));
const last = pages.length - 1;

/** How paying with a barcode works, page by page. */
export function InStoreHiw({ didClose }: { didClose?: () => void }) {
  const navigation = useNavigation();
  const pager = useRef<ScrollView>(null);
  const [current, setCurrent] = useState(0);
  // A ref, as changing it needs no render.
  const isSwiped = useRef(false);
  const scrolling = useScrollEvents({
    ...snapToPages,
    // A finger sets this off and `scrollTo` doesn't, which is what marks a swipe.
    onScrollBeginDrag() {
      isSwiped.current = true;
    },
    onMomentumScrollEnd({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      // After a press the page is known, and a busy phone may rest half way.
      if (isSwiped.current) setCurrent(pageAt(nativeEvent.contentOffset.x, pages.length));
      // Reset so that the scroll after a later press isn't taken for a swipe.
      isSwiped.current = false;
    },
  });

  // With a width of 390, a press on the first page sets `current` to 1 and scrolls to 390. It
  // can't pass the end, because its button is shown only while `current < last`.
  function next() {
    setCurrent(current + 1);
    pager.current?.scrollTo({ x: (current + 1) * width, animated: true });
  }

  // Goes back before it calls `didClose`, so that a navigation in the callback isn't undone by the
  // `goBack`.
  function close() {
    navigation.goBack();
    didClose?.();
  }

  return (
    <View style={[atoms.flx_i, atoms.bg_primary, { paddingTop: insets.top }]}>
      <TLText semibold style={[atoms.f6, atoms.tracked, atoms.mh4, atoms.mt4]} I18nId="hiw.title" />
      <ScrollView
        {...scrolling}
        ref={pager}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={atoms.flx_i}
      >
        {pages.map(({ key, title, text, Picture }) => (
          <View key={key} style={[atoms.pa4, { width }]}>
            <TLTitleText I18nId={title} />
            <TLText style={[atoms.f4, atoms.mt3]} I18nId={text} />
            <View style={[atoms.flx_i, atoms.mt3]}>
              <Picture />
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={bar}>
        <View style={atoms.flx_row}>
          {pages.map(({ key }, index) => (
            <View
              key={key}
              style={[dot, index === current ? atoms.bg_primary : atoms.bg_midGray]}
            />
          ))}
        </View>
        {current < last ? (
          <TLButton
            type="secondary"
            I18nId="preApprovals.inStoreHiw.next"
            suffix={<ChevronIcon size={14} color={palette.secondary} style={atoms.ml2} />}
            style={button}
            onPress={next}
          />
        ) : (
          <TLButton I18nId="preApprovals.inStoreHiw.continue" style={button} onPress={close} />
        )}
      </View>
    </View>
  );
}

const bar = [
  atoms.flx_row,
  atoms.aic,
  atoms.jcsb,
  atoms.bg_lightGray,
  atoms.ph4,
  atoms.pt3,
  { paddingBottom: 16 + insets.bottom },
];
/**
 * The radius is half of 14, which makes the dot a circle.
 */
const dot = [atoms.mr2, rounded(7), { width: 14, height: 14 }];
const button = { minWidth: 140 };
