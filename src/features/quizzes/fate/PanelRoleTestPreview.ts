/*
 * Lets the player choose one of three tests and counts her taps. What addPreloadRes loads, the
 * ball effects and the spine, is what buildUi later places on the nodes; buildUi also binds taps
 * and messages. onDialogOpenAnim moves the nodes in and reports when they have arrived. The
 * effects made in buildUi stay in a field, so that onFocus can play them whenever the panel gains
 * focus. Code outside can close the panel through makeWay, which switches off the way on first.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { EffectId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { PET_NAME } from '../../../data/constants/collectIds';
import { ROLE_TEST_SUIT_ID } from '../../../data/constants/features';
import { SPINE_DB_ID } from '../../../data/constants/resourceIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToSuit } from '../../../hub/wayBack/backToSuit';
import { WayOn } from '../../../hub/wayBack/WayOn';
import type { Sprite } from '../../../platform';
import type { Particle } from '../../../render/models/Particle';
import { gridAd } from '../../../services/ads/gridAd';
import { vGridAdNode } from '../../../services/otherGames/vGridAdNode';
import { vJumpOtherDragLeft } from '../../../services/otherGames/vJumpOtherDragLeft';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { playUiBackOutFrom } from '../../../ui/effects/entrances';
import { addClickEvent } from '../../../ui/helper/taps';
import { SpineNode } from '../../../ui/spine/SpineNode';
import { RABBIT_DREAM } from '../dream/dreams';

const STAGE = 13004;
/** Statistics events. */
const EVENT = { shown: 20801, list: 20802, fate: 20803, stars: 20813, dream: 61001 };
const GRID_AD = 'grid_ad_role_test_preview';
const GRID_SLOT = 8;
const OTHER_GAME_SLOT = 6;
const OTHER_GAMES = { slot: 2, height: 300 };

/**
 * Paired by index with the particle nodes 1 to 3 in buildUi, so a further place there needs a
 * further id here.
 */
const BALLS: readonly EffectId[] = ['83_ui_loop_ball_01', '83_ui_loop_ball_02', '83_ui_loop_ball_03'];

/** Where the guide and the corner buttons slide in from. */
const FROM = { guide: -768, corner: -200 };
/** The tests grow from one point to their places. */
const GROW = { y: -350, delay: 0.5, seconds: 0.4 };
const BUBBLE = { seconds: 0.3, stays: 5 };

/**
 * The class reads these without the prefix: cc_nodeNpc becomes this.nodeNpc.
 */
const NODES = {
  cc_nodeNpc: 'Sprite',
  cc_nodeBubble: 'Sprite',
  cc_nodeRoleTest: 'Sprite',
  cc_nodeConstellationTest: 'Sprite',
  cc_nodeDreamTest: 'Sprite',
  ...numbered('cc_nodeParticle', [1, 2, 3], 'Sprite'),
  cc_nodeRabbitTip: 'Sprite',
  cc_buttonRoleTestPre: 'UIButton',
  cc_nodeGridAdNode: 'Sprite',
  cc_spriteJumpOtherGameDrag: 'Sprite',
  cc_topLeftNode: 'Sprite',
  cc_topCenterNode: 'Sprite',
} as const;

