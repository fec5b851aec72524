/*
 * Shows name, icon and story of a stage, starts the video recording and leads into the stage when
 * the button is tapped. What is shown comes from the first question row of that stage.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { leadToStage } from './energy';
import { CHAPTER, mgrAnsweringGame } from './mgrAnsweringGame';
import { questionsOf } from './questionsOf';

const NODES = {
  cc_labelStageShortName: 'Label',
  cc_labelStageName: 'Label',
  cc_spriteIcon: 'Sprite',
  cc_labelContent: 'Label',
  cc_buttonOk: 'UIButton',
} as const;

/** Tells the story of the picture. The energy is already paid, so the only way is on. */
export class PanelAnsweringGameStagePreview extends withNodes(
  PanelBase<PanelContexts['PanelAnsweringGameStagePreview'] | undefined>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  private get stageId() {
    // A context without a stageId, like the empty one from the result panel, means the stage the
    // player has reached.
    return this.context?.stageId ?? mgrAnsweringGame.getCurStageId(CHAPTER);
  }

  override buildUi() {
    const row = questionsOf(this.stageId)[0];
    // Leaves before the recording starts.
    if (!row) return this.close(true);
    this.labelStageShortName.text = this.stageId;
    this.labelStageName.text = row.name;
    if (row.icon) this.spriteIcon.loadImage(row.icon);
    this.labelContent.text = row.cinemaText ?? '';
    mgrVideoRecorder.startRecordGameVideo();
  }
  on_click_buttonOk() {
    // Taken before the closing, because the getter looks the stage up anew each time and the stage
    // opened has to be the one shown.
    const { stageId } = this;
    this.closeWith(() => leadToStage('PanelAnsweringGameStage', { stageId }));
  }
}
