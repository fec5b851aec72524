/*
 * Recomputes the list of gowned characters from the wardrobe's parts and compares it with the
 * handwritten one.
 */
import { expect, test } from 'vitest';
import { characters } from '../../models/wardrobe/characters';
import { wardrobe } from '../../models/wardrobe/wardrobe';
import { GOWNED } from './gowns';

/**
 * A new floor-length piece goes unnoticed until it is named here.
 */
const TO_THE_FLOOR = ['gown', 'hanfu', 'mermaid', 'starlight'];

// Order counts too: integer keys are listed ascending.
test('films know which characters wear a long gown', () => {
  const long = wardrobe.filter(({ look }) => look && TO_THE_FLOOR.includes(look.piece)).map(({ id }) => id);
  const inGowns = Object.entries(characters).filter(([, { parts }]) => parts.some((id) => long.includes(id)));
  expect(GOWNED).toEqual(inGowns.map(([index]) => Number(index)));
});
