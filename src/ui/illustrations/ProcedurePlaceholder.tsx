import type { IconProps } from "#/theme/icons/Icon";
import { ProcedureLibraryIcon } from "#/ui/icons/ProcedureLibraryIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";

export const ProcedurePlaceholder = (props: IconProps) => (
  <Placeholder icon={ProcedureLibraryIcon} {...props} />
);
