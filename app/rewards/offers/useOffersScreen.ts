import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { useNavigation } from '../../base/navigation/useNavigation';
import * as actions from '../store/actions';
import { getLoyaltyV2FeaturedOffersEnabled, getOffers } from '../store/selectors';

/** Asks for the offers unless they are there. Gives the way back, which after a link leads to the hub. */
export function useOffersScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isEnabled = useSelector(getLoyaltyV2FeaturedOffersEnabled);
  const { hasDoneFirstFetch } = useSelector(getOffers);
  const hasFetchedHere = useRef(false);

  useEffect(() => {
    if (!isEnabled || hasDoneFirstFetch) return;
    hasFetchedHere.current = true;
    dispatch(actions.getOffers(isEnabled, 'hub'));
  }, [dispatch, isEnabled, hasDoneFirstFetch]);

  // A sign-out closes the gate too: a screen that it took away must not bring the tabs back.
  useEffect(() => {
    if (!isEnabled && isFocused && navigation.isFocused()) navigation.navigate('loyalty');
  }, [navigation, isEnabled, isFocused]);

  return () => (hasFetchedHere.current ? navigation.navigate('loyalty') : navigation.goBack());
}
