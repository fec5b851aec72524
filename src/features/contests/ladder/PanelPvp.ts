/*
 * Draws the main screen of the ladder from what mgrPvp holds, and opens the other ladder panels
 * from it. Before the panel opens, the parts of the waiting opponent are queued for loading.
 * buildUi then creates the matches, and refresh paints crystals, series, rank and tickets. The
 * message PVP_FINISH runs the same refresh after a duel, so the panel keeps no scores of its own.
 * A check each second looks for the new day once the tickets are used up.
 */
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { PART_SOURCE } from '../../../avatar/sources/PART_SOURCE';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { COLOR_EGGS_QUEST, ColorEggTargetId, EGGS_STEP } from '../../../data/constants/features';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrColorEggs } from '../../../hub/eggs/mgrColorEggs';
import { goToNewDay } from '../../../hub/game/afterGame';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToSuitFrom } from '../../../hub/wayBack/backToSuit';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { playBreathe } from '../../../ui/effects/loops';
import { UITip } from '../../../ui/widgets/UITip';
import { mgrPvp } from './mgrPvp';
import { PvpItem } from './PvpItem';
import { lastRank } from './ranks';
import { MATCH, SERIES_LENGTH } from './saved';

const WELCOME = 'zlv_19';
/** Statistics: the time spent on the ladder, and the first search for an opponent. */
const EVENT = { stage: 7504, joins: 6003 };

/** The matches stand in three rows of three. */
const GRID = { columns: 3, width: 140, height: 144, left: -140, top: -210 };
/** How far the light hangs above the next match. */
const LIGHT_ABOVE = 90;

/**
 * The numbers are literal types, so the name `badge${badge}` in showRank is known to the type
 * checker.
 */
const BADGES = [0, 1, 2, 3, 4] as const;
/**
 * The code reaches these nodes without the prefix: cc_buttonJoin is this.buttonJoin, and its tap
 * is handled by on_click_buttonJoin. A renamed node needs both of them renamed.
 */
const NODES = {
  cc_buttonBack: 'UIButton',
  cc_buttonCrystal: 'UIButton',
  cc_labelCrystal: 'Label',
  ...numbered('cc_badge', BADGES, 'Sprite'),
  cc_barRank: 'UIBarMask',
  cc_labelNextRank: 'Label',
  cc_nodeInfo: 'Sprite',
  cc_labelFinish: 'Label',
  cc_nodeCenter: 'Sprite',
  cc_curLight: 'Sprite',
  cc_labelTicket: 'Label',
  cc_labelRest: 'Label',
  cc_buttonJoin: 'UIButton',
  cc_buttonRank: 'UIButton',
  cc_buttonHonour: 'UIButton',
  cc_buttonAward: 'UIButton',
  cc_buttonColorEggClock: 'UIButton',
} as const;

