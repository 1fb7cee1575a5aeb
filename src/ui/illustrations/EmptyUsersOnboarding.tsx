import type { IconProps } from "#/theme/icons/Icon";
import { TeamsIcon } from "#/ui/icons/TeamsIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";

export const EmptyUsersOnboarding = (props: IconProps) => (
  <Placeholder icon={TeamsIcon} size={120} {...props} />
);
