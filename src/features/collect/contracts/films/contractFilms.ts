/**
 * The films in which characters make their contracts. Each shows how she meets the player, and waits for the player's
 * taps.
 */
import type { ContractIdx } from '../../../../contracts/rows';
import { PART_TYPE } from '../../../../data/constants/PART_TYPE';
import { isHuman } from '../../../../data/tables/characters';
import { db } from '../../../../data/tables/db';
import type { NamedCues } from '../../../../scripts/timeline/cues';
import {
  after,
  afterFrames,
  changeInto,
  dissolve,
  FPS,
  goOn,
  hide,
  jump,
  showPart,
  sound,
  stiffen,
  voice,
  wearOnly,
} from '../../../../scripts/timeline/deeds';
import { type FilmScript, StoryFilm } from '../../../../scripts/timeline/StoryFilm';
import { FILM_CUES } from '../filmCues';

/** What the cicada princess wears in the films of others, besides the clothes of her contract. */
export const HER_BROWS = '20061';
export const HER_GLOVES = '25061';
export const CICADA_PRINCESS = 22;

/** A girl meets her reflection, who steps out of the mirror. */
export class JiaoWeiContractAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.lanjiaowei,
    stops: [[after(122 / FPS, dissolve('mirror'), hide('eff_mirror'))], [voice('wenrou'), after(6.7, goOn)]],
  };
}
/** The moon brings a friend. */
export class TanZhenZhenContractAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.tzzqiyue,
    ready: [stiffen(0), stiffen(1)],
    stops: [[], [voice('wenrou'), after(7.7, goOn)]],
  };
}
/** At twelve, somebody comes out of the clock. */
export class YiKeFuContractAnim extends StoryFilm {
  protected readonly script: FilmScript;

  /** The previous character stands at the clock. */
  constructor(readonly oldContractIdx: ContractIdx) {
    super();
    const [before, her] = FILM_CUES.ykfqy.figures;
    const cues: NamedCues = {
      ...FILM_CUES.ykfqy,
      figures: [{ ...before, role: oldContractIdx, isHuman: isHuman(db.get_role_contract_db(oldContractIdx)) }, her],
    };
    this.script = {
      cues,
      start: [voice('zx_11'), after(55 / FPS, voice('zx_12'))],
      stops: [
        [
          voice('zx_03'),
          after(38 / FPS, voice('zx_04')),
          after(53 / FPS, voice('zx_13')),
          after(70 / FPS, voice('zx_06')),
          after(5.3, voice('zx_14')),
          after(5.5, dissolve('xianshi', 'jingzhong')),
        ],
        [after(248 / FPS, jump(740))],
      ],
    };
  }
}
/** A snowflake makes winter, and a snowman. */
export class ZouSongYiContractAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.wpxqiyue,
    stops: [[after(35 / FPS, changeInto(0, 21))]],
  };
}
/** A princess sleeps in a green bud. */
export class ChanGongZhuContractAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.cgzdjqy,
    ready: [wearOnly(1, CICADA_PRINCESS, HER_BROWS)],
    stops: [[after(6.1, voice('cgz_01'))], [after(19 / FPS, voice('cgz_02')), after(56 / FPS, voice('cgz_03'))]],
  };
}
/** A soap bubble holds a dream. */
export class MengJingKeCenContractAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.hskcdjqy,
    ready: [wearOnly(1, CICADA_PRINCESS, HER_BROWS, HER_GLOVES)],
    start: [after(47 / FPS, voice('cgz_1'))],
    stops: [
      [voice('cgz_5'), after(2, changeInto(0, 23)), after(3.3, voice('cgz_2'))],
      [voice('cgz_3'), after(2.4, voice('cgz_4')), after(208 / FPS + 1, goOn)],
    ],
  };
}
/** Kindness lets a rose open. */
export class ShaoNvQiongQuContractAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.duqiongqu,
    start: [after(0.9, voice('snqq_1'))],
    stops: [[after(44 / FPS, voice('snqq_2')), after(284 / FPS, voice('snqq_3'))]],
  };
}
/** A pearl under the sea gives her a new gown. */
export class HuanJingTangGongZhuContractAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.zsyqy,
    ready: [wearOnly(1, CICADA_PRINCESS, HER_BROWS, HER_GLOVES)],
    start: [voice('hjtgz_1'), after(1, voice('hjtgz_2'))],
    stops: [[after(7, changeInto(0, 25))], [voice('hjtgz_4')]],
  };
}
/** A pumpkin turns into a coach, and a schoolgirl into a princess. */
export class GongZhuKeCenContractAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.gongzhukecenqy,
    start: [after(3.9, voice('gzkc_1'))],
    stops: [
      [
        after(4 / FPS, voice('gzkc_2')),
        after(35 / FPS, voice('gzkc_3')),
        after(83 / FPS, voice('gzkc_4')),
        after(125 / FPS, changeInto(0, 26)),
      ],
    ],
  };
}
/** A kite carries her into the sky. */
export class JiangGongZhuDjqyAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.jgzdjqy,
    ready: [afterFrames(30, sound('tz')), afterFrames(285, sound('jgz'))],
  };
}
/** A little cloud gives her its lightning. */
export class LeiTingWanJunDjqyAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.pwj_djqy,
    stops: [[], [afterFrames(100, changeInto(0, 28))]],
  };
}
/** Out of a seed comes a tree in blossom. */
export class TongMouKeCenAnim extends StoryFilm {
  protected readonly script: FilmScript = { cues: FILM_CUES.tongmouzhili };
}
/** Her harp calls the birds of light. */
export class ShengShaoGongZhuContractAnim extends StoryFilm {
  protected readonly script: FilmScript = { cues: FILM_CUES.shengshaogongzhuqy };
}
/** A pawn hops over the board and becomes a queen. */
export class KuangYiContractAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.kuangyidjqy,
    stops: [[voice('ky_01')], [voice('ky_02')]],
  };
}
/** She paints a rainbow, and then her own wings. */
export class XinZhuoYunContractAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.xinzhuoyundjqy,
    ready: [showPart(0, PART_TYPE.wings, false)],
    stops: [[], [after(97 / FPS, showPart(0, PART_TYPE.wings, true))]],
  };
}
/** A paper crane calls its friends. */
export class PuWanJunSuBaiContractAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.smtpwj_djqy,
    stops: [[], [sound('pwjsbdjqy')]],
  };
}
/** She dances a tune on a piano as long as a room. */
export class SuoMiaoTaoTanZhenZhenContractAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.tzz_gangqin_qiyue,
    start: [sound('xtzz_4')],
  };
}
/** A great bell rings, and all the small ones answer. */
export class DuoCongGongZhuContractAnim extends StoryFilm {
  protected readonly script: FilmScript = { cues: FILM_CUES.dcgz_djqy };
}
/** Her little lantern lights a whole feast. */
export class DaGongZhuContractAnim extends StoryFilm {
  protected readonly script: FilmScript = { cues: FILM_CUES.da_djqy };
}
