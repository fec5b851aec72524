/** Puts the pictures of many panels on one sheet, each with its name and its weight. */
import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { describe, type Weight } from './Weight';

export interface Shot {
  readonly panel: string;
  /** The file of its picture. */
  readonly path: string;
  readonly weight: Weight;
  /** The panel closed by itself before the picture was taken, or never opened. */
  readonly isGone: boolean;
  /** Texts that are hard to read. */
  readonly faintTexts: readonly string[];
  readonly errors: readonly string[];
}

/** The width of one picture on the sheet, and the space around it, in pixels. */
const PICTURE_WIDTH = 340;
const GAP = 12;
/** How many times more columns than rows a sheet has. Pictures are upright, so this makes it about square. */
const COLUMNS_PER_ROW = 2;

const STYLE = `
  body { margin: 0; padding: ${GAP}px; display: flex; flex-wrap: wrap; gap: ${GAP}px; background: #3b3148; }
  figure { margin: 0; width: ${PICTURE_WIDTH}px; color: #fff; font: 14px/1.4 sans-serif; }
  img { display: block; width: 100%; }
  b { display: block; font-size: 16px; }
  mark { background: #e0203c; color: #fff; }`;

function figureOf({ panel, path, weight, isGone, faintTexts, errors }: Shot): string {
  const notes = describe(weight).map(({ text, isOver }) => (isOver ? `<mark>${text}</mark>` : text));
  if (isGone) notes.push('<mark>GONE</mark>');
  if (faintTexts.length > 0) notes.push('<mark>FAINT WORDS</mark>');
  if (errors.length > 0) notes.push('<mark>ERRORS</mark>');
  const picture = `data:image/png;base64,${readFileSync(path, 'base64')}`;
  return `<figure><img src="${picture}"><b>${panel}</b>${notes.join(', ')}</figure>`;
}

/** `page` is an empty page for laying out the sheet. */
export async function saveSheet(page: Page, shots: readonly Shot[], path: string): Promise<void> {
  const columns = Math.min(shots.length, Math.ceil(Math.sqrt(shots.length * COLUMNS_PER_ROW)));
  await page.setViewportSize({ width: columns * (PICTURE_WIDTH + GAP) + GAP, height: PICTURE_WIDTH });
  await page.setContent(`<style>${STYLE}</style>${shots.map(figureOf).join('')}`);
  await page.screenshot({ path, fullPage: true });
}
