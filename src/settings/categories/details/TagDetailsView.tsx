import { formatForDetails } from "#/i18n/dates";
import { getGenderContextForEntityLabel, useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import type { ITagDetailsTagFragment } from "#/settings/categories/details/TagDetailsTag.generated";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { BottomButtonBar } from "#/ui/controls/BottomButtonBar";
import { Button } from "#/ui/controls/Button";
import { DeletedNotice, PicturesAndDescription } from "#/ui/entities/detailsSections";
import { SectionRow } from "#/ui/rows/SectionRow";

interface Props {
  tag: ITagDetailsTagFragment;
  onStartWorkOrder?: () => void;
}

export function TagDetailsView({ tag, onStartWorkOrder }: Props) {
  const { t, i18n } = useTranslation();
  const labels = useEntityLabels();
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  const context = getGenderContextForEntityLabel(i18n, "category");
  return (
    <>
      <FormScrollView backgroundColor="backgroundShade">
        <DeletedNotice kind="category" archivedAt={tag.archivedAt} />
        <PicturesAndDescription description={tag.description} />
        <Spacer.BackgroundShade />
        {tag.creator && (
          <SectionRow
            label={t("createdBy", { context })}
            content={getFullName(tag.creator)}
            contentAccent
            showBottomBorder
          />
        )}
        <SectionRow
          label={t("createdOn", { context })}
          content={tag.createdAt && formatForDetails(tag.createdAt, dateFormatLocale)}
          contentAccent
          showBottomBorder
        />
        <SectionRow
          label={t("lastUpdate")}
          content={tag.updatedAt && formatForDetails(tag.updatedAt, dateFormatLocale)}
          contentAccent
        />
      </FormScrollView>
      {onStartWorkOrder && (
        <BottomButtonBar
          leftButton={
            <Button text={t("workOrders::actions.useInNewWorkOrder", labels)} onPress={onStartWorkOrder} />
          }
        />
      )}
    </>
  );
}
