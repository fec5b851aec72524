/*
 * Empties the shared table, lets one function per script module fill it again, and returns its
 * content as a plain object keyed by event.
 */
import { GuideScript } from './GuideScript';
import { addArcadeGuides } from './scripts/arcade';
import { addCardGuides } from './scripts/cards';
import { addClassroomGuides } from './scripts/classroom';
import { addContestGuides } from './scripts/contests';
import { addCraftGuides } from './scripts/craft';
import { addFirstRunGuides } from './scripts/firstRun';
import { addHouseGuides } from './scripts/houses';
import { addShopFloorGuides } from './scripts/shopFloor';
import { addSingleGuides } from './scripts/singles';
import { addSkatingGuides } from './scripts/skating';
import { addSkincareGuides } from './scripts/skincare';

/** Rebuilds the table of all guides. The positions in the scripts are those of the current screen. */
export function initGuideScript() {
  // Adding appends to an event's list, so without this a second run would keep the old scripts in
  // front of the new ones.
  GuideScript.clear();
  addFirstRunGuides();
  addSkincareGuides();
  addShopFloorGuides();
  addContestGuides();
  addClassroomGuides();
  addCraftGuides();
  addHouseGuides();
  addArcadeGuides();
  addCardGuides();
  addSkatingGuides();
  addSingleGuides();
  // Later additions replace a list in the map, so they do not reach this object.
  return Object.fromEntries(GuideScript);
}
