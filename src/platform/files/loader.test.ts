import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createCanvas } from '@napi-rs/canvas';
import { beforeEach, expect, test, vi } from 'vitest';
import { gzip, toUtf8, unzip } from '../codecs';
import { host } from '../host/host';
import { Texture2D } from '../pictures/textures';
import { system } from '../system/node';
import { passTime, setConnection, setPageHidden } from '../testing';
import { Loader } from './loader';

system.root = mkdtempSync(join(tmpdir(), 'loader-'));
mkdirSync(join(system.root, 'res'));
const write = (name: string, content: string | Uint8Array) => writeFileSync(join(system.root, name), content);
const picture = createCanvas(40, 20).toBuffer('image/png');

let loader: Loader;
const complaints: unknown[] = [];
host.console.error = (line) => complaints.push(line);

beforeEach(() => {
  loader = new Loader();
  complaints.length = 0;
  vi.restoreAllMocks();
  setConnection(() => ({}));
});

test('a file is fetched once for everybody, and later passed on inside the call', () => {
  write('res/a.json', '{"coins":5}');
  const readFile = vi.spyOn(system, 'readFile');
  const heard: unknown[] = [];
  loader.load('res/a.json', 'json', (file) => heard.push(['first', file]));
  loader.load('res/a.json', 'json', (file) => heard.push(['second', file]));
  expect(heard).toEqual([]);
  passTime(0.1);
  expect(heard).toEqual([
    ['first', { coins: 5 }],
    ['second', { coins: 5 }],
  ]);
  loader.load('res/a.json', 'json', () => heard.push('at once'));
  expect(heard[2]).toBe('at once');
  expect(readFile).toHaveBeenCalledTimes(1);
});

test('an error in one callback does not stop the others', () => {
  write('res/b.txt', 'b');
  const onError = vi.spyOn(host, 'onError').mockReturnValue();
  const answer = vi.fn();
  loader.load('res/b.txt', 'text', () => {
    throw new Error('no');
  });
  loader.load('res/b.txt', 'text', answer);
  passTime(0.1);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(answer).toHaveBeenCalledWith('b');
});

test.each([
  { status: 0, tries: 4, failures: 4 },
  { status: 502, tries: 4, failures: 4 },
  { status: 429, tries: 4, failures: 0 },
  { status: 503, tries: 4, failures: 0 },
  { status: 404, tries: 1, failures: 0 },
  { status: 403, tries: 1, failures: 0 },
])('status $status from another server: $tries tries', ({ status, tries, failures }) => {
  const readFile = vi.spyOn(system, 'readFile').mockImplementation((_url, done) => done(status, null));
  const answer = vi.fn();
  loader.retryCount = 3;
  loader.retryDelay = 50;
  loader.load('https://far/gone.json', 'json', answer);
  passTime(1);
  expect(readFile).toHaveBeenCalledTimes(tries);
  expect(answer.mock.calls).toEqual([[null]]);
  expect(loader.failCounts).toEqual(failures > 0 ? { 'https://far/gone.json': failures } : {});
  expect(loader.isLoading).toBe(false);
  expect(complaints).toHaveLength(1);
});

test('a file of the game is requested until it arrives, and the page says that it is waiting', () => {
  write('res/patient.txt', 'here');
  const gap = vi.spyOn(system, 'readFile').mockImplementation((_url, done) => done(0, null));
  const answer = vi.fn();
  loader.retryCount = 3;
  loader.load('res/patient.txt', 'text', answer);
  passTime(2);
  expect([...system.notices]).toEqual([]);
  passTime(600);
  expect([answer.mock.calls, [...system.notices]]).toEqual([[], ['waiting']]);
  gap.mockRestore();
  passTime(2.1);
  expect([answer.mock.calls, [...system.notices], complaints]).toEqual([[['here']], [], []]);
});

