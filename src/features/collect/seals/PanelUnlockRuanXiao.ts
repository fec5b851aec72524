/*
 * Shows a mirror and its lock effects as a 3D scene, and breaks the lock of a newly won key;
 * KeySealPanel supplies the key count and decides when a lock may break. The scene is first drawn
 * as it was before the new key. Then beginPage starts the break, or the end of the lock film does
 * on a first visit. A break runs from the trail through the burst to endUnlock, which redraws the
 * locks from the current key count and leads to the contract or to praise.
 */
import { _G } from '../../../core/_G';
import { DESIGN } from '../../../core/DESIGN';
import type { ResLoader } from '../../../core/load/ResLoader';
import { Timer } from '../../../core/Timer';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { EFFECT_DB_ID, MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAccompany } from '../../../hub/game/mgrAccompany';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { GModel } from '../../../render/models/GModel';
import type { Particle } from '../../../render/models/Particle';
import { JUMP_PANEL } from '../../../tables/codes';
import { withNodes } from '../../../ui/base/withNodes';
import { praise } from '../praise';
import { addSealFilm } from './addSealFilm';
import { KeySealPanel, type Seal } from './KeySealPanel';
import { RuanXiaoLockAnim } from './mirrorFilms';
import { MIRROR_LOCKS, type MirrorLock } from './mirrorLocks';

/** Statistics events: the page opens, or closes. The numbers of keys 1 to 5 follow. */
const OPENS = 20902;
const CLOSES = 20905;
const CAT_SLOT = 26;

const SEAL = EFFECT_DB_ID.e_jingzi_fz;
const SEAL_SIZE = 2.5;
const LOCK_SIZE = 3.3;
/** The mirror has the same size in pixels on every screen. */
const MIRROR = { fieldOfView: 25, y: -1.2, z: -8 };
const STAFF_IN_MIRROR = 'zlv_ip012_shouchi_anim';
/** Seconds until the key of light has opened its lock, and until the whole burst is over. */
const OPENING = 1;
const BURST = 2;

const NODES = { cc_nodeCondition: 'Box', cc_nodeTips: 'Box', cc_buttonGo: 'UIButton' } as const;

/** A round mirror has five coloured locks on its rim. Companion games bring the keys. */
export class PanelUnlockRuanXiao extends withNodes(KeySealPanel, NODES) {
  protected readonly seal: Seal = {
    role: ROLEIDX_NAME_MAP.RX,
    seen: 'B_RUAN_XIAO_LOCKED',
    stage: 20919,
    otherGames: { slot: 20, height: 320 },
  };
  private locks: readonly Particle[] = [];

  override addPreloadRes(loader: ResLoader) {
    loader.addModelId(MODEL_DB_ID.jingzi01);
    loader.addParticleId(SEAL);
    for (const { lock, trail, burst } of MIRROR_LOCKS) loader.addParticleId(lock, trail, burst);
    if (!this.isSeen) addSealFilm(loader, 'ruanxiao_beisuo');
  }
  override buildUi() {
    if (!this.isSeen) this.playLockFilm(new RuanXiaoLockAnim());
    GameStatistics.statisCommonEvent(OPENS);
    this.init3D();
    for (const node of [this.nodeCondition, this.nodeTips]) node.visible = !this.isOpen;
    // Comes last because it may start breaking a lock, which needs the scene and effects from
    // init3D.
    this.beginPage();
  }

  private init3D() {
    this.createScene3DBack(1, MIRROR.fieldOfView);
    const mirror = this.own(new GModel(MODEL_DB_ID.jingzi01).addTo(this.scene3DBack.root));
    // The distance grows with the canvas height, which cancels the larger scale: at 1.25 times the
    // design height, z is -10 instead of -8.
    mirror.setPosition(0, MIRROR.y, (MIRROR.z * _G.canvasHeight) / DESIGN.height);
    mirror.callIfLoaded(() => {
      const staff = mirror.findChild(STAFF_IN_MIRROR);
      if (staff) staff.active = false;
    });
    const seal = this.addEffect(SEAL);
    seal.setScale(SEAL_SIZE);
    this.locks = MIRROR_LOCKS.map(({ lock, place }) => this.placeEffect(lock, place));
    for (const effect of [seal, ...this.locks]) effect.play();
    // The lock that is about to open must still be visible.
    this.refreshLock(this.usedKeys);
  }
  private placeEffect(id: MirrorLock['lock'], place: MirrorLock['place']) {
    const effect = this.addEffect(id);
    effect.setPosition(place);
    effect.setScale(LOCK_SIZE);
    return effect;
  }
  /**
   * The lock at an index stays lit while the index is at least the number of keys: with 2 keys, 0
   * and 1 go dark and 2 to 4 remain. The seal effect lasts until the keys reach the number of
   * locks.
   */
  private refreshLock(keys = this.keyCount) {
    for (const [index, lock] of this.locks.entries()) lock.enable = index >= keys;
    this.getEffect(SEAL).enable = keys < MIRROR_LOCKS.length;
  }

  /**
   * Keys count from 1 and the locks from 0, so key 3 reports event 20908 and breaks the lock at
   * index 2.
   */
  protected breakLock(number: number) {
    GameStatistics.statisCommonEvent(CLOSES + number);
    Timer.callLaterFrame(2, () => this.playUnlockOnce(MIRROR_LOCKS[number - 1]), this);
  }
  /**
   * A number without a lock skips the effects and goes straight to the final state.
   */
  private playUnlockOnce(lock: MirrorLock | undefined) {
    if (!lock) return this.endUnlock();
    const { trail, turn, burst, place } = lock;
    const light = this.placeEffect(trail, place);
    light.setRotation(turn);
    light.play();
    this.scheduleOnce(OPENING, () => {
      this.removeEffect(trail);
      this.placeEffect(burst, place).play();
      this.scheduleOnce(BURST, () => this.removeEffect(burst));
      // Runs as the burst begins, so the broken lock goes dark beneath it, and the praise or the
      // jump doesn't wait for the burst to end.
      this.endUnlock();
    });
  }
  private endUnlock() {
    this.refreshLock();
    if (this.isOpen) return whenInFront(this, () => mgrJumpPanel.jumpTo(JUMP_PANEL.RUAN_XIAO_CONTRACT));
    praise(this, '恭喜你解开了一道封印，继续加油吧！', CAT_SLOT);
  }

  on_click_buttonGo() {
    mgrAlert.openGameLoading(mgrAccompany.place, undefined, () => this.close());
  }
  protected override countClose() {
    GameStatistics.statisCommonEvent(CLOSES);
  }
}
