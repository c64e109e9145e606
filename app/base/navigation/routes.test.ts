import { expectTypeOf, test } from 'vitest';
import { doGetOrderRequest } from '../../services/api/orders';
import { request } from '../../services/requestActions';
import { navigate } from './navigationActions';
import type { ParamsOf } from './routes';
import type { ScreenProps } from './table';

// The type check judges these: a line that is expected to fail and doesn't is an error.

test('a misspelt route, a missing parameter and a wrong argument do not compile', () => {
  navigate('orderMain', { orderId: '1' });
  // @ts-expect-error no such route
  navigate('orderMian', { orderId: '1' });
  // @ts-expect-error which order?
  navigate('orderMain');
  // @ts-expect-error it takes none
  navigate('login', { orderId: '1' });

  request(doGetOrderRequest, ['YES', 'NO'], '1');
  // @ts-expect-error which order?
  request(doGetOrderRequest, ['YES', 'NO']);

  expectTypeOf<ParamsOf<'orderMain'>>().not.toHaveProperty('email');
  expectTypeOf<ScreenProps<'order'>>().toHaveProperty('orderId');
  expectTypeOf<ScreenProps<'orderMain'>>().not.toHaveProperty('orderId');
});
