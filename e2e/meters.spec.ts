/*
 * Checks meters, their readings and the triggers that make work orders from them, through the
 * app's forms and lists. Several tests let a request be refused, held or lost, or change the same
 * record through `ask` as a colleague would, while a form is open. They then check that nothing is
 * stored twice, that a foreign change is shown before it is replaced, and that what was typed
 * isn't lost. The expected numbers build on the seeded meters, such as Pool Water with its
 * readings of 410, 452 and 497.
 */
import type { Page } from "@playwright/test";
import { expect, type Service, test } from "./fixture";
import { buttonWith, field, getInBar, getInSheet, getRow, getTop, heading, tab, text } from "./support/find";
import {
  answer,
  attachInSheet,
  chooseOption,
  closeAlert,
  goBack,
  makeTextFile,
  openTab,
  PICTURE,
  press,
  pressInBar,
  see,
  signInToMore,
} from "./support/screen";
import {
  ask,
  expectHeldBack,
  getInputs,
  getSent,
  getSentInput,
  holdRequest,
  loseAnswer,
  loseRequest,
  loseTrack,
  makeWorkOrder,
  refuse,
} from "./support/service";

async function openMeters(page: Page, service: Service, person = service.people.admin): Promise<void> {
  await signInToMore(page, service, /Meters/, person);
}

/**
 * Opens the form for a new trigger and fills it in, but doesn't save it; that is left to the
 * caller, who may first add a procedure or other properties. On the way it presses "Create" in the
 * empty form, to see that the condition is asked for.
 */
async function startTrigger(page: Page, condition: string, amount: string, title: string): Promise<void> {
  await getRow(page, "New Work Order Trigger").click();
  await see(page, "Tap to select");
  await pressInBar(page, "Create");
  await see(page, "Condition is required.");
  await getRow(page, "Tap to select").click();
  await getInSheet(page, condition).click();
  await expect(getRow(page, condition)).toBeVisible();
  await field(getTop(page), "Value").fill(amount);
  await getTop(page)
    .getByPlaceholder(/Replace the filter/)
    .fill(title);
}

test("a reading passes a new trigger, and leads to the work order that it caused", async ({
  page,
  service,
}) => {
  await openMeters(page, service);
  await expect(getRow(page, /^Pool Water/)).toBeVisible();
  await getRow(page, /^Pool Water/).click();
  await see(page, "497 m³");
  await startTrigger(page, "increased by", "100", "Backwash the filter");
  // The last reading is 497 and the step is 100, yet the next work order is due at 500 and not at
  // 597.
  await see(page, "500 m³");
  await loseAnswer(page, "CreateMeterTrigger");
  await pressInBar(page, "Create");
  await see(page, "Next Work Order will be created at 500 m³");
  // The answer to the creation was lost, but the trigger is there, and the service must have been
  // asked for it only once.
  expect(await getSent(service, "CreateMeterTrigger")).toHaveLength(1);

  await pressInBar(page, "Record Reading");
  await page.getByRole("dialog").getByRole("textbox").fill("512.5");
  await refuse(service, "CreateMeterReading");
  await getInSheet(page, "Submit").click();
  await answer(page, "OK");
  // Two quick taps must record one reading. The chart below counts them: the three seeded ones and
  // 512.5 make four.
  await getInSheet(page, "Submit").dblclick();
  await see(page, "Reading recorded successfully!");
  await expect(
    getTop(page).getByRole("img", { name: /^Meter Readings \(4\): 410 – 512.5 m³/ }),
  ).toBeVisible();
  await getRow(page, /^512.5 m³/).click();
  await see(page, /Reading entered by .* manually\./);
  // 512.5 has passed the 500 at which the trigger was due, so the reading links to the work order
  // that it caused.
  await getTop(page)
    .getByRole("link", { name: /Backwash the filter/ })
    .click();
  await expect(heading(getTop(page), "Backwash the filter")).toBeVisible();
});

test("an answer that comes late leaves the next reading alone", async ({ page, service }) => {
  await openMeters(page, service);
  await getRow(page, /^Pool Water/).click();
  const value = page.getByRole("dialog").getByRole("textbox");
  await pressInBar(page, "Record Reading");
  await value.fill("500");
  // The reading of 500 stays on its way while the sheet is closed, opened again and filled with
  // 510. When its answer comes at last, it must neither close the new sheet nor empty it.
  await service.control("fail", { name: "CreateMeterReading", how: "hang" });
  await getInSheet(page, "Submit").click();
  // A correction would come too late, and close with the sheet as if it were saved.
  await expect(value.click({ trial: true, timeout: 1000 })).rejects.toThrow("intercepts");
  await getInSheet(page, "Cancel").click();
  await expect(value).toBeHidden();
  await pressInBar(page, "Record Reading");
  await value.fill("510");
  await service.control("release");
  await expect(text(page, "Last Reading : 500 m³")).toBeVisible();
  await getInSheet(page, "Submit").click();
  // The three seeded readings and the two new ones, the latest first. The second submission must
  // have sent 510, not 500 again.
  await expect(getRow(page, /m³/)).toHaveText([/^510/, /^500/, /^497/, /^452/, /^410/]);

  // Nor does it hide the draft of a later one.
  await pressInBar(page, "Record Reading");
  await value.fill("520");
  // This reading's fate remains unknown to the app, so its value is kept as a draft and offered
  // when the sheet is opened again.
  await loseTrack(page, "CreateMeterReading", "MeterReadingHistoryQuery");
  await getInSheet(page, "Submit").click();
  await closeAlert(page, "Couldn't connect");
  await getInSheet(page, "Cancel").click();
  await expect(value).toBeHidden();
  await pressInBar(page, "Record Reading");
  await answer(page, "Continue Draft");
  await expect(value).toHaveValue("520");
});

