/*
 * Builds the full-screen view of the water trial: a quest list, the token pictures with their
 * counts, and a reward button with a progress bar. buildUi fills the list, draws the counts and
 * starts the entrance tweens, then registers for messages. From then on a matching quest change or
 * an item change runs refreshQuests, which redraws the list and goes on to refreshCount. Progress
 * is not stored here: it is read afresh from mgrPowerTest and tokenCounts, so the bar, the tip and
 * the click handlers work from the same numbers.
 */
import { POWER } from '../../../contracts/shared';
import { OPTION, scaleTo, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite } from '../../../platform';
import { vJumpOtherDragLeft } from '../../../services/otherGames/vJumpOtherDragLeft';
import { QUEST_TYPE } from '../../../tables/progress';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { playUiBackOutFrom } from '../../../ui/effects/entrances';
import { setRocking } from '../../../ui/effects/loops';
import { showCount } from '../../../ui/helper/showCount';
import { SimpleRichText } from '../../../ui/widgets/SimpleRichText';
import { UITip } from '../../../ui/widgets/UITip';
import { mgrPowerTest } from '../mgrPowerTest';
import { EndlessEffects } from './EndlessEffects';
import type { PowerTestQuestItem } from './PowerTestQuestItem';
import { picturesOf, showCounts, TOKEN_NODES, tokenCounts } from './tokens';
import { showTrials } from './trialList';

/** The statistics stage that lasts while the screen is open. */
const STAGE = 13008;
/** Statistics events: the player upgrades a contract, or looks at the characters who have passed. */
const EVENT = { upgrade: 2715, pastRoles: 2702 };
const OTHER_GAMES = { slot: 0, height: 220 };

/**
 * Each run of text has its own tag, closed by `</>`. The line break sits inside the last run.
 */
const WORDS =
  '<color:#ffffff fontSize:20>集齐【</><color:#ffe27a fontSize:20>我爱澈王子</>' +
  '<color:#ffffff fontSize:20>】，就可以\n把水魔法赋予当前角色</>';

/** Where the two halves slide in from, and the times for that. */
const FROM = { left: -400, right: 700, corner: -200 };
const MOVE = 0.5;
/**
 * Equal to MOVE, so the entries start to fade in when the two halves have arrived.
 */
const LIST_DELAY = 0.5;
const CORNER_DELAY = 0.6;
/**
 * Picture i starts at 0.8 + 0.1 * i seconds: the first at 0.8, the fifth at 1.2, which ends at
 * 1.4.
 */
const TOKEN = { delay: 0.8, step: 0.1, seconds: 0.2 };

const NODES = {
  ...TOKEN_NODES,
  cc_spriteLeft: 'Sprite',
  cc_buttonUpContract: 'UIButton',
  cc_nodeEffect1: 'Sprite',
  cc_nodeEffect2: 'Sprite',
  cc_spriteRight: 'Sprite',
  cc_nodeLayoutTips: 'Sprite',
  cc_scrollView: listOf<PowerTestQuestItem>(),
  cc_buttonRefresh: 'UIButton',
  cc_barMaskReward: 'UIBarMask',
  cc_labelPogressReward: 'Label',
  cc_buttonReward: 'UIButton',
  cc_spriteTopLeft: 'Sprite',
  cc_buttonPastRole: 'UIButton',
  cc_spriteJumpOtherGameDrag: 'Sprite',
} as const;

/**
 * The water trial. Its quests give drops. With one of each kind, it leads to the contract that gives the power of
 * water.
 */
