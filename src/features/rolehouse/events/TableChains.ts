/*
 * Answers house events by running chains of verbs from a part's table row, or house code where
 * that takes over. Changes in a container are compared with the part's previous state, and a drop
 * looks up the chain that one part has for the other.
 */
import type { EventChain } from '../../../tables/house-scenes';
import { STOP_EVENT } from '../constants';
import type { HousePartBase } from '../scene/HousePartBase';
import type { HouseScripts, NodeEvent } from '../scene/HouseScripts';
import { runHouseCode } from './houseCode';
import { runChain } from './verbs';

/** Houses that use the event chains of their trigger table. */
export class TableChains implements HouseScripts {
  /**
   * An empty chain does not count as hearing touches.
   */
  hearsTouch({ row }: HousePartBase) {
    return !!row?.touchDownEvent?.length || !!row?.touchUpEvent?.length;
  }

  run(event: NodeEvent, part: HousePartBase) {
    const { row } = part;
    if (event === 'TouchDown') runChain(part, row?.touchDownEvent);
    else if (event === 'TouchUp') runChain(part, row?.touchUpEvent);
    else if (event === 'InitEvent') runChain(part, row?.initEvent);
    else if (event === 'StartGame') runHouseCode(part);
    else if (event === 'ContainerChanged' && !runHouseCode(part)) this.containerChanged(part);
  }

  private containerChanged(part: HousePartBase) {
    // The old flags must be read first, because `checkContainerFull` updates them. Comparing both
    // makes a chain run on a change, not whenever something moves in or out.
    const { row, isContainerFull: wasFull, isContainerOwned: wasOwned } = part;
    part.checkContainerFull();
    if (part.isContainerFull !== wasFull) {
      runChain(part, part.isContainerFull ? row?.fullEvent : row?.notFullEvent);
    }
    if (part.isContainerOwned !== wasOwned) {
      runChain(part, part.isContainerOwned ? row?.ownedEvent : row?.nothingEvent);
    }
  }

  /** First the dropped part reacts to the other, then the other to the dropped one. */
  meet(dropped: HousePartBase, other: HousePartBase) {
    // Both answers are fetched before comparing, so the other part reacts even if the first chain
    // stopped the event.
    const own = this.answer(dropped, other, dropped);
    const others = this.answer(other, dropped, dropped);
    return own === STOP_EVENT || others === STOP_EVENT;
  }
  private answer(part: HousePartBase, met: HousePartBase, dropped: HousePartBase) {
    // The column is named after the other part: when a ball meets the box, the box uses
    // `row.ball`.
    const chain = part.destroyed || met.destroyed ? undefined : (part.row?.[met.partId] as EventChain | undefined);
    if (!chain) return undefined;
    dropped.bNodeEvent = true;
    // Only the part that is already there can take in the other.
    if (part === dropped && chain[0] === 'put') return undefined;
    part.triggerNode = met;
    const result = runChain(part, chain);
    // The chain can use the met part just until `runChain` returns.
    part.triggerNode = null;
    return result;
  }
}
