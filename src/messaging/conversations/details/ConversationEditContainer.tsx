import { use, useState } from "react";
import { StyleSheet } from "react-native";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useTranslation } from "#/i18n/i18n";
import { makeButton } from "#/layouts/buttons";
import type { ScreenProps } from "#/layouts/screens";
import { EditConversationDocument } from "#/messaging/conversations/details/EditConversation.generated";
import { isAndroid } from "#/platform/device/device";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { AuthUserContext } from "#/session/AuthUserContext";
import { Dimensions } from "#/theme/Dimensions";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideDynamicNavigationButton } from "#/ui/navigation/ProvideDynamicNavigationButton";
import { PictureInput } from "#/ui/pictures/PictureInput";

type Props = ScreenProps["screens.conversation.edit"] & ComponentProps;

/** Several pictures are the members' portraits: the group has no picture of its own. */
const getDefaultThumbnail = (images: readonly string[]) => (images.length === 1 && images[0]) || "";

export function ConversationEditContainer({ componentId, conversationId, ...stored }: Props) {
  const { t } = useTranslation();
  const { organization } = use(AuthUserContext);
  const [editConversation] = useZLMutation(EditConversationDocument);
  const { submit } = useSubmission({ locksScreen: true });
  const [name, setName] = useState(stored.name);
  const [img, setImg] = useState(getDefaultThumbnail(stored.img));
  const [isUploading, setUploading] = useState(false);
  const nameError = name.trim() ? undefined : t("conversations::group.provideGroupName");

  async function save() {
    if (nameError || isUploading || !organization) return;
    const input = { conversationId, organizationId: organization.id, name, img };
    await runSingleMutation(componentId, "save", editConversation({ variables: { input } }), {
      onError: showErrorAlert,
      onSuccess: () => void navigation.close(componentId),
    });
  }

  return (
    <ProvideDynamicNavigationButton
      componentId={componentId}
      id="save"
      makeButton={(id) => makeButton(id, { text: t("actions.save"), enabled: !isUploading })}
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
            onChange={({ resizableUrl }) => setImg(resizableUrl ?? "")}
            onUploadingChange={setUploading}
          />
          <Spacer />
          <FloatingLabelTextInput
            autoFocus={isAndroid}
            placeholder={t("conversations::group.groupName")}
            value={name}
            errorText={nameError}
            onChangeText={setName}
          />
        </FormScrollView>
      </KeyboardAvoidingWrapper>
    </ProvideDynamicNavigationButton>
  );
}

const styles = StyleSheet.create({ form: { paddingHorizontal: 2 * Dimensions.baseUnit } });
