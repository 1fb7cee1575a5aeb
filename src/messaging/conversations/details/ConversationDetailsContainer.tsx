/*
 * Loads one conversation and shows its details, with the actions that its type and the user's
 * rights allow. The container does the loading, and Details is mounted only once there is a
 * conversation, so its hooks and handlers can rely on one. Type, edit rights and the permission to
 * create work orders decide about the add button, the options menu and the callbacks given to the
 * view. Navigation goes through one push helper on this screen's stack, while member actions come
 * from useMemberActions.
 */
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { IConversationType } from "#/data/schema.generated";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { makeButton } from "#/layouts/buttons";
import { getConversation, getConversationEdit, getConversationMemberList } from "#/layouts/conversations";
import type { PropsOf } from "#/layouts/screens";
import { getTeamDetails } from "#/layouts/teams";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { ConversationDetailsView } from "#/messaging/conversations/details/ConversationDetailsView";
import {
  type ConversationDetails,
  useConversationDetailsQuery,
} from "#/messaging/conversations/details/useConversationDetailsQuery";
import { ConversationAddMembersSheetContainer } from "#/messaging/conversations/members/ConversationAddMembersSheetContainer";
import { useMemberActions } from "#/messaging/conversations/members/useMemberActions";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout, ComponentProps } from "#/platform/navigation/types";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { DetailsOptions } from "#/ui/entities/DetailsOptions";
import { useBooleanState } from "#/ui/hooks/useBooleanState";
import { ProvideDynamicNavigationButton } from "#/ui/navigation/ProvideDynamicNavigationButton";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = PropsOf<"screens.conversation.details">;

/**
 * Asks for a small number of entries only; the full list of members has a screen of its own,
 * reached through onSeeAllMembers.
 */
export function ConversationDetailsContainer({ componentId, conversationId }: Props) {
  // What remains besides data goes to the query handler through the spread, so the handler sees
  // the state of this same query.
  const { data, ...query } = useConversationDetailsQuery({
    id: conversationId,
    limit: ZL_PAGINATION_LIMIT.TINY,
  });
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() => data?.conversation && <Details componentId={componentId} conversation={data.conversation} />}
    </StandardQueryHandlerContainer>
  );
}

interface DetailsProps extends ComponentProps {
  conversation: ConversationDetails;
}

/**
 * A component of its own because hooks can't be called conditionally: here the conversation is
 * certain to exist when they run.
 */
function Details({ componentId, conversation }: DetailsProps) {
  const { t } = useTranslation();
  const { team: teamLabel, workOrder: workOrderLabel } = useEntityLabels();
  const { user } = useAuthUserRole();
  // Undefined when there are no work order permissions, which counts as not allowed.
  const canCreateWorkOrder = useOrganizationPermissions().workOrders?.create;
  const {
    id: conversationId,
    type,
    team,
    displayName,
    thumbnailImages,
    canEditInformation,
    canEditUsers,
  } = conversation;
  // Both actions are bound to this screen and conversation; the view needs to supply just the
  // member's id.
  const { leave, showMemberActions } = useMemberActions(componentId, conversationId);
  const [isAdding, startAdding, stopAdding] = useBooleanState();

  // The void drops the promise, so handlers built on it return nothing to the buttons that call
  // them.
  const push = (layout: ComponentLayout) => void navigation.push(componentId, layout);
  // Hands over the shown name and pictures so that the edit screen has values to start from.
  const goToEdit = () =>
    push(getConversationEdit({ conversationId, name: displayName, img: thumbnailImages }));
  // Does nothing for a conversation without a team, which allows it to be passed to the view
  // unconditionally.
  const goToTeam = () => team && push(getTeamDetails(team.id));
  // Governs both adding members and leaving. Teams and direct conversations get neither, even
  // where canEditUsers is true.
  const managesMembers = type === IConversationType.Group && canEditUsers;
  const isTeam = type === IConversationType.Team;

  // Leaving happens only from the destructive button; cancel has no handler and just closes the
  // alert.
  const askToLeave = () =>
    showAlert(t("titles.confirm"), t("conversations::group.confirmLeave"), [
      { text: t("actions.cancel"), style: "cancel" },
      { text: t("conversations::group.leaveGroup"), style: "destructive", onPress: leave },
    ]);

  // Entries that don't apply become falsy values and stay in the array. A team conversation whose
  // information can't be edited, seen by someone who may create work orders, offers two: the
  // team's profile and a new work order.
  const options = [
    canEditInformation && { text: t("conversations::actions.editGroupInfo"), onPress: goToEdit },
    managesMembers && {
      text: t("conversations::group.leaveGroup"),
      isDestructive: true,
      onPress: askToLeave,
    },
    isTeam && { text: t("conversations::actions.viewTeamProfile", { team: teamLabel }), onPress: goToTeam },
    isTeam &&
      canCreateWorkOrder && {
        text: t("conversations::actions.createWorkOrder", { team: teamLabel, workOrder: workOrderLabel }),
        // The type alone doesn't prove to the compiler that team is set, hence the second check.
        // The team becomes the new work order's assignee, marked with its __typename, and onDone
        // receives this screen's id.
        onPress: () =>
          team &&
          push(
            getCreateWorkOrder({
              defaultData: { assignees: [{ ...team, __typename: "Team" }] },
              onDone: componentId,
            }),
          ),
      },
  ];

  // Direct conversations show no options menu. The view gets an edit callback only without a team,
  // whereas the menu offers editing whenever canEditInformation is true. The sheet for adding
  // members stays rendered and is opened and closed through show.
  return (
    <ProvideDynamicNavigationButton
      componentId={componentId}
      id="AddMembers"
      makeButton={(id) => makeButton(id, { text: t("conversations::actions.addMembers") })}
      show={managesMembers}
      onPress={startAdding}
    >
      <DetailsOptions
        componentId={componentId}
        options={options}
        showsOptions={type !== IConversationType.Dm}
      />
      <ConversationDetailsView
        conversation={conversation}
        userId={user?.id}
        onGoToConversation={(id) => push(getConversation(id))}
        onSeeAllMembers={() => push(getConversationMemberList({ conversationId }))}
        onGoToTeam={goToTeam}
        onGoToEdit={canEditInformation && !team ? goToEdit : undefined}
        onPickMember={(id) => showMemberActions(conversation, id)}
      />
      <ConversationAddMembersSheetContainer
        show={isAdding}
        conversationId={conversationId}
        parentId={componentId}
        onClose={stopAdding}
      />
    </ProvideDynamicNavigationButton>
  );
}
