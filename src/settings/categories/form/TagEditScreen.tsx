import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { getOtherForms } from "#/data/store/otherForm";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import type { ITagDetailsQuery } from "#/settings/categories/details/TagDetailsQuery.generated";
import { useTagDetailsQuery } from "#/settings/categories/details/useTagDetailsQuery";
import { EditTagDocument } from "#/settings/categories/form/EditTag.generated";
import {
  type OnTagError,
  TagFormContainer,
  type TagFormValues,
} from "#/settings/categories/form/TagFormContainer";
import { useDraft } from "#/ui/entities/useDraft";
import { useMergedDraft } from "#/ui/entities/useMergedDraft";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

const toForm = ({ tag }: ITagDetailsQuery) =>
  tag && { label: tag.label, description: tag.description?.text ?? "" };

export function TagEditScreen({ componentId, tagId }: PropsOf<"screens.tag.edit">) {
  const { data, ...query } = useTagDetailsQuery({ id: tagId });
  const { saveDraft, ...held } = useDraft(getOtherForms<TagFormValues>(), `tag-${tagId}`);
  const [editTag] = useZLMutation(EditTagDocument);
  const stored = data && toForm(data);
  const { sendMerged, ...draft } = useMergedDraft(held, { data, ...query }, toForm);

  async function update(onError: OnTagError) {
    const pending = sendMerged((tag) => editTag({ variables: { input: { tagId, tag } } }));
    const saved = await saveDraft(runSingleMutation(pending, { onError }));
    if (saved) await navigation.close(componentId);
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        stored && (
          <TagFormContainer {...draft} componentId={componentId} isEdit defaults={stored} onSubmit={update} />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
