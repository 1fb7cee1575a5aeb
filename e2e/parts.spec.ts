/*
 * Drives the parts inventory in a browser while the tests change the same data behind the app's
 * back through the service. Much of it breaks the connection at a chosen moment of a restock, a
 * creation or an edit, then compares the stock on screen with a total that only comes out if the
 * change was booked once. V-Belt starts with 14 units, and the restock totals are built on that
 * number. A failure has to be set up before the tap that sends the request, and each loseTrack is
 * followed by unrouteAll, so that the next attempt finds a working line.
 */
import { expect, test } from "./fixture";
import {
  buttonWith,
  checkbox,
  field,
  getAlert,
  getInBar,
  getInSheet,
  getRow,
  getSheet,
  getTop,
  heading,
  tab,
  text,
} from "./support/find";
import {
  answer,
  attachInSheet,
  chooseOption,
  closeAlert,
  goBack,
  openTab,
  PICTURE,
  press,
  pressInBar,
  see,
  signInToMore,
  signInToTab,
} from "./support/screen";
import { getStored } from "./support/connection";
import {
  ask,
  getSentInput,
  holdAnswer,
  holdRequest,
  loseAnswer,
  loseRequest,
  loseTrack,
  refuse,
  releaseAnswer,
} from "./support/service";

test("restocks a part, keeps the input over a refusal, and shows it in the history and the list", async ({
  page,
  service,
}) => {
  await signInToMore(page, service, /Parts Inventory/);
  // toContainText joins the text of neighbouring elements without a space, hence "unitsAt" and
  // ")For". The 14 is where the sums below start.
  await expect(getRow(page, /^V-Belt/)).toContainText(
    "14 unitsAt Warehouse, Harbour Plant (Shelf A-12)For Conveyor 1 +1 Asset",
  );
  await getRow(page, /^V-Belt/).click();
  await see(page, "$14.50");
  await pressInBar(page, "Restock");
  const sheet = page.getByRole("dialog");
  await sheet.getByRole("textbox", { name: "Quantity" }).fill("-20");
  // A negative quantity is a removal, and the sheet wants a reason for it: "Done" stays disabled
  // at -20 until the removal field is filled. The service then refuses the number itself, as only
  // 14 are there.
  await expect(getInSheet(page, "Done")).toBeDisabled();
  await sheet.getByRole("textbox", { name: /removal/ }).fill("Lent to the hotel");
  await getInSheet(page, "Done").click();
  await expect(getAlert(page)).toContainText("There aren't that many in stock.");
  await answer(page, "OK");
  // After the refusal the sheet is still open with its reason, so only the number is replaced. -4
  // and one tap on "+1" make -3, and 14 - 3 gives the 11 units expected below.
  await sheet.getByRole("textbox", { name: "Quantity" }).fill("-4");
  await getInSheet(page, "Quantity +1").click();
  await attachInSheet(page, "My Photos", PICTURE);
  // The sheet has a "Done" too.
  await buttonWith(page, "Undo").waitFor();
  await getRow(page, "Done").click();
  await expect(getInSheet(page, "Remove icon.png")).toBeVisible();
  await loseAnswer(page, "RestockPart");
  // Two hazards at once: the answer gets lost and "Done" is tapped twice. If the second tap or a
  // repeated request were booked as well, 8 units would be shown instead of 11.
  await getInSheet(page, "Done").dblclick();
  await see(page, "Part quantities updated!");
  await see(page, "11 units");
  await tab(getTop(page), "Usage History").click();
  await see(page, /Lent to the hotel/);
  await see(page, /Monthly delivery/);
  await expect(getRow(page, "icon.png")).toBeVisible();
  await goBack(page);
  await expect(getRow(page, /^V-Belt/)).toContainText("11 units");
});

