import { dissolveOut } from '../../../../avatar/doll/props/dissolve';
import type { AnimationId, ModelId, RoleContractRow } from '../../../../contracts/rows';
import type { Done, PartMap, Power } from '../../../../contracts/shared';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../../../data/constants/resourceIds';
import { isHuman } from '../../../../data/tables/characters';
import { MAGIC_BOOK, putOutLights } from '../../../../hub/main/magicBook';
import { atEnd, atFrame, atShare, type Stage } from './Stage';
import { putGem } from './steps';

const FIELD_OF_VIEW = 60;
const BOOK_TURNS_TO_LIGHT = '280';
/** Seconds in which a book or a human's gem vanishes, and how long the gem stays before that. */
const VANISHES = 0.5;
const GEM_STAYS = 1.5;
/** The frames at which a doll's gem has flown away, and at which her box appears. */
const GEM_GOES = 80;
const BOX_COMES = 110;

/** Models and clips: a box takes a doll home, and a door takes a human character. */
interface Farewell {
  readonly carrier: ModelId;
  readonly carrierClip: AnimationId;
  readonly camera: ModelId;
  readonly cameraClip: AnimationId;
  readonly body: AnimationId;
  readonly face: AnimationId;
  /** At this share of the clips, the screen turns dark. */
  readonly end: number;
}
export const DOLL_FAREWELL: Farewell = {
  carrier: MODEL_DB_ID.wawahe,
  carrierClip: MODEL_ANIM.WAWAHE_JIECHU,
  camera: MODEL_DB_ID.shexiangji_jiechu,
  cameraClip: MODEL_ANIM.SHEXIANGJI_JIECHU,
  body: MODEL_ANIM.SHENTI_JIECHU,
  face: MODEL_ANIM.FACE_JIECHU,
  end: 0.78,
};
export const HUMAN_FAREWELL: Farewell = {
  carrier: MODEL_DB_ID.tmzm,
  carrierClip: ANIMATION_DB_ID.tmzm_rl_jcqy_tmzm_rl_jcqy,
  camera: MODEL_DB_ID.shexiangji_rl_jcqy,
  cameraClip: ANIMATION_DB_ID.shexiangji_rl_jcqy_jcqy,
  body: ANIMATION_DB_ID.rl_jcqy_rl_jcqy,
  face: ANIMATION_DB_ID.face_rl_jcqy_face_rl_jcqy,
  end: 0.9,
};

/** The character who leaves, and how she looked. */
export interface Leaving {
  readonly role: Readonly<RoleContractRow>;
  readonly parts: PartMap;
  readonly power?: Power | null;
}

/** The character waves goodbye, her gem flies home, and the thing that she arrived in takes her back into the sky. */
export function playFarewell(stage: Stage, { role, parts, power }: Leaving, done: Done) {
  const isPerson = isHuman(role);
  const farewell = isPerson ? HUMAN_FAREWELL : DOLL_FAREWELL;
  stage.dress(parts, isPerson, (avatar) => {
    avatar?.switchState(power);
    const carrier = stage.put(farewell.carrier);
    if (!isPerson) carrier?.hide();
    stage.film(farewell.camera, FIELD_OF_VIEW);
    stage.play(
      [
        [carrier, farewell.carrierClip],
        [stage.camera, farewell.cameraClip],
        [avatar?.baseBody, farewell.body],
        [avatar?.baseFace, farewell.face],
      ],
      atFrame(BOX_COMES, () => carrier?.show()),
      atShare(farewell.end, done),
    );
    if (isPerson) loseBook(stage, role);
    else loseGem(stage, role);
  });
}

function loseGem(stage: Stage, role: Readonly<RoleContractRow>) {
  const gem = putGem(stage, role, false);
  stage.play(
    [[gem, MODEL_ANIM.GEMSTONE_JIECHU]],
    atFrame(GEM_GOES, () => gem?.hide()),
  );
}
function loseBook(stage: Stage, role: Readonly<RoleContractRow>) {
  const book = putGem(stage, role, false);
  if (!book) return;
  const isBook = role.gemstoneModelId === MAGIC_BOOK;
  stage.play(
    [[book, isBook ? ANIMATION_DB_ID.mb_jcqy_mb_jcqy : role.gemstoneJieChuAnim]],
    atEnd(() => book.hide()),
  );
  if (!isBook) return stage.later(GEM_STAYS, () => dissolveOut(book, VANISHES));
  dissolveOut(book, VANISHES);
  const bone = putOutLights(book);
  if (bone) stage.addEffect(BOOK_TURNS_TO_LIGHT, bone);
}
