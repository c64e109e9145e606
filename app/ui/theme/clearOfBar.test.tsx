import { cleanup, render, screen } from '@testing-library/react';
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { phonePart } from '../../platform/phonePart';
import { SafeArea } from '../../platform/SafeArea';
import { clearOfBar } from './clearOfBar';

test('what is drawn keeps clear of the bar that the phone has by then', () => {
  const { chosen, navigation } = phonePart('device');
  chosen.set('android');
  const style = clearOfBar(10);
  const rooms = (['gestures', 'buttons'] as const).map((way) => {
    navigation.set(way);
    render(
      <SafeArea>
        <View testID="end" style={style} />
      </SafeArea>,
    );
    const { paddingBottom } = getComputedStyle(screen.getByTestId('end'));
    cleanup();
    return paddingBottom;
  });
  expect(rooms).toEqual(['34px', '58px']);
});
