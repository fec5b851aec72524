/*
 * Works out from the sewn shapes which dresses reach the armband's place and compares them with
 * the hand-kept `SLEEVED`, so both a missing and a superfluous name fail.
 */
import { expect, test } from 'vitest';
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { ARM, SHOULDER } from '../doll/bones';
import { designOf } from '../sewing/designOf';
import { designNames, designs } from './designs';
import { SLEEVED } from './sleeves';

/** How far from the shoulder the armband of a bare arm is, in metres. */
const BAND = { from: 0.117, to: 0.148 };

test('every dress that covers the upper arm is in the list of dresses with sleeves', async () => {
  const covering: string[] = [];
  for (const name of designNames.filter((each) => designs[each].type === PART_TYPE.dress)) {
    const design = await designOf(name);
    const corners = Object.values(await design.shapes()).flatMap((shape) => shape.corners);
    // The bone test drops cloth that lies equally far along but does not hang from the left upper
    // arm. The bounds are exclusive: 0.12 counts, 0.117 does not.
    const isOnBand = corners.some(({ place, bones }) => {
      const along = place.clone().sub(SHOULDER).dot(ARM);
      return along > BAND.from && along < BAND.to && bones.some(([bone]) => bone === 'Bip001 L UpperArm');
    });
    if (isOnBand) covering.push(name);
  }
  expect(covering.sort()).toEqual([...SLEEVED].sort());
});