// The stock is 14, the first attempt adds 5 and the corrected one says 7. The right end is 14 + 7
// = 21; booking both would give 26.
test("a restock that was corrected counts once, though no answer came to either", async ({
  page,
  service,
}) => {
  await signInToMore(page, service, /Parts Inventory/);
  await press(page, /^V-Belt/, "Restock");
  const quantity = page.getByRole("dialog").getByRole("textbox", { name: "Quantity" });
  await quantity.fill("5");
  // With PartHistory failing too, the app can't look up whether its restock arrived, so it has to
  // report the lost connection and leave the sheet open. In the first test only the answer is
  // lost, and the app reaches its success message by itself.
  await loseTrack(page, "RestockPart", "PartHistory");
  await getInSheet(page, "Done").click();
  await closeAlert(page, "Couldn't connect");
  await page.unrouteAll();
  await quantity.fill("7");
  await loseAnswer(page, "RestockPart");
  await getInSheet(page, "Done").click();
  // Now that the line works again, the app finds the 5 that were booked and asks before it sends a
  // different number. "Replace" means 7 instead of 5, not 7 on top of it.
  await expect(getAlert(page)).toContainText(/^5What you sent/);
  await answer(page, "Replace");
  // The answer to the replacement is the one that loseAnswer takes away. The next "Done" sends the
  // same 7 again and must not add to the 21.
  await closeAlert(page, "Couldn't connect");
  await getInSheet(page, "Done").click();
  await see(page, "21 units");
});

test("a restock that was lost on its way is booked, though the person added as many long ago", async ({
  page,
  service,
}) => {
  const query = '{ me { organization { parts(filters: { searchQuery: "V-Belt" }) { data { id } } } } }';
  const [{ id }] = (await ask(service, query)).me.organization.parts.data;
  const add = (quantity: number, email?: string) =>
    ask(
      service,
      `mutation { restockPart(input: { partId: ${id}, restockQuantity: ${quantity} }) { success } }`,
      {},
      email,
    );
  // The same quantity by the same person as the restock that follows, so the app could mistake
  // this old entry for its own lost one. The ten single units of a colleague come after it and
  // make it an older entry. The stock is then 14 + 5 + 10 = 29.
  await add(5);
  for (let count = 0; count < 10; count++) await add(1, service.people.member);
  await signInToMore(page, service, /Parts Inventory/);
  await press(page, /^V-Belt/, "Restock");
  await field(page, "Quantity").fill("5");
  // The order matters: the restock is caught first, and the abort route is added afterwards. What
  // the app asks from then on fails, while the caught request stays in hand until it is dropped.
  const request = await holdRequest(page, "mutation RestockPart(", () => getInSheet(page, "Done").click());
  await page.route(/graphql/, (route) => route.abort());
  await loseRequest(page, request);
  await getInSheet(page, "Done").click();
  // 29 + 5 = 34 shows that the second "Done" really booked the restock. Had the old 5 been taken
  // for the lost one, the stock would have stayed at 29.
  await see(page, "34 units");
});

test("a restock that is left while it is saved, and entered again, counts once", async ({
  page,
  service,
}) => {
  await signInToMore(page, service, /Parts Inventory/);
  const restock = async () => {
    await press(page, /^V-Belt/, "Restock");
    await field(page, "Quantity").fill("5");
    await getInSheet(page, "Done").click();
  };
  // The restock is left unanswered while the sheet is closed, the part is left, and the same 5 are
  // entered again through the list. Only then is the first answer let through. 14 + 5 = 19 is
  // right; 24 would mean that the second entry was booked too.
  const release = await holdAnswer(page, "mutation RestockPart(", restock);
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toBeHidden();
  await goBack(page);
  await restock();
  release();
  await see(page, "Part quantities updated!");
  await see(page, "19 units");

  // Too many, but they are on their way: the person learns that before they enter the right number.
  await press(page, "Restock");
  await field(page, "Quantity").fill("100");
  const releaseMany = await holdAnswer(page, "mutation RestockPart(", () => getInSheet(page, "Done").click());
  await getInSheet(page, "Cancel").click();
  await press(page, "Restock");
  // Cancelling doesn't call back a request that is under way, so the reopened sheet has to show
  // the 100 it is still saving. They arrive after all: 19 + 100 = 119.
  await expect(field(page, "Quantity")).toHaveValue("100");
  releaseMany();
  await see(page, "119 units");
});

