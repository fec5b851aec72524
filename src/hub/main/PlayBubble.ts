import { _G } from '../../core/_G';
import { PROP } from '../../core/motion/tween';
import { registry } from '../../core/registry';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { isMakeupOnly } from '../../data/tables/editions';
import type { AccompanyGameRow } from '../../tables/accompany';
import { popBubble } from '../../ui/effects/entrances';
import { addClickEvent } from '../../ui/helper/taps';
import { ROLE_STATE } from '../constants';
import { mgrAccompany, VISIT } from '../game/mgrAccompany';
import { mgrGame } from '../game/mgrGame';
import { mgrAlert } from '../mgrAlert';
import type { PanelMain } from './PanelMain';
import { ways } from './ways';

/** If fewer plays than this are left today, the doll would rather dress up. */
const ENOUGH_PLAYS = 3;
const DRESS_UP_ICON = 'res/ui/pnl_main/new/art_huazhuang.png';

/** How many seconds the bubble is visible. */
const SHOWS = 5;
/** The statistics stage that lasts from the start of a game to the next hub. */
const PLAY_STAGE = 7505;
/** Statistics event: the player starts her first game with the doll. */
const FIRST_PLAY = 3031;
/** Statistics event: a game is started. Its value is the game's id, or `DRESSES_UP`. */
const PLAYS = 41026;
const DRESSES_UP = 5;
/** Statistics event: a character is visited. Her contract index is added to the number. */
const VISITS = 65000;

/** What the doll would like to play: a bubble that pops up sometimes, and the button that starts the game. */
export class PlayBubble {
  /**
   * Whether a game was started from the hub. The next time that the hub opens, it ends the statistics stage of that
   * game.
   */
  private static enterHuDongGame = false;
  static reportReturn() {
    if (this.enterHuDongGame) GameStatistics.statisOnStageEnd(PLAY_STAGE);
    this.enterHuDongGame = false;
  }

  /** The character whom the doll visits. */
  private curContractIdx = -1;

  constructor(private readonly hub: PanelMain) {
    const { nodeBubble } = hub;
    // The tutorial points at the bubble, so it is visible from the start there.
    nodeBubble.visible = _G.isGuiding;
    Object.assign(nodeBubble, _G.isGuiding ? PROP.SCALE1 : PROP.SCALE0);
    addClickEvent(nodeBubble, () => this.press());
    this.refresh();
  }

  refresh() {
    const game = db.get_accompany_games_db_arr().find(({ id }) => id === mgrAccompany.getCurGameId());
    this.hub.imagePlayBubble.skin = game ? this.pictureOf(game) : '';
  }
  private pictureOf({ id, icon }: Readonly<AccompanyGameRow>): string {
    if (id !== VISIT) return mgrAccompany.getGameCount() < ENOUGH_PLAYS ? DRESS_UP_ICON : icon;
    const index = registry.mgrCollect.randomNoUnlockContractIdx();
    if (index === null) return icon;
    this.curContractIdx = index;
    return db.get_role_contract_db(index)?.headIcon ?? icon;
  }

  /** Shows the bubble for a few seconds, when the doll has called. */
  pop() {
    if (_G.isGuiding || isMakeupOnly()) return;
    popBubble(this.hub.nodeBubble, SHOWS);
  }

  private press() {
    if (mgrAccompany.getCurGameId() === VISIT) this.visit();
    else if (mgrAccompany.getGameCount() >= ENOUGH_PLAYS) this.play();
    else {
      GameStatistics.statisCommonEvent(PLAYS, DRESSES_UP);
      ways.ofButtons.buttonFree?.(this.hub);
    }
  }
  private visit() {
    const { curContractIdx: roleIdx } = this;
    // All characters are won, so the doll chooses something else.
    if (!db.get_role_contract_db_map()[roleIdx]) return mgrAccompany.randomNextGame(false);
    GameStatistics.statisCommonEvent(VISITS + roleIdx);
    mgrAlert.openPanelLoading('PanelCollectRoleDetail', { roleIdx });
    mgrAccompany.randomNextGame();
  }

  /** Starts the game that the doll wants to play. While she sleeps, this wakes her instead. */
  play() {
    const leave = () => this.hub.close();
    PlayBubble.enterHuDongGame = true;
    GameStatistics.statisOnStageStart(PLAY_STAGE);
    if (_G.isGuiding) return mgrAlert.openGameLoading('PanelSkincare', undefined, leave);
    if (mgrGame.roleState === ROLE_STATE.asleep) return this.hub.home.wakeup();
    GameStatistics.statisCommonEventOnce(FIRST_PLAY);
    GameStatistics.statisCommonEvent(PLAYS, Number(mgrAccompany.getCurGameId()));
    if (mgrAccompany.getCurGameId() === VISIT) mgrAccompany.setCurAccompanyGameId();
    mgrAlert.openGameLoading(mgrAccompany.place, undefined, leave);
  }
}
