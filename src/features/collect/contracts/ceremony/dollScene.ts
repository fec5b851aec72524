import type { RoleContractRow } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { registry } from '../../../../core/registry';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../../../data/constants/resourceIds';
import { Gemstone } from '../../Gemstone';
import { atEnd, atSecond, atShare, type Stage, type TapPlace } from './Stage';

/** The node of the camera's model that shines when the box opens. */
const SURPRISE = 'e_wawahe_come';
const SKY = 'e_sky';
/** The radius of the colliders under her skirts while she leaps. */
const CALM = 0.006;
const GEM_HEIGHT = 0.05;
/** Seconds between the tap on the gem and the contract. */
const BEFORE_CONTRACT = 0.2;
const ON_BOX: TapPlace = { finger: [100, -50], below: 60 };

/** A gift box sinks from the sky. A tap opens it, the doll leaps out, and a tap on her gem makes the contract. */
export function playDollScene(stage: Stage, role: Readonly<RoleContractRow>, done: Done) {
  const { shexiangji_come, wawahe } = MODEL_DB_ID;
  const box = stage.put(wawahe);
  stage.film(shexiangji_come);
  const { camera } = stage;
  stage.switch(SURPRISE, false);
  let gem: Gemstone | null = null;

  const comeDown = () => stage.play(clips(MODEL_ANIM.WAWAHE_COME01, MODEL_ANIM.SHEXIANGJI_COME01), atEnd(shake));
  const shake = () => stage.play(clips(MODEL_ANIM.WAWAHE_COME02, MODEL_ANIM.SHEXIANGJI_COME02), atEnd(waitForBox));
  const waitForBox = () =>
    stage.awaitTap(ON_BOX, () => {
      registry.mgrGuide.sendMsgKey('CLICK_CONTRACT_BOX');
      open();
    });

  function open() {
    stage.switch(SURPRISE, true);
    stage.play(
      clips(MODEL_ANIM.WAWAHE_COME03, MODEL_ANIM.SHEXIANGJI_COME03),
      atSecond(3, showGem),
      atEnd(() => stage.remove(box)),
    );
    stage.dress(null, false, (avatar) => {
      avatar?.checkPowerState();
      avatar?.inactiveCol(CALM);
      stage.play(
        [
          [avatar?.baseBody, MODEL_ANIM.SHENTI_COME],
          [avatar?.baseFace, MODEL_ANIM.FACE_COME],
        ],
        atEnd(waitForGem),
      );
    });
  }
  function showGem() {
    gem = stage.put(role.gemstoneModelId, () => new Gemstone(role.gemstoneModelId));
    gem?.setPosition(0, GEM_HEIGHT, 0);
    gem?.playAnims(0, [MODEL_ANIM.GEMSTONE_COME, MODEL_ANIM.GEMSTONE_ZHANSHI], true);
  }
  function waitForGem() {
    stage.avatar?.playAnimation(MODEL_ANIM.SHENTI_IDLE, true);
    registry.mgrGuide.dispatchGuide('START_CONTRACT2');
    mgrSound.playTalk('zlv_34');
    stage.awaitTap(ON_BOX, () => {
      registry.mgrGuide.sendMsgKey('CLICK_CONTRACT_CIRCLE');
      stage.later(BEFORE_CONTRACT, makeContract);
    });
  }
  function makeContract() {
    const { avatar } = stage;
    avatar?.stopAnimation();
    const stars = stage.put(MODEL_DB_ID.come);
    if (role.effectId && stars) stage.addEffect(role.effectId, stars.node);
    stage.play(
      [
        [avatar?.baseBody, role.bodyAnimationId],
        [avatar?.baseFace, role.faceAnimationId],
        [camera, role.shexiangjiAnimationId],
      ],
      atShare(60 / 180, () => stage.remove(gem)),
      atShare(161 / 180, () => stage.calm(SKY)),
      atEnd(() => {
        avatar?.activeCol();
        done();
      }),
    );
  }
  function clips(ofBox: string, ofCamera: string) {
    return [
      [box, ofBox],
      [camera, ofCamera],
    ] as const;
  }
  comeDown();
}
