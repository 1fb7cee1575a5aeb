import { TeamsIcon } from "#/ui/icons/TeamsIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";
import type { IconProps } from "#/theme/icons/Icon";

export const EmptyUsersOnboarding = (props: IconProps) => (
  <Placeholder icon={TeamsIcon} size={120} {...props} />
);
