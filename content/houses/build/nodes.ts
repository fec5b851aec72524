/** Combines the nodes of a scene. */
import { HOUSE_NODE_TYPE } from '../../../src/features/rolehouse/constants';
import type { NodeContent, NodeRecord } from '../../../src/features/rolehouse/scene/NodeRecord';
import type { Point } from '../../../src/tables/types';
import { partIdOf } from '../deeds';
import { MARGIN, playthings, spriteOf, spriteOfPiece } from '../playthings/all';
import type { Place } from '../playthings/plaything';
import { bodyOf, type Scene, type Thing } from '../scene';
import type { ThemeName } from '../themes';
import { toyFigure } from '../toys';
import { type Cast, placeName } from './cast';

const { PART, HIDE, IMAGE, SPINE, CONTAINER, ROOT, SIGN } = HOUSE_NODE_TYPE;

const node = (name: string, comData: NodeContent, pos: Point, size: Point, pivot: Point, child: NodeRecord[] = []) => ({
  name,
  pos,
  scl: [1, 1] as const,
  size,
  pivot,
  rot: 0,
  comData,
  child,
});

export const backdropOf = (id: string) => `scenes/${id}.jpg`;

/**
 * Things placed inside another are skipped here: their owner's buildThing reaches them through
 * thingsIn, so each nests in the container that holds it.
 */
export function buildNodes(id: string, cast: Cast): NodeRecord {
  const { scene } = cast;
  return node(
    id,
    { type: ROOT, sprites: [backdropOf(id)], spriteIndex: 0 },
    [0, 0],
    [scene.width, scene.height],
    [0, 0],
    [
      ...Object.entries(scene.things).flatMap(([name, { at }]) => ('in' in at ? [] : buildThing(cast, name, at))),
      ...Object.entries(scene.marks ?? {}).map(([name, at]) => node(name, { type: SIGN }, at, [0, 0], [0, 0])),
    ],
  );
}

function buildThing(cast: Cast, name: string, pos: Point): NodeRecord {
  const { scene } = cast;
  const thing = scene.things[name]!;
  const { width, height, places, hangs } = bodyOf(thing);
  // The starting picture selects the row of the trigger table: look 0 of "lamp" gives "lamp", look
  // 1 gives "lamp-1".
  const partId = partIdOf(name, thing.look ?? 0);
  // The places of a toy follow its bones, and the game creates them.
  const containers = Object.entries(thing.isToy ? {} : places).map(([place, box]) => {
    const content: NodeContent = { type: CONTAINER };
    // A place is measured from the middle of the thing's foot, with x at its own middle and y at
    // its top edge. For a thing 200 wide and 100 high, a box 80 wide at x 0, y -60 gets the corner
    // [60, 40].
    const corner: Point = [width / 2 + box.x - box.width / 2, height + box.y];
    const held = thingsIn(cast, name, place, box);
    // The reactions refer to the container through placeName too, so both must get the name from
    // there.
    return node(placeName(cast.member(name), place), content, corner, [box.width, box.height], [0, 0], held);
  });
  // The pivot lies at the middle of the foot, or of the top edge for a thing that hangs, and `pos`
  // says where that point goes.
  return {
    ...node(
      name,
      { type: thing.comesLater ? HIDE : PART, partId },
      pos,
      [width, height],
      [width / 2, hangs ? 0 : height],
      [...viewsOf(thing, scene), ...containers],
    ),
    ...(thing.isUnseen && { visible: false }),
  };
}

function thingsIn(cast: Cast, owner: string, place: string, box: Place): NodeRecord[] {
  return Object.entries(cast.scene.things).flatMap(([name, { at }]) => {
    if (!('in' in at) || at.in !== owner || at.place !== place) return [];
    // In a single place the thing's pivot is at half the height, otherwise on the top edge. In a
    // box 80 wide, an x of 10 becomes 50.
    return buildThing(cast, name, [box.width / 2 + at.x, box.isSingle ? box.height / 2 : 0]);
  });
}

function viewsOf(thing: Thing, scene: Scene): NodeRecord[] {
  const { what, look = 0, size = 1 } = thing;
  const { width, height, looks: steps } = bodyOf(thing);
  // Only the view is scaled. Containers and pieces are its siblings, so they keep scale 1.
  const scaled = (view: NodeRecord, scale: number): NodeRecord => ({ ...view, scl: [scale, scale] });
  const foot: Point = [width / 2, height];
  const figureView = (figure: string, scale: number) => {
    const spine = { res: `${figure}.sk`, anim: 'idle', loop: true, speed: 1 };
    return [scaled(node('view', { type: SPINE, spine }, foot, [0, 0], [0, 0]), scale)];
  };
  if (typeof what !== 'string') return figureView(what.figure, size / 2);
  const theme: ThemeName = thing.theme ?? scene.theme;
  if (thing.isToy) return figureView(toyFigure(what, theme), size);
  const drawing = playthings[what];
  const { looks, pieces = {} } = drawing;
  const pictures = looks.map((_, index) => spriteOf(what, theme, index));
  // A thing may have more steps than pictures, and then the last one repeats: two pictures and
  // four steps give 0, 1, 1, 1. Thus every step is a valid sprite index.
  const sprites = Array.from({ length: steps }, (_, step) => pictures[step] ?? pictures.at(-1)!);
  const drawn: Point = [drawing.width + 2 * MARGIN, drawing.height + 2 * MARGIN];
  // The pivot leaves out the margin below the drawing, so that the drawn foot, and not the edge of
  // the picture, stands on `foot`.
  const view = node('view', { type: IMAGE, sprites, spriteIndex: look }, foot, drawn, [
    drawn[0] / 2,
    drawn[1] - MARGIN,
  ]);
  return [
    ...(looks.length ? [scaled(view, size)] : []),
    ...Object.entries(pieces).map(([name, piece]) => {
      const content: NodeContent = { type: IMAGE, sprites: [spriteOfPiece(what, theme, name)], spriteIndex: 0 };
      // Unlike the x of a place, the x of a piece is its left edge.
      return node(name, content, [width / 2 + piece.x, height + piece.y], [piece.width, piece.height], [0, 0]);
    }),
  ];
}
