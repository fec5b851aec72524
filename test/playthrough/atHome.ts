/** A child on the hub takes what is free, and closes whatever opened by itself. */
import type { AnyPanel } from '../../src/start/Sample';
import type { holdAds } from './channel';
import type { Game } from './Game';
import { wakeDoll } from './services';

const MOST_TURNS = 80;
/** After this many presses a button has nothing more to give. */
const MOST_PRESSES = 3;
/** What the child presses on some panels that open by themselves, the best first. */
const WISHES: Readonly<Record<string, readonly string[]>> = {
  PanelOffline: ['cc_buttonGet'],
  PanelSign: ['cc_buttonGet', 'cc_buttonClose'],
  PanelQuest: ['cc_buttonReceive', 'cc_buttonClose'],
  PanelDialog: ['cc_buttonClose', 'cc_buttonNo', 'cc_buttonYes'],
  PanelAnsweringGameStageResult: ['cc_buttonGiveUp', 'cc_buttonBack'],
  PanelInstall: ['cc_buttonClose'],
  PanelContract: ['cc_buttonClose'],
  PanelCollectRoleDetail: ['cc_buttonClose'],
  PanelClassStudenStageResult: ['cc_buttonSure'],
  PanelClassStudenMatchingStageResult: ['cc_buttonSure'],
  PanelClassStudenMathStageResult: ['cc_buttonSure'],
  PanelCanteenReward: ['cc_buttonSure'],
  PanelCanteenResult: ['cc_buttonEat', 'cc_buttonAdvise', 'cc_buttonChangeFood', 'cc_buttonAddFood'],
  PanelCardGetTransition: ['cc_boxTearCard'],
  PanelCardGetResult: ['cc_buttonGetCard'],
  PanelCardFightingResult: ['cc_buttonReward', 'cc_buttonOk', 'cc_buttonGiveup'],
  // The other button there only deletes what was typed.
  PanelAgeconstellation: ['cc_btnClose'],
  PanelSummerParkour: ['cc_buttonSure', 'cc_buttonClose'],
  PanelDollClothesChoose: ['cc_buttonSure', 'cc_buttonClose1', 'cc_buttonClose'],
  // The way home from a finished dress leads through the shop.
  PanelDIYResultShow: ['cc_buttonMake'],
  PanelDIYPartGet: ['cc_buttonReceive'],
  // The other buttons there call a partner, for an ad.
  PanelDanceWithMe: ['cc_buttonClose', 'cc_buttonCancel'],
  PanelDanceDraw: ['cc_buttonClose'],
  PanelCpTest: ['cc_buttonClose', 'cc_buttonCancel'],
  PanelOrderList: ['buttonClose'],
};
export const WAYS_OUT = [
  'cc_buttonOk',
  'cc_buttonClose',
  'cc_buttonCancel',
  'cc_buttonBack',
  'cc_btnBack',
  'cc_btnClose',
  'cc_buttonNo',
  'cc_buttonYes',
];

/** Whether the player's fingers reach a screen. */
export const isInFront = ({ targets }: Game, panel: AnyPanel) =>
  targets.some(({ path }) => path.startsWith(`${panel}/`));

/** Closes all screens, after their ads have failed. Returns whether the player reaches the hub then. */
export function closeScreens(game: Game, ads: ReturnType<typeof holdAds>): boolean {
  while (ads.count > 0) ads.end(false);
  // Closing a screen may open something else.
  for (let turn = 0; turn < 3; turn++) {
    game.playtest.closeAllBut('PanelMain', 'PanelTip');
    game.run(0.5);
  }
  return isInFront(game, 'PanelMain');
}

/**
 * Works from any screen: ends with only the hub on the screen, and the doll awake. She watches no ads on her way,
 * unless `offersOn` names buttons that she would rather press before she leaves a screen.
 */
export function comeHome(game: Game, offersOn: (panel: string) => readonly string[] = () => []) {
  const presses = new Map<string, number>();
  for (let turn = 0; turn < MOST_TURNS; turn++) {
    game.run(1);
    const top = game.panels.at(-1)!;
    if (top === 'PanelMain') {
      if (game.find('PanelMain/cc_nodeSleep')) {
        wakeDoll(game);
      } else if (game.playtest.canTap('PanelMain/cc_buttonEntrust')) return;
      continue;
    }
    // The player confirms that she wants to leave.
    const isAsked = top === 'PanelDialog' && game.textOf('PanelDialog/cc_descLabel').includes('退出');
    const buttons = isAsked ? ['cc_buttonYes'] : [...offersOn(top), ...(WISHES[top] ?? WAYS_OUT)];
    const paths = buttons.map((name) => `${top}/${name}`).filter((path) => game.playtest.canTap(path));
    const path = paths.find((each) => (presses.get(each) ?? 0) < MOST_PRESSES) ?? paths[0];
    if (!path) {
      // A film waits for a tap.
      const finger = game.find('finger');
      if (finger) game.tapAt(finger.x, finger.y);
      continue;
    }
    presses.set(path, (presses.get(path) ?? 0) + 1);
    game.tap(path);
  }
  throw new Error(`The player cannot get home; these are open: ${game.panels}`);
}
