/** Before a fight: the opponent's three cards lie face down at the top, the player's below. Code moves them in. */
import {
  backButton,
  box,
  button,
  called,
  cardBack,
  cardFace,
  cardHeight,
  group,
  hidden,
  holding,
  label,
  middle,
  middleRow,
  panel,
  pressable,
  ribbon,
  root,
  sprite,
  type ViewNode,
} from '../../kit';
import { cardRing } from './ring';

const WIDTH = 166;
const HEIGHT = cardHeight(WIDTH);
const STEP = 186;
/** The middles of the two rows of cards, from that of the screen. */
const ROW = { enemy: -194, mine: 148 };

const back = called('spriteMaskBg', cardBack({ width: WIDTH }));
const enemyCard = (place: number) =>
  holding(cardFace({ name: `boxEnemyCard${place}`, width: WIDTH, ...middle, x: (place - 2) * STEP, y: ROW.enemy }), [
    back,
  ]);
/** The whole place can be tapped, even while its card is still moving there. */
const myCard = (place: number) =>
  pressable(
    box({ name: `buttonMyCard${place}`, width: WIDTH, height: HEIGHT, x: (place - 2) * STEP, y: ROW.mine }, [
      holding(cardFace({ name: `boxMyCard${place}`, width: WIDTH }), [hidden(back)]),
    ]),
    1.04,
  );

/** Whose power it is, and how much. */
const power = (side: 'My' | 'Enemy', words: string, x: number, y: number): ViewNode =>
  box({ name: `sprite${side}TotalPower`, width: 300, height: 64, x, y }, [
    panel(side === 'My' ? 'card_pink' : 'card_sky', { x: 20, y: 8, width: 280, height: 50 }),
    sprite(68, 68, { name: `sprite${side}Header`, y: -4 }),
    label(words, 'name', 110, { x: 70, y: 14, height: 36, fontSize: 20 }),
    label('', 'name', 108, { name: `label${side}Power`, x: 180, y: 12, height: 40, fontSize: 31 }),
  ]);

const strongest = { tone: 'gold', size: 'large', width: 216 } as const;

export default root([
  cardRing,
  group({ centerX: 0, centerY: 0 }, [
    power('Enemy', '敌方战斗力', -18, ROW.enemy - HEIGHT / 2 - 88),
    ...[1, 2, 3].map(enemyCard),
    power('My', '我方战斗力', -282, ROW.mine - HEIGHT / 2 - 84),
    ...[1, 2, 3].map(myCard),
    box({ name: 'spriteChangeDesc', width: 260, height: 40, x: -130, y: ROW.mine + HEIGHT / 2 + 12 }, [
      label('点击卡牌即可更换', 'caption', 260, { height: 40, fontSize: 22 }),
    ]),
  ]),
  group({ centerX: 0, bottom: 134 }, [
    middleRow({ gap: 22 }, [
      hidden(button('一键最强', { name: 'buttonChooseHighestPower', flag: true, ...strongest })),
      hidden(button('一键最强', { name: 'buttonChooseHighestPowerFree', ...strongest })),
      // It grows from nothing, and its place in the row stays free meanwhile.
      box({ width: 250, height: 84 }, [
        button('开始战斗', { name: 'buttonFight', size: 'large', width: 250, x: 125, y: 42 }),
      ]),
    ]),
  ]),
  group({ centerX: 0, top: 0 }, [
    ribbon('', { name: 'spriteStageName', textName: 'labelStageName', width: 360, y: 24 }),
  ]),
  backButton(),
]);
