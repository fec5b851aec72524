import type { AnimationId, RoleContractRow } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../../../data/constants/resourceIds';
import type { Gemstone } from '../../Gemstone';
import { atEnd, atFrame, type Stage } from './Stage';
import { awaitContract, bringHer, lightBook, ON_DOOR, openCarrier, putGem } from './steps';

const FIELD_OF_VIEW = 80;
/** The lights around the door, and the sky behind it. */
const LIGHTS = ['256', '257'];
const SKY = '258';
const DOOR_OPENS = '261';
/** The lights around the book and the character while the contract is made. */
const BOOK_OPENS = '259';
const CONTRACT = '270';
/** The frame at which the book comes out of the door. */
const BOOK_COMES = 49;

/** The clips of an arrival. A row can name its own: the first of each list is for arriving, the second for waiting. */
function clipsOf({
  bodyAnimationIds = [],
  faceAnimationIds = [],
  shexiangjiAnimationIds = [],
}: Readonly<RoleContractRow>) {
  return {
    body: bodyAnimationIds[0] || ANIMATION_DB_ID.rl_ptqy_ptqy02,
    idle: bodyAnimationIds[1] || ANIMATION_DB_ID.rl_ptqy_ptqy03,
    face: faceAnimationIds[0] || ANIMATION_DB_ID.face_rl_ptqy_ptqy02,
    camera: shexiangjiAnimationIds[0] || ANIMATION_DB_ID.shexiangji_rl_ptqy_ptqy02,
  };
}

/**
 * A magic door rises among stars. A tap opens it, the character steps out, and a tap on her book makes the contract.
 */
export function playDoorScene(stage: Stage, role: Readonly<RoleContractRow>, done: Done) {
  const own = clipsOf(role);
  const door = stage.put(MODEL_DB_ID.tmzm);
  stage.film(MODEL_DB_ID.shexiangji_rl_ptqy, FIELD_OF_VIEW);
  for (const light of [...LIGHTS, SKY]) stage.addEffect(light);
  const clips = (ofDoor: AnimationId, ofCamera: AnimationId | undefined) =>
    [
      [door, ofDoor],
      [stage.camera, ofCamera],
    ] as const;
  let book: Gemstone | null = null;

  function open() {
    stage.play(clips(ANIMATION_DB_ID.tmzm_rl_ptqy_ptqy02, own.camera), atFrame(BOOK_COMES, showBook));
    stage.addEffect(DOOR_OPENS);
    bringHer(stage, own, () => awaitContract(stage, ON_DOOR, makeContract));
  }
  function showBook() {
    book = putGem(stage, role);
    book?.playAnims(0, [MODEL_ANIM.MAGICBOOK_LAHUILAI01, MODEL_ANIM.MAGICBOOK_LAHUILAI02], true);
  }
  function makeContract() {
    const { avatar } = stage;
    lightBook(stage, book, BOOK_OPENS);
    stage.play(
      [[book, MODEL_ANIM.MAGICBOOK_LAHUILAI03]],
      atEnd(() => stage.remove(book)),
    );
    stage.addEffect(CONTRACT);
    if (role.bodyAnimationId) avatar?.playBodyAnim(role.bodyAnimationId, 0, false);
    if (role.faceAnimationId) avatar?.playFaceAnim(role.faceAnimationId, 0, false);
    stage.play(
      clips(ANIMATION_DB_ID.tmzm_rl_ptqy_ptqy04, role.shexiangjiAnimationId),
      atEnd(() => {
        avatar?.activeCol();
        done();
      }),
    );
  }
  const comes = [ANIMATION_DB_ID.tmzm_rl_ptqy_ptqy01, ANIMATION_DB_ID.shexiangji_rl_ptqy_ptqy01] as const;
  openCarrier(stage, door, [comes], ON_DOOR, open);
}
