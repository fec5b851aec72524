import type { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import type { Sprite } from '../../platform';
import { playBlackFlash } from '../../ui/effects/flashes';
import { GuideFinger } from '../../ui/effects/GuideFinger';
import { castFigures } from './castFigures';
import type { NamedCues } from './cues';
import type { Deed } from './deeds';
import { filmFile } from './TimelineAsset';
import { TimelineNode } from './TimelineNode';

/** How many seconds the screen stays dark before a film. */
const DARK = 0.1;

/** What happens in a film besides its pictures. "deeds.ts" has the functions for it. */
export interface FilmScript {
  readonly cues: NamedCues;
  /** Whether it starts at once, without a moment of darkness. */
  readonly isSudden?: true;
  /** Runs when the figures are in their places, just before the film starts. */
  readonly ready?: readonly Deed[];
  readonly start?: readonly Deed[];
  /** What happens after each stop of the cues, in their order. */
  readonly stops?: readonly (readonly Deed[])[];
}

/**
 * A film of the story, on the dialog layer. It waits where its cues say so: for a tap at a finger, or for the deed
 * `goOn`. The caller listens to the director's `STOPPED` and then calls `load`. After that the film frees itself and
 * its figures. In a panel it is a moving picture: it waits at its first stop and does not ask for a tap.
 */
export abstract class StoryFilm extends TimelineNode {
  protected abstract readonly script: FilmScript;
  /** The characters, in the order of the cues. */
  figures: readonly RoleAvatar[] = [];
  /** If this is set before `load`, the last picture stays until the owner destroys the film. */
  stays = false;
  protected clickFinger: GuideFinger | null = null;
  private nextStop = 0;

  constructor(protected readonly parentNode?: Sprite) {
    super();
  }
  protected override get coversScreen() {
    return !this.parentNode;
  }

  override load() {
    const { cues } = this.script;
    this.loadWithOverlay(filmFile(cues.film), () => {
      // The panel has closed meanwhile.
      if (this.parentNode?.destroyed) return this.destroy();
      (this.parentNode ?? mgrPanel.getLayerNode(PANEL_LAYER.DIALOG)).addChild(this);
      castFigures(this, cues.figures, (figures) => {
        this.figures = figures;
        this.begin();
      });
    });
  }
  private begin() {
    this.endWait();
    const { director, script } = this;
    director.createLight();
    this.waitAtStop();
    director.stopUpdateOnlyWhenFinish = this.stays;
    if (!this.stays) director.on('STOPPED', this, this.destroy);
    director.once('START', this, () => this.perform(script.start));
    this.perform(script.ready);
    if (script.isSudden || this.parentNode) return this.play();
    playBlackFlash(DARK, () => {
      if (!this.destroyed) this.play();
    });
  }
  perform(deeds: readonly Deed[] = []) {
    for (const deed of deeds) if (!this.destroyed) deed(this);
  }

  private waitAtStop() {
    const stop = this.script.cues.stops[this.nextStop];
    if (!stop) return;
    const { window: frames, finger } = stop;
    this.director.setLoopFrame(...frames);
    if (finger && !this.parentNode) this.director.once('LOOP_START', this, () => this.askForTap(...finger));
  }
  private askForTap(right: number, down: number) {
    this.clickFinger = this.addChild(new GuideFinger());
    this.clickFinger.name = 'finger';
    this.clickFinger.pos(this.width / 2 + right, this.height / 2 + down);
    this.once('mousedown', this, this.goOn);
  }
  /** Leaves the stop where the film is waiting. */
  goOn() {
    const index = this.nextStop;
    const stop = this.script.cues.stops[index];
    if (!stop) return;
    this.clearFinger();
    this.nextStop += 1;
    // This may end the film.
    this.director.jumpTo(stop.jump);
    if (this.destroyed) return;
    this.waitAtStop();
    this.perform(this.script.stops?.[index]);
  }
  private clearFinger() {
    this.clickFinger?.destroy();
    this.clickFinger = null;
  }

  override destroy() {
    this.clearFinger();
    super.destroy();
  }
}
