import { writeFileSync } from "node:fs";
import { expect } from "@playwright/test";
import { getSession, getStateKey, test as base, type Service } from "../e2e/fixture";
import { Phone } from "./played/Phone";

/** In each journey's folder of results: the names of the screens that it drew, one a line. */
export const DRAWN_SCREENS = "drawnScreens.txt";

/** Starts the app as the person, without the sign-in screens. `state` is what they have left in the store. */
export async function signIn(
  phone: Phone,
  service: Service,
  credential: string,
  state?: string,
): Promise<void> {
  const { token, user } = await getSession(service, credential);
  if (state) phone.device.storage.set(getStateKey(user.id), state);
  phone.device.storage.set("authToken", token.key);
  phone.start();
}

/** Each journey has a new phone, with the app installed and not yet started. */
export const test = base.extend<{ phone: Phone }>({
  phone: async ({ service }, provide, testInfo) => {
    const phone = new Phone(service.url);
    await provide(phone);
    phone.stop();
    writeFileSync(testInfo.outputPath(DRAWN_SCREENS), [...phone.device.drawnScreens].join("\n"));
    expect([...phone.device.faults], "What went wrong on the phone").toEqual([]);
  },
});

export { expect };
