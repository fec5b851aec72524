/*
 * Shows the chosen star sign and sells its show for diamonds or for an ad. Both ways of paying end
 * in startTest, which adds progress, draws the guardian, gives the gifts and passes them to
 * keepShow before the show is opened. From then on isStarted turns taps off through takesTaps, so
 * that a second payment cannot start the test again. The close button ends the statistics stage
 * and picks the way back by what the player is collecting.
 */
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToCollection } from '../../../hub/wayBack/backToCollection';
import { backToSuit } from '../../../hub/wayBack/backToSuit';
import { closeOrGoHome } from '../../../hub/wayBack/closeOrGoHome';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { MoreGameIcon } from '../../../services/otherGames/MoreGameIcon';
import { CURRENCY } from '../../../tables/items';
import type { ValueOf } from '../../../tables/types';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { playBreathe } from '../../../ui/effects/loops';
import { closeWithHall } from '../fate/hall';
import { CHIP_GIVER, STAGE, SUIT } from './constants';
import { meetGuardian, takeGift } from './gift';
import { mgrConstellationTest } from './mgrConstellationTest';
import { offerShare } from './offerShare';
import { keepShow, openPaidShow } from './paidShow';

const AD_POINT = 'video_role_test_start';
const PRICE = 100;
/** How many percent each step of a test adds to its sign. */
const STEP = 10;
/** Statistics events. The id of the sign is added to `shown` and `started`. */
const EVENT = { shown: 20813, started: 20825, startedAny: 20842 };
const STARTED_BY = { diamonds: 0, ad: 1 } as const;
const ICON_SLOT = 4;

const NODES = {
  cc_spriteOverIcon: 'Sprite',
  cc_labelName: 'Label',
  cc_labelDescName: 'Label',
  cc_labelDesc: 'Label',
  cc_buttonStart: 'UIButton',
  cc_buttonStartAd: 'UIButton',
  cc_gameIcon: 'Sprite',
} as const;

/** The screen that starts the show of a star sign, for diamonds or an ad. */
export class PanelConstellationTest extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly ad = this.own(new AskedAd(AD_POINT, () => this.startTest()));
  /** Whether the test is paid for. */
  private isStarted = false;

  override buildUi() {
    this.describe();
    const adButton = this.buttonStartAd.node;
    // The button is there only while an ad is on offer; diamonds remain the other way to start.
    adButton.visible = mgrAdv.offer(AD_POINT);
    if (adButton.visible) playBreathe(adButton, 0.96, 1.04);
    this.own(MoreGameIcon.addTo(this.gameIcon, ICON_SLOT));
  }
  private describe() {
    const id = mgrConstellationTest.getConstellationId();
    const row = mgrConstellationTest.getConstellationDb(id);
    if (!row) return;
    // An age of 17.2 is shown and reported as 18; a whole number stays as it is.
    const age = Math.ceil(mgrConstellationTest.getConstellationAge());
    this.spriteOverIcon.loadImage(row.icon);
    this.labelName.text = row.name;
    this.labelDescName.text = `${age}岁${row.name}`;
    this.labelDesc.text = row.desc;
    // For sign 3 the event is 20813 + 3 = 20816, with the age as its value.
    GameStatistics.statisCommonEvent(EVENT.shown + id, age);
  }

  protected override get takesTaps() {
    // startTest asks this too, so an ad that ends after a start with diamonds gives no second
    // test.
    return super.takesTaps && !this.isStarted;
  }
  on_click_buttonStart() {
    // Sent before the diamonds are counted, so the event also covers presses by players who cannot
    // pay.
    this.reportStart(STARTED_BY.diamonds);
    if (!models.mItem.enoughItem(CURRENCY.diamond, PRICE)) return mgrAlert.alertText('钻石不足~');
    if (mgrAlert.pay(CURRENCY.diamond, PRICE)) this.startTest();
  }
  on_click_buttonStartAd() {
    this.reportStart(STARTED_BY.ad);
    this.ad.play();
  }
  private reportStart(by: ValueOf<typeof STARTED_BY>) {
    // Sign 3 started by an ad sends 20828 with the value 1, and then 20842 with the same value.
    GameStatistics.statisCommonEvent(EVENT.started + mgrConstellationTest.getConstellationId(), by);
    GameStatistics.statisCommonEvent(EVENT.startedAny, by);
  }
  /** Does nothing if the player has left meanwhile: she may be looking at another sign. */
  private startTest(): boolean {
    if (!this.takesTaps) return false;
    this.isStarted = true;
    models.mGoal.commit('CONSTELLATION_TEST');
    // For goals, both kinds of fortune telling are the same.
    models.mGoal.commit('ROLE_TEST');
    // The first of four steps: the acts of the show add three more, so a test watched to the dress
    // act brings 40 percent.
    mgrConstellationTest.addConstellationProgress(mgrConstellationTest.getConstellationId(), STEP);
    const guardian = mgrConstellationTest.getRoleId();
    // The properties are evaluated in order: the guardian's chip is given before takeGift looks at
    // which chips are still lacking.
    keepShow({ guardian, chip: meetGuardian(guardian), gift: takeGift() });
    whenInFront(this, () => openPaidShow(() => this.close()));
    return true;
  }

  override on_click_buttonClose() {
    GameStatistics.statisOnStageEnd(STAGE);
    // The character being collected comes first, then the suit. Only if backToSuit reports that it
    // did not lead back does closeOrGoHome decide.
    if (registry.mgrCollect.getCollectRoleIdx() === CHIP_GIVER) {
      backToCollection(CHIP_GIVER, () => closeWithHall(this));
    } else if (!backToSuit([SUIT], () => this.close())) closeOrGoHome(this);
    offerShare();
  }
}
