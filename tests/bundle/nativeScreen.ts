import { patience } from '../patience';

/** What the native side keeps of a component. A change gives a new one. */
interface Node {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  /** The library's own, by which it knows the component again. */
  handle: Handle;
  children: Node[];
}
/** Leads to the components that the node is drawn by, each with its inputs. */
interface Handle {
  return: Handle | null;
  memoizedProps?: { entry?: { name?: string } } | null;
}
type Tell = (...numbers: number[]) => void;

const size = { width: 390, height: 844 };
const place = [0, 0, size.width, 44] as const;

/** What may be asked of whatever is drawn. Everything has the same place. */
export const elementCalls = {
  measure: (_: unknown, tell: Tell) => tell(...place, 0, 0),
  measureInWindow: (_: unknown, tell: Tell) => tell(...place),
  measureLayout: (_: unknown, __: unknown, ___: unknown, tell: Tell) => tell(...place),
  getBoundingClientRect: () => place,
  setNativeProps() {},
};

/** The routes round a component, from the root down. */
function wayTo(drawnBy: Handle) {
  const names: string[] = [];
  for (let at: Handle | null = drawnBy; at; at = at.return) {
    const route = at.memoizedProps?.entry?.name;
    if (route) names.unshift(route);
  }
  return names.join('/');
}

export async function until<Found>(look: () => Found | undefined) {
  for (const end = Date.now() + patience; Date.now() < end; ) {
    const found = look();
    if (found) return found;
    await new Promise((later) => setTimeout(later, 20));
  }
  return undefined;
}

/** A phone's screen: nothing is drawn, but texts can be read, and what has a name can be pressed. */
export function createScreen(fonts: readonly string[], fail: (message: string) => void) {
  let root: Node[] = [];
  let send: (handle: unknown, event: string, payload: object) => void = () => {};
  const laidOut = new Set<number>();
  /** What each route has drawn so far, by the names of the native components. */
  const drawn = new Map<string, Set<string>>();

  const changed = (node: Node, props: object, children: Node[]): Node => ({
    ...node,
    props: { ...node.props, ...props },
    children: [...children],
  });

  /** A text whose font isn't found is drawn in the system's own, and each weight is looked for under another name. */
  function checkFont(name: string, props: Record<string, unknown>) {
    if (!/Text(Input|$)/.test(name) || name === 'RCTRawText') return;
    const { fontFamily, fontWeight, fontStyle } = Object(props.font ?? props);
    const isInherited = name === 'RCTVirtualText' || name.startsWith('RNSVG');
    if (fontFamily ? !fonts.includes(fontFamily) : !isInherited) {
      fail(`The host has no font "${fontFamily}" for ${name}.`);
    }
    const looks = [fontWeight, fontStyle].filter((look) => look && !/^(normal|400)$/.test(look));
    if (looks.length) fail(`Phones look for another font when a text is ${looks} by itself.`);
  }

  const renderer = {
    ...elementCalls,
    findShadowNodeByTag_DEPRECATED: (wanted: number) => all().find(({ tag }) => tag === wanted),
    createNode(tag: number, name: string, _: number, props: object | null, handle: Handle): Node {
      if (name === 'AndroidTextInput' && !(props && 'paddingTop' in props)) {
        fail('Android pads a field that has no padding of its own, which cuts off its letters.');
      }
      checkFont(name, { ...props });
      if (name !== 'RCTView') {
        const way = wayTo(handle);
        drawn.set(way, (drawn.get(way) ?? new Set()).add(name));
      }
      return { tag, name, props: { ...props }, handle, children: [] };
    },
    cloneNode: (node: Node) => changed(node, {}, node.children),
    cloneNodeWithNewChildren: (node: Node) => changed(node, {}, []),
    cloneNodeWithNewProps: (node: Node, props: object) => changed(node, props, node.children),
    cloneNodeWithNewChildrenAndProps: (node: Node, props: object) => changed(node, props, []),
    appendChild({ name, children }: Node, child: Node) {
      if (child.name === 'RCTRawText' && !name.includes('Text')) {
        fail(`Phones draw no text outside of Text: "${child.props.text}"`);
      }
      children.push(child);
    },
    createChildSet: () => [],
    appendChildToSet: (children: Node[], child: Node) => void children.push(child),
    completeRoot(_: number, children: Node[]) {
      root = children;
      setTimeout(tellOfLayout);
    },
    registerEventHandler(handler: typeof send) {
      send = handler;
    },
    sendAccessibilityEvent() {},
    setIsJSResponder() {},
    dispatchCommand() {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268_435_456,
    unstable_getCurrentEventPriority: () => 32,
  };

  const all = (nodes = root): Node[] => nodes.flatMap((node) => [node, ...all(node.children)]);
  const textOf = ({ props, children }: Node): string =>
    typeof props.text === 'string' ? props.text : children.map(textOf).join('');

  function tellOfLayout() {
    for (const { tag, props, handle } of all()) {
      if (!props.onLayout || laidOut.has(tag)) continue;
      laidOut.add(tag);
      send(handle, 'topLayout', { layout: { x: 0, y: 0, ...size } });
    }
  }

  const isCalled = (node: Node, name: string) =>
    node.props.accessibilityLabel === name || (node.name !== 'RCTRawText' && textOf(node) === name);

  /** Waits for what has this name or text. Of several it is the last, which lies on top. */
  async function find(name: string, kind = '', after?: string) {
    const found = await until(() => {
      const nodes = all();
      const from = after ? nodes.findIndex((node) => isCalled(node, after)) : 0;
      return nodes.findLast(
        (node, place) =>
          from >= 0 && place >= from && node.name.includes(kind) && isCalled(node, name),
      );
    });
    if (!found) throw new Error(`Nothing is called "${name}" on the screen: ${root.map(textOf)}`);
    return found;
  }

  return {
    renderer,
    sees: (name: string) => find(name),
    /** Waits until the screen there has drawn a text of its own, or another kind of content. A header is not its own. */
    async draws(way: string, kind = 'RCTRawText') {
      const names = () => [...(drawn.get(way) ?? [])];
      const isDrawn = await until(() => names().some((name) => name.includes(kind)));
      if (!isDrawn) throw new Error(`It draws no ${kind}, only ${names().join(', ') || 'views'}.`);
    },
    /** Covered screens count too: `after` names something that stands before it on its own screen. */
    async press(name: string, after?: string) {
      const { tag, handle } = await find(name, '', after);
      const touch = { target: tag, identifier: 0, pageX: 5, pageY: 5, timestamp: Date.now() };
      const touches = { touches: [touch], changedTouches: [touch] };
      send(handle, 'topTouchStart', touches);
      await new Promise((later) => setTimeout(later, 200));
      send(handle, 'topTouchEnd', { ...touches, touches: [] });
    },
    async type(field: string, text: string) {
      const { handle } = await find(field, 'TextInput');
      send(handle, 'topChange', { text, eventCount: 1 });
    },
  };
}
