import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useTranslation } from "#/i18n/i18n";
import { showCents } from "#/i18n/money";
import { limitNumber, readAmount } from "#/i18n/numbers";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { isPermissionAllowed, useOrganizationPermissions } from "#/session/organizationPermissions";
import { NumberField } from "#/ui/inputs/NumberField";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { ThemedText } from "#/ui/text/ThemedText";
import { UserHourlyRatesQueryDocument } from "#/workorders/shared/time/UserHourlyRatesQuery.generated";

/** In the currency's main unit. */
const MAX_HOURLY_RATE = 100_000;

interface Props {
  /** Whose time it is. While the field is empty, their own rate applies. */
  userId: number;
  value: string;
  onChange: (value: string) => void;
}

/** Nothing for those who may not see costs. */
export function HourlyRateField({ userId, value, onChange }: Props) {
  const { t } = useTranslation();
  const { currencySymbol } = useLocalizationInformation().orgLocalizationInfo.currency;
  const { workOrderTimes } = useOrganizationPermissions();
  const me = useAuthUserRole().user?.id === userId;
  const isShown = isPermissionAllowed(workOrderTimes?.viewCost, { me });
  const isEditable = isPermissionAllowed(workOrderTimes?.editRate, { me });
  const { data } = useZLQuery(UserHourlyRatesQueryDocument, {
    variables: { id: userId },
    skip: !isShown,
  });
  const ownRate = data?.user?.hourlyRate;

  if (!isShown) return null;
  return (
    <>
      <BottomSheet.InputLabel optional={isEditable}>
        {t("work-orders-time::hourlyRate")}
      </BottomSheet.InputLabel>
      <NumberField
        read={readAmount}
        aria-label={t("work-orders-time::hourlyRate")}
        prepend={<ThemedText color="textDefault" size="Normal">{`${currencySymbol} `}</ThemedText>}
        keyboardType={ZLKeyboardTypes.PositiveNumbers}
        placeholder={ownRate ? showCents(ownRate) : ""}
        editable={isEditable}
        value={value}
        onChangeText={(text) => onChange(limitNumber(text, MAX_HOURLY_RATE))}
      />
    </>
  );
}
