import type { ReactNode } from "react";
import { useWindowDimensions } from "react-native";
import { isLargeDevice } from "#/platform/device/deviceClasses";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { LargeDeviceWrapper } from "#/ui/containers/LargeDeviceWrapper";
import { Spacer } from "#/ui/containers/Spacer";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";

interface Props {
  /** Stays at the top while the rest scrolls. */
  banner?: ReactNode;
  onRefetch?: () => Promise<unknown>;
  children: ReactNode;
}

/** The shaded, scrolling body of a screen of settings. */
export function SettingsPage({ banner, onRefetch, children }: Props) {
  const { width } = useWindowDimensions();
  return (
    <>
      {banner}
      <FormScrollView
        backgroundColor="backgroundShade"
        withLargeDeviceWrapper={isLargeDevice(width)}
        refreshControl={onRefetch && <AsyncRefreshControl onRefresh={onRefetch} />}
      >
        <LargeDeviceWrapper>
          <Spacer />
          {children}
        </LargeDeviceWrapper>
      </FormScrollView>
    </>
  );
}
