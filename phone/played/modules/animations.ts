import { doNothing, type Player } from "../Player";

interface Animation {
  toValue: number;
  /** One for each sixtieth of a second; a spring has none. */
  frames?: number[];
  /** -1 for ever. */
  iterations?: number;
}

/** Nothing moves: an animation takes its time, and ends. */
export const animations: Player = (app) => {
  const running = new Map<number, (finished: boolean) => void>();
  const played = {
    startAnimatingNode(id: number, _node: number, animation: Animation, onEnd: (result: object) => void) {
      if (animation.iterations === -1) return;
      app.underWay += 1;
      const timer = app.clock.after(16 * (animation.frames?.length ?? 6), () => running.get(id)?.(true));
      running.set(id, (finished) => {
        running.delete(id);
        app.underWay -= 1;
        app.clock.cancel(timer);
        onEnd({ finished, value: finished ? animation.toValue : undefined });
      });
    },
    stopAnimation: (id: number) => app.clock.after(0, () => running.get(id)?.(false)),
    getValue: (_node: number, answer: (value: number) => void) => answer(0),
    // With it, React Native would send all calls as one list of numbers.
    queueAndExecuteBatchedOperations: undefined,
  };
  const module = new Proxy(played, {
    get: (_played, name) => (name in played ? Reflect.get(played, name) : doNothing),
  });
  return { modules: { NativeAnimatedModule: module, NativeAnimatedTurboModule: module } };
};
