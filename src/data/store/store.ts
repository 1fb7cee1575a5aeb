import { combineReducers, configureStore, createAction, Tuple } from "@reduxjs/toolkit";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { getAuthUser } from "#/data/storage/sessionValues";
import { assetForm } from "#/data/store/assetForm";
import { contextCache } from "#/data/store/contextCache";
import { withoutSettledDrafts } from "#/data/store/createFormSlice";
import { formTemplateForm } from "#/data/store/formTemplateForm";
import { inviteForm } from "#/data/store/inviteForm";
import { localSettings } from "#/data/store/localSettings";
import { messageInput } from "#/data/store/messageInput";
import { meterForm } from "#/data/store/meterForm";
import { meterReadingForm } from "#/data/store/meterReadingForm";
import { meterTriggerForm } from "#/data/store/meterTriggerForm";
import { offlineData } from "#/data/store/offlineData";
import { offlineSettings } from "#/data/store/offlineSettings";
import { keepSyncDataOnly, offlineSyncing } from "#/data/store/offlineSyncing";
import { onboarding } from "#/data/store/onboarding";
import { otherForm } from "#/data/store/otherForm";
import { partForm } from "#/data/store/partForm";
import { resumeInterruptedMessages, pendingMessages, pendingMessagesV2 } from "#/data/store/pendingMessages";
import { removedMessages } from "#/data/store/removedMessages";
import { settings } from "#/data/store/settings";
import { stopwatch } from "#/data/store/stopwatch";
import {
  isUnread,
  readState,
  removeState,
  serializeState,
  takeOverSharedState,
  writeState,
} from "#/data/store/storedState";
import { toast } from "#/data/store/toast";
import { markCutOff, unanswered } from "#/data/store/unanswered";
import { workOrderExpenditureForm } from "#/data/store/workOrderExpenditureForm";
import { workOrderForm } from "#/data/store/workOrderForm";
import { workOrderList } from "#/data/store/workOrderList";
import { workOrderTimeForm } from "#/data/store/workOrderTimeForm";
import { workRequestForm } from "#/data/store/workRequestForm";
import { addAppStateListener } from "#/platform/device/appState";
import { onlyTab } from "#/platform/device/onlyTab";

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
  removedMessages,
  settings,
  stopwatch,
  toast,
  unanswered,
  workOrderExpenditureForm: workOrderExpenditureForm.reducer,
  workOrderForm: workOrderForm.reducer,
  workOrderList,
  workOrderTimeForm: workOrderTimeForm.reducer,
  workRequestForm: workRequestForm.reducer,
});

type State = ReturnType<typeof slices>;

/** Puts these slices in the place of what the store holds. */
export const replaceSlices = createAction<Partial<State>>("Store/ReplaceSlices");

const reducer: typeof slices = (state, action) =>
  replaceSlices.match(action) ? { ...slices(state, action), ...action.payload } : slices(state, action);

/** What outlives a single screen. */
export const store = configureStore({
  reducer,
  // Actions carry functions, and nothing here changes state in place.
  middleware: () => new Tuple(),
});

const firstState = store.getState();

function restore(stored: Record<string, unknown>): State {
  const state = { ...firstState };
  // Fields that are new in this version keep their first value.
  for (const [name, first] of Object.entries(firstState))
    Object.assign(state, { [name]: { ...first, ...Object(stored[name]) } });
  return {
    ...state,
    pendingMessagesV2: resumeInterruptedMessages(state.pendingMessagesV2),
    offlineSyncing: keepSyncDataOnly(state.offlineSyncing),
    unanswered: markCutOff(state.unanswered),
  };
}

/** All but `settings` and `offlineData` outlives the process. */
const serialize = ({ settings: _settings, offlineData: _offlineData, ...state }: State): string =>
  serializeState({
    ...withoutSettledDrafts(state),
    offlineSyncing: keepSyncDataOnly(state.offlineSyncing),
  });

let personId: number | null = null;
const getPersonId = () => personId;
let isRestored = false;
let written = "";
let writing: Promise<boolean> | undefined;

async function writeChanges(): Promise<boolean> {
  // What changes in one go is written together.
  await Promise.resolve();
  try {
    for (let userId = getPersonId(); userId !== null; userId = getPersonId()) {
      const text = serialize(store.getState());
      if (text === written) return true;
      const isWritten = await writeState(userId, text);
      written = isWritten ? text : "";
      // The next change, or the return from the device's settings, tries it again.
      if (!isWritten) return false;
    }
    return true;
  } finally {
    writing = undefined;
  }
}

async function replace(userId: number | null): Promise<void> {
  await persistor.flush();
  personId = null;
  const state = userId === null ? restore({}) : await readState(userId, restore);
  isRestored = true;
  store.dispatch(replaceSlices(state));
  written = "";
  personId = userId;
}

async function restoreLastPerson(): Promise<void> {
  const userId = (await getAuthUser())?.user?.id;
  await takeOverSharedState(userId).catch((error) => void logErrorAndGetMessage(error, "Store::takeOver"));
  await replace(userId ?? null);
}

/** Keeps what the store holds on the device, under the id of the person whom it belongs to. */
export const persistor = {
  /** Whoever signed in last, until they sign out; then nobody, whose store isn't kept. */
  getPersonId,
  isRestored: () => isRestored,
  /** What the last run has left couldn't be read: the store lacks it, but the next run may find it. */
  isUnread: () => personId !== null && isUnread(personId),
  /** Resolves once the store holds what the last run has left. Screens aren't drawn before. */
  restored: onlyTab.then(restoreLastPerson),
  /** Gives the store to this person, with what they have left on the device, or to nobody. */
  async open(userId: number | null): Promise<void> {
    await persistor.restored;
    if (userId === null || userId !== personId) await replace(userId);
  },
  /** Resolves to whether the device holds all changes. It may have no room for them. */
  flush: (): Promise<boolean> => (writing ??= writeChanges()),
  /** Deletes what the device holds of the store, which is nobody's from here on. */
  async forget(): Promise<void> {
    await persistor.restored;
    const userId = personId;
    personId = null;
    await persistor.flush();
    if (userId !== null) await removeState(userId);
  },
};

store.subscribe(() => void persistor.flush());
addAppStateListener(() => void persistor.flush());
