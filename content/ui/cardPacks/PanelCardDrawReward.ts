/*
 * Lets the player choose one of two reward cards on a sheet of paper, below a bar with the
 * progress towards them.
 */
import { group, label, paper, progress, ribbon, sizeOf } from '../../kit';
import cardItem from '../../prefab/cardPacks/CardSpecialItem';

const WIDTH = 470;

/**
 * Both nodes are empty points for the cards. The second allows for a card's width, so both cards
 * keep 38 from their edge of the paper.
 */
export default paper({ width: WIDTH, height: 500, close: 'buttonClose' }, [
  ribbon('抽卡奖励', { top: -26 }),
  label('选择想要领取的TR', 'name', WIDTH, { y: 62 }),
  progress(300, 'gold', { name: 'barMask', countName: 'labelProgress', x: 85, y: 108 }),
  group({ name: 'nodeRewardCard1', x: 38, y: 150 }),
  group({ name: 'nodeRewardCard2', x: WIDTH - 38 - sizeOf(cardItem).width, y: 150 }),
]);
