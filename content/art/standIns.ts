/**
 * Pictures by rule for all that a table, a view or the code names and nobody drew. What the thing is called chooses the
 * drawing and its colour, else its path does: the same path always looks the same.
 */

import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { type Tone, tones } from '../kit/theme/color';
import { catalogue } from './catalogue';
import { drawn, type Toned } from './items/drawn';
import { dress, skirtNames } from './items/dress';
import { stickerFilter } from './items/sticker';
import { drawingOf, toneOf } from './items/words';
import { bow, flower, heart, star, star4 } from './motifs';
import { type NamedPicture, namedPictures } from './named';
import type { Picture } from './picture';
import { cloud, lightSpots, sparkles } from './scenes/nature';
import { at, box, down, group } from './svg';
import { densityOfFolder } from './weight';

/** Textures of 3D models are made with the models. */
const isForStage = (path: string) => densityOfFolder(path) > 1 || /^res\/[^/]+$/.test(path);

/** The pictures that get a stand-in. */
export async function undrawnPictures(): Promise<NamedPicture[]> {
  const named = [...(await namedPictures()).values()];
  return named.filter(({ path }) => isForStage(path) && !catalogue.has(path));
}

export async function standIns(): Promise<Picture[]> {
  return (await undrawnPictures()).map(standIn);
}

function standIn(picture: NamedPicture): Picture {
  const { path } = picture;
  const seed = hash(path);
  const isBackground = path.endsWith('.jpg');
  const { width, height } = isBackground ? BACKGROUND : { width: picture.width || 96, height: picture.height || 96 };
  const draw = () => (isBackground ? backdrop(seed) : item(picture, seed, width, height));
  return { path, width, height, draw };
}

const { pink, lilac, gold, mint, sky, rose, peach } = tones;
const colours: readonly Tone[] = [pink, lilac, gold, mint, sky, rose, peach];

/** The drawings for each part type, by its number. Brows, cheeks and lips keep to the colours of skin. */
const parts: readonly (readonly Toned[])[] = [
  [drawn.brow],
  [drawn.lash],
  [drawn.palette],
  [drawn.eye],
  [drawn.compact],
  [drawn.lips, drawn.lipstick],
  [drawn.star, drawn.heart, drawn.flower],
  [drawn.earring],
  [drawn.hair, drawn.tails],
  [drawn.crown, (tone) => bow(0, 0, 98, tone), drawn.flower],
  [drawn.necklace],
  [drawn.glove],
  skirtNames.map(dress),
  [drawn.wings],
  [drawn.shoe],
  [drawn.wand, drawn.bag, drawn.flower],
];
const skinColoured: readonly number[] = [PART_TYPE.eyebrows, PART_TYPE.blush, PART_TYPE.lips];

const things: readonly Toned[] = [drawn.gift, drawn.mystery, drawn.bag, drawn.star, drawn.heart, drawn.flower];

/** A small thing in a corner tells those apart that have the same drawing. */
const charms: readonly ((tone: Tone) => string)[] = [
  () => '',
  (tone) => star(34, 33, 32, { fill: tone.main }),
  (tone) => heart(34, 34, 30, { fill: tone.main }),
  (tone) => flower(33, 33, 36, 0, tone),
  (tone) => bow(33, 34, 38, tone),
  () => star4(-34, -32, 30, gold.main) + star4(36, 32, 20, gold.main),
];

function item({ words = '', partType }: NamedPicture, seed: number, width: number, height: number): string {
  const choices = partType === undefined ? undefined : parts[partType];
  const palette = partType !== undefined && skinColoured.includes(partType) ? [rose, pink, peach, lilac] : colours;
  const main = toneOf(words) ?? pick(palette, seed, 1);
  const others = colours.filter((tone) => tone !== main);
  const accent = pick(others, seed, 11);
  const drawing = choices ? pick(choices, seed, 101) : (drawingOf(words) ?? pick(things, seed, 101));
  const size = Math.min(width, height);
  return at(
    width / 2,
    height / 2,
    size / 128,
    0,
    group({ filter: stickerFilter() }, at(0, 0, 0.94, 0, drawing(main, accent)), pick(charms, seed, 1009)(accent)),
  );
}

const BACKGROUND = { width: 768, height: 1252 };

function backdrop(seed: number): string {
  const { width, height } = BACKGROUND;
  const first = pick(colours, seed, 1);
  const second = pick(colours, seed, 13);
  return [
    box(0, 0, width, height, 0, { fill: down(first.light, '#f4e6ff', second.light) }),
    lightSpots(seed + 1, 16, width, height),
    cloud(100, 1130, 190, 0.8),
    cloud(400, 1180, 230, 0.8),
    cloud(710, 1120, 200, 0.8),
    sparkles(seed + 2, 40, width, height),
  ].join('');
}

const pick = <Value>(list: readonly Value[], seed: number, salt: number): Value =>
  list[Math.floor(seed / salt) % list.length]!;

function hash(text: string): number {
  let value = 2166136261;
  for (const sign of text) value = Math.imul(value ^ sign.charCodeAt(0), 16777619);
  return (value ^ (value >>> 13)) >>> 0;
}
