/** Films of the story, each on a poster with its button. */
import {
  box,
  button,
  type Frame,
  image,
  kit,
  label,
  ofCard,
  panel,
  paper,
  place,
  ribbon,
  scroll,
  type ViewNode,
} from '../../kit';

const POSTER = { width: 216, height: 284 };
/**
 * Two columns of posters end at 240 + 216 = 456 and two rows at 310 + 284 = 594, so four posters
 * just fit.
 */
const WINDOW = { width: 460, height: 606 };

/**
 * The buttons come last, so they are drawn over the picture.
 */
const poster = (frame: Frame, words: string, picture: string, buttons: readonly ViewNode[]) =>
  panel(frame, POSTER, [
    image(kit('shine'), { x: 18, y: 26, width: 180, height: 170 }),
    image(picture, { x: 38, y: 44, width: 140, height: 140 }),
    label(words, 'name', POSTER.width - 20, { x: 10, y: 10, height: 32, fontSize: 22 }),
    ...buttons,
  ]);
/**
 * A film's plain button and its video button share this place, so one of them has to be hidden.
 */
const low = { x: POSTER.width / 2, y: 236, width: 176 };
/**
 * The order decides the place, row by row: the first film is at (4, 6), the second at (240, 6),
 * the third at (4, 310). A fifth would begin at 614, below the content's 606, so the content's
 * height would have to grow with it.
 */
const films = [
  poster('card_pink', '柯岑', 'res/icon_head/q_kecen.png', [
    ofCard(POSTER, button('解救柯岑', { name: 'buttonSaveKecen', tone: 'lilac', ...low })),
  ]),
  poster('card_sky', '柯岑法杖', 'res/icon/part/26001.png', [
    ofCard(POSTER, button('召唤', { name: 'buttonStavesKC', tone: 'lilac', ...low })),
    button('召唤', { name: 'buttonStavesKCAd', sign: 'video', ...low }),
  ]),
  poster('card_gold', '裴筝法杖', 'res/icon/part/26002.png', [
    ofCard(POSTER, button('召唤', { name: 'buttonStavesPZ', tone: 'lilac', ...low })),
    button('召唤', { name: 'buttonStavesPZAd', sign: 'video', ...low }),
  ]),
  poster('card_mint', '斑纹澄鹿', 'res/icon/pet/1.png', [
    ofCard(POSTER, button('召唤', { name: 'buttonPetCall', tone: 'lilac', ...low })),
  ]),
].map((film, index) =>
  place((index % 2) * (POSTER.width + 20) + 4, Math.floor(index / 2) * (POSTER.height + 20) + 6, film),
);

/**
 * The content is as large as the window, so there is nothing to scroll with four films.
 */
export default paper({ width: 520, height: 740, tone: 'lilac', close: 'buttonClose' }, [
  scroll('scrollView', WINDOW.width, WINDOW.height, box({ name: 'nodeContent', ...WINDOW }, films), { x: 30, y: 86 }),
  ribbon('剧场', { tone: 'lilac', top: -26 }),
]);
