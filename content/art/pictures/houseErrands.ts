/** Pictures of the houses' special quests: the room during the cleaning, and after everybody has eaten. */
import { errands } from '../../houses/errands';
import { type PlaythingName, playthings } from '../../houses/playthings/all';
import { finished } from '../../houses/playthings/finish';
import { gifts } from '../../houses/prizes';
import { room } from '../../houses/rooms';
import { type ThemeName, themes } from '../../houses/themes';
import { star4 } from '../motifs';
import type { Picture } from '../picture';
import { at, box, clipped, contour, each } from '../svg';

const SIZE = { width: 360, height: 240 };
const GROUND = 150;

/** Draws a plaything with its longer side at `size` and its foot at x, y. */
function put(name: PlaythingName, theme: ThemeName, x: number, y: number, size: number, turn = 0): string {
  const { width, height, looks } = playthings[name];
  return at(x, y, size / Math.max(width, height), turn, finished(looks[0]!(themes[theme])));
}

const scene = (path: string, theme: ThemeName, things: () => string): Picture => ({
  path,
  ...SIZE,
  draw: () =>
    clipped(
      box(4, 4, SIZE.width - 8, SIZE.height - 8, 26),
      room(theme, 'stars')(SIZE.width, SIZE.height, GROUND),
      things(),
    ) +
    box(4, 4, SIZE.width - 8, SIZE.height - 8, 26, contour('#fff', 7)) +
    box(2, 2, SIZE.width - 4, SIZE.height - 4, 28, contour(themes[theme].cloth.main, 3)),
});

export default errands.flatMap(({ icon, texture, house, mess, food }) => {
  const { theme } = gifts[house];
  const [left, middle, right] = mess;
  return [
    scene(
      icon,
      theme,
      () =>
        put(left, theme, 56, 196, 72, -12) +
        put(right, theme, 312, 184, 70, 14) +
        put('bunny', theme, 206, 204, 108) +
        put('broom', theme, 124, 180, 150, -58) +
        put(middle, theme, 266, 220, 76, 6),
    ),
    scene(
      texture,
      theme,
      () =>
        put('table', theme, 180, 218, 190) +
        put(food, theme, 180, 146, 84) +
        put('bunny', theme, 58, 214, 92) +
        put('puppy', theme, 304, 214, 92) +
        each(
          [
            [70, 60, 34],
            [290, 48, 44],
            [180, 36, 26],
          ],
          ([x, y, size]) => star4(x, y, size, '#fff3a8'),
        ),
    ),
  ];
}) satisfies Picture[];
