import { doNothing, type Player } from "../Player";
import type { Screen } from "../screen/Screen";
import type { View } from "../screen/View";

type Props = View["props"];
type Measured = (...numbers: number[]) => void;

/** What an event changes is drawn as soon as its task is over, all else in a later one. */
const DEFAULT = 0;
const DISCRETE = 1;

const copy = (view: View, children: View[], props?: Props): View => ({
  ...view,
  props: props ? { ...view.props, ...props } : view.props,
  children,
});

/** The native half of React Native's renderer: React builds its tree of views with these. */
export const renderer: Player = (app) => {
  const { screen, clock } = app;
  let priority = DEFAULT;
  const getBox = (view: View) => [0, 0, screen.measure(view).width, screen.measure(view).height];
  const measuring = {
    measure: (view: View, answer: Measured) => answer(...getBox(view), 0, 0),
    measureInWindow: (view: View, answer: Measured) => answer(...getBox(view)),
    measureLayout: (view: View, _other: View, _fail: unknown, answer: Measured) => answer(...getBox(view)),
    getBoundingClientRect: getBox,
    setNativeProps: doNothing,
  };
  return {
    globals: {
      __nativeComponentRegistry__hasComponent: () => true,
      nativeFabricUIManager: {
        ...measuring,
        createNode: (
          tag: number,
          type: string,
          _root: number,
          props: Props | null,
          handle: unknown,
        ): View => ({
          tag,
          type,
          props: props ?? {},
          children: [],
          handle,
        }),
        cloneNode: (view: View) => copy(view, [...view.children]),
        cloneNodeWithNewProps: (view: View, props: Props) => copy(view, [...view.children], props),
        cloneNodeWithNewChildren: (view: View) => copy(view, []),
        cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => copy(view, [], props),
        appendChild: (parent: View, child: View) => parent.children.push(child),
        createChildSet: () => [],
        appendChildToSet: (views: View[], view: View) => views.push(view),
        completeRoot(rootTag: number, views: View[]) {
          if (rootTag === app.rootTag) screen.draw(views);
        },
        registerEventHandler(handler: Screen["sendEvent"]) {
          // While a finger is down, nothing else is drawn at once.
          let held = false;
          screen.sendEvent = (...event) => {
            if (event[1] === "topTouchEnd") held = false;
            priority = held || event[1] === "topTouchMove" ? DEFAULT : DISCRETE;
            if (event[1] === "topTouchStart") held = true;
            try {
              handler(...event);
            } finally {
              priority = DEFAULT;
            }
          };
        },
        dispatchCommand(view: View, command: string) {
          if (command === "blur") screen.released = view.tag;
          clock.after(0, () => {
            if (command === "focus") screen.focus(view);
            if (command === "blur" && screen.focused?.tag === view.tag) screen.blur();
          });
        },
        setIsJSResponder: doNothing,
        sendAccessibilityEvent: doNothing,
        configureNextLayoutAnimation: doNothing,
        findShadowNodeByTag_DEPRECATED: () => null,
        unstable_DefaultEventPriority: DEFAULT,
        unstable_DiscreteEventPriority: DISCRETE,
        unstable_ContinuousEventPriority: 2,
        unstable_IdleEventPriority: 3,
        unstable_getCurrentEventPriority: () => priority,
      },
    },
    modules: {
      NativeDOMCxx: {
        ...measuring,
        linkRootNode: () => ({}),
        isConnected: () => true,
        getParentNode: () => null,
        getChildNodes: () => [],
        compareDocumentPosition: () => 0,
      },
      // The library of the screens draws with views of its own, and only looks whether its module is there.
      RNSModule: {},
    },
  };
};
