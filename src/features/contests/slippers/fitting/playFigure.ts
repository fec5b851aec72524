import type { SpineId } from '../../../../contracts/rows';
import { getTemplet } from '../../../../core/load/templets';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Sprite } from '../../../../platform';
import { SpineNode } from '../../../../ui/spine/SpineNode';

/** Loads a figure into a node, where it plays an animation once. `ended` gets null when there is no figure to be had. */
export function playFigure(parent: Sprite, id: SpineId, animation: string, ended: (figure: SpineNode | null) => void) {
  mgrAlert.openWaitPanel();
  getTemplet(db.get_spine_db(id)?.skeletonData ?? '', (templet) => {
    mgrAlert.closeWaitPanel();
    if (parent.destroyed) return;
    if (!templet) return ended(null);
    const figure = parent.addChild(new SpineNode(id));
    figure.setStopListener(parent, () => ended(figure));
    figure.play(animation, false);
  });
}
