/*
 * Draws both disclaimers for an Australian and a US consumer, and checks the title, the link and
 * the way out.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { drawProfile } from '../../../tests/drawProfile';
import { ZENDESK_SHOW_HELP_CENTER } from '../../services/helpdesk/actions';

const sheet = 'creditLimitDisclaimerBottomSheet';
const modal = 'creditLimitDisclaimerModal';

test.each([
  [sheet, 'AU', 'Available to spend', 'Get help'],
  [sheet, 'US', 'Pre-approved to spend', 'Get help'],
  [modal, 'AU', 'Available to spend', null],
  [modal, 'US', 'Pre-approved to spend', 'Help Center'],
] as const)('%s in %s: "%s", link %s', (route, countryCode, title, link) => {
  const app = drawProfile(route, [], { countryCode });
  screen.getByText(title);
  // Gives an empty list where there is no link, so the null case passes through the loop without a
  // press.
  const links = screen.queryAllByRole('link');
  expect(links.map(({ textContent }) => textContent)).toEqual(link ? [link] : []);
  for (const each of links) fireEvent.click(each);
  expect(app.types().includes(ZENDESK_SHOW_HELP_CENTER)).toBe(link !== null);
  // Asking for help must leave the disclaimer open.
  expect(app.route().routeName).toBe(route);
  app.press('Close button');
  expect(app.route().routeName).not.toBe(route);
});