test("a reading whose answer was lost is asked about before the next one is typed over it", async ({
  page,
  service,
}) => {
  await openMeters(page, service);
  await getRow(page, /^Pool Water/).click();
  const value = page.getByRole("dialog").getByRole("textbox");
  await pressInBar(page, "Record Reading");
  await value.fill("500");
  await loseTrack(page, "CreateMeterReading", "MeterReadingHistoryQuery");
  await getInSheet(page, "Submit").click();
  await closeAlert(page, "Couldn't connect");
  await getInSheet(page, "Cancel").click();
  await expect(value).toBeHidden();
  await page.unrouteAll();
  await pressInBar(page, "Record Reading");
  // Discarding concerns only the draft. The service did store the 500, and the app has to find
  // that out before 510 is sent, so the list below holds both.
  await answer(page, "Discard");
  await value.fill("510");
  await getInSheet(page, "Submit").click();
  await expect(getRow(page, /m³/)).toHaveText([/^510/, /^500/, /^497/, /^452/, /^410/]);
});

test("two people who read the same value both have a reading, though the first one's was lost on its way", async ({
  page,
  service,
}) => {
  await openMeters(page, service);
  await getRow(page, /^Pool Water/).click();
  await pressInBar(page, "Record Reading");
  await page.getByRole("dialog").getByRole("textbox").fill("505");
  // The first person's request is stopped before it reaches the service. The member's equal
  // reading is then stored in between, and it must not be taken for the lost one.
  const request = await holdRequest(page, "mutation CreateMeterReading(", () =>
    getInSheet(page, "Submit").click(),
  );
  // The handler that was added last is asked first, so this one stops the page's other requests to
  // the service too, and the app can't look up what became of its reading.
  await page.route(/graphql/, (route) => route.abort());
  await loseRequest(page, request);
  // Takes the meter's id from the latest details query that the page sent, so the mutation below
  // hits the meter that is open.
  const { id: meterId } = (await getSent(service, "MeterDetailsQuery")).at(-1);
  const create =
    "mutation ($input: CreateMeterReadingInput!) { createMeterReading(input: $input) { success } }";
  await ask(service, create, { input: { meterReading: { meterId, value: 505 } } }, service.people.member);
  await getInSheet(page, "Submit").click();
  await see(page, "Reading recorded successfully!");
  // One reading is the member's and the other comes from the second submission. A single row would
  // mean that the app took the colleague's 505 for its own.
  await expect(getRow(page, /^505 m³/)).toHaveCount(2);
});

test("the history follows a reading that is edited, deleted and restored", async ({ page, service }) => {
  await openMeters(page, service);
  await getRow(page, /^Pool Water/).click();
  await tab(getTop(page), "Reading History").click();
  await getRow(page, /^452 m³/).click();
  await chooseOption(page, "Edit Meter Reading");
  await page.getByRole("dialog").getByRole("textbox").fill("455");
  await getInSheet(page, "Submit").click();
  await see(page, "455 m³");

  // Typed and changed back, the value leaves a colleague's correction.
  await chooseOption(page, "Edit Meter Reading");
  for (const value of ["4", "455"]) await page.getByRole("dialog").getByRole("textbox").fill(value);
  // The edit above has already told the service which reading is meant, so the colleague's
  // corrections can use its id.
  const [{ meterReadingId }] = await getInputs(service, "EditMeterReading");
  const correct = "mutation ($input: EditMeterReadingInput!) { editMeterReading(input: $input) { success } }";
  await ask(service, correct, { input: { meterReadingId, meterReading: { value: 460 } } });
  // The field holds 455 as it did when the form was opened. That counts as no change, so the
  // colleague's 460 stays.
  await getInSheet(page, "Submit").click();
  await see(page, "460 m³");

  // Where both have corrected it, theirs is shown first.
  await chooseOption(page, "Edit Meter Reading");
  await page.getByRole("dialog").getByRole("textbox").fill("465");
  // This time the person really types another value. The first submission shows the colleague's
  // 470 instead of replacing it, and only the second one stores 465.
  await ask(service, correct, { input: { meterReadingId, meterReading: { value: 470 } } });
  await getInSheet(page, "Submit").click();
  await closeAlert(page, /Somebody else has changed this meanwhile.*470/s);
  await getInSheet(page, "Submit").click();
  await see(page, "465 m³");

  await chooseOption(page, "Delete Meter Reading");
  await answer(page, "Yes");
  await see(page, /was deleted/);
  await chooseOption(page, "Restore Meter Reading");
  await answer(page, "Yes");
  await expect(text(getTop(page), /was deleted/)).toBeHidden();
  await goBack(page);
  // The corrected and restored reading keeps its old place between 497 and 410.
  await expect(getRow(page, /m³/)).toHaveText([/^497/, /^465/, /^410/]);
});

