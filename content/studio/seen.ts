/** What is seen in a picture that is taken: the picture is too old when any of it has changed. */
import { readFileSync } from 'node:fs';
import sharp from 'sharp';
import { unpack } from '../../src/platform/files3d/unpack';
import type { ModelFile } from '../../src/platform/files3d/write';
import { CARTOON_FRAGMENT } from '../../src/render/materials/cartoonShader';
import { clipFile } from '../models/clips/clips';
import { LIGHT } from '../models/light';
import { materialInfos, views } from '../models/wardrobe/wardrobe';
import type { View, Wear } from '../models/wardrobe/wear';
import { remembering } from '../pipeline/lazily';
import { hashOfData } from '../pipeline/output';
import { BARE_SKIN, IDLE, wornWith } from './her';

export interface Seen {
  /** Paths in public/. The pictures on a model need not be listed. */
  readonly files: readonly string[];
  /** Other files that the studio needs, though nobody sees them. */
  readonly hidden?: readonly string[];
  /** The materials, or a drawing. */
  readonly look?: unknown;
}

export const fileOf = (view: View) => ('file' in view ? view.file : view.picture);

/** Parts by themselves, as she holds them. */
export function seenAlone(...parts: readonly Wear[]): Seen {
  const ownViews = parts.flatMap((part) => part.views);
  const clips = parts.flatMap(({ more }) => more.idleAnim ?? []);
  return { files: [...ownViews.map(fileOf), ...clips.map(clipFile)], look: ownViews };
}
/** The doll in these parts, with her skin, her face and its moods. */
export function seenOnHer(parts: readonly string[], clips: readonly string[] = []): Seen {
  const worn = wornWith(parts);
  const own = seenAlone(...worn);
  const body = ['body', 'face'].map((id) => fileOf(views.get(id)!));
  const skins = [BARE_SKIN, ...worn.flatMap(({ more }) => more.bodyTextures?.[0] ?? [])];
  const moves = [IDLE, 'face_doll-joy', 'face_doll-laugh', 'face_doll-amazed', ...clips].map(clipFile);
  return {
    files: [...body, ...skins, ...moves, ...own.files],
    look: [materialInfos.body, materialInfos.face, own.look],
  };
}

/** The pictures on a model. */
export const picturesOn = remembering((path: string): readonly string[] => {
  if (!path.endsWith('.lh')) return [];
  const { materials = [] } = unpack(readFileSync(`public/${path}`)) as ModelFile;
  return [...new Set(materials.flatMap((material) => (typeof material === 'object' && material.texture) || []))];
});
export const withPictures = (files: readonly string[]) => [
  ...new Set(files.flatMap((path) => [path, ...picturesOn(path)])),
];

const PICTURE = /\.(png|webp)$/;
/** Of a picture only the pixels count, because another system packs the same ones into other bytes. */
const hashOfFile = remembering(async (path: string) => {
  const file = readFileSync(`public/${path}`);
  return hashOfData(PICTURE.test(path) ? await sharp(file).ensureAlpha().raw().toBuffer() : file);
});
/** Numbers count by their first decimals, because the last ones change with the way in which they are calculated. */
const rounded = (text: string) =>
  text.replace(/-?\d+\.\d{7,}(e-\d+)?/g, (number) => `${Number((+number).toFixed(6)) + 0}`);
const digestOf = (value: unknown) => hashOfData(rounded(JSON.stringify(value))).slice(0, 16);
/** The direction of the light, and what it does to a surface. */
const light = digestOf([LIGHT, CARTOON_FRAGMENT.replace(/\/\/.*|\s+/g, '')]);

/** A hash of all that is seen, and of whatever else decides how the picture looks. */
export async function hashOfSeen(seen: Seen, more: unknown): Promise<string> {
  const files = await Promise.all(withPictures(seen.files).map(hashOfFile));
  return digestOf([seen.look, more, files.length > 0 && light, files]);
}
