/*
 * Shows a chosen 2D figure on a stand and lists its animations; choosing one of these plays it and
 * finds out its number of frames, which the step buttons need. The figure comes from a pool and
 * goes back before the next one is shown or when the page is disposed. The current figure, frame
 * and last frame are shared by all these steps. Names of animations are kept for each figure,
 * since they can be read only after loading.
 */
import type { SpineId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import { type Armature, type Label, poseOf, Sprite } from '../../platform';
import { pinToBone } from '../../ui/spine/pinToBone';
import { Spine } from '../../ui/spine/Spine';
import { DebugBase } from '../kit/DebugBase';
import { TextList } from '../kit/TextList';
import { create_btn, create_label } from '../kit/widgets';
import { addDot } from './addDot';

const FIGURES = { x: 100, y: 50, width: 240, height: 500, rowHeight: 50 };
const ANIMATIONS = { x: 360, y: 50, width: 100, height: 300, rowHeight: 50, fontSize: 20 };
const SCALE = 2;
/** The armband of the classroom is attached to this bone, which points down at rest. */
const ARMBAND = { width: 26, height: 33, bone: 'xiubiao', rest: 90, pictures: 3 };

/** Shows every 2D figure with its animations, frame by frame. */
export class DebugSpine extends DebugBase {
  /** The names of the animations of each figure that has been shown. */
  private readonly animations: Record<SpineId, readonly string[]> = {};
  private id: SpineId = '';
  private spine: Spine | null = null;
  private isLooping = true;
  private frame = 0;
  private lastFrame = 0;
  private armband: Sprite | null = null;

  private stand!: Sprite;
  private animationList!: TextList;
  private info!: Label;
  private frameInfo!: Label;

  override buildUi() {
    const middle = _G.centerX;
    const bottom = _G.canvasHeight;
    this.stand = addDot(this.node, middle, bottom - 100);
    const ids = Object.keys(db.get_spine_db_map()).sort();
    // The rows and the callback use the same sorted array, so the row number leads to the right
    // id.
    new TextList(this.node, FIGURES, (index) => this.showFigure(ids[index]!)).setRows(ids);
    this.animationList = new TextList(this.node, ANIMATIONS, (index) => this.play(index));
    this.info = this.addInfo(middle, 600);
    this.frameInfo = this.addInfo(middle - 100, bottom - 175);
    this.frameInfo.name = 'frame';
    this.node.addChild(create_btn('前一帧', this, () => this.step(-1))).pos(middle - 150, bottom - 150);
    this.node.addChild(create_btn('后一帧', this, () => this.step(1))).pos(middle, bottom - 150);
    this.node.addChild(create_btn('循环', this, this.toggleLoop)).pos(middle + 150, bottom - 150);
    this.node.addChild(create_btn('创建袖标', this, this.addArmband)).pos(middle + 150, bottom - 250);
  }
  private addInfo(x: number, y: number) {
    const look = { anchorX: 0.5, anchorY: 0.5, stroke: 4, strokeColor: '#000000' };
    return this.node.addChild(Object.assign(create_label(x, y, undefined, 30), look));
  }

  private showFigure(id: SpineId) {
    // Must come first, while `spine` still holds the previous figure.
    this.putBack();
    this.id = id;
    // A new figure has no animation yet. The last frame stays 0, which blocks stepping until one
    // is played.
    this.frame = this.lastFrame = 0;
    const spine = _G.poolManager.get(Spine, id);
    this.spine = spine;
    spine.setParent(this.stand);
    spine.setScale(SCALE);
    // A figure seen before has its names at once; for a new one the list stays empty until loading
    // ends.
    this.animationList.setRows(this.animations[id] ?? []);
    spine.callIfLoaded(() => {
      if (this.animations[id]) return;
      this.animations[id] = spine.getSkeleton().animNames;
      // Another figure may have been chosen while this one was loading. Its names are kept anyway,
      // but the list belongs to the current figure.
      if (this.spine === spine) this.animationList.setRows(this.animations[id]);
    });
    this.info.text = `[${id}]`;
    this.showFrame();
  }
  private putBack() {
    // The armband hangs on the skeleton of the figure. It has to go before the figure returns to
    // the pool, or the next user would get it too.
    this.armband?.destroy();
    this.armband = null;
    if (this.spine) _G.poolManager.put(this.spine);
    this.spine = null;
  }

  /** The figure, if it has loaded. */
  private get armature(): Armature | null {
    return this.spine?.isLoaded ? this.spine.getSkeleton() : null;
  }
  private play(index: number) {
    const { armature } = this;
    const name = this.animations[this.id]?.[index];
    // A click does nothing while the figure is still loading or when the row has no name.
    if (!armature || name === undefined) return;
    this.spine!.play(name, this.isLooping);
    this.info.text = `[${this.id}] [${name}]`;
    this.frame = 0;
    // Frames count from 0, so an animation with 30 frames ends with 29.
    this.lastFrame = poseOf(armature).total - 1;
    this.showFrame();
  }
  /** After the last frame comes the first again. */
  private step(by: number) {
    // Holds before any animation has been played, and also for an animation of a single frame,
    // where there is nothing to step through.
    if (this.lastFrame <= 0) {
      this.frameInfo.text = '帧数异常.';
      return;
    }
    const count = this.lastFrame + 1;
    // Adding the count keeps the left side from going negative, as % would keep the minus sign.
    // With 30 frames, one step back from 0 gives 29 % 30 = 29, and one forward from 29 gives 60 %
    // 30 = 0.
    this.frame = (this.frame + by + count) % count;
    this.armature?.standAt(this.frame);
    this.showFrame();
  }
  private showFrame() {
    this.frameInfo.text = `${this.frame}/${this.lastFrame}`;
  }
  private toggleLoop() {
    // Read when an animation is started, so the one that is running keeps its mode until it is
    // chosen again.
    this.isLooping = !this.isLooping;
    Logger.log('loop:', this.isLooping);
  }

  private addArmband() {
    const { armature } = this;
    // A figure carries one armband at most, and none before it has loaded.
    if (!armature || this.armband) return;
    const { width, height, bone, rest, pictures } = ARMBAND;
    this.armband = armature.addChild(new Sprite());
    // The pivot is the middle of the picture, 13 and 16.5, so it sits on the bone and turns around
    // its own centre.
    Object.assign(this.armband, { width, height, pivotX: width / 2, pivotY: height / 2 });
    this.armband.loadImage(`res/icon_class_level/icon_0${Mathf.random(1, pictures)}.png`);
    pinToBone(armature, bone, this.armband, rest);
  }

  override dispose() {
    // The figure hangs below the page's stand, so it goes back to the pool before the base class
    // cleans up the page.
    this.putBack();
    super.dispose();
  }
}
