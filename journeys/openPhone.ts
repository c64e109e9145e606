import type { Browser, Page } from 'playwright-core';
import { afterAll, inject, onTestFinished } from 'vitest';
import type { CountryCode } from '../app/base/settings';
import type { DeviceName, Navigation, TextSize } from '../phone/parts/device';
import type { Phone } from '../phone/phone';
import { startService } from '../server/startService';
import { patience } from '../tests/patience';
import { launchBrowser } from './launchBrowser';

export interface Options {
  device?: DeviceName;
  /** How an Android is steered: three buttons unless told otherwise. */
  navigation?: Navigation;
  textSize?: TextSize;
  country?: CountryCode;
  /** The phone's language, such as "fr_CA". */
  language?: string;
  /** "shipped", "newest", "everything", or names of single flags with commas between them. */
  flags?: string;
  connection?: 'wifi' | 'cellular' | 'offline';
  contactless?: 'yes' | 'no';
}

let browser: Promise<Browser> | undefined;
afterAll(async () => {
  await (await browser)?.close();
  browser = undefined;
});

/** A phone, a service and data of their own for one journey. */
export async function openPhone(options: Options = {}, address = inject('page')) {
  browser ??= launchBrowser();
  const service = await startService();
  const context = await (await browser).newContext({ viewport: { width: 1000, height: 980 } });
  context.setDefaultTimeout(patience);
  const page = await context.newPage();
  const mistakes: string[] = [];
  page.on('pageerror', ({ message }) => mistakes.push(message));
  onTestFinished(async ({ task }) => {
    if (task.result?.state === 'fail') {
      if (mistakes.length) console.error(mistakes.join('\n'));
      await page.screenshot({ path: `dist/shots/failed ${task.name.slice(0, 60)}.png` });
    }
    await context.close();
    service.stop();
  });
  const { url, storesUrl } = service;
  const query = new URLSearchParams({ ...options, service: url, stores: storesUrl });
  await page.goto(`${address}?${query}`);
  return { phone: controls(page), service };
}

export type Opened = Awaited<ReturnType<typeof openPhone>>;

/** What a consumer does with the phone, and what happens around it. */
function controls(page: Page) {
  const app = page.frameLocator('iframe[name="app"]');
  /** Sets what the control panel sets. */
  const world = <Argument>(
    change: (phone: Phone, argument: Argument) => unknown,
    argument?: Argument,
  ) => page.evaluate(`(${change})(window.phone, ${JSON.stringify(argument)})`) as Promise<unknown>;

  /** Presses what has this name: a button, a link, a tab, a row. */
  async function press(name: string | RegExp) {
    const pressable = ['button', 'link', 'tab', 'switch', 'checkbox', 'radio'] as const;
    const [first, ...others] = pressable.map((role) => app.getByRole(role, { name }));
    const named = others.reduce((found, other) => found.or(other), first ?? app.getByText(name));
    await named
      .or(app.getByText(name, { exact: true }))
      .last()
      .click();
  }

  return {
    page,
    app,
    press,
    /** Presses that a busy phone hands over at once: the app draws nothing between them. */
    async pressTogether(...names: (string | RegExp)[]) {
      await world((phone) => phone.presses.isAppBusy.set(true));
      for (const name of names) await press(name);
      await world((phone) => phone.presses.isAppBusy.set(false));
    },
    type: (field: string | RegExp, text: string) => app.getByLabel(field).last().fill(text),
    /** Types where the cursor is. */
    keys: (text: string) => page.keyboard.type(text, { delay: 20 }),
    /** With a finger from the left edge of an iPhone: takes the screen along, if it can be left so. */
    async swipeBack(distance = 300) {
      await app.getByRole('button').last().hover(); // once the screen stands still: before, it can't be swiped
      const screen = await page.locator('iframe[name="app"]').boundingBox();
      if (!screen) throw new Error('The phone shows no app.');
      const { x, y, height } = screen;
      await page.mouse.move(x + 10, y + height / 2);
      await page.mouse.down();
      await page.mouse.move(x + 10 + distance, y + height / 2, { steps: 10 });
      await page.waitForTimeout(100); // or it is a flick, which needs no distance
      await page.mouse.up();
    },
    /** With the mouse, which is the phone's finger. */
    async drag(from: [x: number, y: number], to: [x: number, y: number]) {
      await page.mouse.move(...from);
      await page.mouse.down();
      await page.mouse.move(...to, { steps: 10 });
      await page.mouse.up();
    },
    sees: (text: string | RegExp) => app.getByText(text).last().waitFor(),
    seesNo: (text: string | RegExp) => app.getByText(text).last().waitFor({ state: 'hidden' }),
    panel: {
      offline: () => world((phone) => phone.network.state.set(phone.network.connections.offline)),
      online: () => world((phone) => phone.network.state.set(phone.network.connections.wifi)),
      back: () => world((phone) => phone.back.pressBack()),
      /** The consumer presses this link somewhere outside the app. */
      follow: (link: string) => world((phone, url) => phone.dynamicLinks.arrived.send(url), link),
      comeBack: () => world((phone) => phone.links.comeBack()),
      restart: () => world((phone) => phone.appState.restartApp()),
      forward: (minutes: number) =>
        world(
          (phone, ahead) => phone.clock.ahead.set(phone.clock.ahead.get() + ahead),
          minutes * 60_000,
        ),
      /** All that the app has reported and stored so far, as one text. */
      told: async () =>
        JSON.stringify(
          await world(({ reports, storage }) => [
            ...Object.values(reports).map((list) => list.get()),
            storage.items.get(),
          ]),
        ),
      world,
    },
  };
}
