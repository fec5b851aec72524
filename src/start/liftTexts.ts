/** For tests: the texts on a screen, and what is behind them. */
import { type Rectangle, type Sprite, stage } from '../platform';
import { boxOf, boxOfSigns, hasWords, isWindow } from './boxes';

const SEEN = 0.9;
/** A thinner outline does not make a text stand out. */
const OUTLINE = 2;

export interface Writing {
  /** The name of the node, and its text. */
  readonly name: string;
  readonly lines: readonly string[];
  readonly font: string;
  readonly color: string;
  /** The colour around the characters, if they have an outline. */
  readonly outline: string | null;
  /** The middle of the text, in page pixels. */
  readonly box: { readonly x: number; readonly y: number; readonly width: number; readonly height: number };
}

/** The middle half of some characters. */
function middleOf({ x, y, width, height }: Rectangle): Writing['box'] {
  const from = stage.toPage({ x: x + width / 4, y: y + height / 4 });
  const to = stage.toPage({ x: x + (width * 3) / 4, y: y + (height * 3) / 4 });
  return { x: from.x, y: from.y, width: to.x - from.x, height: to.y - from.y };
}

/**
 * Lists the texts on a node and below it, and removes them. Nothing can be read outside the windows around it.
 */
export function liftTexts(node: Sprite, windows: readonly Rectangle[] = [boxOf(stage)]): Writing[] {
  if (!node.visible || node.alpha < SEEN) return [];
  const inner = isWindow(node) ? [...windows, boxOf(node)] : windows;
  const below = node.children.flatMap((child) => liftTexts(child, inner));
  if (!hasWords(node)) return below;
  node.alpha = 0;
  const signs = boxOfSigns(node);
  const { x, y, width, height } = signs;
  // A text that has just started to grow has no size yet.
  const isRead =
    Math.min(width, height) > 0 &&
    windows.every((window) => window.contains(x, y) && window.contains(x + width, y + height));
  if (!isRead) return below;
  const { name, text, lines, font, color, stroke, strokeColor } = node;
  const outline = stroke >= OUTLINE ? strokeColor : null;
  return [{ name: `${name} "${text}"`, lines, font, color, outline, box: middleOf(signs) }, ...below];
}
