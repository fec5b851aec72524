/**
 * Two games from one moment. The player must have at once what she pays for: a second game, which starts from what was
 * stored a second after the payment, must end with everything that the first one has after its films and dialogs.
 */
import { STORAGE_KEY } from '../../src/core/save/FileRecord';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { enterHub } from './services';

type Stored = Readonly<Record<string, string>>;

/** The progress is saved within a second. */
const WRITTEN = 1;
/** After this many seconds nothing more happens by itself. */
const FILM = 15;
const LONGEST = 90;
/** The player leaves a screen that has shown nothing new for this many seconds. */
const PATIENCE = 8;
/** The names of buttons that continue after a payment, and of those that leave the screen. */
const ON = /get|receive|reward|adv|sure|yes|ok|dance$/i;
const OUT = /close|cancel|back|no$/i;
const MOST_TAPS = 3;
/** These ads are only shown, and give nothing. */
const SHOWN = /^(grid|int|banner|native)_/;
/**
 * Clocks, names and statistics are not amounts. What the next game would bring, new students, and the stories that were
 * seen are not possessions.
 */
const NO_AMOUNT =
  /__|^\/(key_statistics|ACCOMPANY_REWARD|SELECT_PART_GAME_CINEMA_DATA|KEY_CLASS_ROOM_USED_NEW_ROLE)|(time|order|id|idx|index|bAdv)$/i;

/** The numbers and flags of a saved record, by their paths. Of a list its length counts. */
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
  gather(JSON.parse(stored[STORAGE_KEY] ?? '{}'), '');
  return found;
}
/** What there is more of in the second storage. */
function grown(before: Stored, after: Stored): string[] {
  const less = estateOf(before);
  const more = estateOf(after);
  return Object.keys(more).filter((path) => !NO_AMOUNT.test(path) && more[path]! > (less[path] ?? 0));
}

/** Returns a function that tells what has been paid since: an ad that was watched, or diamonds. */
export function watchPayments({ inside }: Game): () => string | null {
  let paid: string | null = null;
  const messages = new inside.MsgHandler();
  messages.registerMsg({
    ADV_SHOW_SUC: ({ advName }) => {
      if (!SHOWN.test(advName)) paid = `the ad ${advName}`;
    },
    ITEM_USE: ({ itemId, count }) => {
      if (itemId === CURRENCY.diamond) paid = `${count} diamonds`;
    },
  });
  return () => paid;
}

/** On these screens rewards wait until the player takes them, or the player would first have to play. */
const LATER =
  /^(PanelMain|PanelPvpReward|PanelCardPvp|PanelCardFestivalReward|PanelSign|PanelCompensateKS|PanelRoom)\//;
const NOTHING = /^$/;
const reachable = (game: Game, left: RegExp) =>
  game.targets.filter(({ path }) => !LATER.test(path) && !left.test(path));

/** Lets films and dialogs end. The player takes what is new, but pays for nothing more. */
function comeToRest(game: Game, left: RegExp, known: readonly string[] = []) {
  const { mgrAdv } = game.registry;
  const { mItem } = game.inside.models;
  const { dispatchAdv } = mgrAdv;
  const { subItem } = mItem;
  mgrAdv.dispatchAdv = () => false;
  mItem.subItem = (id, ...more) => id !== CURRENCY.diamond && subItem.call(mItem, id, ...more);
  const taps = new Map(known.map((path) => [path, MOST_TAPS]));
  for (let seconds = 0, quiet = 0; quiet < FILM && seconds < LONGEST; seconds++, quiet++) {
    game.run(1);
    const offered = reachable(game, left).filter(({ path }) => (taps.get(path) ?? 0) < MOST_TAPS);
    const named = (names: RegExp) => offered.find(({ node }) => names.test(node.name));
    const next = named(ON) ?? (quiet > PATIENCE ? named(OUT) : undefined);
    // Some films wait for a tap where a finger points.
    const finger = game.panels.some((panel) => left.test(`${panel}/`)) ? null : game.find('finger');
    const place = finger ?? next?.place;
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
 * Call this just after a payment. Returns what the game gives later than a second, and what a second game does not
 * give. If there is nothing like that, no second game is started. The player does not press what matches `left`.
 */
export async function playBoth(
  game: Game,
  left = NOTHING,
): Promise<{ readonly lost: readonly string[]; readonly stored: Stored; readonly second?: Game }> {
  const known = reachable(game, left).map(({ path }) => path);
  game.run(WRITTEN);
  const stored = { ...game.saved };
  comeToRest(game, left, known);
  const rested = { ...game.saved };
  const late = grown(stored, rested);
  if (late.length === 0) return { lost: [], stored };
  const second = await enterHub(game, 60, { stored });
  comeToRest(second, left);
  return { lost: grown(second.saved, rested).filter((path) => late.includes(path)), stored, second };
}
