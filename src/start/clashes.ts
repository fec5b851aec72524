/** For tests: what a player cannot press or read, because something lies over it or it is off the screen. */
import { Rectangle, type Sprite, stage, Text } from '../platform';
import { ScrollView } from '../ui/components/ScrollView';

/** What a player presses or reads, and where that is on the stage. */
interface Thing {
  readonly node: Sprite;
  /** A button, a list or another window onto something larger. Else it is a text. */
  readonly isPressed: boolean;
  readonly box: Rectangle;
}

/** Buttons may overlap by so many pixels, for most are round. Texts must stay apart. */
const TOUCH = { buttons: 12, texts: -4 };
/** What is larger than this share of the screen is a background, though it may answer a tap. */
const BACKGROUND = 0.4;
const SEEN = 0.1;

/** The box of a node, or of its middle part. */
function boxOf(node: Sprite, width = node.width, height = node.height): Rectangle {
  const [left, top] = [(node.width - width) / 2, (node.height - height) / 2];
  const start = node.localToGlobal({ x: left, y: top });
  const end = node.localToGlobal({ x: left + width, y: top + height });
  const [x, y] = [Math.min(start.x, end.x), Math.min(start.y, end.y)];
  return new Rectangle(x, y, Math.abs(end.x - start.x), Math.abs(end.y - start.y));
}
/** The box of the signs. A label is often wider than its text, which then stands in the middle. */
function boxOfText(text: Text): Rectangle {
  if (text.wordWrap || text.align !== 'center') return boxOf(text);
  const { text: words, font, fontSize, bold } = text;
  const { width } = Object.assign(new Text(), { font, fontSize, bold, text: words });
  return boxOf(text, Math.min(width, text.width), Math.min(fontSize, text.height));
}

/** All visible things from this node down. A button counts as a whole, with all that stands on it. */
function thingsOn(node: Sprite): Thing[] {
  if (!node.visible || node.alpha < SEEN) return [];
  const box = boxOf(node);
  const size = box.width * box.height;
  const isButton = node.hasListener('click') && size < BACKGROUND * stage.width * stage.height;
  const isWindow = node.getComponent(ScrollView) !== null || node.scrollRect !== null;
  const isPressed = size > 0 && (isButton || isWindow);
  if (isPressed) return [{ node, isPressed, box }];
  const isRead = node instanceof Text && node.text !== '';
  const own = isRead ? [{ node, isPressed: false, box: boxOfText(node) }] : [];
  return [...own, ...node.children.flatMap(thingsOn)];
}

const isOff = ({ x, y, width, height }: Rectangle) =>
  Math.min(x, y, stage.width - x - width, stage.height - y - height) < -TOUCH.buttons;

/** A text may lie over a button, as a price does. */
function clash({ box: one, isPressed }: Thing, { box: other, isPressed: isOtherPressed }: Thing): boolean {
  if (isPressed && !isOtherPressed) return false;
  const across = Math.min(one.x + one.width, other.x + other.width) - Math.max(one.x, other.x);
  const down = Math.min(one.y + one.height, other.y + other.height) - Math.max(one.y, other.y);
  return Math.min(across, down) > (isPressed && isOtherPressed ? TOUCH.buttons : TOUCH.texts);
}

/** The name of a node, or of the nearest one above that has any. One name stands for a whole row. */
const nameOf = ({ name, parent }: Sprite): string => name.replace(/\d+$/, '') || (parent ? nameOf(parent) : '');

/** Names the buttons, lists and texts that lie over each other, and the buttons that are off the screen. */
export function clashes(roots: readonly Sprite[]): string[] {
  const things = roots.flatMap(thingsOn);
  const off = things.filter(({ isPressed, box }) => isPressed && isOff(box));
  const pairs = things.flatMap((below, index) =>
    things
      .slice(index + 1)
      .filter((above) => clash(below, above))
      .map((above) => `${nameOf(above.node)} lies over ${nameOf(below.node)}`),
  );
  return [...off.map(({ node }) => `${nameOf(node)} is off the screen`), ...pairs];
}
