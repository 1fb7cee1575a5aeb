import type { AuthScreenProps } from "#/layouts/props/auth";
import type { ShellScreenProps } from "#/layouts/props/shell";

/**
 * Every screen, modal, overlay and title component: its name, and the properties that it receives beside its
 * component id. The layout builders and the registry of components are both typed by it.
 */
export interface ScreenProps extends AuthScreenProps, ShellScreenProps {}

export type ScreenName = keyof ScreenProps;
