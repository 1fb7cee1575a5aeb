import { getCurrentRootHandlerName } from "#/layouts/roots";
import { onChangedInOtherTab, restartTab } from "#/platform/device/otherTabs";

/** Compares two stored user records, given as texts. One that can't be read belongs to nobody. */
function isSamePerson(before: string | null, now: string | null): boolean {
  const [first, second] = [before, now].map((text): unknown => {
    try {
      return JSON.parse(text ?? "null")?.user?.id;
    } catch {
      return undefined;
    }
  });
  return first === second;
}

/**
 * All tabs of a browser share one session. When another one signs its person out, this one must not go on under the
 * name of whoever signs in next.
 */
export const followOtherTabs = (): void =>
  onChangedInOtherTab("authUser", (before, now) => {
    if (getCurrentRootHandlerName() !== "AUTH" && !isSamePerson(before, now)) restartTab();
  });