/** The ladder: the matches of the current series, the ranks above them, and the way to the next opponent. */
export class PanelPvp extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private matches: PvpItem[] = [];
  /** A duel has music of its own, and this comes back after it. */
  private readonly music = mgrSound.getPlayingMusicSoundId();

  override addPreloadRes(loader: ResLoader) {
    // An opponent who is already waiting is kept, and a new one is drawn only if there is none.
    // PanelPvpSelect asks in the same way, so both should change together.
    const opponent = mgrPvp.otherData ?? mgrPvp.randomPlayer();
    mgrPart.addPartResList(opponent.parts, loader);
  }

  override buildUi() {
    const { columns, width, height, left, top } = GRID;
    this.matches = Array.from({ length: SERIES_LENGTH }, (_, index) => {
      const match = this.nodeCenter.addChild(new PvpItem(index));
      // The middle column stands at x = 0. Index 5, for example, is column 2 of row 1: x = 2 * 140
      // - 140 = 140 and y = 144 - 210 = -66.
      match.pos((index % columns) * width + left, Math.floor(index / columns) * height + top);
      return match;
    });
    // This must come after the matches are created, because showSeries goes through them and
    // places the light by their positions.
    this.refresh();
    playBreathe(this.buttonJoin.node);
    this.buttonColorEggClock.node.visible = mgrColorEggs.isStepEnable(COLOR_EGGS_QUEST.HUAI_BIAO, EGGS_STEP.THIRD);
    this.registerMsg({
      PVP_FINISH: () => {
        this.refresh();
        // If no music was playing when the panel was created, there is nothing to bring back.
        if (this.music) mgrSound.playMusic(this.music);
      },
      CLOSE_PVP: () => this.close(),
    });
    mgrSound.playTalk(WELCOME);
    _G.sendMsg('ENTER_PVP');
    this.own(GameStatistics.stay(EVENT.stage));
    this.own(new UITip(this.buttonAward.node, () => mgrPvp.isPvpAwardCanReceive(), 1));
    // awaitNewDay is an arrow function kept in a field, so unschedule later gets the very function
    // that is scheduled here.
    this.schedule(1, this.awaitNewDay);
  }

  /**
   * One finished match can change the crystals, the series and the rank together, so the whole
   * screen is read anew.
   */
  private refresh() {
    this.labelCrystal.text = `${models.mItem.getItemCount(CURRENCY.crystal)}`;
    this.showSeries();
    this.showRank();
    this.showTickets();
  }
  private showSeries() {
    const states = mgrPvp.curLevelStates;
    // The list of states may be shorter than the row of matches. Past its end setState gets
    // undefined, which shows a match that has not been played.
    for (const [index, match] of this.matches.entries()) match.setState(states[index]);
    // If no match is next, indexOf gives -1, the lookup gives undefined and the light stays where
    // it was.
    const next = this.matches[states.indexOf(MATCH.next)];
    if (next) this.curLight.pos(next.x, next.y - LIGHT_ABOVE);
  }
  private showRank() {
    // This number can be higher than mgrPvp.duanwei: in the tests 26 stars give 5 here, while
    // duanwei stays at 4.
    const rank = mgrPvp.calcRealDuamwei(mgrPvp.totalStar);
    const isAtTop = rank >= lastRank();
    this.labelFinish.visible = isAtTop;
    this.nodeInfo.visible = this.labelNextRank.visible = !isAtTop;
    // Names count from 0, so at rank 0 the label shows name 1. At the top there is no next name to
    // look up.
    if (!isAtTop) this.labelNextRank.text = `晋级${db.game_cnf.pvp_duanwei_names[rank + 1]}`;
    // Badges add up: rank 2 shows badges 0, 1 and 2 and hides 3 and 4.
    for (const badge of BADGES) this[`badge${badge}`].visible = rank >= badge;
    // The bar counts ranks and not stars, so it moves only when the rank changes, and is at 1 on
    // the last rank.
    this.barRank.progress = rank / lastRank();
  }
  private showTickets() {
    const tickets = mgrPvp.curTicket;
    // The button and the rest label exclude each other. awaitNewDay takes the visible rest label
    // as the sign that no ticket is left.
    this.labelTicket.visible = this.buttonJoin.node.visible = tickets > 0;
    this.labelRest.visible = tickets <= 0;
    this.labelTicket.text = `参赛门票：${tickets}`;
  }
  /** After the last match of the day nothing leads on. On a page that stays open, the ladder leads to the new day. */
  private readonly awaitNewDay = () => {
    // goToNewDay stands last because it acts and does not only ask: it is called only without
    // tickets and with this panel in front. While it returns false, the timer tries again a second
    // later.
    if (this.labelRest.visible && this.isInFront && goToNewDay()) this.unschedule(this.awaitNewDay);
  };

  on_click_buttonJoin() {
    GameStatistics.statisCommonEventOnce(EVENT.joins);
    mgrAlert.openPanelLoading('PanelPvpSelect');
  }
  on_click_buttonRank() {
    mgrAlert.openPanelLoading('PanelRank');
  }
  on_click_buttonHonour() {
    mgrAlert.openPanelLoading('PanelPvpRongYao');
  }
  on_click_buttonAward() {
    mgrPvp.openPanelPvpAward();
  }
  on_click_buttonCrystal() {
    mgrAlert.alertDialog('比赛胜利可以获得水晶，每收集120个水晶，可为自己增加10分！');
  }
  on_click_buttonColorEggClock() {
    mgrColorEggs.playAndCommitColorEggStep(this.buttonColorEggClock.node, ColorEggTargetId.huai_biao);
  }
  on_click_buttonBack() {
    const close = () => this.close();
    // The closing is handed on as a callback instead of being done here. The main screen is
    // entered only if backToSuitFrom finds no way back to a suit.
    if (!backToSuitFrom(PART_SOURCE.duel, close)) mgrGame.tryEnterMain(close);
  }
}
