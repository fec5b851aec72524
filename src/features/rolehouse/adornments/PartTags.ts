import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import type { Sprite } from '../../../platform';
import type { HousePartAdvRow } from '../../../tables/role-house';
import { mgrRoleHouse } from '../mgrRoleHouse';
import type { HousePartBase } from '../scene/HousePartBase';
import { HouseAdvTag } from './HouseAdvTag';
import { HouseStageEventTip, stageEventOf } from './HouseStageEventTip';

/** The tags on a part of a house. */
export class PartTags {
  /** Hangs on a locked part, and offers to unlock it when the part is tapped. */
  advTag: HouseAdvTag | null = null;
  /** Wobbles on a part that leads to a stage. */
  stageEventTip: HouseStageEventTip | null = null;

  constructor(private readonly part: HousePartBase) {}

  /** Adds the tag to a locked part, and removes it from an unlocked one. */
  checkAdvState() {
    const row = db.get_house_part_adv_db_map()[this.part.name];
    if (!row) return;
    // Even on a day without ads a locked part does not work, so it must say why.
    if (mgrRoleHouse.isPartUnlock(this.part.name)) {
      this.advTag?.destroy();
      this.advTag = null;
    } else if (!this.livingTag) {
      this.advTag = new HouseAdvTag(this.part.house);
      this.hang(this.advTag, row);
      this.advTag.initState(this.part.name);
    }
  }
  /** The ad's tag, if there is one. */
  get livingTag() {
    return this.advTag?.destroyed ? null : this.advTag;
  }

  /** Adds a tip to a part that leads to a stage, if the player does not have its prize yet. */
  checkStageEventState() {
    const event = stageEventOf(this.part.name);
    if (!event || models.mItem.isOwned(event.rewardItemId)) return;
    if (this.stageEventTip && !this.stageEventTip.destroyed) return;
    this.stageEventTip = new HouseStageEventTip();
    this.hang(this.stageEventTip, db.get_house_part_stage_event_db_map()[this.part.name]!);
    this.stageEventTip.initState(this.part.name);
  }
  /** Puts a tag on the middle of the part, moved by its offset. */
  private hang(tag: Sprite, { offset = [0, 0], scale = [1, 1] }: Pick<HousePartAdvRow, 'offset' | 'scale'>) {
    const { part } = this;
    const [x, y] = offset;
    const [scaleX, scaleY] = scale;
    Object.assign(part.addChild(tag), { x: part.width / 2 + x, y: part.height / 2 + y, scaleX, scaleY });
  }
}
