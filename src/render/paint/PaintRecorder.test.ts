/*
 * Checks how stamps and pictures are recorded as commands, and how a replay turns such commands
 * into brush calls. The replay runs against two fake brushes that write a shared log, so a test
 * steps through the frames by hand and compares what was logged in between. Canvases and pictures
 * have chosen widths, which stand for them in the log. The loaded textures, the tables and the
 * pool of canvases are shared by all tests, so they are set up again before each one.
 */
import { beforeEach, expect, test } from 'vitest';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { endFreshness } from '../../core/load/freshness';
import { db } from '../../data/tables/db';
import { loader, Texture2D, Vector4, type XY } from '../../platform';
import { step } from '../../platform/testing';
import type { Configuration } from '../../tables/registry';
import { CartoonMaterial } from '../materials/CartoonMaterial';
import { PaintBrush } from './PaintBrush';
import { PaintCavas } from './PaintCavas';
import { type PaintCommand, PaintRecorder } from './PaintRecorder';

beforeEach(() => {
  // Canvases of an earlier test would be handed out again by the pool and counted by `widths`.
  // Destroying one also takes it out of the pool.
  for (const texture of loader.textures) if (texture instanceof PaintCavas) texture.destroy();
  // Some tests replay steps that throw on purpose, and the replay reports those here.
  Logger.error = () => {};
  CartoonMaterial.initShader();
  for (const url of PaintBrush.pictures) loader.putRes(url, 'image', new Texture2D(1, 1));
  // The widths equal the ids of the colour and the print below, so a logged 7 or 8 tells which
  // paint was laid.
  loader.putRes('red.png', 'image', new Texture2D(7, 1));
  loader.putRes('dots.png', 'image', new Texture2D(8, 1));
  db.setAllDbs({
    paint_color_db: { 7: { paint: 'red.png', tillingOffset: [2, 2, 0, 0] } },
    paint_print_db: { 8: { paint: 'dots.png', tillingOffset2: [3, 3, 0, 0] } },
  } as unknown as Partial<Configuration>);
});

/**
 * Differs from the channels of colours (alpha off) and of prints (all on), so a logged call shows
 * which set was used.
 */
const flags = [true, true, false, true] as const;
/**
 * The end of a recorded stamp. Here the paint comes before the slot, while `recordDG` takes the
 * slot first.
 */
const rest = ['to', 'from', 7, 'paintLayer1Texture', ...flags] as const;
const stampAt = (recorder: PaintRecorder, u: number, v: number) =>
  recorder.recordDG('mask', [u, v], 1, 'to', 'from', 'paintLayer1Texture', 7, 0.25, ...flags);

test('stamps at one place become one, until the canvases change', () => {
  const recorder = new PaintRecorder();
  stampAt(recorder, 0.123, 0.456);
  stampAt(recorder, 0.1249, 0.4599);
  stampAt(recorder, -0.005, 1);
  recorder.recordSwitchFrame('to', 'from');
  stampAt(recorder, 0.12, 0.45);
  // Places are rounded down to hundredths: 0.123 and 0.1249 both give 12, and -0.005 gives -1. The
  // first two stamps therefore merge, with 0.25 + 0.25 = 0.5. Switching the canvases forgets the
  // places, so the last stamp is a new command although it is at 12, 45 again.
  expect(recorder.commands).toEqual([
    ['DG', 0.5, 'mask', 12, 45, 1, ...rest],
    ['DG', 0.25, 'mask', -1, 100, 1, ...rest],
    ['SF', 'to', 'from'],
    ['DG', 0.25, 'mask', 12, 45, 1, ...rest],
  ]);
});

/** Pictures and canvases are recognised by their widths. */
const told = (value: unknown) =>
  value instanceof Texture2D ? value.width : value instanceof Vector4 ? `x${value.x}` : value;

