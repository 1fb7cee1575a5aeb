import { expect } from "@playwright/test";
import { signIn, test } from "../fixture";

test("asks for the camera, and finds the part whose code is held into the square", async ({
  phone,
  service,
}) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("More", { role: "tab" });
  await phone.tap("Parts Inventory");
  phone.device.allowsCamera = false;
  await phone.tap(/Scan/);
  await phone.see("We need your permission to use your camera");
  phone.device.allowsCamera = true;
  await phone.tap("Try Again");

  await phone.holdUp("P-4000", 700);
  await phone.holdUp("Nothing");
  await phone.see("Couldn’t find the Part");
  await phone.back();
  await phone.seeNo("Couldn’t find the Part");
  await phone.holdUp("P-4001");
  await phone.tap("See Part Details");
  await phone.see("Current Quantity");
  await phone.see("Ball Bearing 6204");
  expect(phone.device.asked.filter(({ name, value }) => name === "vibrate" && value === 500)).toHaveLength(2);
});
