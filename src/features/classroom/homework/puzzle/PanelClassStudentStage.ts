import type { PanelContexts } from '../../../../contracts/panels';
import type { EffectId } from '../../../../contracts/rows';
import { clearTween, tween } from '../../../../core/motion/tween';
import { mgrPanel } from '../../../../core/panel/mgrPanel';
import { registry } from '../../../../core/registry';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { Mathf } from '../../../../core/tools/Mathf';
import { randomOne } from '../../../../core/tools/picks';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { type Image, type PointerInput, stage, type XY } from '../../../../platform';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import type { StudentStageRow } from '../../../../tables/classroom';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { fadeOut } from '../../../../ui/effects/entrances';
import { middleOf } from '../../../../ui/helper/places';
import { PIECE_FIXED } from '../counted';
import { PUZZLE } from '../courses';
import { StudentStage } from '../StudentStage';
import { PHOTO_NODES, picturesOf, piecesOf } from './photo';
import { pointsFor } from './pointsFor';

/** Where a piece waits to be dragged to its place. */
const WAITING = { x: 125, y: 125 };
/** Where a new piece comes from, outside the screen. */
const OUTSIDE = { x: 650, y: -650 };
/** A piece that is held for four seconds is fixed where it is. */
const TICK = { seconds: 0.1, progress: 0.025 };
/** How many seconds a finger takes to show how a piece is held. */
const SHOWN = 2;
const FIXED: { id: EffectId; scale: number } = { id: '177', scale: 0.3 };
const WELCOME = 'zlv_95';
const STICKS = 'zlvsd_02';

const NODES = {
  ...PHOTO_NODES,
  cc_spritePhoto0: 'Image',
  ...numbered('cc_sprite', [1, 2, 3], 'Image'),
  cc_nodeTip: 'Sprite',
  cc_spriteTimePa: 'Sprite',
  cc_barMaskTime: 'UIBarMask',
  cc_spriteHand: 'Sprite',
} as const;

/** The puzzle: the player drags clothes, hair and jewellery to their places, and holds them there until they stick. */
export class PanelClassStudentStage extends withNodes(StudentStage<PanelContexts['PanelClassStudentStage']>, NODES) {
  protected override readonly course = PUZZLE;
  private stageData!: StudentStageRow;
  /** The piece that is being placed, from 1; 0 before the first and 4 after the last. */
  private selectedPhotoIdx = 0;
  /** True while a piece flies, when touches are ignored. */
  private bAction = false;
  /** Where the finger holds the piece, seen from its middle; null while it does not. */
  private hold: XY | null = null;

  /** The middle of the photograph on the screen. */
  static getCenterPos(): XY {
    const panel = mgrPanel.findPanel(PanelClassStudentStage);
    return panel ? panel.nodePhotos.localToGlobal({ x: 0, y: 0 }) : { x: 0, y: 0 };
  }
  /** The way of the current piece over the screen, from where it waits to where it belongs. */
  static getPieceWay(): [from: XY, to: XY] {
    const middle = this.getCenterPos();
    const panel = mgrPanel.findPanel(PanelClassStudentStage);
    const [x, y] = panel?.places[panel.selectedPhotoIdx - 1] ?? [0, 0];
    return [
      { x: middle.x + WAITING.x, y: middle.y + WAITING.y },
      { x: middle.x + x, y: middle.y + y },
    ];
  }

  /** Where the pieces belong. */
  private get places() {
    const { picturePos1, picturePos2, picturePos3 } = this.stageData;
    return [picturePos1, picturePos2, picturePos3];
  }
  private get piece(): Image | undefined {
    return piecesOf(this)[this.selectedPhotoIdx - 1];
  }

  override buildUi() {
    const { stageId } = this.context;
    const row = stageId ? db.get_student_stage_db(stageId) : randomOne(Object.values(db.get_student_stage_db_map()));
    for (const node of [this.spritePhoto0, ...piecesOf(this)]) node.visible = false;
    if (!row || !this.begin()) return;
    this.stageData = row;
    this.showModel();
    for (const [index, piece] of piecesOf(this).entries()) {
      piece.loadImage(picturesOf(row)[index]);
      piece.pos(OUTSIDE.x * Mathf.randomPlusOrMinus(), OUTSIDE.y);
      piece.on('mousedown', this, (input) => this.onTouchStart(index + 1, input));
    }
    stage.on('mousemove', this, this.onTouchMove);
    stage.on('mouseup', this, this.onTouchEnd);
    stage.on('mouseout', this, this.onTouchOut);
    this.barMaskTime.progress = 0;
    this.selectedPhotoIdx = 1;
    this.bringPiece();
  }
  /** Shows the finished photograph, and a faint copy of it on the paper. */
  private showModel() {
    const { stageData: row, places } = this;
    for (const [index, part] of [this.sprite1, this.sprite2, this.sprite3].entries()) {
      part.loadImage(picturesOf(row)[index]);
      part.pos(...places[index]!);
    }
    this.spritePhoto0.visible = true;
    this.spritePhoto0.loadImage(row.pictureUrl1);
  }
  /** The guides need this panel to be open below them. */
  override regGuide() {
    this.scheduleOnce(0, () => {
      if (!this.piece || mgrGuide.dispatchGuide('ENTER_STUDENT_STAGE')) return;
      mgrSound.playTalk(WELCOME);
      mgrGuide.dispatchGuide('PANEL_STUDENT_STAGE_ENTER_IDLE');
    });
  }

