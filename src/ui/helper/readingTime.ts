import { Mathf } from '../../core/tools/Mathf';
import { type Sprite, Text } from '../../platform';

/** How many characters a child of seven reads in a second. */
const SPEED = 2;
/** The fewest and the most seconds. After the most, whatever the words cover is more important. */
const SHORTEST = 2;
const LONGEST = 5;

const wordsOf = (node: Sprite): string =>
  node instanceof Text ? node.text : node.children.map((child) => wordsOf(child)).join('');

/** How many seconds a node that goes away by itself must stay, so that a child can read what is written on it. */
export const readingTime = (node: Sprite) => Mathf.clamp(wordsOf(node).length / SPEED, SHORTEST, LONGEST);
