import { createModals } from './modals.mjs';
import { openWebPage } from './webPage.mjs';

const WIDTH = 390;
const HEIGHT = 844;
const LINE = 20;

/** A view as React Native hands it over. Every change makes a new one with the same tag. */
class View {
  /** By this react-native-worklets knows what is native, and hands it on as it is. */
  REANIMATED_MAGIC_KEY = true;
  constructor({ tag, type, props, owner, children = [] }, changes) {
    Object.assign(this, { tag, type, props, owner, children }, changes);
  }
}

const isText = ({ type }) => /^(RCTText|RCTVirtualText|RCTRawText)$/.test(type);

export function* viewsIn(view) {
  yield view;
  for (const child of view.children) yield* viewsIn(child);
}

/** Nobody could read it. */
const isOut = ({ props }) =>
  props.display === 'none' ||
  props.opacity === 0 ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  !!props.accessibilityElementsHidden;

const textOf = (view) =>
  [...viewsIn(view)].map(({ type, props }) => (type === 'RCTRawText' ? props.text : '')).join('');

/** Only as good as lists, sheets and pagers need it: what has no height of its own is as high as what it holds. */
function heightOf(view, within) {
  const {
    height,
    minHeight = 0,
    flex,
    flexGrow,
    position,
    inset,
    top,
    bottom,
    aspectRatio,
    flexDirection,
  } = view.props;
  if (typeof height === 'number') return height;
  if (typeof height === 'string' && height.endsWith('%')) return (parseFloat(height) / 100) * within;
  if (isText(view)) return LINE;
  const isStretched = position === 'absolute' && (inset === 0 || (top === 0 && bottom === 0));
  if (flex > 0 || flexGrow > 0 || isStretched || /Screen|Pager|Provider|RootView|Modal/.test(view.type))
    return within;
  if (aspectRatio > 0) return WIDTH / aspectRatio;
  const heights = view.children.map((child) => heightOf(child, within));
  const all =
    flexDirection === 'row' ? Math.max(0, ...heights) : heights.reduce((sum, each) => sum + each, 0);
  return Math.max(minHeight, all);
}

