/*
 * Checks how `mgrPart` decides what the doll wears, from the usual parts, a power's parts, loans
 * and the player's choices. Each test starts the wardrobe, changes parts or plants a saved record,
 * and often restarts through `comeBack` to see what was kept. Outfits are maps from part type to
 * part id, compared whole.
 */
import { beforeEach, expect, test } from 'vitest';
import { plantInRecord } from '../../core/save/testing';
import { host } from '../../platform';
import { parts, startWardrobe, types } from '../testing';
import { mgrPart } from './mgrPart';

const NO_WINGS = 'noWings';
/**
 * Several parts share a type on purpose, so that one must replace another: dress, gown, robe and
 * flame all compete for type 12.
 */
const wardrobe = {
  part_type_db: types({ 8: 'bob', 12: 'dress', 13: NO_WINGS }),
  item_db: parts({
    bob: { gid: 8 },
    plait: { gid: 8 },
    dress: { gid: 12 },
    gown: { gid: 12 },
    robe: { gid: 12 },
    flame: { gid: 12 },
    [NO_WINGS]: { gid: 13, initCount: 1 },
    fireWings: { gid: 13 },
  }),
  power_test_db: { 1: { id: '1', parts: ['flame', 'fireWings'] } } as const,
};
const usual = { 8: 'bob', 12: 'dress', 13: NO_WINGS };
const burning = { ...usual, 12: 'flame', 13: 'fireWings' };

/**
 * Starts again as a returning player, so the saved record counts.
 */
const comeBack = (power?: '1') => startWardrobe(wardrobe, { isNewPlayer: false, power });

beforeEach(() => {
  host.console.error = () => {};
});

test('the doll wears the usual parts at first, and after a restart what was chosen last', () => {
  startWardrobe(wardrobe).mItem.addItem('plait', 1);
  expect(mgrPart.partsWear).toEqual(usual);
  // 'unknown' is in no table, so it must leave the outfit as the plait made it.
  for (const part of ['plait', 'unknown']) mgrPart.setWearPart(part);
  comeBack();
  expect(mgrPart.partsWear).toEqual({ ...usual, 8: 'plait' });
});

test('a lent part makes way for what it covers, unless it was bought meanwhile', () => {
  const { mItem } = startWardrobe(wardrobe);
  mItem.addItem('gown', 1);
  mgrPart.setWearPart('gown');
  // Neither the plait nor the robe was added to the player's items, so both count as lent.
  // `keptParts` then falls back to bob for type 8, but to the owned gown for type 12.
  const withLoans = { ...mgrPart.partsWear, 8: 'plait', 12: 'robe' };
  mgrPart.setWearPart(withLoans);
  comeBack();
  expect([mgrPart.partsWear, mgrPart.keptParts]).toEqual([
    { ...usual, 8: 'plait', 12: 'robe' },
    { ...usual, 12: 'gown' },
  ]);
  mItem.addItem('plait', 1);
  // `keptParts` now includes the plait, since it has been bought, while the robe gives way to the
  // gown.
  mgrPart.setWearPart(mgrPart.keptParts);
  expect(mgrPart.partsWear).toEqual({ ...usual, 8: 'plait', 12: 'gown' });
});

test('what a record holds as chosen though an ad had only lent it goes back, too', () => {
  startWardrobe(wardrobe);
  // The lent list is empty, yet neither part is owned, so `keptParts` must still give the usual
  // ones.
  plantInRecord({ KEY_PART_WEAR: { 8: 'plait', 12: 'robe' }, KEY_PART_LENT: {} });
  comeBack();
  expect([mgrPart.partsWear, mgrPart.keptParts]).toEqual([{ ...usual, 8: 'plait', 12: 'robe' }, usual]);
});

test('a power dresses the doll where nothing is chosen', () => {
  startWardrobe(wardrobe, { power: '1' }).mItem.addItem('gown', 1);
  expect(mgrPart.partsWear).toEqual(burning);
  mgrPart.setWearPart('gown');
  // Having no wings is a part too, so choosing it overrides the power's fireWings.
  mgrPart.setWearPart(NO_WINGS);
  expect(mgrPart.partsWear).toEqual({ ...usual, 12: 'gown' });
  mgrPart.setWearPart(mgrPart.unchosenParts);
  expect(mgrPart.partsWear).toEqual(burning);
});

test('a new character comes in her own outfit, which then belongs to the player', () => {
  const { mItem } = startWardrobe(wardrobe);
  mgrPart.setWearPart('plait');
  const hers = { ...usual, 12: 'gown' };
  mgrPart.setContractParts(hers);
  expect([mgrPart.partsWear, mgrPart.getSelectParts(), mgrPart.defaultParts]).toEqual([hers, hers, hers]);
  // The plait was worn but never added, so wearing alone does not make it owned.
  expect(['gown', 'plait'].map((id) => mItem.isOwned(id))).toEqual([true, false]);
});

test('from an older record the doll gets back the wings that the makeup room took, and keeps what was chosen', () => {
  startWardrobe(wardrobe).mItem.addItem('plait', 1);
  const worn = { 8: 'plait', 12: 'flame', 13: NO_WINGS };
  // Here the lent list is absent, not empty as in the test above. The power then replaces noWings
  // with fireWings, while the chosen plait stays.
  plantInRecord({ KEY_PART_WEAR: worn, KEY_PART_SELECT: usual, KEY_PART_DEFAULT: usual, KEY_PART_LENT: undefined });
  comeBack('1');
  expect(mgrPart.partsWear).toEqual({ ...burning, 8: 'plait' });
});
