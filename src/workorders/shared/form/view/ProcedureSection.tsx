/*
 * Shows the procedure attached to a work order as a card, or else a button that offers two ways to
 * add one: building it or picking a template. The right to edit decides whether the card can be
 * pressed or detached, and whether errors and hints appear under it. Building, picking and
 * detaching are done by the parent's callbacks.
 */
import { IFormRowType } from "#/data/schema.generated";
import { isDefaultLabel, useTexts } from "#/i18n/entityLabels";
import { ProcedureCard } from "#/procedures/shared/ProcedureCard";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { Button } from "#/ui/controls/Button";
import { PlusIcon } from "#/ui/icons/actions";
import { FieldInfoText } from "#/ui/inputs/FieldInfoText";
import { SectionTitle } from "#/ui/rows/Section";
import { useActions } from "#/ui/sheets/useActions";
import { ThemedText } from "#/ui/text/ThemedText";
import { nameMetersOfOthers } from "#/workorders/shared/form/procedureOfDraft";
import type { RowProps } from "#/workorders/shared/form/view/rowProps";

export interface ProcedureSectionProps {
  mode: "create" | "edit";
  canEditProcedure: boolean;
  /**
   * Left out when the attached procedure has to stay: the card then can't detach it, and the hint
   * below says so.
   */
  onDetachProcedure?: () => void;
  onGoToFormBuilder: () => void;
  onGoToFormTemplatePick: () => void;
}

export function ProcedureSection({
  values: { inputForm, saveFormAsTemplate, asset },
  errors,
  mode,
  canEditProcedure,
  onDetachProcedure,
  onGoToFormBuilder,
  onGoToFormTemplatePick,
}: ProcedureSectionProps & RowProps) {
  const { t, labels } = useTexts();
  const showActions = useActions();
  // Stands after the hooks, so that they run in the same order in every render. Without the right
  // to edit, an attached procedure is still shown, but an empty section would offer nothing.
  if (!inputForm && !canEditProcedure) return null;

  // The order of the checks matters: that the procedure can't be removed outranks that it will be
  // saved as a template, so with both true only the first is told. The result is shown only to
  // those who can edit the procedure.
  function getInformation() {
    const words = { procedure: labels.procedure.toLowerCase() };
    if (!inputForm) return undefined;
    if (!onDetachProcedure) return t("work-orders-form::procedureCannotBeRemoved", words);
    if (!saveFormAsTemplate) return undefined;
    return t(
      mode === "create"
        ? "work-orders-form::procedureWillBeSavedCreate"
        : "work-orders-form::procedureWillBeSavedEdit",
      words,
    );
  }

  // Both ways end in the parent: this only opens the sheet of actions.
  const offerWays = () =>
    showActions([
      { text: t("procedures::createNewProcedure", labels), onPress: onGoToFormBuilder },
      { text: t("procedures::selectProcedureTemplate", labels), onPress: onGoToFormTemplatePick },
    ]);
  // Computed from the procedure and the picked asset, so the warning follows when either changes.
  // An empty result shows no warning. Unlike the hint and the error, it is shown without the right
  // to edit too.
  const names = nameMetersOfOthers(inputForm, asset);
  // An organization that renamed its procedures gets a text with its own label in it; the other
  // text is given no labels.
  const hasOwnName = !isDefaultLabel("procedure", labels.procedure);

  // Headings don't count as steps: a procedure with one heading and three other items shows 3.
  return (
    <>
      <Spacer.Small />
      <SectionTitle>{labels.procedure}</SectionTitle>
      <PaddedContainer>
        {inputForm ? (
          <ProcedureCard
            title={inputForm.title ?? ""}
            stepsCount={(inputForm.formItems ?? []).filter(({ type }) => type !== IFormRowType.Header).length}
            onPress={canEditProcedure ? onGoToFormBuilder : undefined}
            onDetach={canEditProcedure ? onDetachProcedure : undefined}
          />
        ) : (
          <>
            <ThemedText color="textSupporting" size="Small">
              {hasOwnName
                ? t("work-orders-form::actions.createOrAttachProcedure", labels)
                : t("work-orders-form::actions.createOrAttachProcedureChecklist")}
            </ThemedText>
            <Spacer.Small />
            <Button
              text={t("procedures::addProcedure", labels)}
              btnStyle="lightTheme"
              icon={PlusIcon}
              isFlex={false}
              onPress={offerWays}
            />
          </>
        )}
        {!!names && <FieldInfoText warningText={t("work-orders-form::readingsGoTo", { ...labels, names })} />}
        {canEditProcedure && <FieldInfoText errorText={errors.inputForm}>{getInformation()}</FieldInfoText>}
      </PaddedContainer>
      <Spacer />
    </>
  );
}