test("a restock whose answer was lost is offered again once its sheet has closed, and leaves the next one alone", async ({
  page,
  service,
}) => {
  await signInToMore(page, service, /Parts Inventory/);
  // Loses a restock of 5 and then closes its sheet in the given way. It starts from the list, as
  // it taps the V-Belt row, and ends on the part with the routes removed. Each call leaves 5 more
  // units at the service, though the app has seen no confirmation.
  const lose = async (close: () => Promise<void>) => {
    await press(page, /^V-Belt/, "Restock");
    await field(page, "Quantity").fill("5");
    await loseTrack(page, "RestockPart", "PartHistory");
    await getInSheet(page, "Done").click();
    await closeAlert(page, "Couldn't connect");
    await close();
    await expect(page.getByRole("dialog")).toBeHidden();
    await page.unrouteAll();
  };
  await lose(() => getInSheet(page, "Cancel").click());
  await goBack(page);
  // Continuing the draft sends the same restock again, which the service already has. The stock is
  // therefore 14 + 5 = 19, not 24.
  await press(page, /^V-Belt/, "Restock", "Continue Draft");
  await getInSheet(page, "Done").click();
  await see(page, "Part quantities updated!");
  await see(page, "19 units");
  await goBack(page);

  await lose(() => page.keyboard.press("Escape"));
  // Discarding gives up the draft but not what was booked: 19 + 5 from the lost restock + 7 from
  // the new one = 31. The 7 must neither replace the 5 nor be taken for a repetition of it.
  await press(page, "Restock", "Discard");
  await field(page, "Quantity").fill("7");
  await getInSheet(page, "Done").click();
  await see(page, "31 units");

  // This time its sheet closes first.
  await press(page, "Restock");
  await field(page, "Quantity").fill("2");
  // Playwright asks the route that was added last first. So holdRequest has to come after
  // loseTrack: it catches the restock, and fallback() later hands it on to the route that loses
  // the answer, when the sheet is already closed.
  await loseTrack(page, "RestockPart", "PartHistory");
  const request = await holdRequest(page, "mutation RestockPart(", () => getInSheet(page, "Done").click());
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toBeHidden();
  await request.fallback();
  await closeAlert(page, "Couldn't connect");
  await page.unrouteAll();
  await press(page, "Restock", "Discard");
  // The same quantity as the lost one, on purpose: after "Discard" it is a new restock even though
  // the numbers are equal. 31 + 2 + 2 = 35, whereas 33 would mean that it was taken for the old
  // one.
  await field(page, "Quantity").fill("2");
  await getInSheet(page, "Done").click();
  await see(page, "35 units");
});

test("the list shows what colleagues have restocked to whoever comes back to it, and the open part at once", async ({
  page,
  service,
}) => {
  await signInToMore(page, service, /Parts Inventory/);
  // Another part is opened first, so the list is out of sight when the colleague restocks V-Belt.
  // Going back must bring 14 + 3 = 17 without a reload.
  await getRow(page, /^Pump Seal/).click();
  await expect(getInBar(page, "Restock")).toBeVisible();
  const { me } = await ask(service, "{ me { organization { parts { data { id name } } } } }");
  const { id } = me.organization.parts.data.find(({ name }: { name: string }) => name.startsWith("V-Belt"));
  const restock = () =>
    ask(
      service,
      `mutation { restockPart(input: { partId: ${id}, restockQuantity: 3 }) { success } }`,
      {},
      service.people.member,
    );
  await restock();
  await goBack(page);
  await expect(getRow(page, /^V-Belt/)).toContainText("17 units");
  await getRow(page, /^V-Belt/).click();
  await see(page, "17 units");
  // This time the part itself is open, and 17 + 3 = 20 has to appear without any step by the
  // person. The history tab is held to the same below, where a third entry joins the two.
  await restock();
  await see(page, "20 units");
  await tab(getTop(page), "Usage History").click();
  const restocks = text(getTop(page), /Marco Silva added 3/);
  await expect(restocks).toHaveCount(2);
  await restock();
  await expect(restocks).toHaveCount(3);
});

