/**
 * The characters whose contract is made or ended in a film of their own instead of the usual scene. Their rows of
 * `role_contract_db` name such a film by two words: one to play it and one to load it.
 */
import type { ContractIdx, RoleContractRow } from '../../../../contracts/rows';
import type { StoryFilm } from '../../../../scripts/timeline/StoryFilm';
import type { FILM_CUES } from '../filmCues';
import * as contract from './contractFilms';
import * as farewell from './farewellFilms';

export interface OwnFilm {
  readonly resFunc: string;
  readonly film: keyof typeof FILM_CUES;
  /** The characters whose clothes are worn in the film. */
  readonly roles: readonly ContractIdx[];
  /** `before` is the previous character, who may have a part in the film. */
  readonly make: (before: ContractIdx) => StoryFilm;
  readonly showsTheOneBefore?: true;
}
type Pair = readonly [playFunc: string, film: OwnFilm];

/** The film that `playContractAnimLJW` plays is loaded by `addContractAnimLJWRes`, and so on. */
const own = (playFunc: string, film: OwnFilm['film'], type: new () => StoryFilm, ...roles: ContractIdx[]): Pair => [
  playFunc,
  { resFunc: `${playFunc.replace('play', 'add')}Res`, film, roles, make: () => new type() },
];

// biome-ignore format: one film a line
const CONTRACTS = new Map<string, OwnFilm>([
  own('playContractAnimLJW', 'lanjiaowei', contract.JiaoWeiContractAnim, 9, 16),
  own('playContractAnimTZZ', 'tzzqiyue', contract.TanZhenZhenContractAnim, 18, 16),
  ['playContractAnimYKF', {
    resFunc: 'addContractAnimYKFRes', film: 'ykfqy', roles: [20], showsTheOneBefore: true,
    make: (before) => new contract.YiKeFuContractAnim(before),
  }],
  own('playContractAnimZSY', 'wpxqiyue', contract.ZouSongYiContractAnim, 1, 21),
  own('playContractAnimCGZ', 'cgzdjqy', contract.ChanGongZhuContractAnim, 21, 22),
  own('playContractAnimMJKC', 'hskcdjqy', contract.MengJingKeCenContractAnim, 14, 22, 23),
  own('playContractAnimSNQQ', 'duqiongqu', contract.ShaoNvQiongQuContractAnim, 24, 7),
  own('playContractAnimHJTGZ', 'zsyqy', contract.HuanJingTangGongZhuContractAnim, 25, 1, 22),
  own('playContractAnimGZKC', 'gongzhukecenqy', contract.GongZhuKeCenContractAnim, 14, 3, 26),
  own('playContractAnimJgz', 'jgzdjqy', contract.JiangGongZhuDjqyAnim, 27),
  own('playContractAnimLtwj', 'pwj_djqy', contract.LeiTingWanJunDjqyAnim, 0, 28),
  own('playContractAnimTmkc', 'tongmouzhili', contract.TongMouKeCenAnim, 29),
  own('playContractAnimSsgz', 'shengshaogongzhuqy', contract.ShengShaoGongZhuContractAnim, 31),
  own('playContractAnimKy', 'kuangyidjqy', contract.KuangYiContractAnim, 32),
  own('playContractAnimXinZhuoYun', 'xinzhuoyundjqy', contract.XinZhuoYunContractAnim, 33),
  own('playContractAnimPuWanJunSuBai', 'smtpwj_djqy', contract.PuWanJunSuBaiContractAnim, 34),
  own('playContractAnimSuoMiaoTaoTanZhenZhen', 'tzz_gangqin_qiyue', contract.SuoMiaoTaoTanZhenZhenContractAnim, 35),
  own('playContractAnimDuoCongGongZhu', 'dcgz_djqy', contract.DuoCongGongZhuContractAnim, 36),
  own('playContractAnimDaGongZhu', 'da_djqy', contract.DaGongZhuContractAnim, 37),
]);

// biome-ignore format: one film a line
const FAREWELLS = new Map<string, OwnFilm>([
  own('playJieChuAnimYKF', 'ykfjcqy', farewell.YiKeFuJieChuAnim, 20),
  own('playJieChuAnimCGZ', 'cgzjcqy', farewell.ChanGongZhuJieChuAnim, 22),
  own('playJieChuAnimMJKC', 'hskcjcqy', farewell.MengJingKeCenJieChuAnim, 23),
  own('playJieChuAnimSNQQ', 'dqqjcqy', farewell.ShaoNvQiongQuJieChuAnim, 24),
  own('playJieChuAnimJgz', 'jgzjcqy', farewell.JiangGongZhuJcqyAnim, 27),
  own('playJieChuAnimKy', 'kuangyijcqy', farewell.KuangYiJieChuAnim, 32),
  own('playJieChuAnimXinZhuoYun', 'xinzhuoyunjcqy', farewell.XinZhuoYunJieChuAnim, 33),
  own('playJieChuAnimPuWanJunSuBai', 'smtpwj_jcqy', farewell.PuWanJunSuBaiJieChuAnim, 34),
]);

/** Both words must belong to the same film. */
function find(films: ReadonlyMap<string, OwnFilm>, playFunc = '', resFunc = ''): OwnFilm | null {
  const film = films.get(playFunc);
  return film?.resFunc === resFunc ? film : null;
}

type Row = Readonly<Pick<RoleContractRow, 'contractFunc' | 'contractResFunc' | 'jieChuFunc' | 'jieChuResFunc'>>;
export const contractFilmOf = (row?: Row) => find(CONTRACTS, row?.contractFunc, row?.contractResFunc);
export const farewellFilmOf = (row?: Row) => find(FAREWELLS, row?.jieChuFunc, row?.jieChuResFunc);