test("creates a meter, and an empty interval counts as 1", async ({ page, service }) => {
  await openMeters(page, service);
  await getTop(page).getByRole("searchbox").fill("Lighthouse");
  await see(page, "No Meters with that name");
  await getRow(page, /^(Create|New)/).click();
  await getTop(page).getByPlaceholder("Enter Meter Name").fill("Air Pressure");
  // The name alone isn't enough: the first attempt has to point out the missing unit.
  await pressInBar(page, "Create");
  await see(page, "You need to provide a unit for your meter.");
  await getRow(page, /^Measurement Unit/).click();
  // What is typed is offered as a unit of its own, next to the known units that it matches.
  await getTop(page).getByRole("searchbox").fill("ba");
  await expect(getRow(page, "Use ba Unit")).toBeVisible();
  await getRow(page, /^bar$/).click();
  await text(getTop(page), "Week", { exact: true }).click();
  await pressInBar(page, "Create");
  await see(page, "Every 1 week");
  await chooseOption(page, "Edit Meter");
  await field(getTop(page), "Expect a reading every").fill("2");
  await pressInBar(page, "Update");
  await see(page, "Every 2 weeks");

  await chooseOption(page, "Edit Meter");
  // Nothing has been changed since the form was opened, so there is nothing to save yet.
  await expect(getInBar(page, "Update")).toBeDisabled();
  // Emptying the field is a change, from 2 to nothing. It is stored as an interval of 1, and the
  // screen says "Every 1 week" again.
  await field(getTop(page), "Expect a reading every").fill("");
  await pressInBar(page, "Update");
  await see(page, "Every 1 week");
});

test("a reading that is entered in a work order shows in the open history; the meter is copied, and its copy deleted", async ({
  page,
  service,
}) => {
  await openMeters(page, service);
  await test.step("a work order asks for a reading of the meter", async () => {
    await getRow(page, /^Lift Rides/).click();
    await getRow(page, "Create Meter Reading Work Order").click();
    await getTop(page)
      .getByPlaceholder(/Replace the filter/)
      .fill("Read the gauge");
    await getRow(page, /^Meter Reading “Lift Rides”/).click();
    await pressInBar(page, "Done");
    await answer(page, "No");
    await pressInBar(page, "Create");
    await expect(heading(getTop(page), "Read the gauge")).toBeVisible();
    await goBack(page);
    await openTab(page, "More");
    await expect(getRow(page, /^Read the gauge/)).toBeVisible();
  });

  await test.step("the reading that is entered there shows in the open history", async () => {
    // The history is opened and left empty on the "More" tab while the reading is entered on
    // another one. When the person comes back, it must show the reading without being opened anew.
    await tab(getTop(page), "Reading History").click();
    await see(page, "There aren’t any");
    await openTab(page, /^Work Orders/);
    await page.getByRole("searchbox").fill("gauge");
    await getRow(page, /^Read the gauge/).click();
    await getRow(page, "Start Procedure").click();
    await getTop(page).getByRole("textbox").fill("1200");
    await goBack(page);
    await goBack(page);
    await openTab(page, "More");
    await see(page, "1200 cycles");
    await tab(getTop(page), "Details").click();
  });

  await test.step("the meter is copied, and its copy deleted", async () => {
    // The copy's answer is lost, yet the app has to arrive at the copy. What is deleted next is
    // therefore the copy and not the meter itself.
    await loseAnswer(page, "CopyMeter");
    await chooseOption(page, "Copy to New Meter");
    await see(page, /Would you like to create/);
    await chooseOption(page, "Delete Meter");
    await answer(page, "Yes");
    await see(page, /was deleted/);
    await goBack(page);
    await expect(getRow(page, /^Read the gauge/)).toBeVisible();
    await goBack(page);
    // The pattern isn't bound to the start or the end, so it would also match "Lift Rides (Copy)".
    // A count of one means that the copy is gone and the original is left.
    await expect(getRow(page, /Lift Rides/)).toHaveCount(1);
  });
});

test("a copy waits for an edit that is being saved", async ({ page, service }) => {
  await openMeters(page, service);
  await getRow(page, /^Lift Rides/).click();
  await chooseOption(page, "Edit Meter");
  await getTop(page).getByRole("textbox").first().fill("Lift Trips");
  // The edit is held on its way, and its form is left meanwhile.
  const edit = await holdRequest(page, "mutation EditMeter(", () => pressInBar(page, "Update"));
  await goBack(page);
  // Copied now, the meter would still have its old name at the service. The copy must go out only
  // after the edit, and its title below proves that it took the new name.
  await expectHeldBack(page, "mutation CopyMeter(", () => chooseOption(page, "Copy to New Meter"));
  await edit.continue();
  await expect(heading(getTop(page), "Lift Trips (Copy)")).toBeVisible();
});

