import type { PanelContexts } from '../../contracts/panels';
import type { ItemId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { registry } from '../../core/registry';
import { STAFFID_NAME_MAP } from '../../data/constants/collectIds';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../services/share/mgrVideoRecorder';
import { CURRENCY } from '../../tables/items';
import type { ValueOf } from '../../tables/types';
import { PanelBase } from '../../ui/base/PanelBase';
import { numbered, withNodes } from '../../ui/base/withNodes';
import { playGlow } from '../../ui/effects/loops';
import { showUpTo } from '../../ui/helper/showUpTo';
import { CHIPS_OF_STAFF } from '../constants';
import { mgrGame } from '../game/mgrGame';
import { mgrAlert } from '../mgrAlert';

const AD_POINT = 'class_reward_chip';
const PRICE = 150;
const SHARE_SLOT = 30;
/** How the player gets a chip, as a value for the statistics. */
const WAY = { diamonds: 1, ad: 2 } as const;

const chipPicture = (name: string) => `res/ui/pnl_class_room/reward/icon_${name}.png`;

interface Staff {
  /** The picture of the whole staff, then those of its chips. */
  readonly pictures: readonly string[];
  readonly film: 'ZeYanQuanAnim' | 'YuRuYiAnim';
  /** The statistics event when this screen opens. The next four numbers are for getting each chip. */
  readonly event: number;
}
const STAVES: Readonly<Record<ItemId, Staff>> = {
  [STAFFID_NAME_MAP.ZYQ]: {
    pictures: ['06', '09', '10', '08', '07'].map(chipPicture),
    film: 'ZeYanQuanAnim',
    event: 25101,
  },
  [STAFFID_NAME_MAP.YRY]: {
    pictures: ['01', '04', '05', '03', '02'].map(chipPicture),
    film: 'YuRuYiAnim',
    event: 25107,
  },
};

const NODES = {
  ...numbered('cc_spriteChip', [0, 1, 2, 3, 4], 'Image'),
  cc_labelTips: 'Label',
  cc_layoutUnlock: 'Sprite',
  cc_buttonBuyUnlock: 'UIButton',
  cc_buttonAdvUnlock: 'UIButton',
} as const;

/**
 * Shows the chips of a staff that the player has, and offers the next one for diamonds or an ad. The fourth gives the
 * staff.
 */
export class PanelItemChipGet extends withNodes(PanelBase<PanelContexts['PanelItemChipGet']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly ad = this.own(new AskedAd(AD_POINT, () => this.isMissing && this.unlockOnce()));

  private get itemId() {
    return this.context.itemId;
  }
  private get staff() {
    return STAVES[this.itemId];
  }
  private get chips() {
    return [this.spriteChip1, this.spriteChip2, this.spriteChip3, this.spriteChip4];
  }
  private get isMissing() {
    return mgrGame.getItemChipCount(this.itemId) < CHIPS_OF_STAFF && !models.mItem.isOwned(this.itemId);
  }

  override buildUi() {
    const name = db.get_item_db(this.itemId)?.name;
    if (!name) return this.close();
    this.labelTips.text = `收集${CHIPS_OF_STAFF}个${name}碎片，就可获得${name}`;
    const pictures = this.staff?.pictures ?? [];
    for (const [place, node] of [this.spriteChip0, ...this.chips].entries()) node.skin = pictures[place] ?? '';
    if (this.staff) GameStatistics.statisCommonEvent(this.staff.event);
    this.refreshUi();
    this.registerMsg({
      ADV_SHOW_SUC: ({ advName }) => {
        if (advName === AD_POINT && !this.isMissing) this.close();
      },
    });
  }

  private refreshUi(hasNew = false) {
    const count = mgrGame.getItemChipCount(this.itemId);
    showUpTo(this.chips, count);
    if (hasNew) playGlow(this.chips[count - 1]);
    const { isMissing } = this;
    this.layoutUnlock.visible = isMissing;
    this.buttonAdvUnlock.node.visible = isMissing && mgrAdv.offer(AD_POINT);
  }

  on_click_buttonBuyUnlock() {
    this.countOffer(WAY.diamonds);
    if (this.isMissing && mgrAlert.pay(CURRENCY.diamond, PRICE)) this.unlockOnce();
  }
  on_click_buttonAdvUnlock() {
    this.countOffer(WAY.ad);
    this.ad.play();
  }
  private countOffer(way: ValueOf<typeof WAY>) {
    if (!this.staff) return;
    GameStatistics.statisCommonEvent(this.staff.event + 1 + mgrGame.getItemChipCount(this.itemId), way);
  }

  private unlockOnce() {
    const isComplete = mgrGame.addItemChipCount(this.itemId);
    if (!isComplete) {
      if (!this.isClosing) this.refreshUi(true);
      return;
    }
    _G.sendMsg('GET_STAVE_CHIP');
    if (this.staff) callStaff(this.itemId, this.staff.film);
    else mgrAlert.alertItems({ itemId: this.itemId, count: 1 });
    this.close();
  }
}

/** Plays the staff's film, then shows the staff itself, then offers to share the recording. */
function callStaff(itemId: ItemId, filmName: Staff['film']) {
  const name = db.get_item_db(itemId)?.name;
  const film = mgrPanel.getLayerNode(PANEL_LAYER.UI).addChild(new registry[filmName]());
  mgrVideoRecorder.startRecordGameVideo();
  film.director.once('STOPPED', film, () => {
    mgrAlert.alertItems({ itemId, count: 1 });
    const text = `好漂亮的${name}，快让大家都来看看吧！`;
    mgrAlert.tryOpenShare({}, SHARE_SLOT, text, `恭喜你获得了${name}，请继续体验它带来的乐趣吧！`);
  });
  film.load();
}
