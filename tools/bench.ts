/**
 * `npm run bench`: how light and how fast the game is, each number with its limit. It needs a quiet machine.
 * `npm run bench -- start frames` measures only these parts.
 */
import { Pages } from '../test/browser/inPage';
import type { FrameCost } from '../test/browser/shareOfLibraries';
import { measureStay } from './bench/longStay';
import { measureTasks } from './bench/longTasks';
import { startTime } from './bench/startTime';
import { weighGame } from './bench/weighGame';

/**
 * A figure equal to its goal still passes. The comparison uses the unrounded figure: 1.304 with a
 * goal of 1.3 prints as 1.30 but gets ✗. The mark is only printed; a missed goal does not stop the
 * bench.
 */
function print(figure: number, unit: string, what: string, goal: number) {
  const digits = Math.abs(goal) < 20 ? 2 : 0;
  const mark = figure > goal ? '✗' : '✓';
  console.log(`${mark} ${`${figure.toFixed(digits)} ${unit}`.padEnd(18)} ${what} (goal: ${goal})`);
}

async function measureClone() {
  print(await startTime(), 'minutes', 'from `npm start` in a fresh clone until the address is printed', 3);
}

async function measureWeight() {
  const game = await weighGame();
  print(game.title, 'MB', 'loaded, gzipped, until the title', 3);
  print(game.hub, 'MB', 'loaded, gzipped, until the hub', 5);
  print(game.contract, 'MB', 'loaded, gzipped, until the first contract can be chosen', 5);
  print(game.texturesInHub, 'MiB', 'of textures in the hub', 110);
  // Each maximum comes with the screen that reached it, so the line names where to look. These are
  // the figures of the first tour; the second serves only for the growth below.
  for (const [[figure, screen], unit, goal] of [
    [game.textures, 'MiB', 180],
    [game.drawCalls, 'draw calls', 100],
    [game.triangles, 'triangles', 250_000],
  ] as const) {
    print(figure, unit, `at most on a tour of all features, in ${screen}`, goal);
  }
  print(game.growth.heap, 'times', 'the heap after a second tour, compared with after the first', 1.05);
  print(game.growth.textures, 'times', 'the textures after a second tour, compared with after the first', 1.05);
}

/**
 * The count begins with the opening of the page, but `longest` begins at the mark set once the
 * page's script has run. A long script start therefore adds to the first figure and not to the
 * second.
 */
async function measureStart() {
  const { count, longest, longestInPlay } = await measureTasks();
  print(count, 'tasks', 'of 50 ms or more, from the opening of the page to the hub of a new player', 8);
  print(longest, 'ms', 'the longest of them, without the start of the script', 100);
  print(longestInPlay, 'ms', 'the longest frame from there to the first client', 50);
}

/** Screens that may send more to the GPU in a frame than others. */
const UPLOADS: Readonly<Record<string, number>> = { 'skating run': 15, 'makeup room': 3 };

/**
 * The three pages run one after another in a tiny window of 72 by 128.
 */
async function measureFrames() {
  const pages = await Pages.open();
  const screens = await pages.run<Record<string, FrameCost>>('benchScreens', 72, 128);
  const doll = await pages.run<FrameCost>('benchDoll', 72, 128);
  const { nodes, nodesWith3D } = await pages.run<{ nodes: number; nodesWith3D: number }>('bench', 72, 128);
  await pages.close();
  for (const [name, { ratio, uploads }] of Object.entries(screens)) {
    print(ratio, 'times', `the time of both libraries in a frame: the whole frame of the ${name}`, 1.3);
    // Only screens named in `UPLOADS` get this second line; the others are judged by their ratio
    // alone.
    if (UPLOADS[name]) print(uploads, 'uploads', `in a frame of the ${name}`, UPLOADS[name]);
  }
  print(doll.ratio, 'times', 'the same with the dressed doll alone', 1.3);
  print(nodes, 'times', 'PixiJS alone: a frame of 1,000 nodes, 200 moving, 50 labels changing', 1.3);
  console.log(
    `  ${nodesWith3D.toFixed(2)} times with a 3D scene between them, compared with both libraries used alone`,
  );
}

/**
 * The flags give exact heap figures and let a page call `gc()`, so garbage that is merely waiting
 * need not count as growth.
 */
async function measureMemory() {
  const pages = await Pages.open('--enable-precise-memory-info', '--js-flags=--expose-gc');
  const memory = await pages.run<number>('benchMemory');
  await pages.close();
  print(memory, 'times', 'memory after 500 views made and destroyed, compared with after 50', 1.05);
}

/** Everything that the game holds, on the graphics card and beside it. */
async function measureHeld() {
  const { first, most, last } = await measureStay();
  for (const [{ textures, page }, when, goal] of [
    [first, 'on the first hub', 170],
    [most, 'at the highest moment of a long stay', 250],
    [last, 'on the hub afterwards', 250],
  ] as const) {
    // The goal applies to the sum. With 80.4 of textures and 60 for the page, it prints 140 MiB,
    // 80 of it textures. Both values come from the same look, also for the highest moment.
    print(textures + page, 'MiB', `${when}, ${Math.round(textures)} of it textures`, goal);
  }
}

/**
 * These two ratios have no goal, so they are printed without a mark.
 */
async function measurePaint() {
  const pages = await Pages.open();
  const { stroke, stamps } = await pages.run<{ stroke: number; stamps: number }>('benchPaint');
  await pages.close();
  console.log(`  ${stroke.toFixed(2)} times a brush stroke of 500 stamps, compared with 500 quads drawn by three.js`);
  console.log(
    `  ${stamps.toFixed(2)} times the same stamp by stamp, as a finger draws, each compared with one call of three.js`,
  );
}

/**
 * The keys are the words for the command line, and their order here is the order of measuring:
 * `frames start` still runs `start` first.
 */
const PARTS: Readonly<Record<string, () => Promise<void>>> = {
  clone: measureClone,
  weight: measureWeight,
  start: measureStart,
  frames: measureFrames,
  memory: measureMemory,
  stay: measureHeld,
  paint: measurePaint,
};
const wanted = process.argv.slice(2);
// Each part is awaited, so that no two compete for the machine and spoil each other's times. An
// unknown word selects nothing and ends without an error, which the test of the bench relies on.
for (const [name, measure] of Object.entries(PARTS)) if (!wanted.length || wanted.includes(name)) await measure();
