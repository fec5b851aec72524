/** The first ten minutes of a new player, with real taps and drags. */
import { setTimeout as pause } from 'node:timers/promises';
import { expect } from 'vitest';
import type { PlayedPage } from '../../tools/PlayedPage';
import { playStepInBrowser, SKINCARE_STEPS, TOOL_BUTTON } from '../skincareStrokes';
import { followTutorial, REST, ROOM } from './followTutorial';
import type { Onlooker } from './Onlooker';

const FIRST_DRESS = '12015';
/** The progress is saved within a second. */
const SAVED_AFTER = 1000;

/** From the finished makeup to the hub: the client's answer, a photo, the reward, and any offers. */
const FROM_CLIENT = [
  ROOM,
  'PanelOver/cc_buttonAdv',
  'PanelPhoto/cc_buttonOk',
  'PanelRoleLvup/cc_buttonOk',
  'PanelItemGet/cc_buttonClose',
  // After each client a princess offers a gem.
  'PanelUnlockJgz/cc_buttonClose',
  'PanelFriends/cc_buttonOk',
];
const PHONE = 'PanelPhone/cc_buttonClose';

/** Declines the offers after a game, and confirms the new level. */
const BEFORE_RESULT = [
  'PanelAccompanyPartAdv/cc_buttonCancel',
  'PanelAdvDialog1/cc_buttonClose',
  'PanelRoleLvup/cc_buttonOk',
  'PanelItemGet/cc_buttonClose',
];
const RESULT = 'PanelOverCommon/cc_buttonOk';

/** Presses any of these buttons that appear, in any order, and finally the last one. */
async function goOn(game: PlayedPage, onlooker: Onlooker, buttons: readonly string[], last: string) {
  const next = `${JSON.stringify([...buttons, last])}.find((path) => playtest.canTap(path))`;
  for (let button = ''; button !== last; ) {
    const seen = await game.waitFor<string>(next);
    await onlooker.look(`the way to ${seen}`);
    // Something may have covered it in the meantime.
    if (!(await game.tryTap(seen))) continue;
    button = seen;
    await game.pass(REST);
  }
}

export async function playSkincare(game: PlayedPage, onlooker: Onlooker) {
  // The doll decides what to play next, so the skincare is opened by its name.
  await game.evaluate(`playtest.open('PanelSkincare')`);
  for (const step of SKINCARE_STEPS) {
    if (!step.startsWith('SI_')) await game.tap(TOOL_BUTTON.free);
    await playStepInBrowser(game, step);
    await onlooker.look(step);
  }
  // From the second game on, a prize or a part is offered for an ad before the result.
  await goOn(game, onlooker, BEFORE_RESULT, RESULT);
}

/** From the title to the hub, with the first contract, client and photo. */
export async function playFirstMinutes(game: PlayedPage, onlooker: Onlooker) {
  await game.quiet();
  await onlooker.look('the title');
  await game.evaluate('playtest.skipGreetings()');
  await game.tap('PanelSplash/cc_bg');
  await followTutorial(game, (sight) => onlooker.look(sight));
  await goOn(game, onlooker, FROM_CLIENT, PHONE);
  await game.tap('PanelMain/cc_buttonEntrust');
  await game.tap(PHONE);
  expect((await game.state()).items[FIRST_DRESS]).toBe(1);
}

/** The player comes back to the title, and everything is as before. */
export async function comeBack(game: PlayedPage) {
  const before = await game.state();
  await pause(SAVED_AFTER);
  await game.reload();
  await game.quiet();
  expect(await game.state()).toMatchObject({ ...before, panels: ['PanelSplash'] });
  // On a busy machine these minutes become more than half an hour.
  await game.evaluate('playtest.comeStraightBack()');
}
