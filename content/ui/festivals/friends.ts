/** Two friends in front of a backdrop, and the list from which the player chooses the friend who gets the present. */
import {
  adPill,
  backButton,
  box,
  button,
  group,
  hidden,
  image,
  label,
  list,
  middle,
  panel,
  root,
  sheet,
  sprite,
  type ViewNode,
} from '../../kit';

const CELL = { width: 130, height: 146 };
const LIST = { width: 560, height: 268 };
/**
 * The friends stand this much higher, so that the list does not cover their shoes. The camera of `GiftPanel` is lower
 * for it.
 */
const LIFT = 130;
const BUBBLE = { width: 268, height: 128 };

/** The screen itself. The friends' 3D scene is directly in front of the backdrop. */
export const presentPage = (backdrop: string, question: string): ViewNode =>
  root([
    group({ name: 'bg', centerX: 0, centerY: 0 }, [
      image(backdrop, middle),
      image('res/ui/pnl_send_gift/platform.png', { ...middle, y: 370 - LIFT }),
    ]),
    group({ centerX: 0, centerY: -LIFT }, [
      panel('bubble', { name: 'nodeNpcTalkBubble', ...BUBBLE, anchorX: 0.1, anchorY: 1, x: -60, y: -166 }, [
        label(question, 'body', BUBBLE.width - 32, { x: 16, y: 10, height: 88, fontSize: 22, wordWrap: true }),
      ]),
      // The envelope arrives here.
      group({ name: 'spriteParticleNode', x: 132 }),
    ]),
    group({ name: 'topCenterNode', centerX: 0, top: 0 }),
    group({ centerX: 0, bottom: 0 }, [
      box({ name: 'scrollBg', ...LIST, x: -LIST.width / 2, y: -LIST.height }, [
        sheet(LIST.height),
        list('scrollView', LIST.width - 36, {
          y: 20,
          cell: CELL,
          vertical: false,
          isSpread: true,
        }),
      ]),
      button('下一步', { name: 'buttonNext', size: 'large', width: 240, y: -56 }),
      button('好 的', { name: 'buttonOk', size: 'large', width: 240, y: -66 }),
    ]),
    backButton({ slider: 'topLeftNode' }),
  ]);

export const friendCard: ViewNode = box(CELL, [
  panel('card', { name: 'spriteClick', width: 118, height: 134, x: CELL.width / 2, y: CELL.height / 2, ...middle }, [
    hidden(panel('card_on', { name: 'spriteActive', width: 118, height: 134 })),
    sprite(104, 104, { name: 'spriteCardIcon', x: 7, y: 12 }),
    adPill('nodeAd', '免费', 7, 94),
  ]),
]);
