/** Two ways to get diamonds. Code hides the first when there is no ad. */
import { button, dialog, icon, image, label, panel, type ViewNode } from '../../kit';

const WIDTH = 410;
const HEIGHT = 132;

/** The place of a way's button. */
const BUTTON = { size: 'small', x: 258, y: 88, width: 220 } as const;

/**
 * Node names for the parts of a way that code has to find. Both are optional, and a way that
 * leaves them out has a frame and a text without names.
 */
interface Names {
  readonly name?: string;
  readonly textName?: string;
}
/**
 * The button comes in ready made because its name and sign differ between the ways. Its middle, x
 * 258, is also that of the words: 128 + 260 / 2.
 */
const way = (frame: 'card_gold' | 'card_pink', art: string, words: string, go: ViewNode, names: Names = {}) =>
  panel(frame, { name: names.name, width: WIDTH, height: HEIGHT }, [
    image(art, { x: 16, y: 14, width: 100, height: 100 }),
    label(words, 'name', 260, { name: names.textName, x: 128, y: 14, height: 40 }),
    go,
  ]);

/**
 * Only the first way passes names, so only its frame and text can be looked up.
 */
export default dialog({
  title: '钻石不够啦',
  close: 'buttonClose',
  body: [
    way('card_gold', icon('diamond'), '20钻石', button('免费领取', { name: 'buttonAd', sign: 'video', ...BUTTON }), {
      name: 'boxAdFree',
      textName: 'labelCount',
    }),
    way(
      'card_pink',
      'res/ui/pnl_card_main/pvp_sign.png',
      '赢了就有奖励',
      button('前往竞技场', { name: 'buttonToPvp', ...BUTTON }),
    ),
  ],
});
