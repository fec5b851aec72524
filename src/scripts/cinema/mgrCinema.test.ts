/*
 * Checks how script rows become steps of clips, and which steps can be reached or skipped from a
 * given one. `script` splits its rows at the bars and passes them to `read`, which serves them as
 * the file of the id `a` and returns what the loader hands back. The tests share that id, one
 * anchor and one default speed.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Logger } from '../../core/Logger';
import { Easing } from '../../core/motion/Easing';
import { db } from '../../data/tables/db';
import { passTime, setFiles } from '../../platform/testing';
import type { CinemaData } from './clips';
import { cinemaFile } from './constants';
import { mgrCinema } from './mgrCinema';
import { listSteps } from './steps';

const warn = vi.spyOn(Logger, 'warn').mockImplementation(() => {});
vi.spyOn(Logger, 'error').mockImplementation(() => {});

function read(file: unknown) {
  setFiles({ [cinemaFile('a')]: file });
  // The id is the same each time, so without this the cached script of an earlier call could come
  // back.
  mgrCinema.releaseCinemaDataCache('a');
  const loaded = vi.fn<(cinema: CinemaData | null) => void>();
  mgrCinema.loadCinemaData('a', loaded);
  passTime(0.1);
  return loaded.mock.calls[0]![0];
}
/** Reads rows whose texts are separated by bars. */
const script = (...rows: string[]) => read(rows.map((row) => row.split('|')))!;

beforeEach(() => {
  db.setAllDbs({
    cinema_anchor_db: { a1: { key: 'a1', x: 100, y: 200 } },
    cinema_module_config_db: { 1: { id: 1, defaultTalkSpeed: 300 } },
  });
  // `onload` is not called here, and until the loaders are registered, each command counts as
  // unknown.
  mgrCinema.registerClipDataLoaders();
  warn.mockClear();
});

test('rows that cannot be read are left out, and the others keep their order', () => {
  const { steps } = script('3||endTalk', '0|0|talk', 'x|0|talk', '0|1.5s|playSound|s1', '1||nosuch', '2||toString');
  // The rejected rows leave gaps at 1 and 2; `toString` is refused because inherited names are no
  // commands. The keys are sorted although the row for step 3 came first.
  expect(Object.keys(steps)).toEqual(['0', '3']);
  expect(steps[0]!.clips).toMatchObject([{ cmd: 'talk' }, { beginTime: 1.5, clipData: { soundId: 's1' } }]);
  expect(warn.mock.calls[0]![0]).toContain('cinemaId:[a] index:[2] v:[x,0,talk]');
  expect(warn.mock.calls[1]![0]).toContain('step:[1] cmd:[nosuch]');
});

// In the first case the unreadable duration becomes 0, and anchor x 100 plus 10 gives 110, while
// the missing y offset leaves 200.
test.each([
  ['moveRes|n|x|a1,10|backOut,2', { duration: 0, targetPos: { x: 110, y: 200 }, ease: Easing.backOut }],
  ['moveRes|n|2|a1,0,-5|wobbly', { duration: 2, targetPos: { x: 100, y: 195 }, ease: undefined }],
  ['moveRes|n|2|,10,10', { targetPos: null }],
  ['scaleRes|n', { targetScaleX: 1, targetScaleY: 1 }],
  ['scaleRes|n|0|2,x', { targetScaleX: 2, targetScaleY: 2 }],
  ['scaleRes|n|0|x,3', { targetScaleX: 1, targetScaleY: 3 }],
  ['colorRes|n|0|#ff0033', { targetColor: { x: 1, y: 0, z: 0.2, w: 1 } }],
  ['colorRes|n|0|fff', { targetColor: null }],
  ['loadRes|n|2|a,b,TRUE', { resType: 2, resId1: 'a', resId2: 'b', loop: true, order: Number.NaN }],
  ['talk|n| x |0|||True', { content: ' x ', speed: 300, style: 0, bFlipDialog: true }],
  ['menuJump|["a"|["4",7]', { texts: [], jumpSteps: [4, 7] }],
  ['sendMsg|HELLO|null', { cmd: 'HELLO', cmdData: {} }],
  ['playSpineLoop|s|m|a1|0', { scale: 1 }],
])('%s is read', (row, clipData) => {
  expect(script(`0|0|${row}`).steps[0]!.clips[0]!.clipData).toMatchObject(clipData);
});

test.each([[{ rows: [] }], [[['0', '0', 'loadActor', 'a', '我']]]])('%j is no script', (file) => {
  expect(read(file)).toBeNull();
});

test.each([
  [1, [1, 2, 3]],
  [3, [3]],
  [4, [4]],
  [6, [6, 10, 11]],
])('a skip from step %i passes %j', (from, passed) => {
  // From 6 the walk jumps to 10 instead of 7, and ends when 11 leads back to 6. It stops at 3
  // because of `sendMsg`, and after 4 because there is no step 5.
  const rows = ['1||endTalk', '2||endTalk', '3||sendMsg', '4||endTalk', '6||setNextStep|10', '7||endTalk'];
  const cinema = script(...rows, '10||endTalk', '11||setNextStep|6');
  expect(mgrCinema.analyzeSkipSteps(cinema, from)).toEqual(passed);
});

test('a choice leads to its answers, and not to the step after it', () => {
  const cinema = script('0||menuJump|["a","b"]|[8,5]', '1||endTalk', '5||endTalk', '6||endTalk', '8||endTalk');
  const reached = mgrCinema.analyzeUsedStepDatas(cinema, 0);
  // Turns the step objects back into numbers: 5 goes on to 6, while 8 ends at a gap.
  expect(reached.map((step) => cinema.steps.indexOf(step))).toEqual([0, 5, 6, 8]);
  expect(listSteps(cinema)).toEqual([0, 5, 8, 1, 6]);
});
