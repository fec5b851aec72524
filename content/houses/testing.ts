/** For tests: the houses in the game's own scene. Their figures have bones and animations, but no pictures. */
import { beforeAll, beforeEach } from 'vitest';
import { partly } from '../../src/core/partly';
import { Timer } from '../../src/core/Timer';
import { replaceMembers } from '../../src/core/testing';
import { models } from '../../src/data/models/models';
import { setHouseEventData } from '../../src/features/rolehouse/events/eventFile';
import { triggerHouseMapEvent } from '../../src/features/rolehouse/mapEvents';
import { mgrRoleHouse } from '../../src/features/rolehouse/mgrRoleHouse';
import type { HouseCenter } from '../../src/features/rolehouse/scene/HouseCenter';
import { deleteRecord } from '../../src/features/rolehouse/scene/savedHouse';
import { loadScenes, openHouse, setTables } from '../../src/features/rolehouse/scene/testing';
import { PanelDialogCat } from '../../src/hub/cat/PanelDialogCat';
import { mgrAlert } from '../../src/hub/mgrAlert';
import { timer } from '../../src/platform';
import { step } from '../../src/platform/testing';
import type { Configuration } from '../../src/tables/registry';
import type { SpineId } from '../../src/tables/types';
import house_db from '../cfg/house_db';
import role_house_special_db from '../cfg/role_house_special_db';
import puzzles from '../cfg/role_house_trigger_stage_event_db/houses';
import { allSkeletons, isPuppet } from '../skeletons/all';
import { skeletonFile } from '../skeletons/file';
import { friends } from './friends';
import { prizes } from './prizes';
import { sceneRecords, scenes } from './scenes';
import { tipRows } from './tags';

export const houses = Object.keys(scenes).filter((id) => id.startsWith('House_'));
/** The friend who is invited. */
export const FRIEND: SpineId = 'q_lulu';
/** A friend who is taller than the others. */
export const GROWN_UP: SpineId = 'q_ruiqiao';

async function figures() {
  const found = (await allSkeletons()).filter(
    ({ id }) => friends.some((friend) => friend === id) || id.startsWith('toy_'),
  );
  return found.flatMap(({ path, source }) => {
    if (!isPuppet(source)) return [];
    const { bones, slots, animations } = source.make();
    const file = {
      format: 'skeleton-1',
      bones,
      slots: slots.map(({ name, bone }) => ({ name, bone, show: null })),
      skins: { normal: {} },
      animations: animations.map(({ name, duration }) => ({ name, duration })),
    };
    return [[skeletonFile(path), file]];
  });
}

/** Registers all houses, and keeps away the dialogs, offers and rewards outside them. */
export function prepareHouses() {
  beforeAll(async () => {
    timer.frameLoop(1, Timer, Timer.updateTime);
    loadScenes(sceneRecords, Object.fromEntries(await figures()));
    for (const id of houses) if (scenes[id]!.events) setHouseEventData(id, scenes[id]!.events);
  });
  beforeEach(() => {
    models.mGoal = partly({ commit: () => {} });
    models.mItem = partly({ isOwned: () => false });
    replaceMembers(mgrAlert, {
      playParticleEffect: () => null,
      alertDialog: () => {},
      openPanelLoading: () => {},
      tryOpenShare: () => {},
    });
    replaceMembers(PanelDialogCat, { tryOpenPanel: () => {} });
    replaceMembers(mgrRoleHouse, {
      isPartUnlock: () => true,
      getDrawTexture: () => null,
      isShowSpeciaTip: () => false,
      isFloorUnlock: () => false,
      getHouseTriggerIds: () => [],
    });
  });
}

/** What closes a floor of a house, until the player has opened it. */
export const gateOf = (house: HouseCenter, floor: number) =>
  house.findChildByName(`${floor}mask`) ?? house.findChildByName(`${floor}chuanlian`);
/** Opens all floors of a house. */
export function openFloors(house: HouseCenter) {
  for (const floor of [2, 3]) gateOf(house, floor)?.destroy();
}
/** Wins everything that can be won for a house, except for what appears by itself. */
export function winPrizes(house: HouseCenter) {
  for (const { event, houseId } of prizes) if (houseId === house.houseId) triggerHouseMapEvent(house, event);
}

/** Opens a house in its first state, or as the player has left it, and waits until it has scrolled down. */
export function enterHouse(id: string, isFresh = true) {
  if (isFresh) deleteRecord(id);
  const { triggers, checks } = scenes[id]!;
  setTables(id, triggers, checks, {
    house_db,
    spine_db: Object.fromEntries(friends.map((id) => [id, { id, skeletonData: `res/spine/${id}.sk` }])),
    house_part_stage_event_db: tipRows,
    role_house_trigger_stage_event_db: puzzles,
    role_house_special_db,
  } as unknown as Configuration);
  const house = openHouse(id);
  step(5, 50);
  return house;
}
