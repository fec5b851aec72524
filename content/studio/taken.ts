/** Finds the pictures that are older than their parts. */
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import type { Posture } from '../art/poses';
import { bareParts } from '../models/wardrobe/nothing';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { itemRow, type Wear } from '../models/wardrobe/wear';
import { hashOf } from '../pipeline/output';
import { drawingOf, isDrawn } from './drawn';
import { isMakeup, pieceOfFace } from './makeup';
import { SIZE } from './piece';

/** The sources of each picture. */
const LIST = 'content/taken/sources.json';
const readList = (): Record<string, string> => (existsSync(LIST) ? JSON.parse(readFileSync(LIST, 'utf8')) : {});

export const pictureOf = (wear: Wear) => `content/taken/${itemRow(wear).icon}`;

const hashes = new Map<string, string>();
function hashOfFile(path: string): string {
  if (!hashes.has(path)) hashes.set(path, hashOf(`public/${path}`));
  return hashes.get(path)!;
}
/** A hash of the parts as they were built last. */
function sourceOf(...parts: readonly Wear[]): string {
  const views = parts.flatMap((part) => part.views);
  const files = views.map((view) => hashOfFile('file' in view ? view.file : view.picture));
  return digestOf([views, files]);
}
const digestOf = (value: unknown) => createHash('sha256').update(JSON.stringify(value)).digest('hex').slice(0, 16);

/** The parts that are photographed: all except those that show nothing. */
export const photographed = wardrobe.filter((wear) => !bareParts.includes(wear));

/** What the picture of a part is made from: a drawing, or the part itself. */
function pictureSource(wear: Wear): string {
  if (isMakeup(wear)) return digestOf(pieceOfFace(wear));
  const { look } = wear;
  return look && isDrawn(look.piece) ? digestOf(drawingOf(look.piece, look.colour, SIZE)) : sourceOf(wear);
}
export function outdated(): Wear[] {
  const list = readList();
  return photographed.filter((wear) => list[wear.id] !== pictureSource(wear) || !existsSync(pictureOf(wear)));
}
export function remember(taken: readonly Wear[]): void {
  const list = { ...readList(), ...Object.fromEntries(taken.map((wear) => [wear.id, pictureSource(wear)])) };
  const kept = new Set(photographed.map(({ id }) => id));
  writeList(Object.fromEntries(Object.entries(list).filter(([key]) => key.includes('/') || kept.has(key))));
}
const writeList = (list: Record<string, string>) => writeFileSync(LIST, `${JSON.stringify(list, null, 1)}\n`);

/** The doll in several parts, or a figure from other files. The list contains these pictures by their paths. */
export interface Look {
  readonly picture: string;
  readonly parts?: readonly string[];
  readonly files?: readonly string[];
  readonly posture?: Posture;
}
function lookSource({ parts = [], files, posture }: Look) {
  if (files) return digestOf(files.map(hashOfFile));
  const source = sourceOf(...wardrobe.filter(({ id }) => parts.includes(id)));
  return posture ? digestOf([source, posture]) : source;
}
export function isOutdated(look: Look): boolean {
  return readList()[look.picture] !== lookSource(look) || !existsSync(look.picture);
}
export const rememberLook = (look: Look) => writeList({ ...readList(), [look.picture]: lookSource(look) });
