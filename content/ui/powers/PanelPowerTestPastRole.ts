/** The characters who have passed the trials, with their memories of them. */
import { button, column, dialog, image, label, panel, scroll } from '../../kit';
import { characters, headOf } from '../../models/wardrobe/characters';

const WIDTH = 470;
/**
 * The head is 104 high with 16 above and below it, which makes 136.
 */
const CARD = { width: WIDTH, height: 136 };

/**
 * The frame's colour is all that tells a fire memory from a water one.
 */
const FIRE = 'card_pink';
const WATER = 'card_sky';
/** By contract index. */
const memories = [
  [27, FIRE, '我把最后一块柴让给了小狐狸，火苗反而更旺了。'],
  [13, WATER, '下雨时大家都跑，我留下来听，雨就教我魔法。'],
  [36, FIRE, '风太大，火要灭了。我唱了首歌，它又亮起来。'],
  [24, WATER, '我帮小溪找到了大海，它送我一滴浪花。'],
  [28, FIRE, '打雷我也怕呀！可是有人比我更怕，我就不怕了。'],
  [11, WATER, '五滴水我找了五天，第五滴原来是开心的眼泪。'],
] as const;

/**
 * Runs while the module loads, so an index in memories that characters does not have would throw
 * there, not when the dialog opens. The "!" only quiets the type check.
 */
const memory = ([character, frame, words]: (typeof memories)[number]) =>
  panel(frame, CARD, [
    image(headOf(character), { x: 4, y: 16, width: 104, height: 104 }),
    label(characters[character]!.name, 'name', 330, { x: 112, y: 10, height: 36, fontSize: 24, align: 'left' }),
    label(words, 'body', 336, { x: 112, y: 46, height: 80, fontSize: 21, wordWrap: true, align: 'left' }),
  ]);

/**
 * Six cards of 136 are at least 816 high, more than the 560 that are visible, so they have to
 * scroll.
 */
export default dialog({
  title: '往期试炼',
  width: 536,
  close: 'buttonClose',
  body: [scroll('scrollView', WIDTH, 560, column({}, memories.map(memory)))],
  buttons: [button('去火试炼', { name: 'buttonOk', size: 'large', width: 260 })],
});