  private bringPiece() {
    const piece = this.piece!;
    const ring = piece.addChild(this.spriteTimePa);
    ring.pos(piece.width / 2, piece.height / 2);
    piece.visible = true;
    this.flyBack(0.5);
  }
  private flyBack(seconds: number) {
    this.bAction = true;
    const land = () => {
      this.bAction = false;
    };
    tween(this.piece, true).to(seconds, WAITING).call(land).start();
  }

  private inPhoto({ stageX: x, stageY: y }: PointerInput) {
    return this.nodePhotos.globalToLocal({ x, y });
  }
  private onTouchStart(number: number, input: PointerInput) {
    if (this.bAction || number !== this.selectedPhotoIdx) return;
    const { x, y } = this.inPhoto(input);
    const piece = this.piece!;
    this.hold = { x: x - piece.x, y: y - piece.y };
    this.showRing();
    this.schedule(TICK.seconds, this.countDown);
    mgrGuide.sendMsgKey('PANEL_STUDENT_STAGE_START');
  }
  private onTouchMove(input: PointerInput) {
    if (this.bAction || !this.hold) return;
    const { x, y } = this.inPhoto(input);
    this.piece!.pos(x - this.hold.x, y - this.hold.y);
  }
  private countDown() {
    this.barMaskTime.progress += TICK.progress;
    // Because of rounding, forty steps of a fortieth don't quite make 1.
    if (this.barMaskTime.progress > 1 - TICK.progress / 2) this.nextAction();
  }
  /** Shows the empty ring around the piece. */
  private showRing(withHand = false) {
    clearTween(this.barMaskTime);
    this.barMaskTime.progress = 0;
    this.spriteTimePa.visible = true;
    this.spriteHand.visible = withHand;
  }
  /** Shows how a finger stays on the piece until the ring is full, again and again until the player touches it. */
  private showHolding() {
    this.showRing(true);
    this.barMaskTime.progressTo(1, () => this.showHolding(), SHOWN);
  }
  private letGo() {
    this.hold = null;
    this.unschedule(this.countDown);
  }
  private onTouchEnd() {
    if (this.bAction || !this.piece) return;
    if (this.hold) this.showHolding();
    this.letGo();
    mgrGuide.dispatchGuide('PANEL_STUDENT_STAGE_MOVE_IDLE');
  }
  private onTouchOut() {
    if (this.bAction || !this.piece) return;
    this.onTouchEnd();
    this.flyBack(0.3);
  }

  /** Fixes the piece where it is, and brings the next one. */
  private nextAction() {
    const piece = this.piece!;
    GameStatistics.statisCommonEvent(PIECE_FIXED + this.selectedPhotoIdx);
    mgrAlert.playParticleEffect(FIXED.id, middleOf(piece), 1, undefined, FIXED.scale);
    mgrSound.playSound(STICKS);
    piece.mouseEnabled = false;
    this.letGo();
    this.spriteTimePa.visible = false;
    for (const hint of [this.spritePhoto0, this.nodeTip]) fadeOut(hint, 0.2);
    this.selectedPhotoIdx += 1;
    // The guide now shows the way of the next piece.
    mgrGuide.sendMsgKey('STUDENT_STAGE_NEXT');
    if (!this.piece) return this.gameResult();
    this.bringPiece();
    mgrGuide.dispatchGuide('PANEL_STUDENT_STAGE_ENTER_IDLE');
  }
  private gameResult() {
    const pieces = piecesOf(this);
    const photoPos = pieces.map(({ x, y }): [number, number] => [x, y]);
    const points = pieces.map((piece, index) => {
      const [x, y] = this.places[index]!;
      return pointsFor(Mathf.distance(piece, { x, y }));
    });
    // The result lists jewellery, hair and clothes, so the last piece comes first.
    const context = { stageId: this.stageData.id, photoPos };
    this.handIn('PanelClassStudenStageResult', points.reverse(), (marked) => ({ ...marked, ...context }));
  }
}

registry.PanelClassStudentStage = PanelClassStudentStage;
declare module '../../../../core/registry' {
  interface Registry {
    PanelClassStudentStage: typeof PanelClassStudentStage;
  }
}
