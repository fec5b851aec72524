/*
 * Rebuilds the player's finished board as a display for the result. Sides and lines come from the
 * context exactly as the stage handed them over, so each picture is back in its place. The timing
 * of the marks, the score and the pay come from StudentResult.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { withNodes } from '../../../../ui/base/withNodes';
import { MATCHING } from '../courses';
import { StudentResult } from '../StudentResult';
import { ClassStageMatchingItem } from './ClassStageMatchingItem';

const NODES = { cc_nodeTest: 'Sprite' } as const;

/** Shows how the player's lines were marked, ordered by their right ends from top to bottom. */
export class PanelClassStudenMatchingStageResult extends withNodes(
  StudentResult<PanelContexts['PanelClassStudenMatchingStageResult']>,
  NODES,
) {
  protected override readonly course = MATCHING;

  protected override showHomework() {
    const { result, leftDatas, rightDatas } = this.context;
    // All three parts are needed to draw the board; false reports that there is nothing to show.
    if (!result || !leftDatas || !rightDatas) return false;
    this.own(new ClassStageMatchingItem({ bTeacher: true, result, leftDatas, rightDatas }).addTo(this.nodeTest));
    return true;
  }
}
