/** Which rows of a table a screen shows depends on the day and on the player; all others must fit there too. */
import { readFileSync } from 'node:fs';
import type { Sprite, Text } from '../../src/platform';
import { brokenWords } from './brokenWords';
import type { Game } from './Game';
import { findOpen } from './onScreen';

/** Shorter texts may be part of others by chance. */
const SHORTEST = 8;
const LINE_HEIGHT = 1.2;

type Column = Set<string>;

/** All long texts of the tables, by column: those of one column are shown in the same place. */
function gatherColumns(): readonly Column[] {
  const columns = new Map<string, Column>();
  const gather = (value: unknown, path: string) => {
    if (typeof value === 'string') {
      if (value.length < SHORTEST || !/\p{Script=Han}/u.test(value)) return;
      if (!columns.has(path)) columns.set(path, new Set());
      columns.get(path)!.add(value.replaceAll('\\n', '\n'));
    } else if (value && typeof value === 'object') {
      for (const [key, inner] of Object.entries(value)) gather(inner, Array.isArray(value) ? path : `${path}.${key}`);
    }
  };
  const tables: object = JSON.parse(readFileSync('public/res/cfg/allCfgDb.json', 'utf8'));
  for (const [name, rows] of Object.entries(tables)) for (const row of Object.values(rows)) gather(row, name);
  return [...columns.values()];
}

let columns: readonly Column[] | null = null;

/** A node with everything below it, also what is shown only later. */
const allBelow = (node: Sprite): Sprite[] => [node, ...node.children.flatMap(allBelow)];

/** What is wrong if this node shows another text. */
function faultsWith(node: Text, text: string): string[] {
  node.text = text;
  const { name, lines, fontSize, leading } = node;
  const shown = lines.join(' / ');
  const height = lines.length * (fontSize * LINE_HEIGHT + leading) - leading;
  const isTooHigh = node.isHeightSet && height > node.height + fontSize / 4;
  const broken = brokenWords([{ name: `${name} breaks a word in "${shown}"`, lines }]);
  return isTooHigh ? [`${name} has no room for "${shown}"`, ...broken] : broken;
}

/** Shows in each text of a screen what the other rows of its table would show there. */
export function faultsOfOtherRows(game: Game, panel: string): string[] {
  const root = findOpen(game, panel)?.resNode;
  if (!root) return [];
  columns ??= gatherColumns();
  const texts = allBelow(root).filter((node) => node instanceof game.inside.Text);
  const faults = texts
    .filter(({ wordWrap, text }) => wordWrap && text.length >= SHORTEST)
    .flatMap((node) => {
      const { text } = node;
      const found = columns!.flatMap((column) => {
        const own = [...column].find((each) => text.includes(each));
        return own ? [...column].flatMap((other) => faultsWith(node, text.replace(own, other))) : [];
      });
      node.text = text;
      return found;
    });
  return [...new Set(faults)];
}
