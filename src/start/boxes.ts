/** For tests: where things are on the stage. */
import { Rectangle, type Sprite, Text } from '../platform';
import { ScrollView } from '../ui/components/ScrollView';

/** The share of the free space that is before a text. */
const BEFORE = { left: 0, center: 0.5, right: 1, top: 0, middle: 0.5, bottom: 1 };

/** Whether the node is a list or another window onto something larger. */
export const isWindow = (node: Sprite) => node.getComponent(ScrollView) !== null || node.scrollRect !== null;

/** Whether the node shows words. The signs of picture fonts count as pictures. */
export const hasWords = (node: Sprite): node is Text =>
  node instanceof Text && node.text.trim() !== '' && !node.font.endsWith('.fnt');

/** The box of a node, or of a part of it. */
export function boxOf(node: Sprite, { x, y, width, height } = new Rectangle(0, 0, node.width, node.height)): Rectangle {
  const start = node.localToGlobal({ x, y });
  const end = node.localToGlobal({ x: x + width, y: y + height });
  const left = Math.min(start.x, end.x);
  const top = Math.min(start.y, end.y);
  return new Rectangle(left, top, Math.abs(end.x - start.x), Math.abs(end.y - start.y));
}
/** The box of the characters. A label is often larger than its text. */
export function boxOfSigns(label: Text): Rectangle {
  const { text, font, fontSize, bold, align, valign, wordWrap, leading } = label;
  const signs = Object.assign(new Text(), { text, font, fontSize, bold, leading });
  const width = Math.min(signs.width, label.width);
  if (wordWrap) Object.assign(signs, { wordWrap, width: label.width });
  const height = Math.min(wordWrap ? signs.height : fontSize, label.height);
  const x = BEFORE[align] * (label.width - width);
  const y = BEFORE[valign] * (label.height - height);
  return boxOf(label, new Rectangle(x, y, width, height));
}
