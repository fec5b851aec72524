import type { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../avatar/parts/mgrPart';
import type { EffectId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { mgrSound } from '../../core/sound/mgrSound';
import { Mathf } from '../../core/tools/Mathf';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { type PointerInput, type Sprite3D, Vector3 } from '../../platform';
import { FINGER_EFFECT } from '../../ui/effects/GuideFinger';
import { ROLE_STATE } from '../constants';
import { mgrGame } from '../game/mgrGame';
import { mgrOffline } from '../game/mgrOffline';
import { ContractGem, type GemPlace } from './ContractGem';
import { DollFilm, type FilmPlan } from './DollFilm';
import type { PanelMain } from './PanelMain';
import { greetNewCharacter, tryOpenTips } from './prompts';

/** The effects of the gates through which the doll flies in and out. */
const GATE_OF_DAY = '119';
const GATE_OF_NIGHT = '120';
/** How many seconds a gate stays open, and how many it takes to fade. */
export const GATE = { open: 5, lingers: 0.5 };
/** Seconds until the doll comes out of the gate. */
const BEHIND_GATE = 0.5;

/** For this many seconds the player only sees her new character. The first of them are still dark. */
const FIRST_LOOK = 3;

/** A tap wakes the doll if it is this close to the middle of the screen, in pixels. */
const WAKING_DISTANCE = 200;

/** The glow around the doll while she flies to sleep, and while she wakes up. */
const SLEEP_GLOW = '122';
const WAKE_GLOW = '121';

/**
 * The doll's home on the hub. During the day she stands there. After a long absence she sleeps in her gem until she is
 * woken. Even if files fail to load, she always comes out in the end, and the menus appear.
 */
export abstract class HubStage {
  // These are set when the stage has loaded.
  avatar: RoleAvatar | null = null;
  private gem: ContractGem | null = null;
  private film: DollFilm | null = null;

  constructor(protected readonly hub: PanelMain) {}

  /** The node that holds the doll's effects. */
  protected abstract readonly ground: Sprite3D;
  protected abstract placeOfGem(isBook: boolean): GemPlace;
  protected abstract openGate(effect: EffectId): void;
  /** Shows or hides what only surrounds a sleeping doll. With `isSoft`, this changes slowly. */
  protected abstract showNight(isNight: boolean, isSoft: boolean): void;
  /** How the film for waking up differs between the stages. */
  protected abstract wakeupPlan(): Pick<FilmPlan, 'body' | 'face' | 'more' | 'cues'>;
  /** Plays with the player, who has tapped the doll. */
  protected abstract answerTap(avatar: RoleAvatar): void;

  /** Puts the doll in her place. The scene before may have turned her. */
  protected place(at = new Vector3()) {
    const { transform } = this.ground.addChild(this.avatar!);
    transform.localPosition = at;
    transform.localRotationEuler = new Vector3();
    transform.localScale = new Vector3(1, 1, 1);
  }

  protected startState() {
    const isBackAfterLong = this.hub.context?.bFromSceneMain && !_G.isGuiding && mgrOffline.offlineProfit > 0;
    if (isBackAfterLong) mgrGame.roleState = ROLE_STATE.asleep;
    if (mgrGame.roleState === ROLE_STATE.wakingUp) mgrGame.roleState = ROLE_STATE.awake;
    if (mgrGame.roleState === ROLE_STATE.awake) this.stand();
    else if (mgrGame.roleState === ROLE_STATE.asleep) this.sleep();
    else this.gotoSleep();
  }
  protected listenToTaps() {
    this.hub.touchNode.on('click', this, this.onTap);
  }

  /** Dresses the doll in her current clothes. */
  dress() {
    const { avatar } = this;
    avatar?.whenReady(() => avatar.dress(mgrPart.partsWear));
  }

  /** Makes the doll stand idle, and shows the menus. */
  protected stand() {
    this.avatar!.playIdle();
    this.avatar!.playZaYang();
    this.hub.setUiMenuVisible();
  }
  /** The doll has come from elsewhere and is awake, whatever she was doing when the hub was last open. */
  protected arrive() {
    if (mgrGame.roleState !== ROLE_STATE.awake) mgrGame.roleState = ROLE_STATE.awake;
    this.stand();
    const { bSwitch, data } = this.hub.context ?? {};
    if (!bSwitch) return;
    // After the usual ceremony, the doll still says something.
    if (data?.bExtraAnim) mgrSound.playTalk('zlv_36');
    this.hub.scheduleOnce(FIRST_LOOK, () => greetNewCharacter(this.hub));
  }
  private sleep() {
    this.avatar!.active = false;
    this.showNight(true, false);
    this.showGemstone();
  }
  /** Shows the gem, and a finger that points out how to wake the doll. */
  private showGemstone() {
    this.gem?.dispose();
    const { character } = mgrGame;
    this.gem = character ? new ContractGem(character, (isBook) => this.placeOfGem(isBook)) : null;
    const { hub } = this;
    hub.nodeSleep.visible = true;
    const finger = hub.getEffect(FINGER_EFFECT);
    finger.followTarget(hub.nodeSleep, hub.cameraEffect);
    finger.play();
  }

  /** A new film ends the last one. */
  private play(plan: FilmPlan) {
    this.film?.dispose();
    this.film = new DollFilm(this.avatar!, this.ground, plan);
  }

  gotoSleep() {
    mgrGame.roleState = ROLE_STATE.asleep;
    this.play({
      body: MODEL_ANIM.CHEN_SHUI,
      glow: SLEEP_GLOW,
      talk: 'zlv_29',
      colliders: 0.006,
      cues: [
        [0.05, () => this.openGate(GATE_OF_NIGHT)],
        [0.8, () => this.showNight(true, true)],
      ],
      end: () => {
        this.avatar!.active = false;
        this.showNight(true, true);
        this.showGemstone();
        this.gem?.dissolveIn();
        this.hub.setUiMenuVisible();
      },
    });
  }

  /** Wakes the doll, even if there is no gem or it failed to load. */
  wakeup() {
    mgrGame.roleState = ROLE_STATE.wakingUp;
    this.hub.nodeSleep.visible = false;
    this.hub.removeEffect(FINGER_EFFECT);
    if (this.gem) this.gem.open(() => this.comeOut());
    else this.comeOut();
  }
  private comeOut() {
    mgrSound.playSound('zlvsd_26');
    this.openGate(GATE_OF_DAY);
    this.hub.scheduleOnce(BEHIND_GATE, () =>
      this.play({
        ...this.wakeupPlan(),
        glow: WAKE_GLOW,
        talk: 'zlv_30',
        colliders: 0.03,
        end: () => {
          this.avatar!.active = true;
          this.showNight(false, true);
          mgrGame.roleState = ROLE_STATE.awake;
          tryOpenTips(this.hub);
          this.stand();
        },
      }),
    );
  }

  private onTap(tap?: PointerInput) {
    const { avatar } = this;
    if (mgrGame.roleState === ROLE_STATE.awake && avatar) {
      this.answerTap(avatar);
    } else if (mgrGame.roleState === ROLE_STATE.asleep && !this.gem?.isLoading) {
      const { stageX = 0, stageY = 0 } = tap ?? {};
      if (Mathf.distance2(stageX - _G.centerX, stageY - _G.centerY) <= WAKING_DISTANCE) this.wakeup();
    }
  }

  /** Pauses the doll while another screen covers the hub. */
  pause() {
    this.avatar?.pauseAnim();
  }
  resume() {
    this.avatar?.resumeAnim();
    if (mgrGame.roleState === ROLE_STATE.awake) this.avatar?.playIdle();
  }

  dispose() {
    this.film?.dispose();
    this.gem?.dispose();
    this.avatar?.destroy();
  }
}
