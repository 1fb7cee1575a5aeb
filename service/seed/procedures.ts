/*
 * Writes a fixed table of form templates and returns them in a map by title. Later steps find a
 * procedure through that title, so the map is the link between this table and the work orders that
 * name a procedure. The fields keep the order in which the table lists them.
 */
import type { FormChoice, FormField, FormTemplateRow } from "../data/rows";
import { choicesOf } from "../rules/forms";
import type { Seeder } from "./Seeder";

const choices = (...labels: string[]): FormChoice[] => labels.map((label) => ({ label, color: null }));

/**
 * A row is a type, a label and, where needed, the choices. Order matters, because the sample work
 * orders give their answers by position: in "Monthly Pump Inspection" index 3 is "Seals are tight"
 * and index 5 the pressure. Titles have to differ, as they become the keys of the map.
 */
const templates: [title: string, description: string, rows: [FormField["type"], string, FormChoice[]?][]][] =
  [
    [
      "Monthly Pump Inspection",
      "Lock out the pump before you open the housing.",
      [
        ["HEADER", "Before you start"],
        ["CHECK", "Pump is locked out"],
        ["HEADER", "Inspection"],
        ["RADIO_STANDARD_TEST", "Seals are tight"],
        ["RADIO_STANDARD_TEST", "No unusual noise"],
        ["NUMBER", "Pressure in bar"],
        ["FILE_IMG", "Picture of the gauge"],
        ["TEXT", "Remarks"],
      ],
    ],
    [
      "Room Turnover",
      "",
      [
        ["CHECKLIST", "Replaced", choices("Bed linen", "Towels", "Soap")],
        ["RADIO_YESNONA", "Air conditioning works"],
        ["RADIO", "Condition of the carpet", choices("Good", "Worn", "Replace")],
        ["FILE_SIGNATURE", "Signature"],
      ],
    ],
    [
      "Conveyor Belt Replacement",
      "Two people, about an hour.",
      [
        ["CHECK", "Power is off"],
        ["NUMBER_AMOUNT", "Cost of the belt"],
        ["DATE", "Next replacement"],
        ["FILE", "Delivery note"],
        ["RADIO_STANDARD_TEST", "Belt runs straight"],
      ],
    ],
    ["Fire Extinguisher Check", "", [["RADIO_STANDARD_TEST", "Pressure in the green range"]]],
  ];

export function seedProcedures(seeder: Seeder): Map<string, FormTemplateRow> {
  const { db } = seeder;
  return new Map(
    templates.map(([title, description, rows], index) => {
      // The picture and file fields are taken out here, or the spread below would carry them into
      // the template. The ages come to 150, 139, 128 and 117 days, with persons 0 and 1 taking
      // turns.
      const { thumbnailId: _, attachmentIds: __, ...base } = seeder.base(index % 2, 150 - index * 11);
      const template = db.formTemplates.write({
        ...base,
        title,
        description,
        libraryUid: null,
        rows: rows.map(([type, label, given = []]) => ({
          id: seeder.id(),
          type,
          label,
          isDateAndTime: false,
          choices: choicesOf(type, given),
          attachmentId: null,
          meterId: null,
        })),
      });
      return [title, template];
    }),
  );
}