test("a restock that a maintenance interrupts comes back, also after an earlier one on the same screen", async ({
  page,
  service,
}) => {
  await signInToMore(page, service, /Parts Inventory/);
  await getRow(page, /^V-Belt/).click();
  await pressInBar(page, "Restock");
  // A locator is looked up anew at each use, so this one also serves for the sheets that are
  // opened later, including the one after the maintenance.
  const quantity = field(page, "Quantity");
  await quantity.fill("3");
  await getInSheet(page, "Done").click();
  await see(page, "17 units");
  // The restock of 3 is finished, the 8 are only typed and left with Escape. The draft that is
  // offered at the end must be the 8 and not the earlier 3 from the same screen.
  await pressInBar(page, "Restock");
  await quantity.fill("8");
  await page.keyboard.press("Escape");

  await service.control("maintenance");
  await service.control("fail", { name: "PartHistory", how: "error" });
  // The history has to be fetched for this tab, and that request is how the app gets to know of
  // the maintenance. Its notice takes the place of the part, which is why the way back starts from
  // the "More" tab.
  await tab(getTop(page), "Usage History").click();
  await buttonWith(page, "Check Status").waitFor();
  await service.control("maintenance", { on: false });
  await buttonWith(page, "Check Status").click();
  await openTab(page, "More");
  await press(page, /Parts Inventory/, /^V-Belt/, "Restock", "Continue Draft");
  await expect(quantity).toHaveValue("8");
});

test("a part whose answer was lost is there once, also among hundreds that have its name in theirs", async ({
  page,
  service,
}) => {
  // The aliases _0 to _99 are needed: GraphQL merges identical fields of one selection, so without
  // them a hundred equal createPart calls would create a single part.
  const others = Array.from(
    { length: 100 },
    (_, n) => `_${n}: createPart(input: { part: { name: "Air Filter" } }) { success }`,
  );
  await ask(service, `mutation { ${others.join(" ")} }`);
  await signInToMore(page, service, /Parts Inventory/);
  await press(page, "Create");
  await getTop(page).getByPlaceholder("Enter Part Name").fill("Filter");
  // "Filter" is also found in each "Air Filter". To learn whether its own part was created, the
  // app can't rely on the first hits of a search; it has to end up on the new part all the same.
  await loseAnswer(page, "CreatePart");
  await pressInBar(page, "Create");
  await see(page, "Current Quantity");
});

test("creates a part with a new type and a generated code, then copies it", async ({ page, service }) => {
  await signInToMore(page, service, /Parts Inventory/);
  await test.step("it is searched for on a slow line", async () => {
    await getTop(page).getByRole("searchbox").fill("Fuse");
    await see(page, "There are no parts containing");
    // While the answer for "Belt" is outstanding, the message about "Fuse" must go, as it says
    // nothing about the new words. The second half checks the reverse: the belt found before must
    // not stand as a hit for "Fuse".
    await service.control("fail", { name: "PartListQuery", how: "hang" });
    await getTop(page).getByRole("searchbox").fill("Belt");
    await expect(text(getTop(page), "There are no parts containing")).toBeHidden();
    await service.control("release");
    await see(page, "V-Belt B68");
    await service.control("fail", { name: "PartListQuery", how: "hang" });
    await getTop(page).getByRole("searchbox").fill("Fuse");
    await expect(text(getTop(page), "V-Belt B68")).toBeHidden();
    await service.control("release");
    await see(page, "There are no parts containing");
  });

  await test.step("its form is filled", async () => {
    await getRow(page, /^(Create|New)/).click();
    const quantity = getTop(page).getByRole("textbox", { name: "Quantity", exact: true });
    // Both faults are reported at one tap, the missing name and the fraction. "1,200" below is
    // accepted with its comma and comes out as 1200 units.
    await quantity.fill("2.5");
    await pressInBar(page, "Create");
    await see(page, "You need to provide a name for your part.");
    await see(page, "Enter a whole number.");
    await getTop(page).getByPlaceholder("Enter Part Name").fill("Fuse 16 A");
    await quantity.fill("1,200");
  });

  await test.step("it gets a code and a new type", async () => {
    await getRow(page, /^QR\/Bar code/).click();
    await expect(getInSheet(page, "Scan Code")).toBeVisible();
    await getInSheet(page, "Generate Code").click();
    await getRow(page, /^Part Types/).click();
    await getTop(page).getByRole("searchbox").fill("critical");
    await getRow(page, "Create Type").click();
    await getInSheet(page, "Create").click();
    await expect(checkbox(getTop(page), "critical")).toBeChecked();
    // The second tap must not reach the form's own button, which appears in the same place.
    await getInBar(page, "Done").dblclick();
    await see(page, "Barcode will be generated");
  });

  await test.step("it is created after a refusal, though the answer is lost", async () => {
    // First a refusal, then a lost answer: the form keeps its content through the refusal, and the
    // second attempt leads to the part although its answer never arrives.
    await refuse(service, "CreatePart");
    await pressInBar(page, "Create");
    await answer(page, "OK");
    await loseAnswer(page, "CreatePart");
    await pressInBar(page, "Create");
    await see(page, "1200 units");
    await getRow(page, /^Part Type/).click();
    await see(page, "critical");
    await goBack(page);
  });

  await test.step("it is copied", async () => {
    await chooseOption(page, "Copy to New Part");
    await getTop(page).getByPlaceholder("Enter Part Name").fill("Fuse 10 A");
    await pressInBar(page, "Create");
    await see(page, "Current Quantity");
    await goBack(page);
    // Going back from the copy leads to the part it was made from, not to the form that was used
    // for it.
    await expect(heading(getTop(page), "Fuse 16 A")).toBeVisible();
    await goBack(page);
    // With an array, toHaveText demands exactly these two rows in this order, so a part created
    // twice by the lost answer would show up here.
    await expect(getRow(page, /^Fuse/)).toHaveText([/^Fuse 10 A/, /^Fuse 16 A/]);
  });
});

