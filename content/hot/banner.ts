import { letters } from '../art/letters';
import { heart, star4 } from '../art/motifs';
import type { Picture } from '../art/picture';
import { type Attributes, box, contour, down, each } from '../art/svg';
import { tones } from '../kit/theme/color';
import type { Poster } from '../promotions/poster';
import { bannerPath } from './activities';

export const BANNER = { width: 492, height: 188 } as const;
const EDGE = 6;
/** The figures of the poster. */
export const STRIP = { width: 286, height: 176 };
const TITLE = { x: 374, y: 82, size: 46, width: 216 };

export const stripFile = (name: string | number) => `content/taken/hot/${name}.webp`;

/** A poster as a wide card, with its title in the place of a button. */
export const bannerOf = (name: string | number, { title, tone }: Poster): Picture => {
  const { light, main, deep } = tones[tone];
  const card = (look: Attributes) => box(EDGE, EDGE, BANNER.width - 2 * EDGE, BANNER.height - 2 * EDGE, 26, look);
  return {
    path: bannerPath(name),
    ...BANNER,
    draw: () =>
      card({ fill: down('#fff', light, main) }) +
      each(
        [
          [330, 150, 26],
          [470, 30, 20],
          [300, 34, 16],
        ],
        ([x, y, size]) => star4(x, y, size),
      ) +
      heart(458, 152, 26, { fill: '#fff', opacity: 0.6 }, 14),
    paste: [{ file: stripFile(name), x: EDGE, y: EDGE, width: STRIP.width }],
    cover: () =>
      card(contour('#fff', 8)) +
      card(contour(deep, 3)) +
      letters(title, TITLE.x, TITLE.y, Math.min(TITLE.size, TITLE.width / title.length), tones[tone]),
  };
};
