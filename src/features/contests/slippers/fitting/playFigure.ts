import type { SpineId } from '../../../../contracts/rows';
import { getTemplet } from '../../../../core/load/templets';
import { db } from '../../../../data/tables/db';
import type { Sprite } from '../../../../platform';
import { beginWait } from '../../../../ui/loading/waits';
import { SpineNode } from '../../../../ui/spine/SpineNode';

/** Loads a figure into a node, where it plays an animation once. `ended` gets null when there is no figure to be had. */
export function playFigure(parent: Sprite, id: SpineId, animation: string, ended: (figure: SpineNode | null) => void) {
  const endWait = beginWait();
  getTemplet(db.get_spine_db(id)?.skeletonData ?? '', (templet) => {
    endWait();
    if (parent.destroyed) return;
    if (!templet) return ended(null);
    const figure = parent.addChild(new SpineNode(id));
    figure.setStopListener(parent, () => ended(figure));
    figure.play(animation, false);
  });
}
