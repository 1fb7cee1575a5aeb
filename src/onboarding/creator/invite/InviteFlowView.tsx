import { StyleSheet, View } from "react-native";
import { BottomActionBar } from "#/auth/shared/BottomActionBar";
import type { InviteFormUser } from "#/data/store/inviteForm";
import { useTexts } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import { PageNote } from "#/onboarding/flow/PageNote";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { Spacer } from "#/ui/containers/Spacer";
import { Button } from "#/ui/controls/Button";
import { RemoveCircleIcon } from "#/ui/icons/actions";
import { EntityRowTexts } from "#/ui/lists/EntityRowTexts";
import { ActionSectionRow } from "#/ui/rows/ActionSectionRow";
import { AddAnotherRow } from "#/ui/rows/AddAnotherRow";
import { Rows } from "#/ui/rows/Rows";
import { useActions } from "#/ui/sheets/useActions";
import { ThemedText } from "#/ui/text/ThemedText";

const TEXTS = "onboarding::onboardingInvite";

interface Props {
  invitees: readonly InviteFormUser[];
  errorText: string;
  submitting: boolean;
  onRemove: (id: string) => void;
  onContacts: () => void;
  onManually: () => void;
  onGetLink?: () => void;
  onSend: () => void;
  onDone?: () => void;
}

export function InviteFlowView({
  invitees,
  errorText,
  submitting,
  onRemove,
  onContacts,
  onManually,
  onGetLink,
  onSend,
  onDone,
}: Props) {
  const { t, labels } = useTexts();
  const showActions = useActions();
  const isEmpty = invitees.length === 0;

  const addAnother = () =>
    showActions(
      [
        { text: t(`${TEXTS}.chooseFromContacts`), onPress: onContacts },
        { text: t(`${TEXTS}.enteringManually`), onPress: onManually },
      ],
      t(`${TEXTS}.howWouldYouLike`),
    );

  return (
    <OnboardingPage
      noHorizontalPadding={!isEmpty}
      isLocked={submitting}
      title={t(`${TEXTS}.title`, labels)}
      subtitle={isEmpty && t(`${TEXTS}.subtitle`)}
      footer={
        <>
          <PageNote isError>{errorText}</PageNote>
          <BottomActionBar
            text={t(`${TEXTS}.sendInvites`)}
            percentageComplete={isEmpty ? 90 : 95}
            disabled={submitting || isEmpty}
            loading={submitting}
            secondaryButtonText={t(`${TEXTS}.doneInviting`)}
            onPress={onSend}
            onSecondaryButtonPress={onDone}
          />
        </>
      }
    >
      <Rows>
        {invitees.map((invitee) => (
          <InviteeRow key={invitee.id} invitee={invitee} onRemove={() => onRemove(invitee.id)} />
        ))}
        {!isEmpty && <AddAnotherRow onPress={addAnother} />}
      </Rows>
      {isEmpty && (
        <>
          <Button
            isFlex={false}
            style={styles.button}
            text={t(`${TEXTS}.chooseFromContacts`)}
            onPress={onContacts}
          />
          <Spacer />
          <Button
            isFlex={false}
            style={styles.button}
            btnStyle="lightTheme"
            text={t(`${TEXTS}.addDetailsManually`)}
            onPress={onManually}
          />
        </>
      )}
      <Spacer />
      {onGetLink && (
        <Button
          isFlex={false}
          style={styles.button}
          btnStyle="lightOnDarkTheme"
          text={t(`${TEXTS}.getInviteLink`)}
          onPress={onGetLink}
        />
      )}
    </OnboardingPage>
  );
}

function InviteeRow({ invitee, onRemove }: { invitee: InviteFormUser; onRemove: () => void }) {
  const { t } = useTranslation();

  return (
    <ActionSectionRow
      left={!!invitee.img && <UserAvatar src={invitee.img} size={54} styles={styles.picture} />}
      body={
        <EntityRowTexts text={getFullName(invitee)}>
          <ThemedText color="textSupporting" size="Small">
            {invitee.phoneNumber}
            {!!invitee.errorText && <ThemedText color="error"> – {invitee.errorText}</ThemedText>}
          </ThemedText>
        </EntityRowTexts>
      }
      customRightIcon={
        <View role="img" aria-label={t("actions.remove")}>
          <RemoveCircleIcon size={24} fill={Colors.iconDefault} />
        </View>
      }
      onPress={onRemove}
    />
  );
}

const styles = StyleSheet.create({
  // The buttons are as wide as the page, and their French texts need all of that.
  button: { paddingHorizontal: 0 },
  picture: { marginRight: 2 * baseUnit },
});
