/** The compensation for lost saves: the apology, its gifts, and the last gift for all of them. */
import { button, group, hidden, icon, image, label, panel, type ViewNode } from '../../kit';

export const WIDTH = 520;
const ROW = { width: 456, height: 92 };
const BUTTON = { size: 'small', width: 128, x: 384 } as const;
const EXCUSE = '由于部分机型原因，导致玩家游戏存档丢失，我们深感抱歉，特此提供以下补偿方案给大家：';

export const excuse = label(EXCUSE, 'body', ROW.width, { height: 84, fontSize: 21, wordWrap: true, align: 'left' });

export interface Gift {
  readonly icon: string;
  readonly title: string;
  readonly note?: string;
  /** The text of the button for its ad. Without it the gift is free. */
  readonly ad?: string;
  /** The gift counts its ads. */
  readonly isCounted?: boolean;
}

export function giftRow(number: number, { icon: picture, title, note, ad, isCounted }: Gift): ViewNode {
  const take = button('领取', { name: `buttonReward${number}`, textName: `labelState${number}`, ...BUTTON, y: 46 });
  return panel('card', ROW, [
    image(icon(picture), { x: 12, y: 12, width: 68, height: 68 }),
    label(title, 'name', 222, { x: 88, y: note ? 14 : 28, height: 36, fontSize: 22, align: 'left' }),
    note && label(note, 'note', 222, { x: 88, y: 50, height: 28, align: 'left' }),
    ad &&
      button(ad, {
        name: `buttonAd${number}`,
        tone: 'gold',
        ...BUTTON,
        y: isCounted ? 36 : 46,
        flag: `spriteAdFlag${number}`,
      }),
    isCounted && label('0/3', 'note', 120, { name: `labelProgress${number}`, x: 324, y: 64, height: 24 }),
    ad ? hidden(take) : take,
  ]);
}

/** Diamonds and coins, with the button for them. */
export const lastGift = (diamonds: number, coins: number, words = ''): ViewNode =>
  panel('card_gold', { width: ROW.width, height: words ? 122 : 92 }, [
    label(words, 'name', 430, { x: 13, y: 8, height: 30, fontSize: 20 }),
    group({ y: words ? 36 : 8 }, [
      image(icon('diamond'), { x: 14, y: 12, width: 52, height: 52 }),
      label(`*${diamonds}`, 'name', 76, { x: 68, y: 20, height: 36, fontSize: 24, align: 'left' }),
      image(icon('coin'), { x: 148, y: 12, width: 52, height: 52 }),
      label(`*${coins}`, 'name', 108, { x: 202, y: 20, height: 36, fontSize: 24, align: 'left' }),
      button('领取', { name: 'buttonToGo', textName: 'labelToGoState', ...BUTTON, y: 38 }),
    ]),
  ]);
