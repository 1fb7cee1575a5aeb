import { act } from "react";
import { createRoot } from "react-dom/client";
import { expect, test, vi } from "vitest";
import { usePhoneActions } from "#/ui/links/contactActions";
import type { ShowActionSheet } from "#/ui/sheets/ActionSheetProvider";

const { openAddress, setString, showAlert, showSheet } = vi.hoisted(() => ({
  openAddress: vi.fn<(address: string) => Promise<boolean>>(),
  setString: vi.fn<(text: string) => void>(),
  showAlert: vi.fn<(title: string, message: string) => void>(),
  showSheet: vi.fn<ShowActionSheet>(),
}));
vi.mock("#/platform/links/openAddress", () => ({ openAddress }));
vi.mock("#/platform/device/clipboard", () => ({ Clipboard: { setString } }));
vi.mock("#/platform/controls/showAlert", () => ({ showAlert }));
vi.mock("#/ui/sheets/ActionSheetProvider", () => ({
  useActionSheet: () => ({ showActionSheetWithOptions: showSheet }),
}));
vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

test("a number that can't be dialled is copied, and the person is told", async () => {
  openAddress.mockRejectedValue(new Error("No app"));
  let phone: ReturnType<typeof usePhoneActions> | undefined;
  const Screen = () => {
    phone = usePhoneActions();
    return null;
  };
  const root = createRoot(document.createElement("div"));
  act(() => root.render(<Screen />));
  phone?.onShowPhoneOptions("+1 202 555 0125");

  const [options, onChosen] = showSheet.mock.lastCall ?? [];
  expect(options).toMatchObject({ title: "+1 202 555 0125", cancelButtonIndex: 3 });
  expect(options?.options).toEqual([
    "Copy to Clipboard",
    "Call Phone Number",
    "Send a Text Message",
    "Cancel",
  ]);
  onChosen?.(1);
  await vi.waitFor(() => expect(showAlert).toHaveBeenCalledOnce());
  expect(openAddress).toHaveBeenCalledWith("tel:+1 202 555 0125");
  expect(setString).toHaveBeenCalledWith("+1 202 555 0125");
  expect(showAlert.mock.lastCall?.[0]).toBe("Could not dial the phone number");
  act(() => root.unmount());
});
