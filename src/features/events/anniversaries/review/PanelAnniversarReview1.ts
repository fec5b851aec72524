import type { ItemId } from '../../../../contracts/rows';
import type { ItemInfo } from '../../../../contracts/shared';
import { OPTION, PROP, tween } from '../../../../core/motion/tween';
import { registry } from '../../../../core/registry';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { iconOf } from '../../../../data/tables/items';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { CURRENCY } from '../../../../tables/items';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrTwoAnniversary } from '../mgrTwoAnniversary';
import { ReviewPanel } from './ReviewPanel';

/** This character gives diamonds to a player who has every character. */
const GIVER = 'r68';
const DIAMONDS: ItemInfo = { itemId: CURRENCY.diamond, count: 99 };

/** Statistics events: the player goes on from a page; she has chosen a character; she takes the gift. */
const WALKS_ON = 90004;
const CHOOSES = 90005;
const TAKES_GIFT = 90006;

/** How far above its place the gift appears. */
const DROP = 50;

const NODES = { cc_spriteRole: 'Sprite' } as const;

/** The review of the second anniversary. At its end, the player chooses a character and gets one of her chips. */
export class PanelAnniversarReview1 extends withNodes(ReviewPanel, NODES) {
  protected override readonly manager = mgrTwoAnniversary;

  private selectRoleId = '';

  override buildUi() {
    super.buildUi();
    const itemId = db.get_two_anniversary_reward_db(1)?.itemId;
    this.spriteReward.loadImage(iconOf(itemId));
  }

  on_click_buttonGo() {
    GameStatistics.statisCommonEvent(WALKS_ON, this.curPge);
    this.curPge += 1;
    if (this.curPge < this.pages.length) mgrTwoAnniversary.addCurPage();
    else {
      const fOnSure = (roleId: string, allUnlocked: boolean) => this.chooseRole(roleId, allUnlocked);
      mgrAlert.openPanelLoading('PanelAnniversarReviewRole1', { fOnSure });
    }
    this.updateList();
  }

  private get contracts() {
    return Object.values(db.get_role_contract_db_map()).filter(({ roleId }) => roleId === this.selectRoleId);
  }
  private chooseRole(roleId: string, allUnlocked: boolean) {
    if (this.isClosing) return;
    this.selectRoleId = roleId;
    this.spriteEnd.visible = true;
    for (const { contractIdx } of this.contracts) GameStatistics.statisCommonEvent(CHOOSES, contractIdx);
    const [character] = this.contracts;
    const lacksChips = character && registry.mgrCollect.lacksChipsOfRole(character.contractIdx);
    this.spriteRole.loadImage(db.get_role_db(allUnlocked ? GIVER : roleId)?.image);
    const [x, y] = db.get_role_db(roleId)?.posEndRole ?? [0, 0];
    this.spriteRole.pos(x, y);
    this.showGift((lacksChips && character.chipId) || CURRENCY.diamond);
  }
  private showGift(itemId: ItemId) {
    const { spriteReward } = this;
    spriteReward.loadImage(iconOf(itemId));
    const { y } = spriteReward;
    Object.assign(spriteReward, { ...PROP.SCALE0, y: y - DROP });
    tween(spriteReward)
      .to(0.5, { ...PROP.SCALE1, y }, OPTION.BACK_OUT)
      .start();
  }

  on_click_buttonRview() {
    if (mgrTwoAnniversary.bAnniversaryReward) return;
    GameStatistics.statisCommonEvent(TAKES_GIFT);
    const gifts = this.takeGifts();
    mgrTwoAnniversary.setbAnniversaryReward(true);
    mgrTwoAnniversary.setrewardItemInfo(gifts.at(-1)!);
    mgrAlert.alertItems(gifts);
    this.close();
  }
  /**
   * Gives a chip with everything that comes with it, or diamonds if the player needs no more chips of this character.
   */
  private takeGifts(): ItemInfo[] {
    const [character] = this.contracts;
    const chip = character && registry.mgrCollect.giveChipOfRole(character.contractIdx);
    if (chip) return chip;
    models.mItem.give(DIAMONDS);
    return [DIAMONDS];
  }
}
