import type { FIRST_SCREEN } from "#/app/screens/registerScreens";
import { provideOverlayScreenGlobals, provideScreenGlobals } from "#/app/screens/provideScreenGlobals";
import { provideAnonymousScreenGlobals } from "#/app/screens/provideAnonymousScreenGlobals";
import { type Load, makeRegistration, type Registration } from "#/app/screens/registration";
import type { ScreenName, ScreenProps } from "#/layouts/screens";
import type { ScreenComponent } from "#/platform/navigation/types";

const screen = makeRegistration(provideScreenGlobals);

const quietScreen = makeRegistration((component) => provideScreenGlobals(component, { showToasts: false }));

/** The root of a tab whose badge it keeps up to date: it puts `FreezeWhileCovered` around its own view. */
const liveScreen = makeRegistration((component) => provideScreenGlobals(component, { staysLive: true }));

/** Stands in a top bar; while it isn't built, the bar shows its title's text. */
const titleComponent = <Props extends object>(load?: Load<Props>): Registration<Props> => {
  const registration = quietScreen(load);
  return load ? registration : { ...registration, make: () => undefined };
};

const overlay = makeRegistration(provideOverlayScreenGlobals);
const anonymous = makeRegistration(provideAnonymousScreenGlobals);
const bare = makeRegistration((component) => component);

/**
 * Every name under which a layout can ask for a component, and what surrounds the component. A component's code is
 * fetched when it is first opened; a name without one opens a placeholder. The table itself follows the first screen.
 */
