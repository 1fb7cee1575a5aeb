import { useState } from "react";
import { SignUpSheet } from "#/auth/workOrderInvite/SignUpSheet";
import { WorkOrderPreview } from "#/auth/workOrderInvite/WorkOrderPreview";
import { getSignUpName } from "#/layouts/auth";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { useButtonPress } from "#/platform/navigation/useButtonPress";

type Props = PropsOf<"auth.workorder.preview">;

/** Looks like the work order's details, but whatever the visitor taps asks them to sign up. */
export function WorkOrderPreviewContainer({ componentId, data, organizationName }: Props) {
  const [isSheetShown, setSheetShown] = useState(false);
  const ask = () => setSheetShown(true);
  useButtonPress(componentId, ask);
  return (
    <>
      <WorkOrderPreview snapshot={data} onTouch={ask} />
      <SignUpSheet
        snapshot={data}
        organizationName={organizationName}
        show={isSheetShown}
        onClose={() => setSheetShown(false)}
        onSignup={() => void navigation.push(componentId, getSignUpName({ organizationName }))}
      />
    </>
  );
}
