import { makeGoToEditButton } from "#/layouts/buttons";
import type { ComponentLayout } from "#/platform/navigation/types";
import { DetailsOptions, type DetailsOptionsProps } from "#/ui/entities/DetailsOptions";

interface Props extends Omit<DetailsOptionsProps, "button"> {
  editButtonId: string;
  canEdit: boolean | null | undefined;
  getEditLayout: () => ComponentLayout;
}

/** The top bar of an entity's details, with "Edit" and the three dots. */
export const DetailsButtons = ({ editButtonId, canEdit, getEditLayout, ...props }: Props) => (
  <DetailsOptions
    {...props}
    button={{
      id: editButtonId,
      makeButton: (id) => makeGoToEditButton(id, props.color),
      show: !!canEdit,
      getLayout: getEditLayout,
    }}
  />
);
