/**
 * `npm run figures -- FILE WORD ...` makes stills of 2D figures from their current sources, in `shots/FILE.png`.
 *
 * Words are the ids of figures (by default all puppets; `samples` or `sample3` for the kit's own), and what to show:
 * `motions` for one still of each motion, `moods` for each face, or names of motions for eight stills of each.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { clamp } from '../../models/shape/numbers';
import { moods } from '../../people/moods';
import { bake } from '../../people/motions/bake';
import { person } from '../../people/person';
import { samples } from '../../people/samples';
import { namesOf } from '../../pipeline/namesOf';
import { allSkeletons, isPuppet } from '../../skeletons/all';
import type { Puppet, PuppetParts } from '../../skeletons/puppet';
import { packPuppet } from '../../skeletons/sheet';
import { openStudioPage } from '../openPage';
import type { Still } from './page';

const WIDTH = 1960;
/** A still is this many times as high as it is wide. */
const STILL_SHAPE = 1.55;
const STILLS_OF_A_MOTION = 8;
const MOST_COLUMNS = 10;

const [name = 'figures', ...words] = process.argv.slice(2);
const cast = new Map<string, Puppet>();
for (const { id, source } of await allSkeletons()) if (isPuppet(source)) cast.set(id, source);
const sampled = new Map(samples.map((recipe, index) => [`sample${index}`, person(recipe)]));
const puppets = new Map([...cast, ...sampled]);
const named = words.includes('samples') ? [...sampled.keys()] : words.filter((word) => puppets.has(word));

function partsOf(id: string): PuppetParts {
  const parts = puppets.get(id)!.make();
  if (!words.includes('moods')) return parts;
  const faces = namesOf(moods).map((mood) => bake(mood, { seconds: 1, mood }));
  return { ...parts, animations: faces };
}

function momentsOf({ animations }: PuppetParts): { animation: string; phase: number }[] {
  const names = animations.map((animation) => animation.name);
  if (words.includes('motions') || words.includes('moods')) {
    return names.map((animation) => ({ animation, phase: 0.42 }));
  }
  const chosen = words.filter((word) => names.includes(word));
  if (chosen.length === 0) return [{ animation: names[0]!, phase: 0 }];
  return chosen.flatMap((animation) =>
    Array.from({ length: STILLS_OF_A_MOTION }, (_, index) => ({ animation, phase: index / STILLS_OF_A_MOTION })),
  );
}

const figures = new Map((named.length > 0 ? named : [...cast.keys()]).map((id) => [id, partsOf(id)]));
const moments = [...figures].flatMap(([id, parts]) => momentsOf(parts).map((moment) => ({ id, ...moment })));
/** Whether motions are shown moment by moment, one motion in each row. */
const isFilm = moments.some(({ phase }) => phase === 1 / STILLS_OF_A_MOTION);
const columns = isFilm ? STILLS_OF_A_MOTION : clamp(Math.ceil(moments.length / 2), 4, MOST_COLUMNS);
const width = Math.floor(WIDTH / columns);
const stills = moments.map(({ id, animation, phase }): Still => {
  const caption = moments.length === figures.size ? id : animation;
  return { file: `${id}.sk`, animation, phase, caption };
});

const viewport = { width, height: Math.round(width * STILL_SHAPE) };
const { folder, saveSheet, leave } = await openStudioPage('content/studio/skeletons', viewport);
try {
  for (const [id, parts] of figures) {
    const { file, sheet } = await packPuppet(parts, `${id}.webp`);
    writeFileSync(join(folder, `${id}.sk`), JSON.stringify(file));
    writeFileSync(join(folder, `${id}.webp`), sheet);
  }
  await saveSheet(name, stills, columns);
} finally {
  await leave();
}
