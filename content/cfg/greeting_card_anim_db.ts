/** The poses for greeting cards. */
import type { TableContent } from '../../src/tables/registry';
import { postures } from '../art/poses';
import { cardPoses, poseClip } from '../crafts/cardPoses';
import { byId } from '../pipeline/byId';

/** The mood of the face, and the moment when it is most visible. */
const MOODS = {
  calm: ['face_doll-joy', '0'],
  joy: ['face_doll-joy', '0.45'],
  laugh: ['face_doll-laugh', '0.55'],
  amazed: ['face_doll-amazed', '0.4'],
} as const;

export default byId(
  cardPoses.map(({ name, isForAd }, index) => {
    const [face, faceAt] = MOODS[postures[name].mood];
    const id = index + 1;
    const icon = `res/icon/greeting/pose${id}.png`;
    const animationInfo = [poseClip(name), face, '0', faceAt, '0', '0', '0'] as const;
    return { id, icon, bAd: isForAd, animationInfo };
  }),
) satisfies TableContent<'greeting_card_anim_db'>;
