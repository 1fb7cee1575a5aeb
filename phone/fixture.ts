import { writeFileSync } from "node:fs";
import { expect } from "@playwright/test";
import { getSession, test as base, type Service } from "../e2e/fixture";
import { Phone } from "./played/Phone";

/** In each journey's folder of results: the names of the screens that it drew, one a line. */
export const DRAWN_SCREENS = "drawnScreens.txt";

/** Starts the app as the person, without the sign-in screens. */
export async function signIn(phone: Phone, service: Service, credential: string): Promise<void> {
  const { token } = await getSession(service, credential);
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
