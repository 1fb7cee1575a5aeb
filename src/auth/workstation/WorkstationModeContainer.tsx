import { useEffect, useEffectEvent } from "react";
import { logout } from "#/auth/shared/session/logout";
import { WorkstationPicture } from "#/auth/workstation/pictures/WorkstationPicture";
import { useWorkstationModeSwitch } from "#/auth/workstation/useWorkstationModeSwitch";
import { WorkstationMode } from "#/auth/workstation/WorkstationMode";
import { WorkstationModeQueryDocument } from "#/auth/workstation/WorkstationModeQuery.generated";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useTranslation } from "#/i18n/i18n";
import { getTutorialModal } from "#/layouts/viewers";
import { getWorkstationManagePinScreen } from "#/layouts/workstation";
import { showAlert } from "#/platform/controls/showAlert";
import { humanReadableDeviceType } from "#/platform/device/deviceClasses";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useWorkstationModeIsActive } from "#/session/workstationMode";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function WorkstationModeContainer({ componentId }: ComponentProps) {
  const { t } = useTranslation();
  const { data, ...query } = useZLQuery(WorkstationModeQueryDocument);
  const isActive = useWorkstationModeIsActive();
  const { start, stop } = useWorkstationModeSwitch();
  const hasPin = !!data?.me?.hasPin;
  const rights = data?.me?.organization?.permissions?.workstationMode;

  const explain = useEffectEvent(() => {
    if (isActive || hasPin || !rights?.toggle) return;
    void navigation.showModal(
      getTutorialModal({
        icon: WorkstationPicture,
        title: t("workstationMode::workstationMode"),
        bulletPoints: [
          {
            title: t("workstationMode::onboarding.title1"),
            subtext: t("workstationMode::onboarding.subtext1", {
              deviceType: t(`workstationMode::onboarding.${humanReadableDeviceType}`),
            }),
          },
          {
            title: t("workstationMode::onboarding.title2"),
            subtext: t("workstationMode::onboarding.subtext2"),
          },
        ],
        callToAction: "Got it!",
      }),
    );
  });
  useEffect(() => {
    if (!query.loading) explain();
  }, [query.loading]);

  const goToPinEdit = (onComplete?: () => void) =>
    void navigation.push(componentId, getWorkstationManagePinScreen({ hasPin, onComplete }));

  const confirm = (question: string, act: () => Promise<void>) =>
    showAlert(t("workstationMode::workstationMode"), question, [
      { text: t("actions.cancel"), style: "cancel" },
      { text: t("actions.continue"), onPress: () => void act() },
    ]);

  function toggle() {
    if (isActive) confirm(t("workstationMode::prompt.stop"), stop);
    else if (hasPin) confirm(t("workstationMode::prompt.logout"), start);
    else goToPinEdit(() => void start());
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        rights && (
          <WorkstationMode
            currentUserHasPin={hasPin}
            currentUserCanToggleWorkstationMode={!!rights.toggle}
            workstationModeIsActive={isActive}
            onGoToPINEdit={() => goToPinEdit()}
            onLogout={() => void logout("WorkstationModeContainer")}
            onToggleWorkstationMode={toggle}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
