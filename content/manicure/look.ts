/**
 * `npx tsx content/manicure/look.ts FILE` shows all parts of the nail shop; `... FILE 1003 2005 3104 5002` shows the
 * hand with these parts.
 */
import { writeFileSync } from 'node:fs';
import { renderAsync } from '@resvg/resvg-js';
import { MPartType } from '../../src/tables/manicure';
import { at, clipped, each, filled, moved, path, toSvg } from '../art/svg';
import partTypes from '../cfg/manicure_part_type_db';
import { nailPlaces, ringPlaces } from './hand';
import { nailPath } from './nails';
import { drawCentred, nailPictures, partOf, parts, ROUND } from './parts';
import { bareHand, FRAME } from './skin';

/**
 * The first argument is the file to write and the rest are part numbers, still as text. Without
 * numbers, ids is empty and the sheet of icons is drawn.
 */
const [file = 'hand.png', ...ids] = process.argv.slice(2);

type Part = (typeof parts)[number];
/** How high a part lies: below 0 it is under the hand, and from 50 on over the nails. */
const heightOf = ({ type }: Part) => partTypes[type]!.orders[0]!;
const isOnNails = ({ type }: Part) => !!partTypes[type]!.bUseShapeContainer;

/**
 * Only the ring place at index 3 is used here. Other parts take the default layout of their type,
 * whose y points up, so its sign is turned for the drawing.
 */
function drawBesideNails(part: Part): string {
  const drawing = drawCentred(part.picture);
  if (part.type === MPartType.RING) {
    const { x, y, scale, turn } = ringPlaces[3]!;
    return at(x, y, scale, turn, drawing);
  }
  const { x = 0, y = 0 } = partTypes[part.type]!.defaultLayout ?? {};
  return moved(x, -y, drawing);
}

function handWith(worn: readonly number[]): string {
  const chosen = worn.map(partOf);
  // The first shape among the parts decides the outline for all the nails; without one the round
  // nail is used.
  const shapeId = chosen.find(({ type }) => type === MPartType.SHAPE)?.id ?? ROUND;
  const { shape, fingers } = nailPictures.find(({ id }) => id === shapeId)!;
  // Lower parts come first, so later ones cover them. Parts of equal height stay in the order of
  // the command line.
  const others = chosen.filter(({ type }) => type !== MPartType.SHAPE).sort((a, b) => heightOf(a) - heightOf(b));
  const onNails = others.filter(isOnNails);
  const painted = onNails.filter((part) => heightOf(part) < 10).map(({ picture }) => drawCentred(picture));
  const jewels = onNails
    .filter((part) => heightOf(part) > 30)
    .map(({ picture }) => moved(0, -16, drawCentred(picture)));
  // The bare nail and its shine already hold the turn and scale of their finger, so they are only
  // moved. Varnish and jewels are drawn upright at full size and need both. Varnish is cut to the
  // nail and lies under the shine; jewels come last and may stick out.
  const nails = nailPlaces.map(({ x, y, scale, turn }, finger) => {
    const [bare, shine] = fingers[finger]!;
    return (
      moved(x, y, drawCentred(bare)) +
      at(x, y, scale, turn, clipped(path(nailPath(shape)), ...painted)) +
      moved(x, y, drawCentred(shine)) +
      at(x, y, scale, turn, ...jewels)
    );
  });
  // The lower limit belongs to the range and the upper one does not, so a part at height 0 is
  // drawn once, over the hand.
  const besideNails = (from: number, to: number) =>
    each(
      others.filter((part) => !isOnNails(part) && heightOf(part) >= from && heightOf(part) < to),
      drawBesideNails,
    );
  return besideNails(-99, 0) + bareHand() + besideNails(0, 50) + nails.join('') + besideNails(50, 99);
}

const CELL = 116;
const COLUMNS = 14;
/**
 * Icons are drawn around their middle, hence the half cell: index 15 is in column 1 of row 1, with
 * its middle at 174, 174.
 */
function sheet(): string {
  return each(parts, ({ icon }, index) =>
    moved(CELL * ((index % COLUMNS) + 0.5), CELL * (Math.floor(index / COLUMNS) + 0.5), icon()),
  );
}

/**
 * The hand's picture is 1024 high with the hand's 0, 0 at a height of 640, so a part of the arm is
 * cut off at the top.
 */
const [width, height] = ids.length ? [FRAME.width, 1024] : [CELL * COLUMNS, CELL * Math.ceil(parts.length / COLUMNS)];
const drawing = ids.length ? moved(width / 2, 640, handWith(ids.map(Number))) : sheet();
const svg = toSvg(width, height, filled(width, height, '#e9dcff') + drawing);
writeFileSync(file, (await renderAsync(svg, { fitTo: { mode: 'zoom', value: ids.length ? 1.5 : 1 } })).asPng());
