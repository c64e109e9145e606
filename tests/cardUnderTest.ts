import { beforeEach, expect } from 'vitest';
import { NavigationService } from '../app/base/navigation/NavigationService';
import { navigateToTolvenarCard } from '../app/base/navigation/navigationActions';
import { dispatch } from '../app/base/workflows/dispatch';
import { loadTolvenarCardTab } from '../app/instore-card/store/actions';
import { signOut } from '../app/login/store/actions';
import { phonePart } from '../app/platform/phonePart';
import { appUnderTest, route, until } from './appUnderTest';

const cardWallet = phonePart('cardWallet');

/** The app without its screens, for the in-store card: the test does what they would. */
export function cardUnderTest() {
  const app = appUnderTest();

  beforeEach(() => {
    cardWallet.withdraw();
    cardWallet.removeCard();
    cardWallet.isSetUp.set(true);
    cardWallet.isFailing.set(false);
    cardWallet.hasOldCard.set(false);
    phonePart('keystore').isBroken.set(false);
    phonePart('storage').isFailing.set(false);
  });

  const toasts = () => app.store.toasts();

  return {
    app,
    toasts,
    async signIn(email = 'au@example.com', ...flags: string[]) {
      phonePart('flags').values.set({});
      for (const flag of flags) phonePart('flags').switchFlag(flag, true);
      await app.startIn('AU');
      await app.logIn(email);
    },
    async signOut() {
      dispatch(signOut());
      await until(() => expect(app.count('auth/SIGN_OUT_SUCCESS')).toBe(1));
    },
    /** Gives the route that the tab's spinner leads to. */
    async loadTab() {
      NavigationService.dispatch(navigateToTolvenarCard());
      dispatch(loadTolvenarCardTab());
      await until(() => expect(route()).not.toBe('tolvenarCardLoading'));
      return route();
    },
    async hold(email: string, place?: 'phone' | 'watch') {
      cardWallet.hold(await app.service.readyPosCard(email), place);
    },
    async toast(message: string) {
      await until(() => expect(toasts().at(-1)?.message).toContain(message));
      return toasts().at(-1);
    },
    sheetOpens: () => until(() => expect(cardWallet.sheet.get()).not.toBeNull()),
  };
}
