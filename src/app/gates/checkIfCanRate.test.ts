import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { checkIfCanRate } from "#/app/gates/checkIfCanRate";
import { getReviewInformation, setReviewInformation } from "#/data/storage/appValues";
import { switchToEphemeralStorage } from "#/data/storage/backend";
import { SupportChat } from "#/outside/SupportChat";
import type { AlertButton } from "#/platform/controls/showAlert";

type ShowAlert = (title: string, text: string, buttons: AlertButton[]) => void;

const showAlert = vi.hoisted(() => vi.fn<ShowAlert>());
const openAddress = vi.hoisted(() => vi.fn<(address: string) => Promise<boolean>>(async () => true));
vi.mock("#/platform/controls/showAlert", () => ({ showAlert }));
vi.mock("#/platform/links/openAddress", () => ({ openAddress }));

switchToEphemeralStorage();
SupportChat.connect((mail) => openAddress(mail));

const HALF_HOUR = 30 * 60 * 1000;

beforeEach(async () => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  await setReviewInformation(null);
});

afterEach(() => vi.useRealTimers());

async function open(times: number) {
  for (let time = 0; time < times; time += 1) {
    vi.setSystemTime(Date.now() + HALF_HOUR);
    // Start-up and the return to the foreground may ask at the same time.
    await Promise.all([checkIfCanRate(), checkIfCanRate()]);
  }
}

async function answer(...texts: string[]) {
  for (const text of texts) {
    showAlert.mock.lastCall?.[2].find((button) => button.text === text)?.onPress?.();
    await vi.runAllTimersAsync();
  }
  showAlert.mockClear();
}

const isAsked = () => showAlert.mock.lastCall?.[0] === "How do you like Zelmorant so far?";

test("asks at the seventh opening, and counts openings half an hour apart", async () => {
  await open(6);
  vi.setSystemTime(Date.now() + HALF_HOUR - 1);
  await checkIfCanRate();
  expect(isAsked()).toBe(false);
  await open(1);
  expect(isAsked()).toBe(true);
  await answer("It's Ok", "Maybe Later");
});

test.for([
  {
    answers: ["Love it!", "Sure!"],
    opens: "https://play.google.com/store/apps/details?id=com.pellam.zelmorant",
  },
  { answers: ["It's Ok", "Sure!"], opens: "mailto:" },
])("never asks again after $answers", async ({ answers, opens }) => {
  await open(7);
  await answer(...answers);
  expect(openAddress).toHaveBeenCalledExactlyOnceWith(expect.stringContaining(opens));
  await open(10);
  expect(isAsked()).toBe(false);
  expect(await getReviewInformation()).toMatchObject({ appOpenCount: 17 });
});

test("asks once more after the first 'Maybe Later'", async () => {
  await open(7);
  await answer("Love it!", "Maybe Later");
  await open(4);
  expect(isAsked()).toBe(false);
  await open(1);
  expect(isAsked()).toBe(true);
  await answer("It's Ok", "Maybe Later");
  await open(10);
  expect(isAsked()).toBe(false);
});
