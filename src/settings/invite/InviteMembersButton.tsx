import { useTranslation } from "#/i18n/i18n";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { Button } from "#/ui/controls/Button";
import { UserAddIcon } from "#/ui/icons/actions";

export function InviteMembersButton({ onGoToInvite }: { onGoToInvite: () => void }) {
  const { t } = useTranslation();
  return (
    <PaddedContainer>
      <Button
        text={t("actions.inviteMembers")}
        icon={UserAddIcon}
        isFlex={false}
        isNewStyling
        onPress={onGoToInvite}
      />
      <Spacer />
    </PaddedContainer>
  );
}
