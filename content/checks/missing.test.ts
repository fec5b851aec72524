/*
 * Runs the search for uses on a small program written to disk, and compares what it finds with a
 * made-up stock. The cases become the first lines of one file, so the place in a fault leads back
 * to its case. The compiler work is done once before the tests, which then only filter the shared
 * list of faults. The last two tests need no program and pass their uses in directly.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { checkUses, findUnheardSounds, type Stock, soundsOfTalks } from './missing';
import { findUses } from './uses';
import { ANY_TEXT } from './values';

/**
 * Declarations are enough, since the program is only read and never run. `_to` is optional, so
 * plain strings still fit a `Link` while its type names the table.
 */
const HEAD = `
type Link<Table extends string> = string & { readonly _to?: Table };
declare function playSound(id: Link<'file:sound'> | null): void;
declare function playEffect(id: Link<'effect_db'> | number): void;
declare function playClips(ids: readonly Link<'animation_db'>[]): void;
declare function addClips(...ids: readonly Link<'animation_db'>[]): void;
declare function fromPool<Key>(type: new (key: Key) => object, key?: NoInfer<Key>): void;
declare function randomOne<Item>(items: readonly Item[]): Item;
declare class Model { constructor(id: Link<'model_db'>); }
declare const db: { SPINE_DB_ID: { curtain: 'curtain'; ghost: 'ghost'; unread: 'unread' } };
declare const step: number;`;

/**
 * Ids are compared as text, so the number 106 in a case has to be found here as '106'.
 */
const stock: Stock = {
  sound: new Set(['ring', 'voice_1']),
  effect: new Set(['106']),
  clip: new Set(['idle']),
  model: new Set(['box']),
  '2D figure': new Set(['curtain']),
  'story scene': new Set(),
  file: new Set(['res/ui/bar1.png']),
};

/** A line of code, and what the check reports about it. */
const CASES: readonly (readonly [code: string, fault: string | null])[] = [
  ["playSound('ring'); playSound(''); playEffect(106); fromPool(Model, 'box'); db.SPINE_DB_ID.curtain;", null],
  ["playSound('rign');", 'no sound "rign"'],
  ["const BELL = 'bell'; playSound(step ? BELL : 'ring');", 'no sound "bell"'],
  ["const SOUND = { good: 'ring', bad: 'buzz', unread: 'hum' }; playSound(SOUND.bad);", 'no sound "buzz"'],
  ["const VOICES = ['ring', 'sigh']; playSound(randomOne(VOICES));", 'no sound "sigh"'],
  ["const BY_STEP: Record<number, string> = { 1: 'pop' }; playSound(BY_STEP[step] ?? null);", 'no sound "pop"'],
  ["const sound = 'tick'; const row: { sound: Link<'file:sound'> } = { sound };", 'no sound "tick"'],
  [`playSound(\`voice_\${step}\`); playSound(\`vioce_\${step}\`);`, 'no sound "vioce_*"'],
  ['function ring(name: string) { playSound(name); }', 'hides which sound'],
  [`const [lips] = ['lips'].map((part) => \`star_\${part}\`); playEffect(lips ?? 106);`, 'no effect "star_*"'],
  ['playEffect(107);', 'no effect "107"'],
  ["const DANCE = ['idle', 'waltz']; playClips(DANCE);", 'no clip "waltz"'],
  ["const STEPS = ['idle', 'polka'] as const; addClips('idle', ...STEPS);", 'no clip "polka"'],
  ["const { turns } = { turns: ['idle', 'jive'] } as const; addClips(...turns);", 'no clip "jive"'],
  ["fromPool(Model, 'door');", 'no model "door"'],
  ['const figures = [db.SPINE_DB_ID.ghost];', 'no 2D figure "ghost"'],
  ["const file = 'res/new/folder.txt';", 'no file "res/new/folder.txt"'],
  [`const skins = [\`res/ui/bar\${step}.png\`, \`res/ui/bra\${step}.png\`];`, 'no file "res/ui/bra*.png"'],
  ['export const FOR_A_LATER_FEATURE = [db.SPINE_DB_ID.ghost];', null],
];

let folder: string;
let faults: string[];
beforeAll(() => {
  // `mkdtempSync` does not create the parent folder, which may not exist yet.
  mkdirSync('.cache', { recursive: true });
  folder = mkdtempSync('.cache/uses-');
  const config = join(folder, 'tsconfig.json');
  const code = join(folder, 'code.ts');
  writeFileSync(config, JSON.stringify({ compilerOptions: { strict: true, types: [] }, files: ['code.ts'] }));
  writeFileSync(code, [...CASES.map(([line]) => line), HEAD].join('\n'));
  faults = checkUses(findUses(config, [code]), stock);
});
afterAll(() => rmSync(folder, { recursive: true }));

test.each(CASES.map(([code, fault], index) => ({ code, fault, line: index + 1 })))('$code', ({ fault, line }) => {
  const ofLine = faults.filter((each) => each.includes(`code.ts:${line}:`));
  // The whole list is compared, so a second fault on the line fails too: the unread 'hum' in SOUND
  // must not be reported beside 'buzz'.
  expect(ofLine).toEqual(fault ? [expect.stringContaining(fault)] : []);
});

test('the sounds of a talk must exist, too', () => {
  // Only the entries at 1 and 4 follow a 'sound'; 'ring' is in the stock, so 'hello' alone is
  // left.
  const uses = soundsOfTalks({ r1: { cmds: ['sound', 'ring', 'r1;你好', 'sound', 'hello'] } });
  expect(checkUses(uses, stock)).toEqual(['talk_db r1: there is no sound "hello"']);
});

test('a sound must be played by somebody: by code that puts its id together, or by a row', () => {
  const uses = [{ kind: 'sound', id: `voice_${ANY_TEXT}`, place: '' }] as const;
  // 'ring' is heard through the effect row and 'voice_1' through the pattern. 'hum' is only a key
  // of voice_db, whose rows do not count.
  const tables = { effect_db: { '106': { sound: 'ring' } }, voice_db: { hum: {} } };
  const sounds = { ...stock, sound: new Set(['ring', 'voice_1', 'hum']) };
  expect(findUnheardSounds(uses, tables, sounds)).toEqual(['nobody plays the sound hum']);
});
