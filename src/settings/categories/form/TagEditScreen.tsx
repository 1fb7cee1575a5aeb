import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { getOtherForms } from "#/data/store/otherForm";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { useTagDetailsQuery } from "#/settings/categories/details/useTagDetailsQuery";
import { EditTagDocument } from "#/settings/categories/form/EditTag.generated";
import {
  type OnTagError,
  TagFormContainer,
  type TagFormValues,
} from "#/settings/categories/form/TagFormContainer";
import { useDraft } from "#/ui/entities/useDraft";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function TagEditScreen({ componentId, tagId }: PropsOf<"screens.tag.edit">) {
  const { data, ...query } = useTagDetailsQuery({ id: tagId });
  const { saveDraft, ...draft } = useDraft(getOtherForms<TagFormValues>(), `tag-${tagId}`);
  const [editTag] = useZLMutation(EditTagDocument);

  async function update(tag: Partial<TagFormValues>, onError: OnTagError) {
    const pending = editTag({ variables: { input: { tagId, tag } } });
    const saved = await saveDraft(runSingleMutation(pending, { onError }));
    if (saved) await navigation.close(componentId);
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        data?.tag && (
          <TagFormContainer
            {...draft}
            componentId={componentId}
            isEdit
            defaults={{ label: data.tag.label, description: data.tag.description?.text ?? "" }}
            onSubmit={update}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
