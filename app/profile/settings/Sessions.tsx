/*
 * Lists the consumer's sessions from the store, each with its device, browser and last login and a
 * link to end it. The link only dispatches the logout; a row goes when the store's list no longer
 * has it. Without sessions nothing is drawn, not even the heading.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { dateUtils } from '../../ui/format/dateUtils';
import { TLSeparator } from '../../ui/layout/TLSeparator';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { logoutConsumerSession } from '../store/consumerActions';
import { getSessions } from '../store/consumerSelectors';
import type { ConsumerSession } from '../store/consumerState';

/**
 * One hour in milliseconds. The limit itself still counts: a login 3,600,000 ms ago is active, one
 * 3,600,001 ms ago reads "an hour ago".
 */
const ACTIVE_FOR = 3_600_000;

/** The browsers in which the consumer stays logged in. */
export function Sessions() {
  const sessions = useSelector(getSessions);
  // The only hook stands above this line, so leaving early doesn't change the order of hooks.
  if (!sessions.length) return null;
  // Separators go between rows, not before the first: three sessions get two. The key sits on the
  // fragment because that is the outermost element of each item.
  return (
    <View style={atoms.mb3}>
      <TLSeparator height={2} width="15%" style={atoms.mv3} />
      <TLText
        accessibilityRole="header"
        I18nId="consumer.settings.session.header"
        style={[atoms.f4, atoms.b]}
      />
      <TLText
        I18nId="consumer.settings.session.manageBrowsers"
        style={[atoms.f6, atoms.darkestGray, atoms.mt2]}
      />
      {sessions.map((session, place) => (
        <Fragment key={session.id}>
          {place > 0 && <TLSeparator />}
          <Session {...session} />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Gets a session spread into props. `type` and `id` aren't shown; the logout action needs them to
 * tell which session is meant.
 */
function Session({ id, type, device, location, browser, lastLoginAt }: ConsumerSession) {
  const dispatch = useDispatch();
  // Used twice: as the visible link and, joined with the device, as its accessibility label. The
  // links all look alike, and a screen reader could not tell them apart without the device.
  const logOut = t('consumer.settings.session.logout');
  return (
    <View style={[atoms.flx_row, atoms.aic, atoms.pv3]}>
      <View style={atoms.flx_i}>
        <TLText style={[atoms.f5, atoms.b]}>{device}</TLText>
        {location ? <TLText style={atoms.f6}>{location}</TLText> : null}
        <TLText style={atoms.f6}>
          {browser}{' '}
          {dateUtils.activeNow(lastLoginAt, ACTIVE_FOR) ? (
            <TLText I18nId="consumer.settings.session.active" style={[atoms.f6, atoms.secondary]} />
          ) : (
            dateUtils.formatAsRelativeTime(lastLoginAt)
          )}
        </TLText>
      </View>
      <TLBlueLink
        accessibilityLabel={`${logOut}: ${device}`}
        onPress={() => dispatch(logoutConsumerSession(type, id))}
      >
        {logOut}
      </TLBlueLink>
    </View>
  );
}
