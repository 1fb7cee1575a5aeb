import { useTexts } from "#/i18n/entityLabels";
import { quoteQueryString2 } from "#/i18n/quotes";
import { EmptyAssetList } from "#/ui/illustrations/placeholders";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";

interface Props {
  query: string;
  onCreate?: () => void;
}

export function NoVendors({ query, onCreate }: Props) {
  const { t, i18n, labels } = useTexts();
  const words = {
    vendor: labels.vendor.toLowerCase(),
    vendors: labels.vendors.toLowerCase(),
    workOrders: labels.workOrders.toLowerCase(),
  };
  return (
    <EmptyListIntro
      icon={EmptyAssetList}
      title={t(query ? "vendors-list::emptySearchState" : "vendors-list::emptyStateTitle", words)}
      subtext={
        query ? quoteQueryString2(i18n, query) : onCreate && t("vendors-list::emptyStateSubtitle", words)
      }
      callToAction={onCreate && t("vendors-list::newVendor", labels)}
      onAction={onCreate}
    />
  );
}
