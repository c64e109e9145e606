/*
 * Shows a full-screen searchable list of passport countries that slides up over the screen and
 * down again on closing. The countries come from the store and are requested when there are none;
 * typing filters them on the device. Choosing a row dispatches its code to the store, which is how
 * the choice gets back to the passport form, as navigation carries no result. Every way out drawn
 * here goes through `close`, which leaves the screen only once the slide has ended.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, FlatList, TouchableOpacity, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { dismissKeyboard } from '../../platform/keyboard';
import { useIsLoading } from '../../services/loading/isLoading';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLInput } from '../../ui/inputs/TLInput';
import { longList } from '../../ui/lists/longList';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { SpokenTitle } from '../../ui/text/SpokenTitle';
import { TLText } from '../../ui/text/TLText';
import { hasNativeDriver } from '../../ui/theme/nativeDriver';
import { atoms } from '../../ui/theme/theme';
import {
  FETCH_PASSPORT_COUNTRIES_REQUEST,
  fetchPassportCountries,
  selectPassportCountry,
} from '../store/actions';
import { getPassportCountries } from '../store/selectors';

/**
 * Only creates the animation; the caller has to start it, and may pass `start` a callback for the
 * end.
 */
const slide = (position: Animated.Value, toValue: number) =>
  Animated.timing(position, { toValue, duration: 300, useNativeDriver: hasNativeDriver });

/** Chooses the country that issued a passport. */
export function CountrySearch({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const countries = useSelector(getPassportCountries);
  const [typed, setTyped] = useState('');
  // 0 is below the screen and 1 is in place.
  const position = useAnimatedValue(0);
  // A ref rather than state, because it must be readable at once by a second tap, before any new
  // render.
  const isClosing = useRef(false);
  useEffect(() => slide(position, 1).start(), [position]);
  // Tells a list that hasn't arrived from a search without hits: this looks at all countries, not
  // at the filtered ones.
  const isUnknown = countries.length === 0;
  const isLoading = useIsLoading(FETCH_PASSPORT_COUNTRIES_REQUEST);
  // A failed request leaves `isUnknown` true, so the effect doesn't run again by itself and cannot
  // loop. The button in `UnknownCountries` is there to repeat the request.
  useEffect(() => {
    if (isUnknown) dispatch(fetchPassportCountries());
  }, [dispatch, isUnknown]);

  // Trimmed and in lower case, so " New " finds "New Zealand". An empty search is contained in
  // each label and therefore shows the whole list.
  const sought = typed.trim().toLowerCase();
  const shown = countries.filter(({ label }) => label.toLowerCase().includes(sought));

  // Without a code, as from the close button, the country chosen earlier stays as it was.
  function close(countryCode?: string) {
    // The list can still be tapped during the 300 ms of the slide. A second pass would go back
    // twice and could select another country.
    if (isClosing.current) return;
    isClosing.current = true;
    dismissKeyboard();
    if (countryCode) dispatch(selectPassportCountry(countryCode));
    // Going back waits for the end of the animation; done directly, it would take the screen away
    // before the slide could be seen.
    slide(position, 0).start(() => navigation.goBack());
  }

  // Maps the position to an offset: 0 gives the full screen height, 0.5 half of it and 1 none.
  // `translateY` is a transform, which the native driver can animate, unlike layout properties
  // such as `top`.
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [device.height, 0] });
  return (
    <View style={[atoms.absolute_fill, atoms.bg_white, atoms.of_hidden]}>
      <SpokenTitle I18nId="idCheck.passportFormFields.countryOfIssue" />
      <Animated.View
        style={[atoms.flx_i, { paddingTop: device.insets.top, transform: [{ translateY }] }]}
      >
        <View style={[atoms.flx_row, atoms.aic, atoms.pl4, atoms.pr3, atoms.pv3]}>
          <TLInput
            standardPlaceholder
            autoFocus
            autoCapitalize="none"
            returnKeyType="search"
            accessibilityLabel="Search Country"
            placeholder={t('idCheck.countrySearch.placeHolder')}
            value={typed}
            containerStyle={[atoms.flx_i, atoms.mr2]}
            style={atoms.f4}
            onChangeText={setTyped}
          />
          <TLCloseButton relative onPress={() => close()} />
        </View>
        <FlatList
          {...longList}
          initialNumToRender={16}
          accessibilityLabel="Country List"
          keyboardShouldPersistTaps="always"
          data={shown}
          keyExtractor={({ value }) => value}
          contentContainerStyle={[atoms.ph4, { paddingBottom: device.insets.bottom }]}
          ListEmptyComponent={
            isUnknown ? (
              <UnknownCountries
                isLoading={isLoading}
                onTryAgain={() => dispatch(fetchPassportCountries())}
              />
            ) : (
              <TLText I18nId="idCheck.countrySearch.noResults" style={note} />
            )
          }
          renderItem={({ item: { label, value } }) => (
            <TouchableOpacity
              accessibilityRole="button"
              style={[atoms.pv3, atoms.bb, atoms.b__strokeGray]}
              onPress={() => close(value)}
            >
              <TLText style={atoms.f5}>{label}</TLText>
            </TouchableOpacity>
          )}
        />
      </Animated.View>
    </View>
  );
}

/** In place of a list that hasn't come. */
const UnknownCountries = ({
  isLoading,
  onTryAgain,
}: {
  /**
   * Also true while a repeated request runs, so the button gives way to the loading body and can't
   * be pressed twice.
   */
  isLoading: boolean;
  onTryAgain: () => void;
}) =>
  isLoading ? (
    <LoadingBody />
  ) : (
    <>
      <TLText I18nId="defaultError.defaultErrorMessage" style={note} />
      <TLButton I18nId="sharedComponents.tryAgain" onPress={onTryAgain} />
    </>
  );

/**
 * Stands below the components that use it, which works because they read it only when drawn, after
 * the module has been evaluated.
 */
const note = [atoms.f5, atoms.darkGray, atoms.pv3];
