import { useState } from "react";
import { ICustomFieldType } from "#/data/schema.generated";
import type { Assignee } from "#/layouts/props/entities";
import { Button } from "#/ui/controls/Button";
import { type DayMark, MonthCalendar } from "#/ui/controls/MonthCalendar";
import { Example } from "#/ui/gallery/Example";
import { type CustomField, CustomFieldInput } from "#/ui/inputs/CustomFieldInput";
import { DatePickerButton } from "#/ui/inputs/DatePickerButton";
import { DescriptionInput } from "#/ui/inputs/DescriptionInput";
import { FieldInfoText } from "#/ui/inputs/FieldInfoText";
import { AssigneesSectionRow } from "#/ui/rows/AssigneesSectionRow";
import type { DueDate } from "#/ui/sheets/DueDate";
import { DueDateSheetContainer } from "#/ui/sheets/DueDateSheetContainer";
import { ThemedText } from "#/ui/text/ThemedText";

function Field({ value: initial = "", ...customField }: CustomField & { value?: string }) {
  const [value, setValue] = useState(initial);
  return (
    <>
      <ThemedText size="Small">{customField.label}</ThemedText>
      <CustomFieldInput componentId="" customField={customField} value={value} onChange={setValue} />
    </>
  );
}

function DueDateExample() {
  const [isShown, setShown] = useState(false);
  const [dueDate, setDueDate] = useState<DueDate | null>(null);
  return (
    <>
      <Button
        text={dueDate?.date ?? "No due date"}
        btnStyle="lightTheme"
        isFlex={false}
        onPress={() => setShown(true)}
      />
      <DueDateSheetContainer
        dueDate={dueDate}
        show={isShown}
        includeCancel
        onPick={setDueDate}
        onClose={() => setShown(false)}
      />
    </>
  );
}

const person = (id: number, firstName: string, lastName: string): Assignee => ({
  __typename: "User",
  id,
  firstName,
  lastName,
  img: null,
});
const team: Assignee = {
  __typename: "Team",
  id: 1,
  name: "Second shift of the hardening line",
  color: "#855EF4",
  img: null,
};

function getMark(day: Date): DayMark | undefined {
  const date = day.getDate();
  if (date > 20 && date < 25) return { period: { isStart: date === 21, isEnd: date === 24 } };
  if (date % 6 === 3) return { dots: ["accent", "error", "success"] };
  return date === 14 ? { color: "success" } : undefined;
}

export const FieldsGallery = () => (
  <>
    <Example title="CustomFieldInput" padded>
      <Field type={ICustomFieldType.Oneline} label="Serial number" value="TX-4400" />
      <Field type={ICustomFieldType.Multiline} label="Notes" description="What to look out for" />
      <Field type={ICustomFieldType.Number} label="Pressure" />
      <Field type={ICustomFieldType.SingleSelect} label="Voltage" />
      <Field type={ICustomFieldType.SingleSelect} label="Voltage" value="400 V" />
      <Field type={ICustomFieldType.Date} label="Warranty until" />
      <Field type={ICustomFieldType.Datetime} label="Last inspection" value="2024-05-03T12:30:00.000Z" />
      <Field type={ICustomFieldType.Date} label="Built" value="last spring" />
    </Example>
    <Example title="DueDateSheetContainer" padded>
      <DueDateExample />
    </Example>
    <Example title="MonthCalendar">
      <MonthCalendar selectedDay={new Date(2024, 4, 3)} getMark={getMark} onDayPress={() => {}} />
    </Example>
    <Example title="DatePickerButton" padded>
      <DatePickerButton value="05/03/2024" inputStyle="procedure" />
      <DatePickerButton dateFormat="MM/DD/YYYY" inputStyle="procedure" activeState={false} isDisabled />
      <DatePickerButton value="05/03/2024" isFocused />
    </Example>
    <Example title="AssigneesSectionRow">
      <AssigneesSectionRow label="Assigned to" assignees={[]} onPress={() => {}} />
      <AssigneesSectionRow
        label="Assigned to"
        assignees={[person(1, "Ana", "Ortiz"), person(2, "Wim", "de Vries"), team]}
        onPress={() => {}}
      />
      <AssigneesSectionRow label="Assigned to" assignees={[team]} onPress={() => {}} />
    </Example>
    <Example title="DescriptionInput, FieldInfoText" padded>
      <DescriptionInput placeholder="Describe the fault" />
      <FieldInfoText>Everybody can read this.</FieldInfoText>
      <FieldInfoText warningText="Nobody is assigned." />
      <FieldInfoText errorText="A description is required." />
    </Example>
  </>
);
