import { _G } from '../../core/_G';
import type { KeptFiles } from '../../core/load/KeptFiles';
import type { ResLoader } from '../../core/load/ResLoader';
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
  private files: KeptFiles | null = null;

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

  /**
   * Keeps what the scene's loader brings until the scene ends, because it is used bit by bit, however long the player
   * takes for her taps. Clothes stay until they are worn.
   */
  protected keep(loader: ResLoader): ResLoader {
    this.files = loader.keepFiles();
    return loader;
  }
  override destroy() {
    this.files?.dispose();
    super.destroy();
  }

  protected override onEnable() {
    CoverScene.live.add(this);
  }
  protected override onDisable() {
    CoverScene.live.delete(this);
    // Not at once, because its owner may still open or close screens.
    timer.frameOnce(1, CoverScene, () => _G.sendMsg('SCENE_ENDED'));
  }
}