/** What React Native draws on, and what somebody sees and touches there. */
export function createScreen({ engine, system, report }) {
  const { give } = engine;
  let shown = [];
  let handle;
  let priority = 0;
  const laidOut = new Map();
  const begun = new Set();
  const pages = new Map();

  const views = () => shown.flatMap((root) => [...viewsIn(root)]);
  const latest = ({ tag }) => views().find((view) => view.tag === tag);
  const frameOf = (view) => ({
    x: 0,
    y: 0,
    width: view.props.width || WIDTH,
    height: heightOf(view, HEIGHT),
  });
  const placeOf = (view) => Object.values(frameOf(latest(view) ?? view));

  function send(view, event, payload = {}, isDiscrete = false) {
    const target = latest(view);
    if (!target) return;
    priority = isDiscrete ? priorities.unstable_DiscreteEventPriority : 0;
    try {
      handle(target.owner, event, give({ ...payload, target: view.tag }));
    } catch (error) {
      report(error);
    } finally {
      priority = 0;
    }
  }

  /** What the system itself tells of a view. */
  function begin(view) {
    const insets = { top: 47, left: 0, right: 0, bottom: 34 };
    const frame = { x: 0, y: 0, width: WIDTH, height: HEIGHT };
    if (view.type === 'RNCSafeAreaProvider') send(view, 'topInsetsChange', { insets, frame });
    if (view.type === 'RNCWebView' && view.props.newSource.html) {
      const page = openWebPage(view.props.newSource.html, (data) => send(view, 'topMessage', { data }));
      pages.set(view.tag, page);
      send(view, 'topLoadingFinish');
    }
    if (/Image/.test(view.type) && view.props.src?.length | view.props.source?.length) {
      send(view, 'topLoad', { source: { width: 512, height: 512, uri: '' } });
      send(view, 'topLoadEnd');
    }
  }

  function layOut() {
    for (const view of views()) {
      if (!begun.has(view.tag)) {
        begun.add(view.tag);
        begin(view);
      }
      if (!view.props.onLayout) continue;
      const layout = frameOf(view);
      if (laidOut.get(view.tag) === layout.height) continue;
      laidOut.set(view.tag, layout.height);
      send(view, 'topLayout', { layout });
    }
  }

  const priorities = {
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
  };
  const soon = engine.global.setTimeout;
  const followModals = createModals({ system, send, report, after: (ms, work) => void soon(work, ms) });
  const uiManager = {
    ...priorities,
    unstable_getCurrentEventPriority: () => priority,
    registerEventHandler: (handler) => (handle = handler),
    createNode: (tag, type, _root, props, owner) => new View({ tag, type, props: { ...props }, owner }),
    cloneNode: (view) => new View(view, { children: [...view.children] }),
    cloneNodeWithNewChildren: (view, children = []) => new View(view, { children: [...children] }),
    cloneNodeWithNewProps: (view, props) => new View(view, { props: { ...view.props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (view, ...rest) =>
      new View(view, {
        props: { ...view.props, ...rest.at(-1) },
        children: rest.length > 1 ? [...rest[0]] : [],
      }),
    createChildSet: () => [],
    appendChild: (view, child) => void view.children.push(child),
    appendChildToSet: (children, child) => void children.push(child),
    completeRoot(_root, children) {
      shown = [...children];
      followModals(shown);
      soon(layOut, 0);
    },
    measure: (view, tell) => void soon(tell, 0, ...placeOf(view), 0, 0),
    measureInWindow: (view, tell) => void soon(tell, 0, ...placeOf(view)),
    measureLayout: (view, _from, _fail, tell) => void soon(tell, 0, ...placeOf(view)),
    getBoundingClientRect: placeOf,
    compareDocumentPosition: () => 0,
    findNodeAtPoint: (_view, _x, _y, tell) => tell(null),
    configureNextLayoutAnimation: (_config, done) => void soon(done, 0),
    dispatchCommand(view, command, values) {
      if (command === 'injectJavaScript') pages.get(view.tag)(...values);
    },
    sendAccessibilityEvent() {},
    setIsJSResponder() {},
    setNativeProps() {},
  };

  /** Whatever can be seen, the last drawn first. */
  function* seen(within = shown) {
    for (const view of within.toReversed()) {
      if (isOut(view)) continue;
      yield* seen(view.children);
      yield view;
    }
  }

  const matches = (wanted, text) => (typeof wanted === 'string' ? text === wanted : wanted.test(text ?? ''));

  return {
    uiManager,
    placeOf,
    send,
    /** An animation moves a view past React. */
    change: (view, props) => void Object.assign((latest(view) ?? view).props, props),
    /** The topmost view with this name for a screen reader, or this text. */
    find: (wanted) =>
      [...seen()].find((view) => {
        const { accessibilityLabel, placeholder } = view.props;
        if (accessibilityLabel != null || placeholder != null) {
          return matches(wanted, accessibilityLabel) || matches(wanted, placeholder);
        }
        return view.type === 'RCTText' && matches(wanted, textOf(view));
      }),
    async tap(view) {
      const touch = { identifier: 0, target: view.tag, pageX: 20, pageY: 20, locationX: 10, locationY: 10 };
      const event = (touches) => ({ touches, targetTouches: touches, changedTouches: [touch], ...touch });
      send(view, 'topTouchStart', event([touch]), true);
      await new Promise((go) => setTimeout(go, 60));
      send(view, 'topTouchEnd', event([]), true);
    },
    write(field, text) {
      send(field, 'topFocus', {}, true);
      send(field, 'topChange', { text, eventCount: 1 }, true);
      send(field, 'topBlur', {}, true);
    },
    /** All that can be read, for whoever looks why something isn't there. */
    read: () =>
      [...seen()]
        .reverse()
        .flatMap(({ type, props }) => (type === 'RCTRawText' ? props.text : (props.accessibilityLabel ?? [])))
        .join(' | '),
  };
}
