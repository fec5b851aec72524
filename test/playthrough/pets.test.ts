/** The six pets on the hub: each stands beside the doll, plays, sleeps and wakes with her. */
import { beforeAll, expect, test } from 'vitest';
import type { PanelContexts } from '../../src/contracts/panels';
import { MINUTE } from '../../src/core/tools/seconds';
import { PET_NAME, type PetName } from '../../src/data/constants/collectIds';
import { MODEL_ANIM } from '../../src/data/constants/MODEL_ANIM';
import { ROLE_STATE } from '../../src/hub/constants';
import type { HubPet } from '../../src/hub/main/HubPet';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import { Game } from './Game';
import { hubOf } from './onHub';
import { clearRewards, enterHub, wakeDoll } from './services';
import { wildTaps } from './wildTaps';

/** After this many seconds away, the doll is asleep. */
const AWAY = 31 * MINUTE;
const pets = Object.values(PET_NAME);

const together = (pet: PetName) => ({
  pet,
  isPetThere: true,
  isDollThere: true,
  menus: true,
  state: ROLE_STATE.awake,
});

/** The last start of the same player's game. */
let game: Game;
beforeAll(async () => {
  game = await enterHub();
});
const home = () => hubOf(game).home as HubPet;
const petAtHome = () => home().pet;
const look = () => ({
  pet: petAtHome().modelId,
  isPetThere: petAtHome().enable,
  isDollThere: home().avatar!.active,
  menus: hubOf(game).bottomNode.visible,
  state: game.registry.mgrGame.roleState,
});
/** The player comes back after a while. */
async function comeBack() {
  game = await Game.startToTitle(game, AWAY);
}

/** The pet comes to the character, and the hub opens again. */
function callPet(from: Game, pet: PetName) {
  from.playtest.callPet(pet);
  hubOf(from).close();
  from.playtest.goHome();
  from.run(8);
  if (!from.panels.includes('PanelOffline')) return;
  from.tap('PanelOffline/cc_buttonClose');
  clearRewards(from);
}

test.each(pets)('%s plays with the doll, sleeps with her and is there the next day', async (pet) => {
  callPet(game, pet);
  expect(look()).toEqual(together(pet));

  const clips = () => [home().avatar!.curBodyAnim, petAtHome().curAnimationId];
  const idle = petAtHome().curAnimationId;
  const play = () => {
    game.tapAt(260, 560);
    game.run(0.5);
    return clips();
  };
  const [dollPlays, petPlays] = play();
  expect(dollPlays).not.toBe(MODEL_ANIM.MAIN_IDLE);
  expect(petPlays).not.toBe(idle);
  game.run(5);
  // If the doll is tapped again so soon, only she reacts.
  expect(play()[1]).not.toBe(petPlays);
  game.run(8);
  expect(play()).toEqual([dollPlays, petPlays]);

  await comeBack();
  game.enterHub();
  expect(look()).toEqual({
    pet,
    isPetThere: false,
    isDollThere: false,
    menus: false,
    state: ROLE_STATE.asleep,
  });
  wakeDoll(game);
  expect(look()).toEqual(together(pet));
});

test('without the pet, its sky and the clip of waking up the doll still comes home', async () => {
  callPet(game, 'wymx');
  await comeBack();
  const { db } = game.registry;
  const lost = [db.get_model_db('wymx')!.resPath, db.get_effect_db('e_wymx_sky')!.res];
  lost.push(db.get_animation_db(MODEL_ANIM.XING_LAI)!.path);
  game.setConnection((url) => (lost.includes(url) ? { failure: 404 } : {}));
  game.errors.expect(FAILED_LOAD);
  game.enterHub();
  wakeDoll(game);
  expect([home().avatar!.active, hubOf(game).bottomNode.visible]).toEqual([true, true]);
  game.tapAt(260, 560);
  game.run(5);
  game.setConnection(() => ({}));
});

/** What the scenes that end on the hub do. */
function arrive(context: PanelContexts['PanelMain']) {
  hubOf(game).close();
  game.registry.mgrPanel.openPanel('PanelMain', context);
}

test('a called pet comes with the doll of its scene, and the camera glides closer', async () => {
  const { GPet, RoleAvatar, Vector3 } = game.inside;
  const avatar = new RoleAvatar();
  const petModel = new GPet('tuzi');
  const camera = { cameraPos: new Vector3(0, 2, 6), cameraRot: new Vector3(), cameraFov: 60 };
  arrive({ data: { avatar, petModel, ...camera }, bZhaoHuan: true });
  game.run(0.1);
  const far = hubOf(game).camera.transform.position.z;
  game.run(4);
  expect(look()).toEqual(together('tuzi'));
  expect([home().avatar === avatar, petAtHome() === petModel]).toEqual([true, true]);
  expect(hubOf(game).camera.transform.position.z).toBeLessThan(far - 0.2);
});

test('a new character comes from her ceremony, and the news can be shared', async () => {
  const { RoleAvatar } = game.inside;
  const avatar = new RoleAvatar();
  game.playtest.switchOn('share_mode', 'isShareEnabled');
  arrive({ data: { avatar }, bSwitch: true });
  game.run(4);
  expect([hubOf(game).home.avatar === avatar, avatar.active]).toEqual([true, true]);
  expect(game.textOf('PanelShare/cc_descLabel')).toContain('娃娃缔结了契约');
  game.tap('PanelShare/cc_buttonClose');
  game.run(1);

  // After a new player's first contract the tutorial decides everything.
  arrive({ data: { bExtraAnim: true }, bSwitch: false });
  game.run(4);
  expect([hubOf(game).home.avatar!.active, hubOf(game).bottomNode.visible]).toEqual([true, true]);
  expect(game.panels).toEqual(['PanelMain']);
});

for (const pet of pets) wildTaps('PanelMain', { moves: 60, prepare: (started) => callPet(started, pet) });
