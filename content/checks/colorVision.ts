/** Finds pictures that a child who can't tell red from green would confuse. One boy in twelve can't. */
import {
  converter,
  differenceCiede2000,
  filterDeficiencyDeuter,
  filterDeficiencyProt,
  type Lab65,
  type Rgb,
} from 'culori';
import sharp from 'sharp';
import type { Picture } from '../art/picture';
import { planOf, render } from '../art/render';

/** As small as an icon is on a phone. */
const SIZE = 40;
/** Two colours that differ less than this look alike in a small picture. */
const ALIKE = 8;
/** What differs so much catches the eye, if it takes up at least this share of the picture: a sign, another shape. */
const STRIKING = 20;
const SHARE = 0.02;

const difference = differenceCiede2000();
const toLab = converter('lab65');
const toLight = converter('lrgb');
/** The filters work with amounts of light. */
const through = (filter: (light: Rgb) => Rgb) => (color: Rgb) =>
  toLab({ ...filter({ ...toLight(color), mode: 'rgb' }), mode: 'lrgb' });
const mostEyes = through((light) => light);
const otherEyes = [through(filterDeficiencyDeuter(1)), through(filterDeficiencyProt(1))];

/** A picture as most children see it, and as those do who can't tell red from green. */
interface Sight {
  readonly path: string;
  readonly byMost: readonly Lab65[];
  readonly byOthers: readonly (readonly Lab65[])[];
}

async function lookAt(picture: Picture): Promise<Sight> {
  const pixels = await sharp(await render(planOf(picture, true)))
    .flatten({ background: '#fff' })
    .resize(SIZE, SIZE, { fit: 'contain', background: '#fff' })
    .raw()
    .toBuffer();
  const colors = Array.from({ length: SIZE * SIZE }, (_, i): Rgb => {
    const [r = 0, g = 0, b = 0] = pixels.subarray(3 * i);
    return { mode: 'rgb', r: r / 255, g: g / 255, b: b / 255 };
  });
  return { path: picture.path, byMost: colors.map(mostEyes), byOthers: otherEyes.map((see) => colors.map(see)) };
}

const compare = (one: readonly Lab65[], other: readonly Lab65[]) => one.map((color, i) => difference(color, other[i]!));
const sum = (numbers: readonly number[]) => numbers.reduce((all, number) => all + number, 0);

/** Whether little is left of what makes them different to most children, and nothing else is striking. */
function areAlike(one: Sight, other: Sight): boolean {
  return one.byOthers.some((seen, eyes) => {
    const left = compare(seen, other.byOthers[eyes]!);
    const strongest = left.toSorted((a, b) => b - a).slice(0, SHARE * SIZE * SIZE);
    if (sum(strongest) > STRIKING * strongest.length) return false;
    const toMost = compare(one.byMost, other.byMost);
    return sum(left.map((each, i) => each * toMost[i]!)) < ALIKE * sum(toMost);
  });
}

/** The pairs that such a child would confuse. */
export async function findAlike(pictures: readonly Picture[]): Promise<string[]> {
  const sights = await Promise.all(pictures.map(lookAt));
  return sights.flatMap((one, i) =>
    sights.slice(0, i).flatMap((other) => (areAlike(one, other) ? [`${other.path} and ${one.path}`] : [])),
  );
}
