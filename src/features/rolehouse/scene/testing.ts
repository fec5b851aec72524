/** For tests: small houses, and a finger that drags things in them. */
import { mgrRes } from '../../../core/load/mgrRes';
import { db } from '../../../data/tables/db';
import { Sprite, stage } from '../../../platform';
import { drag, passTime, pointer, setFiles, step } from '../../../platform/testing';
import type { HouseCheckRow, HousePartRow } from '../../../tables/house-scenes';
import type { Configuration } from '../../../tables/registry';
import { clearStage } from '../../../ui/testing';
import { HOUSE_NODE_TYPE } from '../constants';
import { HOUSE_DATA_FILE } from './exportedScenes';
import { HouseCenter } from './HouseCenter';
import type { NodeContent, NodeRecord } from './NodeRecord';

type Place = readonly [x: number, y: number];

function record(name: string, comData: NodeContent, pos: Place, size: Place, pivot: Place, child: NodeRecord[]) {
  return { name, comData, pos, size, pivot, scl: [1, 1], rot: 0, child } satisfies NodeRecord;
}
/** A part whose position is at its foot. Its part id is the same as its name. */
export function part(name: string, pos: Place, size: Place = [40, 40], child: NodeRecord[] = [], isHidden = false) {
  const type = isHidden ? HOUSE_NODE_TYPE.HIDE : HOUSE_NODE_TYPE.PART;
  return record(name, { type, partId: name }, pos, size, [size[0] / 2, size[1]], child);
}
export function container(name: string, pos: Place, size: Place) {
  return record(name, { type: HOUSE_NODE_TYPE.CONTAINER }, pos, size, [0, 0], []);
}
/** A place without a size, such as a goal of a script. */
export function sign(name: string, child: NodeRecord[] = [], pos: Place = [0, 0]) {
  return record(name, { type: HOUSE_NODE_TYPE.SIGN }, pos, [0, 0], [0, 0], child);
}
export function house(name: string, child: NodeRecord[], size: Place = [768, 1024]) {
  return record(name, { type: HOUSE_NODE_TYPE.ROOT, sprites: [], spriteIndex: 0 }, [0, 0], size, [0, 0], child);
}

/** Makes these scenes, by their ids, the exported ones. `files` are other files that the test needs. */
export function loadScenes(scenes: Readonly<Record<string, NodeRecord>>, files?: Readonly<Record<string, unknown>>) {
  setFiles({ [HOUSE_DATA_FILE]: scenes, ...files });
  mgrRes.loadBuffer(HOUSE_DATA_FILE);
  passTime(0.1);
}

/** Sets the tables of a house, from what its parts do. No part is locked or leads to a stage, unless `more` says so. */
export function setTables(
  houseId: string,
  rows: Readonly<Record<string, Partial<HousePartRow>>>,
  checks?: Readonly<Record<string, HouseCheckRow>>,
  more?: Partial<Configuration>,
) {
  const triggers = Object.entries(rows).map(([id, row]) => [id, { id, className: 'HousePartBase', ...row }]);
  db.setAllDbs({
    [`${houseId}_event_trigger_db`]: Object.fromEntries(triggers),
    [`${houseId}_event_check_db`]: checks ?? {},
    house_part_adv_db: {},
    house_part_stage_event_db: {},
    ...more,
  });
}

/** Opens a house in the middle of an empty stage, and starts its parts. */
export function openHouse(houseId: string) {
  clearStage();
  const screen = stage.addChild(new Sprite());
  screen.pos(288, 512);
  const center = HouseCenter.create(houseId);
  screen.addChild(center.root);
  center.loadHouse();
  step(0.1);
  return center;
}

/** The middle of a part on the stage. */
export function middleOf(center: HouseCenter, name: string): Place {
  const node = center.findChildByName(name)!;
  const { x, y } = node.localToGlobal({ x: node.width / 2, y: node.height / 2 });
  return [x, y];
}
/** Presses at one place and moves to another, until the held part has arrived there. */
export function hold(from: Place, to: Place) {
  drag(from, to);
  step(1);
}
export function letGo([x, y]: Place) {
  pointer('up', x, y);
  step(1);
}
/** Carries a part to a place, and lets it go there. */
export function carryTo(center: HouseCenter, name: string, place: Place) {
  hold(middleOf(center, name), place);
  letGo(place);
}
/** Carries a part to another, and lets it go there. */
export function carry(center: HouseCenter, name: string, target: string) {
  const [x, y] = middleOf(center, target);
  // A part that is held hangs above the finger, so its foot is there.
  carryTo(center, name, [x, y + 30]);
}
