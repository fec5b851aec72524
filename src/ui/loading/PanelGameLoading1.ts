import type { PanelContexts } from '../../contracts/panels';
import type { EffectId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { endFreshness, keepFresh } from '../../core/load/freshness';
import { mgrRes } from '../../core/load/mgrRes';
import { ResLoader } from '../../core/load/ResLoader';
import { PROP, tween } from '../../core/motion/tween';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { mgrSound } from '../../core/sound/mgrSound';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { SPINE_DB_ID } from '../../data/constants/resourceIds';
import { db } from '../../data/tables/db';
import type { PanelBase } from '../base/PanelBase';
import { withNodes } from '../base/withNodes';
import { Spine } from '../spine/Spine';
import { PanelResLoaderLoading } from './PanelResLoaderLoading';
import { ride } from './ride';
import { offerWayBack } from './wayBack';

/** The shortest time that the curtain stays, and the time in which it fades, in seconds. */
const SHORTEST = 2.5;
const FADE = 0.5;
const ROLES = 3;
/** Where all screens have their way back. */
const BACK = { x: 48, y: 52 };
const FAIRY_DUST = '129';
const FAREWELL_DUST = '128';

const rolePicture = (index: number) => `res/ui/pnl_loading/role${index}.png`;

const NODES = {
  cc_bg: 'Image',
  cc_roleSprite: 'Image',
  cc_animNode: 'Sprite',
  cc_button: 'UIButton',
  cc_followTarget: 'Sprite',
  cc_kouHong: 'Sprite',
  cc_superStar: 'Sprite',
} as const;

/**
 * The curtain between two games, with one of the fairies. It opens a panel that has loaded with everything it needs.
 */
export class PanelGameLoading1 extends withNodes(PanelResLoaderLoading<PanelContexts['PanelGameLoading1']>, NODES) {
  private static nextRoleIdx = 0;

  private spine!: Spine;
  /** The panel that is loading. As soon as it opens, it no longer belongs to the curtain. */
  private target: PanelBase | null = null;
  private openTime = 0;
  private renewFreshness!: Done;

  override buildUi() {
    this.openTime = Timer.time;
    this.renewFreshness = endFreshness();
    this.spine = this.takeFromPool(Spine, SPINE_DB_ID.qieping);
    this.spine.setParent(this.animNode);
    this.spine.setPosition(0, 0);
    this.spine.setAlpha(0);
    this.bg.alpha = 0;
    this.superStar.visible = db.cop.b_show_super_star === 1;
    this.showRole();
    ride(this.kouHong, this.followTarget, this.bg);
    this.playDust(FAIRY_DUST);
    tween(this.bg)
      .to(FADE, PROP.ALPHA1)
      .call(() => this.onCovered())
      // Not earlier: when the last screens close, the hub may free files that the next one needs.
      .call(() => this.startLoader())
      .start();
    this.prepareTarget();
    if (!this.target?.isHome) offerWayBack(this, BACK, () => () => this.goHome());
  }
  /** Shows a fairy, but never the same one twice in a row. */
  private showRole() {
    const index = PanelGameLoading1.nextRoleIdx;
    this.roleSprite.skin = rolePicture(index);
    this.roleSprite.alpha = 0;
    PanelGameLoading1.nextRoleIdx = (index + Mathf.random(1, ROLES - 1)) % ROLES;
    mgrRes.loadImage(rolePicture(PanelGameLoading1.nextRoleIdx), keepFresh);
  }
  private playDust(effect: EffectId) {
    registry.mgrAlert.playParticleEffect(effect, _G.center, 1.5, 0.5);
  }
  private onCovered() {
    this.spine.setAlpha(1);
    this.spine.play(`idle${Mathf.random(2)}`, false);
    this.context.onOpenBefore?.();
    tween(this.roleSprite).delay(0.2).to(0.4, { alpha: 0.4 }).delay(0.6).to(0.4, PROP.ALPHA1).start();
  }

  private prepareTarget() {
    const { panel, context, loader = new ResLoader() } = this.context;
    this.context.loader = loader;
    const target = mgrPanel.createPanel(panel, context);
    if (!target) return;
    if (target.resourceName.endsWith('.json')) loader.addPrefab2D(target.resourceName);
    target.preload(loader);
    // The target's files are loaded here, so the target must not ask for them again when it opens.
    target.addPreloadRes = () => {};
    this.target = target;
  }

  /** The player leaves the next game before it has loaded. */
  private goHome() {
    this.stopProcMsg();
    this.dropTarget();
    registry.mgrGame.tryEnterMain(() => this.close());
  }
  /** Nothing stays of a panel that does not open. */
  private dropTarget() {
    this.context.loader?.dispose();
    this.target?.giveUp();
    this.target = null;
  }
  override dispose() {
    super.dispose();
    this.dropTarget();
  }

  protected override onLoadComplete() {
    this.renewFreshness();
    // The last game has closed and all files of the next one are recent, so anything unused now is left over. A new
    // player has no last game: her doll has loaded behind the title, and appears after the first contract.
    if (registry.mgrGame.contractIndex !== null) _G.poolManager.releaseLeftovers();
    this.scheduleOnce(Math.max(0, this.openTime + SHORTEST - Timer.time), () => this.openTarget());
    return false;
  }
  private openTarget() {
    const { target } = this;
    this.target = null;
    // Nobody greets the player before the curtain is half open.
    mgrSound.holdBack(FADE * 1.5);
    if (target) mgrPanel.openPanelInstance(target, this.context.panel, false, mgrPanel.follow());
    this.playDust(FAREWELL_DUST);
    tween(this.bg)
      .delay(FADE)
      .to(FADE, PROP.ALPHA0)
      .call(() => this.close())
      .start();
  }
}
