import type { ComponentProps } from "react";
import { useTexts } from "#/i18n/entityLabels";
import { quoteQueryString2 } from "#/i18n/quotes";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";

type Props = Omit<ComponentProps<typeof EmptyListIntro>, "title" | "subtext"> & { query: string };

export function EmptyLocationSearch({ query, ...intro }: Props) {
  const { t, i18n, labels } = useTexts();
  return (
    <EmptyListIntro
      {...intro}
      title={t("locations-list::emptyListSearch", {
        location: labels.location.toLowerCase(),
        locations: labels.locations.toLowerCase(),
      })}
      subtext={quoteQueryString2(i18n, query)}
    />
  );
}
