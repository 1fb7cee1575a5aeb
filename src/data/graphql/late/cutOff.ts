import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { peekAuthUser } from "#/data/storage/sessionValues";
import { store } from "#/data/store/store";
import { forgetUnanswered, noteUnanswered, type Place } from "#/data/store/unanswered";
import { waitUntilActive } from "#/platform/device/appState";
import { getShownScreen } from "#/platform/navigation/navigation";
import { getUuid } from "#/platform/runtime/getUuid";
import { waitForFrame } from "#/platform/runtime/waitForFrame";

const getPlace = (): Place => ({
  name: getShownScreen().name,
  organizationId: getCurrentOrganizationId(),
});

/** Each organization has its own work order #2. */
function describePlace({ name, organizationId }: Place): string | undefined {
  const organization =
    organizationId !== getCurrentOrganizationId() &&
    peekAuthUser()?.organizations?.find((joined) => joined.id === organizationId);
  return organization && name ? `${organization.name}, ${name}` : name;
}

/** Gives a function that puts the name of the present screen before a text, once the person has gone on to another. */
export function rememberScreen(): (text: string) => string {
  const { id } = getShownScreen();
  const place = getPlace();
  return (text) => {
    const name = id !== getShownScreen().id && describePlace(place);
    // After a sign-out there is no text, and nothing is told.
    return name && text ? `${name}: ${text}` : text;
  };
}

/** Notes on the device where something is being saved, until the person can see how it went. */
export async function noteUntilAnswered<Run extends { success: boolean } | void>(
  answer: Promise<Run>,
): Promise<Run> {
  const id = getUuid();
  store.dispatch(noteUnanswered({ id, place: getPlace() }));
  const run = await answer;
  const forget = () => store.dispatch(forgetUnanswered([id]));
  // The app may end before a failure or a question is seen. A page that is left fails its requests first.
  if (run && run.success) forget();
  else void waitUntilActive().then(waitForFrame).then(forget);
  return run;
}

/** The places of which the person was never told how it went. Each is given once. */
export function takeCutOff(): (string | undefined)[] {
  const cutOff = Object.entries(store.getState().unanswered).filter(([, { isCutOff }]) => isCutOff);
  if (cutOff.length > 0) store.dispatch(forgetUnanswered(cutOff.map(([id]) => id)));
  return cutOff.map(([, place]) => describePlace(place));
}
