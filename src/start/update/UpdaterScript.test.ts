/*
 * Runs the real UpdaterScript against a simulated native shell and server. Each test gets a fresh
 * `world`, changes it through addPatch or directly, and then calls start, which signs the list as
 * it stands and collects the notices. Changes to the list or the signing must therefore come
 * before start. Results are read from the shell, the storage and the static fields of
 * UpdaterScript.
 */
import { generateKeyPairSync, sign } from 'node:crypto';
import { zipSync } from 'fflate';
import { beforeEach, expect, test, vi } from 'vitest';
import { Logger } from '../../core/Logger';
import { Timer } from '../../core/Timer';
import { sha256, storage, toUtf8 } from '../../platform';
import { setServer, startInShell, step } from '../../platform/testing';
import type { Patch, PatchInfo } from './patches';
import { UpdaterScript } from './UpdaterScript';

const FOLDER = 'https://patches.example/games/fairy/web/';
/**
 * 2048 bits make a modulus of 256 bytes, the shortest that isSigned accepts.
 */
const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
const packed: PatchInfo = {
  VERSION: '1.0',
  P_ID: '2',
  CHANNEL: 'web',
  APP: 'fairy',
  HOST: 'patches.example',
  PATCH_PATH: 'games',
  PATCH_INFO_FILENAME: 'list.json',
  PUBLIC_KEY: publicKey.export({ format: 'jwk' }).n,
};

/** Two pairs of a key and a value after a header. */
const table = new Uint8Array(
  new Uint32Array([0xffeeddcc, 1, 0x00ffffff, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0xab, 0xcd, 1, 2]).buffer,
);
/**
 * The installer skips everything under update/ when it writes files, so only res/a.txt may appear
 * in `shell.updated`.
 */
const makeZip = (text: string) =>
  zipSync({ 'res/a.txt': toUtf8(text), 'update/filetable.bin': table, 'update/notes.txt': toUtf8('') });

type Shell = ReturnType<typeof startInShell>;
interface World {
  readonly shell: Shell;
  /** What the server says about its patches. */
  readonly patches: Patch[];
  readonly isSigned: boolean;
  readonly isOnline: boolean;
}
let world: World;

/**
 * The hash is taken from the file given here, so replacing the file on the server afterwards
 * causes a mismatch.
 */
function addPatch(pid: number | string, file: Uint8Array = makeZip(`${pid}`), version?: string) {
  world.shell.server[`${FOLDER}${pid}.zip`] = file;
  world.patches.push({ pid, version, sha256: sha256(file) });
}
/** Starts the game and returns the messages of the updater. */
function start() {
  const said: string[] = [];
  const list = toUtf8(
    JSON.stringify({ ...packed, VERSION: '0.8', P_ID: world.patches.at(-1)?.pid ?? 2, PATCH_LIST: world.patches }),
  );
  // Signing other bytes with the right key gives a well-formed signature that does not fit the
  // list.
  const signature = sign('sha256', world.isSigned ? list : toUtf8('other'), privateKey).toString('base64');
  setServer(({ url }) => {
    if (!world.isOnline) return null;
    if (url === `${FOLDER}list.json`) return { status: 200, bytes: list };
    if (url === `${FOLDER}list.json.sig`) return { status: 200, bytes: toUtf8(signature) };
    return null;
  });
  new UpdaterScript((notice) => said.push(notice)).startUpdate();
  step(1);
  return said;
}

beforeEach(() => {
  // The updater leaves these keys in storage, so without this a test would start from the patches
  // of the one before.
  for (const key of ['PATCH_PID', 'PACKAGE_VERSION', 'GAME_VERSION']) storage.removeItem(key);
  world = {
    shell: startInShell({ 'patch_info.json': JSON.stringify(packed) }),
    patches: [],
    isSigned: true,
    isOnline: true,
  };
  Timer.initTime();
});

// All three patches write res/a.txt, so the text of the last one remains. A restart replaces
// ENTER_NEXT_SCENE in the first run; the second run finds 4 stored, sees nothing newer and enters
// the game.
test('newer patches are installed one after the other, then the game restarts', () => {
  addPatch(2);
  addPatch(3);
  addPatch(4, makeZip('four'), '1.4');
  expect(start()).toEqual(['GET_VERSION', 'DOWNLOAD_SUCCESS']);
  const { shell } = world;
  expect(shell.updated).toEqual({ '/res/a.txt': toUtf8('four') });
  expect([shell.table, shell.restarts]).toEqual(['ab cd\n1 2\n', 1]);
  expect([storage.getItem('PATCH_PID'), UpdaterScript.GAME_VERSION]).toEqual(['4', '1.4']);

  expect(start()).toEqual(['GET_VERSION', 'ENTER_NEXT_SCENE']);
  expect(shell.restarts).toBe(1);
});

// Each change is made after patch 3 is listed and before the start. The id "3/../4" would count as
// 3, which is newer than 2, but findNewer accepts digits only.
test.each<[string, () => void, Uint8Array?]>([
  ['a list that somebody else has signed', () => Object.assign(world, { isSigned: false })],
  ['a server that does not answer', () => Object.assign(world, { isOnline: false })],
  ['a file that is not the one on the list', () => Object.assign(world.shell.server, { [`${FOLDER}3.zip`]: table })],
  ['a device that is full', () => Object.assign(world.shell.appCache, { write: () => false })],
  ['a patch number that is a path', () => world.patches.splice(0, 1) && addPatch('3/../4')],
  ['a file that is not an archive', () => {}, toUtf8('zip')],
  ['an archive without its table', () => {}, zipSync({ 'res/a.txt': toUtf8('3') })],
])('the game starts as it was after %s', (_, spoil, file) => {
  addPatch(3, file);
  spoil();
  expect(start().at(-1)).toBe('ENTER_NEXT_SCENE');
  expect([world.shell.table, world.shell.restarts, storage.getItem('PATCH_PID')]).toEqual(['', 0, '2']);
});

test('on a device that cannot store anything the game starts and installs nothing', () => {
  const write = vi.spyOn(storage, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  vi.spyOn(Logger, 'catchError').mockImplementation(() => {});
  addPatch(3);
  expect(start().at(-1)).toBe('ENTER_NEXT_SCENE');
  expect([world.shell.table, world.shell.restarts]).toEqual(['', 0]);
  // The tests below write to storage themselves and need the real method back.
  write.mockRestore();
});

// The package sets the local patch to 2, which is above the server's 1. The updater then empties
// the stored 0.9, so the version falls back to the package's 1.0 and not to the server's 0.8.
test('a server that is older than the package changes nothing', () => {
  addPatch(1, undefined, '0.8');
  storage.setItem('GAME_VERSION', '0.9');
  expect(start()).toEqual(['GET_VERSION', 'ENTER_NEXT_SCENE']);
  expect([UpdaterScript.GAME_VERSION, UpdaterScript.VERSION_DATA?.P_ID]).toEqual(['1.0', '2']);
});

// The stored "1_web" differs from the package's "2_web", so patch 9 is replaced by 2. Otherwise 9
// would exceed the server's 2 and stay in storage.
test('a new package over an old one counts from its own patches', () => {
  storage.setItem('PACKAGE_VERSION', '1_web');
  storage.setItem('PATCH_PID', '9');
  storage.setItem('GAME_VERSION', '0.9');
  addPatch(2);
  start();
  expect([storage.getItem('PATCH_PID'), storage.getItem('GAME_VERSION')]).toEqual(['2', '1.0']);
});
