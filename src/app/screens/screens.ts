/*
 * Ties each name to a registration built by one of the kind functions, such as `screen`,
 * `liveScreen` or `anonymous`; the kind picks the wrapping and the arrow function says where the
 * code lies. Because each `import()` sits inside such a function, evaluating the table runs no
 * component's module. `registerScreens` loads this module once and then hands names to
 * `makeScreen`, which finds the registration and has it build the component, while `loadScreens`
 * gives out the table itself. Two names may point at one module, as the general and advanced
 * organization settings do, and each still has its own registration.
 */
import {
  anonymous,
  bare,
  liveScreen,
  overlay,
  quietScreen,
  screen,
  type Screens,
  titleComponent,
} from "#/app/screens/kinds";
import type { Registration } from "#/app/screens/registration";
import type { ScreenComponent } from "#/platform/navigation/types";

/**
 * Every name under which a layout can ask for a component, and what surrounds the component. A component's code is
 * fetched when it is first opened. The table itself follows the first screen.
 */
export const screens: Screens = {
  "screens.customfieldoptions.select": screen(() => import("#/ui/pickers/CustomFieldOptionSelectScreen")),
  "screens.details.assets": screen(() => import("#/ui/details/DetailsAssetsScreen")),
  "screens.details.assignees": screen(() => import("#/ui/details/DetailsAssigneesScreen")),
  "screens.details.fileattachments": screen(() => import("#/ui/details/DetailsFileAttachmentsScreen")),
  "screens.details.vendors": screen(() => import("#/ui/details/DetailsVendorsScreen")),
  "screens.radiooptions.picker": screen(() => import("#/ui/pickers/RadioOptionsPicker")),
  "modals.imageviewer": screen(() => import("#/ui/attachments/viewer/ImageViewer")),
  "modals.imageannotator": screen(() => import("#/ui/attachments/annotator/ImageAnnotatorModal")),

  "screens.workstationmode": screen(() => import("#/auth/workstation/WorkstationModeContainer")),
  "screens.workstationmode.managepin": screen(
    () => import("#/auth/workstation/WorkstationManagePinContainer"),
  ),
  "modals.orgswitcher": screen(() => import("#/auth/organization/OrganizationSwitcherModal")),
  "auth.workorder.invite": anonymous(() => import("#/auth/workOrderInvite/WorkOrderInviteContainer")),
  "auth.workorder.preview": anonymous(() => import("#/auth/workOrderInvite/WorkOrderPreviewContainer")),
  "auth.signup.name": anonymous(() => import("#/auth/signUp/SignUpNameContainer")),
  "auth.signup.credential": anonymous(() => import("#/auth/signUp/SignUpCredentialContainer")),
  "auth.signup.namecredential": anonymous(() => import("#/auth/signUp/SignUpNameCredentialContainer")),
  "auth.signin": anonymous(() => import("#/auth/signIn/SignInContainer")),
  "auth.verifycode": anonymous(() => import("#/auth/verifyCode/VerifyCodeContainer")),
  "auth.verifycodev2": anonymous(() => import("#/auth/verifyCode/AuthVerifyCodeContainer")),
  "auth.profile.create": anonymous(() => import("#/auth/profile/CreateProfileContainer")),
  "auth.saml.signIn": anonymous(() => import("#/auth/saml/AuthSamlSignInContainer")),
  "screens.authuserloader": anonymous(() => import("#/auth/shared/session/AuthUserLoader")),
  "screens.switchingorganization": anonymous(
    () => import("#/auth/organization/SwitchingOrganizationContainer"),
  ),
  "screens.workstationmode.login": anonymous(() => import("#/auth/workstation/WorkstationPinLoginContainer")),
  "screens.workstationmode.userlist": anonymous(
    () => import("#/auth/workstation/WorkstationUserListContainer"),
  ),

  "screens.exportworkorderlist": screen(() => import("#/workorders/list/export/ExportWorkOrderListScreen")),
  "screens.workorders": liveScreen(() => import("#/workorders/list/WorkOrdersTabScreen")),
  "screens.workorders.filter": screen(() => import("#/workorders/shared/filters/WorkOrderFilterScreen")),
  "screens.workorders.filterpicker": screen(
    () => import("#/workorders/shared/filters/WorkOrderFilterPickScreen"),
  ),
  "topbar.workorder.searchbar": titleComponent(() => import("#/workorders/list/WorkOrderSearchTopBar")),
  "screens.workOrder.savedFilters.picker": quietScreen(
    () => import("#/workorders/shared/filters/saved/WorkOrderListSaveFilters"),
  ),

  "screens.workorder.details": screen(() => import("#/workorders/details/WorkOrderDetailsSwitcherContainer")),
  "screens.workorder.details.parts": screen(
    () => import("#/workorders/details/parts/WorkOrderDetailsPartsContainer"),
  ),
  "screens.workorder.procedure": screen(
    () => import("#/workorders/details/procedure/WorkOrderProcedureScreen"),
  ),
  "screens.workorder.user.workordertimes": screen(
    () => import("#/workorders/shared/time/overview/UserWorkOrderTimesScreen"),
  ),
  "screens.workorder.user.expenditures": screen(
    () => import("#/workorders/details/costs/overview/UserWorkOrderExpendituresScreen"),
  ),
  "screens.workorder.details.timesummaries": screen(
    () => import("#/workorders/shared/time/overview/WorkOrderTimeSummariesScreen"),
  ),
  "screens.workorder.details.expenditureoverview": screen(
    () => import("#/workorders/details/costs/overview/WorkOrderExpenditureOverviewScreen"),
  ),
  "screens.workorder.sendtovendors": screen(
    () => import("#/workorders/details/export/SendWorkOrderAsEmailContainer"),
  ),
  "screens.workorder.exportaspdf": screen(
    () => import("#/workorders/details/export/ExportWorkOrderAsPDFScreen"),
  ),
  "screens.workorder.part.metadata": screen(
    () => import("#/workorders/details/parts/WorkOrderPartMetadataScreen"),
  ),
  "screens.workorder.moreinfo": screen(() => import("#/workorders/details/view/WorkOrderMoreInfoScreen")),
  "screens.workorder.tags": screen(() => import("#/workorders/details/view/WorkOrderTagsScreen")),

  "screens.workorder.create": screen(() => import("#/workorders/shared/form/create/WorkOrderCreateScreen")),
  "screens.workorder.edit": screen(() => import("#/workorders/shared/form/edit/WorkOrderEditScreen")),

  "screens.workorder.form.create": screen(
    () => import("#/procedures/workOrder/WorkOrderFieldsFormCreateContainer"),
  ),
  "screens.workorder.form.edit": screen(() => import("#/procedures/workOrder/WorkOrderFieldsFormEditScreen")),
  "screens.formtemplates": screen(() => import("#/procedures/templates/list/FormTemplateListContainer")),
  "screens.formtemplate.picker": screen(
    () => import("#/procedures/templates/list/FormTemplateListPickerContainer"),
  ),
  "screens.formtemplate.create": screen(
    () => import("#/procedures/templates/create/FormTemplateCreateContainer"),
  ),
  "screens.formtemplate.edit": screen(() => import("#/procedures/templates/edit/FormTemplateEditContainer")),
  "screens.formtemplate.details": screen(
    () => import("#/procedures/templates/details/FormTemplateDetailsContainer"),
  ),
  "screens.formtemplate.moreinfo": screen(
    () => import("#/procedures/templates/details/FormTemplateMoreInfoContainer"),
  ),
  "screens.formtemplate.choices.reorder": screen(
    () => import("#/procedures/editor/choices/ReorderChoicesScreen"),
  ),
  "screens.gpl.importprocedure": screen(
    () => import("#/procedures/libraryImport/ProcedureLibraryImportScreen"),
  ),
  "modals.signatureblock": screen(() => import("#/procedures/signature/SignatureBlockScreen")),

  "screens.offline.settings": screen(() => import("#/offline/settings/OfflineSettingsContainer")),
  "screens.offline.syncing": screen(() => import("#/offline/progress/OfflineSyncingContainer")),
  "screens.offline.syncing.workorder": screen(
    () => import("#/offline/progress/OfflineWorkOrderSyncStatusScreen"),
  ),

  "screens.activitystream": screen(() => import("#/messaging/shared/activity/ActivityStreamScreen")),
  "screens.conversations": screen(() => import("#/messaging/conversations/list/ConversationListContainer")),
  "screens.conversation.create": screen(
    () => import("#/messaging/conversations/create/ConversationCreateContainer"),
  ),
  "screens.conversation": screen(() => import("#/messaging/conversations/thread/ConversationContainer")),
  "screens.conversation.details": screen(
    () => import("#/messaging/conversations/details/ConversationDetailsContainer"),
  ),
  "screens.conversation.members": screen(
    () => import("#/messaging/conversations/members/ConversationMemberListContainer"),
  ),
  "screens.conversation.edit": screen(
    () => import("#/messaging/conversations/details/ConversationEditContainer"),
  ),
  "topbar.conversation.header": titleComponent(
    () => import("#/messaging/conversations/thread/ConversationHeaderTitle"),
  ),

  "screens.assets": screen(() => import("#/equipment/tab/AssetsTabScreen")),
  "screens.asset.picker": screen(() => import("#/equipment/shared/pickers/AssetPickerScreen")),
  "screens.asset.create": screen(() => import("#/equipment/assets/form/AssetCreateScreen")),
  "screens.asset.edit": screen(() => import("#/equipment/assets/form/AssetEditScreen")),
  "screens.asset.details": screen(() => import("#/equipment/assets/details/AssetDetailsScreen")),
  "screens.asset.details.meters": screen(() => import("#/equipment/shared/linked/AssetMetersScreen")),
  "screens.asset.details.parts": screen(() => import("#/equipment/shared/linked/AssetPartsScreen")),
  "screens.asset.type.picker": screen(() => import("#/equipment/assets/types/AssetTypePickerScreen")),
  "screens.asset.details.children": screen(() => import("#/equipment/children/AssetChildrenScreen")),
  "screens.location.picker": screen(() => import("#/equipment/shared/pickers/LocationPickerScreen")),
  "screens.location.create": screen(() => import("#/equipment/locations/form/LocationCreateScreen")),
  "screens.location.edit": screen(() => import("#/equipment/locations/form/LocationEditScreen")),
  "screens.location.details": screen(() => import("#/equipment/locations/details/LocationDetailsScreen")),
  "screens.location.details.assets": screen(() => import("#/equipment/shared/linked/LocationAssetsScreen")),
  "screens.location.details.meters": screen(() => import("#/equipment/shared/linked/LocationMetersScreen")),
  "screens.location.details.parts": screen(() => import("#/equipment/shared/linked/LocationPartsScreen")),
  "screens.location.details.children": screen(() => import("#/equipment/children/LocationChildrenScreen")),

  "screens.types.list": screen(() => import("#/parts/types/TypesListScreen")),
  "screens.parts": screen(() => import("#/parts/list/PartListScreen")),
  "screens.part.picker": screen(() => import("#/parts/picker/PartPickerScreen")),
  "screens.part.create": screen(() => import("#/parts/form/PartCreateScreen")),
  "screens.part.edit": screen(() => import("#/parts/form/PartEditScreen")),
  "screens.part.details": screen(() => import("#/parts/details/PartDetailsScreen")),
  "screens.part.type.picker": screen(() => import("#/parts/types/PartTypePickerScreen")),
  "modals.barcodescanner": screen(() => import("#/parts/scanner/BarcodeScannerModal")),
  "modals.barcodesearch": screen(() => import("#/parts/scanner/BarcodeSearchModal")),
  "modals.barcodeviewer": screen(() => import("#/parts/shared/codes/BarcodeViewerModal")),

  "screens.meters": screen(() => import("#/meters/list/MeterListScreen")),
  "screens.meter.create": screen(() => import("#/meters/form/MeterCreateScreen")),
  "screens.meter.edit": screen(() => import("#/meters/form/MeterEditScreen")),
  "screens.meter.details": screen(() => import("#/meters/details/MeterDetailsScreen")),
  "screens.meter.reading.details": screen(
    () => import("#/meters/readings/details/MeterReadingDetailsScreen"),
  ),
  "screens.meter.picker": screen(() => import("#/meters/picker/MeterPickerScreen")),
  "screens.meter.triggers": screen(() => import("#/meters/triggers/list/MeterTriggerListScreen")),
  "screens.meter.trigger.create": screen(() => import("#/meters/triggers/save/MeterTriggerCreateScreen")),
  "screens.meter.trigger.edit": screen(() => import("#/meters/triggers/save/MeterTriggerEditScreen")),
  "screens.meter.unitSelect": screen(() => import("#/meters/form/MeterUnitSelectScreen")),
  "screens.meter.upcoming": screen(() => import("#/meters/upcoming/MeterUpcomingWorkOrdersScreen")),

  "screens.workrequests": liveScreen(() => import("#/requests/list/WorkRequestListScreen")),
  "screens.workrequest.create": screen(() => import("#/requests/form/WorkRequestCreateScreen")),
  "screens.workrequest.edit": screen(() => import("#/requests/form/WorkRequestEditScreen")),
  "screens.workrequest.details": screen(() => import("#/requests/details/WorkRequestDetailsScreen")),
  "screens.workrequest.reject": screen(() => import("#/requests/details/WorkRequestRejectScreen")),

  "screens.profile.view": screen(() => import("#/people/profile/ProfileContainer")),
  "screens.profile.edit": screen(() => import("#/people/profile/edit/ProfileEditScreen")),
  "screens.profile.history": screen(() => import("#/people/profile/activity/ProfileWorkOrderHistoryScreen")),
  "screens.profile.activity.history": screen(
    () => import("#/people/profile/activity/ProfileActivityHistoryScreen"),
  ),
  "screens.organization.teamspeople": screen(() => import("#/people/list/TeamsPeopleScreen")),
  "screens.inviteflow.contacts": screen(() => import("#/people/shared/invite/InviteContactsScreen")),
  "screens.inviteflow.add": screen(() => import("#/people/shared/invite/InviteManuallyScreen")),
  "screens.assigneepicker": screen(() => import("#/people/assigneePicker/AssigneePickerScreen")),
  "modals.invitelinks": screen(() => import("#/people/shared/invite/link/InviteLinkModalContainer")),

  "screens.vendors": screen(() => import("#/people/vendors/list/VendorListScreen")),
  "screens.vendor.multipicker": screen(() => import("#/people/vendors/list/VendorMultiPickerScreen")),
  "screens.vendor.create": screen(() => import("#/people/vendors/form/VendorCreateScreen")),
  "screens.vendor.edit": screen(() => import("#/people/vendors/form/VendorEditScreen")),
  "screens.vendor.details": screen(() => import("#/people/vendors/details/VendorDetailsScreen")),
  "screens.vendor.details.parts": screen(() => import("#/people/vendors/linked/VendorPartsScreen")),
  "screens.vendor.details.assets": screen(() => import("#/people/vendors/linked/VendorAssetsScreen")),
  "screens.vendor.details.locations": screen(() => import("#/people/vendors/linked/VendorLocationsScreen")),
  "screens.contact.create": screen(() => import("#/people/vendors/contacts/form/VendorContactCreateScreen")),
  "screens.contact.edit": screen(() => import("#/people/vendors/contacts/form/VendorContactEditScreen")),
  "screens.contact.details": screen(() => import("#/people/vendors/contacts/ContactDetailsContainer")),

  "screens.team.create": screen(() => import("#/people/teams/form/TeamCreateScreen")),
  "screens.team.details": screen(() => import("#/people/teams/details/TeamDetailsScreen")),
  "screens.team.members.list": screen(() => import("#/people/teams/members/TeamMembersListScreen")),
  "screens.team.locations.list": screen(
    () => import("#/people/teams/responsibilities/TeamLocationsListScreen"),
  ),
  "screens.team.assets.list": screen(() => import("#/people/teams/responsibilities/TeamAssetsListScreen")),
  "screens.team.edit": screen(() => import("#/people/teams/form/TeamEditScreen")),
  "screens.team.members.add": screen(() => import("#/people/teams/members/TeamAddMembersScreen")),
  "screens.team.locations.manage": screen(
    () => import("#/people/teams/responsibilities/TeamLocationsManageScreen"),
  ),
  "screens.team.assets.manage": screen(
    () => import("#/people/teams/responsibilities/TeamAssetsManageScreen"),
  ),

  "screens.settings": liveScreen(() => import("#/settings/more/SettingsContainer")),
  "screens.profile.settings": screen(() => import("#/settings/account/ProfileSettingsContainer")),
  "screens.organization.edit": screen(() => import("#/settings/organization/OrganizationEditScreen")),
  "screens.organization.settings": screen(
    () => import("#/settings/organization/OrganizationSettingsContainer"),
  ),
  "screens.organization.settings.general": screen(
    () => import("#/settings/preferences/OrganizationPreferencesScreen"),
  ),
  "screens.organization.settings.advanced": screen(
    () => import("#/settings/preferences/OrganizationPreferencesScreen"),
  ),
  "screens.tags": screen(() => import("#/settings/categories/TagListScreen")),
  "screens.tag.multipicker": screen(() => import("#/settings/categories/TagMultiPickerScreen")),
  "screens.tag.create": screen(() => import("#/settings/categories/form/TagCreateScreen")),
  "screens.tag.edit": screen(() => import("#/settings/categories/form/TagEditScreen")),
  "screens.tag.details": screen(() => import("#/settings/categories/details/TagDetailsScreen")),
  "topbar.settings": titleComponent(() => import("#/settings/more/SettingsTopBar")),

  "screens.overview": screen(() => import("#/overview/OverviewContainer")),
  "modals.overviewstatus": screen(() => import("#/overview/sheets/OverviewStatusSheet")),

  "screens.onboarding.activateprofile": screen(() => import("#/onboarding/invited/ActivateProfileContainer")),
  "screens.onboarding.profileimage": screen(() => import("#/onboarding/invited/ProfileImageContainer")),
  "screens.onboarding.assignworkorder": screen(() => import("#/onboarding/invited/AssignWorkOrderContainer")),
  "screens.onboarding.orgimage": screen(
    () => import("#/onboarding/organization/customize/OrgImageContainer"),
  ),
  "screens.onboarding.orgindustry": screen(
    () => import("#/onboarding/organization/customize/OrgIndustryContainer"),
  ),
  "screens.onboarding.features": screen(
    () => import("#/onboarding/organization/customize/OnboardingFeaturesContainer"),
  ),
  "screens.onboarding.pickfeatures": screen(
    () => import("#/onboarding/organization/customize/PickFeaturesContainer"),
  ),
  "screens.onboarding.inviteflow": screen(() => import("#/onboarding/creator/invite/InviteFlowContainer")),
  "screens.onboarding.inviteflow.add": screen(
    () => import("#/onboarding/creator/invite/InviteFlowAddContainer"),
  ),
  "screens.onboarding.inviteflow.contacts": screen(
    () => import("#/onboarding/creator/invite/InviteFlowContactsContainer"),
  ),
  "screens.onboarding.createworkorderflow": screen(
    () => import("#/onboarding/creator/first/CreateWorkOrderFlowContainer"),
  ),
  "screens.onboarding.createmultipleworkorderflow": screen(
    () => import("#/onboarding/creator/multiple/CreateMultipleWorkOrderFlowContainer"),
  ),
  "screens.onboarding.workorder.title": screen(
    () => import("#/onboarding/creator/first/WorkOrderTitleContainer"),
  ),
  "screens.onboarding.workorder.images": screen(
    () => import("#/onboarding/creator/first/WorkOrderImagesContainer"),
  ),
  "screens.onboarding.workorder.sharelink": screen(
    () => import("#/onboarding/creator/first/WorkOrderShareLinkContainer"),
  ),
  "screens.onboarding.joinorganization": screen(
    () => import("#/onboarding/invited/JoinOrganizationContainer"),
  ),
  "screens.onboarding.demomodetutorial": screen(
    () => import("#/onboarding/demo/OnboardingDemoModeTutorialScreen"),
  ),
  "screens.workorder.inviteassign": screen(
    () => import("#/onboarding/creator/invite/WorkOrderInviteAssignContainer"),
  ),
  "screens.learnmore": screen(() => import("#/onboarding/tutorials/LearnMoreContainer")),
  "modals.gotodesktop": screen(() => import("#/onboarding/prompts/GoToDesktopContainer")),
  "modals.tutorial": screen(() => import("#/onboarding/tutorials/TutorialModal")),
  "modals.onboardingtour": screen(() => import("#/onboarding/tutorials/tour/OnboardingTourModal")),
  "modals.onboardingdemomodestart": screen(
    () => import("#/onboarding/demo/OnboardingDemoModeStartModalContainer"),
  ),
  "modals.onboardingdemomodestop": screen(
    () => import("#/onboarding/demo/OnboardingDemoModeStopModalContainer"),
  ),
  "modals.onboardingreopenapp": screen(
    () => import("#/onboarding/tutorials/reopen/OnboardingReopenAppModalContainer"),
  ),
  "modals.onboardingworkordercreated": screen(
    () => import("#/onboarding/tutorials/success/WorkOrderSuccessModal"),
  ),
  "modals.onboardingassetcreated": screen(() => import("#/onboarding/tutorials/success/AssetSuccessModal")),
  "modals.onboardinglocationcreated": screen(
    () => import("#/onboarding/tutorials/success/LocationSuccessModal"),
  ),
  "overlays.onboardingtour": overlay(() => import("#/onboarding/tutorials/tour/OnboardingTourOverlay")),
  "overlays.onboarding.orgsetup": overlay(
    () => import("#/onboarding/organization/customize/OnboardingOrgSetupOverlay"),
  ),
  "overlays.onboarding.success": overlay(() => import("#/onboarding/shared/OnboardingSuccessOverlay")),
  "auth.organizationchoice": anonymous(
    () => import("#/onboarding/organization/create/OrganizationChoiceContainer"),
  ),
  "screens.organization.create": anonymous(
    () => import("#/onboarding/organization/create/OrgCreateContainer"),
  ),
  "anonoverlays.onboarding.success": anonymous(() => import("#/onboarding/shared/OnboardingSuccessOverlay")),

  "maintenance.main": bare(() => import("#/app/gates/MaintenanceContainer")),
  "unsupportedversion.main": bare(() => import("#/app/gates/UnsupportedVersionContainer")),
};

/**
 * Lookups come with any string, so they go through a Map: on the plain object, a name like
 * "toString" would find the method inherited from `Object.prototype`, while here it gives
 * undefined. `never` as the props type lets registrations of components with different props share
 * one map, at the price that a component taken from it no longer tells the compiler which props it
 * needs. The map is filled once, when this module is evaluated, so it must stand below `screens`,
 * and an entry put into that object later wouldn't be found here.
 */
const byName = new Map<string, Registration<never>>(Object.entries(screens));

/**
 * Uses the name twice: to find the registration and as the argument of its `make`. The match is
 * exact, including case: "screens.parts" finds an entry, while "auth.saml.signin" gives undefined,
 * since the key is "auth.saml.signIn". Callers must handle that undefined: `registerScreens` puts
 * a component that draws nothing in its place while the table is still loading, and returns it as
 * it is once the table is there. Nothing is cached here, so each call runs `make` again; React
 * remounts a view whose component type changes, so keep the result instead of calling this while
 * drawing.
 */
export const makeScreen = (name: string): ScreenComponent<never> | undefined => byName.get(name)?.make(name);