test("each open form keeps its own text, and what the app's end has left is asked about", async ({
  page,
  service,
}) => {
  // One locator for several forms: it finds whichever name field is on the top screen at that
  // moment. "Gasket" waits in one create form while a copy of V-Belt is made in another, and
  // neither may take over the other's text.
  const name = getTop(page).getByPlaceholder("Enter Part Name");
  await signInToMore(page, service, /Parts Inventory/);
  await press(page, "Create");
  await name.fill("Gasket");
  await openTab(page, "Assets");
  await tab(getTop(page), "Locations").click();
  await getTop(page).getByRole("link", { name: "4 Sub Locations" }).click();
  await getRow(page, "Warehouse").click();
  await getRow(page, /^Parts/).click();
  await getRow(page, /^V-Belt/).click();
  await chooseOption(page, "Copy to New Part");
  await expect(name).toHaveValue("V-Belt B68");
  await name.fill("V-Belt B70");
  await pressInBar(page, "Create");
  await see(page, "Current Quantity");
  await goBack(page);
  await expect(name).toHaveValue("Gasket");
  // Drafts are stored a little after the typing. Without waiting for that, the reload could come
  // first and the draft would be gone for a reason the test isn't about.
  await expect.poll(() => getStored(page)).toContain("Gasket");

  await page.reload();
  await openTab(page, "More");
  await press(page, /Parts Inventory/, /^V-Belt B70/);
  await chooseOption(page, "Edit Part");
  await expect(name).toHaveValue("V-Belt B70");
  await getTop(page).getByRole("textbox", { name: "Quantity", exact: true }).fill("5");
  // The draft is stored as JSON inside a JSON string, so its quotes are escaped. Looking for \"5\"
  // finds the quantity as a whole value, not a 5 inside some other number.
  await expect.poll(() => getStored(page)).toContain('\\"5\\"');
  await page.reload();
  await openTab(page, "More");
  await press(page, /Parts Inventory/, /^V-Belt B70/);
  await chooseOption(page, "Edit Part");
  await answer(page, "Discard");
  // The copy took over the 14 units of V-Belt. Discarding the draft has to bring back that number
  // in place of the 5 that was typed before the reload.
  await expect(getTop(page).getByRole("textbox", { name: "Quantity", exact: true })).toHaveValue("14");
  await goBack(page);
  await goBack(page);
  await press(page, "Create");
  await answer(page, "Continue Draft");
  await expect(name).toHaveValue("Gasket");
});

