import { StyleSheet } from "react-native";
import { getPlaceName, type Place } from "#/data/pickedEntities";
import {
  type EquipmentKind,
  equipmentLayouts,
  placeholders,
  useKindLabels,
} from "#/equipment/shared/equipmentKinds";
import type { TreeRow } from "#/equipment/shared/lists/TreeList";
import { describeParent } from "#/i18n/describeParent";
import { useTranslation } from "#/i18n/i18n";
import type { ComponentLayout } from "#/platform/navigation/types";
import { baseUnit } from "#/theme/Dimensions";
import { Thumbnail, ThumbnailDot } from "#/ui/avatars/Thumbnail";
import { Spacer } from "#/ui/containers/Spacer";
import { AddAnotherIcon } from "#/ui/icons/AddAnotherIcon";
import { ActionSectionRow } from "#/ui/rows/ActionSectionRow";
import { Section, SectionTitleSeeAll } from "#/ui/rows/Section";
import { Rows } from "#/ui/rows/Rows";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  type: EquipmentKind;
  /** Those that are shown: the first of `entitiesCount`. */
  entities: readonly (TreeRow & { location?: Place | null })[];
  entitiesCount: number;
  /** true unless given. The assets of a location are no children: their section has another title. */
  areChildren?: boolean;
  onOpen: (layout: ComponentLayout) => void;
  onSeeAll: () => void;
  /** Absent where the person may not create. */
  onQuickCreate?: () => void;
}

/** The first children of an asset or a location, or the first assets of a location, with a gap above. */
export function SubEntitiesSection({
  type,
  entities,
  entitiesCount,
  areChildren = true,
  onOpen,
  onSeeAll,
  onQuickCreate,
}: Props) {
  const { t } = useTranslation();
  const labels = useKindLabels(type);
  return (
    <>
      <Spacer.BackgroundShade />
      <Section
        title={
          areChildren
            ? t("sub-entities::subEntityCount", { ...labels, count: entitiesCount })
            : `${labels.entities} (${entitiesCount})`
        }
        titleAction={entitiesCount > entities.length && <SectionTitleSeeAll onPress={onSeeAll} />}
      >
        <Rows>
          {entities.map(({ id, name, thumbnail, quickCreated, parent, location }) => (
            <ActionSectionRow
              key={id}
              left={
                <Thumbnail
                  thumbnail={thumbnail}
                  placeholder={placeholders[type]}
                  size={40}
                  dot={quickCreated ? ThumbnailDot.UNREAD : ThumbnailDot.NONE}
                  style={styles.thumbnail}
                />
              }
              text={name}
              subText={[describeParent(t, parent), getPlaceName(location)].filter(Boolean).join(", ")}
              onPress={() => onOpen(equipmentLayouts[type].details(id))}
            />
          ))}
          {onQuickCreate && (
            <>
              <Spacer.Small />
              <ActionSectionRow
                leftContent={<AddAnotherIcon />}
                body={
                  <ThemedText color="textEmphasis" size="Normal">
                    {t("sub-entities::createSubEntity", labels)}
                  </ThemedText>
                }
                chevron={null}
                onPress={onQuickCreate}
              />
            </>
          )}
        </Rows>
      </Section>
    </>
  );
}

const styles = StyleSheet.create({ thumbnail: { marginRight: 2 * baseUnit } });
