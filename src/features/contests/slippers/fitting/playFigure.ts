import type { SpineId } from '../../../../contracts/rows';
import { getTemplet } from '../../../../core/load/templets';
import { db } from '../../../../data/tables/db';
import type { Sprite, Templet } from '../../../../platform';
import { waitFor } from '../../../../ui/loading/waits';
import { SpineNode } from '../../../../ui/spine/SpineNode';

/** Loads a figure into a node and plays an animation once. `ended` gets null if the figure fails to load. */
export function playFigure(parent: Sprite, id: SpineId, animation: string, ended: (figure: SpineNode | null) => void) {
  const url = db.get_spine_db(id)?.skeletonData ?? '';
  const play = (templet: Templet | null) => {
    if (parent.destroyed) return;
    if (!templet) return ended(null);
    const figure = parent.addChild(new SpineNode(id));
    figure.setStopListener(parent, () => ended(figure));
    figure.play(animation, false);
  };
  waitFor<Templet>((answer) => getTemplet(url, answer), play);
}
