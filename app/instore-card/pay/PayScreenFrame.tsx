/*
 * Gives the pay screens their safe area, scrolling and toast. The scroll offset feeds an animated
 * value, which sizes the two colours of the backdrop behind the content.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { isIOS } from '../../base/platformHelpers';
import { device } from '../../platform/device';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { TLText } from '../../ui/text/TLText';
import { type Atom, atoms } from '../../ui/theme/theme';
import { TLCardToast } from '../../ui/toast/TLCardToast';
import { ScrollBackdrop } from './ScrollBackdrop';

interface Props {
  /** The colour at the top. */
  ground: Atom;
  /**
   * Has no effect on Android, where the toast stays hidden.
   */
  showsWatchToast: boolean;
  children: ReactNode;
}

/** The scrolling page of the main screen and the checkout. */
export function PayScreenFrame({ ground, showsWatchToast, children }: Props) {
  // Negative while the content is pulled down. With a device height of 800, an offset of 0 gives
  // both colours 400; at -100 the top one has 500 and the bottom one 300, so the border between
  // them moves down with the content.
  const scrollY = useAnimatedValue(0);
  return (
    <SafeAreaView edges={['top']} style={[atoms.flx_i, ground]}>
      <View style={atoms.flx_i}>
        <ScrollBackdrop height={device.height} animatedValue={scrollY} topStyle={ground} />
        <ScrollView
          keyboardShouldPersistTaps="always"
          contentContainerStyle={[atoms.flx_grow, ground]}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y)}
        >
          {children}
        </ScrollView>
      </View>
      <TLCardToast visible={isIOS && showsWatchToast}>
        <TLText
          I18nId="POS.card.tolvenarCard.inStore.toast"
          style={[atoms.f5, atoms.b, atoms.white, atoms.tc, atoms.pa4]}
        />
      </TLCardToast>
    </SafeAreaView>
  );
}
