/** What the playthroughs of the channel's services share. */
import type { Game } from './Game';

const SUB_SWITCHES = [
  'b_record_video',
  'b_cdkey_enabled',
  'b_share_reward',
  'b_more_game_list',
  'b_more_game_jili',
  'b_more_game_box',
  'b_more_game_icon',
  'b_more_game_banner',
] as const;

/** Gives the online parameter `some_function` with these switches on. */
export const switchedOn = (...names: (typeof SUB_SWITCHES)[number][]) =>
  SUB_SWITCHES.map((name) => Number(names.includes(name))).join(';');

/** Gives a list parameter with the same value in so many places. */
export const listOf = (places: number, value: number) => new Array(places).fill(value).join(';');

/** Gives a function that tells how many diamonds and coins the player has gained since. */
export function watchPurse(game: Game) {
  const diamonds = game.count('1000');
  const coins = game.count('1001');
  return (now = game) => ({ diamonds: now.count('1000') - diamonds, coins: now.count('1001') - coins });
}

export function tapTwice(game: Game, path: string) {
  const { x, y } = game.placeOf(game.find(path)!)!;
  game.tapAt(x, y);
  game.tapAt(x, y);
}

/** Taps one of the small buttons that fold out of the hub's corner. */
export function tapInSettingBox(game: Game, button: string) {
  if (!game.find('PanelMain/cc_buttonSetting')) game.tap('PanelMain/cc_buttonSettingBox');
  game.run(1);
  game.tap(`PanelMain/cc_${button}`);
}

const EXITS = /^Panel(ItemGet\/.*cc_button(Ok|Close)|Dialog\/.*cc_buttonYes)$/;

/** Taps away all rewards and messages, and gives what they have shown. */
export function clearRewards(game: Game): string[] {
  const shown: string[] = [];
  for (;;) {
    game.run(1.5);
    const exit = game.targets.find(({ path }) => EXITS.test(path));
    if (!exit) return shown.sort();
    const [panel = ''] = exit.path.split('/');
    const root = game.registry.mgrPanel.getDialogViewStack().findLast(({ panelName }) => panelName === panel)!;
    const labels = panel === 'PanelDialog' ? ['descLabel'] : ['itemName', 'itemCount'];
    shown.push(labels.map((label) => Reflect.get(root, label).text).join(''));
    game.tapAt(exit.place.x, exit.place.y);
  }
}

/** Some offers wait until the tutorial is over. */
export function finishTutorial(game: Game) {
  game.registry.mgrGuide.saveGuideStep('ENTER_ROOM', 0);
}
