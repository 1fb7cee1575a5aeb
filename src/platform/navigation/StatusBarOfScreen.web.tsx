import { useEffect } from "react";
import { useOptions } from "#/platform/navigation/hooks";

/** As the page has it before the app starts. */
const APP = document.title;

/** Browsers have a title in place of a status bar, and on phones colour their own bar. */
export function StatusBarOfScreen({ componentId }: { componentId: string }) {
  const { statusBar, topBar, bottomTab } = useOptions(componentId);
  const color = statusBar?.backgroundColor;
  const title = topBar?.title?.text || bottomTab?.text;
  useEffect(() => {
    if (color) document.querySelector('meta[name="theme-color"]')?.setAttribute("content", color);
  }, [color]);
  useEffect(() => {
    document.title = title ? `${title} · ${APP}` : APP;
  }, [title]);
  return null;
}
