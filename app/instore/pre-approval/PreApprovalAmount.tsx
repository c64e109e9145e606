import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { TLGradientSeparator } from '../../ui/layout/TLGradientSeparator';
import { TLLargeAmount } from '../../ui/text/TLLargeAmount';
import { hasNativeDriver } from '../../ui/theme/nativeDriver';
import { atoms } from '../../ui/theme/theme';
import type { PreApproval, PreApprovalSummary } from '../store/records';

interface Props {
  preApproval: PreApproval | null;
  summary: PreApprovalSummary | null;
  isActive: boolean;
  countryCode: string;
}

export function amountToDisplay(
  preApproval: PreApproval | null,
  summary: PreApprovalSummary | null,
) {
  const offer = preApproval ?? summary;
  return offer && Number.parseFloat(String(offer.amount?.amount));
}

export function PreApprovalAmount({ preApproval, summary, isActive, countryCode }: Props) {
  const [wasActiveAtFirst] = useState(isActive);
  const scale = useAnimatedValue(1);

  useEffect(() => {
    if (!isActive || wasActiveAtFirst) return;
    const steps = [1.25, 1].map((toValue) =>
      Animated.timing(scale, { toValue, duration: 200, useNativeDriver: hasNativeDriver }),
    );
    Animated.sequence(steps).start();
  }, [isActive, wasActiveAtFirst, scale]);

  return (
    <>
      <Animated.View style={[atoms.mt2, { transform: [{ scale }] }]}>
        <TLLargeAmount
          testID="amountToSpend"
          amount={amountToDisplay(preApproval, summary)}
          countryCode={countryCode}
          style={isActive || summary ? atoms.black : atoms.darkGray}
        />
      </Animated.View>
      <TLGradientSeparator />
    </>
  );
}
