/*
 * Sends tracked events to an event channel; initializing does nothing.
 */
import { eventChannel } from './eventChannel';
import type { TagManager } from './tagManager';

export const tagManager: TagManager = { initialize() {}, track: eventChannel('tag manager') };
