import { IOrganizationFlagState } from "#/data/schema.generated";
import { useOrganizationFlags } from "#/session/organizationFlags";

export function useHasMeterModule(): boolean {
  const { meterModule } = useOrganizationFlags();
  return !!meterModule?.enabled && meterModule.state !== IOrganizationFlagState.Hide;
}
