import { type ReactNode, type RefObject, useState } from "react";
import { MultiImageAttachmentInput } from "#/ui/attachments/MultiImageAttachmentInput";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { ScrollView } from "#/ui/containers/ScrollView";
import { NameField } from "#/ui/entities/formSections";
import type { FormFields } from "#/ui/entities/getFormFields";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";

/** What a form's container decides, and its view passes on to `EntityForm`. */
export interface EntityFormState {
  banner?: BannerRecord;
  nameError?: string;
}

interface Props extends EntityFormState {
  fields: FormFields;
  namePlaceholder: string;
  scrollViewRef?: RefObject<ScrollView | null>;
  /** The fields after the pictures. */
  children: ReactNode;
}

/** The form of an entity. It begins with the name and the pictures. */
export function EntityForm({
  fields: { componentId, values, change, files },
  banner,
  nameError,
  namePlaceholder,
  scrollViewRef,
  children,
}: Props) {
  const [startsEmpty] = useState(!values.name);
  return (
    <BannerContainer banner={banner}>
      <KeyboardAvoidingWrapper>
        <FormScrollView scrollViewRef={scrollViewRef} backgroundColor="backgroundDefault">
          <NameField
            componentId={componentId}
            autoFocus={startsEmpty}
            placeholder={namePlaceholder}
            errorText={nameError}
            value={values.name}
            onChangeText={(name) => change({ name })}
          />
          <MultiImageAttachmentInput
            {...files}
            thumbnailId={values.thumbnailLocalId}
            onUpdateThumbnail={(thumbnailLocalId) =>
              change({ thumbnailLocalId, clientAttachments: files.clientAttachments })
            }
          />
          {children}
        </FormScrollView>
      </KeyboardAvoidingWrapper>
    </BannerContainer>
  );
}