test('the game waits for a busy server without a word about the network', () => {
  write('res/drawn.txt', 'drawn');
  const busy = vi.spyOn(system, 'readFile').mockImplementation((_url, done) => done(503, null));
  const answer = vi.fn();
  loader.retryDelay = 50;
  loader.load('res/drawn.txt', 'text', answer);
  passTime(300);
  expect([answer.mock.calls, [...system.notices], loader.failCounts]).toEqual([[], [], {}]);
  busy.mockRestore();
  passTime(2.1);
  expect(answer.mock.calls).toEqual([['drawn']]);
});

/** From now on it can be checked whether the connection works. */
function loadSmall() {
  write('res/small.txt', 'small');
  loader.load('res/small.txt', 'text');
  passTime(0.1);
}

test('a single file that never arrives on a working connection is lost, and nobody waits for the network', () => {
  write('res/late.txt', 'late');
  loadSmall();
  let isOffline = true;
  setConnection((url) => (isOffline || url === 'res/blocked.txt' ? { failure: 0 } : {}));
  loader.retryDelay = 50;
  const blocked = vi.fn();
  const late = vi.fn();
  loader.load('res/blocked.txt', 'text', blocked);
  loader.load('res/late.txt', 'text', late);
  passTime(60);
  expect([blocked.mock.calls, late.mock.calls, [...system.notices]]).toEqual([[], [], ['waiting']]);
  isOffline = false;
  passTime(3);
  expect([blocked.mock.calls, late.mock.calls, [...system.notices]]).toEqual([[], [['late']], []]);
  passTime(30);
  expect([blocked.mock.calls, [...system.notices], loader.failCounts]).toEqual([[[null]], [], {}]);
});

test('files that are blocked together are lost together', () => {
  loadSmall();
  setConnection((url) => (url.startsWith('res/blocked') ? { failure: 0 } : {}));
  const answer = vi.fn();
  const names = Array.from({ length: 9 }, (_, index) => `res/blocked${index}.txt`);
  loader.loadAll(names, answer);
  passTime(40);
  expect(answer.mock.calls).toEqual([[false]]);
  // Later requests do not wait this long again.
  loader.load('res/blocked0.txt', 'text', answer);
  passTime(0.1);
  expect(answer.mock.calls).toEqual([[false], [null]]);
});

test('a file whose requests hang is lost within a minute, while others arrive', () => {
  loadSmall();
  setConnection((url) => (url === 'res/hanging.txt' ? { failure: 0, delay: 15 } : {}));
  const answer = vi.fn();
  loader.load('res/hanging.txt', 'text', answer);
  passTime(35);
  expect(answer).not.toHaveBeenCalled();
  passTime(25);
  expect(answer.mock.calls).toEqual([[null]]);
});

test('no file is lost because the player looks at another app while it loads', () => {
  write('res/torn.txt', 'torn');
  loadSmall();
  let delay = 0;
  setConnection((url) => (url === 'res/torn.txt' ? { failure: 0, delay } : {}));
  const answer = vi.fn();
  loader.load('res/torn.txt', 'text', answer);
  passTime(0.1);
  delay = 25;
  passTime(1);
  setPageHidden(true);
  passTime(25);
  setPageHidden(false);
  setConnection(() => ({}));
  passTime(5);
  expect(answer.mock.calls).toEqual([['torn']]);
});

/**
 * Simulates a browser that serves this many requests in parallel, each for this many seconds, and gives up those
 * without a response after 15. With `trickles`, the response starts as soon as a request is served.
 */
function serveSlowly({ places, seconds, trickles = false }: { places: number; seconds: number[]; trickles?: boolean }) {
  const { readFile } = system;
  const queue: (() => void)[] = [];
  let served = 0;
  let begun = 0;
  const serve = () => {
    if (served === places || queue.length === 0) return;
    served += 1;
    queue.shift()?.();
  };
  vi.spyOn(system, 'readFile').mockImplementation((url, done) => {
    const begin = () => {
      if (trickles) system.clearTimeout(patience);
      const answer = system.setTimeout(() => end(() => readFile(url, done)), seconds[begun % seconds.length]! * 1000);
      begun += 1;
      giveUp = () => {
        system.clearTimeout(answer);
        end(() => done(0, null));
      };
    };
    const end = (tell: () => void) => {
      system.clearTimeout(patience);
      served -= 1;
      tell();
      serve();
    };
    let giveUp = () => {
      queue.splice(queue.indexOf(begin), 1);
      done(0, null);
    };
    const patience = system.setTimeout(() => giveUp(), 15_000);
    queue.push(begin);
    serve();
  });
}

