import type { SpineId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { getTemplet } from '../../../../core/load/templets';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Sprite } from '../../../../platform';
import { SpineNode } from '../../../../ui/spine/SpineNode';

/**
 * Loads a figure into a node, where it plays these animations once, one after the other. `ended` also follows when there
 * is no figure to be had.
 */
export function playFigure(parent: Sprite, id: SpineId, animations: readonly string[], ended: Done) {
  mgrAlert.openWaitPanel();
  getTemplet(db.get_spine_db(id)?.skeletonData ?? '', (templet) => {
    mgrAlert.closeWaitPanel();
    if (parent.destroyed) return;
    if (!templet) return ended();
    const figure = parent.addChild(new SpineNode(id));
    const playNext = ([next, ...later]: readonly string[]) => {
      if (next === undefined) return ended();
      figure.setStopListener(parent, () => playNext(later));
      figure.play(next, false);
    };
    playNext(animations);
  });
}
