import { useTranslation } from "#/i18n/i18n";
import { type ActionItem, OnboardingActionItems } from "#/onboarding/tutorials/OnboardingActionItem";
import { OnboardingModal } from "#/onboarding/tutorials/OnboardingModal";
import { Button } from "#/ui/controls/Button";

const TEXTS = "onboarding::onboardingReopenAppModal";

interface Props {
  firstName?: string | null;
  items: readonly ActionItem[];
  onDismiss: () => void;
}

export function OnboardingReopenAppModal({ firstName, items, onDismiss }: Props) {
  const { t } = useTranslation();
  const isAllComplete = items.every(({ isComplete }) => isComplete);

  function getTitle() {
    if (isAllComplete) return firstName ? t("niceJobUser", { user: firstName }) : t("niceJob");
    if (items.some(({ isComplete }) => isComplete)) return t(`${TEXTS}.moveOn`);
    return firstName ? t("welcomeBackUser", { userFirstName: firstName }) : t("welcomeBack");
  }

  return (
    <OnboardingModal onDismiss={onDismiss}>
      {isAllComplete && <OnboardingModal.BigCheckmark />}
      <OnboardingModal.Title>{getTitle()}</OnboardingModal.Title>
      <OnboardingModal.Subtitle>
        {t(isAllComplete ? `${TEXTS}.subtitleCompletedAll` : `${TEXTS}.subtitleMoreToDo`)}
      </OnboardingModal.Subtitle>
      <OnboardingActionItems items={items} />
      <OnboardingModal.ButtonWrapper>
        <Button
          btnStyle="borderless"
          text={t(isAllComplete ? "actions.dismiss" : "onboarding::actions.skipForNow")}
          onPress={onDismiss}
        />
      </OnboardingModal.ButtonWrapper>
    </OnboardingModal>
  );
}
