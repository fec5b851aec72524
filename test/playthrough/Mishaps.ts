/** What may happen to a game from outside, at any moment: a channel that fails, and a phone that is put aside. */
import { DAY, HOUR } from '../../src/core/tools/seconds';
import { pick } from '../seededRandom';
import { takeAnswers } from './channel';
import type { Game } from './Game';

/** The answers for which the game gives rewards. */
const PAYING = ['/c/openAdvResult', '/c/payResult', '/c/shareResult'];
const ANSWERS = ['good', 'good', 'good', 'failed', 'late', 'twice', 'never'];
const FAILURE = { code: 0, msg: '' };
/** The longest delay of an answer, in seconds: by then, the panel that is waiting has often closed. */
const LATEST = 15;

export class Mishaps {
  private hasHungUp = false;

  constructor(
    private readonly game: Game,
    private readonly random: () => number,
  ) {}

  /** From now on ads, payments and shares fail, or their answers come late, twice or never. */
  troubleChannel() {
    takeAnswers(this.game, (reply, pass) => {
      const receive = (heard = reply) => this.hasHungUp || pass(heard);
      const answer = PAYING.includes(reply.cmd) ? pick(ANSWERS, this.random) : 'good';
      if (answer === 'never') return;
      if (answer === 'failed') return receive({ ...reply, data: { ...reply.data, ...FAILURE } });
      if (answer === 'late') return this.game.inside.Timer.callLater(LATEST * this.random(), () => receive());
      receive();
      if (answer === 'twice') receive();
    });
  }

  /** No more answers of the channel arrive. */
  hangUp() {
    this.hasHungUp = true;
  }

  /**
   * Something happens to the phone: it is put aside, for a moment or past midnight, or it rings during a touch, or its
   * clock is set.
   */
  befall() {
    const { game, random } = this;
    const anyPlace = () => ({ x: random() * game.stage.width, y: random() * game.stage.height });
    const touched = game.targets.map(({ place }) => place);
    const happen = pick(
      [
        () => game.interruptFingers(pick(touched, random) ?? anyPlace(), anyPlace()),
        () => game.layAside(pick([0.5, 40, 2 * HOUR, DAY], random)!),
        () => game.moveClock(pick([-3 * DAY, -DAY, -HOUR, -60, HOUR, DAY, 400 * DAY], random)!),
      ],
      random,
    )!;
    happen();
  }
}
