/** Wherever the player's doll appears, she wears what was chosen for her, not the clothes in which she first came. */
import type { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import type { PartType } from '../../src/contracts/rows';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { Sprite, Sprite3D } from '../../src/platform';
import type { Game } from './Game';
import { findOpen, isScene } from './onScreen';

/** A character who looks like nobody else, clothes in which nobody else comes, and a staff. */
const CHARACTER = 6;
const CHOSEN = ['11009', '12009', '13009', '16001'];
/** These make the doll recognisable. Others may wear one of them by chance. */
const KNOWN_BY: readonly PartType[] = [PART_TYPE.hair, PART_TYPE.dress, PART_TYPE.shoes];

const isDoll = (node: Sprite3D): node is RoleAvatar => 'getWearParts' in node;
const dollsBelow = (node: Sprite3D): RoleAvatar[] => [
  ...(isDoll(node) && node.isInit ? [node] : []),
  ...node.children.flatMap(dollsBelow),
];
export const dollsIn = (node: Sprite): RoleAvatar[] => [
  ...(isScene(node) ? dollsBelow(node.root) : []),
  ...node.children.flatMap(dollsIn),
];

/** The player changes the character, and dresses the new one. */
export function dressHer({ inside, registry }: Game) {
  registry.mgrGame.setContractRole(CHARACTER);
  for (const partId of CHOSEN) {
    inside.models.mItem.addItem(partId, 1);
    registry.mgrPart.setWearPart(partId);
  }
}
/** How many dolls on a screen wear the clothes in which that character came. */
export function dollsInOldClothes(game: Game, panel: string): number {
  const view = findOpen(game, panel);
  const cameIn = game.registry.mgrPart.getSelectParts() ?? {};
  const isOld = (doll: RoleAvatar) => KNOWN_BY.every((type) => doll.getWearParts()[type] === cameIn[type]);
  return view ? dollsIn(view.resNode).filter(isOld).length : 0;
}
