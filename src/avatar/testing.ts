/** For tests: a small wardrobe, and a player who returns. */
import type { ItemInfo, Power } from '../contracts/shared';
import { partly } from '../core/partly';
import { registry } from '../core/registry';
import { replaceMembers } from '../core/testing';
import { models } from '../data/models/models';
import { DAILY, type SomeTables, startData, startManagers } from '../data/testing';
import { mgrAdv } from '../services/ads/mgrAdv';
import { ITEM_TYPE, type ItemRow, WEAR_KIND } from '../tables/items';
import type { PartTypeRow, SuitRow } from '../tables/parts';
import { mgrPart } from './parts/mgrPart';
import { mgrSuit } from './suits/mgrSuit';

/** Parts by id, each with its type and the columns that matter. */
export const parts = (rows: Readonly<Record<string, Partial<ItemRow>>>) =>
  Object.fromEntries(
    Object.entries(rows).map(([id, row]): [string, ItemRow] => [
      id,
      { id, name: id, icon: '', type: ITEM_TYPE.wear, subType: WEAR_KIND.part, ...row },
    ]),
  );
/** The usual part of each type; '' for none. */
export const types = (usual: Readonly<Record<number, string>>) =>
  Object.fromEntries(
    Object.entries(usual).map(([type, defaultPartId]): [string, PartTypeRow] => [
      type,
      { id: Number(type), name: type, icon: '', iconFose: '', cameraIdx: 0, shopWearParts: [], defaultPartId },
    ]),
  );
export const suits = (rows: Readonly<Record<string, Partial<SuitRow>>>) =>
  Object.fromEntries(
    Object.entries(rows).map(([id, row]): [string, SuitRow] => [
      id,
      { id, name: id, parts: [], gid: 0, order: 0, icon: '', image: '', diamondCount: 0, ...row },
    ]),
  );

/** What the player was shown. */
export const shown: ItemInfo[] = [];

interface Circumstances {
  readonly isNewPlayer?: boolean;
  readonly isSaleFree?: boolean;
  /** The power of the character under contract. */
  readonly power?: Power;
}

export function startWardrobe(
  tables: SomeTables,
  { isNewPlayer = true, isSaleFree = false, power }: Circumstances = {},
) {
  shown.length = 0;
  replaceMembers(mgrAdv, { checkActive: () => isSaleFree });
  registry.mgrAlert = partly({ addAndAlert: (item) => void shown.push(models.mItem.give(item)) });
  registry.mgrGame = partly({ curRolePowerId: power });
  mgrPart.stopProcMsg();
  const data = startData({ part_type_db: {}, suit_db: {}, switch_db: { 1: DAILY }, ...tables }, isNewPlayer);
  startManagers(mgrPart, mgrSuit);
  return data;
}
