/** Reads the texts of a story script as values. A missing text counts as empty. */
import { Easing } from '../../core/motion/Easing';
import { safeParseFloat, toLayaColor } from '../../core/tools/texts';
import { db } from '../../data/tables/db';
import type { XY } from '../../platform';

/** Returns NaN for a text that does not start with a whole number. */
export const toInteger = (text = '') => Number.parseInt(text, 10);

export const toNumber = (text = '', otherwise = 0) => safeParseFloat(text, otherwise);

export const toBoolean = (text = '') => text.toLowerCase() === 'true';

/** A position is the key of an anchor and two offsets: "left,10,-5". */
export function toPosition(text = ''): XY | null {
  const [key, x, y] = text.split(',');
  const anchor = db.get_cinema_anchor_db(key);
  return anchor ? { x: anchor.x + toNumber(x), y: anchor.y + toNumber(y) } : null;
}

export function toEase(text = ''): Easing | undefined {
  const [name = ''] = text.split(',');
  return Object.hasOwn(Easing, name) ? Easing[name as keyof typeof Easing] : undefined;
}

export const toColor = (text = '') => toLayaColor(text);

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

export function toList(text = ''): unknown[] {
  const value = parseJson(text);
  return Array.isArray(value) ? value : [];
}

export const toData = (text = ''): unknown => parseJson(text) ?? {};

/** The text contains two ids and the loop flag: "q_kecen,talk,true". */
export function toResourceIds(text = '') {
  const [resId1 = '', resId2 = '', loop] = text.split(',');
  return { resId1, resId2, loop: toBoolean(loop) };
}

/** A single number scales in both directions. */
export function toScales(text = '') {
  const [x, y] = text.split(',');
  const targetScaleX = toNumber(x, 1);
  return { targetScaleX, targetScaleY: toNumber(y, targetScaleX) };
}
