import { announcing, doNothing, type Player, withConstants } from "../Player";

/** The push library listens to all its events as it loads. */
const listening = new Proxy(
  {},
  { get: (_module, name) => (/^on[A-Z]/.test(String(name)) ? doNothing : undefined) },
);

/** Push and support chat. The build has no keys for them, so their libraries load and are asked nothing. */
export const outsideServices: Player = () => ({
  modules: {
    OneSignal: listening,
    IntercomModule: withConstants({}),
    IntercomEventEmitter: { ...announcing, ...withConstants({}) },
  },
});
