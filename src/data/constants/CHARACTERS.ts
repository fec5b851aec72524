import type { AdPoint } from '../../contracts/ads';
import type { ItemId, PartId } from '../../contracts/rows';
import type { ChipGame } from '../../features/collect/roles/roleSources';
import type { JUMP_PANEL } from '../../tables/codes';

interface Facts {
  /** The item that is one chip of hers. */
  readonly chip: ItemId;
  /** How many chips bring her. */
  readonly chips: number;
  /** What counts as her chips, if the item is only their picture. */
  readonly chipsAre?: 'tests' | 'shoe' | 'dances';
  /** How many pieces the board with her picture has, on which a game shows a new chip. */
  readonly board?: 4 | 6 | 9;
  /** The game that gives her chips. A page explains this and leads there. */
  readonly wonIn?: ChipGame;
  /** Where her button leads without that page, or as soon as the player has all chips. */
  readonly leadsTo?: keyof typeof JUMP_PANEL;
  /** The ad that gives a chip after a game. */
  readonly ad?: AdPoint;
  /** The garments that come with her chips, one with each. She wears them in her pictures. */
  readonly gifts?: readonly PartId[];
  /** The name of the film in which her contract is made, see `ownFilms`. Others come in the usual scene. */
  readonly film?: string;
  /** Her contract also ends in a film of her own. */
  readonly hasFarewell?: true;
}
interface Character<Short extends string = string> extends Facts {
  /** Her name in the code, mostly the initials of the Chinese one. */
  readonly short: Short;
  readonly name: string;
  /** She is a person, and not a doll. */
  readonly isHuman: boolean;
}
const doll = <Short extends string>(short: Short, name: string, facts: Facts): Character<Short> => ({
  short,
  name,
  isHuman: false,
  ...facts,
});
const human = <Short extends string>(...facts: Parameters<typeof doll<Short>>): Character<Short> => ({
  ...doll(...facts),
  isHuman: true,
});

