import { StyleSheet, View } from "react-native";
import { APP_NAME } from "#/config/constants";
import { toPickedUser } from "#/data/pickedEntities";
import { useTexts } from "#/i18n/entityLabels";
import { getCreateTeam } from "#/layouts/teams";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { describeEmptyCard } from "#/overview/todo/describeEmptyCard";
import type { OverviewToDoOption } from "#/overview/todo/OverviewToDoOption";
import { useGoToInvite } from "#/people/shared/invite/useGoToInvite";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { PlusIcon } from "#/ui/icons/actions";
import { AssigneesEmptyImage } from "#/ui/illustrations/AssigneesEmptyImage";
import { SuccessCheckmarkImage } from "#/ui/illustrations/noticeImages";
import { WorkOrdersAllDoneImage } from "#/ui/illustrations/workOrderImages";
import { ThemedText } from "#/ui/text/ThemedText";

const pictures = {
  me: <WorkOrdersAllDoneImage />,
  team: <AssigneesEmptyImage />,
  other: <SuccessCheckmarkImage width={78} height={78} />,
};

export function OverviewToDoEmptyState(card: OverviewToDoOption & { componentId: string }) {
  const { componentId, onRefetchQueries: onDone } = card;
  const { t, labels } = useTexts();
  const { user, organization } = useAuthUserRole();
  const { workOrders, teams, users } = useOrganizationPermissions();
  const goToInvite = useGoToInvite(componentId);
  const { reason, action } = describeEmptyCard(card, {
    createWorkOrder: workOrders?.create,
    createTeam: teams?.create,
    invite: users?.invite,
  });

  const words = { ...labels, organizationName: organization?.name ?? "" };
  const lowerCased = {
    ...words,
    team: labels.team.toLowerCase(),
    teams: labels.teams.toLowerCase(),
  };
  const teamAdvice =
    action &&
    (action === "createTeam"
      ? t("teams::letsCreateTeams", lowerCased)
      : t("overview::letsInviteCoworkers", { appName: APP_NAME }));
  const [title, text] = {
    me: [t("overview::seemsLikeYoureSet"), t("overview::noWorkOrdersAssignedToYou", words)],
    other: [t("overview::runningSmoothly"), t("overview::noWorkOrdersUpNext", words)],
    selectedTeam: [
      t("overview::noWorkOrdersForThisTeam", words),
      action && t("overview::startAddingWorkForTeam", words),
    ],
    myTeams: [t("overview::noWorkOrdersForYourTeams", words), action && t("overview::startAddingWork")],
    noTeams: [t("teams::noTeamsAtOrgYet", lowerCased), teamAdvice],
    notInTeams: [t("teams::notInAnyTeams", words), teamAdvice],
  }[reason];

  function createWorkOrder() {
    const me =
      user &&
      toPickedUser({ id: user.id, firstName: user.firstName, lastName: user.lastName, img: user.img });
    const assignee = card.optionKey === "team" ? card.selectedTeam : card.optionKey === "me" && me;
    void navigation.push(
      componentId,
      getCreateWorkOrder({ defaultData: assignee ? { assignees: [assignee] } : {}, onDone }),
    );
  }

  const buttons = {
    createWorkOrder: { text: t("workOrders::actions.createWorkOrder", labels), onPress: createWorkOrder },
    createTeam: {
      text: t("teams::actions.createTeam", labels),
      onPress: () => void navigation.push(componentId, getCreateTeam({ onDone })),
    },
    invite: { text: t("actions.inviteMembers"), onPress: () => goToInvite() },
  };

  return (
    <View style={styles.column}>
      <View style={styles.message}>
        {pictures[card.optionKey]}
        <ThemedText color="textDefault" size="Normal" weight="SemiBold" textAlign="center">
          {title}
        </ThemedText>
        {!!text && (
          <ThemedText color="textSupporting" size="Small" textAlign="center">
            {text}
          </ThemedText>
        )}
      </View>
      <View style={styles.button}>
        {action && <Button {...buttons[action]} icon={PlusIcon} btnStyle="lightTheme" isFlex={false} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, gap: baseUnit, padding: 2 * baseUnit },
  message: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: baseUnit },
  button: { minHeight: 45 },
});
