import { useTranslation } from "#/i18n/i18n";
import { CurrencyPicker } from "#/settings/preferences/CurrencyPicker";
import { Spacer } from "#/ui/containers/Spacer";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { MAX_SHEET_HEIGHT } from "#/ui/sheets/sheetMeasures";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  componentId: string;
  show: boolean;
  onPick: (code: string) => void;
  onClose: () => void;
}

export function CurrencySheet({ componentId, onPick, ...sheet }: Props) {
  const { t } = useTranslation();
  const title = t("currencies::selectCurrency");
  return (
    <BottomSheet {...sheet} label={title} height={MAX_SHEET_HEIGHT} closeOnDragDown={false}>
      {({ onCloseSheet }) => (
        <>
          <ThemedText
            role="heading"
            size="Normal"
            weight="Medium"
            textAlign="center"
            allowFontScaling={false}
          >
            {title}
          </ThemedText>
          <Spacer.Small />
          <CurrencyPicker
            componentId={componentId}
            onPick={(code) => {
              onPick(code);
              void onCloseSheet();
            }}
          />
        </>
      )}
    </BottomSheet>
  );
}