export const screens: {
  [Name in Exclude<ScreenName, typeof FIRST_SCREEN>]: Registration<ScreenProps[Name]>;
} = {
  // UI kit
  "screens.customfieldoptions.select": screen(
    async () => (await import("#/ui/pickers/CustomFieldOptionSelectScreen")).CustomFieldOptionSelectScreen,
  ),
  "screens.details.assets": screen(
    async () => (await import("#/ui/details/DetailsAssetsScreen")).DetailsAssetsScreen,
  ),
  "screens.details.assignees": screen(
    async () => (await import("#/ui/details/DetailsAssigneesScreen")).DetailsAssigneesScreen,
  ),
  "screens.details.fileattachments": screen(
    async () => (await import("#/ui/details/DetailsFileAttachmentsScreen")).DetailsFileAttachmentsScreen,
  ),
  "screens.details.vendors": screen(
    async () => (await import("#/ui/details/DetailsVendorsScreen")).DetailsVendorsScreen,
  ),
  "screens.radiooptions.picker": screen(
    async () => (await import("#/ui/pickers/RadioOptionsPicker")).RadioOptionsPicker,
  ),
  "modals.imageviewer": screen(async () => (await import("#/ui/attachments/viewer/ImageViewer")).ImageViewer),
  "modals.imageannotator": screen(
    async () => (await import("#/ui/attachments/annotator/ImageAnnotatorModal")).ImageAnnotatorModal,
  ),

  // Sign-in, sessions, workstation mode
  "screens.workstationmode": screen(
    async () => (await import("#/auth/workstation/WorkstationModeContainer")).WorkstationModeContainer,
  ),
  "screens.workstationmode.managepin": screen(
    async () =>
      (await import("#/auth/workstation/WorkstationManagePinContainer")).WorkstationManagePinContainer,
  ),
  "modals.orgswitcher": screen(
    async () => (await import("#/auth/organization/OrganizationSwitcherModal")).OrganizationSwitcherModal,
  ),

  // Work-order lists
  "screens.exportworkorderlist": screen(
    async () =>
      (await import("#/workorders/list/export/ExportWorkOrderListScreen")).ExportWorkOrderListScreen,
  ),
  "screens.workorders": liveScreen(
    async () => (await import("#/workorders/list/WorkOrdersTabScreen")).WorkOrdersTabScreen,
  ),
  "screens.workorders.filter": screen(
    async () => (await import("#/workorders/list/filters/WorkOrderFilterScreen")).WorkOrderFilterScreen,
  ),
  "screens.workorders.filterpicker": screen(
    async () =>
      (await import("#/workorders/list/filters/WorkOrderFilterPickScreen")).WorkOrderFilterPickScreen,
  ),

  // Work-order details, time, costs
  "screens.workorder.details": screen(),
  "screens.workorder.details.parts": screen(),
  "screens.workorder.procedure": screen(),
  "screens.workorder.user.workordertimes": screen(),
  "screens.workorder.user.expenditures": screen(),
  "screens.workorder.details.timesummaries": screen(),
  "screens.workorder.details.expenditureoverview": screen(),
  "screens.workorder.sendtovendors": screen(),
  "screens.workorder.exportaspdf": screen(),
  "screens.workorder.part.metadata": screen(),
  "screens.workorder.moreinfo": screen(),
  "screens.workorder.tags": screen(),

  // Work-order form
  "screens.workorder.create": screen(),
  "screens.workorder.edit": screen(),

  // Procedures
  "screens.workorder.form.create": screen(),
  "screens.workorder.form.edit": screen(),
  "screens.formtemplates": screen(),
  "screens.formtemplate.picker": screen(),
  "screens.formtemplate.create": screen(),
  "screens.formtemplate.edit": screen(),
  "screens.formtemplate.details": screen(),
  "screens.formtemplate.moreinfo": screen(),
  "screens.formtemplate.choices.reorder": screen(),
  "screens.gpl.importprocedure": screen(),
  "modals.signatureblock": screen(),

  // Offline
  "screens.offline.settings": screen(
    async () => (await import("#/offline/settings/OfflineSettingsContainer")).OfflineSettingsContainer,
  ),
  "screens.offline.syncing": screen(
    async () => (await import("#/offline/syncing/OfflineSyncingContainer")).OfflineSyncingContainer,
  ),
  "screens.offline.syncing.workorder": screen(
    async () =>
      (await import("#/offline/syncing/OfflineWorkOrderSyncStatusScreen")).OfflineWorkOrderSyncStatusScreen,
  ),

  // Messaging and activity
  "screens.activitystream": screen(),
  "screens.conversations": screen(),
  "screens.conversation.create": screen(),
  "screens.conversation": screen(),
  "screens.conversation.details": screen(),
  "screens.conversation.members": screen(),
  "screens.conversation.edit": screen(),

  // Assets and locations
  "screens.assets": screen(),
  "screens.asset.picker": screen(
    async () => (await import("#/equipment/pickers/AssetPickerScreen")).AssetPickerScreen,
  ),
  "screens.asset.create": screen(),
  "screens.asset.edit": screen(),
  "screens.asset.details": screen(),
  "screens.asset.details.meters": screen(),
  "screens.asset.details.parts": screen(),
  "screens.asset.type.picker": screen(),
  "screens.asset.details.children": screen(),
  "screens.location.picker": screen(
    async () => (await import("#/equipment/pickers/LocationPickerScreen")).LocationPickerScreen,
  ),
  "screens.location.create": screen(),
  "screens.location.edit": screen(),
  "screens.location.details": screen(),
  "screens.location.details.assets": screen(),
  "screens.location.details.meters": screen(),
  "screens.location.details.parts": screen(),
  "screens.location.details.children": screen(),

  // Parts, inventory, barcodes
  "screens.types.list": screen(),
  "screens.parts": screen(),
  "screens.part.picker": screen(
    async () => (await import("#/parts/picker/PartPickerScreen")).PartPickerScreen,
  ),
  "screens.part.create": screen(),
  "screens.part.edit": screen(),
  "screens.part.details": screen(),
  "screens.part.type.picker": screen(),
  "modals.barcodescanner": screen(),
  "modals.barcodesearch": screen(),
  "modals.barcodeviewer": screen(),

  // Meters and triggers
  "screens.meters": screen(),
  "screens.meter.create": screen(),
  "screens.meter.edit": screen(),
  "screens.meter.details": screen(),
  "screens.meter.reading.details": screen(),
  "screens.meter.picker": screen(),
  "screens.meter.triggers": screen(),
  "screens.meter.trigger.create": screen(),
  "screens.meter.trigger.edit": screen(),
  "screens.meter.unitSelect": screen(),
  "screens.meter.upcoming": screen(),

  // Work requests
  "screens.workrequests": screen(),
  "screens.workrequest.create": screen(),
  "screens.workrequest.edit": screen(),
  "screens.workrequest.details": screen(),
  "screens.workrequest.reject": screen(),

  // People, teams, vendors
  "screens.profile.view": screen(),
  "screens.profile.edit": screen(),
  "screens.profile.history": screen(),
  "screens.profile.activity.history": screen(),
  "screens.organization.teamspeople": screen(),
  "screens.inviteflow.contacts": screen(),
  "screens.inviteflow.add": screen(),
  "screens.assigneepicker": screen(),
  "screens.vendors": screen(),
  "screens.vendor.multipicker": screen(),
  "screens.vendor.create": screen(),
  "screens.vendor.edit": screen(),
  "screens.vendor.details": screen(),
  "screens.vendor.details.parts": screen(),
  "screens.vendor.details.assets": screen(),
  "screens.vendor.details.locations": screen(),
  "screens.contact.create": screen(),
  "screens.contact.edit": screen(),
  "screens.contact.details": screen(),
  "screens.team.create": screen(),
  "screens.team.details": screen(),
  "screens.team.members.list": screen(),
  "screens.team.locations.list": screen(),
  "screens.team.assets.list": screen(),
  "screens.team.edit": screen(),
  "screens.team.members.add": screen(),
  "screens.team.locations.manage": screen(),
  "screens.team.assets.manage": screen(),
  "modals.invitelinks": screen(),

  // Settings
  "screens.settings": screen(),
  "screens.profile.settings": screen(),
  "screens.organization.edit": screen(),
  "screens.organization.settings": screen(),
  "screens.organization.settings.general": screen(),
  "screens.organization.settings.advanced": screen(),
  "screens.tags": screen(),
  "screens.tag.multipicker": screen(),
  "screens.tag.create": screen(),
  "screens.tag.edit": screen(),
  "screens.tag.details": screen(),

  // Overview
  "screens.overview": screen(),
  "modals.overviewstatus": screen(),

  // Onboarding and demo mode
  "screens.onboarding.activateprofile": screen(),
  "screens.onboarding.profileimage": screen(),
  "screens.onboarding.assignworkorder": screen(),
  "screens.onboarding.orgimage": screen(),
  "screens.onboarding.orgindustry": screen(),
  "screens.onboarding.features": screen(),
  "screens.onboarding.pickfeatures": screen(),
  "screens.onboarding.inviteflow": screen(),
  "screens.onboarding.inviteflow.add": screen(),
  "screens.onboarding.inviteflow.contacts": screen(),
  "screens.onboarding.createworkorderflow": screen(),
  "screens.onboarding.createmultipleworkorderflow": screen(),
  "screens.onboarding.workorder.title": screen(),
  "screens.onboarding.workorder.images": screen(),
  "screens.onboarding.workorder.sharelink": screen(),
  "screens.onboarding.joinorganization": screen(),
  "screens.onboarding.demomodetutorial": screen(
    async () =>
      (await import("#/onboarding/demo/OnboardingDemoModeTutorialScreen")).OnboardingDemoModeTutorialScreen,
  ),
  "screens.workorder.inviteassign": screen(),
  "screens.learnmore": screen(
    async () => (await import("#/onboarding/tutorials/LearnMoreContainer")).LearnMoreContainer,
  ),
  "modals.gotodesktop": screen(),
  "modals.tutorial": screen(async () => (await import("#/onboarding/tutorials/TutorialModal")).TutorialModal),
  "modals.onboardingtour": screen(
    async () => (await import("#/onboarding/tutorials/tour/OnboardingTourModal")).OnboardingTourModal,
  ),
  "modals.onboardingdemomodestart": screen(
    async () =>
      (await import("#/onboarding/demo/OnboardingDemoModeStartModalContainer"))
        .OnboardingDemoModeStartModalContainer,
  ),
  "modals.onboardingdemomodestop": screen(
    async () =>
      (await import("#/onboarding/demo/OnboardingDemoModeStopModalContainer"))
        .OnboardingDemoModeStopModalContainer,
  ),
  "modals.onboardingreopenapp": screen(),
  "modals.onboardingworkordercreated": screen(),
  "modals.onboardingassetcreated": screen(),
  "modals.onboardinglocationcreated": screen(),

  // Parts of top bars and a picker: a toast would stand twice
  "topbar.workorder.searchbar": titleComponent(
    async () => (await import("#/workorders/list/WorkOrderSearchTopBar")).WorkOrderSearchTopBar,
  ),
  "topbar.conversation.header": titleComponent(),
  "topbar.settings": titleComponent(),
  "screens.workOrder.savedFilters.picker": quietScreen(
    async () => (await import("#/workorders/list/filters/WorkOrderListSaveFilters")).WorkOrderListSaveFilters,
  ),

  // Overlays
  "overlays.onboardingtour": overlay(
    async () => (await import("#/onboarding/tutorials/tour/OnboardingTourOverlay")).OnboardingTourOverlay,
  ),
  "overlays.onboarding.orgsetup": overlay(),
  "overlays.onboarding.success": overlay(
    async () => (await import("#/onboarding/shared/OnboardingSuccessOverlay")).OnboardingSuccessOverlay,
  ),

  // Shown while nobody is signed in, or while it isn't known who
  "auth.workorder.invite": anonymous(
    async () => (await import("#/auth/workOrderInvite/WorkOrderInviteContainer")).WorkOrderInviteContainer,
  ),
  "auth.workorder.preview": anonymous(
    async () => (await import("#/auth/workOrderInvite/WorkOrderPreviewContainer")).WorkOrderPreviewContainer,
  ),
  "auth.signup.name": anonymous(
    async () => (await import("#/auth/signUp/SignUpNameContainer")).SignUpNameContainer,
  ),
  "auth.signup.credential": anonymous(
    async () => (await import("#/auth/signUp/SignUpCredentialContainer")).SignUpCredentialContainer,
  ),
  "auth.signup.namecredential": anonymous(
    async () => (await import("#/auth/signUp/SignUpNameCredentialContainer")).SignUpNameCredentialContainer,
  ),
  "auth.signin": anonymous(async () => (await import("#/auth/signIn/SignInContainer")).SignInContainer),
  "auth.verifycode": anonymous(
    async () => (await import("#/auth/verifyCode/VerifyCodeContainer")).VerifyCodeContainer,
  ),
  "auth.verifycodev2": anonymous(
    async () => (await import("#/auth/verifyCode/AuthVerifyCodeContainer")).AuthVerifyCodeContainer,
  ),
  "auth.profile.create": anonymous(
    async () => (await import("#/auth/profile/CreateProfileContainer")).CreateProfileContainer,
  ),
  "auth.saml.signIn": anonymous(
    async () => (await import("#/auth/saml/AuthSamlSignInContainer")).AuthSamlSignInContainer,
  ),
  "screens.authuserloader": anonymous(
    async () => (await import("#/auth/session/AuthUserLoader")).AuthUserLoader,
  ),
  "screens.switchingorganization": anonymous(
    async () =>
      (await import("#/auth/organization/SwitchingOrganizationContainer")).SwitchingOrganizationContainer,
  ),
  "screens.workstationmode.login": anonymous(
    async () =>
      (await import("#/auth/workstation/WorkstationPinLoginContainer")).WorkstationPinLoginContainer,
  ),
  "screens.workstationmode.userlist": anonymous(
    async () =>
      (await import("#/auth/workstation/WorkstationUserListContainer")).WorkstationUserListContainer,
  ),
  "auth.organizationchoice": anonymous(),
  "screens.organization.create": anonymous(),

  "anonoverlays.onboarding.success": anonymous(
    async () => (await import("#/onboarding/shared/OnboardingSuccessOverlay")).OnboardingSuccessOverlay,
  ),

  // The shell's own
  "maintenance.main": bare(
    async () => (await import("#/app/gates/MaintenanceContainer")).MaintenanceContainer,
  ),
  "unsupportedversion.main": bare(
    async () => (await import("#/app/gates/UnsupportedVersionContainer")).UnsupportedVersionContainer,
  ),
};

const byName = new Map<string, Registration<never>>(Object.entries(screens));

export const makeScreen = (name: string): ScreenComponent<never> | undefined => byName.get(name)?.make(name);