test("edits only what was changed, deletes and restores", async ({ page, service }) => {
  await signInToMore(page, service, /Parts Inventory/);
  await getRow(page, /^Ball Bearing/).click();
  await chooseOption(page, "Edit Part");
  await getRow(page, "Clear Location").click();
  // What a colleague makes of the code while its sheet is open isn't the person's to take back.
  await getRow(page, /^QR\/Bar code/).click();
  const code = getSheet(page).getByRole("textbox");
  await expect(code).toHaveValue("P-4001");
  const query = '{ me { organization { parts(filters: { searchQuery: "6204" }) { data { id } } } } }';
  const partId = (await ask(service, query)).me.organization.parts.data[0].id;
  await ask(
    service,
    `mutation { editPart(input: { partId: ${partId}, part: { barcode: "P-2" } }) { success } }`,
  );
  // The event makes the app believe that the connection has just returned, upon which it fetches
  // the part again. That brings the colleague's P-2 into the open sheet in place of P-4001.
  await page.evaluate(() => dispatchEvent(new Event("online")));
  await expect(code).toHaveValue("P-2");
  await getInSheet(page, "Cancel").click();
  await expect(code).toBeHidden();
  // A code that was typed and given up would leave the label on the shelf without its part.
  await getRow(page, /^QR\/Bar code/).click();
  // The scanner types without clearing the field first. Only because the old code is selected does
  // P-1 replace it; otherwise the two would run together.
  await expect.poll(() => page.evaluate(() => String(getSelection()))).toBe("P-2");
  // As a hardware scanner does it.
  await page.keyboard.type("P-1");
  await expect(code).toHaveValue("P-1");
  await getInSheet(page, "Cancel").click();
  // Listening has to start before the tap, or the request could be gone already. Only the cleared
  // location may be in it: a barcode here would overwrite the colleague's P-2 with one that the
  // person had cancelled.
  const sent = getSentInput(page, "EditPart");
  await pressInBar(page, "Update");
  expect((await sent).part).toEqual({ locationId: null });
  await see(page, "Current Quantity");

  await chooseOption(page, "Edit Part");
  await getTop(page).getByRole("textbox", { name: "Quantity", exact: true }).fill("1,200");
  await getRow(page, /^QR\/Bar code/).click();
  await getInSheet(page, "Generate Code").click();
  await loseAnswer(page, "EditPart");
  await pressInBar(page, "Update");
  await closeAlert(page, "Couldn't connect");
  // The service has it as 1200, which is nobody else's, and has made the code.
  const sentAgain = getSentInput(page, "EditPart");
  await pressInBar(page, "Update");
  // The lost update already generated a code. Asking for one again would make a second code, and a
  // label printed with the first would no longer fit.
  expect((await sentAgain).part).not.toHaveProperty("generateNewBarcode");
  await see(page, "Current Quantity");

  await chooseOption(page, "Delete Part");
  await answer(page, "Yes");
  await see(page, "This Part was deleted.");
  await chooseOption(page, "Restore Part");
  await answer(page, "Yes");
  await expect(text(getTop(page), "This Part was deleted.")).toBeHidden();
  await goBack(page);
  await expect(getRow(page, /^Ball Bearing/)).toContainText("At Shelf A-3For Drive Motor 1");
});

test("a part is created from the picker, and its form is locked while it is sent", async ({
  page,
  service,
}) => {
  await signInToMore(page, service, /Parts Inventory/);
  await getRow(page, /^V-Belt/).click();
  await chooseOption(page, /^Use in/);
  await getRow(page, /^Part Needed/).click();
  await see(page, "14 units available");
  await getRow(page, /^Add/).click();
  await getTop(page).getByRole("searchbox").fill("Fuse");
  await see(page, "No parts found with that name.");
  await getRow(page, "Create Part").click();
  await getTop(page)
    .getByRole("textbox", { name: /Unit Cost/ })
    .fill("2.50");
  await service.control("fail", { name: "CreatePart", how: "hang" });
  await pressInBar(page, "Create");
  await expect(getTop(page).getByRole("progressbar")).toBeVisible();
  // A trial click runs Playwright's checks without clicking. It is expected to fail because
  // something else intercepts the pointer, which proves that the form is covered while the part is
  // being sent.
  await expect(getRow(page, /^Part Types/).click({ trial: true, timeout: 2000 })).rejects.toThrow(
    "intercepts",
  );
  await service.control("release");
  // The name was never typed into the form: it comes from the search for "Fuse". The new part
  // returns to the picker already ticked, beside V-Belt, from which the person started.
  await expect(checkbox(getTop(page), /^Fuse/)).toBeChecked();
  await pressInBar(page, "Next");
  await expect(getTop(page).getByRole("group", { name: "Fuse" })).toContainText(/\$2.50.*Warning/);
  await expect(getTop(page).getByRole("group", { name: "V-Belt B68" })).not.toContainText("Warning");
});

