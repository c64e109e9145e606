import { beforeEach, expect, test, vi } from 'vitest';
import { recordTo } from '../../../../tests/goTo';
import { resetToTabRoot } from '../../../base/navigation/navigationActions';
import { BACK } from '../../../base/navigation/records';
import { rootStack } from '../routes/rootStack';
import { type Course, createCourse, type StateChange } from './createCourse';
import { levelAt, type OpenRoute, type Way, wayToFront } from './state';

let course: Course;
const report = vi.fn<StateChange>();

beforeEach(() => {
  course = createCourse(rootStack);
  course.dispatch(resetToTabRoot());
  report.mockReset();
  course.reportTo(report);
});

function open(...names: string[]) {
  for (const name of names) course.dispatch(recordTo(name));
  report.mockClear();
}
function routeAt(...way: Way) {
  const routes = levelAt(course.state(), way.slice(0, -1))?.routes;
  return routes?.find(({ routeName }) => routeName === way.at(-1)) as OpenRoute;
}
const handleOf = (...way: Way) => course.handle(routeAt(...way));
const front = () => wayToFront(course.state()).at(-1);
const reported = () => report.mock.calls.map(([, , record]) => record);

test('each way out of a screen names the route that is left', () => {
  open('orderMain', 'orderPaymentMain', 'orderChangePreferredCardNew', 'categoriesMenu');
  handleOf('categoriesMenu', 'categoriesMenuRoot').dismiss();
  expect(front()).toBe('orderChangePreferredCardNew');
  handleOf('tabRoot', 'orders', 'orderChangePreferredCardNew').goBack();
  expect(front()).toBe('orderPaymentMain');
  handleOf('tabRoot', 'orders', 'orderPaymentMain').popToTop();
  expect(front()).toBe('ordersManagement');
  expect(reported()).toEqual(
    ['categoriesMenu', 'orderChangePreferredCardNew', 'orderMain'].map((key) => ({
      type: BACK,
      key,
    })),
  );
});

test('a swipe names none', () => {
  open('orderMain');
  course.swipeAway(routeAt('tabRoot', 'orders', 'orderMain').id);
  expect(front()).toBe('ordersManagement');
  expect(reported()).toEqual([{ type: BACK }]);
});

test('a screen that is gone moves nothing, even when its route is open again', () => {
  open('orderMain');
  const gone = handleOf('tabRoot', 'orders', 'orderMain');
  gone.goBack();
  open('orderMain');
  gone.goBack();
  gone.dismiss();
  gone.setParams({ title: 'Late' });
  expect(front()).toBe('orderMain');
  expect(routeAt('tabRoot', 'orders', 'orderMain').params).toBeUndefined();
});

test('a covered screen leaves itself, not its namesake in front', () => {
  open('favorites', 'settings', 'favorites');
  handleOf('tabRoot', 'stores', 'favorites').goBack();
  expect(wayToFront(course.state())).toEqual(['tabRoot', 'profileTab', 'favorites']);
  expect(routeAt('tabRoot', 'stores', 'favorites')).toBeUndefined();
});

test('a tab opens, not the screen of its name in the tab in front', () => {
  open('settings');
  course.openTab(routeAt('tabRoot', 'loyalty'));
  expect(wayToFront(course.state())).toEqual(['tabRoot', 'loyalty']);
});

test('changes are told one by one, also those made meanwhile, and only changes', () => {
  report.mockImplementationOnce(() => {
    course.dispatch(recordTo('orderPaymentMain'));
    expect(front()).toBe('orderPaymentMain');
    expect(report).toHaveBeenCalledOnce();
  });
  course.dispatch(recordTo('orderMain'));
  course.dispatch(recordTo('orderPaymentMain'));
  course.dispatch(recordTo('nowhere'));
  handleOf('tabRoot', 'orders', 'orderPaymentMain').setParams({ title: 'Pay' });
  expect(reported()).toEqual([recordTo('orderMain'), recordTo('orderPaymentMain')]);
});
