import { useEffect, useRef, useState } from "react";
import { Keyboard, type TextInput } from "react-native";
import { makeSafePromise } from "#/data/errors/makeSafe";
import { IOnboardingStep } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { makeButton } from "#/layouts/buttons";
import { CreateMultipleWorkOrderFlowView } from "#/onboarding/creator/multiple/CreateMultipleWorkOrderFlowView";
import { NewWorkOrderRow } from "#/onboarding/creator/multiple/NewWorkOrderRow";
import { WorkOrderDetailsSheetContainer } from "#/onboarding/creator/multiple/sheet/WorkOrderDetailsSheetContainer";
import { useCompletion } from "#/onboarding/creator/multiple/useCompletion";
import { useRowActions } from "#/onboarding/creator/multiple/useRowActions";
import { useCreateFromTitle } from "#/onboarding/creator/useCreateFromTitle";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { Colors } from "#/theme/Colors";
import { useBooleanState } from "#/ui/hooks/useBooleanState";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useWorkOrderListQuery } from "#/workorders/shared/data/list/useWorkOrderListQuery";

const TAG = "Onboarding::CreateMultipleWorkOrderFlowContainer";

/** Here the creator types titles one after the other, and each becomes a work order at once. */
export function CreateMultipleWorkOrderFlowContainer({ componentId }: ComponentProps) {
  const { t } = useTranslation();
  const { data, ...query } = useWorkOrderListQuery(true, {}, { componentId });
  const { create, clear, input } = useCreateFromTitle(
    IOnboardingStep.CreatorCreateMultipleWorkOrderFlow,
    `${TAG}::Create`,
  );
  const inputRef = useRef<TextInput>(null);
  const [selectedId, setSelectedId] = useState<number>();
  const [isSheetShown, showSheet, hideSheet] = useBooleanState();
  const { submit } = useSubmission();

  const organization = data?.me?.organization;
  const workOrders = organization?.workOrders?.data ?? [];
  const reload = makeSafePromise(`${TAG}::Refetch`, () => query.refetch());
  const rowActions = useRowActions({ componentId, tag: TAG, onRefetch: reload });
  const complete = useCompletion(componentId, TAG, workOrders);

  const isEmpty = workOrders.length === 0 && !input.value;
  useEffect(() => {
    const text = t(isEmpty ? "actions.skip" : "actions.done");
    const button = makeButton(isEmpty ? "Skip" : "Done", { text, color: Colors.textEmphasis });
    navigation.mergeOptions(componentId, { topBar: { rightButtons: [button] } });
  }, [componentId, isEmpty, t]);
  async function add() {
    if (!(await create())) return false;
    clear();
    return true;
  }

  useNavigationButtonPress(
    () =>
      void submit(async () => {
        // What stands in the field is meant to be done, too.
        if (!input.value.trim() || (await add())) complete();
      }),
    componentId,
    "Done",
  );
  useNavigationButtonPress(
    () => {
      Analytics.trackEvent(`${TAG}::Skip`);
      complete();
    },
    componentId,
    "Skip",
  );

  function addNext() {
    // Before the answer: later, the keyboard could cover a sheet that was opened meanwhile.
    inputRef.current?.focus();
    return add();
  }

  function open(workOrderId: number) {
    Keyboard.dismiss();
    setSelectedId(workOrderId);
    showSheet();
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        organization && (
          <>
            <CreateMultipleWorkOrderFlowView
              input={{ ...input, inputRef }}
              onAdd={() => void submit(addNext)}
              onRefresh={reload}
            >
              {workOrders.map((workOrder) => (
                <NewWorkOrderRow
                  key={workOrder.id}
                  workOrder={workOrder}
                  onOpen={() => open(workOrder.id)}
                  onStatus={() => rowActions.offerStatuses(workOrder)}
                  onAssign={() => rowActions.offerAssignment(workOrder)}
                />
              ))}
            </CreateMultipleWorkOrderFlowView>
            {selectedId !== undefined && (
              <WorkOrderDetailsSheetContainer
                key={selectedId}
                componentId={componentId}
                workOrderId={selectedId}
                show={isSheetShown}
                onClose={hideSheet}
                onRefetchParent={reload}
              />
            )}
          </>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
