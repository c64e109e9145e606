/*
 * Stacks the header, banner, rows and terms of this design in one scroll view, inside a container
 * that shows loading while the consumer is fetched.
 */
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { atoms } from '../../ui/theme/theme';
import { ProfileTabTerms } from '../ProfileTabTerms';
import { getIsFetching } from '../store/consumerSelectors';
import { ProfileShareBanner } from './ProfileShareBanner';
import { ProfileV1Header } from './ProfileV1Header';
import { ProfileV1Rows } from './ProfileV1Rows';

/**
 * Consumer fetching alone is enough to load here, while the V2 container also requires the loyalty
 * status to be fetching.
 */
export const ProfileV1Container = () => (
  <TLLoadingContainer isLoading={useSelector(getIsFetching)} style={atoms.pa0}>
    <ScrollView contentContainerStyle={atoms.pa3}>
      <ProfileV1Header />
      <ProfileShareBanner />
      <ProfileV1Rows />
      <ProfileTabTerms />
    </ScrollView>
  </TLLoadingContainer>
);
