import type { AnimationId, PartId, SoundId } from '../../contracts/rows';
import type { Outfit } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { mgrSound } from '../../core/sound/mgrSound';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID, EFFECT_DB_ID, MODEL_DB_ID } from '../../data/constants/resourceIds';
import { db } from '../../data/tables/db';
import { ParticleNode } from '../../render/models/ParticleNode';
import { mgrPart } from '../parts/mgrPart';
import { partsOf } from '../parts/outfits';
import { LivingDoll, MAIN_IDLES } from './LivingDoll';
import { Armband } from './props/Armband';
import { Butterfly } from './props/Butterfly';
import { Couplets } from './props/Couplets';
import { Fingernails } from './props/Fingernails';
import { GoldIngot } from './props/GoldIngot';
import { HandMirror } from './props/HandMirror';
import { type HandAct, HandProp } from './props/HandProp';

/** How many games must be left before the doll asks for one. */
const GAMES_LEFT = 3;
/** Seconds until the doll asks to play again: when a game is waiting, and otherwise. */
const ASKS_AGAIN = { forGame: 8, anyway: 300 };
/** Percentage of idle clips that are followed by something else. */
const LIVELY = 50;

const PAINTS_NAILS: HandAct = {
  animation: ANIMATION_DB_ID.xiaodongzuo01_xiaodongzuo01,
  model: MODEL_DB_ID.zjc,
  node: 'Guadian_shouchi',
  showAt: 5 / 30,
  hideAt: 110 / 30,
};

/**
 * The heroine. If all her files are in memory, she is built before the constructor returns. Missing types wear their
 * default. Before she has loaded, `setParts` only logs an error, and of several animations only the last one is played.
 * She sends `LOADED` or `LOST`, then `Enter` and `Exit`. Rows of `ui_role_anim_db` refer to her methods without
 * arguments by name, so these names must stay.
 */
export class RoleAvatar extends LivingDoll {
  private readonly jingZi = new HandMirror(this);
  private readonly chunLian = new Couplets(this);
  private readonly yuanBao = new GoldIngot(this);
  private readonly huDie = new Butterfly(this);
  private readonly shouChiWu = new HandProp(this);
  private readonly xiuBiao = new Armband(this);
  private readonly fingernails = new Fingernails(this);
  private luckyPartEffect: ParticleNode | null = null;
  private vipEffect: ParticleNode | null = null;
  // When the doll may next ask to play, on the game's clock: while a game is waiting, and otherwise.
  private nextAnimTime = 0;
  private nextAnimTime2 = 0;

  /**
   * Without `parts` this is the player's own doll, in her current clothes and with her power on her skin. With `human`
   * she has human skin under any contract.
   */
  constructor(parts?: Outfit | null, loaded?: ((avatar: RoleAvatar) => void) | null, human = false, group: 0 | 1 = 0) {
    super(human, group);
    this.build(parts ?? mgrPart.partsWear, () => {
      this.startMoving();
      this.refreshFingernails();
      this.onPartsChanged(partsOf(this.getWearParts()));
      if (!parts) this.checkPowerState();
      loaded?.(this);
      this.event('LOADED');
    });
  }

  protected override onPartsChanged(parts: readonly PartId[]) {
    super.onPartsChanged(parts);
    this.checkDIYParts(parts);
    this.checkLuckyParts(parts);
  }
  /** Garments of the player's own design may come with an ornament, which is a part too. */
  checkDIYParts(parts: readonly PartId[]) {
    const hangings = parts.flatMap((partId) => {
      const id = registry.mgrDIY.getPartDec(partId, this.bUseTempDiy);
      return (id && db.get_paint_hangings_db_map()[id]?.itemId) || [];
    });
    if (hangings.length) this.setParts(hangings);
  }
  checkLuckyParts(parts: readonly PartId[]) {
    const lucky = registry.mgrConstellationTest.getLuckyPartId();
    if (lucky && parts.includes(lucky)) this.showLuckyPartEffect();
    else this.hideLuckyPartEffect();
  }
  showLuckyPartEffect() {
    this.luckyPartEffect ??= this.addChild(new ParticleNode(EFFECT_DB_ID['83_e_loop_lucky_01']));
    this.luckyPartEffect.active = true;
    this.luckyPartEffect.play();
  }
  hideLuckyPartEffect() {
    if (!this.luckyPartEffect) return;
    this.luckyPartEffect.stop();
    this.luckyPartEffect.active = false;
  }
  /** @public For a character who comes with a light. */
  showVipEffect() {
    if (!this.isInit) return Logger.error('avatar加载完后才能添加特效.');
    this.vipEffect ??= this.baseBody.node.addChild(new ParticleNode(EFFECT_DB_ID.eff_ui_vip));
    this.vipEffect.play();
  }
  clearVipEffect() {
    this.vipEffect?.destroy();
    this.vipEffect = null;
  }

