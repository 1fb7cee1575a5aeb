import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { makeButton } from "#/layouts/buttons";
import { getInviteContacts, getInviteManually } from "#/layouts/invitations";
import type { PropsOf } from "#/layouts/screens";
import { EmptyPlacesPicture } from "#/onboarding/creator/invite/EmptyPlacesPicture";
import { shareLink, useCreateLink } from "#/onboarding/creator/inviteLinks";
import { useAddAssignees } from "#/onboarding/flow/useAssignWorkOrder";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Button } from "#/ui/controls/Button";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { useActions } from "#/ui/sheets/useActions";
import { ThemedText } from "#/ui/text/ThemedText";

type Props = PropsOf<"screens.workorder.inviteassign">;

const TAG = "WorkOrderInviteAssignContainer";

/** Invites somebody and assigns a work order to them. Without a work order, it only invites people. */
export function WorkOrderInviteAssignContainer({ componentId, workOrderId }: Props) {
  const { t, labels } = useTexts();
  const { user } = useAuthUserRole();
  const { inviteLinks, users } = useOrganizationPermissions();
  const showActions = useActions();
  const addAssignees = useAddAssignees();
  const createLink = useCreateLink();
  const assigning = useSubmission();
  const linking = useSubmission();
  const hasWorkOrder = workOrderId !== undefined;

  useNavigationButtonPress(() => void navigation.pop(componentId), componentId, "Done");
  useEffect(() => {
    if (hasWorkOrder) return;
    const rightButtons = [makeButton("Done", { text: "Skip" })];
    navigation.mergeOptions(componentId, { topBar: { rightButtons } });
  }, [componentId, hasWorkOrder]);

  function assign(users: readonly { id: number }[]) {
    if (!hasWorkOrder) return;
    void assigning.submit(async () => {
      Analytics.trackEvent(`${TAG}::AssignWorkOrder`);
      if (await addAssignees(workOrderId, users)) await navigation.closeIfOnTop(componentId);
    });
  }

  async function getLink() {
    const url = await createLink(workOrderId);
    if (url) shareLink(componentId, TAG, url);
  }

  const invite = (getLayout: typeof getInviteContacts) => () =>
    void navigation.push(componentId, getLayout({ onInviteSuccess: assign }));

  const choose = () =>
    showActions(
      [
        users?.invite && { text: "Choose from Phone Contacts", onPress: invite(getInviteContacts) },
        inviteLinks?.create && {
          text: "Get an Invite Link to Share",
          onPress: () => void linking.submit(getLink),
        },
        hasWorkOrder && users?.invite && { text: "By entering manually", onPress: invite(getInviteManually) },
        hasWorkOrder && user && { text: "Assign to me", onPress: () => assign([user]) },
      ],
      hasWorkOrder
        ? `How would you like to assign the ${labels.workOrder}?`
        : "How would you like to Invite Members?",
    );
  const subtext = t("workOrders::inviteAssign.subtext", { team: labels.team.toLowerCase() });

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.column}>
      <EmptyPlacesPicture />
      <ThemedText role="heading" color="textDefault" size="Big" weight="SemiBold" textAlign="center">
        {hasWorkOrder
          ? t("workOrders::inviteAssign.title", { workOrder: labels.workOrder.toLowerCase() })
          : subtext}
      </ThemedText>
      {hasWorkOrder && (
        <ThemedText color="textSupporting" size="Medium" textAlign="center" style={styles.subtext}>
          {subtext}
        </ThemedText>
      )}
      <Button
        isFlex={false}
        loading={assigning.submitting || linking.submitting}
        text={
          hasWorkOrder
            ? t("workOrders::inviteAssign.assignToSomeone")
            : t("actions.addUser", { count: ObjectCount.MULTIPLE })
        }
        onPress={choose}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.backgroundDefault },
  column: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 2 * baseUnit,
    padding: 2 * baseUnit,
  },
  subtext: { maxWidth: 280 },
});
