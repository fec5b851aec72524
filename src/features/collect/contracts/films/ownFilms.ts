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

/** The name `ContractAnimLJW` stands for the words `playContractAnimLJW` and `addContractAnimLJWRes`. */
const own = (name: string, film: OwnFilm['film'], type: new () => StoryFilm, ...roles: ContractIdx[]): Pair => [
  `play${name}`,
  { resFunc: `add${name}Res`, film, roles, make: () => new type() },
];

// biome-ignore format: one film a line
const CONTRACTS = new Map<string, OwnFilm>([
  own('ContractAnimLJW', 'lanjiaowei', contract.JiaoWeiContractAnim, 9, 16),
  own('ContractAnimTZZ', 'tzzqiyue', contract.TanZhenZhenContractAnim, 18, 16),
  ['playContractAnimYKF', {
    resFunc: 'addContractAnimYKFRes', film: 'ykfqy', roles: [20], showsTheOneBefore: true,
    make: (before) => new contract.YiKeFuContractAnim(before),
  }],
  own('ContractAnimZSY', 'wpxqiyue', contract.ZouSongYiContractAnim, 1, 21),
  own('ContractAnimCGZ', 'cgzdjqy', contract.ChanGongZhuContractAnim, 21, 22),
  own('ContractAnimMJKC', 'hskcdjqy', contract.MengJingKeCenContractAnim, 14, 22, 23),
  own('ContractAnimSNQQ', 'duqiongqu', contract.ShaoNvQiongQuContractAnim, 24, 7),
  own('ContractAnimHJTGZ', 'zsyqy', contract.HuanJingTangGongZhuContractAnim, 25, 1, 22),
  own('ContractAnimGZKC', 'gongzhukecenqy', contract.GongZhuKeCenContractAnim, 14, 3, 26),
  own('ContractAnimJgz', 'jgzdjqy', contract.JiangGongZhuDjqyAnim, 27),
  own('ContractAnimLtwj', 'pwj_djqy', contract.LeiTingWanJunDjqyAnim, 0, 28),
  own('ContractAnimTmkc', 'tongmouzhili', contract.TongMouKeCenAnim, 29),
  own('ContractAnimSsgz', 'shengshaogongzhuqy', contract.ShengShaoGongZhuContractAnim, 31),
  own('ContractAnimKy', 'kuangyidjqy', contract.KuangYiContractAnim, 32),
  own('ContractAnimXinZhuoYun', 'xinzhuoyundjqy', contract.XinZhuoYunContractAnim, 33),
  own('ContractAnimPuWanJunSuBai', 'smtpwj_djqy', contract.PuWanJunSuBaiContractAnim, 34),
  own('ContractAnimSuoMiaoTaoTanZhenZhen', 'tzz_gangqin_qiyue', contract.SuoMiaoTaoTanZhenZhenContractAnim, 35),
  own('ContractAnimDuoCongGongZhu', 'dcgz_djqy', contract.DuoCongGongZhuContractAnim, 36),
  own('ContractAnimDaGongZhu', 'da_djqy', contract.DaGongZhuContractAnim, 37),
]);

// biome-ignore format: one film a line
const FAREWELLS = new Map<string, OwnFilm>([
  own('JieChuAnimYKF', 'ykfjcqy', farewell.YiKeFuJieChuAnim, 20),
  own('JieChuAnimCGZ', 'cgzjcqy', farewell.ChanGongZhuJieChuAnim, 22),
  own('JieChuAnimMJKC', 'hskcjcqy', farewell.MengJingKeCenJieChuAnim, 23),
  own('JieChuAnimSNQQ', 'dqqjcqy', farewell.ShaoNvQiongQuJieChuAnim, 24),
  own('JieChuAnimJgz', 'jgzjcqy', farewell.JiangGongZhuJcqyAnim, 27),
  own('JieChuAnimKy', 'kuangyijcqy', farewell.KuangYiJieChuAnim, 32),
  own('JieChuAnimXinZhuoYun', 'xinzhuoyunjcqy', farewell.XinZhuoYunJieChuAnim, 33),
  own('JieChuAnimPuWanJunSuBai', 'smtpwj_jcqy', farewell.PuWanJunSuBaiJieChuAnim, 34),
]);

/** Both words must belong to the same film. */
function find(films: ReadonlyMap<string, OwnFilm>, playFunc = '', resFunc = ''): OwnFilm | null {
  const film = films.get(playFunc);
  return film?.resFunc === resFunc ? film : null;
}

type Row = Readonly<Pick<RoleContractRow, 'contractFunc' | 'contractResFunc' | 'jieChuFunc' | 'jieChuResFunc'>>;
export const contractFilmOf = (row?: Row) => find(CONTRACTS, row?.contractFunc, row?.contractResFunc);
export const farewellFilmOf = (row?: Row) => find(FAREWELLS, row?.jieChuFunc, row?.jieChuResFunc);