  refreshFingernails() {
    this.fingernails.refresh();
  }
  /** Shows the armband that the classroom has given the doll, if any. */
  tryShowXiuBiao(rebuild = false) {
    this.whenReady(() => this.xiuBiao.show(rebuild));
  }
  /** @public For a screen where the doll must not be disturbed. */
  hideXiuBiao() {
    this.xiuBiao.hide();
  }

  // Things that the doll shows.

  playJingZi() {
    this.jingZi.play();
  }
  /** @public For a screen that wants the doll's attention. */
  stopJingZi() {
    this.clearJingZi();
  }
  clearJingZi() {
    this.jingZi.clear();
  }
  /** Unrolls the new-year scrolls with picture 1 to 3. With `keep` the doll's own animation goes on. */
  playChunLian(keep = false, picture?: 1 | 2 | 3) {
    this.chunLian.play(keep, picture);
  }
  /** @public For a screen that takes the scrolls back. */
  clearChunLian() {
    this.chunLian.clear();
  }
  playYuanBao() {
    this.yuanBao.play();
  }
  /** @public For a screen that takes the gold back. */
  clearYuanBao() {
    this.yuanBao.clear();
  }
  /**
   * The table may name the sign of luck, but there is no such prop, so the doll does nothing.
   * @public For the table of what the doll does at home.
   */
  playFuZi() {}
  /** @public For a screen that gives the doll the sign. */
  clearFuZi() {}
  playHuDie() {
    this.huDie.play();
  }
  /** @public For a screen that has let a butterfly come. */
  stopHuDie() {
    this.huDie.stop();
  }
  /** @public For a screen that has let a butterfly come. */
  clearHuDie() {
    this.huDie.clear();
  }
  playMoZhiJia() {
    this.playShouChiWuAnim(PAINTS_NAILS);
  }
  playShouChiWuAnim(act: HandAct) {
    this.shouChiWu.play(act);
  }
  /** @public For a screen that takes back what the doll holds. */
  clearShouChiWuAnim() {
    this.shouChiWu.clear();
  }

  playShowXiuBiao() {
    this.tellOf(MODEL_ANIM.MAIN_XIUBIAO, 'zlv_99');
  }
  playWantXiuBiao() {
    this.tellOf(MODEL_ANIM.MAIN_XIUBIAO, 'zlv_100');
  }
  playShowZhiJia() {
    this.tellOf(MODEL_ANIM.MAIN_MEIJIA_SHOW1, 'mj_03');
  }
  /** @public For a doll who wants new nails. */
  playWantZhiJia() {
    this.tellOf(MODEL_ANIM.MAIN_MEIJIA_SHOW2, 'mj_04');
  }
  private tellOf(id: AnimationId, talk: SoundId) {
    mgrSound.playTalk(talk);
    this.playOnce(id);
  }

  // What the doll does by herself.

  /** Makes the doll react to a tap. Returns false while she still reacts to the last one. */
  playHuDong(): boolean {
    if (this.isBusy) return false;
    this.isBusy = true;
    registry.mgrGame.playRandomAnim(this, 'dianji');
    return true;
  }
  /** Lets the doll act by herself as in the hub, where she also asks to be played with. */
  initMainRandomRoleAnim() {
    this.on('Exit', this, this.onRoleAnimFinish);
  }
  private onRoleAnimFinish(id: AnimationId) {
    if (!MAIN_IDLES.includes(id)) return;
    const { mgrAccompany } = registry;
    if (mgrAccompany.getGameCount() >= GAMES_LEFT && mgrAccompany.getNextGameTime() <= Timer.time) {
      if (Timer.time < this.nextAnimTime) return;
      this.nextAnimTime = Timer.time + ASKS_AGAIN.forGame;
      this.callPlayer();
    } else if (Timer.time >= this.nextAnimTime2) {
      this.nextAnimTime2 = Timer.time + ASKS_AGAIN.anyway;
      this.callPlayer();
    } else this.onRoleAnimFinish2(id);
  }
  private callPlayer() {
    this.playOnce(ANIMATION_DB_ID.chenghao_chenghao);
    _G.sendMsg('SHOW_PLAY_BUBBLE');
  }
  /** Lets the doll act by herself as in other rooms, where she asks for nothing. */
  initMainRandomRoleAnim2() {
    this.on('Exit', this, this.onRoleAnimFinish2);
  }
  closeMainRandomRoleAnim2() {
    this.off('Exit', this, this.onRoleAnimFinish2);
  }
  private onRoleAnimFinish2(id: AnimationId) {
    if (MAIN_IDLES.includes(id) && Mathf.randomEnable(LIVELY)) registry.mgrGame.playRandomAnim(this, 'panelmain');
  }

  override destroy(withFiles = false) {
    if (this.destroyed) return;
    const props = [
      this.jingZi,
      this.chunLian,
      this.yuanBao,
      this.huDie,
      this.shouChiWu,
      this.xiuBiao,
      this.fingernails,
    ];
    for (const prop of props) prop.clear();
    this.clearVipEffect();
    super.destroy(withFiles);
  }
}
