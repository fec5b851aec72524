/**
 * The frame of the street and the shop: an invitation at the bottom, which is replaced by some parts after a game, and
 * buttons around the edges. Code slides the edges away while a game runs: each stops at x 0, 5, 43 or -45 of a holder
 * that is tied to the screen.
 */
import {
  asWideAsText,
  atEdge,
  box,
  button,
  currencyPlace,
  type Extra,
  feature,
  gridAdPlace,
  group,
  hidden,
  holding,
  image,
  kit,
  label,
  levelBadge,
  middle,
  middleRow,
  otherGamesPlace,
  panel,
  priced,
  redDot,
  root,
  roundButton,
  sprite,
  type ViewNode,
  wholeScreen,
} from '../../kit';

const pictureOf = (name: string) => `res/ui/pnl_accompany/${name}.png`;

const CARD = { width: 500, height: 190 };
const OFFER = { width: 540, height: 300 };
const SLOT = { width: 156, height: 226 };

/** It covers the screen, so that its parts can be tied to all edges, and lets touches through. */
const everywhere = (name: string, children: readonly ViewNode[]) =>
  box({ name, ...wholeScreen, touchThrough: true }, children);

/** The doll says something. The tail of the bubble points at her mouth. */
export const says = (width: number, children: readonly ViewNode[], x = 60) =>
  group({ centerX: 0, centerY: -236 }, [
    box({ width, height: 84, x, y: -104 }, [
      image(pictureOf('bubble'), { left: 0, right: 0, top: 0, bottom: -20 }),
      ...children,
    ]),
  ]);

/** What the doll says on the home view. */
const sentence = (text: string, more: Extra = {}) =>
  label(text, 'body', 160, { x: 10, y: 8, height: 68, wordWrap: true, fontSize: 22, ...more });

const start = holding(
  button('开始', { name: 'buttonStart', textName: 'labelBtn', size: 'large', width: 250, x: 250, y: 126 }),
  [redDot(238, 8)],
);
const morePlays = middleRow({ name: 'layoutAddCount', gap: 20, x: 250, y: 94 }, [
  priced('购买3次', 100, { name: 'buttonBuyCount', width: 200 }),
  button('再玩3次', { name: 'buttonStartAdv', sign: 'video', width: 220 }),
]);

const invitation = (bubbleX?: number) =>
  everywhere('nodeInfo', [
    says(
      180,
      [
        sentence('', { name: 'labelBubble' }),
        hidden(image(pictureOf('tired'), { name: 'spritePiJuan', x: 42, y: -10 })),
      ],
      bubbleX,
    ),
    panel('dialog', { ...CARD, centerX: 0, bottom: 24 }, [
      label('', 'body', 440, { name: 'labelDesc', x: 30, y: 22, height: 44 }),
      start,
      hidden(morePlays),
      hidden(
        box({ name: 'nodeReward', width: 76, height: 76, x: 410, y: 88 }, [
          image(kit('doily'), { x: -8, y: -8, width: 92, height: 92 }),
          sprite(68, 68, { name: 'spriteReward', x: 4, y: 2 }),
        ]),
      ),
    ]),
  ]);

/** A part on offer: its picture, its price, and the button that a text replaces later. */
const part = (place: 1 | 2 | 3) =>
  panel('card_pink', { name: `nodePart${place}`, ...SLOT }, [
    sprite(120, 120, { name: `spritePart${place}`, x: 18, y: 8 }),
    middleRow({ name: `costLayout${place}`, gap: 4, x: SLOT.width / 2, y: 128 }, [
      sprite(32, 32, { name: `costIcon${place}` }),
      asWideAsText(label('', 'count', 90, { name: `costCount${place}`, height: 32 }), 90),
    ]),
    button('购买', {
      name: `buttonBuyPart${place}`,
      tone: 'mint',
      size: 'small',
      width: 126,
      x: SLOT.width / 2,
      y: 192,
    }),
    hidden(label('已购买', 'name', 140, { name: `labelOwned${place}`, x: 8, y: 174 })),
  ]);
const offer = (bubbleX?: number) =>
  hidden(
    everywhere('nodePartBuy', [
      says(180, [sentence('我想试试这个，可以买给我吗？')], bubbleX),
      panel('dialog', { ...OFFER, centerX: 0, bottom: 20 }, [
        middleRow({ name: 'layoutPartBuy', gap: 10, x: OFFER.width / 2, y: 34 }, [part(1), part(2), part(3)]),
      ]),
    ]),
  );

interface FrameOptions {
  /** The plants in the bottom corners of the screen, if there is room for them. */
  corners?: Readonly<Record<'left' | 'right', ViewNode>>;
  /** The panel's own nodes, in front of all others. */
  own: readonly ViewNode[];
  /** Where the doll's bubble starts on the home view, from the middle of the screen. It must not hide her face. */
  bubbleX?: number;
}

export const accompanyFrame = ({ corners, own, bubbleX }: FrameOptions): ViewNode =>
  root([
    currencyPlace(),
    // Code puts the coins of a game 210 below this node.
    atEdge('topLeftNode', { left: 0, top: -190 }),
    group({ left: 0, top: 0 }, [
      roundButton('back', { name: 'buttonClose', x: 43, y: 52 }),
      group({ name: 'levelNode', x: 5, y: 92 }, [levelBadge]),
    ]),
    // These are below the doll's bubble on every screen.
    group({ right: 0, centerY: -130 }, [
      feature('makeup', '去装扮', { name: 'buttonFree', x: -45 }),
      holding(feature('shop', '部件商店', { name: 'buttonShopPart', x: -45, y: 100 }), [
        hidden(image(kit('flag_new'), { name: 'tipShopPart', x: 62, y: 8, ...middle })),
      ]),
      hidden(
        group({ name: 'nodeMoreGameBox', x: -45, y: 200 }, [feature('gift', '更多', { name: 'buttonMoreGameBox' })]),
      ),
    ]),
    gridAdPlace({ left: 0, centerY: -200 }),
    otherGamesPlace({ left: 0, centerY: -190 }),
    atEdge('bottomLeftNode', { left: 0, bottom: 0 }, [corners?.left]),
    atEdge('bottomRightNode', { right: 0, bottom: 0 }, [corners?.right]),
    invitation(bubbleX),
    offer(bubbleX),
    ...own,
  ]);