test("a copy on its way leaves nothing to begin that it would cover", async ({ page, service }) => {
  await openMeters(page, service);
  await getRow(page, /^Lift Rides/).click();
  const sending = await holdRequest(page, "mutation CopyMeter(", () =>
    chooseOption(page, "Copy to New Meter"),
  );
  // The copy's screen opens as soon as the answer comes and would cover a sheet that was opened
  // meanwhile. So the button is missing while the copy is on its way, and is there again on both
  // meters afterwards.
  await expect(getInBar(page, "Record Reading")).toBeHidden();
  await sending.continue();
  await expect(heading(getTop(page), "Lift Rides (Copy)")).toBeVisible();
  await expect(getInBar(page, "Record Reading")).toBeVisible();
  await goBack(page);
  await expect(getInBar(page, "Record Reading")).toBeVisible();
});

/** A meter that a device reads. */
async function openDevice(page: Page, service: Service): Promise<void> {
  await service.control("experimental", { feature: "meterIoT" });
  await openMeters(page, service);
  await getRow(page, /^Tank Level/).click();
}

test("a device's trigger keeps its data points and period, also where saving them fails at first", async ({
  page,
  service,
}) => {
  await openDevice(page, service);
  await see(page, "Work Order Triggers (4)");
  await startTrigger(page, "is below", "200", "Order fuel");
  await getRow(page, "Advanced Properties").click();
  // On the way to 3, the field holds 13 for a moment. The total follows the count down again, so
  // the text says 3 out of 3 and not 3 out of 13. Three readings in 180 minutes are one an hour.
  for (const count of ["13", "3"]) await field(getTop(page), "Data points").fill(count);
  await see(page, /3 out of 3 .* 180 minutes/);
  await field(getTop(page), /^of$/).fill("");
  // Typed key by key, the total is 1 before it becomes 10, which is less than the 3 data points.
  // It must not be corrected halfway. Ten readings then take 600 minutes.
  await field(getTop(page), /^of$/).pressSequentially("10");
  await see(page, /3 out of 10 .* 600 minutes/);
  // The field takes hours: 2.5 of them are the 150 minutes that are sent below. Ten hourly
  // readings would need 600, hence the warning.
  await field(getTop(page), "Period").fill("2.5");
  await see(page, /Period seems out of sync/);
  // It is an edit that fails while the trigger is being created, so the trigger already exists by
  // then. The button says "Update" from there on, and the list grows from four to five, not to
  // six.
  await refuse(service, "EditMeterTrigger");
  await pressInBar(page, "Create");
  await answer(page, "OK");
  const sent = getSentInput(page, "EditMeterTrigger");
  await pressInBar(page, "Update");
  // The second attempt sends just what the first one couldn't save.
  expect((await sent).meterTrigger).toEqual({ dataPoints: { numerator: 3, denominator: 10 }, period: 150 });
  await see(page, "Work Order Triggers (5)");

  await getRow(page, "See All").click();
  await getRow(page, "Delete Order fuel").click();
  await answer(page, "Yes");
  await expect(getRow(page, /^Edit /)).toHaveCount(4);
  await goBack(page);
  await tab(getTop(page), "Reading History").click();
  // The device's forty readings are drawn in the chart but not listed one by one.
  await expect(getTop(page).getByRole("img", { name: /^Meter Readings \(40\)/ })).toBeVisible();
  await expect(getRow(page, /litres/)).toHaveCount(0);
});

test("an edit of a trigger sends only what changed, its data points together, and nothing once it is deleted", async ({
  page,
  service,
}) => {
  await openDevice(page, service);
  await getRow(page, /^Edit /)
    .first()
    .click();
  const amount = field(getTop(page), "Value");
  const stored = await amount.inputValue();
  // An amount that is typed and then put back counts as unchanged and isn't sent.
  await amount.fill("7");
  await amount.fill(stored);
  await getRow(page, "Advanced Properties").click();
  await field(getTop(page), "Data points").fill("3");
  await field(getTop(page), "Data points").fill("2");

  const { id: meterTriggerId } = (await getSent(service, "MeterTriggerDetailsQuery")).at(-1);
  const edit = "mutation ($input: EditMeterTriggerInput!) { editMeterTrigger(input: $input) { success } }";
  // A colleague changes the amount while the form is open. The update must not contain the old
  // one, or it would undo their 99.
  await ask(service, edit, { input: { meterTriggerId, meterTrigger: { amount: 99 } } });
  const sent = getSentInput(page, "EditMeterTrigger");
  await pressInBar(page, "Update");
  // The comparison covers the whole object, so an amount sent along would fail it. The two numbers
  // of the data points belong together and are sent as a pair.
  expect((await sent).meterTrigger).toEqual({ dataPoints: { numerator: 2, denominator: 2 } });

  await getRow(page, /^Edit /)
    .first()
    .click();
  await amount.fill("7");
  await getRow(page, "Advanced Properties").click();
  await field(getTop(page), "Data points").fill("1");
  // Now both sides change the data points, so the form has to show the colleague's 2 / 9 before
  // anything is replaced.
  const dataPoints = { numerator: 2, denominator: 9 };
  await ask(service, edit, { input: { meterTriggerId, meterTrigger: { dataPoints } } });
  await pressInBar(page, "Update");
  await closeAlert(page, "2 / 9");
  // The trigger is deleted between two attempts to save. The next one has to say so, and must
  // leave the typed amount in the form.
  await ask(
    service,
    `mutation { archiveMeterTrigger(meterTriggerId: ${meterTriggerId}, archive: true) { success } }`,
  );
  await pressInBar(page, "Update");
  await closeAlert(page, "was deleted");
  await expect(amount).toHaveValue("7");
});

