/** Every floor of every house is opened by real presses and drags. */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { _G } from '../../src/core/_G';
import { mgrRes } from '../../src/core/load/mgrRes';
import { replaceMembers } from '../../src/core/testing';
import { setHouseEventData } from '../../src/features/rolehouse/events/eventFile';
import { MAP_EVENTS, triggerHouseMapEvent } from '../../src/features/rolehouse/mapEvents';
import { mgrRoleHouse } from '../../src/features/rolehouse/mgrRoleHouse';
import { HOUSE_DATA_FILE } from '../../src/features/rolehouse/scene/exportedScenes';
import { deleteRecord } from '../../src/features/rolehouse/scene/savedHouse';
import { hold, letGo, middleOf, openHouse, setTables } from '../../src/features/rolehouse/scene/testing';
import { PanelDialogCat } from '../../src/hub/cat/PanelDialogCat';
import { mgrAlert } from '../../src/hub/mgrAlert';
import { passTime, setFiles, step, tap } from '../../src/platform/testing';
import { prizes } from './prizes';
import type { Move } from './scene';
import { sceneSources, scenes } from './scenes';

const houses = Object.keys(scenes).filter((id) => id.startsWith('House_'));

beforeAll(() => {
  const records = Object.entries(scenes).map(([id, { record }]) => [id, record]);
  setFiles({ [HOUSE_DATA_FILE]: Object.fromEntries(records) });
  mgrRes.loadBuffer(HOUSE_DATA_FILE);
  passTime(0.1);
  for (const id of houses) if (scenes[id]!.events) setHouseEventData(id, scenes[id]!.events);
});
beforeEach(() => {
  // Found keys and open floors lead to dialogs and offers, which the playthroughs see.
  replaceMembers(mgrAlert, {
    playParticleEffect: () => null,
    alertDialog: _G.EMPTY_FUN,
    openPanelLoading: _G.EMPTY_FUN,
    tryOpenShare: _G.EMPTY_FUN,
  });
  replaceMembers(PanelDialogCat, { tryOpenPanel: _G.EMPTY_FUN });
  replaceMembers(mgrRoleHouse, {
    isPartUnlock: () => true,
    getDrawTexture: () => null,
    isShowSpeciaTip: () => false,
    isFloorUnlock: () => false,
    getHouseTriggerIds: () => [],
  });
});

function open(id: string) {
  deleteRecord(id);
  setTables(id, scenes[id]!.triggers, scenes[id]!.checks);
  const center = openHouse(id);
  // It scrolls down from the top.
  step(5);
  const play = (move: Move) => {
    const name = 'tap' in move ? move.tap : move.drag;
    const part = center.findChildByName(name);
    if (!part?.visible) throw new Error(`"${name}" can't be seen yet`);
    if ('tap' in move) tap(...middleOf(center, name));
    else {
      const [x, y] = middleOf(center, move.onto);
      hold(middleOf(center, name), [x, y + 30]);
      letGo([x, y + 30]);
    }
    step(2);
  };
  const isClosed = (floor: number) =>
    ['mask', 'chuanlian'].some((closer) => center.findChildByName(`${floor}${closer}`));
  return { center, play, isClosed };
}

test.each(houses)('the floors of %s open one after the other', (id) => {
  const { center, play, isClosed } = open(id);
  const ways = sceneSources[id]!.ways!;
  ways.forEach((moves, index) => {
    center.scrollToPercent(1 - index / 2, 0);
    step(1);
    moves.forEach((move) => {
      expect(isClosed(index + 2)).toBe(true);
      play(move);
    });
    step(2);
    expect(isClosed(index + 2)).toBe(false);
  });
});

test.each(houses)('whatever is won for %s finds its place there', (id) => {
  const { center } = open(id);
  const isThere = (name: string | undefined) => !!name && !!center.findChildByName(name);
  for (const { event } of prizes.filter(({ houseId }) => houseId === id)) {
    const changes = MAP_EVENTS[event];
    const before = changes.map(({ appears, leaves }) => [isThere(appears), isThere(leaves)]);
    expect([event, before]).toEqual([event, changes.map(({ leaves }) => [false, !!leaves])]);
    triggerHouseMapEvent(center, event);
    step(2);
    const after = changes.map(({ appears, leaves }) => [isThere(appears), isThere(leaves)]);
    expect([event, after]).toEqual([event, changes.map(({ appears }) => [!!appears, false])]);
  }
});
