import { useRef } from "react";
import type { PickedTeam } from "#/data/pickedEntities";
import type { OverviewStatusSheetVariant } from "#/layouts/props/onboarding";
import { getOverviewStatusSheet } from "#/layouts/viewers";
import { useOnAppear } from "#/overview/page/useOnAppear";
import { navigation } from "#/platform/navigation/navigation";

export type OpenStatusSheet = (variant: OverviewStatusSheetVariant) => void;

/** Opens the list behind a figure or card. One that was left for a work order or request opens again on the way back. */
export function useStatusSheet(componentId: string, selectedTeam: PickedTeam | undefined): OpenStatusSheet {
  const remembered = useRef<OverviewStatusSheetVariant>(undefined);

  const open: OpenStatusSheet = (variant) =>
    void navigation.showModal(
      getOverviewStatusSheet({
        prevComponentId: componentId,
        variant,
        ...(variant === "selectedTeam" && { selectedTeam }),
        onSetPreviousSheetVariant: (left) => {
          remembered.current = left;
        },
      }),
    );

  useOnAppear(componentId, () => {
    if (remembered.current) open(remembered.current);
    remembered.current = undefined;
  });

  return open;
}
