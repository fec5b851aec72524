/** The characters whose parts come with their contract. Each character is a source with its own code. */
import type { ContractIdx } from '../../contracts/rows';
import { CHARACTERS } from '../../data/constants/CHARACTERS';
import { ROLEIDX_NAME_MAP } from '../../data/constants/collectIds';

export interface ContractSource {
  readonly code: number;
  readonly roleIdx: ContractIdx;
  /** The text of the button that leads there. */
  readonly label: string;
  /** The text of the dialog that offers to go to the character's page. */
  readonly hint: string;
}

function sourceOf(code: number, roleIdx: ContractIdx, label?: string): ContractSource {
  const { name, isHuman } = CHARACTERS[roleIdx]!;
  return isHuman
    ? { code, roleIdx, label: label ?? `召唤${name}`, hint: `召唤伙伴【${name}】可获得该部件！` }
    : { code, roleIdx, label: label ?? `${name}契约`, hint: `和【${name}】签订契约可获得该部件！` };
}

/** The codes of the first characters, by contract index. Those with 0 give no parts, or have a source below. */
const FIRST_CODES = [
  10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 0, 28, 29, 30, 31, 32, 33, 34, 35, 0, 0, 69,
  0, 37, 38, 39, 40, 41, 42, 43,
];
/** Later characters count on from here, above all codes of `PART_SOURCE`. */
const LATER_CODES = 100;

/** These characters give their default parts. A part that several of them wear belongs to the first one. */
export const DEFAULT_PART_SOURCES = Object.keys(CHARACTERS)
  .map((key) => sourceOf(FIRST_CODES[Number(key)] ?? LATER_CODES + Number(key), Number(key)))
  .filter(({ code }) => code > 0);

// These two give parts that `PartGetter` lists by id.
export const THUNDER_WAN_JUN = sourceOf(68, ROLEIDX_NAME_MAP.LTWJ, '雷霆婉筠契约');
export const SUMMER_JIANG = sourceOf(36, ROLEIDX_NAME_MAP.XJGZ, '缔结契约');

export const CONTRACT_SOURCES = [...DEFAULT_PART_SOURCES, THUNDER_WAN_JUN, SUMMER_JIANG];
