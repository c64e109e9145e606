import type { ComponentType } from 'react';

/** The place where a story book would take the app's. There is none, so the app shows. */
export function withStoryBook<Props extends object>(App: ComponentType<Props>) {
  return function StoryBookSwitch(properties: Props) {
    return <App {...properties} />;
  };
}