test("after a meter's exchange, the next work order comes at the value that the trigger's form shows", async ({
  page,
  service,
}) => {
  await openMeters(page, service);
  await getRow(page, /^Forklift Hours/).click();
  await pressInBar(page, "Record Reading");
  // A reading of 0 stands for the new device, which begins to count from the start.
  await page.getByRole("dialog").getByRole("textbox").fill("0");
  await getInSheet(page, "Submit").click();
  await tab(getTop(page), "Details").click();
  await getRow(page, /^Edit /).click();
  const amount = field(getTop(page), "Value");
  // The attempt with 1000 is refused, so the stored rule is still the one with 250 when the amount
  // is typed back.
  await amount.fill("1000");
  await refuse(service, "EditMeterTrigger");
  await pressInBar(page, "Update");
  await closeAlert(page);
  // Typed again as it was, the rule stays, and the value with it.
  await amount.fill("250");
  await see(page, "1500 hours");
  await pressInBar(page, "Update");
  await see(page, "Next Work Order will be created at 1500 hours");

  await getRow(page, /^Edit /).click();
  await amount.fill("1000");
  // A step of 1000 suggests 1000 as the next value. Tapping it makes it a field, where 1500 can be
  // set by hand without changing the step.
  await text(getTop(page), "1000 hours").click();
  await field(getTop(page), /^Next Work Order/).fill("1500");
  await pressInBar(page, "Update");
  await see(page, /increased by 1000 hours/);
  await see(page, "Next Work Order will be created at 1500 hours");
});

test("a technician records a reading with a picture that is drawn on and a file, and takes one off again", async ({
  page,
  service,
}) => {
  await openMeters(page, service, service.people.member);
  await getRow(page, /^Forklift Hours/).click();
  await see(page, "Change the oil of forklift 07");
  // A technician sees the triggers but gets no means to add, edit or delete one. The line above
  // makes sure that they have loaded, as a count of zero would hold on an empty screen too.
  await expect(getRow(page, /Trigger$|^Edit |^Delete /)).toHaveCount(0);
  await pressInBar(page, "Record Reading");
  const sheet = page.getByRole("dialog");
  // A comma isn't taken as a decimal sign, and the sheet says so at once, before anything is
  // submitted.
  await sheet.getByRole("textbox").fill("1,27");
  await expect(sheet).toContainText("Value must be a number.");
  await sheet.getByRole("textbox").fill("1270");
  await attachInSheet(page, "My Photos", PICTURE);
  await buttonWith(page, "Done").click();
  await expect(sheet.getByRole("textbox")).toHaveValue("1270");
  // The file's upload hangs, and submitting has to wait for it. Otherwise the reading could be
  // sent without the file.
  await service.control("fail", { name: "upload", how: "hang" });
  await attachInSheet(page, "My Files", makeTextFile("log.txt"));
  await expect(sheet).toContainText("log.txt");
  await expect(getInSheet(page, "Submit")).toBeDisabled();
  await service.control("release");
  const sent = getSentInput(page, "CreateMeterReading");
  await loseAnswer(page, "CreateMeterReading");
  await getInSheet(page, "Submit").click();
  expect((await sent).meterReading.attachments).toHaveLength(2);
  await getRow(page, /^1270 hours/).click();
  await see(page, "log.txt");
  await chooseOption(page, "Edit Meter Reading");
  // Takes off the last of the two attachments, so one is left in the edit that is sent below.
  await getInSheet(page, /^Remove/)
    .last()
    .click();
  const edited = getSentInput(page, "EditMeterReading");
  await getInSheet(page, "Submit").click();
  // Without the value, which somebody may have corrected meanwhile.
  expect((await edited).meterReading).toEqual({ attachments: [expect.anything()] });
});