/** Two brushes that only note what they are told. */
function replay(commands: PaintCommand[], owner = { destroyed: false }) {
  const log: unknown[] = [];
  const createBrush = (who: string) => {
    // Notes the flow rate at the moment of the call, since the replay changes it between groups of
    // stamps.
    const drawUvs = (points: XY[]) =>
      log.push([who, 'drawUvs', points.map(({ x, y }) => `${x},${y}`), brush.curFlowRate]);
    const brush = { curFlowRate: 1, paintCavas: null, drawUvs };
    const tell = (step: string) => [step, (...values: unknown[]) => log.push([who, step, ...values.map(told)])];
    // A brush method that is not in this list would throw inside the replay, which catches it, so
    // the step would just be absent from the log.
    const steps = ['setbrush', 'reset', 'resetWidthWhite', 'drawWithPaint', 'fillTexturePass'].map(tell);
    return Object.assign(brush, Object.fromEntries(steps)) as unknown as PaintBrush;
  };
  const main = createBrush('main');
  const stamps = createBrush('stamps');
  const recorder = Object.assign(new PaintRecorder(), { commands });
  const material = new CartoonMaterial();
  recorder.restore(main, stamps, material, owner, () => log.push('done'));
  // The pictures are looked up, one per frame.
  const frames = (count: number) => {
    for (let frame = 0; frame < count; frame++) step(0);
    // Empties the log, so the next call returns just what has happened since.
    return log.splice(0);
  };
  return { frames, recorder, material, main, stamps };
}

const canvases: PaintCommand[] = [
  ['CC', 'to', 10, 1],
  ['CC', 'from', 20, 1],
  ['CC', 'mask', 30, 1],
];

test('each place of a series gets as many stamps as before, and then the paint is laid once', () => {
  const { frames, material, main, stamps } = replay([
    ...canvases,
    ['RB', 'mask'],
    ['DG', 1, 'mask', 10, 20, 4, ...rest],
    // Three stamps of a spray can.
    ['DG2', 0.2 + 0.2 + 0.2, 'mask', 30, 40, 1, ...rest],
    ['DG', 1, 'mask', 50, 60, 4, ...rest],
    ['DG', 0.2, 'mask', 70, 80, 1, ...rest],
    ['SF', 'to', 'from'],
    ['SET', 'paintLayer2Texture', 'to'],
  ]);
  // Three pictures: both brushes' and the colour's.
  expect(frames(3)).toEqual([]);
  // Creating canvases does not end a frame but resetting one does, so the stamps wait for the next
  // frame.
  expect(frames(1)).toEqual([['main', 'reset', 30]]);
  // The flow rate divided by that of the brush gives the number of stamps: 0.6 / 0.2 = 3 for the
  // spray can. Brush 1 comes before brush 4, although 4 was used first, because number keys of an
  // object are visited in ascending order.
  expect(frames(1)).toEqual([
    ['stamps', 'setbrush', 1],
    ['stamps', 'drawUvs', ['0.3,0.4', '0.3,0.4', '0.3,0.4', '0.7,0.8'], 0.2],
    ['stamps', 'setbrush', 4],
    ['stamps', 'drawUvs', ['0.1,0.2', '0.5,0.6'], 1],
    ['main', 'drawWithPaint', 10, 20, 30, 7, 'x2', true, true, true, false],
  ]);
  expect([main.curFlowRate, stamps.paintCavas?.width]).toEqual([1, 30]);
  expect(material.paintLayer1Texture?.width).toBe(10);
  expect(frames(2)).toEqual(['done']);
  // The switch swaps the names, so `to` now means the canvas of width 20. The first layer keeps
  // the canvas it was given, of width 10.
  expect(material.paintLayer2Texture?.width).toBe(20);
});

test('garbage collection frees no picture that is still needed for painting', () => {
  const { frames } = replay([...canvases, ['RB', 'mask'], ['RB', 'to'], ['DG', 0.1, 'mask', 10, 20, 4, ...rest]]);
  const log: unknown[] = [];
  for (let frame = 0; frame < 8; frame++) {
    log.push(...frames(1));
    // The frame between this and the collection lets the replay mark its pictures as fresh again.
    endFreshness();
    log.push(...frames(1));
    _G.poolManager.gc();
  }
  // If a picture had been freed, the step would have thrown and this call would be missing.
  expect(log).toContainEqual(['main', 'drawWithPaint', 10, 20, 30, 7, 'x2', true, true, true, false]);
  expect(log.at(-1)).toBe('done');
});