test.each([
  { line: 'that trickles', files: 8, browser: { places: 1, seconds: [40], trickles: true } },
  { line: 'that responds late', files: 200, browser: { places: 6, seconds: [14, 2, 8, 13, 5] } },
])('on a connection $line, no file is lost because it waits for its turn', ({ files, browser }) => {
  serveSlowly(browser);
  const names = Array.from({ length: files }, (_, index) => `res/slow${index}.txt`);
  for (const name of names) write(name, name);
  const answer = vi.fn();
  loader.loadAll(names, answer);
  passTime(1200);
  expect(answer.mock.calls).toEqual([[true]]);
});

test('among many files, one whose first responses are lost still arrives', () => {
  let losses = 5;
  setConnection((url) => {
    if (url !== 'res/many0.txt' || losses === 0) return { delay: 1 };
    losses -= 1;
    return { delay: 1, failure: 0 };
  });
  const names = Array.from({ length: 800 }, (_, index) => `res/many${index}.txt`);
  for (const name of names) write(name, name);
  const answer = vi.fn();
  loader.retryDelay = 50;
  for (const name of names) loader.load(name, 'text', answer);
  passTime(120);
  expect(answer).toHaveBeenCalledTimes(names.length);
  expect(answer).not.toHaveBeenCalledWith(null);
});

test('files that wait for their next try leave room for others', () => {
  setConnection((url) => (url === 'https://far/slow.json' ? { failure: 0 } : {}));
  write('res/c.txt', 'c');
  loader.parallelLoads = 1;
  loader.retryCount = Infinity;
  loader.retryDelay = 50;
  const slow = vi.fn();
  loader.load('https://far/slow.json', 'json', slow);
  const answer = vi.fn();
  loader.load('res/c.txt', 'text', answer);
  passTime(5);
  expect(answer).toHaveBeenCalledWith('c');
  expect(slow).not.toHaveBeenCalled();
  expect(loader.failCounts['https://far/slow.json']).toBeGreaterThan(10);
  passTime(300);
  expect(slow.mock.calls).toEqual([[null]]);
});

test('broken files give null with one clear line', () => {
  write('res/table.json', '{"rows": [');
  write('res/picture.png', 'no picture');
  const answer = vi.fn();
  loader.load('res/table.json', 'json', answer);
  loader.load('res/picture.png', 'image', answer);
  passTime(0.1);
  expect(answer.mock.calls).toEqual([[null], [null]]);
  expect(complaints).toEqual([
    expect.stringContaining('res/table.json is a broken json file'),
    'res/picture.png is no picture',
  ]);
});

test('a file that unpacks later and is broken is lost like any other, and nobody waits for it', () => {
  write('res/views.txt', gzip(toUtf8('no lengths')));
  vi.spyOn(system, 'unzip').mockImplementation((bytes, _format, done) => {
    setTimeout(() => done(unzip(bytes)), 0);
  });
  vi.useFakeTimers();
  const answer = vi.fn();
  loader.load('res/views.txt', 'texts', answer);
  passTime(0.1);
  expect(() => vi.runAllTimers()).not.toThrow();
  vi.useRealTimers();
  expect(answer).toHaveBeenCalledWith(null);
  expect(complaints).toEqual([expect.stringContaining('res/views.txt is a broken texts file')]);
});

