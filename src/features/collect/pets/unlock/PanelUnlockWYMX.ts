import type { PanelContexts } from '../../../../contracts/panels';
import type { AnimationId, EffectId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import { DESIGN } from '../../../../core/DESIGN';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../../core/motion/tween';
import { registry } from '../../../../core/registry';
import { FileRecord } from '../../../../core/save/FileRecord';
import { Timer } from '../../../../core/Timer';
import { Mathf } from '../../../../core/tools/Mathf';
import { PETID_NAME_MAP } from '../../../../data/constants/collectIds';
import { ANIMATION_DB_ID as CLIP, MODEL_DB_ID } from '../../../../data/constants/resourceIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { type Sprite, Vector3 } from '../../../../platform';
import { ParticleNode } from '../../../../render/models/ParticleNode';
import { addFilmFiles } from '../../../../scripts/timeline/addFilmFiles';
import { vJumpOtherDragLeft } from '../../../../services/otherGames/vJumpOtherDragLeft';
import { JUMP_PANEL } from '../../../../tables/codes';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { playUpDown } from '../../../../ui/effects/loops';
import { showCount } from '../../../../ui/helper/showCount';
import { chipsOfPet } from '../../chips';
import { mgrCollect } from '../../mgrCollect';
import { praise } from '../../praise';
import type { GPet } from '../GPet';
import { SAVED } from '../saved';
import { FILM_CUES } from '../scenes/filmCues';
import { PetBearLockAnim } from '../scenes/petFilms';
import { PetUnlockPanel } from './PetUnlockPanel';

/** The ad that gives one energy in this panel. No button plays it yet. */
const ENERGY_AD = 'get_pet_bear_energy';
const OTHER_GAMES = { slot: 23, height: 300 };
const CAT_SLOT = 30;

/** Statistics events. The stage lasts while the page is open. */
const EVENTS = { opened: 24002, film: 24003, closedEarly: 24004, unlock: 24010, hide: 24011, stage: 24012 };

const ASLEEP = CLIP.wymx_chenshui_wymx_cs_idle01;
const STIRRING = CLIP.wymx_chenshui_wymx_cs_idle02;
const AWAKE = CLIP.wymx_zhjm_wymx_daizhaohuan01;
const AWAKE_LIVELY = CLIP.wymx_zhjm_wymx_daizhaohuan02;
const BLEND = 0.1;
/** The shortest and the longest time, in seconds, between two livelier idles. */
const LIVELY_PAUSE = [5, 10] as const;

const SNOWBALL: EffectId = '83_ui_loop_snowball';
const FLASH: EffectId = '117_ui_once_flash_01';
interface Waking {
  readonly clip: AnimationId;
  readonly light?: EffectId;
  /** How many seconds after the start of the clip the light appears. */
  readonly seconds?: number;
}
/** What each energy does to the bear. */
const WAKING: readonly Waking[] = [
  { clip: CLIP.wymx_chenshui_wymx_suxing01 },
  { clip: CLIP.wymx_chenshui_wymx_suxing02, light: '83_ui_once_open01', seconds: 2 },
  { clip: CLIP.wymx_chenshui_wymx_suxing03, light: '83_ui_once_open02', seconds: 0.5 },
  { clip: CLIP.wymx_chenshui_wymx_suxing04, light: '83_ui_once_open03' },
];
const WAKING_SECONDS = 3;
const NEEDED = WAKING.length;

function idleAt(energy: number) {
  if (energy < 2) return ASLEEP;
  return energy < NEEDED ? STIRRING : AWAKE;
}

const NODES = {
  ...numbered('cc_spriteBall', [1, 2, 3, 4], 'Sprite'),
  cc_textTips: 'Sprite',
  cc_nodeCondition: 'Sprite',
  cc_barMaskProgress: 'UIBarMask',
  cc_labelUnlockProgress: 'Label',
  cc_buttonGo: 'UIButton',
  cc_buttonCinema: 'UIButton',
  cc_spriteJumpOtherGameDrag: 'Sprite',
} as const;

/** The page of the bear, which sleeps in the ice. Four energies wake it up. */
export class PanelUnlockWYMX extends withNodes(PetUnlockPanel<PanelContexts['PanelUnlockWYMX']>, NODES) {
  protected readonly petId = PETID_NAME_MAP.WYMX;

  /** The snow around each ball that is left. */
  private readonly snow = new Map<number, ParticleNode>();
  private nextLivelyTime = 0;

  constructor(context?: PanelContexts['PanelUnlockWYMX']) {
    super('unlock_pet_bear', context);
  }

  private get energy() {
    return chipsOfPet(this.petId)[0];
  }
  protected override get isReady() {
    return this.energy >= NEEDED;
  }
  protected override get pausesBanner() {
    return false;
  }
  private get hasSeenStory() {
    return FileRecord.getData(SAVED.B_PET_BEAR_LOCKED);
  }
  private get balls(): readonly Sprite[] {
    return [this.spriteBall1, this.spriteBall2, this.spriteBall3, this.spriteBall4];
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addModelId(MODEL_DB_ID.wymx);
    if (!this.hasSeenStory) addFilmFiles(loader, FILM_CUES.jqdh);
    if (this.isReady) {
      loader.addAnimationId(AWAKE, AWAKE_LIVELY);
      return;
    }
    loader.addAnimationId(ASLEEP, STIRRING, ...WAKING.map(({ clip }) => clip));
    loader.addParticleId(SNOWBALL, FLASH, ...WAKING.flatMap(({ light }) => light ?? []));
  }

  override buildUi() {
    super.buildUi();
    GameStatistics.statisCommonEvent(EVENTS.opened);
    this.own(GameStatistics.stay(EVENTS.stage));
    this.createScene3DEffect();
    this.nodeCondition.visible = this.textTips.visible = !this.isReady && !this.isUnlocked;
    this.refreshProgress();
    this.refreshBalls();
    for (const [index, ball] of this.balls.entries()) playUpDown(ball, 15, 15, 0.6 + 0.1 * index);
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
    this.registerMsg({
      ADV_SHOW_SUC: ({ advName }) => {
        if (advName === ENERGY_AD) this.unlockOnce();
      },
    });
    if (!this.hasSeenStory) this.playStory(() => FileRecord.setData(SAVED.B_PET_BEAR_LOCKED, true));
  }
  protected getView() {
    return { fieldOfView: 45, position: new Vector3(0, (1.25 * DESIGN.height) / _G.canvasFitHeight, 8) };
  }

  // The bear.

  protected startIdle(pet: GPet) {
    pet.on('Exit', this, this.goOn);
    pet.playAnim(idleAt(this.energy), BLEND, false);
  }
  private goOn(ended: AnimationId) {
    const { pet } = this;
    if (!pet) return;
    if (ended === AWAKE && Timer.time >= this.nextLivelyTime) {
      this.nextLivelyTime = Timer.time + Mathf.random(...LIVELY_PAUSE);
      pet.playAnims(BLEND, [AWAKE_LIVELY, AWAKE], false);
    } else if (ended === AWAKE || ended === ASLEEP || ended === STIRRING) pet.playAnim(ended, BLEND, false);
  }

  // The bear's energies.

  private refreshProgress() {
    showCount(this.barMaskProgress, this.labelUnlockProgress, ...chipsOfPet(this.petId));
  }
  /** Shows a ball for each missing energy. */
  private refreshBalls() {
    for (const [index, ball] of this.balls.entries()) {
      ball.visible = index >= this.energy;
      if (!ball.visible || this.snow.has(index)) continue;
      const snow = this.scene3DEffect.root.addChild(new ParticleNode(SNOWBALL));
      snow.followTarget(ball, this.cameraEffect);
      snow.play();
      this.snow.set(index, snow);
    }
  }
  /** A ball flies to the bear, which stirs and is closer to waking up. */
  private unlockOnce() {
    this.nodeCondition.visible = this.textTips.visible = false;
    mgrCollect.giveChipOfPet(this.petId);
    const { energy } = this;
    const index = energy - 1;
    const ball = this.balls[index];
    if (!ball) return;
    this.refreshBalls();
    ball.visible = true;
    tween(ball, true)
      .to(0.3, { x: 0, y: 0 }, OPTION.SINE_IN_OUT)
      .to(0.1, PROP.ALPHA0)
      .hide()
      .call(() => {
        this.snow.get(index)?.destroy();
        this.snow.delete(index);
        this.stir(energy);
      })
      .start();
  }
  private stir(energy: number) {
    if (this.isDisposed || !this.pet) return;
    const { clip, light, seconds = 0 } = WAKING[energy - 1]!;
    this.pet.playAnims(BLEND, [clip, idleAt(energy)], false);
    if (light) this.scheduleOnce(seconds, () => this.shineOnBear(light));
    else mgrAlert.playParticleEffect(FLASH, _G.center, 1, 0.5);
    this.scheduleOnce(WAKING_SECONDS, () => this.tellProgress());
  }
  private shineOnBear(light: EffectId) {
    this.scene3DBack.root.addChild(new ParticleNode(light)).playAndAutoDestroy(2, 1);
  }
  private tellProgress() {
    const { isReady } = this;
    const text = isReady ? '恭喜你唤醒了雾崖绵熊，快召唤它吧！' : '雾崖绵熊获得了魔法，离苏醒更近了一步！';
    praise(this, text, CAT_SLOT);
    this.refreshProgress();
    this.nodeCondition.visible = this.textTips.visible = !isReady;
    this.refreshButtons();
  }

  on_click_buttonGo() {
    if (registry.mgrClassRoom.isUsedUp()) return;
    mgrJumpPanel.jumpTo(JUMP_PANEL.CLASS_ROOM, null, { bOpenMaching: true });
  }
  on_click_buttonCinema() {
    GameStatistics.statisCommonEvent(EVENTS.film);
    this.playStory();
  }
  private playStory(ended?: Done) {
    const film = new PetBearLockAnim();
    if (ended) film.director.once('STOPPED', film, ended);
    film.load();
  }

  protected report(button: string) {
    if (button === 'buy') GameStatistics.statisCommonEvent(EVENTS.unlock, 1);
    if (button === 'ad') GameStatistics.statisCommonEvent(EVENTS.unlock, 2);
    if (button === 'hide') GameStatistics.statisCommonEvent(EVENTS.hide);
    if (button === 'close' && !this.isReady) GameStatistics.statisCommonEvent(EVENTS.closedEarly);
  }
  protected tryGoBack() {
    if (this.context?.bFromClassRoom) mgrJumpPanel.jumpTo(JUMP_PANEL.CLASS_ROOM);
    else if (this.isCollected) this.goToPetPage();
    else return false;
    return true;
  }
}
