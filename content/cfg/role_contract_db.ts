/**
 * The characters who can be under contract, and how they are collected. A new player chooses one of the first seven.
 */
import { CHARACTERS } from '../../src/data/constants/CHARACTERS';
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
import { pages } from '../ui/collect/scrollPages';
import pets from './collect_pet_db';
import partTypes from './part_type_db';

/** The page of the picture scroll on which a character is. */
function pageOf(contractIdx: number, name: string) {
  const page = pages.findIndex(({ rows }) => rows.flat().some((index) => index === contractIdx));
  if (page < 0) throw new Error(`${name} (${contractIdx}) has no place in content/ui/collect/scrollPages.ts`);
  return (page + 1) as RoleContractRow['collectType'];
}

/** Partners who look like a character, by her contract index. Nobody dances with a partner who looks like herself. */
const lookalikes: Readonly<Record<number, number>> = { 8: 6, 10: 4, 19: 7, 24: 2, 37: 9 };

/** Fire and water, each of which a single test brings. */
const powers: Readonly<Record<number, Partial<RoleContractRow>>> = {
  101: { type: CONTRACT_TYPE.firePower, unlockTestCount: 1 },
  102: { type: CONTRACT_TYPE.waterPower, unlockTestCount: 1 },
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

/** The two words for a film of her own: `playContractAnimKy` and `addContractAnimKyRes`. */
const filmsOf = (film: string, hasFarewell?: boolean): Partial<RoleContractRow> => ({
  contractFunc: `playContractAnim${film}`,
  contractResFunc: `addContractAnim${film}Res`,
  ...(hasFarewell && { jieChuFunc: `playJieChuAnim${film}`, jieChuResFunc: `addJieChuAnim${film}Res` }),
});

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
  const facts = CHARACTERS[contractIdx];
  const defaultParts = withUsualParts(parts);
  const head = headOf(contractIdx);
  const figure = figureOf(contractIdx);
  const gem = `gemstone${GEMS[contractIdx % GEMS.length]}`;
  return {
    contractIdx,
    id: contractIdx,
    name,
    roleId: roleOf(contractIdx),
    type: isHuman ? CONTRACT_TYPE.human : CONTRACT_TYPE.doll,
    order: contractIdx,
    headIcon: head,
    contractImage: bustOf(contractIdx),
    collectImage: figure,
    collectGrayImage: figureOf(contractIdx, true),
    roleChangeEntryIcon: facts ? `res/icon/${facts.chip}.png` : head,
    defaultParts,
    danceDefaultParts: clothesForBall(contractIdx, defaultParts),
    defaultXieZi: defaultParts.filter((id) => isOfType(id, PART_TYPE.shoes)),
    gemstoneModelId: isHuman ? 'magicbook' : gem,
    ...(isHuman ? HUMAN_CONTRACT : dollContract(contractIdx, gem)),
    ...(facts?.film && filmsOf(facts.film, facts.hasFarewell)),
    chipId: facts?.chip,
    showFragmentNum: facts?.board,
    unlockTestCount: facts?.chipsAre === 'tests' ? facts.chips : undefined,
    collectType: facts && pageOf(contractIdx, name),
    fashionShowNpcId: contractIdx % partners.length,
    npcMapId: lookalikes[contractIdx],
    ...powers[contractIdx],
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
