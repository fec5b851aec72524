/*
 * Runs a round of the magic ball, from the drawing of a circle to the dance and its prizes. The
 * pad supplies the colours and cells of the stroke; call turns them into a partner and a dance,
 * onSummoned loads what these need, and showResultPanel brings the partner on stage. The dance
 * button passes the same result to showDance, which goes on to the share offer, the prizes and
 * goOn. A context with a partner and a dance skips the drawing and goes straight to showDance.
 * Guides are kept informed by messages along the way.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import type { ContractIdx } from '../../../../contracts/rows';
import type { Done, ItemInfo } from '../../../../contracts/shared';
import { ResLoader } from '../../../../core/load/ResLoader';
import { OPTION, tween } from '../../../../core/motion/tween';
import { registry } from '../../../../core/registry';
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { roleOf } from '../../../../data/tables/characters';
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { backToCollection } from '../../../../hub/wayBack/backToCollection';
import { backToSuit } from '../../../../hub/wayBack/backToSuit';
import { Vector3 } from '../../../../platform';
import { fieldOfViewFor } from '../../../../render/camera/fieldOfViewFor';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { vJumpOtherDragLeft } from '../../../../services/otherGames/vJumpOtherDragLeft';
import { pointAt } from '../../../../services/pointAt';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn, playUiBackOutFrom } from '../../../../ui/effects/entrances';
import { getSelfGlobalPos } from '../../../../ui/helper/places';
import { CHEERS, green, MagicDancePanel, type SummonOffer, white } from '../pad/MagicDancePanel';
import { type Called, SAVED } from '../saved';
import { DancePartner, WATER_SPIRIT } from './DancePartner';
import { bookDance } from './danceRewards';
import { drawDance, drawPartner } from './drawDance';

const ROLE = ROLEIDX_NAME_MAP;
const SUIT = SUITID_NAME_MAP;

const FIELD_OF_VIEW = 25;
/** The camera: close to the partner who has come, and further away for the dance, so that her steps are visible. */
const VIEW = {
  portrait: { place: new Vector3(0, 1.35, 3.34), tilt: -5 },
  dance: { place: new Vector3(0, 1.1, 5.5), tilt: -2.65 },
};
const GLIDE = 0.9;

/** Statistics events: the summon, its payment, and the dance. */
const EVENT = { summon: 2103, pay: 2556, dance: 2104 };
const SHARE = { id: 9, words: '哇，跳得好棒！把你的舞蹈分享给朋友们看看吧！' };
const OTHER_GAMES = { slot: 10, height: 300 };
/** How far to the right the host waits. */
const ASIDE = 500;

/** Who invites a player who is collecting one of these suits. */
const HOSTS: Readonly<Record<string, ContractIdx>> = {
  [SUIT.DQQ]: ROLE.DQQ,
  [SUIT.GLGZ]: ROLE.PZ,
  [SUIT.JJW]: ROLE.JJW,
  [SUIT.SNQQ]: ROLE.SNQQ,
};
/** For these suits, the close button leads back to the page of the suit. */
const SUIT_PAGES: readonly string[] = [SUIT.GLGZ, SUIT.JJW, SUIT.SNQQ];

const NODES = {
  cc_buttonClose: 'UIButton',
  cc_nodeNpc: 'Sprite',
  cc_spriteNpc: 'Sprite',
  cc_nodeTalk: 'Sprite',
  cc_nodeDrawCenter: 'Sprite',
  cc_spriteJumpOtherGameDrag: 'Sprite',
} as const;

/** Shows what was won, one after the other. */
function showItems(items: ItemInfo[], withAd: boolean, closed: Done) {
  if (items.length > 0) mgrAlert.alertItems(items, withAd, closed);
  else closed();
}

/**
 * The magic ball. The colours of a stroke call a partner, and its cells a dance. If the context names a partner and a
 * dance, the panel starts with these.
 */
export class PanelDanceDraw extends withNodes(MagicDancePanel<PanelContexts['PanelDanceDraw'] | null>, NODES) {
  private static instance: PanelDanceDraw | null = null;

  protected override readonly offer: SummonOffer = {
    adPoint: 'draw_dance',
    price: 100,
    desc: '真棒！要用画好的魔法阵召唤仙子吗？',
    confirmText: '召唤仙子',
    onPay: (hasEnough) => GameStatistics.statisCommonEvent(EVENT.pay, hasEnough ? 1 : 0),
  };
  protected override readonly dueKey = SAVED.ball_partner_due;
  private partner: DancePartner | null = null;

  /** Where guides point: the middle of the pad, and the button for the summon. */
  static getDrawPanelCenterPos() {
    return getSelfGlobalPos(this.instance?.nodeDrawCenter);
  }
  static getButtonOkPos() {
    return getSelfGlobalPos(this.instance?.buttonOk.node);
  }

