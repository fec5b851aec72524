/** What the three results of a fight share: the score, the page for a win, and the encouraging page for a loss. */
import {
  button,
  cardBack,
  digits,
  type Extra,
  group,
  hidden,
  holding,
  icon,
  image,
  label,
  middle,
  middleRow,
  panel,
  rays,
  sprite,
  tones,
  type ViewNode,
} from '../../kit';
import { fightPicture } from './ring';

/** The score, with the names of both sides. */
const score: ViewNode = panel('pill', { name: 'spriteScore', x: -190, y: -246, width: 380, height: 84 }, [
  label('我方', 'name', 80, { x: 26, y: 19, height: 40, fontSize: 25 }),
  digits('0:0', 'score', 180, { name: 'labelScore', x: 100, y: -2, height: 70, fontSize: 56 }),
  label('敌方', 'name', 80, { x: 274, y: 19, height: 40, fontSize: 25 }),
]);

/** The fairy says something kind. */
const fairySays = (words: string, mood: 'proud' | 'cheering', y: number, extra: Extra = {}): ViewNode =>
  group({ y }, [
    panel('card', { x: -110, width: 366, height: 128 }, [
      label(words, 'body', 300, { x: 46, y: 10, height: 104, wordWrap: true, ...extra }),
    ]),
    image(fightPicture(`fairy_${mood}`), { x: -170, y: 58, ...middle }),
  ]);

/** Both pages, around the middle of the screen; `won` is what else the page for a win shows. Code shows one of them. */
export const resultPages = (won: readonly ViewNode[]): ViewNode =>
  group({ centerX: 0, centerY: 0 }, [
    hidden(
      group({ name: 'nodeWin' }, [
        rays({ y: -330, width: 620, height: 620, alpha: 0.7 }),
        image(fightPicture('won'), { ...middle, y: -370 }),
        fairySays('太棒了，我为\n你感到骄傲！', 'proud', -140, { name: 'labelWinDesc' }),
        ...won,
      ]),
    ),
    hidden(
      group({ name: 'nodeFail' }, [
        image(fightPicture('lost'), { ...middle, y: -370 }),
        fairySays('抽卡可以增强\n战斗力，变强\n后再来挑战吧！', 'cheering', -90),
        ...[-1, 1, 0].map((place) =>
          cardBack({ width: 132, ...middle, x: place * 84, y: 154 + 16 * Math.abs(place), rotation: place * 15 }),
        ),
        middleRow({ gap: 24, y: 318 }, [
          button('直接回去', { name: 'buttonGiveup', tone: 'lilac', size: 'large', width: 220 }),
          button('去抽卡', { name: 'buttonToBeStronger', size: 'large', width: 240 }),
        ]),
      ]),
    ),
    score,
  ]);

/** The currency that the fight pays. */
export const reward = (y: number): ViewNode =>
  panel('card_gold', { name: 'boxReward', width: 210, height: 210, x: -105, y }, [
    sprite(140, 140, { name: 'spriteRewardIcon', x: 35, y: 14 }),
    label('*1', 'name', 180, { name: 'labelRewardNum', x: 15, y: 152, height: 44, fontSize: 32 }),
  ]);
export const takeReward = button('直接领取', { name: 'buttonReward', textName: 'labelGet', size: 'large', width: 220 });
export const takeMore = button('3倍领取', {
  name: 'buttonAdReward',
  textName: 'labelAdDesc',
  tone: 'gold',
  size: 'large',
  width: 240,
  flag: true,
});
export const ok = (y: number): ViewNode => hidden(button('好 的', { name: 'buttonOk', size: 'large', width: 240, y }));

/** Two ways to unlock a card that was won: diamonds or an ad. The first text has a node name if code changes it. */
export const unlock = (words: string, textName?: string): ViewNode =>
  middleRow({ name: 'layoutUnlock', gap: 20, y: 316 }, [
    buyButton(words, textName),
    button('免费获得', { name: 'buttonAdvUnlock', size: 'large', sign: 'video', width: 246 }),
  ]);
const onMint = { strokeColor: tones.mint.line, height: 34, fontSize: 25 };
const buyButton = (words: string, textName?: string): ViewNode =>
  holding(button('', { name: 'buttonBuyUnlock', tone: 'mint', size: 'large', width: 246 }), [
    label(words, 'buttonSmall', 200, { name: textName, x: 23, y: 8, ...onMint }),
    middleRow({ gap: 4, x: 123, y: 40 }, [
      image(icon('diamond'), { width: 32, height: 32 }),
      label('150', 'buttonSmall', 52, onMint),
    ]),
  ]);
