import { expect, test } from 'vitest';
import { setFlagDebugOverrideEnabled } from '../../services/flags/store/actions';
import { configureStore } from '../../shell/store/store';
import type { CountryCode, Region } from '../settings';
import { getTabsToDisplay } from './getTabsToDisplay';

interface Consumer {
  region: Region;
  countryCode: CountryCode;
  isContactless?: boolean;
  isHeldOut?: boolean;
  flags?: string[];
}

function tabsOf({ region, countryCode, isContactless, isHeldOut, flags = [] }: Consumer) {
  const store = configureStore();
  for (const flag of flags) store.dispatch(setFlagDebugOverrideEnabled(flag, true));
  const state = store.getState();
  return getTabsToDisplay({
    ...state,
    consumer: { ...state.consumer, region, countryCode },
    device: { ...state.device, isDeviceContactlessCompatible: isContactless },
    loyalty: { ...state.loyalty, isHeldOut: isHeldOut ?? false },
  }).join(' ');
}

const australia = { region: 'OCEANIA', countryCode: 'AU' } as const;
const britain = { region: 'EUROPE', countryCode: 'GB' } as const;
const canada = { region: 'NORTH_AMERICA', countryCode: 'CA' } as const;
const us = { region: 'NORTH_AMERICA', countryCode: 'US' } as const;
const rewards = ['app-ia-v2-enabled', 'loyalty-program-v2'];

test.each<[string, Consumer, string]>([
  ['an Australian', { ...australia, isContactless: true }, 'stores orders walletTab profileTab'],
  ['an Australian without contactless', australia, 'stores orders preApprovals profileTab'],
  ['a US consumer', us, 'stores orders walletTab profileTab'],
  ['a Briton', britain, 'stores orders profileTab'],
  ['a Canadian', canada, 'stores orders profileTab'],
  [
    'a Briton, codes on',
    { ...britain, flags: ['in-store-enabled'] },
    'stores orders preApprovals profileTab',
  ],
  [
    'a US consumer, codes on',
    { ...us, flags: ['in-store-enabled'] },
    'stores orders preApprovals walletTab profileTab',
  ],
  ['the new layout', { ...britain, flags: ['app-ia-v2-enabled'] }, 'stores orders'],
  ['the new layout with rewards', { ...britain, flags: rewards }, 'stores orders loyalty'],
  ['rewards held back', { ...britain, flags: rewards, isHeldOut: true }, 'stores orders'],
  [
    'rewards in the old layout',
    { ...britain, flags: ['loyalty-program-v2'] },
    'stores orders profileTab',
  ],
])('the tabs of %s', (_, consumer, expected) => {
  expect(tabsOf(consumer)).toBe(expected);
});
