/*
 * Puts a host and a button on one page of the gallery, so that a snack bar can be queued and seen
 * in place. The fields are split on the way: some style the host, the rest make up the snack bar
 * that the button dispatches.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { TLButton } from '../buttons/TLButton';
import { show } from '../gallery/exhibit';
import { atomNames, calls, number, oneOf, text } from '../gallery/fields';
import { atoms } from '../theme/theme';
import { SnackBarHost } from './SnackBarHost';
import { queueSnackBar, type SnackBarConfig } from './store/actions';

/**
 * Host and snack bar each have a channel. The host keeps that name here, and sentTo stands for the
 * other; if the two differ, the host shows nothing.
 */
interface Properties extends ComponentProps<typeof SnackBarHost>, Omit<SnackBarConfig, 'channel'> {
  /** Of the snack bar. */
  sentTo: string;
}

function HostWithButton({
  sentTo,
  channel,
  position,
  style,
  containerStyle,
  ...config
}: Properties) {
  // The button only queues. The snack bar appears when its turn comes, so several presses show
  // several in a row.
  const dispatch = useDispatch();
  return (
    <View style={[atoms.flx_i, atoms.jcc, atoms.pa3]}>
      <TLButton onPress={() => dispatch(queueSnackBar({ ...config, channel: sentTo }))}>
        Queue snack bar
      </TLButton>
      <SnackBarHost {...{ channel, position, style, containerStyle }} />
    </View>
  );
}

export const exhibit = show(
  HostWithButton,
  {
    channel: text('default'),
    position: oneOf(['bottom', 'top']),
    containerStyle: atomNames(),
    style: atomNames(),
    sentTo: text('default'),
    message: text('Harbour Books is among your favourites'),
    displayType: oneOf(['DEFAULT', 'SUCCESS', 'ERROR']),
    duration: number(4000),
    ctaText: text('Show'),
    ctaAction: calls(),
    navigationAction: oneOf({ 'a page': { routeName: 'favorites' }, none: undefined }),
  },
  { place: 'page' },
);
