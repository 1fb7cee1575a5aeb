import { useEffect, useState } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { ITipsAndNewsType } from "#/data/schema.generated";
import { getShowedTipsAndNews, setShowedTipsAndNews } from "#/data/storage/appValues";
import type { ITipsAndNewsFragment } from "#/onboarding/prompts/TipsAndNews.generated";
import { TipsAndNewsQueryDocument } from "#/onboarding/prompts/TipsAndNewsQuery.generated";

export interface TipsAndNews {
  keyedTipsAndsNews: Readonly<Record<string, ITipsAndNewsFragment | undefined>>;
  shouldRenderNews: (key: ITipsAndNewsType) => boolean;
  /** The item stays on this screen, but later screens don't show it. */
  markNewsAsRead: (key: ITipsAndNewsType) => void;
  /** Hides the item on this screen. A card can't remember this itself, since lists mount their headers anew. */
  closeNews: (key: ITipsAndNewsType) => void;
}

/** The service's tips, and which of them the device hadn't shown yet when this screen was opened. */
export function useTipsAndNews(): TipsAndNews {
  const { data, previousData } = useZLQuery(TipsAndNewsQueryDocument, { fetchPolicy: "cache-first" });
  const [shownBefore, setShownBefore] = useState<Record<string, true>>();
  const [closed, setClosed] = useState<readonly ITipsAndNewsType[]>([]);

  useEffect(() => {
    void getShowedTipsAndNews().then((record) => setShownBefore(record ?? {}));
  }, []);

  const items = (data ?? previousData)?.me?.tipsAndNews ?? [];
  const keyedTipsAndsNews: TipsAndNews["keyedTipsAndsNews"] = Object.fromEntries(
    items.map((item) => [item.key, item]),
  );

  return {
    keyedTipsAndsNews,
    shouldRenderNews(key) {
      const item = keyedTipsAndsNews[key];
      if (!item || !shownBefore || closed.includes(key)) return false;
      return !!item.forceShow || !shownBefore[key];
    },
    markNewsAsRead: (key) => void setShowedTipsAndNews({ ...shownBefore, [key]: true }),
    closeNews: (key) => setClosed((keys) => [...keys, key]),
  };
}
