import { type ReactNode, use } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { viewportHeight } from "#/platform/device/deviceClasses";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent } from "#/theme/icons/Icon";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Button } from "#/ui/controls/Button";
import { Touchable } from "#/ui/controls/Touchable";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { RefetchContext } from "#/ui/lists/useAsyncRefresh";
import { ThemedText } from "#/ui/text/ThemedText";

const PICTURE_SIZE = 120;

interface Props {
  icon?: IconComponent;
  title: string;
  subtext?: ReactNode;
  onLearnMore?: () => void;
  onAction?: () => void;
  callToAction?: string;
}

/** Shown instead of an empty list: what the list is for, and how to begin. */
export function EmptyListIntro({ icon: Icon, title, subtext, onLearnMore, onAction, callToAction }: Props) {
  const { t } = useTranslation();
  return (
    // The keyboard is up when it appears after a search that found nothing.
    <KeyboardAvoidingWrapper>
      <FormScrollView
        backgroundColor="backgroundDefault"
        contentContainerStyle={styles.content}
        refreshControl={use(RefetchContext) && <AsyncRefreshControl />}
      >
        <View style={[styles.part, styles.gap]}>{Icon && <Icon size={PICTURE_SIZE} />}</View>
        <View style={[styles.part, !!onAction && styles.gap]}>
          <ThemedText
            role="heading"
            aria-level={2}
            accessibilityLiveRegion="polite"
            size="Big"
            weight="SemiBold"
            color="textEmphasis"
            textAlign="center"
          >
            {title}
          </ThemedText>
          {!!subtext && (
            <ThemedText size="Normal" color="textDefault" textAlign="center" style={styles.subtext}>
              {subtext}
            </ThemedText>
          )}
          {onLearnMore && (
            <Touchable onPress={onLearnMore} hitSlop={6} style={styles.learnMore}>
              <ThemedText size="Normal" color="textEmphasis">
                {t("common::actions.learnMore")}
              </ThemedText>
            </Touchable>
          )}
        </View>
        {onAction && (
          <View style={styles.part}>
            <Button isFlex={false} text={callToAction ?? t("common::new")} onPress={onAction} />
          </View>
        )}
      </FormScrollView>
    </KeyboardAvoidingWrapper>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingVertical: 2 * baseUnit },
  part: { alignItems: "center", paddingHorizontal: baseUnit },
  gap: { paddingBottom: (viewportHeight > 600 ? 6 : 4) * baseUnit },
  subtext: { maxWidth: 280, marginTop: 2 * baseUnit },
  learnMore: { marginTop: 2 * baseUnit, padding: baseUnit },
});
