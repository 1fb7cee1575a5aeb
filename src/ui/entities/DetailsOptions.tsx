import { makeMoreOptionsButton } from "#/layouts/buttons";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import {
  type DynamicButtonProps,
  ProvideDynamicNavigationButton,
} from "#/ui/navigation/ProvideDynamicNavigationButton";
import { getOfferedActions, type MaybeAction, useActions } from "#/ui/sheets/useActions";

export interface DetailsOptionsProps {
  componentId: string;
  /** The colour of the buttons, for top bars in an unusual colour. */
  color?: string;
  /** A button in the bar itself, for what people do most often. */
  button?: Omit<DynamicButtonProps, "componentId" | "children">;
  /** What the three dots offer. */
  options: readonly MaybeAction[];
  moreButtonId?: string;
  /** Whether there are three dots. By default, if there are any options. */
  showsOptions?: boolean;
  optionsTitle?: string;
}

/** The top bar of an entity's details, with three dots that open its options. */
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
