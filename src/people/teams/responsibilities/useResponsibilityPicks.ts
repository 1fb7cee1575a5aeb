/*
 * Keeps which assets or locations are picked for a team and saves them. `pickedValues` is worked
 * out on each render from `assigned` and the stored differences, and `compare` turns a list of
 * picks back into differences. Saving sends these differences and, on success, goes on to the next
 * step. The picker of children updates the same state and saves through the same path.
 */
import { useState } from "react";
import { saveInTurn } from "#/data/graphql/late/sendInTurn";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { NamedEntity } from "#/data/pickedEntities";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { TeamStepProps } from "#/layouts/props/people";
import { EditTeamResponsibilitiesDocument } from "#/people/teams/data/EditTeamResponsibilities.generated";
import {
  getResponsibilityVariables,
  type Responsibility,
} from "#/people/teams/responsibilities/responsibilities";
import { useNextTeamStep } from "#/people/teams/useNextTeamStep";
import type { ComponentProps } from "#/platform/navigation/types";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useTellFailure } from "#/ui/feedback/useTellFailure";
import { useSubmission } from "#/ui/hooks/useSubmission";

/** The assets or locations that are picked for a team. Saving them opens the next step. */
export function useResponsibilityPicks(
  props: TeamStepProps & ComponentProps,
  kind: Responsibility,
  assigned: readonly NamedEntity[],
) {
  const { t } = useTranslation();
  const words = { team: useEntityLabels().team.toLowerCase() };
  const editResponsibilities = saveInTurn(useZLMutation(EditTeamResponsibilitiesDocument));
  const { submit } = useSubmission({ locksScreen: true });
  const [banner, setBanner] = useState<BannerRecord | null>(null);
  const tellFailure = useTellFailure(setBanner);
  // Kept as differences from `assigned`, so that a late answer can change that without losing the picks.
  const [changes, setChanges] = useState<Record<"added" | "removed", NamedEntity[]>>({
    added: [],
    removed: [],
  });

  // With 1 and 2 assigned and 2 and 3 picked, `added` holds 3 and `removed` holds 1.
  const compare = (picked: readonly NamedEntity[]) => ({
    added: without(picked, assigned),
    removed: without(assigned, picked),
  });
  // With 1 and 2 assigned, 3 added and 1 removed, this gives 2 and 3. The added ones are filtered
  // again because a later `assigned` may already contain 3, which would then appear twice.
  const pickedValues = [...without(assigned, changes.removed), ...without(changes.added, assigned)];

  // Takes the picks as an argument, so that "Done" in the children's picker can save the list it
  // hands over without waiting for a state update.
  async function save(picked: readonly NamedEntity[]) {
    const { added, removed } = compare(picked);
    const variables = getResponsibilityVariables(props.teamId, kind, {
      add: toIds(added),
      remove: toIds(removed),
    });
    setBanner(BannerContainer.makeInfo(t("teams-form::savingResponsibilities", words)));
    await runSingleMutation(editResponsibilities({ variables }), {
      defaultError: t("teams-form::errors.responsibilities", words),
      onError: tellFailure,
      onSuccess: goOn,
    });
  }
  const onPickDone = (picked: readonly NamedEntity[]) => void submit(() => save(picked));

  // `goOn` and `save` need each other: the step hook gets `onDone`, which saves, and a successful
  // save calls `goOn`. This works because `save` runs only after this constant is assigned. "Done"
  // also shows when all assigned ones were unpicked, since that removal has to be saved too.
  const goOn: () => void = useNextTeamStep(props, {
    showsDone: pickedValues.length > 0 || assigned.length > 0,
    doneButtonId: "SubmitTeamResponsibilitiesPick",
    skipButtonId: "SkipTeamResponsibilitiesPick",
    onDone: () => onPickDone(pickedValues),
  });

  const onPick = (picked: NamedEntity[]) => setChanges(compare(picked));
  return {
    banner,
    pickedValues,
    onPick,
    /** For the picker of sub-assets or sub-locations, whose "Done" also saves. */
    childrenPicker: {
      pickedValues,
      backToComponentId: props.componentId,
      hideCreateButton: true,
      onPick: onPickDone,
      onUpdateParentState: onPick,
    },
  };
}

const toIds = (rows: readonly NamedEntity[]) => rows.map(({ id }) => id);

/**
 * Compares by id, so separate objects for the same entity count as equal. The order of `rows` is
 * kept.
 */
function without(rows: readonly NamedEntity[], others: readonly NamedEntity[]): NamedEntity[] {
  const ids = new Set(toIds(others));
  return rows.filter(({ id }) => !ids.has(id));
}
