/** What answers a new part: a sound, and for makeup the doll's thanks and stars where it was put on. */
import type { RoleAvatar } from '../avatar/doll/RoleAvatar';
import type { AnimationId, EffectId, PartType, SoundId } from '../contracts/rows';
import { _G } from '../core/_G';
import type { ResLoader } from '../core/load/ResLoader';
import { mgrSound } from '../core/sound/mgrSound';
import { MODEL_ANIM } from '../data/constants/MODEL_ANIM';
import { db } from '../data/tables/db';
import { mgrAlert } from '../hub/mgrAlert';

type Places = readonly (readonly [x: number, y: number])[];

interface Praise {
  readonly sound: SoundId;
  readonly clip: AnimationId;
  readonly blinks?: true;
  readonly stars?: EffectId;
  /** From the middle of the screen, for a height of 1024. */
  readonly places?: Places;
}
const bothSides = (y: number): Places => [
  [-90, y],
  [90, y],
];

const { HUFU_ZANTONG1, HUFU_ZANTONG2, HUFU_ZANTONG3 } = MODEL_ANIM;
const [brows, eyes, cheeks, lips] = ['meimao', 'eye', 'saihong', 'zuichun'].map((name) => `83_ui_once_star_01_${name}`);
const [BRUSH, POWDER, CLOTH, COMB] = ['fx_brush', 'fx_powder', 'fx_cloth', 'fx_comb'];
const brushed: Praise = { sound: BRUSH, clip: HUFU_ZANTONG1, blinks: true };

/** By part type. */
const MAKEUP: Readonly<Record<number, Praise>> = {
  0: { ...brushed, stars: brows, places: bothSides(-110) },
  1: brushed,
  2: { ...brushed, sound: POWDER },
  3: { ...brushed, stars: eyes, places: bothSides(-40) },
  4: { sound: POWDER, clip: HUFU_ZANTONG3, stars: cheeks, places: bothSides(20) },
  5: { sound: BRUSH, clip: HUFU_ZANTONG2, stars: lips, places: [[0, 80]] },
  6: brushed,
};
const HAIR = 8;

const NEAR = 0;
const [SECONDS, LINGER] = [2, 1];
const DESIGN_HEIGHT = 1024;

/** So that it comes at once. */
export function addPraiseFiles(loader: ResLoader) {
  loader.addAnimationId(MODEL_ANIM.HUFU_IDLE);
  for (const { clip, stars } of Object.values(MAKEUP)) {
    loader.addAnimationId(clip);
    if (stars) loader.addParticleId(stars);
  }
}

export function playPraise(avatar: RoleAvatar, type: PartType) {
  const praise = MAKEUP[type];
  if (!praise) return mgrSound.playSound(type === HAIR ? COMB : CLOTH);
  const isNear = db.get_part_type_db(type)?.cameraIdx === NEAR;
  mgrSound.playSound(praise.sound);
  avatar.playAnimation(praise.clip, undefined, isNear ? MODEL_ANIM.HUFU_IDLE : MODEL_ANIM.MAIN_IDLE);
  if (praise.blinks) avatar.playZaYang();
  const scale = _G.canvasHeight / DESIGN_HEIGHT;
  for (const [x, y] of praise.places ?? []) {
    const point = { x: _G.centerX + x * scale, y: _G.centerY + y * scale };
    mgrAlert.playParticleEffect(praise.stars!, point, SECONDS, LINGER);
  }
}
