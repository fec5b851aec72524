/** Pictures of the things that the player owns, apart from what the doll wears: "res/icon/ITEM.png". */
import { type ToneName, tones } from '../../kit/theme/color';
import { animals } from '../items/animals';
import { drawn } from '../items/drawn';
import { emoji } from '../items/emoji';
import { type Drawing, sticker } from '../items/sticker';

const drawings = { ...drawn, ...animals };
type DrawingName = keyof typeof drawings;

/** One of our own drawings in its two tones. */
const own =
  (name: DrawingName, main: ToneName = 'pink', accent: ToneName = 'lilac'): Drawing =>
  () =>
    drawings[name](tones[main], tones[accent]);

const items: Record<string, Drawing> = {
  1002: emoji('sparkles'),
  1003: emoji('red-envelope'),
  1006: emoji('gem-stone', { turn: 70 }),
  1007: own('ticket', 'lilac'),
  1008: own('ticket', 'gold'),
  1009: own('ticket', 'mint'),
  1015: own('heart', 'lilac'),
  gold: own('coin'),
  star: own('star', 'gold'),

  dress_up_room_lottery_ticket: own('ticket', 'peach'),
  dress_up_room_lottery_double: own('ticket', 'rose'),
  room_part_exchange_energy: emoji('couch-and-lamp'),
  cp_card_chip: own('cards', 'pink', 'gold'),
  tgr_card_chip: own('cards', 'sky', 'mint'),
  card_seal_key: emoji('old-key'),
  festival_drop_item: emoji('firecracker'),
  role_test_reward_fragment: emoji('puzzle-piece'),
  role_house_event_progress: emoji('house-with-garden'),
  title_name_50: emoji('rosette'),
  title_name_51: emoji('sports-medal'),
  title_name_52: emoji('military-medal'),
  cp_new_year_anim1: emoji('ribbon'),
  cp_new_year_anim2: emoji('scroll'),
  cp_new_year_anim3: emoji('red-paper-lantern'),
  cp_new_year_anim4: emoji('fireworks'),
  cp_new_year_anim5: emoji('red-envelope'),

  pet_bwcl_chip: own('deer', 'peach', 'gold'),
  pet_bear_energy: own('bear', 'peach', 'pink'),
  pet_dndh_chip: own('fox', 'sky', 'pink'),
  pet_pyq_chip: own('bird', 'gold', 'peach'),
  pet_twd_chip: emoji('butterfly'),
  beautiful_rabbit_chip: own('rabbit', 'pearl', 'pink'),
  kecen_staves_chip: own('wand', 'gold', 'pink'),
  peizheng_staves_chip: own('wand', 'sky', 'lilac'),
  ygz_staves_chip: own('wand', 'rose', 'gold'),
  alzs_chip: emoji('open-book', { grey: 262 }),
  candy_box_chip: emoji('candy'),
  jgz_gemstone: emoji('gem-stone', { turn: 130 }),
};

for (const [index, turn] of [0, 15, 340, 30, 320].entries()) {
  items[`power_test_water${index + 1}`] = emoji('droplet', { turn });
}

/** The keys and chips of characters. Each character has her own hair. */
const characters: readonly (readonly [string, DrawingName, ToneName, ToneName])[] = [
  ['pwj_chip', 'hair', 'pink', 'sky'],
  ['tgz_chip', 'girl', 'peach', 'pink'],
  ['ygz_chip', 'tails', 'lilac', 'mint'],
  ['rq_chip', 'hair', 'mint', 'gold'],
  ['xk_chip', 'tails', 'gold', 'rose'],
  ['dr_chip', 'girl', 'sky', 'pink'],
  ['ghp_chip', 'hair', 'rose', 'mint'],
  ['dqq_chip', 'tails', 'mint', 'rose'],
  ['pz_chip', 'girl', 'lilac', 'sky'],
  ['jjw_chip', 'tails', 'rose', 'sky'],
  ['xjgz_chip', 'girl', 'gold', 'sky'],
  ['ssgz_chip', 'hair', 'sky', 'lilac'],
  ['ky_chip', 'tails', 'peach', 'lilac'],
  ['qiuxuan_chip', 'hair', 'peach', 'gold'],
  ['dairong_chip', 'tails', 'lilac', 'rose'],
  ['lanjiaowei_key', 'girl', 'sky', 'lilac'],
  ['ruanxiao_key', 'hair', 'mint', 'pink'],
  ['tanzhenzhen_key', 'tails', 'gold', 'sky'],
  ['zhuoyun_key', 'girl', 'rose', 'gold'],
  ['yikefu_chip', 'girl', 'gold', 'rose'],
  ['zou_song_yi_chip', 'hair', 'sky', 'pink'],
  ['zou_son_yi_chip', 'hair', 'sky', 'gold'],
  ['chan_gong_zhu_chip', 'girl', 'mint', 'gold'],
  ['meng_jing_ke_cen_chip', 'hair', 'lilac', 'sky'],
  ['huanjing_tang_gong_zhu_chip', 'girl', 'pink', 'sky'],
  ['gongzhukecen_chip', 'girl', 'lilac', 'gold'],
  ['ltwj_chip', 'tails', 'sky', 'gold'],
  ['tm_kc_chip', 'tails', 'mint', 'lilac'],
  ['new_zhuoyun_chip', 'hair', 'rose', 'lilac'],
  ['pwjsb_chip', 'hair', 'pearl', 'pink'],
  ['smttzz_chip', 'tails', 'gold', 'pink'],
  ['dcgz_chip', 'girl', 'peach', 'mint'],
  ['jgz_chip', 'girl', 'rose', 'sky'],
  ['kecen_chip', 'hair', 'lilac', 'pink'],
  ['kecen_key', 'tails', 'lilac', 'gold'],
  ['ningheng_chip', 'hair', 'gold', 'rose'],
  ['pet_qiyuewanjun_chip', 'tails', 'pink', 'lilac'],
  ['pet_shuizhiruiqiao_chip', 'hair', 'sky', 'mint'],
  ['shao_nv_qiong_qu_chip', 'tails', 'peach', 'pink'],
];
for (const [id, name, hair, bow] of characters) items[id] = own(name, hair, bow);

/** The badge that tells a key from a chip, by the ending of the item's id. */
const badges: readonly (readonly [ending: string, badge: Drawing])[] = [
  ['_key', emoji('old-key')],
  ['_chip', emoji('puzzle-piece', { turn: 150 })],
];

export default Object.entries(items).map(([id, drawing]) => {
  const badge = id === 'card_seal_key' ? undefined : badges.find(([ending]) => id.endsWith(ending))?.[1];
  return sticker(`res/icon/${id}.png`, drawing, 96, badge);
});
