import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IOrganizationRole } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { Trans } from "#/i18n/Trans";
import { CurrentLink } from "#/people/shared/invite/link/CurrentLink";
import { getDaysLeft } from "#/people/shared/invite/link/expiry";
import { type NewLink, NewLinkFields } from "#/people/shared/invite/link/NewLinkFields";
import { OrganizationInviteLinkQueryDocument } from "#/people/shared/invite/link/OrganizationInviteLinkQuery.generated";
import { filters, useInviteLinkActions } from "#/people/shared/invite/link/useInviteLinkActions";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { baseUnit } from "#/theme/Dimensions";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { Button } from "#/ui/controls/Button";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { ScrollingSheet } from "#/ui/sheets/ScrollingSheet";
import { BOTTOM_SHEET_HEIGHTS } from "#/ui/sheets/sheetMeasures";
import { ThemedText } from "#/ui/text/ThemedText";

export function InviteLinkModalContainer({ componentId }: ComponentProps) {
  const { t } = useTranslation();
  const { organization } = useAuthUserRole();
  const { data, ...request } = useZLQuery(OrganizationInviteLinkQueryDocument, { variables: { filters } });
  const { submitting, onCreate, onDeactivate, onShare } = useInviteLinkActions();
  const [show, setShow] = useState(true);
  const [newLink, setNewLink] = useState<NewLink>({ days: null, role: IOrganizationRole.Member });
  const newest = data?.me?.organization?.inviteLinks?.at(-1);

  const expiresAt = newest?.expiresAt;
  const isExpired = useAtThisMoment((now) => !!expiresAt && getDaysLeft(expiresAt, now.getTime()) <= 0);
  // Whoever may not deactivate it could never get to a new one.
  const link = isExpired && !newest?.canArchive ? undefined : newest;

  function close() {
    setShow(false);
    void navigation.dismissModal(componentId);
  }

  const renderContent = () => (
    <PaddedContainer>
      <ThemedText color="textDefault" size="Medium" lineHeightMultiple={1.5}>
        <Trans
          i18nKey="users-list::inviteWarningText"
          components={{ orgName: <ThemedText weight="SemiBold">{organization?.name}</ThemedText> }}
        />
      </ThemedText>
      <Spacer />
      {link ? (
        <CurrentLink
          link={link}
          onDeactivate={() =>
            onDeactivate(link.id, () =>
              setNewLink({ days: link.expiresAt ? 30 : null, role: IOrganizationRole.Member }),
            )
          }
        />
      ) : (
        <NewLinkFields {...newLink} onChange={setNewLink} />
      )}
      <Button
        key={link?.id}
        text={t(link ? "users-list::inviteShareLink" : "users-list::inviteCreateLink")}
        isFlex={false}
        disabled={submitting || (link && isExpired)}
        style={styles.button}
        onPress={() => (link ? onShare(link.url ?? "") : onCreate(newLink))}
      />
    </PaddedContainer>
  );

  return (
    <ScrollingSheet
      show={show}
      followsEnd
      onClose={close}
      renderHeader={() => (
        <ThemedText role="heading" color="textDefault" size="Large" weight="SemiBold" style={styles.title}>
          {t("users-list::inviteLink")}
        </ThemedText>
      )}
    >
      {() => (
        <View style={!data?.me && styles.waiting}>
          <StandardQueryHandlerContainer componentId={componentId} {...request}>
            {() => data?.me && renderContent()}
          </StandardQueryHandlerContainer>
        </View>
      )}
    </ScrollingSheet>
  );
}

const styles = StyleSheet.create({
  title: { padding: 2 * baseUnit, paddingRight: 7 * baseUnit },
  /** The loader and the error view fill their container, which therefore needs a height. */
  waiting: { height: BOTTOM_SHEET_HEIGHTS.MEDIUM },
  button: { marginVertical: 3 * baseUnit },
});
