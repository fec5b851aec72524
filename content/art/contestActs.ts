/** How the doll presents herself on the stage of the like contest, for the pictures on the three cards. */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { arm, arms, body, onRight } from '../models/clips/moves';
import { partsOfSet } from '../models/wardrobe/wardrobe';
import { idOf } from '../models/wardrobe/wear';
import { type Posture, posture } from './poses';

const SUIT = 7;
/** The hands are free. */
const OUTFIT = partsOfSet(SUIT).filter((id) => id !== idOf(PART_TYPE.heldInHand, SUIT));

/** Shows her from the waist up. */
const act = (number: number, pose: Posture) => ({
  picture: `content/taken/contest/act${number}.png`,
  parts: OUTFIT,
  posture: pose,
  isBust: true,
});

/** The poses of the clips "pt_jiesuan-ptjs01" to "03". */
export const contestActs = [
  act(1, posture('laugh', 0, arm.wave, onRight(arm.hip), body.lean)),
  act(2, posture('joy', 0, arms.cheek, body.leanAway)),
  act(3, posture('calm', 0, arms.chest, body.lean, body.up)),
];
