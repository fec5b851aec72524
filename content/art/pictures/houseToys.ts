/** Pictures of the prizes for the houses, and of the materials for the merging machine. */
import { type PlaythingName, playthings } from '../../houses/playthings/all';
import { gifts, materials, pictureOfItem, playthingOf, prizes } from '../../houses/prizes';
import { sceneSources } from '../../houses/scenes';
import { themes } from '../../houses/themes';
import { namesOf } from '../../pipeline/namesOf';
import { sticker } from '../items/sticker';
import type { Picture } from '../picture';
import { at, moved } from '../svg';

/** They are shown large when the player gets them. */
const SIZE = 150;
/** The distance between the things of one prize, as a fraction of the first one's width. */
const APART = 0.42;

/** These normally hang, so here they would only hide the things that stand. */
const HANGING: readonly PlaythingName[] = ['fairyLights', 'beadCurtain'];

/**
 * The first thing is in the middle, the others in front of it on both sides. Halves of one thing stay together. Each
 * has the colours that it has in the house.
 */
function toy(id: string, houseId: string, nodes: Readonly<Record<string, PlaythingName>>): Picture {
  const { things, theme } = sceneSources[houseId]!;
  const all = Object.entries(nodes).filter(([, name]) => !HANGING.includes(name));
  const isOneThing = all.some(([, name]) => name.endsWith('Back'));
  const bodies = (isOneThing ? all.toReversed() : all).map(([node, name]) => {
    const body = playthings[name];
    return { body, colors: themes[things[node]?.theme ?? theme] };
  });
  const [first] = bodies;
  const height = Math.max(...bodies.map(({ body }) => body.height));
  const placed = bodies.map((each, index) => {
    const side = index === 0 || isOneThing ? 0 : index % 2 ? -1 : 1;
    return { ...each, x: side * first!.body.width * APART };
  });
  const half = Math.max(...placed.map(({ body, x }) => Math.abs(x) + body.width / 2));
  const scale = 100 / Math.max(2 * half, height);
  const drawing = () =>
    at(
      0,
      (height * scale) / 2,
      scale,
      0,
      ...placed.map(({ body, x, colors }) => moved(x, 0, body.looks.at(-1)!(colors))),
    );
  return sticker(pictureOfItem(id), drawing, SIZE);
}

export default [
  ...prizes.flatMap(({ event, brings, replaces, way, houseId }) => [
    toy(event, houseId, brings),
    ...(replaces && way === 'puzzle' ? [toy(`${event}_old`, houseId, replaces.nodes)] : []),
  ]),
  ...Object.entries(gifts).flatMap(([houseId, house]) =>
    'specials' in house
      ? Object.entries(house.specials.brings).map(([node, [name]]) => toy(node, houseId, { [node]: name }))
      : [],
  ),
  ...namesOf(materials).map((name) => toy(name, materials[name].liesIn, { [name]: playthingOf(name) })),
];
