/** Pictures of the prizes for the houses, and of the materials for the merging machine. */

import { type PlaythingName, playthings } from '../../houses/playthings/all';
import type { Plaything } from '../../houses/playthings/plaything';
import { gifts, type MaterialName, materials, pictureOfItem, prizes } from '../../houses/prizes';
import { type ThemeName, themes } from '../../houses/themes';
import { sticker } from '../items/sticker';
import type { Picture } from '../picture';
import { at } from '../svg';

/** They are shown large when the player gets them. */
const SIZE = 150;
/** The distance between the things of one prize, as a fraction of the first one's width. */
const APART = 0.42;

/** These normally hang, so here they would only hide the things that stand. */
const HANGING: readonly PlaythingName[] = ['fairyLights', 'beadCurtain'];

/** The first thing is in the middle, the others in front of it on both sides. Halves of one thing stay together. */
function toy(id: string, all: readonly PlaythingName[], theme: ThemeName): Picture {
  const names = all.filter((name) => !HANGING.includes(name));
  const isOneThing = names.some((name) => name.endsWith('Back'));
  const bodies = (isOneThing ? names.toReversed() : names).map((name): Plaything => playthings[name]);
  const [first] = bodies;
  const height = Math.max(...bodies.map((each) => each.height));
  const placed = bodies.map((body, index) => {
    const side = index === 0 || isOneThing ? 0 : index % 2 ? -1 : 1;
    return { body, x: side * first!.width * APART };
  });
  const half = Math.max(...placed.map(({ body, x }) => Math.abs(x) + body.width / 2));
  const scale = 100 / Math.max(2 * half, height);
  const drawing = () =>
    at(
      0,
      (height * scale) / 2,
      scale,
      0,
      ...placed.map(({ body, x }) => at(x, 0, 1, 0, (body.looks.at(-1) ?? body.looks[0])!(themes[theme]))),
    );
  return sticker(pictureOfItem(id), drawing, SIZE);
}

export default [
  ...prizes.flatMap(({ event, brings, replaces, way, house: { theme } }) => [
    toy(event, Object.values(brings), theme),
    ...(replaces && way === 'puzzle' ? [toy(`${event}_old`, Object.values(replaces.nodes), theme)] : []),
  ]),
  ...Object.values(gifts).flatMap((house) =>
    'specials' in house
      ? Object.entries(house.specials.brings).map(([node, [name]]) => toy(node, [name], house.theme))
      : [],
  ),
  ...(Object.keys(materials) as MaterialName[]).map((name) => toy(name, [name], 'sea')),
];
