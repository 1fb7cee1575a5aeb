import { ask } from "../../e2e/support/service";
import { signIn, test } from "../fixture";
import { getIds, signInToMore, tap, visit } from "../steps";

test("the inventory, a part with its history and code, restocking, and the form", async ({
  phone,
  service,
}) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("More", { role: "tab" });
  await phone.tap("Parts Inventory");
  await phone.tap("Ball Bearing 6204");
  await phone.tap("Restock");
  await phone.type("Quantity", "5");
  await phone.tap("Done");
  await phone.see("7 units");
  await phone.tap("P-4001");
  await phone.tap("Close");
  await phone.tap("USAGE HISTORY");
  await phone.see(/added/);
  await phone.tap("DETAILS");

  await phone.tap("More", { role: "button" });
  await phone.tap("Edit Part");
  await phone.tap("Part Types");
  await phone.tap("Seal");
  await phone.tap("Done");
  await phone.tap("QR/Bar code");
  await phone.tap("Generate Code");
  await phone.seeNo("Scan Code");
  await phone.tap("Update");
  await phone.see("Current Quantity");
  await phone.tap("Part Types");
  await phone.see("Seal");
});

test("a new part, and one that many assets use", async ({ phone, service }) => {
  const [partId] = await getIds(service, "parts", "V-Belt");
  await ask(service, "mutation ($input: EditPartInput!) { editPart(input: $input) { success } }", {
    input: { partId, part: { assetIds: await getIds(service, "assets2") } },
  });
  await signInToMore(phone, service, "Parts Inventory");
  await visit(phone, "Create", "Enter Part Name");
  await tap(phone, "V-Belt B68", "See All");
  await phone.seeNo("Current Quantity");
  await phone.see("Boiler 2");
});
