import { StyleSheet, View } from "react-native";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import { DEFAULT_ORG_LOGO } from "#/config/constants";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { WorkOrderSnapshot } from "#/layouts/props/auth";
import { baseUnit } from "#/theme/Dimensions";
import { Thumbnail } from "#/ui/avatars/Thumbnail";
import { Spacer } from "#/ui/containers/Spacer";
import { Button } from "#/ui/controls/Button";
import { BottomSheet } from "#/ui/sheets/BottomSheet";

interface Props {
  snapshot: WorkOrderSnapshot;
  organizationName: string;
  show: boolean;
  onClose: () => void;
  onSignup: () => void;
}

export function SignUpSheet({ snapshot, organizationName, show, onClose, onSignup }: Props) {
  const { t, i18n } = useTranslation();
  const { workOrder } = useEntityLabels();
  const { creatorName, orgImg } = snapshot;
  const workOrderName = workOrder.toLocaleLowerCase(i18n.language);
  return (
    <BottomSheet enableDynamicHeight show={show} onClose={onClose}>
      {({ onCloseSheet }) => (
        <>
          <Spacer />
          <Spacer />
          <OnboardingFormLayout.TitleBlock style={styles.title}>
            <Thumbnail thumbnail={orgImg || DEFAULT_ORG_LOGO} size={60} shadow />
            <OnboardingFormLayout.Title textAlign="center">
              {`To complete ${creatorName}’s ${workOrderName} sign up to the ${organizationName} team.`}
            </OnboardingFormLayout.Title>
          </OnboardingFormLayout.TitleBlock>
          <View style={styles.button}>
            <Button
              text={t("actions.signUp")}
              onPress={async () => {
                await onCloseSheet();
                onSignup();
              }}
            />
          </View>
        </>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { alignItems: "center", gap: 2 * baseUnit },
  button: { flexDirection: "row", paddingBottom: 2 * baseUnit },
});
