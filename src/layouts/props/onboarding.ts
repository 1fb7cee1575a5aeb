import type {
  IAssetSuccessInstanceModalAction,
  ILocationSuccessInstanceModalAction,
  IVerifyUserEmailCampaign,
  IWorkOrderSuccessInstanceModalAction,
} from "#/data/schema.generated";
import type { InviteLinkData } from "#/data/storage/appValues";
import type { PickedTeam } from "#/layouts/props/entities";
import type { IconComponent } from "#/theme/icons/Icon";

/** A page that explains a feature and offers its first step. */
export interface LearnMoreProps {
  title: string;
  bulletPoints: { title: string; subtext: string }[];
  callToAction?: string;
  onAction?: () => void;
}

interface OverlayProps {
  /** Receives the overlay's component id when its animation has finished. */
  onDone: (componentId: string) => void;
}

interface TutorialRecorder {
  onUpdateUserTutorials: (completedSteps: string[], remainingSteps: string[]) => void;
}

interface OnboardingStepProps {
  /** The step that the screen was opened for. */
  onboardingStep?: string;
  inviteLinkData?: InviteLinkData;
}

export type DemoModeStopVariant =
  | "endDemo"
  | "workOrders"
  | "assets"
  | "locations"
  | "meters"
  | "parts"
  | "procedures"
  | "vendors";

export type OverviewStatusSheetVariant =
  | "assignedToMe"
  | "selectedTeam"
  | "everythingElse"
  | "dueToday"
  | "highPriority"
  | "overdue"
  | "completed"
  | "pendingRequests";

export interface OnboardingScreenProps {
  "auth.organizationchoice": object;
  "screens.organization.create": object;
  "screens.onboarding.activateprofile": OnboardingStepProps;
  "screens.onboarding.profileimage": OnboardingStepProps;
  "screens.onboarding.assignworkorder": OnboardingStepProps;
  "screens.onboarding.joinorganization": object;
  "screens.onboarding.orgimage": object;
  "screens.onboarding.orgindustry": object;
  "screens.onboarding.features": object;
  "screens.onboarding.pickfeatures": object;
  "screens.onboarding.inviteflow": object;
  "screens.onboarding.inviteflow.add": object;
  "screens.onboarding.inviteflow.contacts": object;
  "screens.onboarding.createworkorderflow": object;
  "screens.onboarding.createmultipleworkorderflow": object;
  "screens.onboarding.workorder.title": object;
  "screens.onboarding.workorder.images": { workOrderId: number };
  "screens.onboarding.workorder.sharelink": { workOrderId: number; isOnboarding: boolean };
  "screens.onboarding.demomodetutorial": LearnMoreProps;
  "modals.onboardingtour": TutorialRecorder & { onStart: () => void };
  "overlays.onboardingtour": TutorialRecorder;
  "overlays.onboarding.orgsetup": OverlayProps & {
    /** In milliseconds. */
    duration: number;
  };
  "overlays.onboarding.success": OverlayProps & { title: string };
  "anonoverlays.onboarding.success": OverlayProps & { title: string };
  "modals.onboardingreopenapp": object;
  "modals.onboardingdemomodestart": object;
  "modals.onboardingdemomodestop": {
    variant?: DemoModeStopVariant;
    /** The tutorial that closes with the demo. */
    prevComponentId?: string;
  };
  "modals.onboardingworkordercreated": {
    actions: IWorkOrderSuccessInstanceModalAction[];
    workOrderId: number;
  };
  "modals.onboardingassetcreated": {
    actions: IAssetSuccessInstanceModalAction[];
    assetId: number;
    initialLocationId?: number;
  };
  "modals.onboardinglocationcreated": {
    actions: ILocationSuccessInstanceModalAction[];
    locationId: number;
  };
  "screens.learnmore": LearnMoreProps;
  "modals.tutorial": LearnMoreProps & { icon: IconComponent };
  "modals.gotodesktop": { campaign: IVerifyUserEmailCampaign; email?: string | null };
  "modals.overviewstatus": {
    variant: OverviewStatusSheetVariant;
    /** The screen that the sheet opens others on. */
    prevComponentId: string;
    selectedTeam?: PickedTeam | null;
    /** Remembers the sheet, so that it opens again when the person comes back. */
    onSetPreviousSheetVariant: (variant?: OverviewStatusSheetVariant) => void;
  };
}
