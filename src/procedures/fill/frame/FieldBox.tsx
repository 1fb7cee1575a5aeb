import type { ReactNode } from "react";
import { View } from "react-native";
import { formatAttachmentToClientResult } from "#/data/upload/attachments";
import { fieldStyles } from "#/procedures/fields/fieldStyles";
import { FormItemAttachmentPreview } from "#/procedures/fields/FormItemAttachmentPreview";
import { FillRowCompletionInfo } from "#/procedures/fill/frame/FillRowCompletionInfo";
import { FillRowErrorLine } from "#/procedures/fill/frame/FillRowErrorLine";
import { FillRowLabel } from "#/procedures/fill/frame/FillRowLabel";
import { FillRowStatusBadge } from "#/procedures/fill/frame/FillRowStatusBadge";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";

interface Props {
  row: KindRowProps;
  /** In place of the label and the error line. */
  head?: ReactNode;
  /** The input itself tells why what was typed can't be saved. */
  tellsFault?: boolean;
  children?: ReactNode;
}

/** What every kind of field shows around its input. */
export const FieldBox = ({ row, head, tellsFault, children }: Props) => (
  <View
    role="group"
    aria-label={row.formItem.label}
    style={[fieldStyles.box, row.isFocused && fieldStyles.focusedBox, row.inputStyle]}
  >
    {head ?? (
      <>
        <FillRowLabel {...row} />
        {!(tellsFault && row.lastChange?.fault) && <FillRowErrorLine {...row} />}
      </>
    )}
    {row.formItem.attachment && (
      <FormItemAttachmentPreview attachment={formatAttachmentToClientResult(row.formItem.attachment)} />
    )}
    {children}
    {row.isReadOnly && <FillRowCompletionInfo {...row} />}
    <FillRowStatusBadge {...row} />
  </View>
);
