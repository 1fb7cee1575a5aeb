import { StyleSheet, type ViewStyle } from "react-native";

type Styles = Record<string, ViewStyle>;

const { create } = StyleSheet;

/**
 * In the browser each style becomes rules of the page's style sheet. This makes them when the style is first used: a start
 * would otherwise make those of every screen whose code came with it.
 */
Object.assign(StyleSheet, {
  create(styles: Styles) {
    const made: Styles = {};
    return new Proxy(styles, {
      get: (_, name: string) => (made[name] ??= create({ [name]: styles[name] ?? {} })[name] ?? {}),
    });
  },
});
