import { useRef, useState } from "react";
import type { MutationRun } from "#/data/graphql/runSingleMutation";
import { ITutorialId } from "#/data/schema.generated";
import type { ActionItem } from "#/onboarding/tutorials/OnboardingActionItem";
import { useCloseTutorial } from "#/onboarding/tutorials/useCloseTutorial";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useSubmission } from "#/ui/hooks/useSubmission";

export enum TutorialStepsNativeSuccessInstanceModal {
  AssetSkip = "ASSET_SKIP",
  LocationSkip = "LOCATION_SKIP",
  WorkOrderSkip = "WORK_ORDER_SKIP",
}

interface Options<Picks> {
  componentId: string;
  /** The modal's name in analytics. */
  name: string;
  skipStep: TutorialStepsNativeSuccessInstanceModal;
  send: (changes: Partial<Picks>) => Promise<MutationRun<unknown>>;
}

/**
 * Saves each pick at once, one after the other. Picks aren't put into the entity's edit draft, from which they would be
 * sent again later, over newer data.
 */
export function useSuccessModal<Picks extends object>({ componentId, name, skipStep, send }: Options<Picks>) {
  const closeTutorial = useCloseTutorial(ITutorialId.SuccessInstanceModal);
  const { submit } = useSubmission();
  const [unsaved, setUnsaved] = useState<Partial<Picks>>({});
  const lastSave = useRef<Promise<void>>(undefined);

  const track = (action: string) => Analytics.trackEvent(`OnboardingExperiment::${name}::Click`, { action });
  const close = () => navigation.dismissModal(componentId);

  async function saveAfter(former: Promise<void> | undefined, changes: Partial<Picks>) {
    await former;
    const run = await send(changes);
    if (run.success) setUnsaved((picks) => without(picks, changes));
  }

  function save(changes: Partial<Picks>) {
    setUnsaved((picks) => ({ ...picks, ...changes }));
    const saving = saveAfter(lastSave.current, changes).finally(() => {
      if (lastSave.current === saving) lastSave.current = undefined;
    });
    lastSave.current = saving;
  }

  async function dismiss(rows: readonly ActionItem[]) {
    track("dismissModal");
    // Whoever has picked something, though its answer hasn't come, skips nothing.
    if (!lastSave.current && !rows.some(({ isComplete }) => isComplete)) closeTutorial(skipStep);
    await close();
  }

  return {
    /** Picks that are being saved or couldn't be saved. The pickers open with them. */
    unsaved,
    save,
    track,
    close,
    /** Returns the `onPress` of a row that opens a screen. */
    goTo: (action: string, getLayout: () => ComponentLayout) => () => {
      track(action);
      void navigation.push(componentId, getLayout());
    },
    dismiss: (rows: readonly ActionItem[]) => void submit(() => dismiss(rows)),
  };
}

function without<Picks extends object>(picks: Partial<Picks>, saved: Partial<Picks>): Partial<Picks> {
  const rest = { ...picks };
  for (const field in saved) if (rest[field] === saved[field]) delete rest[field];
  return rest;
}
