/*
 * Draws a banner that invites the consumer to share the app and, when pressed, refreshes the
 * session and opens the share sheet through `shareApp`.
 */
import { TouchableOpacity, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { ChevronIcon, TolVenarIcon } from '../../icons/IconIndex';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { fetchConsumerSession } from '../store/consumerActions';
import { shareApp } from './shareApp';

interface Props {
  /** Of the share sheet. */
  title: string;
  /**
   * Already translated, unlike the banner's own heading, which is looked up by its id.
   */
  subtitle: string;
}

/** The two earlier designs show it where friends can't be referred. */
export function SocialShareBanner({ title, subtitle }: Props) {
  // The whole state is needed only on a press, so the store is taken without subscribing to it.
  const store = useStore<StoreState>();
  const dispatch = useDispatch();

  function shareBanner() {
    dispatch(fetchConsumerSession());
    // State is read after the dispatch but without waiting for the fetch, so sharing uses what the
    // store holds at that moment.
    shareApp(title, store.getState());
  }

  return (
    <TouchableOpacity accessibilityRole="button" style={box} onPress={shareBanner}>
      <TolVenarIcon style={{ height: 40, marginLeft: 27 }} />
      <View style={[atoms.flx_i, atoms.mh3]}>
        <TLText I18nId="profile.socialShareInAppBannerTitle" style={[atoms.f5, atoms.b]} />
        <TLText style={atoms.f6}>{subtitle}</TLText>
      </View>
      <ChevronIcon color={palette.secondary} size={18} style={atoms.mr3} />
    </TouchableOpacity>
  );
}

const box = [
  atoms.flx_row,
  atoms.aic,
  atoms.ba,
  atoms.b__strokeGray,
  atoms.br2,
  atoms.pv3,
  atoms.mt3,
];
