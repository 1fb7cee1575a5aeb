import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

const drawn = (path: string) =>
  function Drawn(props: IconProps) {
    return (
      <Icon {...props}>
        <Path d={path} />
      </Icon>
    );
  };

export const ReorderIcon = drawn("M8 19V5M4 9l4-4 4 4M16 5v14M12 15l4 4 4-4");
export const DragHandleIcon = drawn("M5 8h14M5 12h14M5 16h14");
export const TrashIcon = drawn("M4 7h16M9 7V4h6v3M6 7l1 13h10l1-13M10 11v5M14 11v5");
export const PaperClipIcon = drawn("M17 8v8a5 5 0 0 1-10 0V6a3.3 3.3 0 0 1 6.6 0v9.5a1.6 1.6 0 0 1-3.2 0V8");