test("a trigger's own procedure asks for another meter, and comes back in the edit", async ({
  page,
  service,
}) => {
  await openMeters(page, service);
  await getRow(page, /^Lift Rides/).click();
  await startTrigger(page, "is above", "10", "Inspect the lift");
  await getRow(page, /Add Procedure/).click();
  await getInSheet(page, "Create New Procedure").click();
  await getTop(page).getByPlaceholder("Enter Procedure Name").fill("Lift check");
  await getTop(page)
    .getByPlaceholder(/Field Name/i)
    .fill("Rides so far");
  await getRow(page, "Checkbox").click();
  await page.getByRole("radio", { name: /Meter/ }).click();
  await getRow(page, /Select.* Meter/).click();
  // The list has to be there before the next line looks for a meter that must be missing from it:
  // `toBeHidden` would also pass while nothing is shown yet.
  await see(page, "All Meters");
  await expect(getTop(page).getByRole("radio", { name: "Tank Level" })).toBeHidden();
  await getTop(page).getByRole("radio", { name: "Pool Water" }).click();
  await pressInBar(page, "Save Field");
  await pressInBar(page, "Done");
  await answer(page, "No");
  const sent = getSentInput(page, "CreateMeterTrigger");
  await pressInBar(page, "Create");
  const { procedure } = await sent;
  // The new field began as a checkbox and was turned into a meter's, so both its type and the
  // chosen meter have to reach the service.
  expect(procedure.rows).toMatchObject([{ type: "METER", meterId: expect.any(Number) }]);
  await getRow(page, "Edit Inspect the lift").click();
  await getRow(page, /^Lift check/).click();
  await see(page, "Pool Water");
  const name = getTop(page).getByPlaceholder("Enter Procedure Name");
  await name.fill("Check of the lift");
  await pressInBar(page, "Save Field");
  await pressInBar(page, "Done");
  await answer(page, "No");
  const edited = getSentInput(page, "EditWorkOrderTemplate");
  await pressInBar(page, "Update");
  // Only the procedure's name was changed. Its row must still point to the same meter as when the
  // trigger was created.
  expect((await edited).procedure.rows).toMatchObject([{ meterId: procedure.rows[0].meterId }]);

  // What a colleague makes of it meanwhile stays if it was only looked at, and is shown before it is replaced.
  const { workOrderTemplateId } = await edited;
  // Stores the procedure as a colleague would, with one more row. It starts from the procedure as
  // it was first created, not from the latest one. So the name goes back to "Lift check", which is
  // why the row is looked up by that name further down, and a second call drops the row that the
  // first one added.
  const addRow = (label: string) =>
    ask(
      service,
      "mutation ($input: EditWorkOrderTemplateInput!) { editWorkOrderTemplate(input: $input) { success } }",
      {
        input: {
          workOrderTemplateId,
          procedure: { ...procedure, rows: [...procedure.rows, { type: "CHECK", label }] },
        },
      },
    );
  await getRow(page, "Edit Inspect the lift").click();
  await getRow(page, /^Check of the lift/).click();
  await pressInBar(page, "Done");
  await answer(page, "No");
  await addRow("Oil the doors");
  // The description gives the update something to send, although the procedure was only opened and
  // closed.
  await getTop(page).getByPlaceholder("Add a description").fill("Twice");
  const looked = getSentInput(page, "EditWorkOrderTemplate");
  await pressInBar(page, "Update");
  expect(await looked).not.toHaveProperty("procedure");

  await getRow(page, "Edit Inspect the lift").click();
  await getRow(page, /^Lift check/).click();
  // The person's change begins before the colleague's. After the restart the draft must still know
  // what it started from, or the new row would be replaced without being shown.
  await name.fill("Lift steps");
  await addRow("Grease the rails");
  await page.reload();
  await openTab(page, "More");
  await press(page, "Meters", /^Lift Rides/, "Edit Inspect the lift", /^Lift check/);
  await answer(page, "Continue Draft");
  await expect(name).toHaveValue("Lift steps");
  await pressInBar(page, "Done");
  await answer(page, "No");
  await pressInBar(page, "Update");
  // The first update only shows the colleague's row, the second one replaces it.
  await closeAlert(page, "Grease the rails");
  await pressInBar(page, "Update");
  await see(page, "Work Order Triggers");
});

test("a trigger takes a procedure only once each of its readings has a meter", async ({ page, service }) => {
  const { me } = await ask(
    service,
    `{ me { organization {
      meters { data { id name } }
      procedureTemplates(filters: { title: "Yearly Boiler Service" }) { data { id } }
    } } }`,
  );
  const { meters, procedureTemplates } = me.organization;
  const input = {
    meterTrigger: {
      meterId: meters.data.find(({ name }: { name: string }) => name === "Lift Rides").id,
      condition: "IS_GREATER",
      amount: 5,
      name: "Older",
    },
    workOrderTemplate: { title: "Look at the lift" },
    procedureTemplateId: procedureTemplates.data[0].id,
  };
  const create =
    "mutation ($input: CreateMeterTriggerInput!) { createMeterTrigger(input: $input) { success } }";
  // Makes the trigger directly at the service, with a template whose reading has no meter.
  await ask(service, create, { input });
  await openMeters(page, service);
  await getRow(page, /^Lift Rides/).click();
  // What the service has stored without one can still be corrected.
  await getRow(page, "Edit Older").click();
  await field(getTop(page), "Value").fill("7");
  await pressInBar(page, "Update");
  await see(page, "When Meter Reading is above 7 cycles");
  await startTrigger(page, "is above", "10", "Inspect the lift");
  await press(page, /Add Procedure/);
  await getInSheet(page, /Select|Use/).click();
  await text(page, "Yearly Boiler Service").click();
  await pressInBar(page, "Create");
  // The template asks for a reading but can't say of which meter. The trigger is stored only after
  // one has been chosen in the procedure.
  await see(page, "1 Meter is missing in the Procedure.");
  await getRow(page, /^Yearly Boiler Service/).click();
  await getRow(page, /Select.* Meter/).click();
  await getTop(page).getByRole("radio", { name: "Pool Water" }).click();
  await pressInBar(page, "Save Field");
  await pressInBar(page, "Done");
  await pressInBar(page, "Create");
  await see(page, "When Meter Reading is above 10 cycles");
});

