/** Chooses a card for the line-up. */
import { dialog, list, sizeOf } from '../../kit';
import cardItem from '../../prefab/cardFights/CardBattleChangeItem';

/**
 * Measured from the item, so the list follows when the card's size changes.
 */
const CELL = sizeOf(cardItem);

/**
 * Two and a half rows are visible; the cut third row tells the player that the list scrolls.
 */
export default dialog({
  title: '选择出战卡牌',
  width: 536,
  close: 'buttonClose',
  body: [list('scrollView', 2.5 * CELL.height, { cell: CELL, columns: 3 })],
});
