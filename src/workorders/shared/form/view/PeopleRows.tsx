/*
 * Shows who requested the work order and who is assigned to it. What a user may not change is
 * still shown to them if it is filled in, only without a press; if it is empty, the row is left
 * out. Picking happens in the parent, through the two callbacks.
 */
import type { Assignee } from "#/data/pickedEntities";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { AssigneesSectionRow } from "#/ui/rows/AssigneesSectionRow";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";
import { canListAssignees } from "#/workorders/shared/form/canListAssignees";
import type { RowProps } from "#/workorders/shared/form/view/rowProps";

export interface PeopleRowsProps {
  canSelectRequester?: boolean;
  onGoToRequesterPick?: () => void;
  onGoToAssigneePick: () => void;
}

export function PeopleRows({
  values,
  defaultForm,
  errors,
  canSelectRequester,
  onChange,
  onGoToRequesterPick,
  onGoToAssigneePick,
}: PeopleRowsProps & RowProps) {
  const { t } = useTranslation();
  const { user } = useAuthUserRole();
  const canList = canListAssignees(useOrganizationPermissions());
  const { requester } = values;
  // The type is compared as well as the id, because a team can have the same number as a user:
  // team 5 is not user 5.
  const isMe = ({ __typename, id }: Assignee) => __typename === "User" && id === user?.id;
  // Moves the signed-in user to the front. The sort works on a copy, so the draft's own array
  // stays as it is, and it is stable, so the others keep their order: Ann, Bob, me becomes me,
  // Ann, Bob.
  const assignees = (values.assignees ?? []).toSorted((a, b) => Number(isMe(b)) - Number(isMe(a)));

  // The requester can only be reset when the defaults have none, that is, when the one shown was
  // added in this draft.
  return (
    <>
      {(canSelectRequester || requester) && onGoToRequesterPick && (
        <ResettableSectionRow
          label={t("componentLabels.requestedBy")}
          content={requester ? getFullName(requester) : t("actions.choose")}
          hasValue={!!requester}
          errorText={errors.requester}
          onPress={canSelectRequester ? onGoToRequesterPick : undefined}
          onReset={defaultForm.requester ? undefined : () => onChange({ requester: null })}
        />
      )}
      {(canList || assignees.length > 0) && (
        <AssigneesSectionRow
          label={t("componentLabels.assignTo")}
          assignees={assignees}
          errorText={errors.assignees}
          onPress={canList ? onGoToAssigneePick : undefined}
        />
      )}
    </>
  );
}
