/** Drawing cards, fighting with them, and trading them. */
import type { GuideEvent } from '../../../contracts/guide';
import { _G } from '../../../core/_G';
import { DESIGN } from '../../../core/DESIGN';
import { registry } from '../../../core/registry';
import * as GUD from '../GUD';
import { AddGuide, type GuideStep, TAG } from '../GuideScript';
import { idleHint, LONG_IDLE_TIME, SLIDE_TIME } from './phrases';

/**
 * Keys of the registry as well as names: a panel added here needs `getMovePosArr` too, because the
 * tearing step calls it.
 */
type PackPanel = 'PanelCardDraw' | 'PanelCardGetTransition';

/** Shows how to tear a pack open. The special draw has the same hint but not this panel, and so no finger. */
function showTearing(panel: PackPanel): GuideStep[] {
  const tear: GuideStep = (guide) => {
    // Asked for when the step runs, not when the guides are added, since the places belong to the
    // open panel. If the panel has none to give, the step does nothing and the bubble stands
    // alone.
    const places = registry[panel].getMovePosArr();
    if (places) guide.showFingerMoveAnim(...places, false, SLIDE_TIME);
  };
  return [GUD.showMsg('撕开卡包看看！', 0, 10), tear];
}

export function addCardGuides() {
  addFirstFight();
  addTearHint('ENTER_CARD_OPEN', 'PanelCardDraw');
  addTearHint('ENTER_CARD_OPEN2', 'PanelCardGetTransition');
  addLostFight();
  addTrade();
}

/**
 * Leads from the free pack through the first stage in one script that is saved at its very end. A
 * player who leaves halfway therefore starts it again, and the jump in the first step spares her
 * the draw: with a count of 0 she goes through it, with 1 she lands directly at `toFight`. That
 * label must be the same object in the jump and in the list. After each change of screen the
 * script waits for the new panel or its message before it moves to the top and points at
 * something.
 */
function addFirstFight() {
  const toFight = TAG('first fight');
  AddGuide('ENTER_CARD_FIGHTING', [
    // The page has closed after the free pack.
    (guide) => registry.mgrCard.openCardDrawCount > 0 && guide.gotoTag(toFight),
    GUD.showMsg('抽一抽，\n就能得到仙子卡牌！', 0, -330),
    GUD.waitAndClick('PANELCARDMAIN_BUTTONCARDDRAW'),
    GUD.hideMsg(),

    GUD.waitPanel('PanelCardDraw'),
    GUD.waitNode('PANELCARDDRAW_BUTTONBUYCARD1'),
    GUD.setToTop(),
    GUD.showMsg('能获得R/SR/SSR卡哦。', 0, -150),
    GUD.click('PANELCARDDRAW_BUTTONBUYCARD1'),
    GUD.hideMsg(),

    GUD.waitForMsg('CARD_OPEN_START'),
    GUD.setToTop(),
    GUD.setMaskVisible(false),
    GUD.setBlockEnabled(false),
    ...showTearing('PanelCardDraw'),
    GUD.waitForMsg('CARD_OPEN_END'),
    GUD.hideMoveFinger(),
    GUD.hideAll(),

    GUD.waitForMsg('CARD_SHOW_END'),
    GUD.setToTop(),
    GUD.showMsg('哇，抽到了这么多卡牌！', 0, -150),
    GUD.waitAndClick('PANELCARDGETRESULT_BUTTONOK'),
    GUD.showMsg('有了它们，闯关就容易多啦！', 0, -450),
    GUD.waitAndClick('PANELCARDDRAW_BUTTONBACK'),

    toFight,
    GUD.showMsg('马上去闯一关试试吧！', 0, -330),
    GUD.waitAndClick('PANELCARDMAIN_BUTTONSTAGE'),
    GUD.hideMsg(),

    GUD.waitPanel('PanelCardStage'),
    GUD.waitNode('PANELCARDSTAGE_STAGENODE1'),
    GUD.setToTop(),
    GUD.showMsg('就从第一个故事开始吧！', 0, -300),
    GUD.click('PANELCARDSTAGE_STAGENODE1'),
    GUD.hideMsg(),

    GUD.waitPanel('PanelCardStagePreview'),
    GUD.waitNode('PANELCARDSTAGEPREVIEW_BUTTONGHIGHEST'),
    GUD.setToTop(),
    GUD.showMsg('点这里，就能从你的卡牌里\n挑出最强的一组！', 0, -500),
    GUD.click('PANELCARDSTAGEPREVIEW_BUTTONGHIGHEST'),
    GUD.showMsg('准备好啦，祝你好运！', 0, -500),
    GUD.waitAndClick('PANELCARDSTAGEPREVIEW_BUTTONGFIGHT'),
    GUD.closeAndSave(),
  ]);
}

