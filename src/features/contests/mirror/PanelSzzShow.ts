import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { isBodyLoaded } from '../../../avatar/parts/partFiles';
import type { AnimationId, EffectId, SoundId } from '../../../contracts/rows';
import { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type Sprite, Vector3 } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { fadeOut } from '../../../ui/effects/entrances';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { mgrSzz } from './mgrSzz';

const CAMERA = { place: new Vector3(0, 1.35, 1.1), turn: new Vector3(-3, 0, 0), fieldOfView: 60 };
/** The lights of the stage, and what rains down on the doll. */
const EFFECTS: readonly EffectId[] = ['126', '127'];

interface Act {
  readonly body: AnimationId;
  readonly face: AnimationId;
}
/** The opening of each show. */
const OPENING: Act = { body: MODEL_ANIM.PTJS00, face: MODEL_ANIM.FACE_PTJS00 };
const ACTS: readonly (Act & { readonly sound: SoundId })[] = [
  { body: MODEL_ANIM.PTJS01, face: MODEL_ANIM.FACE_PTJS01, sound: 'zlv_17' },
  { body: MODEL_ANIM.PTJS02, face: MODEL_ANIM.FACE_PTJS02, sound: 'zlv_18' },
  { body: MODEL_ANIM.PTJS03, face: MODEL_ANIM.FACE_PTJS03, sound: 'zlv_10' },
];
const CHOSEN = { y: -327, scale: 1.2 };

/** Statistics event: the player has chosen how the doll performs. */
const CHOICE = 7023;
/** Seconds from the end of the opening to the good news, and the longest wait for that end. */
const NEWS_DELAY = 0.1;
const LONGEST = 6;

const NODES = {
  cc_buttonClose: 'UIButton',
  ...numbered('cc_buttonAnim', [1, 2, 3], 'UIButton'),
  cc_tipText: 'Sprite',
} as const;

/** The look that the player has entered in the like contest is shown on a stage. She chooses how the doll performs. */
export class PanelSzzShow extends withNodes(PanelBase3D, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private avatar!: RoleAvatar;
  private isShown = false;

  private get buttons() {
    return [this.buttonAnim1, this.buttonAnim2, this.buttonAnim3];
  }

  override addPreloadRes(loader: ResLoader) {
    mgrPart.addPartResList(mgrSzz.getMyParts(), loader, true);
  }
  override buildUi() {
    this.createScene3DBack(1, fieldOfViewFor(CAMERA.fieldOfView), CAMERA.place, CAMERA.turn);
    this.avatar = this.own(
      this.scene3DBack.root.addChild(
        new RoleAvatar(mgrSzz.getMyParts(), (avatar) => {
          avatar.playIdle();
          avatar.checkPowerState();
        }),
      ),
    );
    for (const [index, button] of this.buttons.entries()) {
      addUIButtonClick(button.node, () => this.choose(index));
      // The card reacts to the tap, so its button needs no effect of its own.
      button.transition = 'NONE';
    }
  }

  private choose(index: number) {
    const act = ACTS[index]!;
    mgrSound.playSound(act.sound);
    GameStatistics.statisCommonEvent(CHOICE);
    for (const [place, button] of this.buttons.entries()) {
      button.interactable = false;
      const card = button.node.parent!;
      if (place === index) takeCard(card);
      else tween(card).to(0.1, PROP.SCALE_ALPHA0, OPTION.BACK_IN).hide().start();
    }
    fadeOut(this.tipText, 0.2);
    this.load(act);
  }
  private load(act: Act) {
    const loader = new ResLoader('PanelSzzShow');
    for (const { body, face } of [OPENING, act]) loader.addAnimationId(body, face);
    loader.addParticleId(...EFFECTS);
    mgrAlert.openWait(loader, () => {
      if (this.isDisposed) return;
      if (isBodyLoaded()) this.avatar.whenReady(() => this.perform(act));
      // Without the doll's body there is nothing to show.
      else this.finish();
    });
  }

  private perform(act: Act) {
    const { avatar } = this;
    avatar.playAnimations([OPENING.body, act.body], false);
    avatar.playFaceAnims(OPENING.face, act.face, undefined, false);
    for (const id of EFFECTS) this.playEffectIn(id, this.scene3DBack.root);
    // After the opening, the chosen act plays until the good news comes.
    avatar.on('Exit', this, (id) => id === OPENING.body && this.scheduleOnce(NEWS_DELAY, this.finish));
    this.scheduleOnce(LONGEST, this.finish);
  }
  private readonly finish = () => {
    if (this.isShown) return;
    this.isShown = true;
    whenInFront(this, () => mgrAlert.openPanelLoading('PanelJoinSuc', undefined, () => this.close()));
  };
}

/** The chosen card moves to the middle, grows and fades away. */
function takeCard(card: Sprite) {
  tween(card)
    .to(0.3, { x: 0, y: CHOSEN.y, ...scaleTo(CHOSEN.scale) })
    .to(0.2, PROP.ALPHA0)
    .hide()
    .start();
}
