/**
 * `npm run ceremony -- FROM TO [POWER]` makes a sheet of stills of the ceremony in which character TO replaces FROM, in
 * `shots/ceremony-FROM-TO.png`. `new` instead of FROM shows a first contract, and the words `fire`, `water`, `tall` and
 * `wide` choose a power and another shape of screen. `lock 14` shows how character 14 is locked away, `unlock 2` how
 * her second lock opens, and `deerComes` and `deerLeaves` the two scenes of the deer. `12-13.5` among the words shows
 * every second frame between these seconds. Below each still are its draw calls and triangles, in brackets.
 */
import { POWER } from '../../../src/contracts/shared';
import { WATCH_DRAWING } from '../../../tools/shot/drawing';
import { runBuilders } from '../../pipeline/runBuilders';
import { openStudioPage, SHAPES, spanIn } from '../openPage';
import type { Ceremony, Kind } from './page';

const COLUMNS = 9;
const STILL_WIDTH = 216;
const FPS = 30;
/** The frames between two stills of a whole ceremony, and of a few seconds. */
const STEP = 23;
const CLOSE_STEP = 2;

const words = process.argv.slice(2);
const KINDS: readonly Kind[] = ['lock', 'unlock', 'deerComes', 'deerLeaves'];
const kind = KINDS.find((each) => words.includes(each)) ?? 'contract';
const numbers = words.filter((word) => /^(new|\d+)$/.test(word));
const [from = 'new', to = '1'] = kind === 'contract' ? numbers : ['new', ...numbers];
const shape = words.find((word) => word in SHAPES) ?? 'usual';
const power = words.find((word): word is keyof typeof POWER => word in POWER);
const seconds = spanIn(words);
const ceremony: Ceremony = {
  kind,
  from: from === 'new' ? null : Number(from),
  to: Number(to),
  power: power && POWER[power],
  step: seconds ? CLOSE_STEP : STEP,
  frames: seconds ? [seconds[0] * FPS, seconds[1] * FPS] : [STEP, STEP * (from === 'new' ? 36 : 45)],
};

await runBuilders(['clothes', 'doll', 'effects', 'hair', 'rooms', 'tables']);
const viewport = { width: STILL_WIDTH, height: Math.round(STILL_WIDTH * SHAPES[shape]!) };
const { page, saveSheet, leave } = await openStudioPage('content/studio/ceremonies', viewport);
try {
  await page.evaluate(WATCH_DRAWING);
  const name = [kind === 'contract' ? `ceremony-${from}` : kind, to, power, shape, seconds?.join('-')]
    .filter(Boolean)
    .join('-');
  await saveSheet(name, ceremony, COLUMNS);
} finally {
  await leave();
}
