import { type ComponentType, lazy } from "react";
import { loadCode } from "#/platform/runtime/loadCode";

/** React's `lazy`, which by itself would fail for good on a lost connection and take the whole screen down with it. */
export const lazyComponent = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await loadCode(load) }));
