import type { Feature } from './Feature';

export const feature: Feature = {};
