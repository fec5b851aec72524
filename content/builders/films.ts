/** Builds the films of content/films, and the pictures of their backdrops and props. */
import { type BackdropName, backdrops } from '../films/backdrops/backdrops';
import { picturesOf } from '../films/backdrops/scenery';
import { allFilms } from '../films/films';
import { thingPicture, thingRamps } from '../films/language/things';
import { filesOf } from '../films/making/produce';
import { type ToneName, tones } from '../kit/theme/color';
import { paint } from '../models/file/paint';
import { Output } from '../pipeline/output';

const output = new Output('films');

const drawings = [
  ...(Object.keys(backdrops) as BackdropName[]).flatMap((name) => Object.entries(picturesOf(name))),
  ...(Object.keys(tones) as ToneName[]).map((tone) => [thingPicture(tone), thingRamps(tone).drawing] as const),
];
await Promise.all(drawings.map(([path, drawing]) => paint(output, path, drawing)));

for (const [name, film] of Object.entries(await allFilms())) {
  for (const [path, data] of Object.entries(filesOf(name, film))) output.write(path, data);
}
output.finish();
