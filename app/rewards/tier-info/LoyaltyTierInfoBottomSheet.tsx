import { useCallback, useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import { t } from '../../i18n/translator';
import { ProfileTabTerms } from '../../profile/ProfileTabTerms';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { TLHorizontalLoader } from '../../ui/loading/TLHorizontalLoader';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { LoyaltyDefaultError } from '../shared/LoyaltyDefaultError';
import { TextBar } from '../shared/TextBar';
import { tallSheetBody } from '../shared/tallSheetBody';
import { type TierInfo, TierInfoSection } from './TierInfoSection';

/** None when the call fails. */
const fetchSections = (): Promise<TierInfo[]> =>
  mobileApiProxyClient
    .getLoyaltyTierInfo()
    .then(({ data }) => data.info ?? [])
    .catch(() => []);

export function LoyaltyTierInfoBottomSheet() {
  const [sections, setSections] = useState<TierInfo[]>();
  const load = useCallback(() => {
    setSections(undefined);
    fetchSections().then(setSections);
  }, []);
  useEffect(load, [load]);

  return (
    <TLBottomSheet hidePill showCloseButton title={t('loyaltyV2.status.tierInfoTitle')}>
      <View style={tallSheetBody}>
        <View style={[atoms.flx_i, atoms.of_hidden]}>
          {!sections ? (
            <Placeholder />
          ) : sections.length ? (
            <FlatList
              showsVerticalScrollIndicator={false}
              data={sections}
              keyExtractor={({ title }) => title}
              renderItem={({ item, index }) => <TierInfoSection {...item} opened={index === 0} />}
            />
          ) : (
            <View style={[atoms.h_25, atoms.jcc]}>
              <LoyaltyDefaultError onPress={load} />
            </View>
          )}
        </View>
        <ProfileTabTerms containerStyle={[atoms.mt0, atoms.mb0]} />
      </View>
    </TLBottomSheet>
  );
}

const Placeholder = () => (
  <View testID="tierInfoLoading">
    <Heading />
    <Paragraph />
    <TLHorizontalLoader height={atomSizes.h3} style={[atoms.w_100, atoms.br3, atoms.mv2]} />
    <Paragraph />
    <Paragraph />
    <Heading />
    <Heading />
    <Heading />
  </View>
);

const Heading = () => (
  <View style={[atoms.flx_row, atoms.aic, atoms.jcsb, atoms.mv1]}>
    <TextBar step="f1" width="60%" />
    <TextBar step="f5" width={atomSizes.f5} />
  </View>
);

const Paragraph = () => (
  <View style={atoms.mv1}>
    <TextBar step="f6" />
    <TextBar step="f6" width="70%" />
  </View>
);
