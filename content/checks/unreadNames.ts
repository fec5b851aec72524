/** Finds names of nodes that nothing reads. A node without a reader needs no name. */
import type { ViewNode } from '../../src/platform';
import type { Source } from '../../tools/sources';
import type { ViewSource } from '../pipeline/views';

/** Nobody reads these names. They stay for features that may need them, or because code copies only named nodes. */
const KEPT = [
  'awardIcon',
  'boxPvpWinReward',
  'boxWinReward',
  'btnGrayGetText',
  'btnLayout',
  'btnTestEndLayout',
  'buttonChangeZOrder',
  'buttonColorEggZuoQI',
  'buttonShowDrawing1',
  'buttonShowDrawing2',
  'buttonShowDrawing3',
  'buttonShowDrawing4',
  'buttonShowDrawing5',
  'costLayout',
  'costLayout1',
  'costLayout3',
  'imageCpBooks',
  'labeRate',
  'layoutBtn',
  'layoutBtnConstellation',
  'layoutChange',
  'layoutCost',
  'layoutFinish',
  'layoutPartBuy',
  'layoutPowerChange',
  'layoutPreview',
  'layoutPvpRewardDesc',
  'layoutReward',
  'layoutRewardDesc',
  'layoutSpeCost',
  'layoutSpeCostOrigin',
  'layoutStage',
  'layoutStageName',
  'layoutText',
  'layoutTopLeft',
  'midNode',
  'nodeAllItem',
  'nodeBottomCenter',
  'nodeCandyBox',
  'nodeList',
  'nodePatience',
  'nodeRightTop',
  'nodeRoles',
  'nodeSouceQuest',
  'nodeSources',
  'nodeSprites',
  'notice',
  'other',
  'otherDialog',
  'pill',
  'pointPreview',
  'rewardListNode',
  'spriteAddAd',
  'spriteArrow',
  'spriteDefeatedMask',
  'spriteFireAdvFlag',
  'spriteLightLeft',
  'spriteLightRight',
  'spriteMyPower',
  'spriteNingHengAdvFlag',
  'spritePetAdvFlag',
  'spriteQuest1',
  'spriteQuest2',
  'spriteRoleFragment',
  'spriteRoleFragmentPoint',
  'spriteRoleTestPre',
  'spriteStage',
  'spriteTitleBg',
  'spriteTitleNode',
  'sprtteAdFlag',
  'textButtonFreeText',
  'textOkTip',
  'textSure',
  'tipLabel',
];

/** Code may add the end of a name: `cc_seat${place}` reads "cc_seat3", and `type${tag}` reads "typeSR". */
const ADDED = /\d+$|[A-Z]+$/;

/** Every word of `code` counts as a reader, whatever it means there. */
export function findUnreadNames(views: Iterable<ViewSource>, code: readonly Source[]): string[] {
  const words = new Set(code.flatMap(({ text }) => text.match(/\w+/g) ?? []));
  const isRead = (name: string) => words.has(name) || words.has(name.replace(ADDED, ''));
  const found = [...views].flatMap(({ source, root }) => {
    const unread = namesIn(root).filter((name) => !isRead(name));
    return unread.map((name) => ({ source, name: name.replace(/^cc_/, '') }));
  });
  const isFound = new Set(found.map(({ name }) => name));
  const unread = found.filter(({ name }) => !KEPT.includes(name));
  const outdated = KEPT.filter((name) => !isFound.has(name));
  return [
    ...unread.map(({ source, name }) => `${source}: nobody reads the name "${name}"; leave it out`),
    ...outdated.map((name) => `content/checks/unreadNames.ts: "${name}" has a reader now, or no node; delete it there`),
  ];
}

const namesIn = ({ name, children = [] }: ViewNode): string[] => [
  ...(name ? [name] : []),
  ...children.flatMap(namesIn),
];