test("a procedure that is taken out of a new trigger after a lost answer is gone", async ({
  page,
  service,
}) => {
  await openMeters(page, service);
  await getRow(page, /^Lift Rides/).click();
  await startTrigger(page, "is above", "10", "Inspect the lift");
  await press(page, /Add Procedure/);
  await getInSheet(page, /Select|Use/).click();
  await text(page, "Room Turnover").click();
  // The service has stored the trigger with its procedure, but the app doesn't learn of it.
  // Removing the procedure from the form must therefore also remove it from the stored trigger.
  await loseTrack(page, "CreateMeterTrigger", "MeterTriggerListQuery");
  await pressInBar(page, "Create");
  await closeAlert(page, "Couldn't connect");
  await page.unrouteAll();
  await press(page, /^Remove /);
  await answer(page, "Remove");
  await pressInBar(page, "Create");
  await answer(page, "Replace");
  await press(page, "Edit Inspect the lift");
  // The form offers to add a procedure, so the stored trigger has none any more.
  await see(page, /Add Procedure/);
});

test("a trigger that is corrected after a lost answer isn't made twice, nor is its procedure", async ({
  page,
  service,
}) => {
  await openMeters(page, service);
  await getRow(page, /^Lift Rides/).click();
  await startTrigger(page, "is above", "10", "Inspect the lift");
  await press(page, /Add Procedure/);
  await getInSheet(page, "Create New Procedure").click();
  await getTop(page).getByPlaceholder("Enter Procedure Name").fill("Lift check");
  await getTop(page)
    .getByPlaceholder(/Field Name/i)
    .fill("Doors close");
  await pressInBar(page, "Save Field");
  await pressInBar(page, "Done");
  // Here the procedure is also saved as a template of its own, and these templates are what is
  // counted below.
  await answer(page, "Yes");
  await loseTrack(page, "CreateMeterTrigger", "MeterTriggerListQuery");
  await pressInBar(page, "Create");
  await closeAlert(page, "Couldn't connect");
  await page.unrouteAll();
  // The form now differs from what the service has stored with the lost answer, so the next
  // attempt has to change that trigger instead of making another.
  await field(getTop(page), "Value").fill("20");
  // By then the trigger has its new value.
  await refuse(service, "EditWorkOrderTemplate");
  await pressInBar(page, "Create");
  // The first replacement saves the new value and then fails at the work order's template. The
  // second one has to finish the rest, still on the same trigger.
  await answer(page, "Replace");
  await closeAlert(page);
  await pressInBar(page, "Create");
  await answer(page, "Replace");
  await expect(getRow(page, "Edit Inspect the lift")).toHaveCount(1);
  const query =
    '{ me { organization { procedureTemplates(filters: { title: "Lift check" }) { data { id } } } } }';
  // Asks the service for the templates of that name, because a double wouldn't show in the
  // trigger's form.
  const getTemplates = async () => (await ask(service, query)).me.organization.procedureTemplates.data;
  expect(await getTemplates()).toHaveLength(1);

  // An edit saves it as another one, but only once, too.
  await press(page, "Edit Inspect the lift");
  await getRow(page, /^Lift check/).click();
  await pressInBar(page, "Done");
  await answer(page, "Yes");
  // The edit has stored a second template before its answer is lost. Updating again with another
  // title must reuse it, so the count ends at two and not at three.
  await loseTrack(page, "EditWorkOrderTemplate", "FormTemplateListQuery");
  await pressInBar(page, "Update");
  await closeAlert(page, "Couldn't connect");
  await page.unrouteAll();
  await getTop(page)
    .getByPlaceholder(/Replace the filter/)
    .fill("Look at the lift");
  await pressInBar(page, "Update");
  await expect(getRow(page, "Edit Look at the lift")).toBeVisible();
  expect(await getTemplates()).toHaveLength(2);
});

test("a new trigger whose form was left before its saving failed still has what was typed", async ({
  page,
  service,
}) => {
  await openMeters(page, service);
  await getRow(page, /^Lift Rides/).click();
  await startTrigger(page, "is above", "10", "Inspect the lift");
  // The form is left while its request is held, and the request fails only afterwards. Opening the
  // form for a new trigger has to bring back the amount and the title.
  const sent = await holdRequest(page, "mutation CreateMeterTrigger(", () => pressInBar(page, "Create"));
  await goBack(page);
  await loseRequest(page, sent);
  await getRow(page, "New Work Order Trigger").click();
  await expect(field(getTop(page), "Value")).toHaveValue("10");
  await expect(getTop(page).getByPlaceholder(/Replace the filter/)).toHaveValue("Inspect the lift");
});