test("whoever doesn't wait for a new part stays where they went, and finds it in the list", async ({
  page,
  service,
}) => {
  await signInToMore(page, service, "Parts Inventory");
  await press(page, "Create");
  await getTop(page).getByRole("textbox").first().fill("Adapter Plate");
  await service.control("fail", { name: "CreatePart", how: "hang" });
  await pressInBar(page, "Create");
  // Cancelling leaves the form while the creation is still hanging. When the answer comes, the
  // person is on another tab, and it must not pull them to the new part.
  await pressInBar(page, "Cancel");
  await openTab(page, "Assets");
  await releaseAnswer(page, service, "CreatePart");
  await expect(tab(page, "Locations")).toBeVisible();
  await openTab(page, "More");
  await expect(getRow(page, /^Adapter Plate/)).toBeVisible();
});

test("a filter's parts keep their names while the picker searches for others", async ({ page, service }) => {
  await signInToTab(page, service, "Work Orders");
  await buttonWith(page, "Schedule").click();
  await pressInBar(page, "Filter");
  await getRow(page, /^Parts? (All|Any)/).click();
  await getTop(page)
    .getByRole("checkbox", { name: /^Gearbox Oil/ })
    .click();
  await pressInBar(page, "Next");
  await getRow(page, /^Parts? 1/).click();
  await expect(checkbox(getTop(page), /^Gearbox Oil/)).toBeChecked();
  await getTop(page).getByRole("searchbox").fill("Zip");
  // The hits for "Zip" don't contain the chosen part, so its checkbox goes. Its name must still be
  // shown, which the picker can't take from the current search result.
  await expect(checkbox(getTop(page), /^Gearbox Oil/)).toBeHidden();
  await see(page, "Gearbox Oil");

  // The list keeps the filter, and shows it.
  await pressInBar(page, "Next");
  await getRow(page, "Apply").click();
  await buttonWith(page, "Schedule").click();
  await pressInBar(page, "Filter");
  await expect(getRow(page, /^Parts? 1/)).toBeVisible();
});

test.describe("where people group with points", () => {
  test.use({ locale: "de-DE" });

  test('"1.300" is taken for a stock and a rate, and known again after a lost answer', async ({
    page,
    service,
  }) => {
    await signInToMore(page, service, /Parts Inventory/);
    await press(page, /^V-Belt/, "Restock");
    // In German the point groups thousands: 1.300 is 1300, and 14 + 1300 = 1314. Read the English
    // way it would be a fraction.
    await field(page, "Quantity").fill("1.300");
    await getInSheet(page, "Done").click();
    await see(page, "1314 units");

    await chooseOption(page, "Edit Part");
    const minimum = field(page, /Minimum/);
    await minimum.fill("1.300");
    await loseTrack(page, "EditPart", "PartDetails");
    await pressInBar(page, "Update");
    await closeAlert(page, "Couldn't connect");
    await page.unrouteAll();
    // The service already has 1300 from the lost update. The app has to recognise that as the
    // person's own "1.300" and let 1400 follow, rather than treat it as a change by somebody else.
    await minimum.fill("1.400");
    await pressInBar(page, "Update");
    await see(page, /1400/);
    await goBack(page);
    await goBack(page);

    await openTab(page, "Work Orders");
    await press(page, /^Order new carbon filters/, /^Time/, "Next");
    await field(page, "hours").fill("1");
    await field(page, "Hourly Rate").fill("1.300");
    const input = getSentInput(page, "CreateWorkOrderTime");
    await getInSheet(page, "Done").click();
    // The rate is sent in hundredths: 1300 × 100 = 130,000. If the point were taken for a decimal
    // sign, it would be 130.
    expect((await input).workOrderTime.hourlyRate).toBe(130_000);
  });
});
