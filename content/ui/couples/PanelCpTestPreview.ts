/** The page that leads to the partner test: two kinds of partners, and below them nails that three hearts unlock. */
import {
  backButton,
  backdrop,
  button,
  buttonFace,
  called,
  feature,
  gridAdPlace,
  group,
  hidden,
  holding,
  image,
  label,
  middle,
  ofCard,
  otherGamesPlace,
  panel,
  ribbon,
  root,
  type ViewNode,
} from '../../kit';
import { bookPicture } from '../../partners/partners';

const picture = (name: string) => `res/ui/pnl_cp_test/${name}.png`;
const CARD = { width: 262, height: 490 };
const NAILS = { width: 540, height: 190 };
const HEART = { scale: 0.5, ...middle };

/** The marks on a button that helps with a quest: at most one is shown. Code finds them by these names. */
const questMarks = (x: number, y: number): ViewNode[] =>
  ['fire', 'water', 'key'].map((mark) => called(`${mark}Icon`, hidden(image(picture(`mark_${mark}`), { x, y }))));

interface Kind {
  readonly title: string;
  readonly words: string;
  readonly button: string;
  readonly frame: 'card_pink' | 'card_sky';
  readonly x: number;
  /** The figures whom the player may meet. */
  readonly figures: readonly ViewNode[];
}
const kind = ({ title, words, button: name, frame, x, figures }: Kind): ViewNode =>
  panel(frame, { ...CARD, x, ...middle }, [
    image(picture(frame), { x: 10, y: 10 }),
    ...figures,
    ribbon(title, { tone: frame === 'card_pink' ? 'pink' : 'lilac', width: 250, y: -30 }),
    label(words, 'note', CARD.width - 30, { x: 15, y: 349, height: 28, fontSize: 19 }),
    ofCard(
      CARD,
      holding(button('召唤', { name, size: 'large', width: 190, x: CARD.width / 2, y: 432 }), questMarks(-10, -12)),
    ),
  ]);

/** A partner from the book. All stand on the bottom edge of the card's picture. */
const partner = (id: number, x: number) => {
  const width = 288;
  const height = (width * 352) / 424;
  return image(bookPicture('partner', id), { x: x - width / 2, y: 342 - height, width, height });
};

const heartX = (index: number) => 212 + index * 70;
const hearts = [0, 1, 2].flatMap((index) => [
  image(picture('heart'), { name: `imageGrayHeart${index + 1}`, alpha: 0.4, x: heartX(index), y: 104, ...HEART }),
  hidden(image(picture('heart'), { name: `spriteHeart${index + 1}`, x: heartX(index), y: 104, ...HEART })),
]);

export default root([
  backdrop('res/ui/bg/partner_bg.jpg'),
  group({ centerX: 0, centerY: -42 }, [
    kind({
      title: '我的拍档',
      words: '谁会来和你一起玩？',
      button: 'buttonRandom',
      frame: 'card_pink',
      x: -138,
      figures: [partner(6, 168), partner(5, 74)],
    }),
    kind({
      title: '认证组合',
      words: '谁和谁是最佳组合？',
      button: 'buttonFixed',
      frame: 'card_sky',
      x: 138,
      // The photograph cuts the couple off at its sides, so it is as wide as the card's picture.
      figures: [image(bookPicture('pair', 0), { x: 10, y: 11, width: 242, height: 331 })],
    }),
  ]),
  group({ centerX: 0, bottom: 44 }, [
    panel('dialog', { name: 'spriteManicure', ...NAILS, x: -NAILS.width / 2, y: -NAILS.height }, [
      image(picture('nails'), { x: 26, y: 26 }),
      label('拍档美甲', 'name', 200, { x: 180, y: 22, fontSize: 28, align: 'left' }),
      label('集齐3颗爱心就能开启', 'note', 230, { x: 180, y: 142, align: 'left' }),
      ...hearts,
      buttonFace('前往', { size: 'small', width: 112, x: 460, y: 104 }),
      ...questMarks(6, 4),
    ]),
  ]),
  ribbon('最佳拍档', { name: 'spriteTitle', width: 340, top: 34 }),
  backButton(),
  group({ right: 0, top: 0 }, [
    feature('friends', '图鉴', { name: 'buttonCpBooks', iconName: 'imageCpBooks', x: -52, y: 72 }),
    hidden(feature('gift', '新春', { name: 'buttonNewYear', x: -52, y: 170 })),
    hidden(feature('find', '彩蛋', { name: 'buttonColorEggYiKeFu', x: -52, y: 260 })),
  ]),
  gridAdPlace({ left: 0, centerY: -200 }),
  otherGamesPlace({ left: 0, centerY: -190 }),
]);
