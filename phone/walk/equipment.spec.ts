import { signIn, test } from "../fixture";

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
  await phone.tap("Scan Code");
  await phone.see("Scan any QR or barcode with your camera.");
  const read = {
    type: "qr",
    data: "NEW-1",
    bounds: { origin: { x: 200, y: 400 }, size: { width: 10, height: 10 } },
  };
  // A code counts once it has been held still.
  await phone.fire("Camera", "onBarcodeScanned", read);
  await phone.skip(600);
  await phone.fire("Camera", "onBarcodeScanned", read);
  await phone.tap("Attach code to existing Asset");
  await phone.tap("Dishwasher");
  await phone.tap("Attach");
  await phone.see("Barcode attached successfully!");
});
