/** Stickers for currencies, part types and the features of the hub: "res/ui/icon/NAME.png". */
import { catHead } from '../../animals/cat/cat';
import { tones } from '../../kit/theme/color';
import { dress } from '../items/dress';
import { emoji } from '../items/emoji';
import { own } from '../items/own';
import { packs } from '../items/packs';
import { type Drawing, sticker } from '../items/sticker';

const icons: Record<string, Drawing> = {
  coin: own('coin'),
  diamond: own('diamond'),
  ticket: own('ticket'),
  ticket_pvp: own('ticket', 'sky'),
  heart: own('heart', 'rose'),
  star: own('star', 'gold'),

  type_0: own('brow', 'peach'),
  type_1: own('lash'),
  type_2: own('palette', 'pink'),
  type_3: own('eye', 'sky'),
  type_4: own('compact', 'rose'),
  type_5: own('lipstick', 'rose'),
  type_6: own('star'),
  type_7: own('crown'),
  type_8: own('hair', 'gold', 'pink'),
  type_9: own('earring', 'sky'),
  type_10: own('necklace', 'rose'),
  type_11: own('glove', 'pearl', 'pink'),
  type_12: () => dress('petal')(tones.pink, tones.lilac),
  type_13: own('wings', 'sky', 'pink'),
  type_14: own('shoe', 'rose', 'gold'),
  type_15: own('wand', 'gold', 'pink'),

  quest: emoji('scroll'),
  box: own('mystery', 'lilac', 'gold'),
  play: emoji('video-game', { grey: 330 }),
  clothes: emoji('thread'),
  skating: emoji('ice-skate', { grey: 212 }),
  shoe: own('shoe', 'pink', 'gold'),
  dance: emoji('ballet-shoes'),
  hot: emoji('fire'),
  theater: emoji('performing-arts'),
  role: own('girl', 'gold', 'pink'),
  house: emoji('house-with-garden'),
  school: emoji('graduation-cap', { grey: 262 }),
  birthday: emoji('birthday-cake'),
  test: emoji('crystal-ball'),
  battle: own('cards', 'lilac', 'pink'),
  suit: own('wardrobe', 'lilac', 'pink'),
  phone: own('phone', 'pink', 'rose'),
  makeup: own('lipstick', 'rose'),
  brush: own('brush', 'pink'),
  nails: emoji('nail-polish'),
  gift: own('gift', 'pink', 'gold'),
  sign: emoji('spiral-calendar'),
  shop: own('bag', 'pink', 'gold'),
  mail: emoji('love-letter'),
  friends: emoji('two-hearts'),
  invite: emoji('bellhop-bell'),
  find: emoji('magnifying-glass-tilted-left', { grey: 335 }),
  camera: emoji('camera', { grey: 335 }),
  rank: emoji('trophy'),
  honour: emoji('military-medal'),
  cat: catHead,
  mirror: emoji('mirror'),
  clock: emoji('mantelpiece-clock'),
  music: own('note'),
  kefu: emoji('headphone', { grey: 335 }),
  install: emoji('mobile-phone-with-arrow'),
  more: emoji('circus-tent'),
  try_game: emoji('joystick', { grey: 262 }),
  settings: emoji('gear', { grey: 265 }),
  follow: emoji('bell'),
  yearbook: own('book', 'pink'),
  note: emoji('musical-note'),
};

export default [
  ...Object.entries(icons).map(([name, drawing]) => sticker(`res/ui/icon/${name}.png`, drawing)),
  ...Object.entries(packs).map(([name, drawing]) => sticker(`res/ui/icon/${name}.png`, drawing, 130)),
];