  /**
   * Only a context with a dance and a partner who has a row needs files before the panel opens.
   * After a drawn circle, onSummoned loads them instead, since the partner is not known earlier.
   */
  override addPreloadRes(loader: ResLoader) {
    const { contractIdx, animId } = this.context ?? {};
    if (contractIdx === undefined || !animId || !db.get_role_contract_db(contractIdx)) return;
    DancePartner.addRes(contractIdx, animId, loader);
  }

  override buildUi() {
    PanelDanceDraw.instance = this;
    super.buildUi();
    mgrGuide.registerGuideNode('PanelDanceDraw.buttonOk', this.buttonOk.node);
    // The guide key says buttonColor0, but the button is the one at randomColorIndex, the same
    // colour that playDrawPanelUiAnim selects once the pad is up.
    mgrGuide.registerGuideNode('PanelDanceDraw.buttonColor0', this.colorButtons[this.randomColorIndex]!.node);

    // Gifts default to empty lists, so a partner who comes without any skips both prize alerts,
    // and the share offer leads directly to goOn.
    const { contractIdx, animId, gifts = { rewards: [], chips: [] } } = this.context ?? {};
    if (contractIdx !== undefined && animId) {
      // The partner has to exist before showDance, which moves the camera and starts the dance
      // only if there is one.
      this.createRole(contractIdx);
      this.showDance({ ...gifts, partner: contractIdx, danceId: animId, dancer: null });
    } else if (this.goOnWithCalled()) this.nodeNpc.visible = this.nodeTalk.visible = false;
    else this.playDrawPanelUiAnim();
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
    this.showHost();
  }
  private showHost() {
    const host = roleOf(HOSTS[registry.mgrCollect.getCollectSuitId() ?? '']);
    if (host) this.spriteNpc.loadImage(host.image);
  }
  private playDrawPanelUiAnim() {
    const { nodeNpc, nodeTalk } = this;
    playUiBackOutFrom(nodeNpc, ASIDE, 0, 0, 0.5);
    growIn(nodeTalk, { delay: 0.5, seconds: 0.5 });
    this.raisePad(() => {
      mgrGuide.dispatchGuide('PANEL_DANCE_DRAW');
      this.selectColor(this.randomColorIndex);
    });
  }

  // The drawing.

  protected override colorOf(colorId: number) {
    return db.get_dance_draw_color_map()[colorId]?.color;
  }
  protected override selectColor(colorId: number) {
    this.tellGuide();
    const isOther = super.selectColor(colorId);
    if (isOther) mgrGuide.dispatchGuide('PANEL_DANCE_DRAW_IDLE_DRAW');
    return isOther;
  }
  private tellGuide() {
    mgrGuide.sendMsgKey('PANEL_DANCE_ANY_OPT');
  }
  protected override onPadTouched() {
    this.tellGuide();
  }
  protected override onStroke(isFinished: boolean) {
    // OPT_FINISH goes out before the base class handles the stroke, and the next guide step after
    // it. A finished stroke leads on to the summon button, an unfinished one back to drawing.
    if (isFinished) mgrGuide.sendMsgKey('OPT_FINISH');
    super.onStroke(isFinished);
    mgrGuide.dispatchGuide(isFinished ? 'PANEL_DANCE_DRAW_IDLE_OK' : 'PANEL_DANCE_DRAW_IDLE_DRAW');
  }

  on_click_buttonOk() {
    this.tellGuide();
    GameStatistics.statisCommonEvent(EVENT.summon);
    this.summon();
  }

  // The partner.

  protected override call(): Called {
    const partner = drawPartner(mgrGame.contractIndex, this.pad.selectedColorIds);
    const danceId = drawDance(this.pad.selectedBoxIndexs);
    // A dance that is marked here counts as tested, and PanelDancePastRole then shows its answer
    // without an ad. A stroke that gives no dance marks nothing.
    if (danceId) mgrGame.markDanceTested(danceId);
    return { ...bookDance(), partner, danceId, dancer: null };
  }
  /**
   * Null is a valid result, for no partner or no dance. An id that is missing from its table makes
   * the whole summon unknown, even if the other half is fine.
   */
  protected override knows({ partner, danceId }: Called) {
    const isKnown = partner === null || partner in db.get_role_contract_db_map();
    return isKnown && (danceId === null || danceId in db.get_dance_anim_db_map());
  }
  protected override onSummoned(called: Called) {
    const { partner, danceId } = called;
    const loader = new ResLoader('PanelDanceDraw.summon');
    if (partner !== null) DancePartner.addRes(partner, danceId, loader);
    loader.addParticleId(...Object.values(CHEERS));
    this.own(loader.keepFiles());
    mgrAlert.openWait(loader, () => {
      // Loading takes time and the player may have left by then, so a disposed panel gets no
      // result screen.
      if (!this.isDisposed) this.showResultPanel(called);
    });
  }
  private showResultPanel({ partner, danceId }: Called) {
    const { nodeNpc } = this;
    tween(nodeNpc, true)
      .to(0.5, { x: nodeNpc.x + ASIDE }, OPTION.SINE_OUT)
      .hide()
      .start();
    this.reveal(() => {
      this.showDanceInfo(describePartner(partner), db.get_dance_anim_db(danceId));
      this.createRole(partner);
    });
  }
  private createRole(contractIndex: ContractIdx | null) {
    // Keeps to one partner and one 3D scene for the panel: a second call, or a summon that nobody
    // answered, changes nothing.
    if (this.partner || contractIndex === null) return;
    this.createScene3DBack(
      1,
      fieldOfViewFor(FIELD_OF_VIEW),
      VIEW.portrait.place,
      new Vector3(VIEW.portrait.tilt, 0, 0),
    );
    this.partner = new DancePartner(contractIndex, this.scene3DBack.root);
  }

