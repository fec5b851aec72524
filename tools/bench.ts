/** `npm run bench`: our layer against the bare libraries, as ratios of times measured side by side. */
import { Pages } from '../test/browser/inPage';

const pages = await Pages.open('--enable-precise-memory-info', '--js-flags=--expose-gc');
const { nodes, nodesWith3D } = await pages.run<{ nodes: number; nodesWith3D: number }>('bench', 72, 128);
const screens = await pages.run<Record<string, number>>('benchScreens', 72, 128);
const memory = await pages.run<number>('benchMemory');
const doll = await pages.run<number>('benchDoll', 72, 128);
const { stroke, stamps } = await pages.run<{ stroke: number; stamps: number }>('benchPaint');
await pages.close();

const print = (ratio: number, what: string) => console.log(`${ratio.toFixed(2)}  ${what}`);
print(nodes, 'frame of 1,000 nodes, 200 moving, 50 labels changing, against PixiJS alone (goal: at most 1.3)');
print(nodesWith3D, 'the same with a 3D scene between them, against both libraries used bare');
for (const [name, ratio] of Object.entries(screens)) {
  print(ratio, `whole frame of the ${name}, against what both libraries take of it (goal: at most 1.5)`);
}
print(memory, 'memory after 500 views made and destroyed, against after 50 (goal: no growth, 1.0)');
print(doll, 'whole frame with the dressed doll, against what both libraries take of it (goal: at most 1.3)');
print(stroke, 'brush stroke of 500 stamps, against 500 quads drawn by three.js');
print(stamps, 'the same stamp by stamp, as a finger draws, each against one call of three.js');
