import type { SpineId, SpineRow } from '../../contracts/rows';
import { db } from '../../data/tables/db';
import type { FigurePlayer } from './FigurePlayer';
import { SpineResNode } from './SpineResNode';

/** A node with the figure of a row, which sets its scale, speed, skin and first animation. */
export class SpineNode extends SpineResNode {
  private readonly spineDb: SpineRow | undefined;

  constructor(id: SpineId) {
    const row = db.get_spine_db(id);
    super(row?.skeletonData ?? '', row?.aniMode);
    this.spineDb = row;
  }

  protected override onFigureBuilt({ armature }: FigurePlayer) {
    const { skin = '', scaleX = 1, scaleY = 1, timeScale = 1, anim } = this.spineDb ?? {};
    armature.showSkin(skin);
    Object.assign(armature, { scaleX, scaleY, playbackRate: timeScale });
    if (anim) this.playDefaultAnim();
  }

  playDefaultAnim() {
    this.play(this.spineDb?.anim ?? '', this.spineDb?.loop);
  }
}
