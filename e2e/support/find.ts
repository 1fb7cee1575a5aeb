import type { Locator, Page } from "@playwright/test";

// Covered screens stay in the page, hidden. A search by role ignores them, one by text doesn't: use `text`.

export type Name = string | RegExp;
type Scope = Page | Locator;

export const text = (scope: Scope, words: Name, options?: { exact: boolean }) =>
  scope.getByText(words, options).filter({ visible: true });

export const button = (scope: Scope, name: Name) => scope.getByRole("button", { name, exact: true });

/** By a part of its name: a row is named by all that it shows. */
export const buttonWith = (scope: Scope, name: Name) => scope.getByRole("button", { name });

export const heading = (scope: Scope, name: Name) => scope.getByRole("heading", { name });

export const field = (scope: Scope, name: Name) => scope.getByRole("textbox", { name });

export const checkbox = (scope: Scope, name: Name) => scope.getByRole("checkbox", { name });

export const radio = (scope: Scope, name: Name) => scope.getByRole("radio", { name, exact: true });

export const group = (scope: Scope, name: Name) => scope.getByRole("group", { name, exact: true });

export const tab = (scope: Scope, name: Name) => scope.getByRole("tab", { name });

/** The screen on top, without its bar. */
export const getTop = (page: Page) => page.getByRole("main").last();

export const getBar = (page: Page) => page.getByRole("banner").last();

export const getSheet = (page: Page) => page.getByRole("dialog").last();

export const getAlert = (page: Page) => page.getByRole("alertdialog");

export const getRow = (page: Page, name: Name) => buttonWith(getTop(page), name);

export const getInBar = (page: Page, name: Name) => button(getBar(page), name);

export const getInSheet = (page: Page, name: Name) => buttonWith(getSheet(page), name);
