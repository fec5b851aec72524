import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import type { Sprite } from '../../../platform';
import type { HousePartAdvRow } from '../../../tables/role-house';
import type { Point } from '../../../tables/types';
import { mgrRoleHouse } from '../mgrRoleHouse';
import type { HousePartBase } from '../scene/HousePartBase';
import { HouseAdvTag } from './HouseAdvTag';
import { HousePaiPaiAdvTage } from './HousePaiPaiAdvTage';
import { HouseStageEventTip, stageEventOf } from './HouseStageEventTip';

/** The `type` of parts of the upper floors. They have a tag of their own while those floors are announced. */
const UPPER_FLOORS = 1;

/** What hangs on a part of a house. */
export class PartTags {
  /** Hangs on a locked part, and offers to unlock it when the part is tapped. */
  advTag: HouseAdvTag | null = null;
  advPaiPaiTage: HousePaiPaiAdvTage | null = null;
  /** Wobbles on a part that leads to a stage. */
  stageEventTip: HouseStageEventTip | null = null;

  constructor(private readonly part: HousePartBase) {}

  /** Hangs a tag on a part that is locked, and takes it off one that is not. */
  checkAdvState() {
    const row = db.get_house_part_adv_db_map()[this.part.name];
    if (!row) return;
    // Also without ads a locked part takes nobody in, so it must say why.
    if (mgrRoleHouse.isPartUnlock(this.part.name)) {
      this.advTag?.destroy();
      this.advPaiPaiTage?.dispose();
      this.advTag = null;
      this.advPaiPaiTage = null;
    } else if (!this.livingTag) {
      this.hangTag(row);
    }
  }
  private hangTag({
    type,
    offset = [0, 0],
    scale = [1, 1],
    offsetx = 0,
    offsety = 0,
    scale1 = [1, 1],
  }: HousePartAdvRow) {
    const { part } = this;
    if (type === UPPER_FLOORS && mgrRoleHouse.isSpeciaTipShow()) {
      this.advPaiPaiTage = new HousePaiPaiAdvTage(part);
      this.advPaiPaiTage.setParent(part);
      this.advPaiPaiTage.setPosition(part.width / 2 + offsetx, part.height / 2 + offsety);
      this.advPaiPaiTage.setScale(...scale1);
      this.advPaiPaiTage.initState(part.name);
    } else {
      this.advTag = new HouseAdvTag(part.house);
      this.hang(this.advTag, offset, scale);
      this.advTag.initState(part.name);
    }
  }
  /** The ad's tag, while there is one. */
  get livingTag() {
    if (this.advTag && !this.advTag.destroyed) return this.advTag;
    return this.advPaiPaiTage?.destroyed ? null : this.advPaiPaiTage;
  }

  /** Hangs a tip on a part that leads to a stage whose prize is still missing. */
  checkStageEventState() {
    const event = stageEventOf(this.part.name);
    if (!event) {
      this.stageEventTip?.destroy();
      this.stageEventTip = null;
      return;
    }
    if (!mgrRoleHouse.isStageEventTriggered(event.id) || models.mItem.isOwned(event.rewardItemId)) return;
    if (this.stageEventTip && !this.stageEventTip.destroyed) return;
    const { offset = [0, 0], scale = [1, 1] } = db.get_house_part_stage_event_db_map()[this.part.name]!;
    this.stageEventTip = new HouseStageEventTip();
    this.hang(this.stageEventTip, offset, scale);
    this.stageEventTip.initState(this.part.name);
  }
  /** Hangs something on the middle of the part, moved by an offset. */
  private hang(tag: Sprite, [x, y]: Point, [scaleX, scaleY]: Point) {
    const { part } = this;
    Object.assign(part.addChild(tag), { x: part.width / 2 + x, y: part.height / 2 + y, scaleX, scaleY });
  }
}
