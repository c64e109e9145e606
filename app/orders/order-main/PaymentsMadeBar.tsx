import { useEffect } from 'react';
import { Animated, Easing, View } from 'react-native';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';

interface Props {
  /** 2.5 for two instalments and half of the third. */
  paymentsMade: number;
  requiredPayments: number;
  progressBarColor: string;
  progressUnderlayColor: string;
  /** Fills the bar whatever was paid: the rest may have been refunded. */
  orderPaid: boolean;
}

/** Fills up to what is paid, a moment after it is first seen. */
export function PaymentsMadeBar({
  paymentsMade,
  requiredPayments,
  progressBarColor,
  progressUnderlayColor,
  orderPaid,
}: Props) {
  const progress = useAnimatedValue(0);
  const target = orderPaid ? requiredPayments : Math.min(paymentsMade, requiredPayments);

  useEffect(() => {
    const filling = Animated.timing(progress, {
      toValue: target,
      delay: 500,
      duration: 700,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false, // it moves no widths
    });
    filling.start();
    return () => filling.stop();
  }, [progress, target]);

  const width = progress.interpolate({
    inputRange: [0, requiredPayments],
    outputRange: ['0%', '100%'],
  });
  return (
    <View style={track}>
      <View style={[bar, { backgroundColor: progressUnderlayColor }]}>
        <Animated.View style={[bar, { width, minWidth: 30, backgroundColor: progressBarColor }]} />
      </View>
    </View>
  );
}

const track = [atoms.bg_white, atoms.ba, atoms.b__strokeGray, atoms.pa1, rounded(20)];
const bar = [rounded(15), { height: 30 }];
