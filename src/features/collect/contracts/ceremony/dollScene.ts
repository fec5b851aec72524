import type { RoleContractRow } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../../../data/constants/resourceIds';
import type { Gemstone } from '../../Gemstone';
import { atEnd, atSecond, atShare, type Stage } from './Stage';
import { awaitContract, BOX_COMES, bringHer, GEM_HEIGHT, ON_BOX, openCarrier, putGem, SKY, SURPRISE } from './steps';

/** A gift box sinks from the sky. A tap opens it, the doll leaps out, and a tap on her gem makes the contract. */
export function playDollScene(stage: Stage, role: Readonly<RoleContractRow>, done: Done) {
  const box = stage.put(MODEL_DB_ID.wawahe);
  stage.film(MODEL_DB_ID.shexiangji_come);
  stage.switch(SURPRISE, false);
  let gem: Gemstone | null = null;

  function open() {
    stage.switch(SURPRISE, true);
    stage.play(
      [
        [box, MODEL_ANIM.WAWAHE_COME03],
        [stage.camera, MODEL_ANIM.SHEXIANGJI_COME03],
      ],
      atSecond(3, showGem),
      atEnd(() => stage.remove(box)),
    );
    const her = { body: MODEL_ANIM.SHENTI_COME, face: MODEL_ANIM.FACE_COME, idle: MODEL_ANIM.SHENTI_IDLE };
    bringHer(stage, her, () => {
      mgrSound.playTalk('zlv_34');
      awaitContract(stage, ON_BOX, makeContract);
    });
  }
  function showGem() {
    mgrSound.playSound('zlvsd_24');
    gem = putGem(stage, role);
    gem?.setPosition(0, GEM_HEIGHT, 0);
    gem?.playAnims(0, [MODEL_ANIM.GEMSTONE_COME, MODEL_ANIM.GEMSTONE_ZHANSHI], true);
  }
  function makeContract() {
    const { avatar, camera } = stage;
    avatar?.stopAnimation();
    const stars = stage.put(MODEL_DB_ID.come);
    if (role.effectId && stars) stage.addEffect(role.effectId, stars.node);
    stage.play(
      [
        [avatar?.baseBody, role.bodyAnimationId],
        [avatar?.baseFace, role.faceAnimationId],
        [camera, role.shexiangjiAnimationId],
      ],
      atShare(60 / 180, () => {
        stage.remove(gem);
        mgrSound.playSound('zlvsd_22');
      }),
      atShare(161 / 180, () => stage.calm(SKY)),
      atEnd(() => {
        avatar?.activeCol();
        done();
      }),
    );
  }
  openCarrier(stage, box, BOX_COMES, ON_BOX, open);
}
