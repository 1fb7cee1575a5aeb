/*
 * Builds the maintenance and unsupported-version screens, each either as a bare layout or as the
 * only child of a stack with a fixed id of its own. Screen and stack are given the same bar
 * options.
 */
import { makeLayout } from "#/layouts/makeLayout";
import { baseTopBar } from "#/layouts/options";
import type { StatusDocument } from "#/layouts/props/shell";
import type { NavigationOptions, StackLayout } from "#/platform/navigation/types";
import { NavigationTheme } from "#/theme/NavigationTheme";

const options: NavigationOptions = { topBar: baseTopBar, statusBar: NavigationTheme.defaultStatusBar };

/**
 * The status document itself becomes the screen's properties; it is not nested under a key.
 */
export const getMaintenanceView = (status: StatusDocument) =>
  makeLayout("maintenance.main", { props: status, ...options });

export const getMaintenanceRoot = (status: StatusDocument): StackLayout => ({
  stack: { id: "MAINTENANCE-ROOT", children: [getMaintenanceView(status)], options },
});

export const getUnsupportedVersionView = () => makeLayout("unsupportedversion.main", options);

export const getUnsupportedVersionRoot = (): StackLayout => ({
  stack: { id: "UNSUPPORTED_VERSION-ROOT", children: [getUnsupportedVersionView()], options },
});
