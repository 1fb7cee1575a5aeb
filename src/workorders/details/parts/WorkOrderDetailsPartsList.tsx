import { useTexts } from "#/i18n/entityLabels";
import { formatCentsCurrency } from "#/i18n/money";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { getPartLocation2 } from "#/parts/shared/getPartLocation2";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { BottomButtonBar } from "#/ui/controls/BottomButtonBar";
import { PartPlaceholder } from "#/ui/illustrations/placeholders";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { Rows } from "#/ui/rows/Rows";
import { TotalCostLine } from "#/ui/rows/TotalCostLine";
import { ThemedText } from "#/ui/text/ThemedText";
import { getPartsCost } from "#/workorders/details/view/getCostRows";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";

interface Props {
  parts: NonNullable<DetailedWorkOrder["parts"]>;
  onAdd?: () => void;
  onPressPart: (partId: number) => void;
}

export function WorkOrderDetailsPartsList({ parts, onAdd, onPressPart }: Props) {
  const { t, labels } = useTexts();
  const localization = useLocalizationInformation();
  if (parts.length === 0)
    return (
      <EmptyListIntro
        icon={PartPlaceholder}
        title={t("work-orders-parts::noPartsOnThisWorkOrder", labels)}
        callToAction={t("actions.addEntity", { entity: labels.parts })}
        onAction={onAdd}
      />
    );
  return (
    <>
      <FormScrollView backgroundColor="backgroundDefault">
        <Rows>
          {parts.map(({ id, part, quantityUsed: quantity, unitCost }) => (
            <ListItemThumbnail
              key={id}
              title={part.name}
              thumbnail={part.thumbnail?.resizableUrl}
              thumbnailPlaceholder={PartPlaceholder}
              onPress={part.canViewDetails ? () => onPressPart(part.id) : undefined}
            >
              {getPartLocation2(t, part) && (
                <ThemedText style={ListItemThumbnail.bodyTextStyle}>{getPartLocation2(t, part)}</ThemedText>
              )}
              <ThemedText style={ListItemThumbnail.bodyTextStyle}>
                {t("work-orders-parts::quantityUnitCost", {
                  quantity,
                  count: Math.abs(quantity),
                  cost: formatCentsCurrency(unitCost ?? 0, localization),
                })}
              </ThemedText>
            </ListItemThumbnail>
          ))}
        </Rows>
      </FormScrollView>
      <BottomButtonBar leftButton={<TotalCostLine label={labels.parts} totalCost={getPartsCost(parts)} />} />
    </>
  );
}
