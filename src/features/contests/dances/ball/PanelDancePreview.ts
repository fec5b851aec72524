/*
 * Opens the hall of the ball with its news cards and glows, and sends the player on to other
 * panels. buildUi sets up the cards and the effects, may offer a free show, and then lets goOn
 * follow the context, so that a player who was sent here for a certain character is led on at
 * once. The opening animation slides the pieces to their places. The effects are collected in one
 * list, which onFocus plays again.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import type { EffectId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { Mathf } from '../../../../core/tools/Mathf';
import { randomOne } from '../../../../core/tools/picks';
import { ROLEIDX_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { WayOn } from '../../../../hub/wayBack/WayOn';
import type { Sprite } from '../../../../platform';
import type { Particle } from '../../../../render/models/Particle';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { vGridAdNode } from '../../../../services/otherGames/vGridAdNode';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { playUiBackOutFrom } from '../../../../ui/effects/entrances';
import { addClickEvent } from '../../../../ui/helper/taps';
import { stress } from '../../../../ui/widgets/inks';
import { SimpleRichText } from '../../../../ui/widgets/SimpleRichText';
import { previewable } from '../lists/DanceList';
import { keepAnswer } from './danceAnswers';
import { bookDance } from './danceRewards';
import { goToBall } from './goToBall';

/** Statistics: the visit, and the buttons that were pressed. */
const VISIT = 13002;
const EVENT = { newRole: 2601, pastRole: 2602, colorEgg: 2604 };
const SLOT = { otherGame: 3, grid: 7, freeShow: 3 };

const LIGHT = { card: '198', host: '201' } as const satisfies Record<string, EffectId>;

/** Where everything slides in from when the hall opens. */
const FROM = { host: -768, corner: 200, title: -200 };
const CARDS = { y: -350, delay: 0.5, seconds: 0.4 };

const news = (kind: string, name: string) => stress(20, `${kind}：`, name);

const NODES = {
  cc_nodeNpc: 'Sprite',
  cc_nodeNpcEffect: 'Sprite',
  cc_topLeftNode: 'Sprite',
  cc_topRightNode: 'Sprite',
  cc_topCenterNode: 'Sprite',
  cc_buttonToDanceDraw: 'Sprite',
  cc_nodeDanceText: 'Sprite',
  cc_buttonToShoe: 'Sprite',
  cc_nodeRoleText: 'Sprite',
  cc_labelNewDance: 'Label',
  cc_gridNode: 'Sprite',
  cc_buttonDancePre: 'UIButton',
  cc_buttonPastRole: 'UIButton',
  cc_buttonColorEgg: 'UIButton',
} as const;

/**
 * The hall of the magic ball, with ways to the newest dance, to the newest character, and to the rewards of the ball.
 */
