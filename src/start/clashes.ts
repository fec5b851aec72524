/** For tests: what a player cannot press or read, because something covers it or it is off the screen. */
import { type Rectangle, type Sprite, stage, Text } from '../platform';
import { vGridAdNode } from '../services/otherGames/vGridAdNode';
import { boxOf, boxOfSigns, isWindow } from './boxes';

/** Something that a player presses or reads, and where it is on the stage. */
interface Thing {
  readonly node: Sprite;
  /** True for a button, a list or another window onto something larger, and false for a text. */
  readonly isPressed: boolean;
  readonly box: Rectangle;
}

/** Buttons may overlap by this many pixels, because most are round. Texts must stay apart. */
const TOUCH = { buttons: 12, texts: -4 };
/** Anything larger than this share of the screen is a background, even if it can be tapped. */
const BACKGROUND = 0.4;
const SEEN = 0.1;

/**
 * All visible things from this node down. A button counts as a whole, with everything on it. The channel draws its ads
 * into the place for them, and they can be pressed.
 */
function thingsOn(node: Sprite): Thing[] {
  if (!node.visible || node.alpha < SEEN) return [];
  const box = boxOf(node);
  const size = box.width * box.height;
  const isButton = node.hasListener('click') && size < BACKGROUND * stage.width * stage.height;
  const isPressed = size > 0 && (isButton || isWindow(node) || node instanceof vGridAdNode);
  // A house that scrolls lies behind all buttons.
  const isWholeScreen = box.width >= stage.width && box.height >= stage.height;
  if (isPressed) return isWholeScreen ? [] : [{ node, isPressed, box }];
  const isRead = node instanceof Text && node.text !== '';
  const own = isRead ? [{ node, isPressed: false, box: boxOfSigns(node) }] : [];
  return [...own, ...node.children.flatMap(thingsOn)];
}

const isOff = ({ x, y, width, height }: Rectangle) =>
  Math.min(x, y, stage.width - x - width, stage.height - y - height) < -TOUCH.buttons;

/** A text may be on top of a button, like a price. */
function clash({ box: one, isPressed }: Thing, { box: other, isPressed: isOtherPressed }: Thing): boolean {
  if (isPressed && !isOtherPressed) return false;
  const across = Math.min(one.x + one.width, other.x + other.width) - Math.max(one.x, other.x);
  const down = Math.min(one.y + one.height, other.y + other.height) - Math.max(one.y, other.y);
  return Math.min(across, down) > (isPressed && isOtherPressed ? TOUCH.buttons : TOUCH.texts);
}

/** The name of a node, or of the closest one above that has a name. One name stands for a whole row. */
const nameOf = ({ name, parent }: Sprite): string => name.replace(/\d+$/, '') || (parent ? nameOf(parent) : '');

/** Lists the buttons, lists and texts that cover each other, and the buttons that are off the screen. */
export function clashes(roots: readonly Sprite[]): string[] {
  const things = roots.flatMap(thingsOn);
  // A short list is centred, and its empty space reaches beyond the edge.
  const off = things.filter(({ node, isPressed, box }) => isPressed && !isWindow(node) && isOff(box));
  const pairs = things.flatMap((below, index) =>
    things
      .slice(index + 1)
      .filter((above) => clash(below, above))
      .map((above) => `${nameOf(above.node)} lies over ${nameOf(below.node)}`),
  );
  return [...off.map(({ node }) => `${nameOf(node)} is off the screen`), ...pairs];
}
