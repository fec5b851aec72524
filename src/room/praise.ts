/** The reaction to a new part: a sound, and for makeup also the doll's thanks and stars where it was put on. */
import type { RoleAvatar } from '../avatar/doll/RoleAvatar';
import type { AnimationId, EffectId, PartType, SoundId } from '../contracts/rows';
import { _G } from '../core/_G';
import { DESIGN } from '../core/DESIGN';
import type { ResLoader } from '../core/load/ResLoader';
import { mgrSound } from '../core/sound/mgrSound';
import { MODEL_ANIM } from '../data/constants/MODEL_ANIM';
import { PART_TYPE } from '../data/constants/PART_TYPE';
import { db } from '../data/tables/db';
import { mgrAlert } from '../hub/mgrAlert';
import type { Point } from '../tables/types';
import { CAMERA_VIEW } from './scenes/CAMERA_VIEW';

type Places = readonly Point[];

interface Praise {
  readonly sound: SoundId;
  readonly clip: AnimationId;
  readonly blinks?: true;
  readonly stars?: EffectId;
  /** Where the stars appear, from the middle of a screen that is 1024 high. */
  readonly places?: Places;
}
const bothSides = (y: number): Places => [
  [-90, y],
  [90, y],
];

const { HUFU_ZANTONG1, HUFU_ZANTONG2, HUFU_ZANTONG3 } = MODEL_ANIM;
const starsOn = (place: string) => `83_ui_once_star_01_${place}`;
const BRUSH = 'fx_brush';
const POWDER = 'fx_powder';
const brushed: Praise = { sound: BRUSH, clip: HUFU_ZANTONG1, blinks: true };

/** The praise for each type of makeup. */
const MAKEUP: Readonly<Record<number, Praise>> = {
  [PART_TYPE.eyebrows]: { ...brushed, stars: starsOn('meimao'), places: bothSides(-110) },
  [PART_TYPE.lashes]: brushed,
  [PART_TYPE.eyeShadow]: { ...brushed, sound: POWDER },
  [PART_TYPE.lenses]: { ...brushed, stars: starsOn('eye'), places: bothSides(-40) },
  [PART_TYPE.blush]: { sound: POWDER, clip: HUFU_ZANTONG3, stars: starsOn('saihong'), places: bothSides(20) },
  [PART_TYPE.lips]: { sound: BRUSH, clip: HUFU_ZANTONG2, stars: starsOn('zuichun'), places: [[0, 80]] },
  [PART_TYPE.sticker]: brushed,
};
/** All other garments rustle. */
const GARMENTS: Readonly<Record<number, SoundId>> = { [PART_TYPE.hair]: 'fx_comb', [PART_TYPE.dress]: 'fx_zip' };
/** Seconds that the stars play, and seconds that they linger. */
const SECONDS = 2;
const LINGER = 1;

/** Adds the clips and effects of all praise to a loader, so that they play without delay. */
export function addPraiseFiles(loader: ResLoader) {
  loader.addAnimationId(MODEL_ANIM.HUFU_IDLE);
  for (const { clip, stars } of Object.values(MAKEUP)) {
    loader.addAnimationId(clip);
    loader.addParticleId(stars);
  }
}

/** What is heard when somebody puts on a part of this type. */
export const soundOfPart = (type: PartType): SoundId => MAKEUP[type]?.sound ?? GARMENTS[type] ?? 'fx_cloth';

export function playPraise(avatar: RoleAvatar, type: PartType) {
  mgrSound.playSound(soundOfPart(type));
  const praise = MAKEUP[type];
  if (!praise) return;
  const isNear = db.get_part_type_db(type)?.cameraIdx === CAMERA_VIEW.near;
  avatar.playAnimation(praise.clip, undefined, isNear ? MODEL_ANIM.HUFU_IDLE : MODEL_ANIM.MAIN_IDLE);
  if (praise.blinks) avatar.playZaYang();
  const scale = _G.canvasHeight / DESIGN.height;
  for (const [x, y] of praise.places ?? []) {
    const point = { x: _G.centerX + x * scale, y: _G.centerY + y * scale };
    mgrAlert.playParticleEffect(praise.stars!, point, SECONDS, LINGER);
  }
}
