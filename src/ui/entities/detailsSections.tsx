import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import type { ITokenizedTextFragment } from "#/data/fragments/TokenizedTextFragment.generated";
import { ICustomFieldType } from "#/data/schema.generated";
import { archivedNotice2 } from "#/i18n/archiving";
import { ensureMaybeDate, formatCustomDateField, formatForDetails } from "#/i18n/dates";
import { type EntityKind, getGenderContextForEntityLabel, useTexts } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { splitAttachments } from "#/ui/attachments/splitAttachments";
import { Spacer } from "#/ui/containers/Spacer";
import { AttachmentsStrip } from "#/ui/details/AttachmentsStrip";
import { DescriptionBlock } from "#/ui/details/DescriptionBlock";
import { NoticeBox } from "#/ui/details/NoticeBox";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { RowGroup } from "#/ui/rows/Rows";
import { SectionRow } from "#/ui/rows/SectionRow";

/* Sections that many details screens share. Each includes the gap above it, and shows nothing if it has no content. */

const useDateFormat = () => useLocalizationInformation().userLocalizationInfo.dateFormatLocale;

interface Deleted {
  kind: EntityKind;
  archivedAt?: string | null;
  /** Replaces the usual title. */
  title?: string;
}

export function DeletedNotice({ kind, archivedAt, title }: Deleted) {
  const { i18n, labels } = useTexts();
  const dateFormat = useDateFormat();
  if (!archivedAt) return null;
  return (
    <NoticeBox
      {...archivedNotice2(i18n, kind, labels[kind], formatForDetails(archivedAt, dateFormat), title)}
    />
  );
}

interface Described {
  attachments?: readonly (IAttachmentFragment | null)[] | null;
  description?: ITokenizedTextFragment | null;
}

export function PicturesAndDescription({ attachments, description }: Described) {
  const { images: pictures } = splitAttachments(attachments);
  if (pictures.length === 0 && !description?.text) return null;
  return (
    <>
      <Spacer.BackgroundShade />
      {pictures.length > 0 && <AttachmentsStrip imageAttachments={pictures} />}
      <DescriptionBlock description={description} />
    </>
  );
}

interface CustomFieldValue {
  id: number;
  label?: string | null;
  type?: ICustomFieldType | null;
  value?: string | null;
}

export function formatCustomFieldValue({ type, value }: CustomFieldValue, dateFormat: string) {
  const isDateTime = type === ICustomFieldType.Datetime;
  const date = (isDateTime || type === ICustomFieldType.Date) && ensureMaybeDate(value);
  return date ? formatCustomDateField(date, { dateFormat, isDateTime }) : value;
}

export function CustomFieldRows({ values }: { values?: readonly CustomFieldValue[] | null }) {
  const dateFormat = useDateFormat();
  return (
    <RowGroup>
      {values?.map((field) =>
        field.value ? (
          <SectionRow
            key={field.id}
            label={field.label}
            content={formatCustomFieldValue(field, dateFormat)}
            contentAccent
          />
        ) : null,
      )}
    </RowGroup>
  );
}

interface Named {
  label: string;
  entities?: readonly { name: string }[] | null;
  /** How many there are, if `entities` holds only the first ones. */
  count?: number | null;
  onPress: () => void;
}

/** A row with the name of the first linked entity. A tap opens the list of all. */
export function LinkedNamesRow({ label, entities, count, onPress }: Named) {
  if (!entities?.length) return null;
  return (
    <>
      <Spacer.BackgroundShade />
      <EntityPickSectionRow
        label={label}
        entities={entities.map(({ name }) => name)}
        entityCount={count}
        onPress={onPress}
      />
    </>
  );
}

interface Recorded {
  kind: EntityKind;
  creator?: Parameters<typeof getFullName>[0] | null;
  createdAt?: string | null;
  updatedAt?: string | null;
}

export function CreatorAndLastUpdate({ kind, creator, createdAt, updatedAt }: Recorded) {
  const { t, i18n } = useTranslation();
  const dateFormat = useDateFormat();
  return (
    <RowGroup>
      {creator && (
        <SectionRow
          label={t("createdBy", { context: getGenderContextForEntityLabel(i18n, kind) })}
          content={getFullName(creator)}
          contentAccent
        />
      )}
      {!!createdAt && (
        <SectionRow
          label={t("createdOn", { context: getGenderContextForEntityLabel(i18n, kind) })}
          content={formatForDetails(createdAt, dateFormat)}
          contentAccent
        />
      )}
      <SectionRow
        label={t("lastUpdate")}
        content={updatedAt && formatForDetails(updatedAt, dateFormat)}
        contentAccent
      />
    </RowGroup>
  );
}
