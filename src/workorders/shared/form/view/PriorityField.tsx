/*
 * Shows a titled selector for the priority, with its error below, and reports a choice as a change
 * to the draft.
 */
import { IWorkOrderPriority } from "#/data/schema.generated";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { FieldInfoText } from "#/ui/inputs/FieldInfoText";
import { SectionTitle } from "#/ui/rows/Section";
import { PriorityTabSelector } from "#/workorders/shared/form/PriorityTabSelector";

interface Props {
  title: string;
  /**
   * A missing priority is shown as None but not written to the draft: onChange runs only when the
   * selector reports a choice, so the two cases stay distinct for whoever checks the values.
   */
  priority?: IWorkOrderPriority;
  errorText?: string;
  onChange: (changes: { priority: IWorkOrderPriority }) => void;
}

export const PriorityField = ({ title, priority = IWorkOrderPriority.None, errorText, onChange }: Props) => (
  <>
    <Spacer.Small />
    <SectionTitle>{title}</SectionTitle>
    <PaddedContainer>
      <PriorityTabSelector
        theme="gray"
        priority={priority}
        onChange={(chosen) => onChange({ priority: chosen })}
      />
      <FieldInfoText errorText={errorText} />
    </PaddedContainer>
    <Spacer />
  </>
);