  // The dance.

  on_click_buttonDance() {
    if (this.isDancing) return;
    GameStatistics.statisCommonEvent(EVENT.dance);
    if (this.called) this.showDance(this.called);
  }
  /**
   * Takes either the drawn result or one put together from the context. Each step waits for the
   * callback of the one before: the share offer, then the rewards, then the chips, then goOn. With
   * a null danceId the partner does not dance, but the prizes are still shown.
   */
  private showDance({ danceId, rewards, chips }: Called) {
    this.nodeNpc.visible = false;
    this.stepBack();
    this.startDance(
      () => danceId && this.partner?.dance(danceId),
      () =>
        this.offerShare(SHARE.id, SHARE.words, () =>
          showItems(rewards, true, () => showItems(chips, false, () => this.goOn())),
        ),
    );
  }
  private stepBack() {
    if (!this.partner) return;
    const { place, tilt } = VIEW.dance;
    // Only height, distance and tilt change, as x is 0 in both views: y goes from 1.35 to 1.1, z
    // from 3.34 to 5.5 and the tilt from -5 to -2.65, within 0.9 seconds.
    const seen = { localPositionY: place.y, localPositionZ: place.z, localRotationEulerX: tilt };
    tween(this.camera.transform, true).to(GLIDE, seen, OPTION.SINE_IN_OUT).start();
  }
  /** Whether the player is collecting the character of the ball. */
  private get isForRole() {
    return registry.mgrCollect.getCollectRoleIdx() === ROLE.JJW;
  }
  /**
   * Decides what follows the prizes. A player who collects the character of the ball is led away,
   * one who collects a suit from HOSTS gets a new ball while this one closes, and others stay with
   * a pointer at the close button.
   */
  private goOn() {
    if (this.isForRole) this.leave();
    else if ((registry.mgrCollect.getCollectSuitId() ?? '') in HOSTS) {
      mgrAlert.openGameLoading('PanelDanceDraw', undefined, () => this.close());
    } else {
      // The partner stays until the player leaves, which is now the only thing left to do.
      pointAt(this, this.buttonClose.node, 0);
    }
  }

  /** Leads back to where the player started to collect the character of the ball, or else to the hub. */
  private leave() {
    // The role is tested again because the close button also comes here for other players, who go
    // to the hub.
    if (this.isForRole && registry.mgrCollect.getRoleSystemType()) backToCollection(ROLE.JJW, () => this.close());
    else mgrGame.tryEnterMain();
  }

  on_click_buttonDancePre() {
    if (this.mustWait()) return;
    mgrAlert.openPanelLoading('PanelDancePreDestination');
  }
  override on_click_buttonClose() {
    this.tellGuide();
    if (this.mustWait()) return;
    // backToSuit is asked only if the player is not collecting ROLE.JJW. When it returns true it
    // has taken over the way back, and leave must not run as well.
    if (this.isForRole || !backToSuit(SUIT_PAGES, () => this.close())) this.leave();
  }

  override dispose() {
    // goOn can open the next ball before this one is gone, so the field may already hold the new
    // panel, which must stay there.
    if (PanelDanceDraw.instance === this) PanelDanceDraw.instance = null;
    this.tellGuide();
    super.dispose();
  }
}

/**
 * The order of the checks matters: the player's own character and the spirit have their own words,
 * whatever isContractUnlock says about them. Null gets the same words as the player's own
 * character.
 */
function describePartner(partner: ContractIdx | null) {
  if (partner === null || partner === mgrGame.contractIndex) {
    return white('这次就和') + green('自己的娃娃') + white('，');
  }
  const name = roleOf(partner)?.name ?? '';
  if (partner === WATER_SPIRIT) return white('水之试炼的') + green(name) + white('出现了！');
  if (mgrGame.isContractUnlock(partner)) return white('召唤出了') + green(name) + white('，');
  return white('未缔结契约的') + green(name) + white('出现了！');
}

registry.PanelDanceDraw = PanelDanceDraw;
declare module '../../../../core/registry' {
  interface Registry {
    PanelDanceDraw: typeof PanelDanceDraw;
  }
}
