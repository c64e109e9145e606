/*
 * Plays the whole prompt sequence on a simulated Android phone and checks which prompt screens
 * come up, and in what order, for each enrolment and design. A saga runs the sequence and then
 * puts DONE, while the test polls the active route and answers each new prompt until DONE is among
 * the store's actions.
 */
import { put } from 'typed-redux-saga';
import { beforeEach, expect, test } from 'vitest';
import { phonePart } from '../platform/phonePart';

phonePart('device').chosen.set('android'); // before the app looks at its phone
/**
 * Static imports would be evaluated before the device is set above, so these modules are imported
 * dynamically, in this place.
 */
const { startStore } = await import('../../tests/startStore');
const { getActiveRouteName } = await import('../base/navigation/activeRoute');
const { createCourse } = await import('../shell/navigation/core/createCourse');
const { NavigationService } = await import('../base/navigation/NavigationService');
const { rootStack } = await import('../shell/navigation/routes/rootStack');
const { postAuthNext } = await import('../base/launch/actions');
const { showPrompts } = await import('./showPrompts');

beforeEach(() => phonePart('storage').items.set({}));

test.each([
  {
    isEnrolled: true,
    isRedesigned: false,
    prompts: ['biometricsRegistrationPrompt', 'pinCodePrompt'],
  },
  { isEnrolled: false, isRedesigned: false, prompts: ['pinCodePrompt'] },
  { isEnrolled: false, isRedesigned: true, prompts: ['quickLoginOptionsPrompt'] },
])('an Android phone is offered $prompts', async ({ isEnrolled, isRedesigned, prompts }) => {
  phonePart('biometrics').isEnrolled.set(isEnrolled);
  const course = createCourse(rootStack);
  NavigationService.setTopLevelNavigator({ ...course, actionForPath: () => undefined });
  const store = startStore([
    function* run() {
      // The push prompt runs here as well, but returns before it opens a screen because the phone
      // is not an iPhone.
      yield* showPrompts(isRedesigned);
      yield* put({ type: 'DONE' });
    },
  ]);
  const seen: unknown[] = [];
  const answerPrompt = () => {
    const route = getActiveRouteName(course.state());
    // A poll can find the same screen again before the flow has moved on, so only a change of
    // route counts as a new prompt.
    if (route?.endsWith('Prompt') && route !== seen.at(-1)) {
      seen.push(route);
      store.dispatch(postAuthNext());
    }
    return store.types();
  };
  await expect.poll(answerPrompt).toContain('DONE');
  expect(seen).toEqual(prompts);
});
