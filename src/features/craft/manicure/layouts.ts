/** The place of everything on the hand. It comes from three files, which are loaded when the game starts. */
import type { ManicurePartId, ManicurePartTypeId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { callAll } from '../../../core/guarded';
import { Logger } from '../../../core/Logger';
import { mgrRes } from '../../../core/load/mgrRes';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import type { BySlot, ManicureContainerLayout, ManicurePartLayout, ManicureResource } from '../../../tables/manicure';

/** This part of a hand stands for the layout of its rings. */
const RING_SCHEMATIC_PART_ID = 10000001;

type ByPart<Layout> = Readonly<Record<string, BySlot<Layout>>>;
interface Files {
  /** The nails, by shape. */
  container_layout: ByPart<ManicureContainerLayout>;
  part_layout: ByPart<ManicurePartLayout>;
  /** Lists in this file count from 1. The first element of an entry has a kind of resource (1) and the resource (2). */
  part_special_resources: Readonly<Record<string, Readonly<Record<1, Readonly<Record<1 | 2, string | number>>>>>>;
}

const DEFAULT_LAYOUT: ManicurePartLayout = {
  apx: 0,
  apy: 0,
  parentApx: 0,
  parentApy: 0,
  rotate: 0,
  scaleX: 1,
  scaleY: 1,
  x: 0,
  y: 0,
  order: 0,
};

const NAMES = ['container_layout', 'part_layout', 'part_special_resources'] as const;
const files: Partial<Files> = {};
const waiting: Done[] = [];
const isReady = () => NAMES.every((name) => files[name]);

function request(name: keyof Files) {
  mgrRes.loadJson(`res/cfg/mpart/${name}.json`, (content) => {
    if (!content || files[name]) return;
    Object.assign(files, { [name]: content });
    if (!isReady()) return;
    for (const { id } of Object.values(db.get_manicure_part_container_db_map())) {
      if (!files.container_layout?.[id]) Logger.error(`container_layout.json has no shape ${id}`);
    }
    callAll('loadManicureLayout', waiting.splice(0));
  });
}

/** Runs the callback when all files are loaded, which may be at once. A file that failed is requested again. */
export function loadManicureLayout(loaded: Done) {
  if (isReady()) return loaded();
  waiting.push(loaded);
  for (const name of NAMES) if (!files[name]) request(name);
}

export const nailLayoutsOf = (shape: ManicurePartId): BySlot<ManicureContainerLayout> =>
  files.container_layout?.[shape] ?? {};

/** The place of a part in a slot. Values that the file leaves out come from the part's type. */
export function layoutOf(partId: ManicurePartId, slot: number): ManicurePartLayout | undefined {
  const given = files.part_layout?.[partId]?.[slot];
  const type = db.get_manicure_part_type_db(db.get_manicure_part_db(partId)?.type);
  if (given || !type || slot > type.slotCount) return given;
  return { ...DEFAULT_LAYOUT, ...type.defaultLayout };
}
/** The slots of a part type. They count from 1. */
export function slotsOf(partType: ManicurePartTypeId): number[] {
  const { slotCount = 0 } = db.get_manicure_part_type_db(partType) ?? {};
  return Mathf.makeArray(slotCount).map((place) => place + 1);
}
/** The place of the ring on a finger. */
export const ringLayoutOf = (slot: number) => files.part_layout?.[RING_SCHEMATIC_PART_ID]?.[slot];

export function resourcesOf(partId: ManicurePartId): readonly ManicureResource[] {
  const special = files.part_special_resources?.[partId]?.[1];
  return special ? [[Number(special[1]), `${special[2]}`]] : (db.get_manicure_part_db(partId)?.resources ?? []);
}
