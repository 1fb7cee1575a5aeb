import { getGenderContextForEntityLabel, useTexts } from "#/i18n/entityLabels";
import { quoteQueryString2 } from "#/i18n/quotes";
import type { PickedPart } from "#/layouts/props/entities";
import { getPartLocation2 } from "#/parts/shared/getPartLocation2";
import { Thumbnail } from "#/ui/avatars/Thumbnail";
import { PartPlaceholder } from "#/ui/illustrations/placeholders";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { CreateRow } from "#/ui/pickers/CreateRow";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { MultiListPicker } from "#/ui/pickers/MultiListPicker";

interface Props {
  /** Those of the asset that the parts are picked for. */
  relevantParts: readonly PickedPart[];
  otherParts: readonly PickedPart[];
  searchQuery: string;
  picked: readonly PickedPart[];
  singleOnly: boolean;
  onPick: (parts: PickedPart[]) => void;
  onCreate?: () => void;
  onFetchMore?: () => Promise<unknown>;
}

const renderThumbnail = ({ thumbnail }: PickedPart, size: number) => (
  <Thumbnail thumbnail={thumbnail} placeholder={PartPlaceholder} size={size} />
);

export function PartPickerView({
  relevantParts,
  otherParts,
  searchQuery,
  picked,
  onCreate,
  onFetchMore,
  ...picker
}: Props) {
  const { t, i18n, labels } = useTexts();
  const { parts } = labels;
  const createText = t("parts::actions.createPart", labels);
  const query = quoteQueryString2(i18n, searchQuery);
  const titles = searchQuery
    ? {
        relevant: t("parts::relevantPartsMatching", { parts, query }),
        other: t("parts::otherPartsMatching", { parts, query }),
        all: t("parts::allPartsMatching", { parts, query }),
      }
    : {
        relevant: t("relevantEntities", {
          entities: parts,
          context: getGenderContextForEntityLabel(i18n, "part"),
        }),
        other: t("parts::otherParts", { parts }),
        all: t("parts::allParts", { parts }),
      };
  const sections =
    relevantParts.length > 0
      ? [
          { title: titles.relevant, data: relevantParts, renderThumbnail },
          { title: titles.other, data: otherParts, renderThumbnail },
        ]
      : [{ title: titles.all, data: otherParts, renderThumbnail }];
  const isNothingFound = searchQuery !== "" && relevantParts.length + otherParts.length === 0;

  return (
    <MultiListPicker
      {...picker}
      sections={sections}
      pickedValues={picked}
      getRowInfo={(part) => ({ text: part.name, subText: getPartLocation2(t, part) })}
      emptyState={
        isNothingFound && (
          <EmptySearch
            emptyText={t("parts::noPartFound", {
              part: labels.part.toLowerCase(),
              parts: parts.toLowerCase(),
            })}
            createText={createText}
            onCreate={onCreate}
          />
        )
      }
      footer={
        <>
          {onCreate && !isNothingFound && <CreateRow icon text={createText} onPress={onCreate} />}
          <LoadMoreFooter hasMore onFetchMore={onFetchMore} text={t("actions.showMore")} />
        </>
      }
    />
  );
}
