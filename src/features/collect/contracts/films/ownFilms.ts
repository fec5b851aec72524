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

const own = (
  playFunc: string,
  resFunc: string,
  film: OwnFilm['film'],
  make: OwnFilm['make'],
  ...roles: ContractIdx[]
): Pair => [playFunc, { resFunc, film, roles, make }];

// biome-ignore format: one film a line
const CONTRACTS = new Map<string, OwnFilm>([
  own('playContractAnimLJW', 'addContractAnimLJWRes', 'lanjiaowei', () => new contract.JiaoWeiContractAnim(), 9, 16),
  own('playContractAnimTZZ', 'addContractAnimTZZRes', 'tzzqiyue', () => new contract.TanZhenZhenContractAnim(), 18, 16),
  ['playContractAnimYKF', {
    resFunc: 'addContractAnimYKFRes', film: 'ykfqy', roles: [20], showsTheOneBefore: true,
    make: (before) => new contract.YiKeFuContractAnim(before),
  }],
  own('playContractAnimZSY', 'addContractAnimZSYRes', 'wpxqiyue', () => new contract.ZouSongYiContractAnim(), 1, 21),
  own('playContractAnimCGZ', 'addContractAnimCGZRes', 'cgzdjqy', () => new contract.ChanGongZhuContractAnim(), 21, 22),
  own('playContractAnimMJKC', 'addContractAnimMJKCRes', 'hskcdjqy', () => new contract.MengJingKeCenContractAnim(), 14, 22, 23),
  own('playContractAnimSNQQ', 'addContractAnimSNQQRes', 'duqiongqu', () => new contract.ShaoNvQiongQuContractAnim(), 24, 7),
  own('playContractAnimHJTGZ', 'addContractAnimHJTGZRes', 'zsyqy', () => new contract.HuanJingTangGongZhuContractAnim(), 25, 1, 22),
  own('playContractAnimGZKC', 'addContractAnimGZKCRes', 'gongzhukecenqy', () => new contract.GongZhuKeCenContractAnim(), 14, 3, 26),
  own('playContractAnimJgz', 'addContractAnimJgzRes', 'jgzdjqy', () => new contract.JiangGongZhuDjqyAnim(), 27),
  own('playContractAnimLtwj', 'addContractAnimLtwjRes', 'pwj_djqy', () => new contract.LeiTingWanJunDjqyAnim(), 0, 28),
  own('playContractAnimTmkc', 'addContractAnimTmkcRes', 'tongmouzhili', () => new contract.TongMouKeCenAnim(), 29),
  own('playContractAnimSsgz', 'addContractAnimSsgzRes', 'shengshaogongzhuqy', () => new contract.ShengShaoGongZhuContractAnim(), 31),
  own('playContractAnimKy', 'addContractAnimKyRes', 'kuangyidjqy', () => new contract.KuangYiContractAnim(), 32),
  own('playContractAnimXinZhuoYun', 'addContractAnimXinZhuoYunRes', 'xinzhuoyundjqy', () => new contract.XinZhuoYunContractAnim(), 33),
  own('playContractAnimPuWanJunSuBai', 'addContractAnimPuWanJunSuBaiRes', 'smtpwj_djqy', () => new contract.PuWanJunSuBaiContractAnim(), 34),
  own('playContractAnimSuoMiaoTaoTanZhenZhen', 'addContractAnimSuoMiaoTaoTanZhenZhenRes', 'tzz_gangqin_qiyue', () => new contract.SuoMiaoTaoTanZhenZhenContractAnim(), 35),
  own('playContractAnimDuoCongGongZhu', 'addContractAnimDuoCongGongZhuRes', 'dcgz_djqy', () => new contract.DuoCongGongZhuContractAnim(), 36),
  own('playContractAnimDaGongZhu', 'addContractAnimDaGongZhuRes', 'da_djqy', () => new contract.DaGongZhuContractAnim(), 37),
]);

// biome-ignore format: one film a line
const FAREWELLS = new Map<string, OwnFilm>([
  own('playJieChuAnimYKF', 'addJieChuAnimYKFRes', 'ykfjcqy', () => new farewell.YiKeFuJieChuAnim(), 20),
  own('playJieChuAnimCGZ', 'addJieChuAnimCGZRes', 'cgzjcqy', () => new farewell.ChanGongZhuJieChuAnim(), 22),
  own('playJieChuAnimMJKC', 'addJieChuAnimMJKCRes', 'hskcjcqy', () => new farewell.MengJingKeCenJieChuAnim(), 23),
  own('playJieChuAnimSNQQ', 'addJieChuAnimSNQQRes', 'dqqjcqy', () => new farewell.ShaoNvQiongQuJieChuAnim(), 24),
  own('playJieChuAnimJgz', 'addJieChuAnimJgzRes', 'jgzjcqy', () => new farewell.JiangGongZhuJcqyAnim(), 27),
  own('playJieChuAnimKy', 'addJieChuAnimKyRes', 'kuangyijcqy', () => new farewell.KuangYiJieChuAnim(), 32),
  own('playJieChuAnimXinZhuoYun', 'addJieChuAnimXinZhuoYunRes', 'xinzhuoyunjcqy', () => new farewell.XinZhuoYunJieChuAnim(), 33),
  own('playJieChuAnimPuWanJunSuBai', 'addJieChuAnimPuWanJunSuBaiRes', 'smtpwj_jcqy', () => new farewell.PuWanJunSuBaiJieChuAnim(), 34),
]);

/** Both words must belong to the same film. */
function find(films: ReadonlyMap<string, OwnFilm>, playFunc = '', resFunc = ''): OwnFilm | null {
  const film = films.get(playFunc);
  return film?.resFunc === resFunc ? film : null;
}

type Row = Readonly<Pick<RoleContractRow, 'contractFunc' | 'contractResFunc' | 'jieChuFunc' | 'jieChuResFunc'>>;
export const contractFilmOf = (row?: Row) => find(CONTRACTS, row?.contractFunc, row?.contractResFunc);
export const farewellFilmOf = (row?: Row) => find(FAREWELLS, row?.jieChuFunc, row?.jieChuResFunc);
