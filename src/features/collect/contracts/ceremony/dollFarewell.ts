import type { RoleContractRow } from '../../../../contracts/rows';
import type { Done, PartMap, Power } from '../../../../contracts/shared';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../../../data/constants/resourceIds';
import { Gemstone } from '../../Gemstone';
import { atFrame, atShare, type Stage } from './Stage';

const FIELD_OF_VIEW = 60;
/** The frames at which the gem has flown away, and at which the box comes. */
const GEM_GOES = 80;
const BOX_COMES = 110;

/** Who leaves, and how she looked. */
export interface Leaving {
  readonly role: Readonly<RoleContractRow>;
  readonly parts: PartMap;
  readonly power?: Power | null;
}

/** The doll waves goodbye, her gem flies home, and the box takes her back into the sky. */
export function playDollFarewell(stage: Stage, { role, parts, power }: Leaving, done: Done) {
  stage.dress(parts, false, (avatar) => {
    avatar?.switchState(power);
    const box = stage.put(MODEL_DB_ID.wawahe);
    box?.hide();
    stage.film(MODEL_DB_ID.shexiangji_jiechu, FIELD_OF_VIEW);
    const gem = stage.put(role.gemstoneModelId, () => new Gemstone(role.gemstoneModelId, false));
    stage.play(
      [
        [box, MODEL_ANIM.WAWAHE_JIECHU],
        [stage.camera, MODEL_ANIM.SHEXIANGJI_JIECHU],
        [avatar?.baseBody, MODEL_ANIM.SHENTI_JIECHU],
        [avatar?.baseFace, MODEL_ANIM.FACE_JIECHU],
      ],
      atFrame(BOX_COMES, () => box?.show()),
      atShare(0.78, done),
    );
    stage.play(
      [[gem, MODEL_ANIM.GEMSTONE_JIECHU]],
      atFrame(GEM_GOES, () => gem?.hide()),
    );
  });
}
