/** The marks of the rarities above a list of cards. In views each is a `rarityMark`. */
import type { CardType } from '../../tables/cards';
import type { UIButton } from '../../ui/components/UIButton';

export type CardFilter = keyof typeof CardType;
type FilterButton<Filter extends CardFilter> = Filter extends 'ALL' ? 'buttonTypeAll' : `buttonType${Filter}`;

/** The panel's field that holds the mark of a rarity. */
export const filterButton = <Filter extends CardFilter>(filter: Filter) =>
  (filter === 'ALL' ? 'buttonTypeAll' : `buttonType${filter}`) as FilterButton<Filter>;

/** Highlights one mark, or none. */
export function highlightFilter<Filter extends CardFilter>(
  panel: Readonly<Record<FilterButton<Filter>, UIButton>>,
  filters: readonly Filter[],
  chosen?: Filter,
) {
  for (const filter of filters) {
    const { node } = panel[filterButton(filter)];
    node.getChildByName('spriteActive')!.setVisible(filter === chosen);
    node.getChildByName('spriteNormal')!.setVisible(filter !== chosen);
  }
}
