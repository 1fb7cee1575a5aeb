import { addToCachedLists } from "#/data/graphql/cachedLists";
import { createOnce, isNamed } from "#/data/graphql/late/createOnce";
import { useSentNote } from "#/data/graphql/late/useSentNote";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useTexts } from "#/i18n/entityLabels";
import type { PropsOf } from "#/layouts/screens";
import { CreatePartTypeDocument } from "#/parts/types/CreatePartType.generated";
import { highlightCriticalPartPickedValueStyle } from "#/parts/types/highlightCriticalPart";
import { PartTypeListQueryDocument } from "#/parts/types/PartTypeListQuery.generated";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { PartPlaceholder } from "#/ui/illustrations/placeholders";
import { TypePicker } from "#/ui/pickers/TypePicker";

export function PartTypePickerScreen({ componentId, ...picker }: PropsOf<"screens.part.type.picker">) {
  const { t, labels } = useTexts();
  const { partTypes } = useOrganizationPermissions();
  const { data, ...query } = useZLQuery(PartTypeListQueryDocument);
  const owner = data?.me?.organization;
  const note = useSentNote();
  const [createPartType] = useZLMutation(CreatePartTypeDocument, {
    update(cache, answer) {
      const type = answer.data?.createPartType?.type;
      if (type && owner) addToCachedLists(cache, type, { owner, field: "partTypes" });
    },
  });
  function create(label: string) {
    const input = { type: { label }, organizationId: owner?.id };
    const pending = createOnce(note, input, {
      async findAlike(_, errand) {
        const { me } = await errand.query(PartTypeListQueryDocument, {});
        return (me?.organization?.partTypes ?? []).filter(isNamed(label));
      },
      send: () => createPartType({ variables: { input } }),
      toAnswer: (outcome, type) => ({ data: { createPartType: { ...outcome, type } } }),
    });
    return runSingleMutation(pending);
  }

  return (
    <TypePicker
      {...picker}
      componentId={componentId}
      submitButtonId="PartTypePickerSubmit"
      types={owner?.partTypes}
      request={query}
      texts={{
        noTypesYet: t("parts-types::noPartTypesYet", labels),
        startAdding: t("parts-types::startAddingTypes", labels),
        askAdministrator: t("parts-types::askAdmin", labels),
        create: t("parts-types::createType"),
        sheetTitle: t("parts-types::partType", labels),
        placeholder: t("parts-types::placeholder", labels),
        getSearchTitle: (text) => t("parts-types::typesContainingQuery", { query: text }),
      }}
      emptyIcon={PartPlaceholder}
      canCreate={!!partTypes?.create}
      decoratePickedValueStyle={highlightCriticalPartPickedValueStyle}
      onCreate={create}
    />
  );
}
