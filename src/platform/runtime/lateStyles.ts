import { StyleSheet, type ViewStyle } from "react-native";

type Styles = Record<string, ViewStyle>;

const { create } = StyleSheet;

/**
 * The browser makes rules of its style sheet out of each style: only once that is needed. A start would else make those
 * of every screen whose code came with it.
 */
Object.assign(StyleSheet, {
  create(styles: Styles) {
    const made: Styles = {};
    return new Proxy(styles, {
      get: (_, name: string) => (made[name] ??= create({ [name]: styles[name] ?? {} })[name] ?? {}),
    });
  },
});
