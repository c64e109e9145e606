/*
 * Draws every exhibit that the gallery finds, so a new gallery file is tested without being listed
 * here. Each is drawn inside a fresh store and the first route of a fresh course, for components
 * that read either.
 */
import { render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { RouteContext } from '../../base/navigation/contexts';
import { SafeArea } from '../../platform/SafeArea';
import { createCourse } from '../../shell/navigation/core/createCourse';
import type { OpenRoute } from '../../shell/navigation/core/state';
import { propertiesOf } from './exhibit';
import { exhibits } from './exhibits';
import { routes } from './routes';

test.each(exhibits)('$name can be drawn with its samples', async ({ load }) => {
  const exhibit = await load();
  const course = createCourse(routes);
  const [route] = course.state().routes as OpenRoute[];
  // With no entries `propertiesOf` falls back to each field's sample. Drawing waits inside a
  // function so that `expect` can catch what it throws.
  const draw = () =>
    render(
      <Provider store={startStore([])}>
        <SafeArea>
          <RouteContext value={route && course.handle(route)}>
            <exhibit.Component {...propertiesOf(exhibit, {})} />
          </RouteContext>
        </SafeArea>
      </Provider>,
    );
  expect(draw).not.toThrow();
});
