import { useTranslation } from "#/i18n/i18n";
import { quoteString2 } from "#/i18n/quotes";
import { truncateEllipsis } from "#/i18n/strings";
import { type ActionItem, OnboardingActionItems } from "#/onboarding/tutorials/OnboardingActionItem";
import { OnboardingModal } from "#/onboarding/tutorials/OnboardingModal";
import { Button } from "#/ui/controls/Button";

const MAX_NAME_LENGTH = 24;

interface Props {
  entityName: string;
  rows: readonly ActionItem[];
  /** Shown instead of `rows` once all of those are complete. */
  completedRows: readonly ActionItem[];
  completedMessage: string;
  onDismiss: () => void;
}

/** Congratulates on a new entity, and suggests what to add to it. */
export function SuccessInstanceList({ entityName, rows, completedRows, completedMessage, onDismiss }: Props) {
  const { t, i18n } = useTranslation();
  const isAllComplete = rows.every(({ isComplete }) => isComplete);
  const truncatedEntityName = quoteString2(i18n, truncateEllipsis(entityName, MAX_NAME_LENGTH));

  return (
    <OnboardingModal onDismiss={onDismiss}>
      <OnboardingModal.BigCheckmark />
      <OnboardingModal.Title>
        {t("onboarding::onboardingSuccess.title", { truncatedEntityName })}
      </OnboardingModal.Title>
      <OnboardingModal.Subtitle>
        {isAllComplete ? completedMessage : t("onboarding::onboardingSuccess.addMore")}
      </OnboardingModal.Subtitle>
      <OnboardingActionItems items={isAllComplete ? completedRows : rows} />
      {!isAllComplete && (
        <OnboardingModal.ButtonWrapper>
          <Button btnStyle="borderless" text={t("onboarding::actions.skipForNow")} onPress={onDismiss} />
        </OnboardingModal.ButtonWrapper>
      )}
    </OnboardingModal>
  );
}
