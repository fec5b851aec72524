/**
 * Checks sounds without listening: `npx tsx content/audio/checks/look.ts zlvsd fx_` prints the traits of all sounds
 * whose ids start like this, and draws them into shots/audio.png. Time runs to the right, pitch upwards; bright is
 * loud.
 */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { effects, music, voices } from '../catalogue';
import { render } from '../render';
import { RATE, type Sound } from '../sound/sound';
import { spectrum } from './spectrum';
import { traitsOf } from './traits';

const COLUMNS = 8;
const WIDTH = 190;
const HEIGHT = 150;
const GAP = 6;
const WINDOW = 2048;
const LOWEST = 60;
const HIGHEST = 12_000;
const DARKEST = -70;

/** Loudness from 0 to 1 of each pixel, row by row from the top. */
function draw(sound: Sound, seconds: number): number[] {
  const columns = Array.from({ length: WIDTH }, (_, x) =>
    spectrum(sound, Math.round((x / WIDTH) * seconds * RATE - WINDOW / 2), WINDOW),
  );
  const top = Math.max(1e-9, ...columns.map((column) => Math.max(...column)));
  const binAt = (y: number) => (LOWEST * (HIGHEST / LOWEST) ** (1 - y / HEIGHT) * WINDOW) / RATE;
  return Array.from({ length: WIDTH * HEIGHT }, (_, i) => {
    const y = Math.floor(i / WIDTH);
    const low = Math.floor(binAt(y + 1));
    const power = Math.max(...columns[i % WIDTH]!.subarray(low, Math.max(low + 1, binAt(y))));
    return Math.max(0, 1 - (10 * Math.log10(power / top + 1e-12)) / DARKEST);
  });
}

const beginnings = process.argv.slice(2);
const ids = Object.keys({ ...music, ...effects, ...voices }).filter((id) => beginnings.some((b) => id.startsWith(b)));
const sounds = ids.map(render);
console.table(
  Object.fromEntries(
    sounds.map((sound, i) => {
      const traits = Object.entries(traitsOf(sound, RATE)).map(([name, value]) => [name, Number(value.toFixed(2))]);
      return [ids[i], Object.fromEntries(traits)];
    }),
  ),
);

const seconds = Math.max(...sounds.map((sound) => sound.length)) / RATE;
const tiles = sounds.map((sound, i) => ({
  input: Buffer.from(draw(sound, seconds).flatMap((light) => [255 * light ** 1.4, 235 * light, 60 + 170 * light])),
  raw: { width: WIDTH, height: HEIGHT, channels: 3 as const },
  left: (i % COLUMNS) * (WIDTH + GAP),
  top: Math.floor(i / COLUMNS) * (HEIGHT + GAP),
}));
mkdirSync('shots', { recursive: true });
await sharp({
  create: {
    width: COLUMNS * (WIDTH + GAP),
    height: Math.ceil(ids.length / COLUMNS) * (HEIGHT + GAP),
    channels: 3,
    background: 'white',
  },
})
  .composite(tiles)
  .toFile('shots/audio.png');
