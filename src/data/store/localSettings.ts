import { createAction } from "@reduxjs/toolkit";
import { useDispatch, useSelector } from "react-redux";
import { makeReducer, merge, on } from "#/data/store/makeReducer";

/** What the person chose to see on this device. */
interface LocalSettings {
  activityStreamShowComments: boolean;
  activityStreamShowAllUpdates: boolean;
  /** The More tab points to inviting people. */
  showMoreTabInviteEmphasis: boolean;
}

const updateLocalSettings = createAction<Partial<LocalSettings>>("LocalSettings/Update");

export const localSettings = makeReducer<LocalSettings>(
  {
    activityStreamShowComments: true,
    activityStreamShowAllUpdates: true,
    showMoreTabInviteEmphasis: false,
  },
  on(updateLocalSettings, merge),
);

export function useLocalSettingsState() {
  const dispatch = useDispatch();
  const settings = useSelector((state: { localSettings: LocalSettings }) => state.localSettings);
  return {
    settings,
    updateSettings: (changes: Partial<LocalSettings>) => void dispatch(updateLocalSettings(changes)),
  };
}
