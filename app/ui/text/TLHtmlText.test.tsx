/*
 * Checks what `TLHtmlText` draws from HTML with scripts and event attributes in it, and which of
 * its links open.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { phonePart } from '../../platform/phonePart';
import { atoms } from '../theme/theme';
import { TLHtmlText } from './TLHtmlText';

test('what the service writes is shown with its styles; links open outside, scripts never run', async () => {
  startStore([]);
  const html = `
    <box><p>You earn <b>2 points</b>.</p></box>
    <img src="x" onerror="steal()"><script>steal()</script>
    <p><a href="https://example.com/terms">Terms</a> <a href="javascript:steal()">Trick</a></p>`;
  const { container } = render(<TLHtmlText html={html} color="rgb(255, 0, 0)" />);
  expect(container.textContent).toBe('You earn 2 points.Terms Trick');
  // Links are drawn as texts with the link role, so not even an anchor element may appear.
  expect(container.querySelector('img, script, a, [onerror]')).toBeNull();
  const { color, fontFamily } = screen.getByText('2 points').style;
  expect([color, fontFamily]).toEqual(['rgb(255, 0, 0)', atoms.b.fontFamily]);

  // "Trick" is pressed first, so the list would hold its address too if it were opened. Opening
  // takes a moment, hence the poll.
  fireEvent.click(screen.getByRole('link', { name: 'Trick' }));
  fireEvent.click(screen.getByRole('link', { name: 'Terms' }));
  const { opened } = phonePart('links');
  await expect.poll(opened.get).toEqual(['https://example.com/terms']);
});
