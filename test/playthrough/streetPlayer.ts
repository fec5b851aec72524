/** A player of the street's games, who sees what is on the screen and taps it. */
import { ACCOMPANY_GAMES } from '../../src/data/constants/features';
import type { RoomOutside } from '../../src/features/shopfloor/street/RoomOutside';
import { SAVED } from '../../src/hub/saved';
import type { Sprite, Vector3 } from '../../src/platform';
import type { LajiRow } from '../../src/tables/accompany';
import type { Game } from './Game';
import { press } from './presses';
import { isGameOver, waitForResult } from './services';

/** What the tests look at inside the panel. */
interface Street {
  readonly room: RoomOutside;
  readonly butterflies: { readonly maker: { readonly butterflys: readonly Flying[] } } | null;
  readonly laJiMaker: {
    readonly held: { readonly row: LajiRow; readonly icon: Sprite } | null;
    readonly leftTime: number;
    readonly lids: readonly { readonly curAnimName: string | null }[];
  } | null;
}
interface Flying {
  readonly state: string;
  readonly position: Vector3;
}
export const streetOf = (game: Game) => game.view<Street>('PanelOutside');

export const { LINGGAN: BUTTERFLIES, LAJI: WASTE } = ACCOMPANY_GAMES;

/** The player is on this level and may play, and the doll wants this game next. */
export function prepareLevel(game: Game, gameId: string, level: number) {
  game.registry.mgrGame.getRoleLevel = () => level;
  game.inside.FileRecord.setData(SAVED.ACCOMPANY_GAME_COUNT, 5);
  game.playtest.wish(gameId);
}
/** What may follow a game: the result, a prize or a part for an ad, a character's board. */
const NOTICES = ['PanelAdvDialog1', 'PanelAccompanyPartAdv', 'PanelOverCommon', 'PanelCollectOverRole'];
/** The buttons that close these, in the order in which they are tried. */
const WAYS_OUT = ['cc_buttonOk', 'cc_buttonClose', 'cc_buttonCancel'];
/** Closes everything that is shown after a game, including the parts that the doll would like. */
export function leaveResult(game: Game) {
  for (let top = game.panels.at(-1)!; NOTICES.includes(top); top = game.panels.at(-1)!) {
    game.tap(WAYS_OUT.map((button) => game.find(`${top}/${button}`)).find((button) => button !== null)!);
    game.run(1.5);
  }
  if (game.find('PanelOutside/cc_nodePartBuy')) game.tap('PanelOutside/cc_buttonClose');
}
/** From the start screen of the street into the next game. */
export function startGame(game: Game) {
  press(game, 'PanelOutside/cc_buttonStart', 'PanelDialog/cc_buttonYes');
}

/** The doll wants to play this game, and the player goes with her from the hub. */
export function startFromHub(game: Game, gameId: string) {
  game.playtest.wish(gameId);
  game.tap('PanelMain/cc_buttonPlay');
  game.waitFor('PanelOutside', 20);
  startGame(game);
}

const onScreen = (game: Game, place: Vector3) => game.inside.worldToScreen(streetOf(game).room.camera, place);
/** Taps a butterfly from time to time until the result comes. */
export function catchButterflies(game: Game) {
  const pause = 0.7;
  for (let seconds = 0; !isGameOver(game); seconds += pause) {
    if (seconds > 90) throw new Error('The butterflies never end.');
    const flying = streetOf(game).butterflies?.maker.butterflys.find(({ state }) => state === 'flying');
    if (flying) {
      const { x, y } = onScreen(game, flying.position);
      game.tapAt(x, y);
    }
    game.run(pause);
  }
  waitForResult(game);
}

/** Sorts everything into its bin, except the things at these turns. */
export function sortWaste(game: Game, mistakes: readonly number[] = []) {
  for (let turn = 0; !isGameOver(game); turn++) {
    game.until(() => streetOf(game).laJiMaker?.held != null || isGameOver(game), 12);
    const held = streetOf(game).laJiMaker?.held;
    if (!held) break;
    game.run(0.5);
    const isWrong = mistakes.includes(turn);
    game.tap(`PanelOutside/bin${(held.row.type + Number(isWrong)) % 4}`);
    if (isWrong) press(game, 'PanelDialog/cc_buttonYes');
  }
  waitForResult(game);
}

/** Half of the width of a butterfly, in metres. */
const WING = 0.1;
const STEPS = 60;
/** Where the butterflies are visible along each of their paths, and half of their size there. */
export function flightsOf(game: Game) {
  const { Curve, Vector3: Place } = game.inside;
  const paths = streetOf(game).room.hudieNode.children.filter(({ name }) => name.includes('curve'));
  return paths.map(({ children }) => {
    const curve = new Curve(children.map(({ transform }) => transform));
    return Array.from({ length: STEPS + 1 }, (_, step) => {
      const place = new Place();
      curve.getPosition(step / STEPS, place, true);
      const { x, y } = onScreen(game, place);
      const tip = onScreen(game, new Place(place.x + WING, place.y, place.z));
      return { x, y, half: Math.abs(tip.x - x) };
    });
  });
}
