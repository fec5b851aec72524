/**
 * A new card: first its back flies in, then it shows its face in the light of its rarity. A large pack ends with a list
 * of all its cards.
 */
import {
  box,
  button,
  cardBack,
  cardFace,
  cardHeight,
  group,
  hidden,
  image,
  label,
  list,
  middle,
  middleRow,
  palette,
  ribbon,
  root,
  roundButton,
  shareBlock,
  sizeOf,
  tappable,
  wholeScreen,
} from '../../kit';
import cardItem from '../../prefab/cardFights/CardGetResultItem';

/** The room of one card in the list. */
const CELL = sizeOf(cardItem);
/**
 * The height follows from the width through cardHeight, so the texts above and below the card can
 * be placed from its edges.
 */
const CARD = { width: 330, height: cardHeight(330) };
/** The middle of the card, above the middle of the screen. */
const CARD_Y = -66;
/**
 * Half the card's height below its middle is its lower edge, and the hints start 34 under that.
 */
const HINT_Y = CARD_Y + CARD.height / 2 + 34;

/**
 * A text 520 wide from x -260 is centred. The hints share their line with each other and with
 * boxShowNum, so they start hidden, and two at once would be written over each other.
 */
const hint = (name: string, words: string, ink: string = palette.white) =>
  hidden(label(words, 'onNight', 520, { name, x: -260, y: HINT_Y, height: 44, fontSize: 28, color: ink }));

/**
 * The back and boxCard have the same middle and width, so one can take the place of the other
 * without a jump. The button over the whole screen comes first, beneath the card and the next
 * button. The plate precedes the hints for the same reason: it has to lie behind their words. The
 * next button is centred in its box (100, 42 in 200 x 84), so scaling nodeNext keeps it in place.
 * The close button is outside both boxes and stays whichever of them is shown.
 */
export default root([
  image('res/ui/pnl_card_get/sky.jpg', { name: 'mask' }),
  box({ name: 'boxGetCard', ...wholeScreen }, [
    tappable(box({ name: 'buttonGetCard', ...wholeScreen })),
    group({ centerX: 0, centerY: 0 }, [
      label('第1张', 'onNight', 240, {
        name: 'labelCardIndex',
        x: -120,
        y: CARD_Y - CARD.height / 2 - 84,
        fontSize: 30,
      }),
      cardBack({ name: 'spriteBack', width: CARD.width, ...middle, y: CARD_Y }),
      box({ name: 'boxCard', ...CARD, ...middle, y: CARD_Y }, [cardFace({ name: 'card', width: CARD.width })]),
      image('res/ui/pnl_card_get/plate.png', { name: 'spriteHint', x: -250, y: HINT_Y - 7 }),
      hint('labelOverflow', '多余卡牌已自动兑换为货币'),
      hint('labelEvolutionNum', '进化！', '#ffe27a'),
      middleRow({ name: 'boxShowNum', gap: 4, y: HINT_Y }, [
        label('还需要', 'onNight', 84, { fontSize: 26, height: 44 }),
        label('1', 'onNight', 30, { name: 'labelNeedNum', fontSize: 34, height: 44, color: '#ffe27a' }),
        label('张进化，仙力暴涨！', 'onNight', 226, { name: 'labelEvolutionDesc', height: 44, align: 'left' }),
      ]),
      box({ name: 'nodeNext', width: 200, height: 84, ...middle, y: HINT_Y + 110 }, [
        button('确 定', { name: 'buttonNext', size: 'large', width: 200, x: 100, y: 42 }),
      ]),
    ]),
  ]),
  hidden(
    box({ name: 'boxResultList', ...wholeScreen }, [
      ribbon('获得卡牌', { top: 60 }),
      list('listResult', 700, {
        cell: CELL,
        columns: 3,
        centerX: 0,
        top: 156,
        bottom: 170,
      }),
      group({ centerX: 0, bottom: 0 }, [
        button('好 的', { name: 'buttonOk', size: 'large', width: 240, y: -100 }),
        shareBlock({ y: -100 }, 'onNight'),
      ]),
    ]),
  ),
  group({ right: 0, top: 0 }, [roundButton('close', { name: 'buttonClose', x: -46, y: 58 })]),
]);
