/**
 * Two games from one moment. What the player pays for must be hers at once: so a second game, which starts from what was
 * stored a second after the payment, must come to all that the first one has when its films and dialogs are over.
 */
import { _G } from '../../src/core/_G';
import { CURRENCY } from '../../src/tables/items';
import { Game } from './Game';

type Stored = Readonly<Record<string, string>>;

/** Her progress is written within a second. */
const WRITTEN = 1;
/** After this many seconds nothing more comes by itself. */
const FILM = 15;
const LONGEST = 90;
/** She leaves a screen that has shown nothing new for this many seconds. */
const PATIENCE = 8;
/** The names of buttons that lead on from what was paid, and of those that lead out. */
const ON = /get|receive|reward|adv|sure|yes|ok|dance$/i;
const OUT = /close|cancel|back|no$/i;
const MOST_TAPS = 3;
/** These ads only show, and pay for nothing. */
const SHOWN = /^(grid|int|banner|native)_/;
/** Neither clocks nor the names of things are an amount, nor is it hers when a new student asks for an ad. */
const NO_AMOUNT = /__|(time|order|id|idx|index|bAdv)$/i;

/** The numbers and marks of a saved record, by the way to them. Of a list its length counts. */
export function estateOf(stored: Stored): Readonly<Record<string, number>> {
  const found: Record<string, number> = {};
  const gather = (value: unknown, path: string) => {
    if (typeof value === 'number') found[path] = value;
    else if (value === true) found[path] = 1;
    else if (Array.isArray(value)) found[path] = value.length;
    else if (value && typeof value === 'object') {
      for (const [key, inner] of Object.entries(value)) gather(inner, `${path}/${key}`);
    }
  };
  gather(JSON.parse(stored[`record_game${_G.GAME_ID}`] ?? '{}'), '');
  return found;
}
/** Of what there is more in the second storage. */
function grown(before: Stored, after: Stored): string[] {
  const [less, more] = [estateOf(before), estateOf(after)];
  return Object.keys(more).filter((path) => !NO_AMOUNT.test(path) && more[path]! > (less[path] ?? 0));
}

/** Tells what was paid from now on: an ad that was watched, or diamonds. */
export function watchPayments({ inside }: Game): () => string | null {
  let paid: string | null = null;
  const messages = new inside.MsgHandler();
  messages.registerListeners({
    ADV_SHOW_SUC: ({ advName }) => {
      if (!SHOWN.test(advName)) paid = `the ad ${advName}`;
    },
    ITEM_USE: ({ itemId, count }) => {
      if (itemId === CURRENCY.diamond) paid = `${count} diamonds`;
    },
  });
  messages.startProcMsg();
  return () => paid;
}

/** What is earned waits on these screens until she takes it, or she would have to play for it. */
const LATER = /^(PanelMain|PanelPvpReward|PanelCardPvp|PanelCardFestivalReward|PanelSign|PanelRoom)\//;
const reachable = (game: Game) => game.targets.filter(({ path }) => !LATER.test(path));

/** Films and dialogs come to their end. She takes what is new to her, but pays for nothing more. */
function comeToRest(game: Game, known: readonly string[] = []) {
  const { mgrAdv } = game.registry;
  const { mItem } = game.inside.models;
  const { dispatchAdv } = mgrAdv;
  const { subItem } = mItem;
  mgrAdv.dispatchAdv = () => false;
  mItem.subItem = (id, ...more) => id !== CURRENCY.diamond && subItem.call(mItem, id, ...more);
  const taps = new Map(known.map((path) => [path, MOST_TAPS]));
  for (let seconds = 0, quiet = 0; quiet < FILM && seconds < LONGEST; seconds += 1, quiet += 1) {
    game.run(1);
    const offered = reachable(game).filter(({ path }) => (taps.get(path) ?? 0) < MOST_TAPS);
    const named = (names: RegExp) => offered.find(({ node }) => names.test(node.name));
    const next = named(ON) ?? (quiet > PATIENCE ? named(OUT) : undefined);
    // Some films wait until she taps where a finger points.
    const place = game.find('finger') ?? next?.place;
    if (!place) continue;
    if (next) taps.set(next.path, (taps.get(next.path) ?? 0) + 1);
    game.tapAt(place.x, place.y);
    quiet = 0;
  }
  game.inside.FileRecord.flush();
  mgrAdv.dispatchAdv = dispatchAdv;
  mItem.subItem = subItem;
}

/**
 * She has just paid. Answers what the game gives later than a second, and a second game does not. Without such things no
 * second game is started.
 */
export async function playBoth(game: Game): Promise<{ readonly lost: readonly string[]; readonly second?: Game }> {
  const known = reachable(game).map(({ path }) => path);
  game.run(WRITTEN);
  const stored = { ...game.saved };
  comeToRest(game, known);
  const rested = { ...game.saved };
  const late = grown(stored, rested);
  if (late.length === 0) return { lost: [] };
  const second = await Game.startToTitle(game, 60, { stored });
  second.enterHub();
  comeToRest(second);
  return { lost: grown(second.saved, rested).filter((path) => late.includes(path)), second };
}
