/**
 * The characters who can be under contract, and how they are collected. A new player chooses one of the first seven.
 */
import { MODEL_ANIM } from '../../src/data/constants/MODEL_ANIM';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { ANIMATION_DB_ID } from '../../src/data/constants/resourceIds';
import type { TableContent } from '../../src/tables/registry';
import { CONTRACT_TYPE, type RoleContractRow } from '../../src/tables/roles';
import { clothesForBall } from '../dances/ballClothes';
import type { ToneName } from '../kit/theme/color';
import { bustOf, characters, DEER, figureOf, headOf, roleOf } from '../models/wardrobe/characters';
import { isOfType } from '../models/wardrobe/wear';
import { partners } from '../partners/partners';
import { byId } from '../pipeline/byId';
import { gemstones } from '../rooms/props/gemstones';
import pets from './collect_pet_db';
import partTypes from './part_type_db';

/** The chip of each character, by her contract index. Those that tests or shoes give are only shown. */
const chips: Readonly<Record<number, string>> = {
  0: 'pwj_chip',
  1: 'tgz_chip',
  2: 'ygz_chip',
  3: 'rq_chip',
  4: 'xk_chip',
  5: 'dr_chip',
  6: 'ghp_chip',
  7: 'dqq_chip',
  8: 'pz_chip',
  9: 'jjw_chip',
  10: 'qiuxuan_chip',
  11: 'pet_qiyuewanjun_chip',
  12: 'ningheng_chip',
  13: 'pet_shuizhiruiqiao_chip',
  14: 'kecen_chip',
  15: 'dairong_chip',
  16: 'lanjiaowei_key',
  17: 'ruanxiao_key',
  18: 'tanzhenzhen_key',
  19: 'zhuoyun_key',
  20: 'yikefu_chip',
  21: 'zou_song_yi_chip',
  22: 'chan_gong_zhu_chip',
  23: 'meng_jing_ke_cen_chip',
  24: 'shao_nv_qiong_qu_chip',
  25: 'huanjing_tang_gong_zhu_chip',
  26: 'gongzhukecen_chip',
  27: 'jgz_gemstone',
  28: 'ltwj_chip',
  29: 'tm_kc_chip',
  30: 'xjgz_chip',
  31: 'ssgz_chip',
  32: 'ky_chip',
  33: 'new_zhuoyun_chip',
  34: 'pwjsb_chip',
  35: 'smttzz_chip',
  36: 'dcgz_chip',
  37: 'jgz_chip',
};
type Groups<Size extends number> = Readonly<Record<Size, readonly number[]>>;
/** The contract indexes of the characters, grouped by the number of pieces on their boards. */
const boards: Groups<4 | 6 | 9> = {
  4: [3, 10, 16, 22, 37],
  6: [1, 12, 17, 18, 19, 20, 21, 23, 25, 26, 28],
  9: [15],
};
/** The contract indexes, grouped by the number of tests that unlock the character. */
const tests: Groups<1 | 3 | 4 | 6> = {
  1: [4, 5, 6, 101, 102],
  3: [0],
  4: [2, 3, 7, 8, 14],
  6: [1, 12, 30, 31, 32],
};
/** The contract indexes, grouped by their page of the picture scroll. */
const pages: Groups<1 | 2 | 3 | 4 | 5> = {
  1: [14, 17, 18, 19, 26, 29, 33, 35, 36],
  2: [3, 4, 5, 6, 10, 11, 15, 16],
  3: [0, 1, 9, 12, 13, 20, 24, 28, 32, 34, 37],
  4: [2, 7, 8, 27, 30, 31],
  5: [21, 22, 23, 25],
};
function groupOf<Size extends number>(groups: Groups<Size>, index: number): Size | undefined {
  const found = Object.entries<readonly number[]>(groups).find(([, members]) => members.includes(index));
  return found && (Number(found[0]) as Size);
}

/** Partners who look like a character, by her contract index. Nobody dances with a partner who looks like herself. */
const lookalikes: Readonly<Record<number, number>> = { 8: 6, 10: 4, 19: 7, 24: 2, 37: 9 };

const special: Readonly<Record<number, RoleContractRow['type']>> = {
  101: CONTRACT_TYPE.firePower,
  102: CONTRACT_TYPE.waterPower,
};
/** The numbers of the gem models. There are more characters than gems, so the list repeats. */
const GEMS = ['01', '02', '03', '04', '05', '06', '07', '08', '09', '10', '11', '12', '13', '14', '19', '20'];

/** The light of a doll's contract has the colour of her gem. */
const LIGHTS: Partial<Record<ToneName, string>> = {
  pink: 'e_pwj_lizi_01',
  lilac: 'e_tgz_lizi_01',
  rose: 'e_ygz_lizi_01',
  sky: 'e_rq_lizi_01',
  mint: 'e_xk_lizi_01',
  gold: 'e_dr_lizi_01',
  peach: 'e_qx_lizi_01',
};
/** These dolls make a more splendid turn than the others. */
const GRAND: readonly number[] = [2, 6, 10, 27];

