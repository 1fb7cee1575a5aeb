import { LocationRow } from "#/equipment/shared/details/LocationRow";
import { useEntityLabels } from "#/i18n/entityLabels";
import { ObjectCount, useTranslation } from "#/i18n/i18n";
import { getDetailsAssigneeList, getDetailsVendorList } from "#/layouts/details";
import type { IPartDetailsFragment } from "#/parts/details/PartDetailsFragment.generated";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { Spacer } from "#/ui/containers/Spacer";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { SectionRow } from "#/ui/rows/SectionRow";

interface Props {
  part: IPartDetailsFragment;
  onOpen: (layout: ComponentLayout) => void;
}

/** Where the part lies, who looks after it and who sells it. */
export function PartRelationRows({ part, onOpen }: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { vendorModuleEnabled } = useOrganizationFlags();
  const { location, area, teams } = part;
  const vendors = vendorModuleEnabled ? part.vendors : [];
  const teamsTitle = t("teams::inCharge", { ...labels, count: ObjectCount.MULTIPLE });

  return (
    <>
      {!!(location || area) && <Spacer.BackgroundShade />}
      {location && <LocationRow location={location} onOpen={onOpen} />}
      {!!area && (
        <SectionRow
          label={t("parts::area")}
          content={area}
          contentAccent
          textContentMaxLines={0}
          showTopBorder={!!location}
        />
      )}
      {teams.length + vendors.length > 0 && <Spacer.BackgroundShade />}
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
          showTopBorder={teams.length > 0}
          onPress={() => onOpen(getDetailsVendorList({ vendors }))}
        />
      )}
    </>
  );
}
