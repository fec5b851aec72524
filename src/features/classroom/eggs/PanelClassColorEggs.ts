import type { ResLoader } from '../../../core/load/ResLoader';
import { WallEgg } from '../../../hub/eggs/WallEgg';
import { EGGS_TYPE } from '../../../tables/progress';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { ClassColorEgg } from './ClassColorEgg';

const NODES = numbered('cc_nodeEgg', [0, 1, 2], 'Sprite');

/** The colour eggs of the classroom, side by side on the ledge of its blackboard. */
export class PanelClassColorEggs extends withNodes(PanelBase<void>, NODES) {
  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D(ClassColorEgg.RESOURCE);
  }
  override buildUi() {
    WallEgg.hang(this, ClassColorEgg, EGGS_TYPE.CLASS, [this.nodeEgg0, this.nodeEgg1, this.nodeEgg2]);
  }
}
