import { useState } from "react";
import type { MutationRun } from "#/data/graphql/runSingleMutation";
import { getNameAndPlace, type NamedEntity, type PlacedEntity } from "#/data/pickedEntities";
import { useTranslation } from "#/i18n/i18n";
import { quoteString2 } from "#/i18n/quotes";
import type { BarcodeSheetArguments } from "#/layouts/props/barcodes";
import type { OnPick } from "#/layouts/props/entities";
import { getBarcodeSearch } from "#/layouts/viewers";
import { BarcodeParentSheet } from "#/parts/shared/codes/BarcodeParentSheet";
import { TopLevelNotFound } from "#/parts/shared/codes/TopLevelNotFound";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";

const texts = {
  asset: { question: "assets::barcodePrompt", success: "qrCode.successToast" },
  part: { question: "parts-list::confirmAttachBarcode", success: "parts-list::barcodeSuccess" },
} as const;

interface Options {
  kind: keyof typeof texts;
  getCreateLayout: (barcode: string) => ComponentLayout;
  getPickerLayout: (onPick: OnPick<NamedEntity & PlacedEntity>) => ComponentLayout;
  attach: (id: number, barcode: string) => Promise<MutationRun<unknown>>;
}

/** Scans a code and shows what carries it. A free code can be given to a new asset or part, or to an existing one. */
export function useListScan(
  componentId: string,
  { kind, getCreateLayout, getPickerLayout, attach }: Options,
) {
  const { t, i18n } = useTranslation();
  const may = useOrganizationPermissions()[`${kind}s`];
  const [banner, setBanner] = useState<BannerRecord>();

  async function send(id: number, barcode: string) {
    const run = await attach(id, barcode);
    if (run.success) setBanner(BannerContainer.makeSuccess(t(texts[kind].success)));
  }

  function confirm(picked: NamedEntity & PlacedEntity, barcode: string) {
    const quoted = quoteString2(i18n, getNameAndPlace(picked));
    showAlert(t("titles.confirm"), t(texts[kind].question, { asset: quoted, part: quoted }), [
      { text: t("actions.cancel"), style: "cancel" },
      { text: t("attachments::actions.attach"), onPress: () => void send(picked.id, barcode) },
    ]);
  }

  function renderSheet(sheet: BarcodeSheetArguments) {
    const { codeData, barcodeParent, dismissScanner } = sheet;
    if (barcodeParent) return <BarcodeParentSheet {...sheet} componentId={componentId} />;
    const open = (layout: ComponentLayout) =>
      void dismissScanner().then(() => navigation.push(componentId, layout));
    const create = () => open(getCreateLayout(codeData));
    const pick = () =>
      open(
        getPickerLayout(([picked], closed) => void closed.then(() => picked && confirm(picked, codeData))),
      );
    return (
      <TopLevelNotFound
        kind={kind}
        codeData={codeData}
        onCreate={may?.create ? create : undefined}
        onAttach={may?.edit ? pick : undefined}
      />
    );
  }

  return { banner, scan: () => void navigation.showModal(getBarcodeSearch({ renderSheet })) };
}
