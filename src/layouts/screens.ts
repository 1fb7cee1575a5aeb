import type { AuthScreenProps } from "#/layouts/props/auth";
import type { BarcodeScreenProps } from "#/layouts/props/barcodes";
import type { DetailsScreenProps } from "#/layouts/props/details";
import type { EquipmentScreenProps } from "#/layouts/props/equipment";
import type { MessagingScreenProps } from "#/layouts/props/messaging";
import type { OnboardingScreenProps } from "#/layouts/props/onboarding";
import type { PeopleScreenProps } from "#/layouts/props/people";
import type { ProcedureScreenProps } from "#/layouts/props/procedures";
import type { RequestScreenProps } from "#/layouts/props/requests";
import type { SettingsScreenProps } from "#/layouts/props/settings";
import type { ShellScreenProps } from "#/layouts/props/shell";
import type { WorkOrderScreenProps } from "#/layouts/props/workOrders";
import type { ComponentProps } from "#/platform/navigation/types";

/**
 * Every screen, modal, overlay and title component: its name, and the properties that it receives beside its
 * component id. The layout builders and the registry of components are both typed by it.
 */
export interface ScreenProps
  extends
    AuthScreenProps,
    BarcodeScreenProps,
    DetailsScreenProps,
    EquipmentScreenProps,
    MessagingScreenProps,
    OnboardingScreenProps,
    PeopleScreenProps,
    ProcedureScreenProps,
    RequestScreenProps,
    SettingsScreenProps,
    ShellScreenProps,
    WorkOrderScreenProps {}

export type ScreenName = keyof ScreenProps;

/** What the component of a screen receives. */
export type PropsOf<Name extends ScreenName> = ScreenProps[Name] & ComponentProps;
