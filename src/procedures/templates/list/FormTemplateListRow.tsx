import { getGenderContextForEntityLabel } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import type { IFormTemplateListTemplateFragment } from "#/procedures/templates/operations/FormTemplateListTemplate.generated";
import { ProcedurePlaceholder } from "#/ui/illustrations/placeholders";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  template: IFormTemplateListTemplateFragment;
  onPress: () => void;
}

export function FormTemplateListRow({ template: { title, archivedAt, creator }, ...row }: Props) {
  const { t, i18n } = useTranslation();
  return (
    <ListItemThumbnail
      {...row}
      title={archivedAt ? t("procedures-list::deletedTemplateTitle", { title }) : title}
      thumbnailPlaceholder={ProcedurePlaceholder}
    >
      {creator && (
        <ThemedText color="textSupporting" size="Small" numberOfLines={1}>
          {t("createdByUser", {
            user: getFullName(creator),
            context: getGenderContextForEntityLabel(i18n, "procedure"),
          })}
        </ThemedText>
      )}
    </ListItemThumbnail>
  );
}
