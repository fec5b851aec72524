/** The characters whose parts come with their contract. Each character is a source with its own code. */
import type { ContractIdx } from '../../contracts/rows';
import { ROLEIDX_NAME_MAP } from '../../data/constants/collectIds';

export interface ContractSource {
  readonly code: number;
  readonly roleIdx: ContractIdx;
  /** The text of the button that leads there. */
  readonly label: string;
  /** The text of the dialog that offers to go to the character's page. */
  readonly hint: string;
}

function signed(code: number, roleIdx: ContractIdx, name: string, label = `${name}契约`): ContractSource {
  return { code, roleIdx, label, hint: `和【${name}】签订契约可获得该部件！` };
}
function summoned(code: number, roleIdx: ContractIdx, name: string, label = `召唤${name}`): ContractSource {
  return { code, roleIdx, label, hint: `召唤伙伴【${name}】可获得该部件！` };
}

/** These characters give their default parts. A part that several of them wear belongs to the first one. */
export const DEFAULT_PART_SOURCES: readonly ContractSource[] = [
  signed(10, ROLEIDX_NAME_MAP.PWJ, '蒲婉筠'),
  signed(11, ROLEIDX_NAME_MAP.TGZ, '棠公主'),
  signed(12, ROLEIDX_NAME_MAP.YGZ, '瑶公主'),
  signed(13, ROLEIDX_NAME_MAP.RQ, '芮荞'),
  signed(14, ROLEIDX_NAME_MAP.XK, '荇蔻'),
  signed(15, ROLEIDX_NAME_MAP.DR, '黛溶'),
  signed(16, ROLEIDX_NAME_MAP.GHP, '葛蕙萍'),
  signed(17, ROLEIDX_NAME_MAP.DQQ, '毒琼蕖'),
  signed(18, ROLEIDX_NAME_MAP.PZ, '裴筝'),
  signed(19, ROLEIDX_NAME_MAP.JJW, '镜娇薇'),
  signed(20, ROLEIDX_NAME_MAP.QX, '秋萱'),
  signed(21, ROLEIDX_NAME_MAP.QYWJ, '契约婉筠'),
  signed(22, ROLEIDX_NAME_MAP.NH, '宁蘅'),
  signed(23, ROLEIDX_NAME_MAP.SZRQ, '水之芮荞'),
  summoned(24, ROLEIDX_NAME_MAP.KC, '柯岑'),
  signed(25, ROLEIDX_NAME_MAP.AYDR, '暗影黛溶'),
  signed(26, ROLEIDX_NAME_MAP.LJW, '蓝娇薇'),
  summoned(27, ROLEIDX_NAME_MAP.RX, '阮绡'),
  summoned(28, ROLEIDX_NAME_MAP.ZY, '卓芸'),
  summoned(29, ROLEIDX_NAME_MAP.YKF, '伊珂芙'),
  summoned(30, ROLEIDX_NAME_MAP.ZSY, '邹凇怡'),
  summoned(31, ROLEIDX_NAME_MAP.CGZ, '蝉公主'),
  summoned(32, ROLEIDX_NAME_MAP.MJKC, '梦境柯岑'),
  summoned(33, ROLEIDX_NAME_MAP.SNQQ, '少女琼蕖'),
  summoned(34, ROLEIDX_NAME_MAP.HJTGZ, '幻境棠公主'),
  summoned(35, ROLEIDX_NAME_MAP.GZKC, '公主柯岑'),
  summoned(69, ROLEIDX_NAME_MAP.TMKC, '桐眸柯岑'),
  summoned(37, ROLEIDX_NAME_MAP.SSGZ, '笙韶公主'),
  signed(38, ROLEIDX_NAME_MAP.KY, '邝弈'),
  summoned(39, ROLEIDX_NAME_MAP.XZY, '新卓芸'),
  summoned(40, ROLEIDX_NAME_MAP.PWJSB, '蒲婉筠素白'),
  summoned(41, ROLEIDX_NAME_MAP.SMTTZZ, '新蓁蓁'),
  summoned(42, ROLEIDX_NAME_MAP.DCGZ, '铎琮公主'),
  summoned(43, ROLEIDX_NAME_MAP.DaGZ, '妲公主'),
];

// These two give parts that `PartGetter` lists by id.
export const THUNDER_WAN_JUN = summoned(68, ROLEIDX_NAME_MAP.LTWJ, '雷霆婉筠', '雷霆婉筠契约');
export const SUMMER_JIANG = signed(36, ROLEIDX_NAME_MAP.XJGZ, '夏日绛公主', '缔结契约');

export const CONTRACT_SOURCES = [...DEFAULT_PART_SOURCES, THUNDER_WAN_JUN, SUMMER_JIANG];
