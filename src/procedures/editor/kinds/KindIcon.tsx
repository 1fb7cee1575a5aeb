import { Path } from "react-native-svg";
import { IFormRowType } from "#/data/schema.generated";
import { Colors } from "#/theme/Colors";
import { Icon } from "#/theme/icons/Icon";

const drawings: Partial<Record<IFormRowType, string>> = {
  [IFormRowType.Check]: "M4 4h16v16H4zM8 12l3 3 5-6",
  [IFormRowType.Text]: "M5 7V5h14v2M12 5v14M9 19h6",
  [IFormRowType.Number]: "M10 4 8 20M16 4l-2 16M5 9h15M4 15h15",
  [IFormRowType.NumberAmount]: "M3 6h18v12H3zM12 9.5a2.5 2.5 0 1 0 .01 0M6.5 12h.01M17.5 12h.01",
  [IFormRowType.Checklist]: "m3 7 2 2 3-4M12 7h9M3 17l2 2 3-4M12 17h9",
  [IFormRowType.Radio]: "M12 3a9 9 0 1 0 .01 0M12 9a3 3 0 1 0 .01 0",
  [IFormRowType.RadioStandardTest]: "M11 4a7 7 0 1 0 .01 0M16 16l5 5M8 11l2 2 4-4",
  [IFormRowType.RadioYesnona]: "m2 12 3 3 5-6M15 9l6 6M21 9l-6 6",
  [IFormRowType.File]: "M3 5h18v14H3zM3 16l5-5 5 5 3-3 5 4M16 9h.01",
  [IFormRowType.FileSignature]: "M3 20h18M4 15c3-1 6-11 4-11S6 16 9 16s3-5 4-5 0 4 2 4 3-2 5-2",
  [IFormRowType.Date]: "M4 6h16v14H4zM4 11h16M8 3v4M16 3v4",
  [IFormRowType.Meter]: "M5 19a9 9 0 1 1 14 0zM12 14l4-5",
};

export const KindIcon = ({ type }: { type: IFormRowType }) => (
  <Icon fill={Colors.iconEmphasis}>
    <Path d={drawings[type]} />
  </Icon>
);
