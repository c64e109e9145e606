/*
 * Puts the V2 profile together: header, rows and terms in one scroll view. The standalone flag
 * read here only changes how rows look; which rows exist is settled in `useRows`.
 */
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { getLoyaltyStatus } from '../../rewards/store/selectors';
import { getAppIAV2Enabled } from '../../services/flags/store/selectors';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { atoms } from '../../ui/theme/theme';
import { ProfileTabTerms } from '../ProfileTabTerms';
import { getIsFetching } from '../store/consumerSelectors';
import { ProfileListHeader } from './ProfileListHeader';
import { ProfileRow } from './ProfileRow';
import { useRows } from './useRows';

/**
 * Both must be fetching at once. When the consumer alone is fetched again, as after a sign-out or
 * a refresh, the screen stays visible instead of giving way to the spinner.
 */
const getIsLoading = (state: StoreState) =>
  getLoyaltyStatus(state).isFetching && getIsFetching(state);

export function ProfileV2Container() {
  const isStandalone = useSelector(getAppIAV2Enabled);
  const isLoading = useSelector(getIsLoading);
  const rows = useRows();
  return (
    <TLLoadingContainer isLoading={isLoading} style={atoms.pa0}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={atoms.pa3}>
        <ProfileListHeader />
        {rows.map((item) => (
          <ProfileRow key={item.label} item={item} appIAV2Enabled={isStandalone} />
        ))}
        <ProfileTabTerms />
      </ScrollView>
    </TLLoadingContainer>
  );
}
