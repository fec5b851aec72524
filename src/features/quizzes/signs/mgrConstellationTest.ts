import type { ContractIdx, PartId } from '../../../contracts/rows';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { countOf, countUp } from '../../../core/save/marks';
import { randomOne } from '../../../core/tools/picks';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { db } from '../../../data/tables/db';
import { SAVED } from './saved';

/** The deer guards nobody. Another character takes its place. */
const DEER: ContractIdx = 103;
/** At this percentage, the player is an expert of the sign. */
const EXPERT = 100;

/** The star signs: the one that the player has chosen, her progress with each, and the dress that brings her luck. */
export class mgrConstellationTest extends _mgrBase {
  // The sign and age of the current test; 0 before the first one.
  private static constellationId = 0;
  private static constellationAge = 0;

  static override onload() {
    if (FileRecord.getData(SAVED.constellationProgress)) return;
    const start = this.getAllConstellation().map(({ id }) => [id, 0]);
    FileRecord.setData(SAVED.constellationProgress, Object.fromEntries(start));
  }

  static getConstellationProgress(id: number): number {
    return FileRecord.getData(SAVED.constellationProgress)?.[id] ?? 0;
  }
  static addConstellationProgress(id: number, amount: number) {
    const progress = FileRecord.getData(SAVED.constellationProgress);
    FileRecord.setData(SAVED.constellationProgress, { ...progress, [id]: this.getConstellationProgress(id) + amount });
  }
  static getRoleProgress(idx: ContractIdx): number {
    return countOf(SAVED.roleconstellationProgress, idx);
  }
  /** @public For games that bring the player closer to a guardian. */
  static addRoleProgress(idx: ContractIdx, amount: number) {
    countUp(SAVED.roleconstellationProgress, idx, amount);
  }
  static isExpert(id: number): boolean {
    return this.getConstellationProgress(id) >= EXPERT;
  }
  /** The sign's name with its progress. */
  static getProgressText(id: number): string {
    const name = this.getConstellationDb(id)?.name ?? '';
    const progress = this.getConstellationProgress(id);
    if (progress >= EXPERT) return `${name}达人`;
    return progress > 0 ? `${name}${progress}%` : name;
  }

  static getAllConstellation() {
    return db.get_constellation_test_db_arr();
  }
  static getConstellationDb(id: number) {
    return this.getAllConstellation().find((row) => row.id === id) ?? null;
  }

  static getConstellationId(): number {
    return this.constellationId;
  }
  static setConstellationId(id: number) {
    this.constellationId = id;
  }
  static getConstellationAge(): number {
    return this.constellationAge;
  }
  static setConstellationAge(age: number) {
    this.constellationAge = age;
  }

  /** Draws a guardian for the chosen sign and age. */
  static getRoleId(): ContractIdx | null {
    const rows = Object.values(db.get_constellation_test_over_db_map());
    const row = rows.findLast(({ constellationId }) => constellationId === this.constellationId);
    const fits = ([lowest, highest]: readonly [number, number]) =>
      lowest <= this.constellationAge && this.constellationAge <= highest;
    const drawn = randomOne(row?.roleId.filter((_, index) => fits(row.age[index]!)));
    return drawn === DEER ? ROLEIDX_NAME_MAP.GHP : drawn;
  }

  /** The part that brings luck. The doll shines while she wears it. */
  static getLuckyPartId(): PartId | undefined {
    return FileRecord.getData(SAVED.constellationLuckyPartId);
  }
  static setLuckPartId(partId: PartId) {
    FileRecord.setData(SAVED.constellationLuckyPartId, partId);
  }
  /** Draws a lucky part. */
  static randowPartId(): PartId | null {
    const parts = db.get_constellation_test_parts_db(1)?.parts ?? db.get_constellation_test_parts_db(0)?.parts;
    return randomOne(parts);
  }
}

registry.mgrConstellationTest = mgrConstellationTest;
declare module '../../../core/registry' {
  interface Registry {
    mgrConstellationTest: typeof mgrConstellationTest;
  }
}
