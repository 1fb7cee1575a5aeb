import { use } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { getOtherForms } from "#/data/store/otherForm";
import type { ScreenProps } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { AuthUserContext } from "#/session/AuthUserContext";
import { CreateTagDocument } from "#/settings/categories/form/CreateTag.generated";
import { TagFormContainer, type TagFormValues } from "#/settings/categories/form/TagFormContainer";
import { usePatchTagList } from "#/settings/categories/usePatchTagList";
import { useDraft } from "#/ui/entities/useDraft";

type Props = ScreenProps["screens.tag.create"] & ComponentProps;

export function TagCreateScreen({ componentId, defaultLabel = "", onDone }: Props) {
  const { organization } = use(AuthUserContext);
  const patchTagList = usePatchTagList();
  const { sendDraft, ...draft } = useDraft(getOtherForms<TagFormValues>(), "new-tag", {
    isPrepared: !!defaultLabel,
  });
  const [createTag] = useZLMutation(CreateTagDocument, {
    update: (cache, { data }) => patchTagList(cache, data?.createTag?.tag),
  });
  if (!organization) return null;
  const defaults = { label: defaultLabel, description: "" };

  const create = async (changes: Partial<TagFormValues>) => {
    const input = { tag: { ...defaults, ...changes }, organizationId: organization.id };
    const pending = createTag({ variables: { input } });
    const run = await sendDraft(runSingleMutation(pending));
    if (run.success) {
      Analytics.trackMutation("tag.create");
      const wasOpen = await navigation.close(componentId, { waitsForReturn: !!onDone });
      if (wasOpen && run.data.tag) onDone?.(run.data.tag);
    }
    return run;
  };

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
