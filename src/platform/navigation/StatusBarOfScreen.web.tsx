import { useEffect } from "react";
import { useOptions } from "#/platform/navigation/hooks";

interface Props {
  componentId: string;
}

/** Browsers on phones colour their own bar so. */
export function StatusBarOfScreen({ componentId }: Props) {
  const color = useOptions(componentId).statusBar?.backgroundColor;
  useEffect(() => {
    if (color) document.querySelector('meta[name="theme-color"]')?.setAttribute("content", color);
  }, [color]);
  return null;
}
