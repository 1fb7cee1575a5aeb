import { StyleSheet } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { Trans } from "#/i18n/Trans";
import { onMessageAdmin } from "#/layouts/onMessageAdmin";
import { getLearnMore, getTutorialModal } from "#/layouts/viewers";
import { SupportChat } from "#/outside/SupportChat";
import { PressableText } from "#/platform/controls/PressableText";
import { navigation } from "#/platform/navigation/navigation";
import type { IconProps } from "#/theme/icons/Icon";
import { ProcedurePlaceholder } from "#/ui/illustrations/placeholders";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  componentId: string;
  /** Absent for those who may not create templates. */
  onCreate?: () => void;
}

const BULLETS = [1, 2, 3] as const;

const Picture = (props: IconProps) => <ProcedurePlaceholder size={160} {...props} />;

export function FormTemplateListEmptyState({ componentId, onCreate }: Props) {
  const { t, labels } = useTexts();
  const callToAction = onCreate
    ? t("procedures::newProcedureTemplate", labels)
    : t("actions.messageAdministrator");

  const getBulletPoints = (topic: "onboarding" | "learnMore") =>
    BULLETS.map((number) => ({
      title: t(`procedures-list::${topic}.bulletTitle${number}`, labels),
      subtext: t(`procedures-list::${topic}.bulletSubtext${number}`, labels),
    }));

  const showTutorial = () =>
    void navigation.showModal(
      getTutorialModal({
        icon: Picture,
        title: t("procedures-list::onboarding.title", labels),
        bulletPoints: getBulletPoints("onboarding"),
        callToAction: t("actions.gotIt"),
        onAction: onCreate,
      }),
    );

  const learnMore = () =>
    void navigation.push(
      componentId,
      getLearnMore({
        title: labels.procedureLibrary,
        bulletPoints: getBulletPoints("learnMore"),
        callToAction,
        onAction: onCreate ?? onMessageAdmin,
      }),
    );

  const askForImport = () =>
    SupportChat.startConversationWithMessage(
      `Hi Zelmorant Team, I'm interested in importing a ${labels.procedure} to Zelmorant. Can you help me out?`,
    );

  return (
    <EmptyListIntro
      icon={Picture}
      title={t("procedures-list::emptyListStateTitle", labels)}
      subtext={
        <>
          {t("procedures-list::emptyListStateText", labels)}
          {"\n\n"}
          <PressableText role="link" onPress={askForImport}>
            <Trans
              i18nKey="procedures-list::emptyListStateAction"
              values={labels}
              components={{
                contactUs: <ThemedText style={styles.link}>{t("actions.contactUs")}</ThemedText>,
              }}
            />
          </PressableText>
        </>
      }
      callToAction={callToAction}
      onLearnMore={learnMore}
      onAction={onCreate ? showTutorial : onMessageAdmin}
    />
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: "underline" } });
