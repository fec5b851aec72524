/** A theatre: chips for rare cards. */
import { bossPanel } from './bosses';

export default bossPanel({
  title: '星光舞台',
  place: 'special',
  promise: ['通关得碎片，领取', 'TR卡牌'],
  trade: { chip: 'cp_card_chip', ticket: '1008' },
});
