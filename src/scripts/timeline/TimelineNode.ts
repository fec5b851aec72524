import type { Done } from '../../contracts/shared';
import { Scene3D } from '../../platform';
import { CoverScene } from '../../ui/base/CoverScene';
import { beginWait, ifSilent } from '../../ui/loading/waits';
import { type FilmLoaded, PlayableDirector } from './PlayableDirector';

/** A film as a 2D node that fills the screen. Its owner adds it to a layer. */
export class TimelineNode extends CoverScene {
  readonly timelineScene = this.addChild(new Scene3D());
  readonly director = this.timelineScene.root.addChild(new PlayableDirector());
  /** Ends the wait for the film. */
  protected endWait: Done = () => {};

  load(url: string, loaded?: FilmLoaded) {
    this.director.load(url, loaded);
  }
  /**
   * Loads the film behind the waiting sign, which stays until `endWait`, because the figures may still have to dress. A
   * film that fails to load counts as ended: `onLoaded` does not run, the director sends `STOPPED`, and the node
   * destroys itself.
   */
  loadWithOverlay(url: string, onLoaded: Done) {
    this.endWait = beginWait(ifSilent(() => this.giveUp()));
    this.director.load(url, (success) => {
      if (success) onLoaded();
      else this.giveUp();
    });
  }
  /** Ends a film that cannot be shown as if it had played, so that code waiting for `STOPPED` continues. */
  giveUp() {
    this.director.stop();
    this.destroy();
  }

  play() {
    this.director.play();
  }

  override destroy() {
    this.endWait();
    this.director.destroy();
    super.destroy();
  }
}
