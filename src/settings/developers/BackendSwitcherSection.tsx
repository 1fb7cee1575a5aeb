import { showAlert } from "#/platform/controls/showAlert";
import { backends, confirmBackendSwitch, getCurrentBackendIndex } from "#/settings/developers/backends";
import { SettingsSection } from "#/settings/layout/SettingsSection";
import { PartsInventoryIcon } from "#/ui/icons/entities";
import { ActionSectionRow } from "#/ui/rows/ActionSectionRow";
import { useActionSheet } from "#/ui/sheets/ActionSheetProvider";

export function BackendSwitcherSection() {
  const { showActionSheetWithOptions } = useActionSheet();

  function choose() {
    const current = getCurrentBackendIndex();
    showActionSheetWithOptions(
      {
        title: "Select a backend to switch to:",
        message: "(current in red)",
        options: [...backends.map(({ label }) => label), "Cancel"],
        cancelButtonIndex: backends.length,
        destructiveButtonIndex: current,
      },
      (index) => {
        const backend = backends[index];
        if (index === current) showAlert("This is already your current backend.");
        else if (backend) confirmBackendSwitch(backend);
      },
    );
  }

  return (
    <SettingsSection>
      <ActionSectionRow warning text="Backend Switcher" icon={PartsInventoryIcon} onPress={choose} />
    </SettingsSection>
  );
}
