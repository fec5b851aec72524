/** Chooses a card for the line-up. */
import { dialog, list } from '../../kit';
import { CHOICE } from '../../prefab/cardFights/CardBattleChangeItem';

export default dialog({
  title: '选择出战卡牌',
  width: 536,
  close: 'buttonClose',
  body: [list('scrollView', 3 * CHOICE.width, 2.5 * CHOICE.height, { cell: CHOICE, columns: 3 })],
});
