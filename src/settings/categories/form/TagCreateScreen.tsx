import { createOnce, isNamed } from "#/data/graphql/late/createOnce";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { getOtherForms } from "#/data/store/otherForm";
import type { PropsOf } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { TagDetailsQueryDocument } from "#/settings/categories/details/TagDetailsQuery.generated";
import { CreateTagDocument } from "#/settings/categories/form/CreateTag.generated";
import { EditTagDocument } from "#/settings/categories/form/EditTag.generated";
import {
  type OnTagError,
  TagFormContainer,
  type TagFormValues,
} from "#/settings/categories/form/TagFormContainer";
import { TagListQueryDocument } from "#/settings/categories/TagListQuery.generated";
import { usePatchTagList } from "#/settings/categories/usePatchTagList";
import { useDraft } from "#/ui/entities/useDraft";

export function TagCreateScreen({ componentId, defaultLabel = "", onDone }: PropsOf<"screens.tag.create">) {
  const { organization } = useAuthUserRole();
  const patchTagList = usePatchTagList();
  const { saveDraft, ...draft } = useDraft(getOtherForms<TagFormValues>(), "new-tag", {
    start: defaultLabel ? { label: defaultLabel } : {},
  });
  const [editTag] = useZLMutation(EditTagDocument);
  const [createTag] = useZLMutation(CreateTagDocument, {
    update: (cache, { data }) => patchTagList(cache, data?.createTag?.tag),
  });
  const defaults = { label: defaultLabel, description: "" };

  async function create(onError: OnTagError) {
    if (!organization) return;
    const { label, description } = { ...defaults, ...draft.form };
    const input = { tag: { label, description }, organizationId: organization.id };
    const pending = createOnce(draft, input.tag, {
      async findAlike(sent, errand) {
        const { me } = await errand.query(TagListQueryDocument, {});
        return (me?.organization?.tags ?? []).filter(isNamed(sent.label));
      },
      getCreator: async ({ id }, errand) =>
        (await errand.query(TagDetailsQueryDocument, { id })).tag?.creator,
      send: () => createTag({ variables: { input } }),
      async edit({ id: tagId }, tag) {
        const { data } = await editTag({ variables: { input: { tagId, tag } } });
        return data?.editTag;
      },
      toAnswer: (outcome, tag) => ({ data: { createTag: { ...outcome, tag } } }),
    });
    const saved = await saveDraft(runSingleMutation(pending, { onError }));
    if (!saved) return;
    Analytics.trackMutation("tag.create");
    const wasOpen = await navigation.close(componentId, { waitsForReturn: !!onDone });
    if (wasOpen && saved.tag) onDone?.(saved.tag);
  }

  return (
    <TagFormContainer
      {...draft}
      componentId={componentId}
      isEdit={false}
      defaults={defaults}
      onSubmit={create}
    />
  );
}
