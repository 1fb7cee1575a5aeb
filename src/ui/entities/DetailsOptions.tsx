import { makeMoreOptionsButton } from "#/layouts/buttons";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import {
  type DynamicButtonProps,
  ProvideDynamicNavigationButton,
} from "#/ui/navigation/ProvideDynamicNavigationButton";
import { getOfferedActions, type MaybeAction, useActions } from "#/ui/sheets/useActions";

export interface DetailsOptionsProps {
  componentId: string;
  /** Of the buttons, in a top bar of another colour than the usual. */
  color?: string;
  /** What is done most often stands in the bar itself. */
  button?: Omit<DynamicButtonProps, "componentId" | "children">;
  /** Behind the three dots, which show only where there is one. */
  options: readonly MaybeAction[];
  moreButtonId?: string;
  /** Decides about the three dots in their place. */
  showsOptions?: boolean;
  optionsTitle?: string;
}

/** The top bar of an entity's details. */
export function DetailsOptions({
  componentId,
  color,
  button,
  options,
  moreButtonId = "SeeMoreOptions",
  showsOptions,
  optionsTitle,
}: DetailsOptionsProps) {
  const showActions = useActions();
  const buttons = <DynamicNavigationButtons componentId={componentId} />;
  return (
    <ProvideDynamicNavigationButton
      componentId={componentId}
      id={moreButtonId}
      makeButton={(id) => makeMoreOptionsButton(id, color)}
      show={showsOptions ?? getOfferedActions(options).length > 0}
      onPress={() => showActions(options, optionsTitle)}
    >
      {button ? (
        <ProvideDynamicNavigationButton componentId={componentId} {...button}>
          {buttons}
        </ProvideDynamicNavigationButton>
      ) : (
        buttons
      )}
    </ProvideDynamicNavigationButton>
  );
}
