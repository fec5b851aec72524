import { mgrPart } from '../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { ResLoader } from '../../core/load/ResLoader';
import { clearTween, OPTION, PROP, tween } from '../../core/motion/tween';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import { mgrAlert } from '../../hub/mgrAlert';
import { Image, Sprite, Texture, type Texture2D } from '../../platform';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../ui/base/withNodes';
import { UIToggleGroup } from '../../ui/components/UIToggleGroup';
import { playScaleOneByOne } from '../../ui/effects/entrances';
import { playPhotoFlash } from '../../ui/effects/flashes';
import { playMoveTo } from '../../ui/effects/jumps';
import { readingTime } from '../../ui/helper/readingTime';
import { openPost } from './openPost';
import { PhotoShoot } from './PhotoShoot';
import { cutPortrait, PHOTO_HEIGHT, PHOTO_WIDTH } from './photos';
import { levelOf } from './shownLevel';

type Context = PanelContexts['PanelPhoto'] | null | undefined;
type Slot = 0 | 1 | 2;

/** A new photo appears this much above the middle of the screen. */
const LIFT = 20;
const LIST_Y = 228;
/** The white paper around a photo. Without it, the photo would blend into the same scene behind it. */
const PAPER = 'res/ui/pnl_phone/photo_paper.png';
const MARGIN = 24;

const NODES = {
  cc_bg: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_tip: 'Label',
  cc_photoList: 'UIHVLayout',
  ...numbered('cc_photo', [0, 1, 2], 'UIToggle'),
} as const;

/** The doll is photographed in the client's look, and the player picks the photo for the post. */
export class PanelPhoto extends withNodes(PanelBase3D<Context>, NODES) {
  /** Loads the files and opens the panel. `opened` runs when it has opened. */
  static openPanel(opened: Done = _G.EMPTY_FUN, context?: Context) {
    const loader = new ResLoader('PanelPhoto');
    PhotoShoot.addFiles(loader);
    loader.addPrefab2D('res/ui/PanelPhoto.json');
    mgrAlert.openWait(loader, () => {
      // If the scene for the photos fails to load, the player goes straight to the post.
      if (PhotoShoot.isLoaded) mgrPanel.openPanelWithSingleton('PanelPhoto', context, opened);
      else openPost({ roomType: context?.roomType, bAd: true }, opened);
    });
  }

  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly limitNum = db.cop.b_take_photo_time_become_one === 1 ? 1 : 3;
  private shoot: PhotoShoot | null = null;
  /** Whole pictures of the screen, and the portraits cut out of them. */
  private readonly _texturesBg: Texture2D[] = [];
  private readonly _textures: Texture2D[] = [];
  private _selectIdx = -1;

  private get toggles() {
    return [this.photo0, this.photo1, this.photo2];
  }

  override addPreloadRes(loader: ResLoader) {
    PhotoShoot.addFiles(loader);
    loader.addImage(PAPER);
  }
  protected override get canStand() {
    return PhotoShoot.isLoaded;
  }

  override buildUi() {
    for (const toggle of this.toggles) toggle.enabled = false;
    Object.assign(this.bg, { x: -_G.left, y: -_G.top, width: _G.canvasWidth, height: _G.canvasHeight });
    this.createScene3DBack();
    const parts = levelOf(this.context?.roomType)?.parts ?? [];
    const firstLook = parts.length > 0 ? parts : mgrPart.partsLevel;
    this.shoot = new PhotoShoot(this.scene3DBack, firstLook, () => {
      this.shoot?.pose(this.limitNum, () => this.takePhoto());
    });
  }

  /** Whether all photos are taken. */
  private get isComplete() {
    return this._textures.length === this.limitNum;
  }
  private takePhoto() {
    if (!this.shoot || this.isComplete) return;
    const index = this._textures.length;
    const shot = this.shoot.takeShot();
    const portrait = cutPortrait(shot);
    shot.lock = portrait.lock = true;
    this._texturesBg.push(shot);
    this._textures.push(portrait);
    if (this.isComplete) this.showResult();
    const { node } = this.toggles[index]!;
    node.visible = true;
    this.photoList.updateLayout(0.2, true);
    this.scheduleOnce(0.15, () => this.flyTo(node, portrait));
    playPhotoFlash();
  }
  /** Lets a photo fly from the middle of the screen to its place. */
  private flyTo(place: Sprite, portrait: Texture2D) {
    const holder = Object.assign(new Sprite(), { pivotX: PHOTO_WIDTH / 2, pivotY: PHOTO_HEIGHT / 2 });
    const width = PHOTO_WIDTH + 2 * MARGIN;
    const height = PHOTO_HEIGHT + 2 * MARGIN;
    holder.addChild(Object.assign(new Image(), { skin: PAPER, x: -MARGIN, y: -MARGIN, width, height }));
    holder.addChild(new Sprite()).texture = new Texture(portrait);
    place.addChildAt(holder, 0);
    const middle = this.resNode.localToGlobal({ x: _G.canvasFitWidth / 2, y: _G.canvasFitHeight / 2 - LIFT });
    const { x, y } = place.globalToLocal(middle);
    holder.pos(x, y);
    const end = { x: place.pivotX, y: place.pivotY };
    playMoveTo(holder, end, mgrPart.photoWidth / PHOTO_WIDTH, () => this.onLanded());
  }
  /** When all photos are taken and the player does not choose one, one is chosen automatically. */
  private onLanded() {
    if (this.isDisposed || !this.isComplete) return;
    this.scheduleOnce(this.limitNum > 1 ? readingTime(this.tip) : 0, () => {
      if (this._selectIdx < 0) this.onClickPhoto(Mathf.random(0, this.limitNum - 1) as Slot);
    });
  }
  private showResult() {
    for (const toggle of this.toggles) toggle.enabled = true;
    this.tip.visible = true;
    tween(this.tip).to(0.5, PROP.SCALE1).delay(0.3).to(1, PROP.SCALE1_2).union().repeatForever().start();
    this.shoot?.rest();
    tween(this.photoList.node).to(0.2, { y: LIST_Y }, OPTION.SINE_IN_OUT).start();
  }

  on_click_photo0() {
    this.onClickPhoto(0);
  }
  on_click_photo1() {
    this.onClickPhoto(1);
  }
  on_click_photo2() {
    this.onClickPhoto(2);
  }
  private onClickPhoto(index: Slot) {
    this.toggles[index]!.check(true);
    if (this._selectIdx < 0) this.offerOk();
    this._selectIdx = index;
    this.bg.texture = new Texture(this._texturesBg[index]!);
  }
  private offerOk() {
    const group = this.photoList.node.getComponent(UIToggleGroup);
    if (group) group.allowSwitchOff = false;
    this.shoot?.hideDoll();
    this.buttonOk.node.visible = true;
    playScaleOneByOne(0.2, 0.2, this.buttonOk.node);
    clearTween(this.tip);
    this.tip.visible = false;
  }

  on_click_buttonOk() {
    const shot = this._texturesBg[this._selectIdx];
    if (!shot) return mgrAlert.alertText('快选择一张照片吧~');
    mgrPart.setRolePhoto(cutPortrait(shot));
    openPost({ roomType: this.context?.roomType, bAd: true }, () => this.close());
  }

  override dispose() {
    this.shoot?.dispose();
    this.shoot = null;
    super.dispose();
    for (const texture of [...this._texturesBg, ...this._textures]) texture.destroy();
  }
}
