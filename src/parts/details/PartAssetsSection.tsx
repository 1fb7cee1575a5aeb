import { Rows } from "#/ui/rows/Rows";
import { StyleSheet } from "react-native";
import { getPlaceName } from "#/data/pickedEntities";
import { useEntityLabels } from "#/i18n/entityLabels";
import { getAssetDetails } from "#/layouts/assets";
import { getDetailsAssetList } from "#/layouts/details";
import type { PickedAsset } from "#/layouts/props/entities";
import type { ComponentLayout } from "#/platform/navigation/types";
import { baseUnit } from "#/theme/Dimensions";
import { Spacer } from "#/ui/containers/Spacer";
import { EntityRowTexts } from "#/ui/lists/EntityRowTexts";
import { ListRow } from "#/ui/rows/ListRow";
import { Section, SectionTitleSeeAll } from "#/ui/rows/Section";

interface Props {
  assets: PickedAsset[];
  onOpen: (layout: ComponentLayout) => void;
}

const MOST_SHOWN = 3;

export function PartAssetsSection({ assets, onOpen }: Props) {
  const labels = useEntityLabels();
  if (assets.length === 0) return null;
  const shown = assets.slice(0, MOST_SHOWN);
  const hasMore = assets.length > MOST_SHOWN;
  return (
    <>
      <Spacer.BackgroundShade />
      <Section
        title={hasMore ? `${labels.assets} (${assets.length})` : labels.fromCount(assets.length).asset}
        titleAction={
          hasMore && <SectionTitleSeeAll onPress={() => onOpen(getDetailsAssetList({ assets }))} />
        }
      >
        <Rows>
          {shown.map(({ id, name, parent, location }) => (
            <ListRow
              key={id}
              style={styles.row}
              body={<EntityRowTexts text={name} subText={getPlaceName(parent, location)} />}
              onPress={() => onOpen(getAssetDetails(id))}
            />
          ))}
        </Rows>
      </Section>
    </>
  );
}

const styles = StyleSheet.create({ row: { paddingLeft: 2 * baseUnit } });