export class PanelPowerTestWater extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly effects = this.own(new EndlessEffects());
  private rewardTip!: UITip;

  private get questCount() {
    return mgrPowerTest.questsOf(POWER.water).length;
  }
  /**
   * With three quests, two commits give false and three give true. The tip, the rocking and the
   * click all ask this getter.
   */
  private get isRewardReady() {
    return mgrPowerTest.getCommitCount(POWER.water) >= this.questCount;
  }

  override buildUi() {
    this.nodeLayoutTips.addChild(new SimpleRichText(WORDS, { align: 'center', strokeColor: '#5b3a86' }));
    showTrials(this.scrollView, POWER.water, LIST_DELAY);
    this.effects.add('230', this.nodeEffect1);
    this.effects.add('231', this.nodeEffect2);
    this.rewardTip = this.own(new UITip(this.buttonReward.node, () => this.isRewardReady));
    // The tip has to exist by now, because refreshCount calls updateTip on it.
    this.refreshCount();
    this.fadeIn();
    this.registerMsg({
      QUEST_STATE_CHANGE: ({ questDb }) => {
        // Quests of other types send this message too, and they change nothing on this screen.
        if (questDb.type === QUEST_TYPE.waterTrial) this.refreshQuests();
      },
      JUMP_PANEL: () => this.close(),
      // A reward can also bring new quests.
      ITEM_CHANGE: () => this.refreshQuests(),
    });
    this.own(GameStatistics.stay(STAGE));
    mgrPowerTest.activePanel('PanelPowerTestWater');
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
  }
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    this.effects.onFocus(isFocused);
  }

  private fadeIn() {
    slideIn(this.spriteLeft, FROM.left);
    slideIn(this.spriteRight, FROM.right);
    for (const [index, picture] of picturesOf(this).entries()) {
      // The scale from the layout is the target of the tween, so it is read before the picture
      // shrinks to 0.001. Read afterwards, the picture would stay tiny.
      const { scaleX, scaleY } = picture;
      Object.assign(picture, scaleTo(0.001));
      tween(picture)
        .delay(TOKEN.delay + TOKEN.step * index)
        .to(TOKEN.seconds, { scaleX, scaleY }, OPTION.BACK_OUT)
        .start();
    }
    playUiBackOutFrom(this.spriteTopLeft, FROM.corner, 0, CORNER_DELAY, MOVE);
  }

  /**
   * The length is passed again because a new draw may change the number of quests. The list's own
   * callback then fetches the ids.
   */
  private refreshQuests() {
    this.scrollView.updateList(this.questCount);
    this.refreshCount();
  }
  /**
   * Updates all that depends on counts but leaves the list alone. buildUi can call it directly, as
   * showTrials has just filled the list.
   */
  private refreshCount() {
    showCounts(picturesOf(this), tokenCounts());
    showCount(this.barMaskReward, this.labelPogressReward, mgrPowerTest.getCommitCount(POWER.water), this.questCount);
    setRocking(this.buttonReward.node, this.isRewardReady);
    this.rewardTip.updateTip();
  }

  on_click_buttonUpContract() {
    // One missing kind is enough to stop here: counts of 2, 1, 0, 3, 1 contain a zero, while five
    // ones pass. The statistics event is sent only for clicks that pass.
    if (tokenCounts().includes(0)) return mgrAlert.alertDialog('集齐“我爱澈王子”才能契约升级哦~');
    GameStatistics.statisCommonEvent(EVENT.upgrade);
    mgrAlert.openPanelLoading('PanelPowerTestContract', { powerId: POWER.water });
  }
  on_click_buttonPastRole() {
    GameStatistics.statisCommonEvent(EVENT.pastRoles);
    mgrAlert.openPanelLoading('PanelPowerTestPastRole');
  }
  /** Draws other quests. The view hides the button, because only a reward does that now. */
  on_click_buttonRefresh() {
    // The draw comes first, because the list reads the quest ids from mgrPowerTest while it
    // updates.
    mgrPowerTest.randomQuest(POWER.water);
    this.refreshQuests();
  }
  on_click_buttonReward() {
    // Opening the panel leaves the commit count alone. PanelPowerTestWaterReward resets it once
    // the choice is confirmed.
    if (this.isRewardReady) mgrAlert.openPanelLoading('PanelPowerTestWaterReward');
    else mgrAlert.alertDialog(`需要完成${this.questCount}个试炼任务哦~`);
  }
}

/**
 * Takes the node's laid-out x as the target, so the node must stand at its final place when this
 * is called. A node at x 120 with `from` -400 jumps to -400 and comes back to 120 in half a
 * second.
 */
function slideIn(node: Sprite, from: number) {
  const { x } = node;
  node.x = from;
  tween(node).to(MOVE, { x }, OPTION.BACK_OUT).start();
}
