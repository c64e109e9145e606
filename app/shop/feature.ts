import type { Feature } from '../base/Feature';

export const feature: Feature = {};
