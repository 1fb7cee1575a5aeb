import { ProcedureLibraryIcon } from "#/ui/icons/ProcedureLibraryIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";
import type { IconProps } from "#/theme/icons/Icon";

export const ProcedurePlaceholder = (props: IconProps) => (
  <Placeholder icon={ProcedureLibraryIcon} {...props} />
);
