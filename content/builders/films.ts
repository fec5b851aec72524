/** Builds the films of content/films, and the pictures of their backdrops and props. */
import { backdrops } from '../films/backdrops/backdrops';
import { picturesOf } from '../films/backdrops/scenery';
import { allFilms } from '../films/films';
import { thingPicture, thingRamps } from '../films/language/things';
import { filesOf } from '../films/making/produce';
import { tones } from '../kit/theme/color';
import { paint } from '../models/file/paint';
import { namesOf } from '../pipeline/namesOf';
import { Output } from '../pipeline/output';

/**
 * Gathers the drawings of all backdrops and of the props in each tone as pairs of path and
 * drawing, and paints them together. Then it turns each film into files and writes them in order.
 */
const output = new Output('films');

const drawings = [
  ...namesOf(backdrops).flatMap((name) => Object.entries(picturesOf(name))),
  ...namesOf(tones).map((tone) => [thingPicture(tone), thingRamps(tone).drawing] as const),
];
await Promise.all(drawings.map(([path, drawing]) => paint(output, path, drawing)));

// One film can produce several files, each with its own path.
for (const [name, film] of Object.entries(await allFilms())) {
  for (const [path, data] of Object.entries(filesOf(name, film))) output.write(path, data);
}
output.finish();
