import type { ReactNode } from "react";
import { SectionRow, type SectionRowProps } from "#/ui/rows/SectionRow";
import { ThemedText } from "#/ui/text/ThemedText";

interface SummaryProps<Entity> {
  entities?: readonly Entity[] | null;
  /** How many there are, if `entities` holds only the first ones. */
  entityCount?: number | null;
  /** What is shown of an entity. */
  decorateEntity?: (entity: Entity) => ReactNode;
  emptyText?: string;
  /** true by default. false draws the entities in the colour of a link. */
  forceContentAccent?: boolean;
}

/** The first entity, and how many more there are. */
export function EntityPickSummary<Entity>({
  entities,
  entityCount,
  decorateEntity = String,
  emptyText,
  forceContentAccent = true,
}: SummaryProps<Entity>) {
  const [first] = entities ?? [];
  if (!entities || first === undefined)
    return <SectionRow.Content content={emptyText} textContentMaxLines={1} />;
  const count = Math.max(entities.length, entityCount ?? 0);
  return (
    <SectionRow.Content
      contentIsText
      contentAccent={forceContentAccent}
      textContentMaxLines={1}
      content={
        <>
          {decorateEntity(first)}
          {count > 1 && (
            <>
              {", "}
              <ThemedText color="textEmphasis" weight="Medium">
                +{count - 1}
              </ThemedText>
            </>
          )}
        </>
      }
    />
  );
}

interface Props<Entity> extends SectionRowProps, SummaryProps<Entity> {}

/** A row whose value is a choice of entities. */
export function EntityPickSectionRow<Entity>({
  entities,
  entityCount,
  decorateEntity,
  emptyText,
  forceContentAccent,
  ...row
}: Props<Entity>) {
  const summary = { entities, entityCount, decorateEntity, emptyText, forceContentAccent };
  return <SectionRow {...row} content={<EntityPickSummary {...summary} />} />;
}
