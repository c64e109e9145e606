import type { Feature } from '../shell/registry/Feature';

export const feature: Feature = {};