/** The hall of the tests: fate, star signs and dreams. */
export class PanelRoleTestPreview extends withNodes(
  PanelBase3D<PanelContexts['PanelRoleTestPreview'] | undefined>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;
  override openAndCloseAnimEnabled = true;

  private wayOn!: WayOn;
  /**
   * Empty until buildUi fills it, so a focus before that plays nothing.
   */
  private effects: readonly Particle[] = [];

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(...BALLS);
    loader.addSpine(SPINE_DB_ID.ceshinv);
  }

  override buildUi() {
    this.own(gridAd(GRID_AD));
    mgrGame.shwoJumpOtherGame(OTHER_GAME_SLOT);
    this.bindTests();
    vGridAdNode.addTo(this.nodeGridAdNode, GRID_SLOT, this.panelName);
    this.listen();
    this.own(GameStatistics.stay(STAGE));
    GameStatistics.statisCommonEvent(EVENT.shown);

    const places = [this.nodeParticle1, this.nodeParticle2, this.nodeParticle3];
    this.effects = places.map((place, index) => this.playEffectOn(BALLS[index]!, place));
    this.nodeNpc.addChild(new SpineNode(SPINE_DB_ID.ceshinv)).play('wave');
    this.pulseBubble();
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
    // The context may be undefined. With bDream the dream test opens over the hall at once,
    // without the type that a tap passes and without counting the tap event.
    if (this.context?.bDream) mgrAlert.openPanelLoading('PanelDreamTestTransition');
  }
  private bindTests() {
    // The event is counted before the test starts to load, so it counts taps and not tests that
    // were really opened.
    const bind = (node: Sprite, event: number, open: Done) =>
      addClickEvent(node, () => {
        GameStatistics.statisCommonEvent(event);
        open();
      });
    bind(this.nodeRoleTest, EVENT.fate, () => mgrAlert.openPanelLoading('PanelRoleTest', { bFromPre: true }));
    bind(this.nodeConstellationTest, EVENT.stars, () => mgrAlert.openPanelLoading('PanelConstellationTestBook'));
    bind(this.nodeDreamTest, EVENT.dream, () =>
      mgrAlert.openPanelLoading('PanelDreamTestTransition', { type: RABBIT_DREAM }),
    );
  }
  private listen() {
    // The main scene is tried only if backToSuit returns something falsy.
    this.wayOn = new WayOn(this, () => backToSuit([ROLE_TEST_SUIT_ID]) || mgrGame.tryEnterMain());
    this.registerMsg({
      START_CONTRACT: () => this.makeWay(),
      CHANGE_QIQIU: () => this.close(),
    });
  }
  /** Closes at once, because another scene has begun. */
  makeWay() {
    // Cleared before close(), so the way on is already off when the panel goes. The plain close()
    // on CHANGE_QIQIU leaves it as it is.
    this.wayOn.isOpen = false;
    this.close();
  }
  /**
   * One round takes 0.3 + 5 + 0.3 + 5 = 10.6 seconds: grow, stay, shrink, stay away. union() joins
   * these steps, so that the whole round repeats and not just its last step.
   */
  private pulseBubble() {
    Object.assign(this.nodeBubble, PROP.SCALE0);
    tween(this.nodeBubble)
      .to(BUBBLE.seconds, PROP.SCALE1, OPTION.BACK_OUT)
      .delay(BUBBLE.stays)
      .to(BUBBLE.seconds, PROP.SCALE0, OPTION.BACK_IN)
      .delay(BUBBLE.stays)
      .union()
      .repeatForever()
      .start();
  }

  override onDialogOpenAnim(done: Done) {
    playUiBackOutFrom(this.nodeNpc, FROM.guide, 0, 0, 0.5);
    playUiBackOutFrom(this.topLeftNode, FROM.corner);
    playUiBackOutFrom(this.topCenterNode, 0, FROM.corner);
    for (const node of [this.nodeRoleTest, this.nodeConstellationTest, this.nodeDreamTest]) {
      // The place from the layout must be read before the next line overwrites it. Otherwise the
      // tween would end where it starts, at x 0 and y -350.
      const { x, y } = node;
      Object.assign(node, PROP.SCALE0, { x: 0, y: GROW.y });
      tween(node)
        .delay(GROW.delay)
        .to(GROW.seconds, { x, y, ...PROP.SCALE1 }, OPTION.BACK_OUT)
        .start();
    }
    // The three tweens run side by side, so done is due once, after 0.5 + 0.4 = 0.9 seconds. The
    // sum follows GROW if its times change.
    this.scheduleOnce(GROW.delay + GROW.seconds, done);
  }
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    if (!isFocused) return;
    // Read again at each focus, because the pet may have been unlocked while another panel was in
    // front.
    this.nodeRabbitTip.visible = !registry.mgrPet.isPetAdUnlocked(PET_NAME.TUZI);
    for (const effect of this.effects) effect.play();
  }

  on_click_buttonRoleTestPre() {
    GameStatistics.statisCommonEvent(EVENT.list);
    mgrAlert.openPanelLoading('PanelRolePreDestination');
  }
  override on_click_buttonClose() {
    // The panel does not close here by itself; it closes when askToLeave runs the callback.
    mgrAlert.askToLeave('fate', () => this.close());
  }
}