test('prints bring their own alpha, canvases use the recorded channels; what is missing is left out', () => {
  const { frames } = replay([
    ...canvases,
    ['SC', 'to'],
    ['DP', 8, 'from', 'mask', ...flags],
    ['DP', 'from', 'from', 'mask', ...flags],
    ['DP', 9, 'from', 'mask', ...flags],
    ['RW', 'nothing'],
    ['what', 1],
    ['RW', 'to'],
  ]);
  frames(3);
  // Paint 9 is in no table, so its step throws, and that ends the frame.
  expect(frames(1)).toEqual([
    ['main', 'drawWithPaint', 10, 20, 30, 8, 'x3', true, true, true, true],
    ['main', 'drawWithPaint', 10, 20, 30, 20, 'x1', ...flags],
  ]);
  expect(frames(1)).toEqual([]);
  // The unknown step is skipped without ending the frame, so the reset after it follows at once.
  expect(frames(1)).toEqual([['main', 'resetWidthWhite', 10]]);
});

/** The widths of the canvases that are still in memory. */
const widths = () =>
  loader.textures
    .filter((texture) => texture instanceof PaintCavas)
    .map(({ width }) => width)
    .sort();

test('canvases that nobody shows any more wait a moment for the next painter, and are freed', () => {
  const { frames, recorder, material } = replay([...canvases, ['SET', 'paintLayer2Texture', 'from']]);
  expect(frames(3)).toEqual(['done']);
  const kept = recorder.getCavasNotRevover('to');
  expect([kept?.width, recorder.getCavasNotRevover('nothing')]).toEqual([10, null]);
  recorder.recover();
  const shown = material.paintLayer2Texture;
  // The material still shows the old canvas, so it is not in the pool and a new one is made.
  expect(PaintCavas.createCavas(20, 1)).not.toBe(shown);
  material.destroy();
  const next = PaintCavas.createCavas(20, 1);
  expect(next).toBe(shown);
  step(1);
  // The mask of width 30 was the only one left in the pool and has been freed. Width 10 was kept
  // by name, and both canvases of width 20 are in use.
  expect(widths()).toEqual([10, 20, 20]);
});

test('a painting whose owner is gone calls nobody, and keeps no canvas', () => {
  const owner = { destroyed: false };
  const { frames } = replay([...canvases, ['SET', 'paintLayer1Texture', 'to'], ['RB', 'mask'], ['RB', 'mask']], owner);
  expect(frames(3)).toEqual([['main', 'reset', 30]]);
  expect(widths()).toEqual([10, 20, 30]);
  owner.destroyed = true;
  step(1);
  // The second reset is never played and `done` is not called. The material is destroyed before
  // the canvases are given back, so the one it showed can be freed too.
  expect([frames(1), widths()]).toEqual([[], []]);
});

test('the tiling of a picture is saved as four numbers, as it was at that moment', () => {
  const recorder = new PaintRecorder();
  const tiling = new Vector4(2, 3, 0.5, 0);
  recorder.recordDC('target', 'base', 'mask', 'red.png', tiling, ...flags, 90, 2, 'slot');
  tiling.x = 4;
  recorder.recordDC2('target', 'base', 'dots.png', 'red.png', tiling, ...flags, 0, 1, 'slot');
  // A vector kept by reference would show 4 in both commands. Plain numbers also survive being
  // saved as JSON.
  expect(JSON.parse(JSON.stringify(recorder.commands))).toEqual([
    ['DC', 'target', 'base', 'mask', 'red.png', [2, 3, 0.5, 0], ...flags, 90, 2, 'slot'],
    ['DC2', 'target', 'base', 'dots.png', 'red.png', [4, 3, 0.5, 0], ...flags, 0, 1, 'slot'],
  ]);
});
