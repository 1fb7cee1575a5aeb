import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import { WorkOrderPreview } from "#/auth/workOrderInvite/WorkOrderPreview";
import { DEFAULT_ORG_LOGO } from "#/config/constants";
import { useTexts } from "#/i18n/entityLabels";
import { getSignUpName } from "#/layouts/auth";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { useButtonPress } from "#/platform/navigation/useButtonPress";
import { baseUnit } from "#/theme/Dimensions";
import { Thumbnail } from "#/ui/avatars/Thumbnail";
import { Spacer } from "#/ui/containers/Spacer";
import { Button } from "#/ui/controls/Button";
import { BottomSheet } from "#/ui/sheets/BottomSheet";

type Props = PropsOf<"auth.workorder.preview">;

/** Looks like the work order's details, but whatever the visitor taps asks them to sign up. */
export function WorkOrderPreviewContainer({ componentId, data, organizationName }: Props) {
  const { t, i18n, labels } = useTexts();
  const [isSheetShown, setSheetShown] = useState(false);
  const ask = () => setSheetShown(true);
  useButtonPress(componentId, ask);

  const { creatorName, orgImg } = data;
  const workOrderName = labels.workOrder.toLocaleLowerCase(i18n.language);

  return (
    <>
      <WorkOrderPreview snapshot={data} onTouch={ask} />
      <BottomSheet enableDynamicHeight show={isSheetShown} onClose={() => setSheetShown(false)}>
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
                  void navigation.push(componentId, getSignUpName({ organizationName }));
                }}
              />
            </View>
          </>
        )}
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  title: { alignItems: "center", gap: 2 * baseUnit },
  button: { flexDirection: "row", paddingBottom: 2 * baseUnit },
});
