/** For tests: plays a film by its cues, as the owner of a film does. */
import type { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { Timer } from '../../core/Timer';
import { castFigures } from './castFigures';
import type { FilmCues } from './cues';
import { filmFile } from './TimelineAsset';
import { TimelineNode } from './TimelineNode';

const HOLD_SECONDS = 1;

export class TestFilm extends TimelineNode {
  /** How often the film has told its end. */
  ends = 0;
  isWaitingForTap = false;
  avatars: readonly RoleAvatar[] = [];

  constructor(
    name: string,
    readonly cues: FilmCues,
  ) {
    super();
    this.director.on('STOPPED', this, () => {
      this.ends += 1;
    });
    this.loadWithOverlay(filmFile(name), () => {
      mgrPanel.getLayerNode(PANEL_LAYER.DIALOG).addChild(this);
      castFigures(this, cues.figures, (avatars) => this.begin(avatars));
    });
  }
  get frame() {
    return this.director.elapsedTime * this.director.fps;
  }

  private begin(avatars: readonly RoleAvatar[]) {
    this.avatars = avatars;
    this.director.createLight();
    this.director.on('STOPPED', this, this.destroy);
    this.waitAt(0);
    this.play();
  }
  private waitAt(index: number) {
    const stop = this.cues.stops[index];
    if (!stop) return;
    const goOn = () => {
      this.isWaitingForTap = false;
      this.director.jumpTo(stop.jump);
      this.waitAt(index + 1);
    };
    this.director.setLoopFrame(...stop.window);
    this.director.once('LOOP_START', this, () => {
      this.isWaitingForTap = stop.finger !== undefined;
      if (stop.finger) this.once('mousedown', this, goOn);
      else Timer.callLater(HOLD_SECONDS, goOn, this);
    });
  }
}