test('a missing or broken sound is silent', () => {
  write('res/broken.mp3', 'no sound');
  for (const url of ['res/broken.mp3', 'res/none.mp3']) {
    const answer = vi.fn();
    loader.load(url, 'sound', answer);
    passTime(0.1);
    const heard = vi.fn();
    answer.mock.calls[0]?.[0].open(heard);
    expect(heard).toHaveBeenCalledWith(null);
    expect(loader.getRes(url)).not.toBeNull();
  }
  vi.spyOn(system, 'readFile').mockImplementation((_url, done) => done(0, null));
  loader.load('res/later.mp3', 'sound');
  passTime(0.1);
  expect(loader.getRes('res/later.mp3')).toBeNull();
});

test('a list reports its progress and whether everything has arrived', () => {
  write('res/d.txt', 'd');
  const answer = vi.fn();
  const parts: number[] = [];
  loader.loadAll(['res/d.txt', { url: 'res/d.txt', type: 'buffer' }], answer, (part) => parts.push(part));
  loader.loadAll(['res/d.txt', 'res/missing.txt'], answer);
  loader.loadAll([], answer);
  passTime(0.1);
  expect(answer.mock.calls).toEqual([[true], [true], [false]]);
  expect(parts.at(-1)).toBe(1);
  expect(parts).toEqual(parts.toSorted((a, b) => a - b));
});

test('pictures are cut from their atlas, as large as the design wants them', () => {
  write('res/atlas.png', picture);
  write(
    'fileconfig.json',
    JSON.stringify({
      atlases: { 'res/atlas.png': { 'res/ui/a.png': [0, 0, 20, 20], 'res/ui/b.png': [20, 0, 10, 20] } },
      density: { 'res/atlas.png': 2 },
    }),
  );
  const readFile = vi.spyOn(system, 'readFile');
  loader.loadAtlasTable('fileconfig.json', () => {});
  passTime(0.1);
  expect(loader.atlases).toEqual({});
  loader.loadAll(['res/ui/a.png']);
  passTime(0.1);
  const [a, b] = ['res/ui/a.png', 'res/ui/b.png'].map((url) => loader.getRes(url, 'image'));
  expect([a?.width, a?.height, b?.width]).toEqual([10, 10, 5]);
  expect(a?.bitmap).toBe(b?.bitmap);
  expect(readFile.mock.calls.map(([url]) => url)).toEqual(['fileconfig.json', 'res/atlas.png']);
  expect(loader.atlases).toEqual({ 'res/atlas.png': ['res/ui/a.png', 'res/ui/b.png'] });

  b?.bitmap.destroy();
  expect(loader.urls.filter((url) => url.endsWith('.png'))).toEqual([]);
  expect(a?.destroyed).toBe(true);
});

test('a picture counts as used memory until its texture is destroyed', () => {
  write('res/e.png', picture);
  const before = loader.gpuMemory;
  loader.load('res/e.png', 'texture2D');
  passTime(0.1);
  const texture = loader.getRes('res/e.png', 'image');
  expect(loader.gpuMemory - before).toBeGreaterThanOrEqual(40 * 20 * 4);
  expect(loader.textures).toContain(texture?.bitmap);
  texture?.destroy();
  expect(loader.gpuMemory).toBe(before);
  expect(loader.getRes('res/e.png')).toBeNull();
  expect(Texture2D.white.destroyed).toBe(false);
});

test('versions are part of the file names, and packed files pass through `unpack`', () => {
  write('version.json', '{"res/f.sk":"1a2b"}');
  write('res/f-1a2b.sk', gzip(toUtf8('bones')));
  const unpacked: string[] = [];
  loader.unpack = (url, bytes) => {
    unpacked.push(url);
    return unzip(bytes);
  };
  loader.loadVersions('version.json', () => loader.load('res/f.sk', 'buffer'));
  passTime(0.1);
  expect(loader.getRes('res/f.sk', 'buffer')).toEqual(toUtf8('bones'));
  expect(unpacked).toEqual(['res/f.sk']);
  const done = vi.fn();
  loader.loadVersions('missing.json', done);
  passTime(0.1);
  expect(done).toHaveBeenCalledTimes(1);
});
