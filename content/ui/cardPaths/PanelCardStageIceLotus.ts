/** A frozen lake: chips for the rarest cards. */
import { bossPanel } from './bosses';

export default bossPanel({
  title: '冰莲之湖',
  place: 'lotus',
  promise: ['通关得碎片，领取', 'TGR卡牌'],
  trade: { chip: 'tgr_card_chip', ticket: '1009' },
});
