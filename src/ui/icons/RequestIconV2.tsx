/*
 * Renders RequestIcon at size 16 unless the caller passes another size.
 */
import type { IconProps } from "#/theme/icons/Icon";
import { RequestIcon } from "#/ui/icons/RequestIcon";

export const RequestIconV2 = (props: IconProps) => <RequestIcon size={16} {...props} />;
