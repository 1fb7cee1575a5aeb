import { combineReducers, configureStore, createAction, Tuple } from "@reduxjs/toolkit";
import {
  createMigrate,
  getStoredState,
  type PersistConfig,
  persistReducer,
  persistStore,
} from "redux-persist";
import autoMergeLevel2 from "redux-persist/es/stateReconciler/autoMergeLevel2";
import { assetForm } from "#/data/store/assetForm";
import { contextCache } from "#/data/store/contextCache";
import { formTemplateForm } from "#/data/store/formTemplateForm";
import { inviteForm } from "#/data/store/inviteForm";
import { localSettings } from "#/data/store/localSettings";
import { messageInput } from "#/data/store/messageInput";
import { meterForm } from "#/data/store/meterForm";
import { meterReadingForm } from "#/data/store/meterReadingForm";
import { meterTriggerForm } from "#/data/store/meterTriggerForm";
import { migrations } from "#/data/store/migrations";
import { offlineData } from "#/data/store/offlineData";
import { offlineSettings } from "#/data/store/offlineSettings";
import { keepSyncDataOnly, offlineSyncing } from "#/data/store/offlineSyncing";
import { onboarding } from "#/data/store/onboarding";
import { otherForm } from "#/data/store/otherForm";
import { partForm } from "#/data/store/partForm";
import { resumeInterruptedMessages, pendingMessages, pendingMessagesV2 } from "#/data/store/pendingMessages";
import { settings } from "#/data/store/settings";
import { stopwatch } from "#/data/store/stopwatch";
import { toast } from "#/data/store/toast";
import { workOrderExpenditureForm } from "#/data/store/workOrderExpenditureForm";
import { workOrderForm } from "#/data/store/workOrderForm";
import { workOrderList } from "#/data/store/workOrderList";
import { workOrderTimeForm } from "#/data/store/workOrderTimeForm";
import { workRequestForm } from "#/data/store/workRequestForm";
import { keyValueStore } from "#/platform/storage/keyValueStore";

const slices = combineReducers({
  assetForm: assetForm.reducer,
  contextCache,
  formTemplateForm: formTemplateForm.reducer,
  inviteForm,
  localSettings,
  messageInput,
  meterForm: meterForm.reducer,
  meterReadingForm: meterReadingForm.reducer,
  meterTriggerForm: meterTriggerForm.reducer,
  offlineData,
  offlineSettings,
  offlineSyncing,
  onboarding,
  otherForm,
  partForm: partForm.reducer,
  pendingMessages,
  pendingMessagesV2,
  settings,
  stopwatch,
  toast,
  workOrderExpenditureForm: workOrderExpenditureForm.reducer,
  workOrderForm: workOrderForm.reducer,
  workOrderList,
  workOrderTimeForm: workOrderTimeForm.reducer,
  workRequestForm: workRequestForm.reducer,
});

export type StoredState = ReturnType<typeof slices>;

/** Puts whole slices back, as they were before a purge. */
export const restoreSlices = createAction<Partial<StoredState>>("Store/RestoreSlices");

const reducer: typeof slices = (state, action) =>
  restoreSlices.match(action) ? { ...slices(state, action), ...action.payload } : slices(state, action);

const persistence: PersistConfig<StoredState> = {
  key: "root",
  keyPrefix: "",
  version: 2,
  storage: keyValueStore,
  blacklist: ["settings", "offlineData"],
  transforms: [resumeInterruptedMessages, keepSyncDataOnly],
  migrate: createMigrate(migrations, { debug: false }),
  // Fields that are new in this version keep their first value.
  stateReconciler: autoMergeLevel2,
  // A slow device must not start over with an empty store and write that over the stored one.
  timeout: 0,
};

/** What outlives a single screen. All of it but `settings` and `offlineData` also outlives the process. */
export const store = configureStore({
  reducer: persistReducer(persistence, reducer),
  // Actions carry functions, and nothing here changes state in place.
  middleware: () => new Tuple(),
});

const persisted = persistStore(store);

const restored = new Promise<void>((resolve) => {
  persisted.subscribe(() => persisted.getState().bootstrapped && resolve());
});

export const persistor = {
  ...persisted,
  /** Resolves once the store holds what the last run has left. Screens aren't drawn before. */
  restored,
  /** What the device holds: in a browser another tab may have written it. */
  async read(): Promise<Partial<StoredState>> {
    await restored;
    await persisted.flush();
    return (await getStoredState(persistence)) ?? {};
  },
  /** Forgets everything, in the store and on the device. */
  async purge() {
    // What is still waiting to be written would otherwise be written after the removal.
    void persisted.flush();
    await persisted.purge();
  },
};
