/** The timetable: five courses on cards, and the bell, which picks one of them. */
import { icon, image, label, middle, panel, paper, pressable, ribbon } from '../../kit';

/**
 * Every card has this size, and its x and y are its middle. Columns at 139 and 381 leave 16
 * between cards and 26 at both edges of the paper; rows 168 apart leave 18.
 */
const CARD = { width: 226, height: 150 };

type Frame = 'card_pink' | 'card_gold' | 'card_sky' | 'card_mint' | 'card';
/**
 * The picture and the words are measured from the corner of the card, not from its middle.
 */
const card = (name: string, words: string, picture: string, frame: Frame, x: number, y: number) =>
  panel(frame, { name, ...CARD, x, y, ...middle }, [
    image(picture, { x: CARD.width / 2 - 48, y: 6 }),
    label(words, 'name', CARD.width - 20, { x: 10, y: 100, height: 38, fontSize: 25 }),
  ]);
/**
 * Adds the press to a card. The bell's card, nodeHotCourse, is made with `card` alone and so does
 * not answer like a button.
 */
const course = (name: string, words: string, art: string, frame: Frame, x: number, y: number) =>
  pressable(card(name, words, `res/ui/pnl_class_room/course_${art}.png`, frame, x, y));

export default paper({ width: 520, height: 600, close: 'buttonClose' }, [
  ribbon('今天上什么课？', { y: -30, width: 360 }),
  course('buttonPuzzle', '拼图课', 'puzzle', 'card_pink', 139, 148),
  course('buttonMatching', '连线课', 'matching', 'card_sky', 381, 148),
  course('buttonCanteen', '食堂值日', 'canteen', 'card_gold', 139, 316),
  course('buttonMusic', '歌唱课', 'music', 'card_mint', 381, 316),
  course('buttonMakeBaby', '娃娃课', 'baby', 'card', 139, 484),
  card('nodeHotCourse', '随便上一节！', icon('follow'), 'card_pink', 381, 484),
]);
