/** Three gifts for watching ads, each with its picture. */
import {
  adCounter,
  adFlag,
  button,
  dialog,
  hidden,
  holding,
  icon,
  image,
  label,
  panel,
  type ViewNode,
} from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';

const ROW = { width: 456, height: 176 };
/**
 * The row is 176 high, so a picture of 148 leaves 14 above and below.
 */
const PICTURE = 148;
/**
 * Shared by the button for watching and the one for taking, which lie on the same spot. The x is
 * the middle, so it reaches from 200 to 436.
 */
const BUTTON = { width: 236, x: 318, y: 126 };

/**
 * What differs between the rows.
 */
interface Gift {
  /** The middle of its nodes' names. */
  readonly name: string;
  readonly picture: ViewNode;
  readonly title: string;
  readonly note: string;
  readonly watch: string;
  /**
   * The full name of the node and the words on it. The name is written out because it follows no
   * pattern: `buttonPetCall`, but `buttonFireContract`.
   */
  readonly take: readonly [name: string, words: string];
  /**
   * Without it, the row has no button for a look at the gift.
   */
  readonly hasPreview?: boolean;
}
/**
 * `name` is put into the names of the nodes: `Pet` gives `buttonPetPreview`, `buttonPetAdv`,
 * `spritePetAdvFlag` and `labelPetAdvProgress`. Both large buttons start hidden, so a row offers
 * nothing until one of them is shown.
 */
const row = ({ name, picture, title, note, watch, take, hasPreview }: Gift): ViewNode =>
  panel('card', ROW, [
    picture,
    label(title, 'name', 270, { x: 176, y: 12, height: 40, fontSize: 27, align: 'left' }),
    label(note, 'note', 200, { x: 176, y: 52, height: 30, fontSize: 19, align: 'left' }),
    hasPreview &&
      button('看看', { name: `button${name}Preview`, size: 'small', tone: 'lilac', width: 84, x: 402, y: 40 }),
    hidden(
      holding(button(watch, { name: `button${name}Adv`, tone: 'gold', ...BUTTON }), [
        adFlag(40, { name: `sprite${name}AdvFlag`, x: -6, y: -12 }),
        adCounter(`label${name}AdvProgress`, 168),
      ]),
    ),
    hidden(button(take[1], { name: take[0], ...BUTTON })),
  ]);

const photo = (file: string) => image(file, { x: 14, y: 14, width: PICTURE, height: PICTURE });

/**
 * The second gift has a tall picture of 106 by 152, so it sets its own place instead of using
 * `photo`, which would make it square.
 */
export default dialog({
  title: '粉丝福利',
  width: 520,
  close: 'buttonClose',
  body: [
    row({
      name: 'Pet',
      picture: photo('res/icon/pet/1.png'),
      title: '斑纹澄鹿',
      note: '送给你喜欢的角色',
      watch: '免费领取',
      take: ['buttonPetCall', '召唤'],
      hasPreview: true,
    }),
    row({
      name: 'NingHeng',
      picture: image(largeFigureOf(12), { x: 36, y: 12, width: 106, height: 152 }),
      title: '宁蘅',
      note: '和她缔结契约吧',
      watch: '免费解锁',
      take: ['buttonNingHengContract', '缔结契约'],
    }),
    row({
      name: 'Fire',
      picture: photo(icon('hot')),
      title: '火魔法',
      note: '让角色学会火魔法',
      watch: '免费升级',
      take: ['buttonFireContract', '缔结火契约'],
      hasPreview: true,
    }),
  ],
});
