import { announcing, doNothing, type Player } from "../Player";

const WARNING = 2;

/** The app reports failures that it has handled, a lost connection for one. A slip in its code is no such failure. */
const isHandled = (text: string) =>
  text.includes("[Logger]") && !/ReferenceError|TypeError(?!: Network request failed)/.test(text);

/** Apollo Client warns of each list that has become shorter: number 127, "Cache data may be lost", with both lists. */
const isShorterList = (text: string) => /%22message%22%3A127%2C.*%2C%22%5B.*%2C%22%5B/.test(text);

/** The console, and the tools for development. Every warning and error is a fault; PHONE_LOG=1 prints all lines. */
export const log: Player = ({ device }) => ({
  globals: {
    nativeLoggingHook(text: string, level: number) {
      if (process.env.PHONE_LOG) console.log(text);
      if (level >= WARNING && !isHandled(text) && !isShorterList(text))
        device.faults.add(text.slice(0, 2000));
    },
  },
  modules: {
    ExceptionsManager: {
      reportException: ({ message }: { message: string }) => device.faults.add(message.slice(0, 2000)),
      dismissRedbox: doNothing,
    },
    LogBox: { show: doNothing, hide: doNothing },
    DevSettings: announcing,
    DevMenu: {},
  },
});
