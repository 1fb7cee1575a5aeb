import { StatusBar } from "react-native";
import { useOptions } from "#/platform/navigation/hooks";

interface Props {
  componentId: string;
}

export function StatusBarOfScreen({ componentId }: Props) {
  const { statusBar = {} } = useOptions(componentId);
  return (
    <StatusBar
      barStyle={statusBar.style === "dark" ? "dark-content" : "light-content"}
      backgroundColor={statusBar.backgroundColor}
      hidden={statusBar.visible === false}
      animated
    />
  );
}
