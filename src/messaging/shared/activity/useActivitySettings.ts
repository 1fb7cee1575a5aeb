import { useLocalSettingsState } from "#/data/store/localSettings";

/** What the organization's stream and those of people show, and the switches for it. */
export function useActivitySettings() {
  const { settings, updateSettings } = useLocalSettingsState();
  const { activityStreamShowComments: showComments, activityStreamShowAllUpdates: showAllUpdates } = settings;
  return {
    showComments,
    showAllUpdates,
    onToggleComments: () => updateSettings({ activityStreamShowComments: !showComments }),
    onToggleAllUpdates: () => updateSettings({ activityStreamShowAllUpdates: !showAllUpdates }),
  };
}
