/** Pictures of the things that the player owns, except what the doll wears: "res/icon/ITEM.png". */
import { forms } from '../../furniture/forms';
import { roomThemes } from '../../furniture/themes';
import { classTitles } from '../../houses/titles';
import { tones } from '../../kit/theme/color';
import { badgeOf } from '../items/badges';
import * as cardGoods from '../items/cardGoods';
import { emoji } from '../items/emoji';
import { own } from '../items/own';
import { type Drawing, sticker } from '../items/sticker';
import { shaded } from '../motifs';
import { at, disc, down } from '../svg';

/** The coin of the doll's room, with a sofa on it. */
const furnitureCoin: Drawing = () =>
  disc(0, 0, 44, { fill: shaded(tones.gold) }) +
  disc(0, 0, 36, { fill: down('#fff6d0', '#ffe9a0'), stroke: '#f39a2c', 'stroke-width': 3 }) +
  at(0, 20, 0.26, 0, forms.sofa.draw(roomThemes.strawberry));

const items: Record<string, Drawing> = {
  1002: emoji('sparkles'),
  1003: emoji('red-envelope'),
  1006: emoji('gem-stone', { turn: 70 }),
  1007: cardGoods.stageTicket,
  1008: cardGoods.specialTicket,
  1009: cardGoods.lotusTicket,
  1015: own('heart', 'lilac'),
  gold: own('coin'),
  star: own('star', 'gold'),

  dress_up_room_lottery_ticket: emoji('hibiscus'),
  dress_up_room_lottery_double: own('ticket', 'rose'),
  room_part_exchange_energy: furnitureCoin,
  cp_card_chip: cardGoods.specialPiece,
  tgr_card_chip: cardGoods.lotusPiece,
  winter_card_chip: () => cardGoods.winterPiece('left'),
  card_seal_key: cardGoods.sealKey,
  festival_drop_item: cardGoods.skyLantern,
  role_test_reward_fragment: emoji('puzzle-piece'),
  role_house_event_progress: emoji('house-with-garden'),
  ...Object.fromEntries(classTitles.map(({ id, emblem }) => [id, emoji(emblem)])),
  cp_new_year_anim1: emoji('ribbon'),
  cp_new_year_anim2: emoji('scroll'),
  cp_new_year_anim3: emoji('red-paper-lantern'),
  cp_new_year_anim4: emoji('fireworks'),
  cp_new_year_anim5: emoji('red-envelope'),

  kecen_key: own('tails', 'lilac', 'gold'),
  zou_son_yi_chip: own('hair', 'sky', 'gold'),
  jgz_gemstone: emoji('gem-stone', { turn: 130 }),
};

/** These are drawn as pieces and keys, and so need no badge. */
const PLAIN = ['card_seal_key', 'cp_card_chip', 'tgr_card_chip', 'winter_card_chip'];

export default Object.entries(items).map(([id, drawing]) =>
  sticker(`res/icon/${id}.png`, drawing, 96, PLAIN.includes(id) ? undefined : badgeOf(id)),
);
