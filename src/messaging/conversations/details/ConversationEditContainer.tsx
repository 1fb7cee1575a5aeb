import { useState } from "react";
import { StyleSheet } from "react-native";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { getOtherForms } from "#/data/store/otherForm";
import { useTranslation } from "#/i18n/i18n";
import { makeButton } from "#/layouts/buttons";
import type { PropsOf } from "#/layouts/screens";
import {
  type ConversationDetails,
  useConversationDetailsQuery,
} from "#/messaging/conversations/details/useConversationDetailsQuery";
import { EditConversationDocument } from "#/messaging/conversations/details/EditConversation.generated";
import { isAndroid } from "#/platform/device/device";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { baseUnit } from "#/theme/Dimensions";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { useDraft } from "#/ui/entities/useDraft";
import { useMergedDraft } from "#/ui/entities/useMergedDraft";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideDynamicNavigationButton } from "#/ui/navigation/ProvideDynamicNavigationButton";
import { PictureInput } from "#/ui/pictures/PictureInput";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = PropsOf<"screens.conversation.edit">;

/** A group without a picture shows its members' portraits. There may be a single one, of whichever member. */
function getOwnPicture(images: readonly string[], members: ConversationDetails["users"]): string {
  const [image = "", ...others] = images;
  return others.length > 0 || members.some(({ img }) => img === image) ? "" : image;
}

export function ConversationEditContainer({ img, ...props }: Props) {
  const { data, ...query } = useConversationDetailsQuery({ id: props.conversationId });
  const members = data?.conversation?.users;
  return (
    <StandardQueryHandlerContainer componentId={props.componentId} {...query}>
      {() => members && <EditForm {...props} picture={getOwnPicture(img, members)} refetch={query.refetch} />}
    </StandardQueryHandlerContainer>
  );
}

interface FormProps extends Omit<Props, "img"> {
  picture: string;
  refetch: ReturnType<typeof useConversationDetailsQuery>["refetch"];
}

function EditForm({ componentId, conversationId, refetch, ...shown }: FormProps) {
  const { t } = useTranslation();
  const { organization } = useAuthUserRole();
  const [editConversation] = useZLMutation(EditConversationDocument);
  const { canSubmit, submit } = useSubmission({ locksScreen: true });
  const { saveDraft, ...draft } = useDraft(
    getOtherForms<{ name: string; img: string }>(),
    `conversation-${conversationId}`,
  );
  const stored = { name: shown.name, img: shown.picture };
  const { form, onChangeForm, sendMerged } = useMergedDraft(
    draft,
    { data: { conversation: { displayName: shown.name } }, refetch },
    ({ conversation }: { conversation?: { displayName: string } | null }) =>
      conversation && { ...stored, name: conversation.displayName },
  );
  const { name, img } = { ...stored, ...form };
  const [isUploading, setUploading] = useState(false);
  const nameError = name.trim() ? undefined : t("conversations::group.provideGroupName");

  async function save() {
    if (nameError || isUploading || !organization) return;
    const ids = { conversationId, organizationId: organization.id };
    const pending = sendMerged((changes) =>
      editConversation({ variables: { input: { ...ids, ...changes } } }),
    );
    const saved = await saveDraft(runSingleMutation(pending));
    if (saved) await navigation.close(componentId);
  }

  return (
    <ProvideDynamicNavigationButton
      componentId={componentId}
      id="save"
      makeButton={(id) => makeButton(id, { text: t("actions.save"), enabled: canSubmit && !isUploading })}
      show
      onPress={() => void submit(save)}
    >
      <DynamicNavigationButtons componentId={componentId} />
      <KeyboardAvoidingWrapper>
        <FormScrollView backgroundColor="backgroundDefault" contentContainerStyle={styles.form}>
          <Spacer />
          <PictureInput
            type="TEAM"
            color="blue"
            size={128}
            src={img}
            onChange={({ resizableUrl }) => onChangeForm({ img: resizableUrl ?? "" })}
            onUploadingChange={setUploading}
          />
          <Spacer />
          <FloatingLabelTextInput
            autoFocus={isAndroid}
            placeholder={t("conversations::group.groupName")}
            value={name}
            errorText={nameError}
            onChangeText={(text) => onChangeForm({ name: text })}
          />
        </FormScrollView>
      </KeyboardAvoidingWrapper>
    </ProvideDynamicNavigationButton>
  );
}

const styles = StyleSheet.create({ form: { paddingHorizontal: 2 * baseUnit } });
