/*
 * Draws the profile details as a list of rows from what useDetails prepares. The entries are
 * spread into the rows, and the screen adds link texts, check marks and the subscription switch.
 * Entries that don't apply are false or null and draw nothing.
 */
import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { CheckIcon } from '../../icons/IconIndex';
import { dateUtils } from '../../ui/format/dateUtils';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { ProfileDetailsRow } from './ProfileDetailsRow';
import { SubscriptionSwitch } from './SubscriptionSwitch';
import { useDetails } from './useDetails';
import { useSubscriptionError } from './useSubscriptionError';

const text = (name: string) => t(`consumer.deliveryAddress.updateProfile.${name}`);

export function LegacyProfileDetailsScreen() {
  // The identity picks one of three name rows; with null none of them matches and the name is left
  // out. A pending name passes null for the right side, since leaving it out would draw the
  // default link. Just the unverified row gets a press handler.
  const { isLoading, name, address, delivery, email, mobile, hasSubscription, flyer } =
    useDetails();
  // Stands last on the screen, so its presence also makes the container scroll to the end.
  const error = useSubscriptionError();
  // A linked flyer membership is told by a check mark with member number and date, as a child of
  // the row; without one the row has a prompt of up to two lines as its value.
  return (
    <TLLoadingContainer
      scroll
      scrollToEnd={Boolean(error)}
      isLoading={isLoading}
      header={t('consumer.profileTab.details')}
    >
      {name.identity === 'verified' && (
        <ProfileDetailsRow {...name} right={<Checked text={text('verified')} />} />
      )}
      {name.identity === 'pending' && <ProfileDetailsRow {...name} right={null} />}
      {name.identity === 'unverified' && (
        <ProfileDetailsRow {...name} linkText={text('verify')} onPress={name.verify} />
      )}
      <ProfileDetailsRow {...address} />
      {delivery && <ProfileDetailsRow {...delivery} linkText={text('manage')} />}
      <ProfileDetailsRow {...email} />
      <ProfileDetailsRow {...mobile} />
      {hasSubscription && (
        <ProfileDetailsRow title={text('subsHeader')} right={<SubscriptionSwitch />}>
          <TLText style={[atoms.f6, atoms.darkestGray]}>{text('subsDesc')}</TLText>
        </ProfileDetailsRow>
      )}
      {flyer &&
        (flyer.membership ? (
          <ProfileDetailsRow {...flyer} linkText={t('consumer.flight.profile.ctaRemove')}>
            <Checked
              text={t('consumer.flight.profile.linked', {
                memberId: flyer.membership.memberId,
                linkedDate: dateUtils.convertUnixToShort(flyer.membership.linkedAt),
              })}
            />
          </ProfileDetailsRow>
        ) : (
          <ProfileDetailsRow
            {...flyer}
            linkText={t('consumer.flight.profile.ctaAdd')}
            value={t('consumer.flight.prompt')}
            numberOfLines={2}
          />
        ))}
      {error ? <TLErrorText style={atoms.mt3}>{error}</TLErrorText> : null}
    </TLLoadingContainer>
  );
}

/**
 * Shrinking lets a long text, such as the one with member number and date, wrap beside the icon
 * instead of running out of the row.
 */
const Checked = ({ text }: { text: string }) => (
  <View style={[atoms.flx_row, atoms.aic]}>
    <CheckIcon size={16} color={palette.mossGem} style={atoms.mr1} />
    <TLText style={[atoms.f6, atoms.darkestGray, { flexShrink: 1 }]}>{text}</TLText>
  </View>
);
