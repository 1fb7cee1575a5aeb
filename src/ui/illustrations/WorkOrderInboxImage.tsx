import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";
import { Tray } from "#/ui/illustrations/Tray";

export const WorkOrderInboxImage = (props: IllustrationProps) => (
  <Illustration box={[180, 120]} {...props}>
    <Tray x={90} y={60} width={96} lower={Colors.accent} upper={Colors.accentTint} />
  </Illustration>
);
