/** Steps that the scenes of all characters share, whatever they arrive in. */
import type { AnimationId, EffectId, RoleContractRow } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { BOOK_BONE } from '../../../../hub/main/magicBook';
import type { Model } from '../../../../render/models/Model';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { Gemstone } from '../../Gemstone';
import { atEnd, type Stage, type TapPlace } from './Stage';

/** Where a tap opens the box or the door. Without a power, the tap on the gem or the book is at the same place. */
export const ON_BOX: TapPlace = { finger: [100, -50], below: 60 };
export const ON_DOOR: TapPlace = { finger: [100, 160], below: 60 };
/**
 * The clips of a doll's box and of the camera: the box sinks from the sky, and then something inside wants to come out.
 */
export const BOX_COMES = [
  [MODEL_ANIM.WAWAHE_COME01, MODEL_ANIM.SHEXIANGJI_COME01],
  [MODEL_ANIM.WAWAHE_COME02, MODEL_ANIM.SHEXIANGJI_COME02],
] as const;
/** Nodes of the camera's model: the light when a box opens, and the sky. */
export const SURPRISE = 'e_wawahe_come';
export const SKY = 'e_sky';
/** How high a doll's gem floats. */
export const GEM_HEIGHT = 0.05;
/** The radius of the colliders under the doll's skirts while she leaps. */
export const CALM = 0.006;
const SOUND = { comes: 'fx_whoosh', opens: 'zlvsd_26', contract: 'fx_magic' } as const;
/** Seconds between the tap on the gem and the contract. */
const BEFORE_CONTRACT = 0.2;

/** Adds the gem or magic book of a character. Without `withPower`, its power does not show in it. */
export const putGem = (stage: Stage, { gemstoneModelId }: Readonly<RoleContractRow>, withPower = true) =>
  stage.put(gemstoneModelId, () => new Gemstone(gemstoneModelId, withPower));

/** The box or door arrives with one pair of clips after the other, and a tap opens it. */
export function openCarrier(
  stage: Stage,
  carrier: Model | null,
  views: readonly (readonly [ofCarrier: AnimationId, ofCamera: AnimationId])[],
  place: TapPlace,
  open: Done,
) {
  const [view, ...next] = views;
  if (view) {
    mgrSound.playSound(SOUND.comes);
    const [ofCarrier, ofCamera] = view;
    const clips = [
      [carrier, ofCarrier],
      [stage.camera, ofCamera],
    ] as const;
    return stage.play(
      clips,
      atEnd(() => openCarrier(stage, carrier, next, place, open)),
    );
  }
  stage.awaitTap(place, () => {
    mgrGuide.sendMsgKey('CLICK_CONTRACT_BOX');
    mgrSound.playSound(SOUND.opens);
    open();
  });
}

/** Brings the character in the clothes of her contract. Then she stands in `idle`. */
export function bringHer(
  stage: Stage,
  { body, face, idle }: Readonly<Record<'body' | 'face' | 'idle', AnimationId>>,
  arrived: Done,
) {
  stage.dress(null, false, (avatar) => {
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

/** A tap on the gem or the book makes the contract. `tapped` runs a moment earlier. */
export function awaitContract(stage: Stage, place: TapPlace, makeContract: Done, tapped?: Done) {
  mgrGuide.dispatchGuide('START_CONTRACT2');
  stage.awaitTap(place, () => {
    mgrGuide.sendMsgKey('CLICK_CONTRACT_CIRCLE');
    mgrSound.playSound(SOUND.contract);
    tapped?.();
    stage.later(BEFORE_CONTRACT, makeContract);
  });
}

/** Adds an effect to a magic book. If there is a gem instead, it has no bone for it. */
export function lightBook(stage: Stage, book: Model | null, effect: EffectId) {
  const bone = book?.callable && book.findChild(BOOK_BONE);
  if (bone) stage.addEffect(effect, bone);
}
