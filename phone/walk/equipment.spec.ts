import { signIn, test } from "../fixture";
import { tap, visit } from "../steps";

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
  await phone.holdUp("NEW-1");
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
  await phone.tap("Scan Code");
  await phone.holdUp("TW-1011");
  await phone.tap("Assign Asset");
  await phone.see("Can’t assign “Dishwasher” as its own parent.");
  await phone.tap("OK");
  for (let screen = 0; screen < 3; screen++) await phone.back();

  await phone.tap("Create");
  await phone.type(0, "Rinse Arm");
  await phone.tap("Parent Asset");
  await phone.tap("Scan Code");
  await phone.holdUp("NEW-2");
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

test("what belongs to an asset, and its pickers", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Assets", { role: "tab" });
  await phone.tap("Guest Lift");
  await visit(phone, "Lift Rides", "Lift Rides");
  await visit(phone, "Door Sensor", "Door Sensor");
  await visit(phone, "Electrical", "Electrical");
  await visit(phone, "Skyline Lifts", "Skyline Lifts");
  await visit(phone, "manual.pdf", "manual.pdf");
  await visit(phone, /tool-1/, "Close");
  await phone.tap("WORK ORDERS");
  await phone.see("Lift stops between the floors");

  await tap(phone, "Edit", "Criticality, B", "C", "Location", "Harbour Plant", "QR/Bar code");
  await phone.tap("Scan Code");
  await phone.holdUp("NEW-3");
  await phone.see("NEW-3");
  await phone.see("Criticality, C");
});

test("what belongs to a location", async ({ phone, service }) => {
  await service.control("equipment", { email: service.people.admin, assets: 1 });
  await signIn(phone, service, service.people.admin);
  await phone.tap("Assets", { role: "tab" });
  await tap(phone, "LOCATIONS", "Harbour Plant");
  await visit(phone, "Create Sub Location", "Enter Sub Location Name");
  await visit(phone, "See All", "Warehouse");
  await tap(phone, "Boiler House");
  await visit(phone, "Boiler Temperature", "Boiler Temperature");
  await phone.back();
  await phone.back();
  await phone.tap("Seaview Hotel");
  await visit(phone, "Door Sensor", "Door Sensor");
  await phone.back();
  await phone.tap("Yard");
  await visit(phone, "See All", "Valve 1");
});
