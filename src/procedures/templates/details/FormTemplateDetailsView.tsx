/*
 * Shows a template as a scrolling list of its fields, below a header and the deletion notice, with
 * an optional button for starting a work order. Each field can be filled in for a trial, with its
 * entries held in the state of its own PreviewRow, so they vanish with the screen. Scrolling is
 * reported to the parent only when the content leaves the top or returns to it.
 */
import { useRef, useState } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import type { FillRowChange, FillRowProps } from "#/procedures/shared/fillRowProps";
import { FormItemFillRow } from "#/procedures/shared/FormItemFillRow";
import { ProcedureHeader } from "#/procedures/shared/ProcedureHeader";
import { DeletedTemplateNotice } from "#/procedures/templates/details/DeletedTemplateNotice";
import type { FormTemplate } from "#/procedures/templates/operations/queries";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import type { ScrollView } from "#/ui/containers/ScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { BottomButtonBar } from "#/ui/controls/BottomButtonBar";
import { Button } from "#/ui/controls/Button";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";

interface Props {
  componentId: string;
  template: FormTemplate;
  /**
   * Left undefined when the user may not create work orders; the whole button bar then disappears.
   */
  onStartWorkOrder?: () => void;
  /** The content has left the top, or is back there. */
  onScrolledChange: (isScrolled: boolean) => void;
}

export function FormTemplateDetailsView({
  componentId,
  template,
  onStartWorkOrder,
  onScrolledChange,
}: Props) {
  const { t, labels } = useTexts();
  const scrollView = useRef<ScrollView>(null);
  // A ref and not state, because a change here should not render the list again.
  const wasScrolled = useRef(false);

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // The first 5 points still count as the top. Offsets of 0, 3, 8, 20 and 2 lead to two calls:
    // true at 8 and false at 2.
    const isScrolled = nativeEvent.contentOffset.y > 5;
    if (isScrolled !== wasScrolled.current) onScrolledChange(isScrolled);
    wasScrolled.current = isScrolled;
  }

  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView
        scrollViewRef={scrollView}
        backgroundColor="backgroundShade"
        bounces={false}
        scrollEventThrottle={16}
        onScroll={followScroll}
      >
        <ProcedureHeader procedure={template} />
        <DeletedTemplateNotice archivedAt={template.archivedAt} />
        <Spacer.Small />
        {template.rows.map((row) => (
          <PreviewRow
            key={row.id}
            componentId={componentId}
            formItem={row}
            parentScrollViewRef={scrollView}
          />
        ))}
        <Spacer />
      </FormScrollView>
      {onStartWorkOrder && (
        <BottomButtonBar
          rightButton={
            <Button text={t("workOrders::actions.useInNewWorkOrder", labels)} onPress={onStartWorkOrder} />
          }
        />
      )}
    </KeyboardAvoidingWrapper>
  );
}

/** A field to try out: what is entered goes nowhere. */
function PreviewRow(props: Pick<FillRowProps, "componentId" | "formItem" | "parentScrollViewRef">) {
  // Starts empty for each field and collects what is entered, both value and notes.
  const [entered, setEntered] = useState<FillRowChange>({});
  // A change may hold just one part, so it is laid over the old entries: a value followed by notes
  // keeps both. An earlier fault is dropped unless the new change brings one. The row argument is
  // not needed, as each state belongs to a single field.
  const enter = (_row: unknown, change: FillRowChange) =>
    setEntered((old) => ({ ...old, fault: undefined, ...change }));
  // Changes while typing and committed ones take the same way, since there is nothing to save.
  return (
    <FormItemFillRow
      {...props}
      insideTemplate
      value={entered.value}
      notes={entered.notes}
      lastChange={entered}
      onChange={enter}
      onCommitChange={enter}
    />
  );
}
