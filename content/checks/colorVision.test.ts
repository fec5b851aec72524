/*
 * Fails when two pictures that a player must tell apart look alike to a child who confuses red and
 * green. One test looks up fixed lists of picture paths in a map of drawn pictures; the other
 * derives its pairs from the things and solutions of the scenes. Both hand the pictures to
 * `findAlike` and expect no pair back.
 */
import { expect, test } from 'vitest';
import garments from '../art/pictures/garments';
import homework from '../art/pictures/homework';
import shoes from '../art/pictures/shoes';
import colors from '../cfg/paint_color_db';
import prints from '../cfg/paint_print_db';
import princesses from '../cfg/shoe_suit_db';
import { cardUrl, pairs } from '../classroom/homework/pairs';
import { pictureOf } from '../houses/playthings/all';
import type { Thing } from '../houses/scene';
import { sceneSources } from '../houses/scenes';
import { findAlike } from './colorVision';

const pictures = new Map([...garments, ...homework, ...shoes].map((picture) => [picture.path, picture]));

/** The pictures among which a game asks for a certain one. A new game of this kind adds a line. */
const choices = {
  'colours for a dress': Object.values(colors).map(({ icon }) => icon),
  'prints for a dress': Object.values(prints).map(({ icon }) => icon),
  'vamps of the princesses': Object.values(princesses).map(({ vampIcon }) => vampIcon),
  'ornaments of the princesses': Object.values(princesses).map(({ decorationIcon }) => decorationIcon),
  'cards of the homework': pairs.dollsAndOwners.map(([tone]) => cardUrl('dollsAndOwners', tone, 'left')),
};

test.each(Object.entries(choices))("who can't tell red from green can tell the %s apart", async (_, paths) => {
  // A path that is in none of the three picture lists gives undefined, which `!` hides from the
  // type checker. The test then fails inside `findAlike`, so such a choice isn't skipped.
  expect(await findAlike(paths.map((path) => pictures.get(path)!))).toEqual([]);
});

test("who can't tell red from green can see in every puzzle what belongs to whom", async () => {
  const confused = Object.entries(sceneSources).map(async ([id, { things, theme, solution }]) => {
    const themeOf = (name: string) => things[name]!.theme ?? theme;
    const inBoth = ({ what, look = 0 }: Thing, ...names: string[]) =>
      typeof what === 'string' ? findAlike(names.map((name) => pictureOf(what, themeOf(name), look))) : [];

    // Things of one kind that have different owners differ only in their colours, and their owners have these too.
    const gifts = solution.filter((move) => 'drag' in move);
    // Takes each pair of gifts once, because of `slice(0, i)`: gifts 0, 1 and 2 give 1-0, 2-0 and
    // 2-1. A pair stays if the kind is the same, but owner and theme differ.
    const compared = gifts.flatMap((one, i) =>
      gifts
        .slice(0, i)
        .filter(({ drag, onto }) => onto !== one.onto && things[drag]!.what === things[one.drag]!.what)
        .filter(({ drag }) => themeOf(drag) !== themeOf(one.drag))
        .flatMap((other) => [
          inBoth(things[one.drag]!, one.drag, other.drag),
          inBoth(things[one.onto]!, one.onto, other.onto),
        ]),
    );
    return (await Promise.all(compared)).flat().map((pair) => `${id}: ${pair}`);
  });
  expect((await Promise.all(confused)).flat()).toEqual([]);
});
