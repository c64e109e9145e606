/*
 * Shows a bar, a word and a hint for a password, and nothing while it is empty. The outer
 * component holds the opacity and warms up the estimator; the inner one lives as long as there is
 * a password and asks for a rating whenever it changes. The answer comes later, sets the state,
 * and so moves the bar and fades the meter in. As the opacity is held outside, it outlives an
 * emptied field, while bar and rating begin again at 0.
 */
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { recordError } from '../../services/reporting/errors';
import { useAnimatedValue } from '../animation/useAnimatedValue';
import { TLSmallHintText } from '../text/TLSmallHintText';
import { TLText } from '../text/TLText';
import { hasNativeDriver } from '../theme/nativeDriver';
import { atoms, palette } from '../theme/theme';
import { getPasswordStrength, type PasswordStrength } from './getPasswordStrength';

interface Props {
  password?: string;
  barWidth?: number;
  registrationRedesignV1Enabled?: boolean;
}

/** Rates a password while it is typed; it only informs. */
export function TLPasswordStrengthMeter({ password, ...rest }: Props) {
  const opacity = useAnimatedValue(0);
  useEffect(() => {
    getPasswordStrength('').catch(recordError); // has the estimator ready for the first letter
  }, []);

  // Stays below the hooks, which must run in the same order on each render.
  if (!password) return null;
  return <Rating {...rest} password={password} opacity={opacity} />;
}

function Rating({
  password,
  opacity,
  barWidth = device.width - 110,
  registrationRedesignV1Enabled: isRedesigned = false,
}: Props & { password: string; opacity: Animated.Value }) {
  const [{ rating, hint }, setStrength] = useState<PasswordStrength>({ rating: 0, hint: ' ' });
  const bar = useAnimatedValue(0);

  useEffect(() => {
    // Type "a" and then "ab": the cleanup marks the first request as outdated, so a late answer
    // for "a" can't replace the one for "ab". A failed rating is recorded and leaves the last one
    // standing.
    let isLatest = true;
    getPasswordStrength(password).then((strength) => {
      if (isLatest) setStrength(strength);
    }, recordError);
    return () => {
      isLatest = false;
    };
  }, [password]);

  useEffect(() => {
    // 0 means not rated yet: the meter keeps its opacity, which is 0 the first time.
    if (!rating) return;
    // The native driver can't animate width, so the bar runs in JavaScript.
    const move = Animated.parallel([
      Animated.timing(bar, { toValue: rating, duration: 200, useNativeDriver: false }),
      Animated.timing(opacity, { toValue: 1, duration: 200, useNativeDriver: hasNativeDriver }),
    ]);
    move.start();
    return () => move.stop();
  }, [bar, opacity, rating]);

  // It gives way to a long word beside it.
  const track = { width: barWidth, flexShrink: 1 };
  // The bar's value runs on the scale of the ratings: 2 fills two thirds of the track.
  return (
    <Animated.View style={{ opacity }}>
      <View style={[atoms.flx_row, atoms.aic, atoms.jcsb, atoms.mt2]}>
        <View style={[atoms.bg_strokeGray, atoms.br4, atoms.of_hidden, atoms.mr2, track]}>
          <Animated.View
            style={{
              height: 6,
              width: bar.interpolate({ inputRange: [0, 3], outputRange: ['0%', '100%'] }),
              backgroundColor: bar.interpolate({
                inputRange: [0, 1, 2, 3],
                outputRange: isRedesigned ? redesignedColours : colours,
              }),
            }}
          />
        </View>
        <TLText style={[atoms.b, atoms.f6, isRedesigned ? atoms.gray80 : atoms.offBlack]}>
          {rating ? t(`sharedComponents.passwordStrength.${names[rating]}`) : ' '}
        </TLText>
      </View>
      <TLSmallHintText>{hint}</TLSmallHintText>
    </Animated.View>
  );
}

const names = { 1: 'weak', 2: 'good', 3: 'great' };
const { strokeGray, passwordWeak, passwordGood, passwordGreat } = palette;
/**
 * Indexed by rating; the first is the track's own grey, out of which the colour grows.
 */
const colours = [strokeGray, passwordWeak, passwordGood, passwordGreat];
const redesignedColours = [strokeGray, palette.accessory5, palette.accessory2, palette.primaryDark];
