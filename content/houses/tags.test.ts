/*
 * Checks that the tip hanging on a thing really covers part of its picture, not the empty space
 * beside it. For each row of `tipRows`, the thing is looked up in the scenes and drawn alone with
 * the tables of its own scene. The drawing becomes pixels, and those in a square around the tip's
 * place are counted. A thing with holes or a slanted shape therefore needs an offset that leads to
 * a solid part.
 */
import { renderAsync } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import { findPartData, type NodeRecord } from '../../src/features/rolehouse/scene/NodeRecord';
import { moved, toSvg } from '../art/svg';
import { drawScene } from './build/drawing';
import { scenes } from './scenes';
import { tipRows } from './tags';

/** Half the width of the tip's picture. */
const TIP = 24;
/**
 * Alpha runs from 0 to 255, so faint shadows and soft edges do not count as covered.
 */
const OPAQUE = 200;

/** The thing itself, and the tables of its scene. */
function find(id: string) {
  // The first scene that has the id wins.
  for (const { record, triggers } of Object.values(scenes)) {
    const place = findPartData(id, record);
    if (!place) continue;
    const thing = place[0].child[place[1]]!;
    // Children that hold further nodes are left out, so that only the look of the thing itself is
    // measured.
    const own = thing.child.filter(({ child }) => child.length === 0);
    // Things that are revealed later are drawn too, and position and pivot go to zero so that the
    // drawing starts at the corner of the picture.
    const alone: NodeRecord = { ...thing, visible: true, pos: [0, 0], pivot: [0, 0], child: own };
    return { record: alone, triggers };
  }
  throw new Error(`No scene has a "${id}"`);
}

test.each(Object.values(tipRows))('the tip of $id is on it', async ({ id, offset: [x, y] = [0, 0] }) => {
  const thing = find(id);
  const [width, height] = thing.record.size;
  // The margin of TIP on each side lets the square reach beyond the thing without leaving the
  // picture.
  const picture = await renderAsync(toSvg(width + 2 * TIP, height + 2 * TIP, moved(TIP, TIP, drawScene(thing))));
  // A pixel has four bytes, and the last is its alpha. Halved sizes can be fractions, hence the
  // rounding.
  const isDrawn = (column: number, row: number) =>
    picture.pixels[4 * (Math.round(row) * picture.width + Math.round(column)) + 3]! > OPAQUE;
  const steps = Array.from({ length: 2 * TIP }, (_, step) => step);
  // The margin and half the tip cancel out. For a width of 100 and an offset of 8, the tip's
  // middle is at 24 + 50 + 8 = 82, so the square starts at 58, which is 50 + 8.
  const covered = steps.flatMap((row) =>
    steps.filter((column) => isDrawn(width / 2 + x + column, height / 2 + y + row)),
  );
  // The square has 48 by 48 pixels, so more than 768 of 2304 must be covered.
  expect(covered.length / steps.length ** 2).toBeGreaterThan(1 / 3);
});
