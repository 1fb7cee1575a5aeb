import { useState } from "react";
import { StyleSheet } from "react-native";
import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { QuantityStepperInput } from "#/parts/restock/QuantityStepperInput";
import { RestockPartDocument } from "#/parts/restock/RestockPart.generated";
import { canRestock, getStockChange } from "#/parts/restock/restockQuantity";
import { getAttachmentsForCreate } from "#/ui/attachments/attachmentsForMutation";
import { SheetWithAttachments } from "#/ui/attachments/SheetWithAttachments";
import { useIsKeyboardVisible } from "#/ui/hooks/useIsKeyboardVisible";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  partId: number;
  show: boolean;
  onRestocked: () => void;
  onClose: () => void;
}

/** Adds units to the stock or takes some out. What was entered stays until it is sent or cancelled. */
export function PartRestockSheetContainer({ partId, show, onRestocked, onClose }: Props) {
  const { t } = useTranslation();
  const isKeyboardVisible = useIsKeyboardVisible();
  const [restockPart] = useZLMutation(RestockPartDocument);
  const [quantity, setQuantity] = useState("");
  const [reason, setReason] = useState("");
  const [clientAttachments, setAttachments] = useState<ClientAttachment[]>([]);

  const change = getStockChange(quantity);
  const isAddition = change !== undefined && change >= 0;
  const lacksNote = change !== undefined && change < 0 && reason.trim() === "";
  const prompt = t(
    isAddition ? "parts-details::prompts.leaveChangeNote" : "parts-details::prompts.leaveRemovalNote",
  );

  function reset() {
    setQuantity("");
    setReason("");
    setAttachments([]);
  }

  async function restock() {
    if (!change) return false;
    const input = {
      partId,
      restockQuantity: change,
      reason,
      ...getAttachmentsForCreate({ clientAttachments }),
    };
    const pending = restockPart({ variables: { input } });
    const run = await runSingleMutation("PartRestockSheetContainerInternal", "handleSubmit", pending);
    if (run.success) {
      // If the answer is late, the next restock may have been begun: clear only what was sent. The quantity is compared
      // as a number, because its field rounds the text when it loses the focus.
      setQuantity((now) => (getStockChange(now) === change ? "" : now));
      setReason((now) => (now === reason ? "" : now));
      setAttachments((now) => now.filter((file) => !clientAttachments.includes(file)));
      onRestocked();
    } else showMutationFailure(run);
    return run.success;
  }

  return (
    <SheetWithAttachments
      show={show}
      title={t("parts-details::titles.restockItems")}
      canSubmit={canRestock(quantity, reason)}
      clientAttachments={clientAttachments}
      hideAttachments={isKeyboardVisible}
      onUpdateAttachments={setAttachments}
      onSubmit={restock}
      onCancelled={reset}
      onClose={onClose}
    >
      <QuantityStepperInput value={quantity} onChange={setQuantity} />
      <ThemedText
        size="Normal"
        color={lacksNote ? "important" : "textDefault"}
        weight={lacksNote ? "SemiBold" : "Normal"}
      >
        {prompt}
      </ThemedText>
      <BorderedTextInput
        aria-label={prompt}
        multiline
        androidBlurOnKeyboardDismiss
        value={reason}
        style={styles.note}
        onChangeText={setReason}
      />
    </SheetWithAttachments>
  );
}

const styles = StyleSheet.create({ note: { height: 64 } });
