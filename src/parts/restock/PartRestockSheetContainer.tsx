import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { isInDoubt } from "#/data/store/createFormSlice";
import { getOtherForms } from "#/data/store/otherForm";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { QuantityStepperInput } from "#/parts/restock/QuantityStepperInput";
import { canRestock, getStockChange } from "#/parts/restock/restockQuantity";
import { useRestock } from "#/parts/restock/useRestock";
import { getAttachmentsForCreate } from "#/ui/attachments/attachmentsForMutation";
import { SheetWithAttachments } from "#/ui/attachments/SheetWithAttachments";
import { useDraft } from "#/ui/entities/useDraft";
import { useIsKeyboardVisible } from "#/ui/hooks/useIsKeyboardVisible";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";
import { ThemedText } from "#/ui/text/ThemedText";

interface Restock {
  /** As typed. */
  quantity: string;
  reason: string;
  clientAttachments: ClientAttachment[];
}

const EMPTY: Restock = { quantity: "", reason: "", clientAttachments: [] };

interface Props {
  partId: number;
  show: boolean;
  onRestocked: () => void;
  onClose: () => void;
  onLeft: () => void;
}

/** Adds units to the stock or takes some out. What was entered stays until it is sent or cancelled. */
export function PartRestockSheetContainer({ partId, show, onRestocked, onClose, onLeft }: Props) {
  const { t } = useTranslation();
  const isKeyboardVisible = useIsKeyboardVisible();
  const { form, onChangeForm, saveDraft } = useDraft(getOtherForms<Restock>(), `restock-${partId}`);
  const restockPart = useRestock({ form, onChangeForm });
  const { quantity, reason, clientAttachments } = { ...EMPTY, ...form };
  const [isSending, setSending] = useState(false);

  const change = getStockChange(quantity);
  const isAddition = change !== undefined && change >= 0;
  const lacksNote = change !== undefined && change < 0 && reason.trim() === "";
  const prompt = t(
    isAddition ? "parts-details::prompts.leaveChangeNote" : "parts-details::prompts.leaveRemovalNote",
  );

  async function restock() {
    if (!change) return false;
    const input = {
      partId,
      restockQuantity: change,
      reason,
      ...getAttachmentsForCreate({ clientAttachments }),
    };
    setSending(true);
    const saved = await saveDraft(runSingleMutation(restockPart(input)));
    setSending(false);
    if (saved) {
      // If the answer is late, the next restock may have been begun: clear only what was sent. The quantity is compared
      // as a number, because its field rounds the text when it loses the focus.
      onChangeForm((held) => {
        const now = { ...EMPTY, ...held };
        return {
          quantity: getStockChange(now.quantity) === change ? "" : now.quantity,
          reason: now.reason === reason ? "" : now.reason,
          clientAttachments: now.clientAttachments.filter((file) => !clientAttachments.includes(file)),
        };
      });
      onRestocked();
    }
    return !!saved;
  }

  // The next one isn't a correction of what may have arrived.
  const isLeftInDoubt = !show && !isSending && isInDoubt(form);
  useEffect(() => {
    if (isLeftInDoubt) onLeft();
  }, [isLeftInDoubt, onLeft]);

  return (
    <SheetWithAttachments
      show={show}
      title={t("parts-details::titles.restockItems")}
      canSubmit={canRestock(quantity, reason)}
      clientAttachments={clientAttachments}
      hideAttachments={isKeyboardVisible}
      onUpdateAttachments={(update) =>
        onChangeForm((held) => ({ clientAttachments: update(held.clientAttachments ?? []) }))
      }
      onSubmit={restock}
      // Not while it is sent: nobody would know that it counts, too.
      onCancelled={() => !isSending && onLeft()}
      onClose={onClose}
    >
      <QuantityStepperInput value={quantity} onChange={(text) => onChangeForm(() => ({ quantity: text }))} />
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
        onChangeText={(text) => onChangeForm(() => ({ reason: text }))}
      />
    </SheetWithAttachments>
  );
}

const styles = StyleSheet.create({ note: { height: 64 } });
