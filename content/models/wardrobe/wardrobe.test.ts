/*
 * Checks the assembled wardrobe for mistakes that its types cannot show, such as repeated ids,
 * stuttering names or too little variety. It also holds the lists against data from elsewhere: the
 * rows that code requires, the first dolls' default parts and the game's transparent picture. The
 * tests do not depend on each other's order.
 */
import { expect, test } from 'vitest';
import { CLEAR_PICTURE } from '../../../src/render/materials/CLEAR_PICTURE';
import { ITEM_TYPE } from '../../../src/tables/items';
import { requiredRows } from '../../../src/tables/required-rows';
import contracts from '../../cfg/role_contract_db';
import { findTwins } from '../../checks/twins';
import { makeupParts } from './makeup';
import { bareParts, NO_PICTURE } from './nothing';
import { skincareParts } from './skincare';
import { wardrobe } from './wardrobe';

/**
 * Types 0 to 15. The `get(type)!` below relies on this range: a part of type 16 would throw there.
 */
const TYPES = Array.from({ length: 16 }, (_, type) => type);
/**
 * `includes` compares objects by identity, which works because `wardrobe` spreads the very objects
 * of `bareParts`.
 */
const worn = wardrobe.filter((wear) => !bareParts.includes(wear));

test('no two parts have the same id, or look alike', () => {
  expect(new Set(wardrobe.map(({ id }) => id)).size).toBe(wardrobe.length);
  expect(findTwins()).toEqual([]);
});

test('no part has the same word twice in its name', () => {
  // The pattern needs four characters: it finds 蝴蝶蝴蝶 but lets a plain doubling like 绵绵 pass.
  expect(wardrobe.map(({ name }) => name).filter((name) => /(..)\1/.test(name))).toEqual([]);
});

test('each type has six parts that differ in more than their colour', () => {
  const shapes = new Map(TYPES.map((type) => [type, new Set<string>()]));
  for (const { type, look } of worn) if (look) shapes.get(type)!.add(look.piece);
  // Gradients have their colours in their names, too.
  const colors = /#\w+/g;
  // With the colours cut out, two drawings that differ only in hue become the same string and
  // count once.
  for (const { type, drawing } of makeupParts) shapes.get(type)!.add(drawing.body.replaceAll(colors, ''));
  for (const [type, { size }] of shapes) expect(size, `type ${type}`).toBeGreaterThanOrEqual(6);
});

test('all parts that code names exist', () => {
  const known = new Set([...wardrobe, ...skincareParts].map(({ id }) => id));
  const wanted = requiredRows
    .filter(({ holds }) => 'type' in holds && holds.type === ITEM_TYPE.wear)
    .flatMap(({ ids }) => ids);
  expect(wanted.filter((id) => !known.has(id))).toEqual([]);
});

/** A doll's own makeup is not in the lists, so the tutorial would wait for it forever. */
test('none of the seven first dolls wears what the tutorial points at', () => {
  const own = Object.values(contracts).flatMap(({ contractIdx, defaultParts }) =>
    contractIdx < 7 ? defaultParts : [],
  );
  // With an empty list the loop below would pass without testing anything.
  expect(own.length).toBeGreaterThan(0);
  for (const id of ['18024', '19011']) expect(own).not.toContain(id);
});

test('the game knows the fully transparent picture', () => {
  expect(NO_PICTURE).toBe(CLEAR_PICTURE);
});
