import type { PartId } from '../../contracts/rows';
import type { Outfit, PartMap } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { models } from '../../data/models/models';
import { SAVED } from '../saved';
import { byType, completed, partsOf, partsOfPower, typeOf, usualParts } from './outfits';

/**
 * What the player's doll wears. There are four layers: what the character came in, the clothes of her power, what the
 * player has chosen, and what is lent to her. When a layer is taken off, the one below shows again.
 */
export abstract class WornParts extends _mgrBase {
  static override onload() {
    const isOlder = !FileRecord.getData(SAVED.KEY_PART_LENT);
    // Parts that are no longer in the tables are taken off.
    this.saveWorn(byType(this.chosen), byType(this.lent));
    if (isOlder) this.sortOlderRecord();
  }
  private static get chosen(): PartMap {
    return FileRecord.getData(SAVED.KEY_PART_WEAR);
  }
  private static get lent(): PartMap {
    return FileRecord.getData(SAVED.KEY_PART_LENT) ?? {};
  }
  /**
   * Older records only hold everything the doll wears. The clothes that the character came in count as not chosen. This
   * brings back the wings that the makeup room took from characters with a power.
   */
  private static sortOlderRecord() {
    const cameIn = this.ownClothes;
    const isChosen = (partId: PartId) => partId !== cameIn[typeOf(partId)!];
    this.setWearPart(byType(partsOf(this.chosen).filter(isChosen)));
  }

  /** Everything the doll wears. The map is a copy. */
  static get partsWear(): PartMap {
    return { ...this.unchosenParts, ...this.chosen, ...this.lent };
  }
  /** What the doll wears once the lent parts are returned. Some records also hold lent parts among the chosen ones. */
  static get keptParts(): PartMap {
    const ownedOf = (parts: PartMap) => byType(partsOf(parts).filter((partId) => models.mItem.isOwned(partId)));
    return { ...this.unchosenParts, ...ownedOf(this.chosen), ...ownedOf(this.lent) };
  }
  /** What the doll wears where nothing is chosen. */
  static get unchosenParts(): PartMap {
    return { ...this.ownClothes, ...this.powerParts };
  }
  /** The clothes of the character's power, if she has one. */
  static get powerParts(): PartMap {
    return byType(partsOfPower(registry.mgrGame.curRolePowerId));
  }
  private static get ownClothes(): PartMap {
    return this.checkDefaultParts(this.getSelectParts() ?? {});
  }
  /** The outfit of the character under contract. */
  static getSelectParts(): PartMap | null {
    return FileRecord.getData(SAVED.KEY_PART_SELECT);
  }

  /**
   * Puts a part on the doll, or with a map changes her whole outfit. Parts that the player does not own count as lent.
   */
  static setWearPart(parts: PartId | PartMap) {
    const unchosen = this.unchosenParts;
    const chosen = { ...this.chosen };
    const lent = { ...this.lent };
    const putOn = typeof parts === 'string' ? [parts] : partsOf({ ...unchosen, ...byType(parts) });
    for (const partId of putOn) {
      const type = typeOf(partId);
      if (type === undefined) continue;
      delete lent[type];
      if (partId === unchosen[type]) delete chosen[type];
      else if (models.mItem.isOwned(partId)) chosen[type] = partId;
      else lent[type] = partId;
    }
    this.saveWorn(chosen, lent);
    _G.sendMsg('SET_PARTS', {});
  }
  /** A new character comes in her own outfit, which then belongs to the player. */
  static setContractParts(parts: PartMap) {
    this.resetDefaultParts(parts);
    FileRecord.setData(SAVED.KEY_PART_SELECT, this.checkDefaultParts(parts));
    this.saveWorn({}, {});
  }
  private static saveWorn(chosen: PartMap, lent: PartMap) {
    FileRecord.setData(SAVED.KEY_PART_WEAR, chosen);
    FileRecord.setData(SAVED.KEY_PART_LENT, lent);
  }

  // Default parts.

  /** The part of each type that the doll wears when nothing else is chosen. The map is a copy. */
  static get defaultParts(): PartMap {
    return { ...usualParts(), ...FileRecord.getData(SAVED.KEY_PART_DEFAULT) };
  }
  /** Takes the default parts from an outfit that now belongs to the player. Types without a usual part get none. */
  static resetDefaultParts(outfit: PartMap) {
    const types = Object.entries(usualParts());
    const defaults = Object.fromEntries(types.map(([type, usual]) => [type, outfit[Number(type)] || usual]));
    for (const partId of partsOf(outfit)) if (!models.mItem.isOwned(partId)) models.mItem.addItem(partId, 1);
    FileRecord.setData(SAVED.KEY_PART_DEFAULT, defaults);
  }
  /** Completes an outfit with the default parts. Returns a new list or map, whichever was given. */
  static checkDefaultParts<Parts extends Outfit>(parts: Parts): Parts {
    return completed(parts, this.defaultParts);
  }
  /**
   * Replaces each part that the player lacks with the usual one.
   * @public For a screen that takes back what the doll has tried on.
   */
  static removePartNotOwned(parts: PartMap) {
    const { defaultParts } = this;
    for (const [key, partId] of Object.entries(parts)) {
      const type = Number(key);
      if (partId && models.mItem.isOwned(partId)) continue;
      if (defaultParts[type]) parts[type] = defaultParts[type];
      else delete parts[type];
    }
  }
}
