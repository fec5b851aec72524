/** The dances with which the winner and the host end the new-year show. */
import type { TableContent } from '../../src/tables/registry';
import { type BallDance, ballClips, DANCE_SECONDS } from '../models/clips/friends/ballDances';
import { byId } from '../pipeline/byId';
import { namesOf } from '../pipeline/namesOf';
import { DANCE_ICONS, danceIcon } from '../shows/dances';

const NEW: readonly BallDance[] = ['butterfly', 'hearts', 'fireworks'];

export default byId(
  namesOf(DANCE_ICONS).map((dance, index) => {
    const { role, face, npc } = ballClips(dance);
    return {
      id: index + 1,
      bNew: NEW.includes(dance),
      iconTexture: danceIcon(dance),
      avatarAnimId: role,
      faceAnimId: face,
      npcNanAnimId: npc,
      npcNvAnimId: npc,
      animTime: DANCE_SECONDS,
    };
  }),
) satisfies TableContent<'fashion_show3_anim_db'>;
