/*
 * Builds the layouts of the team screens: the forms, the details, the steps that assign things to
 * a team and the lists of what it has. Each function fills in one makeLayout call and reads labels
 * and translations at that moment, so a layout made before a change of language keeps its old
 * texts. Where a team already exists, its id is both a property and the id suffix.
 */
import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { makeFormCreateButton, makeFormEditButton } from "#/layouts/buttons";
import { makeLayout } from "#/layouts/makeLayout";
import { searchBarDefaults } from "#/layouts/options";
import type { TeamStepProps } from "#/layouts/props/people";
import type { ScreenProps } from "#/layouts/screens";
import { isAndroid } from "#/platform/device/device";
import { Colors } from "#/theme/Colors";

/**
 * There is no team id yet, hence no id suffix. The properties may be left out entirely.
 */
export const getCreateTeam = (props: ScreenProps["screens.team.create"] = {}) =>
  makeLayout("screens.team.create", {
    props,
    topBar: {
      backButton: { title: getLabels().teams },
      rightButtons: [makeFormCreateButton("SubmitTeamForm")],
    },
    hidesTabs: true,
  });

/**
 * Its button carries the same SubmitTeamForm as the one on the create screen; the screen's name
 * and teamId tell the two apart.
 */
export const getEditTeam = (teamId: number) =>
  makeLayout("screens.team.edit", {
    props: { teamId },
    idSuffix: teamId,
    topBar: { noBorder: true, rightButtons: [makeFormEditButton("SubmitTeamForm")] },
  });

export const getTeamDetails = (teamId: number) =>
  makeLayout("screens.team.details", {
    props: { teamId },
    idSuffix: teamId,
    topBar: {
      noBorder: true,
      ...(isAndroid ? { backgroundColor: "transparent", backButton: { color: Colors.textEmphasis } } : {}),
    },
  });

export const getTeamAddMembers = (props: TeamStepProps) =>
  makeLayout("screens.team.members.add", {
    props,
    idSuffix: props.teamId,
    title: i18n.t("teams-details::actions.addMembersToTeam", getLabels()),
    topBar: searchBarDefaults,
    hidesTabs: true,
  });

/**
 * The entity is spread in last, so it wins over a label of the same key. Callers pass a singular
 * label, already in the organization's wording.
 */
const assignToTeam = (entity: string) =>
  i18n.t("teams-details::actions.assignOneEntityToTeam", { ...getLabels(), entity });

export const getTeamManageLocations = (props: TeamStepProps) =>
  makeLayout("screens.team.locations.manage", {
    props,
    idSuffix: props.teamId,
    title: assignToTeam(getLabels().location),
    topBar: searchBarDefaults,
    hidesTabs: true,
  });

export const getTeamManageAssets = (props: TeamStepProps) =>
  makeLayout("screens.team.assets.manage", {
    props,
    idSuffix: props.teamId,
    title: assignToTeam(getLabels().asset),
    topBar: searchBarDefaults,
    hidesTabs: true,
  });

/**
 * The caller supplies the title here, whereas the location and asset lists take theirs from the
 * labels.
 */
export const getTeamMemberList = (teamId: number, title: string) =>
  makeLayout("screens.team.members.list", {
    props: { teamId },
    idSuffix: teamId,
    title,
    topBar: searchBarDefaults,
  });

export const getTeamLocationList = (teamId: number) =>
  makeLayout("screens.team.locations.list", {
    props: { teamId },
    idSuffix: teamId,
    title: getLabels().locations,
    topBar: searchBarDefaults,
  });

export const getTeamAssetList = (teamId: number) =>
  makeLayout("screens.team.assets.list", {
    props: { teamId },
    idSuffix: teamId,
    title: getLabels().assets,
    topBar: searchBarDefaults,
  });
