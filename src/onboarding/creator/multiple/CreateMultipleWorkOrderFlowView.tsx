import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import { useTexts } from "#/i18n/entityLabels";
import { BelowTopBar } from "#/onboarding/flow/BelowTopBar";
import { LARGE_DEVICE_WRAPPER_WIDTH } from "#/platform/device/deviceClasses";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { IOSNewIcon } from "#/theme/icons/barIcons";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Touchable } from "#/ui/controls/Touchable";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";
import { MAX_TITLE_CHAR_LIMIT } from "#/ui/inputs/characterLimits";
import type { BasicInputProps } from "#/ui/inputs/useInputBasics";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { Rows } from "#/ui/rows/Rows";

const TEXTS = "onboarding::onboardingWorkOrder.createMultipleFlow";

interface Props {
  input: BasicInputProps & { errorText: string };
  /** The rows. */
  children: ReactNode;
  onAdd: () => void;
  onRefresh: () => Promise<unknown>;
}

export function CreateMultipleWorkOrderFlowView({ input, children, onAdd, onRefresh }: Props) {
  const { t, labels } = useTexts();
  const orgName = useAuthUserRole().organization?.name || t(`${TEXTS}.yourOrganization`);

  return (
    <BelowTopBar>
      <ScrollView
        stickyHeaderIndices={[1]}
        contentContainerStyle={styles.column}
        refreshControl={<AsyncRefreshControl onRefresh={onRefresh} />}
      >
        <OnboardingFormLayout.TitleBlock includeBottomSpacing={false}>
          <OnboardingFormLayout.Title textAlign="center">
            {t(`${TEXTS}.title`, { ...labels, orgName })}
          </OnboardingFormLayout.Title>
        </OnboardingFormLayout.TitleBlock>
        <View style={styles.input}>
          <BorderedTextInput
            {...input}
            placeholder={t(`${TEXTS}.placeholder`)}
            warningLength={MAX_TITLE_CHAR_LIMIT}
            returnKeyType="done"
            submitBehavior="submit"
            append={
              !!input.value && (
                <Touchable aria-label={t("actions.add")} hitSlop={8} style={styles.add} onPress={onAdd}>
                  <IOSNewIcon size={28} fill={Colors.iconEmphasis} />
                </Touchable>
              )
            }
            onSubmitEditing={onAdd}
          />
        </View>
        <Rows>{children}</Rows>
      </ScrollView>
    </BelowTopBar>
  );
}

const styles = StyleSheet.create({
  column: { width: "100%", maxWidth: LARGE_DEVICE_WRAPPER_WIDTH, alignSelf: "center" },
  input: { padding: 2 * baseUnit, backgroundColor: Colors.backgroundDefault },
  add: { alignSelf: "center", marginHorizontal: baseUnit },
});
