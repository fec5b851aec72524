import type { SkatingStageRow } from '../../../../tables/running';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../../ui/helper/taps';
import { mgrSkating } from '../mgrSkating';

const NODES = {
  cc_spriteBg: 'Sprite',
  cc_labelStage: 'Label',
  cc_labelName: 'Label',
  cc_labelTime: 'Label',
  cc_spriteFinish: 'Sprite',
  cc_spriteLock: 'Sprite',
  cc_spriteGo: 'Sprite',
} as const;

/** The name of a stage is above the best time, or in the middle of its row. */
const NAME_Y = { withTime: 12, alone: 28 };

/** A stage in the list, with the player's best time. Each opens when the one before it has been won. */
export class SkatingStageItem extends withNodes(ViewBase<void>, NODES) {
  private stageId!: number;

  constructor(private readonly chosen: (stageId: number) => void) {
    super();
  }
  override onCreateComplete() {
    addScrollViewClick(this.spriteGo, () => this.chosen(this.stageId));
  }

  setData(row: SkatingStageRow) {
    this.callIfLoaded(() => {
      this.stageId = row.id;
      const time = mgrSkating.getStageData(row.id);
      const isOpen = !row.unlockId || !!mgrSkating.getStageData(row.unlockId);
      this.labelStage.text = row.stageId;
      this.labelName.text = row.stagename;
      this.labelName.y = time ? NAME_Y.withTime : NAME_Y.alone;
      this.labelTime.text = time ? `(用时：${time}秒)` : '';
      this.spriteFinish.visible = !!time;
      this.spriteGo.visible = isOpen;
      this.spriteLock.visible = !isOpen;
      this.spriteBg.gray = !isOpen;
    });
  }
}
