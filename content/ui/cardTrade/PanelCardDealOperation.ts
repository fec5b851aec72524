/** The table: the trader at the top, the wanted card and the offer in the middle, the player's spare cards below. */
import { TRAY } from '../../art/pictures/cardTrade';
import { rarityMark } from '../../cards/rarityMark';
import {
  asBar,
  backButton,
  backdrop,
  box,
  button,
  column,
  group,
  hidden,
  image,
  label,
  list,
  middle,
  panel,
  pictureBox,
  plate,
  root,
} from '../../kit';
import { TRADED } from '../../prefab/cardTrade/CardDealItem';
import { dusk, speech, TABLE, trader } from './trader';

const FOLDER = 'res/ui/pnl_card_deal_operation';
const FACE = 132;

const patience = box({ name: 'nodePatience', width: 92, height: 112, x: 212, y: 14 }, [
  image(`${FOLDER}/patience_gone.png`),
  asBar(image(`${FOLDER}/patience.png`, { name: 'barMaskPatience' }), 'vertical', 1),
  label('100%', 'onNight', 92, { name: 'labelPatience', y: 22, height: 36, fontSize: 23 }),
  label('耐心', 'caption', 92, { y: 82, height: 30 }),
]);

/** The answers of the trader. Only her hand points at them, so they are slips of paper, and no buttons. */
const hers = (name: string, words: string, paper: 'card' | 'card_gold' | 'card_mint', x: number) =>
  box({ name, width: 84, height: 64, x }, [plate(paper, words, 84, 50, { y: 4, fontSize: 21 })]);
const enemyButtons = box({ name: 'enemyBtns', width: 264, height: 64, x: 306, y: 22 }, [
  hers('buttonEnemyCancel', '不换', 'card', 0),
  hers('buttonEnemyAdd', '加卡', 'card_gold', 90),
  hers('buttonEnemySure', '同意', 'card_mint', 180),
]);

const bubble = box({ name: 'nodeBubble', width: 266, height: 66, anchorY: 0.6, x: 304, y: 128 }, [
  image(speech, { width: 266, height: 66 }),
  label('', 'name', 218, { name: 'labelBubble', x: 32, y: 13, height: 38, fontSize: 21 }),
]);

/** The place of the offer. Its cards are smaller than those in the player's hand. */
const OFFER = { x: 368, y: 322, scale: 0.6 };
const offer = box({ name: 'nodeDealCard', width: TRAY.width, height: TRAY.height, ...middle, x: OFFER.x, y: OFFER.y }, [
  image(`${FOLDER}/tray.png`),
  list('listDealCard', TRAY.rows * TRADED.height, {
    cell: TRADED,
    columns: TRAY.columns,
    scale: OFFER.scale,
    x: 1,
    y: 6,
  }),
]);
const noOffer = plate('pill', '请提供你交换的卡牌', 310, 56, {
  name: 'nodeNoDealCard',
  ...middle,
  x: OFFER.x,
  y: OFFER.y,
  fontSize: 25,
});

const MARK = 64;
const RARITIES = ['SGR', 'TR', 'UR', 'SSR', 'SR', 'R', 'N'];
const LIST = { width: 3 * TRADED.width, height: 366 };
const own = panel('dialog_lilac', { name: 'nodeList', width: 560, height: 460, x: 8, y: 556 }, [
  ...['全部', ...RARITIES].map((words, index) =>
    rarityMark(`buttonType${index ? words : 'All'}`, words, { width: MARK, x: 24 + MARK * (index + 0.5), y: 38 }),
  ),
  list('listCard', LIST.height, {
    cell: TRADED,
    columns: 3,
    x: (560 - LIST.width) / 2,
    y: 70,
  }),
  hidden(
    box({ name: 'nodeNoCard', width: 440, height: 260, x: 60, y: 110 }, [
      column({ gap: 20 }, [
        image(`${FOLDER}/icon13.png`),
        label('没有多余的交换卡，去获得更多吧！', 'body', 440, { height: 40 }),
        button('去抽卡', { name: 'buttonDrawCard', tone: 'gold', width: 220 }),
      ]),
    ]),
  ),
]);

export default root([
  backdrop('res/ui/bg/card_trade.jpg'),
  box({ ...TABLE, centerX: 0, centerY: 0 }, [
    trader,
    patience,
    enemyButtons,
    own,
    offer,
    noOffer,
    group({ name: 'myBtns' }, [
      button('不换了', { name: 'buttonMyCancel', tone: 'lilac', x: 180, y: 514, width: 200 }),
      button('交换', { name: 'buttonMySure', x: 404, y: 514, width: 220 }),
    ]),
    dusk,
    group({ name: 'nodeTargetCardParent', x: 88, y: 318 }, [
      group({ name: 'nodeTargetCard', scale: 0.9, rotation: -6 }),
    ]),
    bubble,
    pictureBox(FACE, FACE, { name: 'spriteEmoji', ...middle, x: 150, y: 72 }),
    group({ name: 'nodeFinger' }),
  ]),
  // The table takes all taps over its whole width, so the back button is in front of it.
  backButton({ y: 48 }),
]);
