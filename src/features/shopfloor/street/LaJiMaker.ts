import type { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { _G } from '../../../core/_G';
import { ResLoader } from '../../../core/load/ResLoader';
import { bezierTo, clearTween, jumpTo, OPTION, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { mgrSound } from '../../../core/sound/mgrSound';
import { findChild } from '../../../core/tools/nodes';
import { randomOne } from '../../../core/tools/picks';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type Camera, Label, Sprite, timer } from '../../../platform';
import { AnimatorFixedPlayer } from '../../../render/models/AnimatorFixedPlayer';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { LAJI_KINDS, type LajiRow } from '../../../tables/accompany';
import type { PanelBase } from '../../../ui/base/PanelBase';
import { fadeIn } from '../../../ui/effects/entrances';
import { pivotOnMiddle, worldToScreen } from '../../../ui/helper/places';
import { addClickEvent } from '../../../ui/helper/taps';
import { Spine } from '../../../ui/spine/Spine';
import { mgrOutside } from '../mgrOutside';

/** The width of all four bins, and of one lane. */
const WIDTH = 588;
const LANE = WIDTH / LAJI_KINDS.length;
const REACH = 250;
/** Where things fall into a bin, measured from the top left corner of its lane. */
const MOUTH = { x: LANE / 2, y: 70 };
const LABEL_Y = -110;
const FRONT = { skin: 'res/ui/pnl_outside/laji_front.png', y: -267 };

/** The size of a thing's picture, its scale in the doll's hand, and how high above the hand it is. */
const ICON = 120;
const HELD = 0.65;
const ABOVE_HAND = 50;
/** The share of the throw at which the doll lets go. */
const RELEASE = 15 / 39;

/** Used instead of a bin when the time is over. */
const NO_BIN = -1;

/** Statistics event: the player has sorted the first thing of a game. */
const FIRST_CHOICE = 3042;

/** The two clips for throwing, each with its face, and how the thing then flies. */
const THROWS = [
  { body: MODEL_ANIM.LAJI_1, face: MODEL_ANIM.FACE_LAJI_DIU01, path: 'curve' },
  { body: MODEL_ANIM.LAJI_2, face: MODEL_ANIM.FACE_LAJI_DIU02, path: 'jump' },
] as const;
type Path = (typeof THROWS)[number]['path'];

/** The thing that the doll holds. */
interface Held {
  readonly row: Readonly<LajiRow>;
  readonly icon: Sprite;
}

/** The sorting game: the doll holds a thing, and throws it into the bin that the player taps. */
export class LaJiMaker {
  /** The node of the bins. It lies to both sides of its parent's origin, and above it. */
  readonly root = Object.assign(new Sprite(), { x: -WIDTH / 2 });
  private readonly itemsLayer = new Sprite();
  private readonly lids: readonly Spine[];
  private readonly bins: readonly Sprite[];
  private readonly player = new AnimatorFixedPlayer();
  /** The things that are still to come. The last one is next. */
  private readonly allLaJi = mgrOutside.createLaJi();
  private held: Held | null = null;
  private leftTime = 0;
  private hasChosen = false;

  constructor(
    private readonly panel: PanelBase,
    private readonly avatar: RoleAvatar,
    private readonly camera: Camera,
  ) {
    const binsLayer = this.root.addChild(new Sprite());
    this.lids = LAJI_KINDS.map((_, index) => makeLid(index));
    for (const lid of this.lids) lid.callIfLoaded(() => binsLayer.addChild(lid.node));
    this.bins = LAJI_KINDS.map((_, index) => {
      const bin = binsLayer.addChild(new Sprite());
      Object.assign(bin, { name: `bin${index}`, x: index * LANE, y: -REACH, width: LANE, height: REACH });
      addClickEvent(bin, () => this.choose(index), null, 0);
      return bin;
    });
    this.root.addChild(this.itemsLayer);
    const front = this.root.addChild(new Sprite());
    front.y = FRONT.y;
    front.loadImage(FRONT.skin);
    for (const [index, text] of LAJI_KINDS.entries()) this.root.addChild(makeLabel(text, index));
    this.loadThings();
  }
  /** The time for a thing runs as soon as the doll holds it, so its picture must be there. */
  private loadThings() {
    const loader = new ResLoader('things');
    loader.addImage(...this.allLaJi.map((thing) => db.get_laji_db(thing)?.icon));
    this.panel.own(loader.keepFiles());
    loader.loadAll();
  }

  /** Brings the next thing, or ends the game. `isSorted` says whether the last thing is in the right bin. */
  create(isSorted: boolean) {
    if (this.held || this.root.destroyed) return;
    const next = this.allLaJi.pop();
    if (next === undefined) {
      this.avatar.playAnimation(MODEL_ANIM.LAJI_WANCHENG, false);
      _G.sendMsg('LAJI_OVER', isSorted);
      return;
    }
    this.holdStill();
    const row = db.get_laji_db(next)!;
    const icon = this.itemsLayer.addChild(new Sprite());
    Object.assign(icon, { name: 'item', width: ICON, height: ICON, pivotX: ICON / 2, pivotY: ICON / 2 });
    Object.assign(icon, PROP.SCALE_ALPHA0);
    icon.loadImage(row.icon);
    tween(icon)
      .to(0.3, { ...scaleTo(HELD), alpha: 1 }, OPTION.BACK_OUT)
      .start();
    this.held = { row, icon };
    this.leftTime = mgrOutside.curLajiLevelDb.eachTime;
    this.followHand(icon);
    timer.frameLoop(1, this, this.followHand, icon);
    if (_G.isGuiding) this.pointAt(row);
  }
  /** A throw controls the clips itself, and leaves the doll in its last pose. */
  private holdStill() {
    this.avatar.playBodyAnim(MODEL_ANIM.LAJI_IDLE, undefined, true);
    this.avatar.playFaceAnim(MODEL_ANIM.FACE_LAJI_IDLE, undefined, true);
  }
  /** Shows the right bin to the guide. The player has all the time that she needs. */
  private pointAt({ type }: Readonly<LajiRow>) {
    this.leftTime = Infinity;
    mgrGuide.sendMsgKey('LAJI_CREATE');
    mgrGuide.registerGuideNode('PanelOutside.lajiTong', this.bins[type]!);
  }
  /** The thing stays in the doll's hand until she lets go, even while she swings her arm. */
  private followHand(icon: Sprite) {
    const hand = findChild(this.avatar.baseBody.node, 'Guadian_handr');
    if (!hand) return;
    const place = worldToScreen(this.camera, hand.transform.position);
    const { x, y } = this.root.globalToLocal(place);
    icon.pos(x, y - ABOVE_HAND);
  }

  /** Counts down the time, and returns how much is left for the current thing. */
  updateTime(seconds: number): number {
    if (!this.held) return this.leftTime;
    this.leftTime = Math.max(0, this.leftTime - seconds);
    if (this.leftTime === 0) this.choose(NO_BIN);
    return this.leftTime;
  }

  private choose(bin: number) {
    const { held } = this;
    if (!held) return;
    if (!this.hasChosen) GameStatistics.statisCommonEvent(FIRST_CHOICE);
    this.hasChosen = true;
    this.held = null;
    if (held.row.type === bin) this.throwInto(bin, held);
    else this.miss(held, bin !== NO_BIN);
  }

  private throwInto(bin: number, held: Held) {
    this.lids[bin]!.play(`open_0${bin + 1}`, false);
    const { body, face, path } = randomOne(THROWS);
    const { avatar, player } = this;
    player.clear().addModelAnim(avatar.baseBody, body);
    player.addModelAnim(avatar.baseFace, face);
    player.addTimeCallback(RELEASE, () => this.letGo(bin, held, path));
    player.once('COMPLETE', this, () => player.clear());
    player.play();
    mgrSound.playTalk('zlv_27');
  }
  private letGo(bin: number, { row, icon }: Held, path: Path) {
    timer.clear(this, this.followHand);
    const area = this.bins[bin]!;
    const target = { x: area.x + MOUTH.x, y: area.y + MOUTH.y };
    const bend = { x: icon.x + (bin < LAJI_KINDS.length / 2 ? 300 : -300), y: icon.y - 150 };
    const flight =
      path === 'jump'
        ? jumpTo(1, target.x, target.y, 300)
        : bezierTo(1, [icon.x, icon.y, bend.x, bend.y, target.x, target.y], 20);
    const growth = tween<Sprite>().to(0.2, scaleTo(1.2)).delay(0.5).to(0.2, scaleTo(0.5));
    tween(icon, true)
      .parallel(flight, growth)
      .call(() => {
        this.lids[bin]!.playAnims(`close_0${bin + 1}`, `idle_0${bin + 1}`);
        mgrOutside.addLajiScore(row);
        this.create(true);
      })
      .delay(0.5)
      .removeSelf()
      .start();
  }

  private miss({ row, icon }: Held, isTapped: boolean) {
    timer.clear(this, this.followHand);
    tween(icon, true).to(0.2, PROP.ALPHA0).removeSelf().start();
    this.avatar.playAnimation(MODEL_ANIM.LAJI_CUO, false);
    // The right bin opens, for a child who cannot read the tip.
    const bin = row.type + 1;
    this.lids[row.type]!.playAnims(`open_0${bin}`, `close_0${bin}`, `idle_0${bin}`);
    const goOn = () => this.create(false);
    const tell = () => mgrAlert.alertDialog(`“${row.name}”是${row.typeName}哦`, '环保小贴士', goOn);
    this.avatar.whenOver(() => whenInFront(this.panel, isTapped ? tell : goOn));
    mgrSound.playTalk('zlv_28');
  }

  dispose() {
    this.player.dispose();
    timer.clearAll(this);
    for (const icon of this.itemsLayer.children) clearTween(icon);
    for (const lid of this.lids) _G.poolManager.put(lid);
    this.root.destroy();
  }
}

/** Two neighbouring lids are one figure. The one on the right side is mirrored. */
function makeLid(index: number): Spine {
  const isRight = index >= LAJI_KINDS.length / 2;
  const lid = _G.poolManager.get(Spine, isRight ? 'lajitong2' : 'lajitong1');
  lid.setPosition(WIDTH / 2, -12);
  lid.setScaleX(isRight ? -1 : 1);
  lid.play(`idle_0${index + 1}`);
  lid.callIfLoaded(() => fadeIn(lid.node, 0.2));
  return lid;
}
function makeLabel(text: string, index: number): Label {
  const label = new Label();
  Object.assign(label, { text, font: 'GameTitle', fontSize: 22, color: '#ffffff' });
  pivotOnMiddle(label);
  label.pos((index + 0.5) * LANE, LABEL_Y);
  return label;
}