export class PanelDancePreview extends withNodes(PanelBase3D<PanelContexts['PanelDancePreview'] | null>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;
  override openAndCloseAnimEnabled = true;

  /**
   * The first entry is taken as the newest dance, and offerFreeShow draws from the same list.
   */
  private readonly dances = previewable(Object.values(db.get_dance_anim_db_map()));
  private readonly effects: Particle[] = [];
  /**
   * The callback gets the dance and the partner that were given to play; without a partner,
   * nothing happens. The answer and the tested mark are stored even if the hall is gone by then,
   * and only the ball needs the hall. The ball starts with this pair, without a drawing, and shows
   * the gifts after the dance.
   */
  private readonly freeShow = this.own(
    new AskedAd('dance_answer', ({ danceAnimId: animId, contractIdx }) => {
      if (contractIdx === undefined) return;
      keepAnswer(animId);
      mgrGame.markDanceTested(animId);
      if (!this.isDisposed) mgrAlert.openPanelLoading('PanelDanceDraw', { contractIdx, animId, gifts: bookDance() });
    }),
  );

  /**
   * The glows are loaded ahead because buildUi plays them at once.
   */
  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(...Object.values(LIGHT));
  }

  override buildUi() {
    mgrGame.shwoJumpOtherGame(SLOT.otherGame);
    this.showNews();
    vGridAdNode.addTo(this.gridNode, SLOT.grid, this.panelName);
    const wayOn = new WayOn(this);
    this.registerMsg({
      START_CONTRACT: () => {
        wayOn.isOpen = false;
        this.close();
      },
    });
    this.own(GameStatistics.stay(VISIT));
    this.light(LIGHT.card, this.buttonToDanceDraw);
    this.light(LIGHT.card, this.buttonToShoe);
    this.light(LIGHT.host, this.nodeNpcEffect);
    this.offerFreeShow();
    this.goOn();
  }
  private showNews() {
    // If no dance is previewable, the label keeps the text of its layout.
    const [newest] = this.dances;
    if (newest) this.labelNewDance.text = newest.name;
    // These two names are fixed words, while labelNewDance follows the table, so a newer dance in
    // the table changes only the label.
    this.write(this.nodeDanceText, news('新舞步', '水之礼'));
    this.write(this.nodeRoleText, news('新角色', '水之芮荞'));
    addClickEvent(this.buttonToDanceDraw, () => goToBall());
    addClickEvent(this.buttonToShoe, () => {
      GameStatistics.statisCommonEvent(EVENT.newRole);
      mgrAlert.openPanelLoading('PanelShoe');
    });
  }
  private write(place: Sprite, words: string) {
    place.addChild(new SimpleRichText(words, { align: 'center', strokeColor: '#ffffff' }));
  }
  private light(id: EffectId, node: Sprite) {
    this.effects.push(this.playEffectOn(id, node));
  }

  /** Sometimes offers to show one of the dances for an ad. */
  private offerFreeShow() {
    if (!Mathf.randomEnable(db.cop.b_show_advget_dialog_ratio[SLOT.freeShow])) return;
    if (!mgrAdv.getActive('dance_answer')) return;
    const dance = randomOne(this.dances);
    // Each colour lists characters, and one who stands under two colours is in the joined list
    // twice. From the lists A, B and B, C, she has two of the four places.
    const contractIdx = randomOne(
      Object.values(db.get_dance_draw_color_map()).flatMap(({ contractIndexs }) => contractIndexs),
    );
    // The offer also ends here if there was no dance or no character to choose from.
    if (!dance || contractIdx === null || !mgrAdv.checkActive('dance_answer')) return;
    // A contractIdx or showJJW in the context stops the offer, so that the dialog does not meet a
    // panel that goOn opens.
    if (this.context?.contractIdx !== undefined || this.context?.showJJW) return;
    const name = db.get_role_contract_db(contractIdx)?.name;
    mgrAlert.alertAdvDialog2(
      this.freeShow,
      `欢迎来到神秘舞会，${name}想要给你跳${dance.name}哦！`,
      '提示',
      () => this.freeShow.play({ danceAnimId: dance.id, contractIdx }),
      '免费表演',
      dance.iconTexture,
      1,
    );
  }
  /** With some contexts, the hall leads straight on to another screen. */
  private goOn() {
    // Without a context both values are undefined and the hall just stays open. SZRQ and QYWJ lead
    // to the same panel, the second with bWanJun set.
    const { contractIdx, showJJW } = this.context ?? {};
    if (contractIdx === ROLEIDX_NAME_MAP.SZRQ) mgrAlert.openPanelLoading('PanelShoe');
    if (contractIdx === ROLEIDX_NAME_MAP.QYWJ) mgrAlert.openPanelLoading('PanelShoe', { bWanJun: true });
    if (showJJW) mgrAlert.openPanelLoading('PanelDancePastRole');
  }

  override onDialogOpenAnim(done: Done) {
    playUiBackOutFrom(this.nodeNpc, FROM.host, 0, 0, 0.5);
    playUiBackOutFrom(this.topLeftNode, -FROM.corner);
    playUiBackOutFrom(this.topRightNode, FROM.corner);
    playUiBackOutFrom(this.topCenterNode, 0, FROM.title);
    for (const card of [this.buttonToDanceDraw, this.buttonToShoe]) {
      // The layout has the cards at their final places, so these must be read before a card is
      // moved to x 0 and y -350 and shrunk. After 0.5 seconds it flies back to them within 0.4.
      const { x, y } = card;
      Object.assign(card, PROP.SCALE0, { x: 0, y: CARDS.y });
      tween(card)
        .delay(CARDS.delay)
        .to(CARDS.seconds, { x, y, ...PROP.SCALE1 }, OPTION.BACK_OUT)
        .start();
    }
    // The opening counts as done after 0.5 + 0.4 = 0.9 seconds, when both cards have arrived.
    this.scheduleOnce(CARDS.delay + CARDS.seconds, done);
  }
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    const { mgrPowerTest } = registry;
    mgrPowerTest.checkIcon(this.buttonToShoe, 'SHOE');
    mgrPowerTest.checkIcon(this.buttonToDanceDraw, 'PLAY_DANCE');
    // The effects play again whenever the hall gains the focus. Until buildUi has filled the list,
    // the loop does nothing.
    if (isFocused) for (const effect of this.effects) effect.play();
  }

  on_click_buttonDancePre() {
    mgrAlert.openPanelLoading('PanelDancePreDestination');
  }
  on_click_buttonPastRole() {
    GameStatistics.statisCommonEvent(EVENT.pastRole);
    mgrAlert.openPanelLoading('PanelDancePastRole');
  }
  on_click_buttonColorEgg() {
    GameStatistics.statisCommonEvent(EVENT.colorEgg);
    mgrAlert.openPanelLoading('PanelShoeColorEggs');
  }
}
