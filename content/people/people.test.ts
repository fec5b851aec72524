/*
 * Checks people from the recipe to the finished figure: motions, pictures, hanging points,
 * drawings and the packed sheet. Most tests turn a recipe into a figure without rendering and then
 * ask it for poses or frames. The last two work on the drawings themselves, as text and as regions
 * on a sheet. Many checks collect the offending names and expect an empty list, so a failure says
 * which motion or drawing is to blame.
 */
import { describe, expect, test } from 'vitest';
import type { Pose } from '../../src/platform/skeleton/Figure';
import { readFigure } from '../../src/platform/skeleton/readFigure';
import { packPuppet } from '../skeletons/sheet';
import { accessories } from './accessories';
import { hairstyles } from './hair/styles';
import { outfits, person, type Recipe } from './person';
import { samples } from './samples';

/** The motions in stories, houses, classroom, canteen and music room. An unknown name would do nothing. */
const PLAYED =
  `idle idle2 idle3 talk joy sad surprise happy eat sit sleep walk wave huanhu move cry hand scorn laugh xianmu skill
  haochi nanchi shengqi jiaoxun smile chongbai sing1 sing2 sing3 sing4 sing5 atk hit`.split(/\s+/);

const girl = samples[0]!;

/** The figure as the game reads it, but without rendering its drawings. */
function figureOf(recipe: Recipe) {
  const { drawings, ...parts } = person(recipe).make();
  // Each picture name stands in for its own image, so the figure can be read without a sheet.
  const normal = Object.fromEntries(Object.keys(drawings).map((image) => [image, { image }]));
  return readFigure({ format: 'skeleton-1', ...parts, skins: { normal } });
}

describe('a person', () => {
  const figure = figureOf(girl);
  const animation = (name: string) => figure.animations.find((entry) => entry.name === name)!;
  const picturesOf = (name: string, slot: string) => {
    const frames = Array.from({ length: figure.frameCount(animation(name), 30) }, (_, index) => index);
    const shown = frames.flatMap((index) =>
      figure.frame(animation(name), 30, index).slots.map(({ picture }) => picture),
    );
    // The slash keeps out slots whose names merely begin alike, and the optional call skips slots
    // that show no picture.
    return new Set(shown.filter((picture) => picture?.startsWith(`${slot}/`)));
  };

  test('has every motion that the game plays', () => {
    // The exclamation mark in the helper only quiets the type checker; a missing motion is still
    // undefined here and stays in the list.
    expect(PLAYED.filter((name) => !animation(name))).toEqual([]);
  });

  test('ends every motion as it started', () => {
    const numbers = ({ bones }: Pose) => bones.flatMap((bone) => Object.values(bone));
    const jerking = figure.animations.filter((entry) => {
      // Both poses list the bones in the same order, so the numbers can be compared by index.
      const last = numbers(figure.pose(entry, entry.duration));
      return numbers(figure.pose(entry, 0)).some((value, index) => Math.abs(value - last[index]) > 0.3);
    });
    expect(jerking.map(({ name }) => name)).toEqual([]);
  });

  test('blinks while waiting, and moves the mouth only while talking', () => {
    expect(picturesOf('idle', 'eyeLeft')).toEqual(new Set(['eyeLeft/open', 'eyeLeft/half', 'eyeLeft/shut']));
    expect(picturesOf('idle', 'mouth').size).toBe(1);
    expect(picturesOf('talk', 'mouth').size).toBeGreaterThan(2);
  });
});

test.each([
  ['tou', 90],
  ['toufa', 90],
  ['shenti', 90],
  ['xiubiao', -90],
])('what the game hangs on "%s" and turns by %i degrees stands upright', (name, turn) => {
  const figure = figureOf(girl);
  // The angle of the bone's own x axis. For 'tou' it must be -90, so that the turn of 90 brings it
  // to 0.
  const { a, b } = figure.pose(null, 0).bones[figure.boneIndex(name)]!;
  expect((Math.atan2(b, a) * 180) / Math.PI + turn).toBeCloseTo(0);
});

test('a recipe adds motions and replaces others', () => {
  const { animations } = figureOf({ ...girl, motions: { idle2: { seconds: 7 }, win: { seconds: 1, mood: 'glad' } } });
  // A filter instead of a find, so that an old idle2 left beside the new one would show up as a
  // second duration.
  expect(animations.filter(({ name }) => name === 'idle2').map(({ duration }) => duration)).toEqual([7]);
  // A replaced motion keeps its place in the merged object, while a new name goes to the end.
  expect(animations.at(-1)!.name).toBe('win');
});

test('the samples wear everything in the kit, and none of their drawings contains a broken number', () => {
  const worn = new Set<string>(samples.flatMap(({ hair, outfit, wears = [] }) => [hair[0], outfit[0], ...wears]));
  expect(Object.keys({ ...hairstyles, ...outfits, ...accessories }).filter((name) => !worn.has(name))).toEqual([]);
  const broken = samples.flatMap((recipe, index) =>
    Object.entries(person(recipe).make().drawings)
      .filter(([, svg]) => /NaN|undefined|Infinity/.test(svg))
      .map(([name]) => `${name} of sample${index}`),
  );
  expect(broken).toEqual([]);
});

test('the sheet of a person is small, and no two pictures on it overlap', async () => {
  const { file } = await packPuppet(person(girl).make(), 'girl.webp');
  const regions = Object.values(file.sheet!.regions);
  // Each region is compared only with those before it, which covers every pair once. Shared edges
  // are allowed: with x 0, width 10 and u 10, u < x + width is false.
  const overlapping = regions.filter(([x, y, width, height], index) =>
    regions.slice(0, index).some(([u, v, w, h]) => x < u + w && u < x + width && y < v + h && v < y + height),
  );
  expect(overlapping).toEqual([]);
  expect(Math.max(...regions.map(([, y, , height]) => y + height))).toBeLessThanOrEqual(1024);
});
