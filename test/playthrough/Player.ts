/** A child who comes back every day, and plays until her time is over. */
import { expect } from 'vitest';
import { DAY, MINUTE } from '../../src/core/tools/seconds';
import { CURRENCY } from '../../src/tables/items';
import { comeHome } from './atHome';
import { closeVideos } from './channel';
import type { Child } from './children';
import { callFriends, dailyQuests, mainQuests, suitRewards } from './errands';
import { followQuest, openQuest } from './followQuest';
import { Game } from './Game';
import { Ledger } from './Ledger';
import { missing, type Numbers, savedNumbers } from './nights';
import { offersOn } from './offers';
import { GAMES, type GameName, type Play } from './plays';
import { shopping } from './shopping';
import { tutorial } from './tutorialPlay';
import { client } from './weekDeeds';

/** A day is long, so its frames are long too. */
const FRAME = 50;
/** Dressing clients is the heart of the game: every third thing that she does, until she has had enough. */
const BETWEEN_CLIENTS = 3;
/** She plays these only when a quest leads her there. If she found them by herself, a quest could lead nowhere. */
const FOUND_BY_QUESTS: readonly GameName[] = ['puzzle', 'detectives'];
/** What she finds by herself. */
const OWN_GAMES = (Object.keys(GAMES) as GameName[]).filter((name) => !FOUND_BY_QUESTS.includes(name));

const NO_ADS = 'She watches no ads';
/** Whether the game wants an ad or diamonds before it goes on. */
function wantsMore(game: Game): boolean {
  const top = game.panels.at(-1)!;
  return /^Panel(Adv|DiamondGift)/.test(top) || game.find(`${top}/cc_buttonStartAdv`) !== null;
}

/** Whatever a client wishes for, the player must be able to please her. */
function pleaseClient(game: Game) {
  const { mgrLevel } = game.registry;
  const earlier = mgrLevel.getLastLevel();
  client(game);
  expect(mgrLevel.getLastLevel() > earlier || mgrLevel.isEndStage(), 'the client is pleased').toBe(true);
}

export class Player {
  readonly ledger: Ledger;
  /** Set by `open`, with which each day starts. */
  private game!: Game;
  /** What was saved when she closed the page for the night. */
  private evening: Numbers | undefined;
  /** The quest that she has followed without getting any further. She tries it again tomorrow. */
  private idleQuest = '';

  constructor(private readonly child: Child) {
    this.ledger = new Ledger(child);
  }

  /** Opens the page, this many seconds after she has closed it, and waits for the title. */
  private async open(seconds: number) {
    const isNew = this.game === undefined;
    this.game = await Game.startToTitle(this.game, seconds, { withGuides: isNew, withGreetings: true });
    this.game.frameMs = FRAME;
    // The next step of the game throws this, so she turns back at once.
    if (this.child.ads === 'none') closeVideos(this.game, () => this.game.errors.add(NO_ADS));
    this.ledger.watch(this.game);
  }

  /** Returns the page of the day. */
  async playDay(): Promise<string> {
    const { child, ledger } = this;
    await this.open(DAY);
    ledger.beginDay(this.game);
    if (this.evening) ledger.noteFaults('the night', missing(this.evening, savedNumbers(this.game)));
    this.game.tap('PanelSplash/cc_bg');
    if (this.evening) await this.do('greetings', (game) => game.waitFor('PanelMain', 20));
    else await this.do('tutorial', tutorial);

    this.idleQuest = '';
    let clients = 0;
    for (let things = 0; ledger.minutesToday(this.game) < child.minutes; things++) {
      if (things % BETWEEN_CLIENTS === 0 && clients < child.clients && this.game.count(CURRENCY.clientTicket) > 0) {
        clients += 1;
        await this.do('client', pleaseClient);
      } else if (things % BETWEEN_CLIENTS === 1 && this.hasQuest) await this.do('open quest', this.follow);
      else await this.playNextGame();
      await this.do('main quests', (game) => mainQuests(game, this.offers));
    }
    await this.do('whole suits', (game) => suitRewards(game, this.offers));
    await this.do('friends', (game) => callFriends(game, this.offers));
    await this.do('shopping', (game) => shopping(game, child));
    await this.do('daily quests', dailyQuests);
    // The quests have paid for more.
    await this.do('shopping', (game) => shopping(game, child));
    // The progress is saved within a second.
    this.game.run(2);
    this.evening = savedNumbers(this.game);
    return ledger.endDay(this.game);
  }

  /** Does something, and comes home. If the game does not let her, she loads the page again. */
  private async do(name: string, deed: Play) {
    const { game, ledger, offers } = this;
    const turn = ledger.begin(name);
    try {
      try {
        await deed(game, turn);
        comeHome(game, offers);
      } catch (error) {
        if (!`${error}`.includes(NO_ADS) && !wantsMore(game)) throw error;
        ledger.noteRefusal(name);
        comeHome(game, offers);
      }
    } catch (error) {
      game.errors.take();
      ledger.noteFaults(name, [`${error}`]);
      await this.open(MINUTE);
      this.game.tap('PanelSplash/cc_bg');
      this.game.waitFor('PanelMain', 20);
      comeHome(this.game, offers);
    }
  }
  private readonly offers = (panel: string) => offersOn(this.game, this.child, panel, this.ledger.adsToday);

  /** Whether there is a quest to follow. Who likes only a few games follows none, and clients are dressed anyway. */
  private get hasQuest(): boolean {
    const quest = openQuest(this.game);
    if (!quest || this.child.games || quest.guideId === 'QUEST_GOTO_WEITUO') return false;
    return quest.id !== this.idleQuest;
  }
  private readonly follow = async (game: Game, turn?: number) => {
    this.idleQuest = openQuest(game)!.id;
    if (await followQuest(game, turn)) this.idleQuest = '';
  };

  /** Plays what she has played least. */
  private playNextGame() {
    const names = this.child.games ?? OWN_GAMES;
    const [next] = names.toSorted((one, other) => this.ledger.timesOf(one) - this.ledger.timesOf(other));
    return this.do(next!, GAMES[next!]);
  }
}
