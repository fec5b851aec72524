/** A child who follows a quest: its button shows her the way, and what she finds there is what she plays. */
import type { PanelName } from '../../src/contracts/panels';
import { ACCOMPANY_GAMES } from '../../src/data/constants/features';
import { SKINCARE_STEPS } from '../skincareStrokes';
import { comeHome } from './atHome';
import { fillBall, openFateTest } from './fateBall';
import type { Game } from './Game';
import { clapping, detectives } from './otherVisits';
import type { Play } from './plays';
import { press } from './presses';
import { mainQuestsOf, waitForResult } from './services';
import { shopping } from './shopping';
import { playSteps } from './skincarePlay';
import * as deeds from './weekDeeds';
import * as visits from './weekVisits';

/** She has seen what it is, and enters it through its own door. */
function fromHub(play: Play): Play {
  return (game, turn) => {
    comeHome(game);
    return play(game, turn);
  };
}

/** A tired doll likes nothing else. */
const careForSkin: Play = (game) => {
  playSteps(game, SKINCARE_STEPS);
  waitForResult(game);
};
/** Whatever the doll would like to play, unless a perfect result may need an ad. */
const COMPANION_GAMES: Readonly<Record<string, Play>> = {
  [ACCOMPANY_GAMES.PAISHOU]: clapping,
  [ACCOMPANY_GAMES.LAJI]: deeds.waste,
  [ACCOMPANY_GAMES.LINGGAN]: deeds.butterflies,
};
const playWithDoll = fromHub((game) => {
  const play = COMPANION_GAMES[game.registry.mgrAccompany.getCurGameId()] ?? deeds.skincare;
  return play(game);
});
const buySuits = fromHub((game) => shopping(game, { buys: 'suits', saves: 'characters' }));
/** She pays with diamonds, so that she need not watch an ad. */
const askFate = fromHub((game) => {
  openFateTest(game);
  fillBall(game);
  press(game, 'PanelRoleTest/cc_buttonBuy');
});

/** What there is to play on the screens to which the quests lead. */
const FINDS: Readonly<Partial<Record<PanelName, Play>>> = {
  PanelPhone: fromHub(deeds.client),
  PanelSkincare: careForSkin,
  PanelInside: playWithDoll,
  PanelOutside: playWithDoll,
  PanelShopPart: buySuits,
  PanelCollectMain: buySuits,
  PanelSzz: fromHub(deeds.mirror),
  PanelShopLvup: fromHub(deeds.catShop),
  PanelPvpCard: fromHub(deeds.duel),
  PanelPvp: fromHub(deeds.duel),
  PanelMangHe: fromHub(visits.boxes),
  PanelRoleHouseMap: fromHub(visits.house),
  PanelRoleHouseStageSelect: fromHub(visits.puzzle),
  PanelRoleHouseStageSelect2: detectives,
  PanelRoleTestPreview: askFate,
  PanelMakingClothes: deeds.tailor,
  PanelManicureShop: fromHub(visits.nails),
};
/** Waits for one of these screens, plays there, and comes home. */
export async function playWhatIsThere(game: Game, turn = 0) {
  const screens = Object.keys(FINDS) as PanelName[];
  const found = () => screens.find((screen) => game.panels.includes(screen));
  game.until(() => found() !== undefined, 30);
  await FINDS[found()!]!(game, turn);
  comeHome(game);
}

/** The main quest on the hub, and how far she is. Nothing if its reward waits, or if all are done. */
export function openQuest(game: Game) {
  const { mQuest } = game.inside.models;
  const quest = mainQuestsOf(game).find(({ id }) => mQuest.isCommitable(id) || mQuest.isUpdatable(id));
  return quest && mQuest.isUpdatable(quest.id) ? { ...quest, count: mQuest.getCurValue(quest.id) } : undefined;
}

/** Returns whether the open quest has got further. */
export async function followQuest(game: Game, turn?: number): Promise<boolean> {
  const before = openQuest(game);
  game.tap('PanelMain/cc_buttonMainQuest');
  await playWhatIsThere(game, turn);
  const after = openQuest(game);
  return after?.id !== before?.id || after!.count > before!.count;
}
