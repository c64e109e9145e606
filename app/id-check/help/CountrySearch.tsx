import { useEffect, useRef, useState } from 'react';
import { Animated, FlatList, TouchableOpacity, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { dismissKeyboard } from '../../platform/keyboard';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLInput } from '../../ui/inputs/TLInput';
import { longList } from '../../ui/lists/longList';
import { TLText } from '../../ui/text/TLText';
import { hasNativeDriver } from '../../ui/theme/nativeDriver';
import { atoms } from '../../ui/theme/theme';
import { selectPassportCountry } from '../store/actions';
import { getPassportCountries } from '../store/selectors';

const slide = (position: Animated.Value, toValue: number) =>
  Animated.timing(position, { toValue, duration: 300, useNativeDriver: hasNativeDriver });

/** Chooses the country that issued a passport. */
export function CountrySearch({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const countries = useSelector(getPassportCountries);
  const [typed, setTyped] = useState('');
  const position = useAnimatedValue(0);
  const isClosing = useRef(false);
  useEffect(() => slide(position, 1).start(), [position]);

  const sought = typed.trim().toLowerCase();
  const shown = countries.filter(({ label }) => label.toLowerCase().includes(sought));

  function close(countryCode?: string) {
    if (isClosing.current) return;
    isClosing.current = true;
    dismissKeyboard();
    if (countryCode) dispatch(selectPassportCountry(countryCode));
    slide(position, 0).start(() => navigation.goBack());
  }

  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [device.height, 0] });
  return (
    <View style={[atoms.absolute_fill, atoms.bg_white, atoms.of_hidden]}>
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
            <TLText
              I18nId="idCheck.countrySearch.noResults"
              style={[atoms.f5, atoms.darkGray, atoms.pv3]}
            />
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
