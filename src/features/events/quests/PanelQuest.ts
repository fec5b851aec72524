/*
 * Shows today's quests and their progress, lets an ad finish one or all of the open ones, and
 * leads to the gift for the whole set. `buildUi` sets the callbacks of the list and settles quests
 * that can no longer be done, before `refresh` draws everything. Later, each state change of a
 * daily quest runs `refresh` again, which reads the quests anew from `mgrDailyQuest`. What the ads
 * would finish is kept in fields between these runs.
 */
import type { EffectId, QuestId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { randomOne } from '../../../core/tools/picks';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { QUEST_TYPE } from '../../../tables/progress';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { playTipRot, setRocking } from '../../../ui/effects/loops';
import { stress } from '../../../ui/widgets/inks';
import { SimpleRichText } from '../../../ui/widgets/SimpleRichText';
import { mgrDailyQuest } from './mgrDailyQuest';
import { QuestItemDaily } from './QuestItemDaily';
import { showOwners } from './showOwners';

const AD = 'quest_finish';
/** Statistics event: the list of quests opens. */
const OPENS = 7001;
const SHINE: EffectId = '117';

/** The owners of the clothes in the gift for all quests, in the order of its drops. */
const OWNERS = ['契约婉筠、卓芸', '水之芮荞'] as const;

/** What the player gets for finishing all quests. */
function headline(): string {
  const { garmentsLeft } = mgrDailyQuest;
  // The filter keeps the order of the drops. If `garmentsLeft` is [false, true], `first` is the
  // second owner and `second` is undefined, so one name is shown. With [false, false] the line
  // promises diamonds.
  const [first, second] = OWNERS.filter((_, index) => garmentsLeft[index]);
  const others = second ? ['或', second] : [];
  if (!first) return stress(21, '完成全部任务，领取', `${db.game_cnf.daily_quest_dianmond_count}钻石`, '！');
  return stress(21, '完成全部任务，领取', first, ...others, '衣饰！');
}

const NODES = {
  cc_listQuest: listOf<QuestItemDaily>(),
  cc_bride: 'Sprite',
  cc_mermaid: 'Sprite',
  cc_spriteLabelParent: 'Sprite',
  cc_barMaskProgress: 'UIBarMask',
  cc_labelProgressLeft: 'Label',
  cc_labelProgressRight: 'Label',
  cc_buttonGift: 'UIButton',
  cc_giftTip: 'Sprite',
  cc_itemNode: 'Sprite',
  cc_buttonAdAll: 'UIButton',
} as const;

/** Today's six quests, and the gift for finishing all of them. */
export class PanelQuest extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private questIds: readonly QuestId[] = [];
  /** The quest that an ad can finish. It stays the same until it is done. */
  private adQuest: QuestId | undefined;
  /** The quests that are finished by the ad for all of them. */
  private openQuests: readonly QuestId[] = [];
  private readonly adForAll = this.own(new AskedAd(AD, () => this.openQuests.length > 0 && this.collectAll()));

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(SHINE);
  }

  override buildUi() {
    this.listQuest.onItemCreate = () => fadeInEntry(new QuestItemDaily());
    this.listQuest.onItemChange = (item, index) => {
      const id = this.questIds[index]!;
      item.setData(id, id === this.adQuest);
    };
    showOwners(this);
    this.spriteLabelParent.addChild(new SimpleRichText(headline(), { align: 'center', strokeColor: '#ffffff' }));
    for (const id of mgrDailyQuest.getCurQuests()) {
      // A quest that can no longer be done counts as done.
      if (models.mQuest.isUpdatable(id) && !mgrDailyQuest.checkQuestCanBeFinish(id)) models.mQuest.finishQuest(id);
    }
    // Needs the list's callbacks from above. It comes after the loop, so that quests settled there
    // are already drawn as done.
    this.refresh();
    this.registerMsg({
      QUEST_STATE_CHANGE: ({ questDb }) => {
        // `mgrDailyQuest.setDailyAwarded` sends this message too, with the first daily quest, so
        // taking the gift also updates the award.
        if (questDb.type === QUEST_TYPE.daily) this.refresh();
      },
      JUMP_PANEL: () => this.close(),
    });
    mgrSound.playSound('zlv_05');
    GameStatistics.statisCommonEvent(OPENS);
  }
  override onOpenComplete() {
    super.onOpenComplete();
    this.playEffectOn(SHINE, this.itemNode).setScale(0.5);
  }

  private refresh() {
    this.initDailyList();
    this.refreshAward();
  }
  private initDailyList() {
    this.questIds = mgrDailyQuest.getCurQuests();
    // Before `updateList`, because `onItemChange` compares each id with `adQuest`.
    this.chooseAd();
    this.listQuest.updateList(this.questIds.length);
  }
  /** Offers an ad that finishes all open quests, or one of them. */
  private chooseAd() {
    const hasAd = mgrAdv.getActive(AD);
    // Without an ad this is empty, which hides the button for all and clears `adQuest`.
    const open = hasAd ? this.questIds.filter((id) => models.mQuest.isUpdatable(id)) : [];
    const isForAll = !!db.cop.b_ad_finish_all_daily_quest;
    this.buttonAdAll.node.visible = isForAll && open.length > 0;
    if (isForAll) {
      // An empty result does not replace the last list, so an ad that is already playing still
      // knows its quests.
      if (open.length > 0) this.openQuests = open;
    } else if (open.length < 2) {
      // One open quest gets no ad: of six quests, the offer ends once five are done.
      this.adQuest = undefined;
    } else if (!this.adQuest || !open.includes(this.adQuest)) {
      mgrAdv.statisVideoShow(AD);
      this.adQuest = randomOne(open) ?? undefined;
    }
  }
  private collectAll() {
    const rewards = this.openQuests.flatMap((id) => mgrDailyQuest.collect(id, true));
    // The ad may end after the panel is gone. The rewards are still collected and shown, but its
    // nodes must not be touched.
    if (!this.isDisposed) this.buttonAdAll.node.visible = false;
    mgrAlert.alertItems(rewards);
  }

  private refreshAward() {
    const done = mgrDailyQuest.getCompleteCount();
    const wanted = db.game_cnf.daily_quest_count;
    const isWaiting = mgrDailyQuest.isGiftWaiting;
    this.giftTip.visible = isWaiting;
    if (isWaiting) playTipRot(this.giftTip);
    setRocking(this.buttonGift.node, isWaiting);
    this.barMaskProgress.progress = done / wanted;
    this.labelProgressLeft.text = `${done}`;
    this.labelProgressRight.text = `/${wanted}`;
  }

  on_click_buttonGift() {
    // Has to come first: `isGiftWaiting` is also false once the gift is taken, and the player
    // would be told to finish quests.
    if (mgrDailyQuest.isDailyAward) return mgrAlert.alertDialog('该奖励已领取啦~');
    if (!mgrDailyQuest.isGiftWaiting) {
      return mgrAlert.alertDialog(`需要完成${db.game_cnf.daily_quest_count}个任务，才能领取哦~`);
    }
    this.giftTip.visible = false;
    // If today's tickets were already given, the callback runs at once, so a player who left the
    // next panel without the gift can tap again.
    mgrDailyQuest.giveTickets(() => {
      if (mgrDailyQuest.hasGarmentGift) {
        mgrAlert.openPanelLoading('PanelPartLottery', { bDailyQuest: true });
      } else mgrAlert.openPanelLoading('PanelQuestGift');
    });
  }
  on_click_buttonAdAll() {
    this.adForAll.play();
  }
}