/**
 * Both events wait for the same message and differ in the panel whose places the finger follows,
 * so the event and the panel must match.
 */
function addTearHint(event: GuideEvent, panel: PackPanel) {
  AddGuide(event, idleHint({ key: 'CARD_OPEN_END', after: LONG_IDLE_TIME, help: showTearing(panel) }));
}

/**
 * Blocking is off from the start, so the player can press the button herself. The script just
 * listens for the button's message, and is saved once that has come.
 */
function addLostFight() {
  AddGuide('ENTER_CARD_FAIL', [
    GUD.setBlockEnabled(false),
    GUD.showMsg('别灰心！去抽几张卡，\n变强了再来挑战吧！', 0, -200),
    GUD.waitForMsg('PANELCARDFIGHTINGRESULT_BUTTONGSTRONGER'),
    GUD.closeAndSave(),
  ]);
}

/**
 * The shift is worked out once, when the guides are added, so the canvas must have its height by
 * then. A canvas 200 higher than the design gives 100, and a bubble at -150 goes to -250; at equal
 * heights nothing moves.
 */
function addTrade() {
  // The screens of a trade are centred, so their bubbles move up on a tall screen.
  const rise = (_G.canvasHeight - DESIGN.height) / 2;
  // Used for both cards that the player puts down. Each round first waits for
  // `CARD_DEAL_MY_OPERATION_START`, and so does the confirmation, which makes three waits in all.
  const addCard = [GUD.waitAndClick('PANELCARDOPERATION_CARDITEM'), GUD.hideAll()];
  AddGuide('CARD_DEAL', [
    GUD.showMsg('来和朋友交换卡牌吧！'),
    GUD.pointEvent(39002),
    GUD.waitAndClick('PANELCARDDEALPREVIEW_BUTTONSTART'),
    GUD.hideAll(),
    GUD.waitPanel('PanelCardDealSelect'),

    GUD.waitNode('PANELCARDDEALSELECT_ITEM'),
    GUD.setToTop(),
    GUD.showMsg('选一张你想换到的卡牌。', 0, -150 - rise),
    GUD.pointEvent(39003),
    GUD.click('PANELCARDDEALSELECT_ITEM'),
    GUD.showMsg('就是它啦，确定交换吧！', 0, -170 - rise),
    GUD.pointEvent(39004),
    GUD.waitAndClick('PANELCARDDEALSELECT_BUTTONSURE'),
    GUD.hideAll(),
    GUD.waitPanel('PanelCardDealOperation'),

    GUD.waitForMsg('CARD_DEAL_MY_OPERATION_START'),
    GUD.setToTop(),
    GUD.showMsg('放上一张你愿意给她的卡牌。', 0, -430 - rise),
    GUD.pointEvent(39005),
    ...addCard,

    GUD.waitForMsg('CARD_DEAL_MY_OPERATION_START'),
    GUD.showMsg('还差一点点，再加一张吧！', 0, -430 - rise),
    GUD.pointEvent(39006),
    ...addCard,

    GUD.waitForMsg('CARD_DEAL_MY_OPERATION_START'),
    GUD.showMsg('两个人都点了交换，\n就成功啦！', 0, -160 - rise),
    GUD.pointEvent(39007),
    GUD.waitAndClick('PANELCARDOPERATION_BUTTONMYSURE'),
    GUD.closeAndSave(),
  ]);
}
