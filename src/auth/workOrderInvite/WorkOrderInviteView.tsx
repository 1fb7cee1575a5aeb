import { StyleSheet, useWindowDimensions, View } from "react-native";
import { OnboardingScrollContainer } from "#/auth/shared/OnboardingScrollContainer";
import { APP_NAME } from "#/config/constants";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { WorkOrderSnapshot } from "#/layouts/props/auth";
import { WorkOrderSnapshotCard } from "#/onboarding/shared/WorkOrderSnapshotCard";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { LogoDark } from "#/ui/illustrations/LogoDark";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  snapshot: WorkOrderSnapshot;
  organizationName: string;
  onView: () => void;
  onSignIn: () => void;
}

export function WorkOrderInviteView({ snapshot, organizationName, onView, onSignIn }: Props) {
  const { t, i18n } = useTranslation();
  const { workOrder } = useEntityLabels();
  const { width } = useWindowDimensions();
  const { creatorName, seqId, status, title, thumbnail } = snapshot;
  return (
    <OnboardingScrollContainer>
      <View style={styles.column}>
        <LogoDark width={Math.max(200, Math.round(0.3 * width))} />
        <ThemedText color="textSupporting" size="Normal" lineHeightMultiple={1.5} textAlign="center">
          {"Work orders and procedures.\nAll in one place."}
        </ThemedText>
        <ThemedText color="textDefault" size="Normal" lineHeightMultiple={1.5} textAlign="center">
          {`👋 Welcome to ${APP_NAME}!\n`}
          <ThemedText weight="SemiBold">{creatorName}</ThemedText>
          {` has assigned you the following ${workOrder.toLocaleLowerCase(i18n.language)} in `}
          <ThemedText weight="SemiBold">{organizationName}</ThemedText>.
        </ThemedText>
        <WorkOrderSnapshotCard
          creatorName={creatorName}
          seqId={seqId}
          status={status}
          title={title}
          thumbnail={thumbnail}
          buttonText={`View ${workOrder}`}
          onPress={onView}
        />
        <Button
          isNewStyling
          noBorder
          isFlex={false}
          btnStyle="lightTheme"
          text={t("actions.logIn")}
          onPress={onSignIn}
        />
      </View>
    </OnboardingScrollContainer>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center", gap: 3 * baseUnit, paddingBottom: 3 * baseUnit },
});
