/** What happens in the scene of every character, whatever she comes out of. */

import type { AnimationId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { atEnd, type Stage, type TapPlace } from './Stage';

/** The radius of the colliders under her skirts while she leaps. */
const CALM = 0.006;
/** Seconds between the tap on the gem and the contract. */
const BEFORE_CONTRACT = 0.2;

export function awaitOpening(stage: Stage, place: TapPlace, open: Done) {
  stage.awaitTap(place, () => {
    mgrGuide.sendMsgKey('CLICK_CONTRACT_BOX');
    open();
  });
}

/** She comes in the clothes of her contract. Then she stands in `idle`. */
export function bringHer(
  stage: Stage,
  { body, face, idle }: Readonly<Record<'body' | 'face' | 'idle', AnimationId>>,
  arrived: Done,
) {
  stage.dress(null, false, (avatar) => {
    avatar?.checkPowerState();
    avatar?.inactiveCol(CALM);
    const end = atEnd(() => {
      avatar?.playAnimation(idle, true);
      arrived();
    });
    stage.play(
      [
        [avatar?.baseBody, body],
        [avatar?.baseFace, face],
      ],
      end,
    );
  });
}

/** A tap on her gem or her book makes the contract. */
export function awaitContract(stage: Stage, place: TapPlace, makeContract: Done) {
  mgrGuide.dispatchGuide('START_CONTRACT2');
  stage.awaitTap(place, () => {
    mgrGuide.sendMsgKey('CLICK_CONTRACT_CIRCLE');
    stage.later(BEFORE_CONTRACT, makeContract);
  });
}
