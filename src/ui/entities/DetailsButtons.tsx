import { makeGoToEditButton, makeMoreOptionsButton } from "#/layouts/buttons";
import type { ComponentLayout } from "#/platform/navigation/types";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideDynamicNavigationButton } from "#/ui/navigation/ProvideDynamicNavigationButton";
import { getOfferedActions, type MaybeAction, useActions } from "#/ui/sheets/useActions";

interface Props {
  componentId: string;
  editButtonId: string;
  moreButtonId?: string;
  canEdit: boolean | null | undefined;
  getEditLayout: () => ComponentLayout;
  /** Behind the three dots, which show only where there is one. */
  options: readonly MaybeAction[];
  /** Decides about the three dots in their place. */
  showsOptions?: boolean;
  optionsTitle?: string;
}

/** The top bar of an entity's details: "Edit" and its options. */
export function DetailsButtons({
  componentId,
  editButtonId,
  moreButtonId = "SeeMoreOptions",
  canEdit,
  getEditLayout,
  options,
  showsOptions,
  optionsTitle,
}: Props) {
  const showActions = useActions();
  return (
    <ProvideDynamicNavigationButton
      componentId={componentId}
      id={moreButtonId}
      makeButton={makeMoreOptionsButton}
      show={showsOptions ?? getOfferedActions(options).length > 0}
      onPress={() => showActions(options, optionsTitle)}
    >
      <ProvideDynamicNavigationButton
        componentId={componentId}
        id={editButtonId}
        makeButton={makeGoToEditButton}
        show={!!canEdit}
        getLayout={getEditLayout}
      >
        <DynamicNavigationButtons componentId={componentId} />
      </ProvideDynamicNavigationButton>
    </ProvideDynamicNavigationButton>
  );
}
