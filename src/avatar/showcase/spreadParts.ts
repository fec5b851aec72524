import { stage } from '../../platform';
import type { ListItem, ReuseScrollList } from '../../ui/components/ReuseScrollList';

const MARGIN = 12;

/** Lays parts below the doll over the whole width of the screen, or into its middle when they need less. */
export function spreadParts<Item extends ListItem>(list: ReuseScrollList<Item>, count: number, first?: number) {
  const { node, eachCount, itemWidth } = list;
  const room = stage.width - 2 * MARGIN;
  const free = Math.max(0, room - Math.ceil(count / eachCount) * itemWidth);
  const sheet = node.parent as { width: number } | null;
  node.width = room;
  node.x = ((sheet?.width ?? room) - room + free) / 2;
  list.updateList(count, first);
}
