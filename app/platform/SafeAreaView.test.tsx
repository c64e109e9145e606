import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';

test('on phones a safe area inside another keeps clear of the other edges alone', async () => {
  const { SafeAreaView } =
    await vi.importActual<typeof import('./SafeAreaView')>('./SafeAreaView.tsx');
  render(
    <SafeAreaInsetsContext value={{ top: 47, bottom: 34, left: 0, right: 0 }}>
      <SafeAreaView edges={['bottom']}>
        <SafeAreaView edges={['top', 'bottom']}>
          <Text>Orders</Text>
        </SafeAreaView>
      </SafeAreaView>
    </SafeAreaInsetsContext>,
  );
  const inner = screen.getByText('Orders').parentElement;
  const paddings = [inner, inner?.parentElement].map((view) => [
    view?.style.paddingTop,
    view?.style.paddingBottom,
  ]);
  expect(paddings).toEqual([
    ['47px', '0px'],
    ['0px', '34px'],
  ]);
});
