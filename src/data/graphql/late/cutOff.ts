import { getWhereabouts, nameInOrganization } from "#/data/graphql/whereabouts";
import { store } from "#/data/store/store";
import { forgetUnanswered, noteUnanswered } from "#/data/store/unanswered";
import { waitUntilActive } from "#/platform/device/appState";
import { getUuid } from "#/platform/runtime/getUuid";
import { waitForFrame } from "#/platform/runtime/waitForFrame";

/** Notes on the device where something is being saved, until the person can see how it went. */
export async function noteUntilAnswered<Run extends { success: boolean } | void>(
  answer: Promise<Run>,
): Promise<Run> {
  const id = getUuid();
  store.dispatch(noteUnanswered({ id, place: getWhereabouts() }));
  const run = await answer;
  const forget = () => store.dispatch(forgetUnanswered([id]));
  // The app may end before a failure or a question is seen. A page that is left fails its requests first.
  if (run && run.success) forget();
  else void waitUntilActive().then(waitForFrame).then(waitUntilActive).then(forget);
  return run;
}

/** The places of which the person was never told how it went. Each is given once. */
export function takeCutOff(): (string | undefined)[] {
  const cutOff = Object.entries(store.getState().unanswered).filter(([, { isCutOff }]) => isCutOff);
  if (cutOff.length > 0) store.dispatch(forgetUnanswered(cutOff.map(([id]) => id)));
  return cutOff.map(([, place]) => nameInOrganization(place));
}
