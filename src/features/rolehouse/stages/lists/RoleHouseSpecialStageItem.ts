/*
 * Shows the first stage of a chapter as a single cell, whose marks are redrawn with each setData
 * once loaded.
 */
import type { RoleHouseChapterRow } from '../../../../tables/role-house';
import { StageCell } from './StageCell';

/** The chapter of a single, special case. */
export class RoleHouseSpecialStageItem extends StageCell {
  protected override readonly wiggles = false;

  setData({ stageIds }: Readonly<RoleHouseChapterRow>) {
    this.stageId = stageIds[0] ?? '';
    this.callIfLoaded(() => this.showState());
  }
}
