/*
 * Holds the state of the "continue on the desktop" prompt and sends the request behind it, while
 * `GoToDesktopView` draws it. A submit runs `send` through `useSubmission`; success flips
 * `isSent`, and from then on the same button dismisses the modal instead of sending again.
 */
import { useState } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { IVerifyUserEmailCampaign } from "#/data/schema.generated";
import type { PropsOf } from "#/layouts/screens";
import { GoToDesktopView } from "#/onboarding/prompts/GoToDesktopView";
import { VerifyUserEmailThroughCampaignDocument } from "#/onboarding/prompts/VerifyUserEmailThroughCampaign.generated";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import { useSubmission } from "#/ui/hooks/useSubmission";

/** Makes the service e-mail a link to something that only the desktop application offers. */
export function GoToDesktopContainer({ componentId, campaign, email: known }: PropsOf<"modals.gotodesktop">) {
  const [verifyUserEmailThroughCampaign] = useZLMutation(VerifyUserEmailThroughCampaignDocument);
  const { submitting, submit } = useSubmission();
  const [email, setEmail] = useState(known ?? "");
  const [errorText, setErrorText] = useState("");
  const [isSent, setSent] = useState(false);
  const close = () => void navigation.dismissModal(componentId);

  async function send() {
    // Stops an empty address before a request goes out.
    if (!email) return setErrorText("You need to provide a valid email address.");
    setErrorText("");
    const pending = verifyUserEmailThroughCampaign({ variables: { input: { email, campaign } } });
    const run = await runSingleMutation(pending, {
      onError: ({ errors }) => setErrorText(errors[0] ?? "Unexpected Error…"),
    });
    // After a failure `isSent` stays false, so the button still sends and the person can try
    // again. The analytics event is tracked only for a request that succeeded.
    if (!run.success) return;
    setSent(true);
    Analytics.trackMutation("gotodesktop", { campaign });
  }

  return (
    <GoToDesktopView
      isReporting={campaign === IVerifyUserEmailCampaign.SendReportingLink}
      email={email}
      hasEmail={!!known}
      errorText={errorText}
      submitting={submitting}
      isSent={isSent}
      onChangeEmail={(text) => {
        setEmail(text);
        // Typing clears the last message, but emptying the field leaves it in place.
        if (text) setErrorText("");
      }}
      onSubmit={isSent ? close : () => void submit(send)}
      onClose={close}
    />
  );
}
