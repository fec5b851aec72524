/** The pieces that the offers of the channel share. */
import {
  box,
  type Extra,
  group,
  image,
  label,
  middle,
  middleRow,
  panel,
  pressable,
  sizeOf,
  type ViewNode,
} from '../../kit';

/** The width of a dialog leaves this much for its content. */
export const INNER_WIDTH = 424;

export const postcard = (name: string, extra: Extra = {}) => image(`res/ui/pnl_chn/card_${name}.png`, extra);

/** A line of text below the postcard. */
export const promise = (words: string) => label(words, 'body', INNER_WIDTH, { height: 34 });

/** A card for one gift. Code fills the picture and the count with these names. */
export function giftCard(iconName: string, countName: string, { width = 124, ...extra }: Extra = {}): ViewNode {
  const iconSize = Math.min(72, width - 14);
  return panel('card_gold', { width, height: iconSize + 46, ...extra }, [
    image('', { name: iconName, x: (width - iconSize) / 2, y: 6, width: iconSize, height: iconSize }),
    label('', 'count', width - 6, {
      name: countName,
      x: 3,
      y: iconSize + 4,
      height: 30,
      fontSize: width < 100 ? 20 : 26,
    }),
  ]);
}

/** The gifts stay in the middle when code hides some of them. */
export function giftRow(gap: number, cards: readonly ViewNode[], extra: Extra = {}): ViewNode {
  const line = middleRow({ gap, x: INNER_WIDTH / 2, ...extra }, cards);
  return box({ width: INNER_WIDTH, height: sizeOf(line).height }, [line]);
}

/** The five places for the rows of `follow_rewards_db`. */
export const thanksGifts: ViewNode = giftRow(
  6,
  [1, 2, 3, 4, 5].map((place) =>
    giftCard(`rewardIcon${place}`, `label_reward${place}`, { name: `reward${place}`, width: 80 }),
  ),
  { name: 'rewardListNode' },
);

/** Buttons of which code shows one or two. They are placed around x 0, the middle of the dialog. */
export const buttonPlace = (buttons: readonly ViewNode[]): ViewNode =>
  box({ width: INNER_WIDTH, height: 70 }, [group({ x: INNER_WIDTH / 2, y: 35 }, buttons)]);

export const rewardedMark = (name: string) => image('res/ui/pnl_chn/rewarded.png', { name, ...middle });

/** The link that declines an offer is below the dialog, on the mask. */
export const noThanks: ViewNode = pressable(
  box({ name: 'buttonThank', width: 220, height: 64, centerX: 0, bottom: -72 }, [
    label('不了，谢谢', 'onNight', 220, { height: 64, fontSize: 28 }),
  ]),
);
