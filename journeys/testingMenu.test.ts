/*
 * Works through the testers' menu, which opens after ten clicks on an icon in the login settings.
 * Both tests sign in through openMenu and get back the phone, a finder for buttons and tapForMenu,
 * which they call again whenever they have left the menu. What the screen doesn't show, such as
 * error reports and tags, is polled from the panel's world.
 */
import { expect, test } from 'vitest';
import { openPhone } from './openPhone';
import { signIn } from './signIn';

async function openMenu(flags: string) {
  const { phone } = await openPhone({ flags });
  await signIn(phone.page, 'au@example.com');
  // Exact, because Playwright otherwise accepts part of a name: "Install #10" would find "Install
  // #101" too.
  const button = (name: string) => phone.app.getByRole('button', { name, exact: true });
  async function tapForMenu() {
    await phone.app.getByRole('tab', { name: 'Profile' }).click();
    await phone.press('Login settings');
    await phone.app.getByTestId('biometricIcon').click({ clickCount: 10 });
    await phone.sees('Show me the secrets');
  }
  await tapForMenu();
  return { phone, button, tapForMenu };
}

test('a tester keeps an override, follows a short link and crashes the app', async () => {
  const { phone, button, tapForMenu } = await openMenu('refer-a-friend');

  await button('Override Feature Flags').click();
  await phone.type('Type FF name to search', 'PROFILE');
  await phone.app.getByRole('switch', { name: 'profile-redesign-v2' }).click();
  await phone.sees('false | Overridden to true');
  await button('Persist all overrides').click();
  await phone.page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  // Separates an override that was persisted from one held in memory, which a restart would lose.
  await phone.panel.restart();
  await phone.seesNo('Persist all overrides');
  await phone.app.getByRole('tab', { name: 'Profile' }).click();
  await phone.sees('Refer a friend, get $10');

  await tapForMenu();
  await button('Deep Linking').click();
  await button('Internal Link').click();
  await phone.press('External Link');
  await button('Open a Refer a Friend deep link using External Link').click();
  await phone.sees('How referrals work');
  await phone.press('Close button');

  await button('Crash Reporting').click();
  await button('Crash Now').click();
  // The app runs in this frame, so a crash shows as the frame's removal. The report is looked for
  // only afterwards.
  await phone.page.locator('iframe[name="app"]').waitFor({ state: 'detached' });
  await expect
    .poll(() => phone.panel.world(({ reports }) => reports.errors.get()))
    .toContainEqual(expect.objectContaining({ message: 'Error: Test Crash', isFatal: true }));
  await phone.panel.comeBack();
  await phone.app.getByRole('tab', { name: 'Orders' }).waitFor();
});

test('a tester installs the build of a pull request, unless it is badly signed', async () => {
  const { phone, button, tapForMenu } = await openMenu('debug-menu-enabled');
  // Set before the menu is used, and for build 99 alone, so that 101 can still be installed.
  await phone.panel.world(({ updates }) => updates.conditions.set({ 99: 'badly signed' }));
  await button('Code Push').click();
  await phone.sees(/ - not CodePush$/);
  await button('Codepush for pull requests').click();

  await button('Install #99').click();
  await expect
    .poll(() => phone.panel.world(({ reports }) => reports.tags.get()))
    .toMatchObject({ 'Codepush install error': 'Keep the due days apart' });
  await button('Install #101').click();
  await phone.seesNo('Awesomeness powered by Codepush');

  await tapForMenu();
  await button('Code Push').click();
  await phone.sees(/ - CodePush pr-101$/);
  await button('Codepush for pull requests').click();
  await expect.poll(() => button('Active #101').isDisabled()).toBe(true);
});
