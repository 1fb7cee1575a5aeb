import { hasChanges } from "#/data/graphql/hasChanges";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { partForm } from "#/data/store/partForm";
import type { PropsOf } from "#/layouts/screens";
import { PartDetailsQueryDocument } from "#/parts/details/PartDetailsQuery.generated";
import { EditPartDocument } from "#/parts/form/EditPart.generated";
import { getPartDetailsForm } from "#/parts/form/getPartDetailsForm";
import { PartForm } from "#/parts/form/PartForm";
import { getUpdateObject } from "#/parts/form/partInputs";
import { makeCodeOnce } from "#/parts/shared/codes/makeCodeOnce";
import { navigation } from "#/platform/navigation/navigation";
import { useDraft } from "#/ui/entities/useDraft";
import { useMergedDraft } from "#/ui/entities/useMergedDraft";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function PartEditScreen({ componentId, partId }: PropsOf<"screens.part.edit">) {
  const { data, ...query } = useZLQuery(PartDetailsQueryDocument, { variables: { id: partId } });
  const { saveDraft, ...draft } = useDraft(partForm, partId);
  const [editPart] = useZLMutation(EditPartDocument);
  const { form, onChangeForm, sendMerged } = useMergedDraft(
    draft,
    { data, ...query },
    ({ part }) => part && getPartDetailsForm(part),
  );

  async function update() {
    if (hasChanges(getUpdateObject(form))) {
      const pending = sendMerged((draft, fresh) => {
        const part = getUpdateObject(makeCodeOnce(draft, form.base, fresh?.part?.sku?.sku));
        return editPart({ variables: { input: { partId, part } } });
      });
      const saved = await saveDraft(runSingleMutation(pending));
      if (!saved) return;
    }
    await navigation.close(componentId);
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        data?.part && (
          <PartForm
            componentId={componentId}
            isEdit
            form={form}
            defaultForm={getPartDetailsForm(data.part)}
            canEditCost={data.part.canEditCost}
            canRestock={data.part.canRestock}
            onChange={onChangeForm}
            onSubmit={update}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
