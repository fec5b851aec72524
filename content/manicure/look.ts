/**
 * `npx tsx content/manicure/look.ts FILE` shows all parts of the nail shop; `... FILE 1003 2005 3104 5002` shows the
 * hand with these parts.
 */
import { writeFileSync } from 'node:fs';
import { renderAsync } from '@resvg/resvg-js';
import { MPartType } from '../../src/tables/manicure';
import { at, box, clipped, each, moved, path, toSvg } from '../art/svg';
import partTypes from '../cfg/manicure_part_type_db';
import { nailPlaces, ringPlaces } from './hand';
import { nailPath } from './nails';
import { drawCentred, nailPictures, partOf, parts, ROUND } from './parts';
import { bareHand, FRAME } from './skin';

const [file = 'hand.png', ...ids] = process.argv.slice(2);

function handWith(worn: readonly number[]): string {
  const chosen = worn.map(partOf);
  const shapeId = chosen.find(({ type }) => type === MPartType.SHAPE)?.id ?? ROUND;
  const { shape, fingers } = nailPictures.find(({ id }) => id === shapeId)!;
  const typeOf = (id: number) => partTypes[id]!;
  const on = (order: (number: number) => boolean, onNail: boolean) =>
    chosen
      .filter(({ type }) => type !== MPartType.SHAPE && order(typeOf(type).orders[0]!))
      .filter(({ type }) => !!typeOf(type).bUseShapeContainer === onNail)
      .toSorted((a, b) => typeOf(a.type).orders[0]! - typeOf(b.type).orders[0]!);
  const free = (order: (number: number) => boolean) =>
    each(on(order, false), ({ type, picture }) => {
      const { x = 0, y = 0 } = typeOf(type).defaultLayout ?? {};
      if (type !== MPartType.RING) return moved(x, -y, drawCentred(picture));
      const place = ringPlaces[3]!;
      return at(place.x, place.y, place.scale, place.turn, drawCentred(picture));
    });
  const nails = nailPlaces.map((place, finger) => {
    const [bare, shine] = fingers[finger]!;
    const lies = (...drawing: string[]) => at(place.x, place.y, place.scale, place.turn, ...drawing);
    const painted = on((order) => order < 10, true).map(({ picture }) => drawCentred(picture));
    const jewels = on((order) => order > 30, true).map(({ picture }) => moved(0, -16, drawCentred(picture)));
    return (
      moved(place.x, place.y, drawCentred(bare)) +
      lies(clipped(path(nailPath(shape)), ...painted)) +
      moved(place.x, place.y, drawCentred(shine)) +
      lies(...jewels)
    );
  });
  return (
    free((order) => order < 0) +
    bareHand() +
    free((order) => order >= 0 && order < 50) +
    nails.join('') +
    free((order) => order >= 50)
  );
}

const CELL = 116;
const COLUMNS = 14;
function sheet(): string {
  return each(parts, ({ icon }, index) =>
    moved(CELL * ((index % COLUMNS) + 0.5), CELL * (Math.floor(index / COLUMNS) + 0.5), icon()),
  );
}

const [width, height] = ids.length ? [FRAME.width, 1024] : [CELL * COLUMNS, CELL * Math.ceil(parts.length / COLUMNS)];
const drawing = ids.length ? moved(width / 2, 640, handWith(ids.map(Number))) : sheet();
const svg = toSvg(width, height, box(0, 0, width, height, 0, { fill: '#e9dcff' }) + drawing);
writeFileSync(file, (await renderAsync(svg, { fitTo: { mode: 'zoom', value: ids.length ? 1.5 : 1 } })).asPng());
