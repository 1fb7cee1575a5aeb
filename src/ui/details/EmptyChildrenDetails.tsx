import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { AddActionSection } from "#/ui/rows/AddActionSection";

interface Props {
  type: "asset" | "location";
  /** Absent if the person isn't allowed to create one. */
  onCreate?: () => void;
}

/** Invites the person to create the first sub-asset of an asset, or the first sub-location of a location. */
export function EmptyChildrenDetails({ type, onCreate }: Props) {
  const { t, labels } = useTexts();
  const entity = labels[type];
  return (
    <AddActionSection
      title={t("sub-entities::subEntity", {
        count: ObjectCount.MULTIPLE,
        entity,
        entities: labels.plural[type],
      })}
      description={t("sub-entities::emptyChildrenDetails.description", { entity })}
      actionText={t("sub-entities::createSubEntity", { entity })}
      onAction={onCreate}
    />
  );
}
