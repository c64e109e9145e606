/*
 * Starts Chromium from the path that findBrowser gives, with twice the usual patience for the
 * launch.
 */
import { chromium } from 'playwright-core';
import { findBrowser } from '../scripts/install.mjs';
import { patience } from '../tests/patience';

export const launchBrowser = () =>
  chromium.launch({ executablePath: findBrowser(), timeout: 2 * patience });