const dollContract = (contractIdx: number, gem: string): Partial<RoleContractRow> => ({
  effectId: LIGHTS[gemstones[gem]![1]],
  ...(GRAND.includes(contractIdx)
    ? {
        bodyAnimationId: MODEL_ANIM.COME_ZHANSHI_QX,
        faceAnimationId: MODEL_ANIM.FACE_ZHANSHI_QX,
        shexiangjiAnimationId: MODEL_ANIM.SHEXIANGJI_ZHANSHI_QX,
      }
    : {
        bodyAnimationId: MODEL_ANIM.COME_ZHANSHI,
        faceAnimationId: MODEL_ANIM.FACE_ZHANSHI,
        shexiangjiAnimationId: MODEL_ANIM.SHEXIANGJI_ZHANSHI,
      }),
});

/**
 * The characters with their own film for their contract, and for its end. The two words for a film are built from
 * these: `playContractAnimKy` and `addContractAnimKyRes`.
 */
const contractFilms: Readonly<Record<number, string>> = {
  16: 'LJW',
  18: 'TZZ',
  20: 'YKF',
  21: 'ZSY',
  22: 'CGZ',
  23: 'MJKC',
  24: 'SNQQ',
  25: 'HJTGZ',
  26: 'GZKC',
  27: 'Jgz',
  28: 'Ltwj',
  29: 'Tmkc',
  31: 'Ssgz',
  32: 'Ky',
  33: 'XinZhuoYun',
  34: 'PuWanJunSuBai',
  35: 'SuoMiaoTaoTanZhenZhen',
  36: 'DuoCongGongZhu',
  37: 'DaGongZhu',
};
const hasFarewellFilm: readonly number[] = [20, 22, 23, 24, 27, 32, 33, 34];
const filmsOf = (contractIdx: number): Partial<RoleContractRow> => {
  const film = contractFilms[contractIdx];
  return {
    ...(film && { contractFunc: `playContractAnim${film}`, contractResFunc: `addContractAnim${film}Res` }),
    ...(hasFarewellFilm.includes(contractIdx) && {
      jieChuFunc: `playJieChuAnim${film}`,
      jieChuResFunc: `addJieChuAnim${film}Res`,
    }),
  };
};

const HUMAN_CONTRACT: Partial<RoleContractRow> = {
  bodyAnimationId: MODEL_ANIM.COME_ZHANSHI,
  faceAnimationId: MODEL_ANIM.FACE_ZHANSHI,
  shexiangjiAnimationId: ANIMATION_DB_ID.shexiangji_rl_ptqy_ptqy03,
};

/**
 * If an outfit leaves out a type, a doll takes it from the character under contract, so that everybody would wear that
 * character's wings. So an outfit names every type, even if its part is "no wings".
 */
function withUsualParts(parts: readonly string[]): string[] {
  const isWorn = (type: number) => parts.some((part) => isOfType(part, type));
  const usual = Object.values(partTypes).flatMap(({ id, defaultPartId }) =>
    defaultPartId && !isWorn(id) ? defaultPartId : [],
  );
  return [...parts, ...usual];
}

const row = (contractIdx: number): RoleContractRow => {
  const { name, isHuman, parts } = characters[contractIdx]!;
  const defaultParts = withUsualParts(parts);
  const head = headOf(contractIdx);
  const figure = figureOf(contractIdx);
  const gem = `gemstone${GEMS[contractIdx % GEMS.length]}`;
  return {
    contractIdx,
    id: contractIdx,
    name,
    roleId: roleOf(contractIdx),
    type: special[contractIdx] ?? (isHuman ? CONTRACT_TYPE.human : CONTRACT_TYPE.doll),
    order: contractIdx,
    headIcon: head,
    contractImage: bustOf(contractIdx),
    collectImage: figure,
    collectGrayImage: figureOf(contractIdx, true),
    roleChangeEntryIcon: chips[contractIdx] ? `res/icon/${chips[contractIdx]}.png` : head,
    defaultParts,
    danceDefaultParts: clothesForBall(contractIdx, defaultParts),
    defaultXieZi: defaultParts.filter((id) => isOfType(id, PART_TYPE.shoes)),
    gemstoneModelId: isHuman ? 'magicbook' : gem,
    ...(isHuman ? HUMAN_CONTRACT : dollContract(contractIdx, gem)),
    ...filmsOf(contractIdx),
    chipId: chips[contractIdx],
    showFragmentNum: groupOf(boards, contractIdx),
    unlockTestCount: groupOf(tests, contractIdx),
    collectType: groupOf(pages, contractIdx),
    fashionShowNpcId: contractIdx % partners.length,
    npcMapId: lookalikes[contractIdx],
  };
};

/** The fate test brings the deer, and a player who meets it may call it at once. */
const deer: RoleContractRow = {
  contractIdx: DEER,
  id: DEER,
  name: pets[1].name,
  roleId: roleOf(DEER),
  type: CONTRACT_TYPE.deer,
  order: DEER,
  headIcon: pets[1].collectIcon,
  contractImage: pets[1].petImage,
  defaultParts: [],
  gemstoneModelId: 'gemstone01',
  unlockTestCount: 0,
};

const rows = Object.keys(characters).map((index) => row(Number(index)));

export default byId([...rows, deer]) satisfies TableContent<'role_contract_db'>;
