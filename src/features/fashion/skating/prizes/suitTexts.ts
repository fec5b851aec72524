import type { SuitId } from '../../../../contracts/rows';
import { SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import type { Label, Sprite } from '../../../../platform';

interface SuitTexts {
  readonly picture: string;
  readonly name: string;
  /** Says where the parts are won, and that one was won. Without these, the view keeps its own text. */
  readonly list?: string;
  readonly reward?: string;
}
const { CGZ, HJTGZ, MJKC, ZSY } = SUITID_NAME_MAP;
const DANCE_REWARD = '收下舞蹈奖励吧';

const SUITS: Readonly<Record<SuitId, SuitTexts>> = {
  [ZSY]: { picture: 'res/ui/pnl_skating_stage/role.png', name: '邹凇怡套装' },
  [CGZ]: {
    picture: 'res/ui/pnl_skating_2nd_phase/art_09.png',
    name: '蝉公主套装',
    // She brings the whole suit, so no run gives parts of it.
    list: '集齐她的碎片，和她缔结契约获得套装',
  },
  [MJKC]: {
    picture: 'res/ui/pnl_collect_main/collect_role/role_23.png',
    name: '梦境柯岑套装',
    list: '完成与我共舞，收集梦境柯岑套装',
    reward: DANCE_REWARD,
  },
  [HJTGZ]: {
    picture: 'res/ui/pnl_collect_main/collect_role/role_25.png',
    name: '幻境棠公主套装',
    list: '完成与我共舞，集幻境棠公主套装',
    reward: DANCE_REWARD,
  },
};

interface Nodes {
  readonly spriteRole: Sprite;
  readonly labelName: Label;
  readonly labelDesc: Label;
}
/** Shows whose suit it is, and the text for its `list` or a `reward`. */
export function showSuit(
  suit: SuitId | undefined,
  words: 'list' | 'reward',
  { spriteRole, labelName, labelDesc }: Nodes,
) {
  const texts = suit === undefined ? undefined : SUITS[suit];
  if (!texts) return;
  spriteRole.loadImage(texts.picture);
  labelName.text = texts.name;
  const said = texts[words];
  if (said) labelDesc.text = said;
}
