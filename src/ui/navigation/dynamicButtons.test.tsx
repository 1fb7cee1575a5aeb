import { act } from "react";
import { createRoot } from "react-dom/client";
import { expect, test, vi } from "vitest";
import { emitNavigationEvent } from "#/platform/navigation/events";
import { getOptions } from "#/platform/navigation/options";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import {
  type DynamicButtonProps,
  ProvideDynamicNavigationButton,
} from "#/ui/navigation/ProvideDynamicNavigationButton";

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

const componentId = "screen";
const getButtonIds = () => getOptions(componentId).topBar?.rightButtons?.map(({ id }) => id);

function Screen({ buttons }: { buttons: Partial<DynamicButtonProps>[] }) {
  const [first, ...rest] = buttons;
  if (!first) return <DynamicNavigationButtons componentId={componentId} />;
  return (
    <ProvideDynamicNavigationButton
      componentId={componentId}
      id="none"
      makeButton={(id) => ({ id })}
      show
      {...first}
    >
      <Screen buttons={rest} />
    </ProvideDynamicNavigationButton>
  );
}

test("shows the buttons of all providers in the top bar, and passes presses on to them", () => {
  const root = createRoot(document.createElement("div"));
  const show = (...buttons: Partial<DynamicButtonProps>[]) =>
    act(() => root.render(<Screen buttons={buttons} />));
  const onMore = vi.fn<() => void>();
  const onEdit = vi.fn<() => void>();
  const more = { id: "SeeMoreOptions", onPress: onMore };
  const edit = { id: "GoToAssetEdit", onPress: onEdit };

  show(more, edit);
  expect(getButtonIds()).toEqual(["GoToAssetEdit", "SeeMoreOptions"]);
  show({ ...more, order: 5 }, edit, { id: "Absent", onPress: onEdit, makeButton: () => undefined });
  expect(getButtonIds()).toEqual(["SeeMoreOptions", "GoToAssetEdit"]);

  emitNavigationEvent("buttonPressed", { componentId, buttonId: "GoToAssetEdit" });
  emitNavigationEvent("buttonPressed", { componentId: "another", buttonId: "SeeMoreOptions" });
  expect([onEdit.mock.calls.length, onMore.mock.calls.length]).toEqual([1, 0]);

  show(more, { ...edit, show: false });
  expect(getButtonIds()).toEqual(["SeeMoreOptions"]);
  act(() => root.unmount());
  expect(getButtonIds()).toEqual([]);
});
