/*
 * Draws one entry of the stage list and starts its stage on a tap. setStage stores an id, refresh
 * derives the state by comparing that id with the player's current stage, and start takes the
 * energy before the next panel opens.
 */
import type { AnsweringStageId } from '../../../tables/arcade';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { setBreathing } from '../../../ui/effects/loops';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { leadToStage, tryPayStage } from './energy';
import { CHAPTER, FINISHED, mgrAnsweringGame } from './mgrAnsweringGame';
import { questionsOf } from './questionsOf';

const NODES = {
  cc_imagePreview: 'Sprite',
  cc_labelShortStageName1: 'Label',
  cc_labelStageName1: 'Label',
  cc_spriteBtn: 'Sprite',
  cc_labelBtnStart1: 'Label',
} as const;

/** A stage in the list: solved, the next one, or still locked. */
export class answeringGameStageSelectItem extends withNodes(ViewBase<void>, NODES) {
  private stageId: AnsweringStageId = '';

  override onCreateComplete() {
    addScrollViewClick(this.spriteBtn, () => this.start(), null, true);
  }
  setStage(stageId: AnsweringStageId) {
    this.stageId = stageId;
    // The refresh reads the stored id, so an entry that is used again shows the id it was given
    // last.
    this.callIfLoaded(() => this.refresh());
  }

  private refresh() {
    const row = questionsOf(this.stageId)[0];
    const current = mgrAnsweringGame.getCurStageId(CHAPTER);
    const isNext = this.stageId === current;
    // Ids are compared as numbers, since as text "10" would come before "9". FINISHED is tested
    // first because Number turns it into NaN, and every comparison with NaN is false.
    const isSolved = current === FINISHED || Number(this.stageId) < Number(current);
    this.labelShortStageName1.text = row ? `1-${this.stageId}` : '';
    this.labelStageName1.text = row?.name ?? '';
    this.spriteBtn.visible = !!row && (isNext || isSolved);
    this.labelBtnStart1.text = isNext ? '开始考验' : '再玩一遍';
    this.imagePreview.gray = !isNext && !isSolved;
    if (row?.image) this.imagePreview.loadImage(row.image);
    setBreathing(this.spriteBtn, isNext);
  }
  private start() {
    const { stageId } = this;
    // Playing a solved stage again costs energy too.
    if (tryPayStage()) leadToStage('PanelAnsweringGameStagePreview', { stageId });
  }
}
