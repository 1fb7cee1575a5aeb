import { useEffect } from "react";
import { useOptions, useScreenName } from "#/platform/navigation/hooks";

/** As the page has it before the app starts. */
const APP = document.title;

/** Browsers have a title in place of a status bar, and on phones colour their own bar. */
export function StatusBarOfScreen({ componentId }: { componentId: string }) {
  const { statusBar } = useOptions(componentId);
  const color = statusBar?.backgroundColor;
  const name = useScreenName(componentId);
  useEffect(() => {
    if (color) document.querySelector('meta[name="theme-color"]')?.setAttribute("content", color);
  }, [color]);
  useEffect(() => {
    // A sheet that is a screen of its own has none, and leaves that of the screen below.
    if (name) document.title = `${name} · ${APP}`;
  }, [name]);
  return null;
}