test("all upcoming work orders come page by page", async ({ page, service }) => {
  const { me } = await ask(
    service,
    '{ me { organization { meters(filters: { searchQuery: "Forklift" }, pagination: { limit: 1 }) { data { id } } } } }',
  );
  const meterId = me.organization.meters.data[0].id;
  // Each passes the trigger and makes a work order. With the seed's own, that is one more than a page holds.
  for (let value = 1500; value < 4000; value += 250)
    await ask(
      service,
      `mutation { createMeterReading(input: { meterReading: { meterId: ${meterId}, value: ${value} } }) { success } }`,
    );
  await openMeters(page, service);
  await getRow(page, /^Forklift Hours/).click();
  await getRow(page, "See All").click();
  await expect(getRow(page, /#\d+/)).toHaveCount(10);
  await getRow(page, "Show more").click();
  await expect(getRow(page, /#\d+/)).toHaveCount(11);
});

test("a reading whose saving failed after its sheet was left, or that the app's end cut off, is offered again", async ({
  page,
  service,
}) => {
  await openMeters(page, service, service.people.member);
  await getRow(page, /^Forklift Hours/).click();
  await pressInBar(page, "Record Reading");
  const value = page.getByRole("dialog").getByRole("textbox");
  await value.fill("1270");
  // The request is held until both the sheet and the meter's screen have been left, so its failure
  // can't be shown where the value was typed.
  const sent = await holdRequest(page, "mutation CreateMeterReading(", () =>
    getInSheet(page, "Submit").click(),
  );
  await getInSheet(page, "Cancel").click();
  await expect(value).toBeHidden();
  await goBack(page);
  await loseRequest(page, sent);
  await getRow(page, /^Forklift Hours/).click();
  await pressInBar(page, "Record Reading");
  await answer(page, "Continue Draft");
  await expect(value).toHaveValue("1270");
  // The draft is open but hasn't been submitted again when the app ends, so it has to come from
  // what was saved on the device.
  await page.reload();
  await openTab(page, "More");
  await press(page, "Meters", /^Forklift Hours/, "Record Reading");
  await answer(page, "Continue Draft");
  await expect(value).toHaveValue("1270");
});

test("meters of one name in halls of one name are told apart by their sites, also where they are read", async ({
  page,
  service,
}) => {
  // Creates a location or a meter and returns its id. The kind gives both the mutation's name and
  // the field inside it: "Meter" becomes `createMeter` with `meter`, and the id is read from the
  // answer under the same two names.
  const make = async (kind: "Location" | "Meter", fields: string): Promise<number> => {
    const entity = kind.toLowerCase();
    const mutation = `create${kind}(input: { ${entity}: { ${fields} } }) { ${entity} { id } }`;
    return (await ask(service, `mutation { ${mutation} }`))[`create${kind}`][entity].id;
  };
  const rows: object[] = [];
  for (const site of ["North Site", "South Site"]) {
    // The inner call makes the site first, and its id becomes the hall's parent. So there are two
    // halls called Arena that differ only in their sites.
    const hall = await make(
      "Location",
      `name: "Arena", parentId: ${await make("Location", `name: "${site}"`)}`,
    );
    const meterId = await make("Meter", `name: "Games Played", unit: "cycles", locationId: ${hall}`);
    rows.push({ type: "METER", label: `Counter ${rows.length + 1}`, meterId });
    const trigger = `meterTrigger: { meterId: ${meterId}, condition: IS_GREATER, amount: 90 }`;
    const template = `workOrderTemplate: { title: "Polish the floor", locationId: ${hall} }`;
    await ask(service, `mutation { createMeterTrigger(input: { ${trigger}, ${template} }) { success } }`);
  }
  await makeWorkOrder(service, "Opening check", service.people.admin, rows);
  await openMeters(page, service);
  await expect(getRow(page, /^Games Played/)).toContainText([/Arena, North Site/, /Arena, South Site/]);
  await getRow(page, /^Games Played/)
    .last()
    .click();
  await getRow(page, /^Edit /).click();
  await see(page, "Arena, South Site");
  await goBack(page);
  await pressInBar(page, "Record Reading");
  const value = page.getByRole("dialog").getByRole("textbox");
  await value.fill("80");
  // The reading belongs to the meter at South Site, but its failure arrives while the one at North
  // Site is open. The message therefore has to name the hall and the site, as the meter's name
  // alone would point to the wrong one.
  const reading = await holdRequest(page, "mutation CreateMeterReading(", () =>
    getInSheet(page, "Submit").click(),
  );
  await getInSheet(page, "Cancel").click();
  await expect(value).toBeHidden();
  await goBack(page);
  await getRow(page, /^Games Played/)
    .first()
    .click();
  await see(page, "Parent North Site");
  expect(await loseRequest(page, reading)).toContain("Games Played (Arena, South Site)");
  await openTab(page, "Work Orders");
  await getRow(page, /^Opening check/).click();
  await getRow(page, /^Start Procedure/).click();
  await expect(getRow(page, /^Games Played/)).toContainText(["Arena, North Site", "Arena, South Site"]);
  await goBack(page);
  await chooseOption(page, "Copy to New Work Order");
  // The form of the copied work order has to tell the two meters apart in its procedure as well.
  await getRow(page, /^Check/).click();
  await see(page, "Arena, South Site");
});

test("a step that reads a deleted meter says so: the new one would stay without readings", async ({
  page,
  service,
}) => {
  const { me } = await ask(service, "{ me { organization { meters { data { id } } } } }");
  const [{ id: meterId }] = me.organization.meters.data;
  await makeWorkOrder(service, "Evening round", service.people.admin, [
    { type: "METER", label: "Tank A", meterId },
  ]);
  // The meter is deleted only after the work order refers to it, so the step keeps pointing to a
  // meter that is gone.
  await ask(service, `mutation { archiveMeter(meterId: ${meterId}, archive: true) { success } }`);
  await openMeters(page, service);
  await openTab(page, "Work Orders");
  await getRow(page, /^Evening round/).click();
  await getRow(page, /^Start Procedure/).click();
  await see(page, "This Meter was deleted.");
});
