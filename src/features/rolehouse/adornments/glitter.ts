import type { EffectId } from '../../../contracts/rows';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite } from '../../../platform';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { getSelfGlobalPos } from '../../../ui/helper/places';
import { mgrRoleHouse } from '../mgrRoleHouse';
import type { HouseCenter } from '../scene/HouseCenter';

const GLITTER: EffectId = '83_ui_loop_star_01';

/** Makes the tag of a special part glitter, as long as the tag is there. */
export function glitter(tag: Sprite, partName: string) {
  if (!mgrRoleHouse.isShowEffect(partName)) return null;
  const effect = mgrAlert.playParticleForever(GLITTER, getSelfGlobalPos(tag));
  effect?.followTarget(tag, mgrAlert.camerafont);
  return effect;
}

/** Counts the offer of the unlocking ad, once per scene. */
export function countOffer(house: HouseCenter) {
  if (house.bStatistic) return;
  house.bStatistic = true;
  mgrAdv.statisVideoShow('house_part_unlock');
}
