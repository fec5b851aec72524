/** What is beside a picture must belong to it: the head to the chips of a character, the name to a part. */
import { expect, test } from 'vitest';
import type { ViewNode } from '../../src/platform';
import contracts from '../cfg/role_contract_db';
import { headOf } from '../models/wardrobe/characters';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { allViews } from '../pipeline/views';

/**
 * Captures the part's id: "res/icon/part/abc_1.png" gives "abc_1", and any other picture gives no
 * match.
 */
const PART = /^res\/icon\/part\/(\w+)\.png$/;
const names = new Map(wardrobe.map(({ id, name }) => [id, name]));
/**
 * Loaded once for both tests. The path is kept so that a failure can tell which view is wrong.
 */
const views = [...(await allViews())].map(([path, { root }]) => ({ path, root }));

const withAll = (node: ViewNode): ViewNode[] => [node, ...(node.children ?? []).flatMap(withAll)];
/**
 * A node without a skin becomes the text "undefined", so the list holds only strings and such a
 * node matches none of the patterns.
 */
const pictures = (nodes: readonly ViewNode[]) => nodes.map(({ props }) => `${props?.skin}`);

test("the head beside the chips of a character is the character's own", () => {
  const wrong = views.flatMap(({ path, root }) => {
    const seen = pictures(withAll(root));
    const heads = seen.filter((picture) => picture.startsWith('res/icon_head/'));
    const chips = Object.values(contracts).filter(({ chipId }) => seen.includes(`res/icon/${chipId}.png`));
    // Every character whose chips are in the view needs their head there too; further heads do no
    // harm. Without chips this is true, so a view that shows only heads passes.
    const isOwn = chips.every(({ contractIdx }) => heads.includes(headOf(contractIdx)));
    return heads.length === 0 || isOwn ? [] : [`${path}: ${heads}`];
  });
  expect(wrong).toEqual([]);
});

/** Texts may shorten a name, or have more around it. */
const isMisspelt = (words: string, name: string) =>
  [...name].some((letter) => words.includes(letter)) && !words.includes(name) && !name.includes(words);

test('the name below the picture of a part is spelt correctly', () => {
  const wrong = views.flatMap(({ path, root }) =>
    withAll(root).flatMap(({ children = [] }) => {
      // Only the direct children of one node are compared, since a name and its picture are
      // expected side by side.
      const [name, ...otherNames] = pictures(children)
        .map((picture) => names.get(PART.exec(picture)?.[1] ?? ''))
        .filter((found) => found !== undefined);
      const [words, ...otherWords] = children.map(({ props }) => `${props?.text ?? ''}`).filter((text) => text !== '');
      // With two known parts or two texts, nothing tells which belongs to which, so such a node is
      // skipped.
      if (!name || !words || otherNames.length > 0 || otherWords.length > 0) return [];
      // For the name "ABC", the text "ABD" is reported. "AB" and "my ABC" pass because one
      // contains the other, and "XYZ" passes because it shares no letter.
      return isMisspelt(words, name) ? [`${path}: ${words}, not ${name}`] : [];
    }),
  );
  expect(wrong).toEqual([]);
});
