import { _G } from '../../core/_G';
import { endFreshness } from '../../core/load/freshness';
import { Box, timer } from '../../platform';
import { isShown } from '../helper/places';

/**
 * A ceremony or a film. It covers the canvas and catches all touches, but is no panel: its owner adds it to a panel or
 * to the dialog layer. In a higher layer it would cover the way back from waiting for its files. While it plays, the
 * player is on no screen, so nothing opens by itself.
 */
export abstract class CoverScene extends Box {
  private static readonly live = new Set<CoverScene>();
  /** Whether the player is watching one of them. */
  static get isPlaying(): boolean {
    return [...this.live].some((scene) => scene.coversScreen && isShown(scene));
  }

  constructor() {
    super();
    this.width = _G.canvasWidth;
    this.height = _G.canvasHeight;
    this.mouseEnabled = true;
  }
  /** False for a film that is only a moving picture in a panel. */
  protected get coversScreen(): boolean {
    return true;
  }

  protected override onEnable() {
    // What it loads now stays fresh until its end. Nothing else may, or there would be no room.
    if (this.coversScreen && !CoverScene.isPlaying) endFreshness();
    CoverScene.live.add(this);
  }
  protected override onDisable() {
    CoverScene.live.delete(this);
    // Not at once, because its owner may still open or close screens.
    timer.frameOnce(1, CoverScene, () => _G.sendMsg('SCENE_ENDED'));
  }
}
