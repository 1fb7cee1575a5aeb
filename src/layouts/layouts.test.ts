/*
 * Calls the layout builders of this folder and checks their texts in three languages and the
 * uniqueness of their ids. buildAll finds them by file and by name, so a new builder is covered
 * without being listed, provided that it can work with the common argument. componentsOf then
 * takes stacks and tabs apart into the components that the tests look at.
 */
import { describe, expect, it, vi } from "vitest";
import { ensureLanguage } from "#/i18n/i18n";
import type { ComponentLayout, RootLayout } from "#/platform/navigation/types";

/**
 * Loaded eagerly, so that buildAll needs no await. The second pattern keeps test files from being
 * imported here.
 */
const modules = import.meta.glob<Record<string, unknown>>(["./*.ts", "!./*.test.ts"], { eager: true });

/**
 * Exactly one key sets a layout apart from other results, such as the header of
 * getConversationTopBarTitle with its name, id and passProps.
 */
const isLayout = (value: unknown): value is RootLayout =>
  typeof value === "object" &&
  value !== null &&
  Object.keys(value).length === 1 &&
  ("component" in value || "stack" in value || "bottomTabs" in value);

/** Ids and properties at once: builders take either. */
const argument = {
  id: 7,
  title: "Pump",
  label: "Pump",
  workOrderId: 7,
  teamId: 7,
  conversationId: 7,
  canScanBarcode: true,
};

/**
 * For builders that need a name from a table or more than one argument.
 */
const otherArguments: Record<string, unknown[]> = {
  getAuthRoot: ["AUTH_CAROUSEL"],
  getOnboardingRoot: ["CREATE_ORGANIZATION"],
  getOfflineSyncingWorkOrder: [7, 7],
  getWorkRequestReject: [7, "Decline"],
};

const buildAll = (): [name: string, layout: RootLayout][] =>
  Object.values(modules)
    .flatMap((module) => Object.entries(module))
    .flatMap(([name, build]): [string, RootLayout][] => {
      // Passes over functions that act, such as setBottomTabBadgeNumber, and the makers of single
      // buttons.
      if (typeof build !== "function" || !/^(get|goTo)/.test(name)) return [];
      // Types aren't checked here: getTagDetails gets the whole object as its tagId, which these
      // tests don't mind.
      const layout: unknown = Reflect.apply(build, undefined, otherArguments[name] ?? [argument]);
      return isLayout(layout) ? [[name, layout]] : [];
    });

const componentsOf = (layout: RootLayout): ComponentLayout["component"][] => {
  if ("component" in layout) return [layout.component];
  const { children } = "stack" in layout ? layout.stack : layout.bottomTabs;
  return children.flatMap(componentsOf);
};

/** A key in place of its text, or a text with holes. */
const isWrong = (text = "") => /undefined|::|\{\{|^[\w-]+(\.\w+)+$/.test(text);

describe("every layout", () => {
  // A language's texts are compiled when they are first asked for, which takes seconds on a busy machine.
  vi.setConfig({ testTimeout: 30_000 });

  it.each(["en-US", "fr-CA", "es-MX"])("has all its texts in %s", async (locale) => {
    // Has to come before buildAll, since texts are read while a layout is built.
    await ensureLanguage(locale);
    const layouts = buildAll();
    // Without this, a search that finds no builders would pass, as no text would be wrong either.
    expect(layouts.length).toBeGreaterThan(150);

    const texts = layouts.flatMap(([name, layout]) =>
      componentsOf(layout).flatMap(({ options: { topBar, bottomTab } = {} }) => [
        [name, topBar?.title?.text ?? "none"],
        [name, topBar?.backButton?.title ?? "none"],
        [name, bottomTab?.text ?? "none"],
        // What shows only an icon needs a name for screen readers.
        ...[...(topBar?.leftButtons ?? []), ...(topBar?.rightButtons ?? [])].map((button) => [
          name,
          (button.label ?? button.text) || "undefined",
        ]),
      ]),
    );
    // "actions.back" counts as wrong and "Pump" doesn't; the name beside the text shows which
    // builder to look at.
    expect(texts.filter(([, text]) => isWrong(text))).toEqual([]);
  });

  it("has an id of its own, but for the tabs", () => {
    // Built twice, so that two calls of the same builder must differ as well.
    const ids = [...buildAll(), ...buildAll()]
      .flatMap(([, layout]) => componentsOf(layout))
      .filter(({ id, name }) => id !== name)
      .map(({ id }) => id);
    // Keeps what isn't at its first place: of a, b, a the last a remains.
    expect(ids.filter((id, index) => ids.indexOf(id) !== index)).toEqual([]);
  });
});
