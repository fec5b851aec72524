/** For tests: what covers text. */
import { Armature, Image, Rectangle, type Sprite, stage } from '../platform';
import type { Point } from '../tables/types';
import { boxOf, boxOfSigns, hasWords, isWindow } from './boxes';

const SEEN = 0.5;
/** Pixels from one place to the next. */
const STEP = 4;
/** The boxes of two texts may overlap by this many pixels. */
const TOUCH = 2;
/** The masks of dialogs, through which the screen below can be seen. */
const SHADES = /kit\/(night|dusk|clear)\.png$/;

export interface Cover {
  readonly words: string;
  readonly picture: string;
  /** Where it covers the text, every few pixels, as shares of its width and its height. */
  readonly places: readonly Point[];
}

/** A visible node, and the window through which it is seen. */
interface Shown {
  readonly node: Sprite;
  readonly window: Rectangle;
}

function overlap(one: Rectangle, other: Rectangle): Rectangle {
  const x = Math.max(one.x, other.x);
  const y = Math.max(one.y, other.y);
  const right = Math.min(one.x + one.width, other.x + other.width);
  const bottom = Math.min(one.y + one.height, other.y + other.height);
  return new Rectangle(x, y, Math.max(right - x, 0), Math.max(bottom - y, 0));
}

/**
 * The visible nodes from this one down, in drawing order. Masked nodes are left out, because it is unknown what the
 * mask leaves of them.
 */
function shownIn(node: Sprite, window = boxOf(stage)): Shown[] {
  if (!node.visible || node.alpha < SEEN || node.mask) return [];
  const inner = isWindow(node) ? overlap(window, boxOf(node)) : window;
  return [{ node, window }, ...node.children.flatMap((child) => shownIn(child, inner))];
}

/** A frame has fixed borders, and often an empty middle. */
const isPicture = ({ node }: Shown) => !!node.texture && !(node instanceof Image && node.sizeGrid);

function placesIn(picture: Rectangle, { x, y, width, height }: Rectangle): [number, number][] {
  const places: [number, number][] = [];
  for (let right = STEP / 2; right < width; right += STEP) {
    for (let down = STEP / 2; down < height; down += STEP) {
      places.push([(x + right - picture.x) / picture.width, (y + down - picture.y) / picture.height]);
    }
  }
  return places;
}

/** Finds the pictures that cover text on a screen. Where they are transparent, they hide nothing. */
export function coversOn(root: Sprite): Cover[] {
  const shown = shownIn(root);
  return shown.flatMap(({ node, window }, index) => {
    if (!hasWords(node)) return [];
    const words = overlap(boxOfSigns(node), window);
    return shown
      .slice(index + 1)
      .filter(isPicture)
      .map((above) => {
        const box = boxOf(above.node);
        const places = placesIn(box, overlap(overlap(words, box), above.window));
        return { words: node.text, picture: above.node.texture!.url, places };
      })
      .filter(({ places }) => places.length > 0);
  });
}

/** The visible texts of a screen, and where they are. */
const textsIn = (shown: readonly Shown[]) =>
  shown.flatMap(({ node, window }) =>
    hasWords(node) ? { text: node.text, box: overlap(boxOfSigns(node), window) } : [],
  );
/** Finds the texts of a dialog that run into texts of the screen below it, because only its mask is between them. */
export function tangledWords(dialog: Sprite, below: Sprite): string[] {
  const shown = shownIn(dialog);
  // An animated figure may be the board, and how large it is drawn is unknown.
  if (shown.some(({ node }) => node instanceof Armature)) return [];
  const boards = shown
    .filter(({ node }) => node.texture && !SHADES.test(node.texture.url))
    .map(({ node }) => boxOf(node));
  const textsBelow = textsIn(shownIn(below));
  return textsIn(shown).flatMap(({ text, box }) =>
    textsBelow
      .filter((other) => {
        const { x, y, width, height } = overlap(box, other.box);
        const isCovered = boards.some((board) => board.contains(x, y) && board.contains(x + width, y + height));
        return Math.min(width, height) > TOUCH && !isCovered;
      })
      .map((other) => `"${text}" runs into "${other.text}"`),
  );
}
