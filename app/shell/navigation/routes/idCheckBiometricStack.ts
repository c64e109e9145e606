import type { StackOptions, StackTable } from '../../../base/navigation/table';
import { defaultTransition } from '../transitions';
import { noBackTitle, noHeader } from './presentations';

const clearHeader: StackOptions = { headerTransparent: true, title: '', ...noBackTitle };

/** Photographing an identity document. */
export const idCheckBiometricStack = {
  kind: 'stack',
  defaults: defaultTransition,
  routes: [
    { name: 'biometricContainer', options: noHeader },
    { name: 'docTypeContainer', options: clearHeader },
    { name: 'resubmitProfileContainer', options: clearHeader },
    { name: 'resubmitAddressContainer', options: clearHeader },
  ],
} as const satisfies StackTable;
