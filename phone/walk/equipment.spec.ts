import { signIn, test } from "../fixture";
import type { Phone } from "../played/Phone";

async function scan(phone: Phone, data: string): Promise<void> {
  await phone.tap("Scan Code");
  await phone.see("Scan any QR or barcode with your camera.");
  const read = { type: "qr", data, bounds: { origin: { x: 200, y: 400 }, size: { width: 10, height: 10 } } };
  // A code counts once it has been held still.
  await phone.fire("Camera", "onBarcodeScanned", read);
  await phone.skip(600);
  await phone.fire("Camera", "onBarcodeScanned", read);
}

test("assets and locations: lists, details and forms", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Assets", { role: "tab" });
  await phone.tap("2 Sub Assets");
  await phone.tap("Create Sub Asset");
  await phone.type("Enter Name", "Belt");
  await phone.tap("Create");
  await phone.see("3 Sub Assets");
  await phone.tap("Gearbox 1");
  await phone.see("Serial number");
  await phone.tap("Edit");
  await phone.tap("Asset Types");
  await phone.tap("Motor");
  await phone.tap("Done");
  await phone.tap("Update");
  await phone.see("Last Update");
  await phone.back();
  await phone.back();

  await phone.tap("LOCATIONS");
  await phone.tap("Harbour Plant");
  await phone.tap("Address");
  await phone.tap("Open in Google Maps");
  await phone.tap("Edit");
  await phone.see("Key box");
});

test("a scanned code that nothing carries goes to an existing asset", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Assets", { role: "tab" });
  await scan(phone, "NEW-1");
  await phone.tap("Attach code to existing Asset");
  await phone.tap("Dishwasher");
  await phone.tap("Attach");
  await phone.see("Barcode attached successfully!");
});

test("a parent is scanned: never the asset itself, and a new one leaves the first draft alone", async ({
  phone,
  service,
}) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Assets", { role: "tab" });
  await phone.tap("Dishwasher");
  await phone.tap("Edit");
  await phone.tap("Parent Asset");
  await scan(phone, "TW-1011");
  await phone.tap("Assign Asset");
  await phone.see("Can’t assign “Dishwasher” as its own parent.");
  await phone.tap("OK");
  for (let screen = 0; screen < 3; screen++) await phone.back();

  await phone.tap("Create");
  await phone.type(0, "Rinse Arm");
  await phone.tap("Parent Asset");
  await scan(phone, "NEW-2");
  await phone.tap("New Asset from code");
  await phone.see("NEW-2");
  await phone.type(0, "Glass Washer");
  await phone.tap("Create");
  await phone.see("Glass Washer");
  await phone.seeNo("NEW-2");
  await phone.tap("Create");
  await phone.see("Last Update");
  await phone.see("Rinse Arm");
});
