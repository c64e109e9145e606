import { promptBiometrics } from './promptBiometrics';
import { promptPinCode } from './promptPinCode';
import { promptPushNotif } from './promptPushNotif';
import { promptQuickLoginOptions } from './promptQuickLoginOptions';

/** One after another, those that this phone has not shown yet. */
export function* showPrompts(isRedesigned: boolean) {
  const prompts = isRedesigned
    ? [promptPushNotif, promptQuickLoginOptions]
    : [promptBiometrics, promptPinCode, promptPushNotif];
  for (const prompt of prompts) yield* prompt();
}
