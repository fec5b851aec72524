/*
 * These tests check the hand model through its public methods: orders that fill or empty a slot,
 * and the text form that stores a hand. The small type table below gives only the shape type a
 * usual part, so shape slots fall back to 1004 while varnish and ring slots fall back to null.
 */
import { expect, test } from 'vitest';
import { partly } from '../../../../core/partly';
import { startData } from '../../../../data/testing';
import { type ManicurePartTypeRow, MPartType } from '../../../../tables/manicure';
import { sManicureAvatar } from './sManicureAvatar';

const { VARNISH, RING, SHAPE } = MPartType;
const type = (id: number, defaultId?: number) => partly<ManicurePartTypeRow>({ id, slotCount: 5, defaultId });
startData({
  manicure_part_type_db: { [SHAPE]: type(SHAPE, 1004), [VARNISH]: type(VARNISH), [RING]: type(RING) },
});

test('a hand stays the same when it is turned into text and back', () => {
  const hand = new sManicureAvatar();
  hand.onCmd('CMD_AVATAR_PART_REPLACE', { partType: VARNISH, index: 3, partId: 2005 });
  hand.onCmd('CMD_AVATAR_PART_REPLACE', { partType: RING, index: 4, partId: 5001 });
  const copy = new sManicureAvatar().fillBySerializeText(hand.serializeToText());
  expect(copy.getUsedPartIds()).toEqual(hand.getUsedPartIds());
  expect([copy.getPartId(VARNISH, 3), copy.getPartId(VARNISH, 2)]).toEqual([2005, null]);
});

// parseInt stops at the comma, so "1002,7" gives 1002. Shape slot 5 is not in the text and keeps
// 1004, because filling starts from the usual hand.
test('text after a comma is ignored', () => {
  const hand = new sManicureAvatar().fillBySerializeText('1|1002,7@1002@|2001@@|||||||');
  expect([hand.getPartId(SHAPE, 1), hand.getPartId(SHAPE, 5), hand.getPartId(VARNISH)]).toEqual([1002, 1004, 2001]);
});

// The second text has a wrong version. The third has eight pieces instead of nine, and its 2001
// must not reach the hand.
test.each(['', '2|||||||||', '1||2001@||||||', 'nails'])('"%s" is not a hand', (text) => {
  expect(new sManicureAvatar().fillBySerializeText(text).isAllUsedPartIsDefault()).toBe(true);
});

test('a part that is removed is replaced by the usual one', () => {
  const hand = new sManicureAvatar().fillByParts({ [SHAPE]: { 1: { partId: 1001 } }, [RING]: { 4: { partId: 5001 } } });
  hand.fillByParts({ [SHAPE]: { 1: { partId: null } }, [RING]: { 4: { partId: null } } });
  expect([hand.getPartId(SHAPE), hand.getPartId(RING, 4)]).toEqual([1004, null]);
});
