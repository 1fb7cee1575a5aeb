import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import {
  type DueDateSheetContainerProps,
  DueDateSheetInternalContainer,
} from "#/ui/sheets/DueDateSheetInternalContainer";

/** The due-date sheet with weeks that begin as the person wants them. */
export function DueDateSheetContainer(props: DueDateSheetContainerProps) {
  const { firstDayOfWeek } = useLocalizationInformation().userLocalizationInfo;
  return <DueDateSheetInternalContainer {...props} firstDayOfWeek={firstDayOfWeek} />;
}
