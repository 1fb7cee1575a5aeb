import { useEffect, useRef, useState } from "react";
import { saveAuthUser } from "#/auth/shared/session/saveAuthUser";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { makeSafe, makeSafePromise } from "#/data/errors/makeSafe";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IOnboardingStep } from "#/data/schema.generated";
import { useLocalSettingsState } from "#/data/store/localSettings";
import { useOnboardingState } from "#/data/store/onboarding";
import { useTranslation } from "#/i18n/i18n";
import { getDetectedLocales } from "#/i18n/locales";
import { getOnboardingRoot } from "#/layouts/onboarding";
import { setOnboardingRoot } from "#/layouts/roots";
import { NextBar } from "#/onboarding/flow/NextBar";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import { enterOrganization } from "#/onboarding/flow/openNextRoot";
import { usePictureStep } from "#/onboarding/flow/usePictureStep";
import { useCreateOrganizationMutation } from "#/onboarding/organization/create/useCreateOrganizationMutation";
import { AdConversation } from "#/outside/AdConversation";
import { Analytics } from "#/outside/Analytics";
import { DeepLinkService } from "#/outside/DeepLinkService";
import type { ComponentProps } from "#/platform/navigation/types";
import { useAppearance } from "#/platform/navigation/useAppearance";
import { withLock } from "#/platform/storage/withLock";
import { AuthUserProviderQueryDocument } from "#/session/AuthUserProviderQuery.generated";
import { formatAuthUserFromGql } from "#/session/signedInUser";
import { Spacer } from "#/ui/containers/Spacer";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { AutoFocusInputProvider } from "#/ui/inputs/AutoFocusInputProvider";
import { UnderlineTextInput } from "#/ui/inputs/UnderlineTextInput";
import { PictureInput } from "#/ui/pictures/PictureInput";

const TAG = "Onboarding::OrgCreateContainer";

export function OrgCreateContainer({ componentId }: ComponentProps) {
  const { t } = useTranslation();
  const { data, refetch } = useZLQuery(AuthUserProviderQueryDocument, { fetchPolicy: "cache-first" });
  const { shouldShowEmailRegistrationFlow: asksForLogo, updateOnboardingState } = useOnboardingState();
  const { updateSettings } = useLocalSettingsState();
  const origin = useOrganizationOrigin();
  const createOrganization = useCreateOrganizationMutation();
  const { submitting, submit } = useSubmission();
  const logo = usePictureStep("");
  const [name, setName] = useState("");
  const [errorText, setErrorText] = useState("");
  // An organization that is created here must not open the tabs: its customization comes first.
  const isCreating = useRef(false);
  const me = data?.me;

  const reload = makeSafePromise(`${TAG}::Refetch`, () => refetch());
  useAppearance(componentId, { onAppear: () => void reload() });
  useEffect(() => {
    if (!isCreating.current) enterOrganization(me);
  }, [me]);

  async function create() {
    if (!name.trim()) return setErrorText(t("errors.orgName"));
    try {
      // An earlier try may have made it although no answer came: then the effect above opens it.
      if ((await refetch()).data?.me?.organization?.role) return undefined;
    } catch (error) {
      return setErrorText(logErrorAndGetMessage(error, `${TAG}::Refetch`));
    }
    isCreating.current = true;
    const input = { organization: { name, img: logo.imageSrc }, ...origin };
    const run = await runSingleMutation(createOrganization({ variables: { input } }), {
      requires: "organization",
      onError: ({ errorMessage }) => setErrorText(errorMessage),
    });
    if (!run.success) {
      isCreating.current = false;
      // Perhaps only the answer was lost.
      return reload();
    }

    const { organization, showSetupAnimation, nextOnboardingStep } = run.data;
    const offersDemo = nextOnboardingStep === IOnboardingStep.CreatorDemoModeFlow;
    Analytics.trackMutation("organization.create");
    void AdConversation.trackAdConversionOrganizationCreation({ userId: me?.id ?? 0 });
    if (me) saveAuthUser(formatAuthUserFromGql({ ...me, organization }));
    updateSettings({ showMoreTabInviteEmphasis: true });
    updateOnboardingState({
      showSetupAnimation,
      shouldShowFeaturesSheet: !offersDemo,
      shouldShowDemoModeStartModal: offersDemo,
    });
    return setOnboardingRoot(
      getOnboardingRoot(asksForLogo ? "CUSTOMIZE_ORGANIZATION_FLOW_V2" : "CUSTOMIZE_ORGANIZATION_FLOW"),
    );
  }

  return (
    <AutoFocusInputProvider componentId={componentId} autoFocus={!asksForLogo}>
      {(inputRef) => (
        <OnboardingPage
          title={t(
            asksForLogo
              ? "onboarding::onboardingProfile.moreAboutOrganization"
              : "onboarding::onboardingOrgCreate.title",
          )}
          isLocked={submitting}
          footer={
            <NextBar
              percentageComplete={60}
              disabled={submitting || logo.isUploading}
              onPress={() => void submit(() => withLock("createOrganization", create))}
            />
          }
        >
          {asksForLogo && (
            <PictureInput
              {...logo.input}
              type="ORGANIZATION"
              onChange={(picture) => {
                logo.input.onChange(picture);
                setErrorText("");
              }}
            />
          )}
          <Spacer />
          <UnderlineTextInput
            inputRef={inputRef}
            editable={!submitting}
            value={name}
            errorText={errorText}
            placeholder={t(
              asksForLogo
                ? "onboarding::onboardingProfile.organizationNamePlaceholder"
                : "onboarding::onboardingOrgCreate.namePlaceholder",
            )}
            autoCapitalize="words"
            returnKeyType="done"
            onChangeText={(text) => {
              setName(text);
              setErrorText("");
            }}
          />
        </OnboardingPage>
      )}
    </AutoFocusInputProvider>
  );
}

const getTimeZone = makeSafe(
  "OrganizationCreate::getTimeZone",
  () => new Intl.DateTimeFormat().resolvedOptions().timeZone,
);

/** A new organization's time zone and locale, and the campaign that brought its creator, if it is known in time. */
function useOrganizationOrigin() {
  const [attributionInformation, setAttributionInformation] = useState<string | undefined>("");

  useEffect(() => {
    DeepLinkService.getAttributionParamsWithTimeout().then(
      (params) => setAttributionInformation(JSON.stringify(params)),
      () => setAttributionInformation(undefined),
    );
  }, []);

  return {
    attributionInformation,
    localizationInformation: { timeZone: getTimeZone() ?? null, locale: getDetectedLocales()[0] },
  };
}
