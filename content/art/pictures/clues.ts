/** The detective games: their places with the things in them, the children, and what is found or lost. */
import { clueScenes, objectPath, placedThing, scenePath } from '../../clues/scenes';
import { culprits, figurePath, type Suspect, suspects, thingPath } from '../../clues/suspects';
import { PICTURE } from '../../hidden/hidden';
import { MARGIN } from '../../houses/playthings/all';
import { finished } from '../../houses/playthings/finish';
import { tones } from '../../kit/theme/color';
import { person, type Recipe } from '../../people/person';
import { drawAtRest } from '../../skeletons/atRest';
import { emoji } from '../items/emoji';
import { star4 } from '../motifs';
import type { Picture } from '../picture';
import { at, box, clipped, contour, disc, down, each, filled, moved, round } from '../svg';

const THING = 84;
const CARD = { width: 150, height: 200 };

const thing = (name: string): Picture => ({
  path: thingPath(name),
  width: THING,
  height: THING,
  draw: () => at(THING / 2, THING / 2 - 1, 0.74, 0, finished(emoji(name)())),
});

/** A child with a tall hat is drawn smaller, so that the hat is not cut off. */
const sizeOf = ({ wears = [] }: Recipe) =>
  wears.some((name) => name === 'witchHat' || name === 'chefHat') ? 0.54 : 0.64;

/** The child stands behind her things. */
function card({ ground, recipe, clues }: Suspect): string {
  const { width, height } = CARD;
  const { light, main, deep } = tones[ground];
  const frame = (look = {}) => box(3, 3, width - 6, height - 6, 21, look);
  return (
    clipped(
      frame(),
      filled(width, height, down('#ffffff', light, main)),
      disc(width / 2, 80, 84, { fill: round(['#fff/.9', '#fff/0']) }),
      star4(22, 40, 16),
      star4(130, 62, 12),
      at(width / 2, 212, sizeOf(recipe), 0, drawAtRest(person(recipe))),
      box(0, height - 26, width, 26, 0, { fill: down(main, deep) }),
    ) +
    each(clues, (name, index) => at(28 + 47 * index, height - 30, 0.42, 0, finished(emoji(name)()))) +
    frame(contour('#fff', 5))
  );
}

const objects = new Map(clueScenes.flatMap(({ things }) => things.map((one) => [objectPath(one), one])));

export default [
  ...clueScenes.map((scene) => ({
    path: scenePath(scene),
    ...PICTURE,
    draw: () =>
      scene.backdrop() + moved(PICTURE.width / 2, PICTURE.height / 2, ...scene.fixed.map((one) => one.draw())),
  })),
  ...[...objects].map(([path, object]) => {
    const { x, y, width, height, draw } = placedThing(object);
    const size = { width: width + 2 * MARGIN, height: height + 2 * MARGIN };
    return { path, ...size, draw: () => moved(size.width / 2 - x, size.height - MARGIN - y, draw()) };
  }),
  ...suspects.map((suspect) => ({ path: figurePath(suspect), ...CARD, draw: () => card(suspect) })),
  ...culprits.flatMap((place) => suspects[place]!.clues.map(thing)),
  ...suspects.map(({ belonging }) => thing(belonging)),
] satisfies Picture[];
