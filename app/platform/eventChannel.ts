import { phonePart } from './phonePart';

/** What a simulated service is told stands in the panel's list of events, under the service's name. */
export const eventChannel = (channel: string) => (name: string, properties?: unknown) =>
  phonePart('reports').events.add({ channel, name, properties });
