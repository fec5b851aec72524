/*
 * Guards two rules that the types do not enforce: names are unique across the modules, as a later
 * one would silently replace an earlier one in the merged object, and pieces land on the dashed
 * outlines meant for them. The second test works on the SVG text, finding the same path data in a
 * whole and in a piece.
 */
import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { Point } from '../../../src/tables/types';
import { themes } from '../themes';
import { playthings } from './all';
import type { Plaything } from './plaything';

test('no two playthings have the same name', async () => {
  const files = readdirSync(import.meta.dirname).filter((file) => !/^(all|plaything|finish)\.|\.test\./.test(file));
  const modules = await Promise.all(files.map((file) => import(`./${file.replace('.ts', '')}.ts`)));
  const names = modules.flatMap((module: object) => Object.keys(module));
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

/** Where a drawing has this shape: its place in the group around it. */
function spotOf(shape: string, drawing: string): Point {
  // Takes the last translation before the shape and adds no outer ones.
  const groups = [...drawing.slice(0, drawing.indexOf(shape)).matchAll(/translate\((\S+) (\S+)\)/g)];
  const [, x, y] = groups.at(-1) ?? [];
  return [Number(x ?? 0), Number(y ?? 0)];
}

test('pieces fit into their outlines', () => {
  const all: [string, Plaything][] = Object.entries(playthings);
  const drawings = all.map(([name, { looks }]) => [name, looks[0]?.(themes.moon) ?? ''] as const);
  const misses = all.flatMap(([whole, { places = {} }], index) => {
    const drawing = drawings[index]![1];
    const outlines = [...drawing.matchAll(/d="([^"]+)"[^>]+stroke-dasharray/g)].map(([, shape]) => shape!);
    return outlines.flatMap((shape) => {
      const [x, y] = spotOf(shape, drawing);
      const pieces = drawings.filter(([name, piece]) => name !== whole && piece.includes(shape));
      return pieces.flatMap(([name, piece]) => {
        const [left, top] = spotOf(shape, piece);
        // Places count from the middle of their height here: y -60 with height 20 puts the piece's
        // origin at -50. Less than 4 off is a fit.
        const fits = Object.values(places).some(
          (place) => Math.hypot(place.x + left - x, place.y + place.height / 2 + top - y) < 4,
        );
        return fits ? [] : `${name} in ${whole}`;
      });
    });
  });
  expect(misses).toEqual([]);
});
