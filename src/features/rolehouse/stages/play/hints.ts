/** The hints of a stage, from its row. */
import type { Done } from '../../../../contracts/shared';
import { safeParseFloat } from '../../../../core/tools/texts';
import type { GuideStep } from '../../../../scripts/guide/GuideScript';
import { carry, placeOf, pointAt, type Spot } from '../../../../scripts/guide/houseFinger';
import type { RoleHouseStageRow } from '../../../../tables/role-house';
import type { PanelBase } from '../../../../ui/base/PanelBase';
import { MoveHint } from '../../../../ui/effects/MoveHint';
import { runChain } from '../../events/verbs';
import type { HouseCenter } from '../../scene/HouseCenter';
import { HousePartBase } from '../../scene/HousePartBase';

export interface Hint {
  /** Shows what to do; null if the row does not say. */
  readonly finger: GuideStep | null;
  /** Does it; null if that is left to the player. */
  readonly act: Done | null;
}

/** The hint for a step, counted from 1; null after the last one. */
export function readHint(stage: Readonly<RoleHouseStageRow>, step: number, house: HouseCenter): Hint | null {
  const type = stage[`tipType${step}`];
  if (!type) return null;
  const [from, fromOffset, to, toOffset] = stage[`tipNodes${step}`] ?? [];
  const part = house.findChildByName(stage[`triggerNode${step}`] ?? '');
  const chain = stage[`triggerEvent${step}`];
  return {
    finger: fingerOf(type, spot(from, fromOffset), spot(to, toOffset)),
    act: part instanceof HousePartBase && chain?.length ? () => void runChain(part, chain) : null,
  };
}
function fingerOf(type: 'click' | 'slide', from: Spot | null, to: Spot | null): GuideStep | null {
  if (!from) return null;
  if (type === 'click') return pointAt(from);
  return to && carry(from, to);
}
/** What the player fills, and then taps to end the stage; null if the stage ends in another way. */
export function lastTapOf(stage: Readonly<RoleHouseStageRow>): Spot | null {
  let last = 1;
  while (stage[`tipType${last + 1}`]) last += 1;
  const [tapped, offset] = stage[`tipNodes${last}`] ?? [];
  const [, , filled] = stage[`tipNodes${last - 1}`] ?? [];
  return stage[`tipType${last}`] === 'click' && tapped === filled ? spot(tapped, offset) : null;
}
/** An offset is written as "x_y". Either number can be missing. */
function spot(name: string | undefined, offset = ''): Spot | null {
  const [x = 0, y = 0] = offset.split('_').map((number) => safeParseFloat(number, 0));
  return name ? [name, x, y] : null;
}

/** A hand shows the first move to a player who cannot read what to do, until she has moved that thing. */
export function showFirstMove(panel: PanelBase, { tipType1, tipNodes1 = [] }: Readonly<RoleHouseStageRow>) {
  const [from, fromOffset, to, toOffset] = tipNodes1;
  const thing = spot(from, fromOffset);
  const goal = spot(to, toOffset);
  const start = thing && placeOf(thing);
  if (tipType1 !== 'slide' || !start || !goal) return;
  const hint = new MoveHint(panel.resNode, () => [start, placeOf(goal) ?? start]);
  const watch = () => {
    const place = placeOf(thing);
    if (place?.x === start.x && place.y === start.y) return;
    hint.destroy();
    panel.unschedule(watch);
  };
  panel.schedule(0.1, watch);
}
