import { type ComponentType, Profiler } from 'react';

const ignore = () => {};

/** The screen inside a render profiler, which development tools list by this name. */
export function withProfiler<Props extends object>(Screen: ComponentType<Props>, name: string) {
  const Profiled = (props: Props) => (
    <Profiler id={Screen.displayName ?? name} onRender={ignore}>
      <Screen {...props} />
    </Profiler>
  );
  return Profiled;
}
