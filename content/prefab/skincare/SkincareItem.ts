/** A tool of skincare on its card. Code shows one of the badges at its foot, which show the price. */
import { adFlag, box, hidden, image, kit, label, middle, panel, sprite, tones, type ViewNode } from '../../kit';

const WIDTH = 164;
/**
 * The badges share this place. They start on the card, which ends at 168, and hang down to the
 * foot of the box: 138 + 52 = 190.
 */
const BADGE = { x: 6, y: 138, width: 152, height: 52 };

/**
 * The name is on the outer box, so showing or hiding it takes the background and the contents
 * along. The places of the children count from the badge's corner.
 */
const badge = (name: string, tone: 'pink' | 'mint' | 'gold', children: readonly ViewNode[]) =>
  box({ name, ...BADGE }, [image(kit(`btn_${tone}_small`), { width: BADGE.width }), ...children]);
const onGold = { height: 44, strokeColor: tones.gold.line };

/**
 * Only freeNode starts visible among the badges. Code that shows another one must also hide it,
 * because they overlap. The tip is centred, (164 - 116) / 2 = 24, and rises 14 above the card.
 */
export default box({ width: WIDTH, height: 190, ...middle }, [
  panel('card', { width: WIDTH, height: 168 }),
  sprite(132, 132, { name: 'toolIcon', x: 16, y: 8 }),
  hidden(
    box({ name: 'nodeTip', width: 116, height: 34, x: (WIDTH - 116) / 2, y: -14 }, [
      image(kit('flag_pink'), { width: 116, height: 34 }),
      label('', 'buttonSmall', 108, { name: 'labelTip', x: 4, y: 1 }),
    ]),
  ),
  badge('freeNode', 'pink', [label('', 'buttonSmall', 132, { name: 'labelName', x: 10, height: 44 })]),
  hidden(
    badge('priceNode', 'mint', [
      sprite(38, 38, { name: 'costIcon', x: 36, y: 4 }),
      label('', 'buttonSmall', 48, {
        name: 'costCount',
        x: 72,
        height: 44,
        fontSize: 27,
        strokeColor: tones.mint.line,
      }),
    ]),
  ),
  hidden(
    badge('advNode', 'gold', [
      adFlag(32, { name: 'spriteAdFlag', x: 28, y: 7 }),
      label('免费', 'buttonSmall', 64, { x: 62, ...onGold }),
    ]),
  ),
  hidden(badge('advNodeHeadline', 'gold', [label('看视频使用', 'buttonSmall', 132, { x: 10, ...onGold })])),
]);