// biome-ignore format: two lines for a character
const characters = {
  0: doll('PWJ', '蒲婉筠', { chip: 'pwj_chip', chips: 3, chipsAre: 'tests', wonIn: 'CP_TEST' }),
  1: doll('TGZ', '棠公主', { chip: 'tgz_chip', chips: 6, chipsAre: 'tests', board: 6, wonIn: 'COURSE_MUSIC',
    ad: 'get_tanggongzhu_key' }),
  2: doll('YGZ', '瑶公主', { chip: 'ygz_chip', chips: 4, chipsAre: 'tests', wonIn: 'MAKE_BABY' }),
  3: doll('RQ', '芮荞', { chip: 'rq_chip', chips: 4, chipsAre: 'tests', board: 4, wonIn: 'MAKE_CLOTHES',
    ad: 'get_ruiqiao_key' }),
  4: doll('XK', '荇蔻', { chip: 'xk_chip', chips: 1, chipsAre: 'tests' }),
  5: doll('DR', '黛溶', { chip: 'dr_chip', chips: 1, chipsAre: 'tests' }),
  6: doll('GHP', '葛蕙萍', { chip: 'ghp_chip', chips: 1, chipsAre: 'tests' }),
  7: doll('DQQ', '毒琼蕖', { chip: 'dqq_chip', chips: 4, chipsAre: 'tests', wonIn: 'ROLE_TEST_PREVIEW_FATE' }),
  8: doll('PZ', '裴筝', { chip: 'pz_chip', chips: 4, chipsAre: 'tests', wonIn: 'ROLE_TEST_PREVIEW_CONSTELLATION' }),
  9: doll('JJW', '镜娇薇', { chip: 'jjw_chip', chips: 3, chipsAre: 'dances', wonIn: 'DANCE_DRAW_INSIDE' }),
  10: doll('QX', '秋萱', { chip: 'qiuxuan_chip', chips: 4, board: 4, wonIn: 'CLASS_ROOM', ad: 'get_qiuxuan_key' }),
  11: doll('QYWJ', '契约婉筠', { chip: 'pet_qiyuewanjun_chip', chips: 4, chipsAre: 'shoe', wonIn: 'SHOE' }),
  12: doll('NH', '宁蘅', { chip: 'ningheng_chip', chips: 6, chipsAre: 'tests', board: 6, wonIn: 'ANSWERING_GAME',
    ad: 'get_ningheng_key' }),
  13: doll('SZRQ', '水之芮荞', { chip: 'pet_shuizhiruiqiao_chip', chips: 6, chipsAre: 'shoe', wonIn: 'SHOE' }),
  14: human('KC', '柯岑', { chip: 'kecen_chip', chips: 4, chipsAre: 'tests', wonIn: 'CLASS_QUEEN' }),
  15: doll('AYDR', '暗影黛溶', { chip: 'dairong_chip', chips: 9, board: 9, wonIn: 'DOU_FU_GAME',
    ad: 'get_dairong_chip' }),
  16: doll('LJW', '蓝娇薇', { chip: 'lanjiaowei_key', chips: 4, board: 4, leadsTo: 'LAN_JIAO_WEI_CONTRACT',
    ad: 'get_jiaowei_key', film: 'LJW' }),
  17: human('RX', '阮绡', { chip: 'ruanxiao_key', chips: 5, board: 6, leadsTo: 'RUAN_XIAO_CONTRACT',
    ad: 'get_ruanxiao_key' }),
  18: human('TZZ', '谭蓁蓁', { chip: 'tanzhenzhen_key', chips: 5, board: 6, leadsTo: 'TAN_ZHEN_ZHEN_CONTRACT',
    ad: 'get_tanzhenzhen_key', film: 'TZZ' }),
  19: human('ZY', '卓芸', { chip: 'zhuoyun_key', chips: 5, board: 6, leadsTo: 'ZHUO_YUN_CONTRACT',
    ad: 'get_zhuoyun_key' }),
  20: human('YKF', '伊珂芙', { chip: 'yikefu_chip', chips: 6, board: 6, wonIn: 'FASHION_SHOW', ad: 'get_yikefu_key',
    film: 'YKF', hasFarewell: true }),
  21: human('ZSY', '邹凇怡', { chip: 'zou_song_yi_chip', chips: 6, board: 6, wonIn: 'FASHION_SKATING',
    ad: 'get_zousongyi_key', film: 'ZSY' }),
  22: human('CGZ', '蝉公主', { chip: 'chan_gong_zhu_chip', chips: 4, board: 4, wonIn: 'CHAN_GONG_ZHU_CONTRACT',
    leadsTo: 'CHAN_GONG_ZHU_CONTRACT', ad: 'get_changongzhu_chip', film: 'CGZ', hasFarewell: true }),
  23: human('MJKC', '梦境柯岑', { chip: 'meng_jing_ke_cen_chip', chips: 6, board: 6, wonIn: 'MENG_JING_KE_CEN_CONTRACT',
    film: 'MJKC', hasFarewell: true }),
  24: human('SNQQ', '少女琼蕖', { chip: 'shao_nv_qiong_qu_chip', chips: 6, chipsAre: 'shoe', wonIn: 'SHOE',
    film: 'SNQQ', hasFarewell: true }),
  25: human('HJTGZ', '幻境棠公主', { chip: 'huanjing_tang_gong_zhu_chip', chips: 6, board: 6, wonIn: 'DANCE_WITH_ME',
    film: 'HJTGZ' }),
  26: human('GZKC', '公主柯岑', { chip: 'gongzhukecen_chip', chips: 6, board: 6, wonIn: 'FASHION_SHOW',
    ad: 'get_gongzhukecen_chip', film: 'GZKC' }),
  27: doll('JGZ', '绛公主', { chip: 'jgz_gemstone', chips: 6, leadsTo: 'ENTRUST', film: 'Jgz', hasFarewell: true,
    gifts: ['19067', '20067', '18067', '23067', '21067', '25067'] }),
  28: human('LTWJ', '雷霆婉筠', { chip: 'ltwj_chip', chips: 6, board: 6, leadsTo: 'FASHION_SHOW', ad: 'get_ltwj_chip',
    film: 'Ltwj', gifts: ['18068', '19068', '21068', '22068', '23068', '24068'] }),
  29: human('TMKC', '桐眸柯岑', { chip: 'tm_kc_chip', chips: 6, leadsTo: 'TMKC', film: 'Tmkc' }),
  30: doll('XJGZ', '夏日绛公主', { chip: 'xjgz_chip', chips: 6, chipsAre: 'tests', wonIn: 'ROLE_TEST_PREVIEW_FATE' }),
  31: human('SSGZ', '笙韶公主', { chip: 'ssgz_chip', chips: 6, chipsAre: 'tests', wonIn: 'ROLE_TEST_PREVIEW_FATE',
    film: 'Ssgz' }),
  32: doll('KY', '邝弈', { chip: 'ky_chip', chips: 6, chipsAre: 'tests', wonIn: 'ROLE_TEST_PREVIEW_FATE', film: 'Ky',
    hasFarewell: true }),
  33: human('XZY', '新卓芸', { chip: 'new_zhuoyun_chip', chips: 4, wonIn: 'DOLL_CLOTHES_CHOOSE', film: 'XinZhuoYun',
    hasFarewell: true }),
  34: human('PWJSB', '蒲婉筠素白', { chip: 'pwjsb_chip', chips: 5, wonIn: 'SUMMER_PARKOUR', film: 'PuWanJunSuBai',
    hasFarewell: true }),
  35: human('SMTTZZ', '新蓁蓁', { chip: 'smttzz_chip', chips: 5, wonIn: 'ZHENZHEN_LIFE',
    film: 'SuoMiaoTaoTanZhenZhen' }),
  36: human('DCGZ', '铎琮公主', { chip: 'dcgz_chip', chips: 5, wonIn: 'FASHION_SHOW3', film: 'DuoCongGongZhu' }),
  37: human('DaGZ', '妲公主', { chip: 'jgz_chip', chips: 4, board: 4, wonIn: 'FASHION_SHOW4', ad: 'get_dagz_chip',
    film: 'DaGongZhu', gifts: ['13077'] }),
};

type Characters = typeof characters;
export type CharacterIdx = keyof Characters;
/** The number of each character by her short name. */
export type CharacterNumbers = { readonly [Idx in CharacterIdx as Characters[Idx]['short']]: Idx };

/**
 * Everybody who can be under contract, by contract index, which saved games contain. To add a character, see "A
 * character" in `docs/content.md`.
 */
export const CHARACTERS: Readonly<Record<number, Character>> = characters;
