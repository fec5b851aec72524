import type { Done } from '../../contracts/shared';
import { mgrAlert } from '../../hub/mgrAlert';
import { Box, Scene3D, stage } from '../../platform';
import { type FilmLoaded, PlayableDirector } from './PlayableDirector';

/** A film as a 2D node that fills the screen and lets no touch through. Its owner adds it to a layer. */
export class TimelineNode extends Box {
  readonly timelineScene = this.addChild(new Scene3D());
  readonly director = this.timelineScene.root.addChild(new PlayableDirector());
  private isWaiting = false;

  constructor() {
    super();
    this.width = stage.width;
    this.height = stage.height;
    this.on('mousedown', this, () => {});
  }

  load(url: string, loaded?: FilmLoaded) {
    this.director.load(url, loaded);
  }
  /**
   * Loads the film behind the wait overlay. A film that cannot be had counts as ended: `onLoaded` does not come, the
   * director sends `STOPPED`, and the node destroys itself.
   */
  loadWithOverlay(url: string, onLoaded: Done) {
    this.isWaiting = true;
    mgrAlert.openWaitPanel();
    this.director.load(url, (success) => {
      this.closeOverlay();
      if (success) onLoaded();
      else this.giveUp();
    });
  }
  /** Ends a film that cannot be shown as if it had played, so that whoever waits for `STOPPED` goes on. */
  giveUp() {
    this.director.stop();
    this.destroy();
  }
  private closeOverlay() {
    if (this.isWaiting) mgrAlert.closeWaitPanel();
    this.isWaiting = false;
  }

  play() {
    this.director.play();
  }

  override destroy() {
    this.closeOverlay();
    this.director.destroy();
    super.destroy();
  }
}
