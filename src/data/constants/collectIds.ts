/**
 * Characters, pets, staves and suits by the short names that code uses, mostly the initials of a Chinese name. They are
 * given from outside and stay as they are, even where they do not fit the name.
 */
import type { ItemId, SuitId } from '../../contracts/rows';
import type { ValueOf } from '../../tables/types';
import { CHARACTERS, type CharacterNumbers } from './CHARACTERS';

const numbers = Object.entries(CHARACTERS).map(([contractIdx, { short }]) => [short, Number(contractIdx)]);
/** The numbers of the characters by their short names, and the names by their numbers. */
export const ROLEIDX_NAME_MAP = Object.fromEntries([
  ...numbers,
  ...numbers.map(([short, contractIdx]) => [contractIdx, short]),
]) as CharacterNumbers & Readonly<Record<number, string>>;

export const PETID_NAME_MAP = {
  BWCL: 1, // 斑纹澄鹿
  WYMX: 2, // 雾崖绵熊
  DNDH: 3, // 靛霓缎狐
  PYQ: 4, // 珀羽雀
  TWD: 5, // 苕纹蝶
  TUZI: 6, // 柚眠兔
} as const;

export const STAFFID_NAME_MAP = {
  HQG: '16039', // 宁蘅极光法杖
  KCFZ: '26001', // 柯岑法杖
  PZFZ: '26002', // 裴筝法杖
  ZYQ: '26003', // 泽衍权
  YRY: '26004', // 玉如意
  ALZS: '26005', // 霭霖之书
  YGZFZ: '26006', // 瑶公主法杖
  JHWS: '26007', // 霁晖纨扇
  TGH: '26008', // 糖果盒
} as const satisfies Record<string, ItemId>;

export const SUITID_NAME_MAP = {
  DWPR: '5',
  NOKH: '7',
  ZLV: '12',
  TRPW: '20',
  RXS: '21',
  KDW: '22',
  WWKK: '24',
  TLZY: '46',
  BBRX: '25',
  NRDT: '9',
  ZKHD: '8',
  YGZ: '27',
  DQQ: '34',
  GLGZ: '35',
  JJW: '36',
  HBKC: '41',
  AYDR: '42',
  WDRQ: '43',
  PWRN: '44',
  DNW: '45',
  YKF: '47',
  ZSY: '48',
  CGZ: '49',
  MJKC: '50',
  SNQQ: '51',
  KRGZ: '52',
  HJTGZ: '53',
  GZKC: '54',
  JGZ: '55',
  LTWJ: '56',
  TMKC: '57',
  XJGZ: '58',
  SSGZ: '59',
  KYXZ: '60',
  XZY: '61',
} as const satisfies Record<string, SuitId>;
/** The player gets the parts of these suits in the companion games. */
export const COMPANION_SUITS: readonly SuitId[] = [SUITID_NAME_MAP.BBRX, SUITID_NAME_MAP.NRDT, SUITID_NAME_MAP.ZKHD];

/** The screen from which the player came to a character; features lead back there. */
export const ROLE_SYSTEM_TYPE = { PanelContract: 1, PanelCollect: 2 } as const;

/** Whether a character has a pet, and whether it stands beside her in the hub. */
export const PET_STATE = { LOCKED: 0, HIDE: 1, SHOW: 2 } as const;
export type PetState = ValueOf<typeof PET_STATE>;

/** The short names of the pets, which are also the names of their resources. */
export const PET_NAME = { BXCL: 'bxcl', WYMX: 'wymx', DNDH: 'dndh', PYQ: 'pyq', TWD: 'twd', TUZI: 'tuzi' } as const;
export type PetName = ValueOf<typeof PET_NAME>;

/** The short name of each pet, by its number in the collection. */
export const PET_INDEX_TO_NAME = {
  1: PET_NAME.BXCL,
  2: PET_NAME.WYMX,
  3: PET_NAME.DNDH,
  4: PET_NAME.PYQ,
  5: PET_NAME.TWD,
  6: PET_NAME.TUZI,
} as const;

/** Where the candy-box game returns to: the values of `mgrCollect.candyBoxType`. */
export const CANDY_BOX_RETURN = { hub: 0, staffPage: 1, phone: 2 } as const;
