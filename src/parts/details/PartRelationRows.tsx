import { LocationRow } from "#/equipment/shared/sections/LocationRow";
import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { getDetailsAssigneeList, getDetailsVendorList } from "#/layouts/details";
import type { IPartDetailsFragment } from "#/parts/details/PartDetailsFragment.generated";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { RowGroup } from "#/ui/rows/Rows";
import { SectionRow } from "#/ui/rows/SectionRow";

interface Props {
  part: IPartDetailsFragment;
  onOpen: (layout: ComponentLayout) => void;
}

/** Where the part lies, who looks after it and who sells it. */
export function PartRelationRows({ part, onOpen }: Props) {
  const { t, labels } = useTexts();
  const { vendorModuleEnabled } = useOrganizationFlags();
  const { location, area, teams } = part;
  const vendors = vendorModuleEnabled ? part.vendors : [];
  const teamsTitle = t("teams::inCharge", { ...labels, count: ObjectCount.MULTIPLE });

  return (
    <>
      <RowGroup>
        {location && <LocationRow location={location} onOpen={onOpen} />}
        {!!area && <SectionRow label={t("parts::area")} content={area} contentAccent />}
      </RowGroup>
      <RowGroup>
        {teams.length > 0 && (
          <EntityPickSectionRow
            label={teamsTitle}
            entities={teams.map(({ name }) => name)}
            onPress={() =>
              onOpen(getDetailsAssigneeList({ teams, title: teamsTitle, hideHeadersIfSingle: true }))
            }
          />
        )}
        {vendors.length > 0 && (
          <EntityPickSectionRow
            label={labels.vendors}
            entities={vendors.map(({ name }) => name)}
            onPress={() => onOpen(getDetailsVendorList({ vendors }))}
          />
        )}
      </RowGroup>
    </>
  );
}
