import { chromium } from 'playwright-core';
import { patience } from '../tests/patience';

export const launchBrowser = () =>
  chromium.launch({
    executablePath: process.env.BROWSER_PATH ?? '/usr/bin/chromium',
    timeout: 2 * patience,
  });
