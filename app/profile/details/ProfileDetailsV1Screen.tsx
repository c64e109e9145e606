/*
 * Draws the profile details as boxes beneath the avatar, from the same useDetails data as the
 * plain list. An unverified name is marked with a warning and a hint and starts the identity check
 * when pressed. The subscription box carries a switch in place of the chevron, and a subscription
 * error is shown at the end.
 */
import { View } from 'react-native';
import { isIOS } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { VerifiedIcon } from '../../icons/IconIndex';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { SpokenTitle } from '../../ui/text/SpokenTitle';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { ProfileAvatar } from '../ProfileAvatar';
import { ProfileDetailsBoxRow } from './ProfileDetailsBoxRow';
import { SubscriptionSwitch } from './SubscriptionSwitch';
import { useDetails } from './useDetails';
import { useSubscriptionError } from './useSubscriptionError';

const text = (name: string) => t(`consumer.deliveryAddress.updateProfile.${name}`);

export function ProfileDetailsV1Screen() {
  // The branch for other names also takes a null identity, so the name is shown here even without
  // a status, unlike in the plain list. For null and 'pending' the right side is false, not
  // undefined, which keeps the chevron away.
  const { isLoading, name, address, delivery, email, mobile, hasSubscription, flyer } =
    useDetails();
  const error = useSubscriptionError();
  // The flyer box falls back to the prompt both without a membership and when the membership has
  // no number. The switch is scaled to 0.8 on iOS; a transform changes how it is drawn, not the
  // room it takes in the layout.
  return (
    <TLLoadingContainer scroll scrollToEnd={Boolean(error)} isLoading={isLoading} style={atoms.pa3}>
      <SpokenTitle I18nId="consumer.profileTab.details" />
      <View style={[atoms.aic, atoms.mb3]}>
        <ProfileAvatar size={80} />
      </View>
      {name.identity === 'unverified' ? (
        <>
          <ProfileDetailsBoxRow {...name} hasWarning onPress={name.verify} />
          <TLText style={[atoms.f7, atoms.accessory5, atoms.mh3, atoms.mt1]}>
            {text('verifyHint')}
          </TLText>
        </>
      ) : (
        <ProfileDetailsBoxRow {...name} right={name.identity === 'verified' && <Verified />} />
      )}
      <ProfileDetailsBoxRow {...address} numberOfLines={2} />
      {delivery && <ProfileDetailsBoxRow {...delivery} numberOfLines={2} />}
      <ProfileDetailsBoxRow {...email} />
      <ProfileDetailsBoxRow {...mobile} />
      {hasSubscription && (
        <ProfileDetailsBoxRow
          title={text('subsHeader')}
          value={text('subsDescV1')}
          numberOfLines={2}
          right={<SubscriptionSwitch style={isIOS && { transform: [{ scale: 0.8 }] }} />}
        />
      )}
      {flyer && (
        <ProfileDetailsBoxRow
          {...flyer}
          value={flyer.membership?.memberId ?? t('consumer.flight.prompt')}
          numberOfLines={2}
        />
      )}
      {error ? <TLErrorText style={atoms.mt3}>{error}</TLErrorText> : null}
    </TLLoadingContainer>
  );
}

/**
 * Stands in the place of the chevron, as a verified name can't be pressed.
 */
const Verified = () => (
  <View style={[atoms.flx_row, atoms.aic]}>
    <VerifiedIcon size={18} style={atoms.mr1} />
    <TLText style={[atoms.f7, atoms.b]}>{text('verified')}</TLText>
  </View>
);
