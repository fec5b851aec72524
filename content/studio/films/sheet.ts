/**
 * `npm run film -- NAME ...` makes a sheet of stills of each film, in `shots/film-NAME.png`, with two stills of every
 * shot. A green square marks the finger. Below each still are its draw calls and triangles, in brackets. `backdrops`,
 * `things`, `poses`, `moves` and `magic` show everything that the language contains, and the words `tall` and `wide`
 * choose another shape of screen. `360-400` among the words shows every frame between these two.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { WATCH_DRAWING } from '../../../tools/shot/drawing';
import { allFilms } from '../../films/films';
import type { Film } from '../../films/language/film';
import { filesOf } from '../../films/making/produce';
import { Schedule } from '../../films/making/Schedule';
import { samples } from '../../films/samples';
import { mix } from '../../models/shape/numbers';
import { runBuilders } from '../../pipeline/runBuilders';
import { openStudioPage, SHAPES, spanIn } from '../openPage';
import type { Reel, Still } from './page';

const COLUMNS = 8;
const STILL_WIDTH = 250;

/** Two stills of each shot, or every frame of a span. */
function stillsOf(film: Film, span: ReturnType<typeof spanIn>): Still[] {
  return new Schedule(film).shots.flatMap(({ from, cut, move }) => {
    const frames = span
      ? Array.from({ length: cut - from }, (_, index) => from + index).filter((at) => at >= span[0] && at <= span[1])
      : [0.25, 0.85].map((share) => Math.round(mix(from, cut, share)));
    return frames.map((frame) => {
      const stop = film.cues.stops.find(({ window: [start, end] }) => frame >= start && frame <= end);
      return { frame, caption: `${frame} ${move}${stop ? ', waits' : ''}`, finger: stop?.finger };
    });
  });
}

/** Samples are not part of the game's content, so their files go into the folder of the page. */
function sampleReels(name: string, folder: string): Reel[] {
  return (samples[name] ?? []).map(({ film, stills }, index) => {
    for (const [path, data] of Object.entries(filesOf(`${name}${index}`, film))) {
      mkdirSync(dirname(join(folder, path)), { recursive: true });
      writeFileSync(join(folder, path), data);
    }
    return { name: `${name}${index}`, figures: film.cues.figures, stills };
  });
}

const words = process.argv.slice(2);
const films = await allFilms();
const shape = words.find((word) => word in SHAPES);
const span = spanIn(words);
const names = words.filter((word) => word !== shape && word !== span?.join('-'));
const known = [...Object.keys(films), ...Object.keys(samples)];
if (names.length === 0 || names.some((name) => !known.includes(name))) {
  throw new Error(`Choose from: ${known.join(' ')}`);
}

await runBuilders(['films']);
const viewport = { width: STILL_WIDTH, height: Math.round(STILL_WIDTH * SHAPES[shape ?? 'usual']!) };
const { page, folder, saveSheet, leave } = await openStudioPage('content/studio/films', viewport);
try {
  await page.evaluate(WATCH_DRAWING);
  for (const name of names) {
    const film = films[name];
    const reels = film
      ? [{ name, figures: film.cues.figures, stills: stillsOf(film, span) }]
      : sampleReels(name, folder);
    await saveSheet(['film', name, shape, span?.join('-')].filter(Boolean).join('-'), reels, COLUMNS);
  }
} finally {
  await leave();
}
