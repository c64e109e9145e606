import { test } from 'vitest';
import { openPhone } from './openPhone';

test('the app starts on a phone of its own', async () => {
  const { phone } = await openPhone({ device: 'android' });
  await phone.app.getByLabel('appLoadingIndicator').waitFor();
});
