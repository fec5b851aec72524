import { _G } from '../../../core/_G';
import type { HousePartBase } from './HousePartBase';

/** Friends land side by side. A place is taken if somebody is this close to it. */
const PLACES = [0, 70, -70, 140, -140] as const;
const NEAR = 35;

/** The friends in the house, without the part itself. */
export const friendsBeside = (part: HousePartBase): HousePartBase[] =>
  part.house.allSpineNode.map(({ node }) => node).filter((node) => node !== part && node.isFriend && !node.destroyed);

/**
 * How far from the middle of the house a friend lands. Starting with another place for each friend also separates those
 * who have not landed yet.
 */
export function freePlace(friend: HousePartBase): number {
  const others = friendsBeside(friend);
  const isFree = (place: number) => others.every(({ foot }) => Math.abs(foot.x - _G.centerX - place) > NEAR);
  const order = PLACES.map((_, index) => PLACES[(index + others.length) % PLACES.length]!);
  return order.find(isFree) ?? order[0]!;
}
