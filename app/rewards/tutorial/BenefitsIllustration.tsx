import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { atoms } from '../../ui/theme/theme';
import { LoyaltyBenefit } from '../benefits/LoyaltyBenefit';

const texts = 'loyaltyV2.hubTutorial.benefits';
const pointsPerOffer: Readonly<Record<string, number>> = { US: 50, GB: 250 };

export function BenefitsIllustration() {
  const country = useSelector(getCountryCode);
  const paysUpFront = country === 'GB' || country === 'US';
  const names = [...(paysUpFront ? [] : ['npuf']), 'giftCards', 'offers', 'changePayment'];
  return (
    <View style={atoms.ph3}>
      {names.map((name, position) => (
        <LoyaltyBenefit
          key={name}
          tutorialMode
          unlocked
          isEnrolled
          context="loyaltyScreen"
          currentTierId="0"
          position={position}
          benefit={{
            icon: t(`${texts}.${name}.icon`),
            title: t(`${texts}.${name}.title`),
            description: t(`${texts}.${name}.description`, {
              number: pointsPerOffer[country] ?? 100,
            }),
          }}
        />
      ))}
    </View>
  );
}
