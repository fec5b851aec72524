/** The films in which characters say goodbye. Each goes home in the thing that she came with. */
import { after, dissolve, FPS, voice } from '../../../../scripts/timeline/deeds';
import { type FilmScript, StoryFilm } from '../../../../scripts/timeline/StoryFilm';
import { FILM_CUES } from '../filmCues';

const GOODBYE = after(1.9, voice('zx_15'));

export class YiKeFuJieChuAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.ykfjcqy,
    isSudden: true,
    start: [GOODBYE, after(85 / FPS, dissolve('yry_ps'))],
  };
}
export class ChanGongZhuJieChuAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.cgzjcqy,
    isSudden: true,
    start: [GOODBYE],
  };
}
export class MengJingKeCenJieChuAnim extends StoryFilm {
  protected readonly script: FilmScript = { cues: FILM_CUES.hskcjcqy, isSudden: true, start: [GOODBYE] };
}
export class ShaoNvQiongQuJieChuAnim extends StoryFilm {
  protected readonly script: FilmScript = { cues: FILM_CUES.dqqjcqy, isSudden: true, start: [GOODBYE] };
}
export class JiangGongZhuJcqyAnim extends StoryFilm {
  protected readonly script: FilmScript = { cues: FILM_CUES.jgzjcqy, start: [GOODBYE] };
}
export class KuangYiJieChuAnim extends StoryFilm {
  protected readonly script: FilmScript = { cues: FILM_CUES.kuangyijcqy, isSudden: true, start: [GOODBYE] };
}
export class XinZhuoYunJieChuAnim extends StoryFilm {
  protected readonly script: FilmScript = { cues: FILM_CUES.xinzhuoyunjcqy, isSudden: true, start: [GOODBYE] };
}
export class PuWanJunSuBaiJieChuAnim extends StoryFilm {
  protected readonly script: FilmScript = { cues: FILM_CUES.smtpwj_jcqy, isSudden: true, start: [GOODBYE] };
}
