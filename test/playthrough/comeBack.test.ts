/**
 * These screens stay open below a game, or an ad from the screen before may end while they are open. They must then
 * show what the player has won, as if she had opened them again.
 */
import { expect, test } from 'vitest';
import { isPart } from '../../src/avatar/parts/outfits';
import type { PanelName } from '../../src/contracts/panels';
import { PET_NAME } from '../../src/data/constants/collectIds';
import { isCharacter } from '../../src/data/tables/characters';
import type { Sprite } from '../../src/platform';
import { CURRENCY, ITEM_TYPE } from '../../src/tables/items';
import { todaysShare } from '../today';
import type { Game } from './Game';
import { enterHub } from './services';

interface Screen {
  readonly screen: PanelName;
  /** The button behind which it shows more. */
  readonly more?: string;
}
const SCREENS: readonly Screen[] = [
  { screen: 'PanelFashionShowMain', more: 'cc_buttonChangeRole' },
  { screen: 'PanelFashionShow3Main', more: 'cc_buttonChangeRole' },
  { screen: 'PanelFashionShow4Main', more: 'cc_buttonChangeRole' },
  { screen: 'PanelDanceWithMe', more: 'cc_buttonChangeRole' },
  { screen: 'PanelSkatingStage' },
  { screen: 'PanelSummerParkour' },
  { screen: 'PanelRoleTestPreview' },
  { screen: 'PanelCpTestPreview' },
  { screen: 'PanelDancePreview' },
  { screen: 'PanelCardMain' },
  { screen: 'PanelDouFuLevel' },
  { screen: 'PanelShoe' },
  { screen: 'PanelCollectMain' },
  { screen: 'PanelCollectRoleEmaki' },
];
/** A full screen that none of them opens. */
const GAME = 'PanelSkatingPreview';
const DAYS = 3;
/** More than any character needs. */
const CHIPS = 12;

function win({ registry, inside }: Game) {
  const { db, mgrGame, mgrCp, mgrPet, mgrShoe, mgrSkating } = registry;
  const { mItem } = inside.models;
  const money: readonly string[] = Object.values(CURRENCY);
  for (const row of Object.values(db.get_item_db_map())) {
    if (isPart(row)) mItem.setItem(row.id, 1);
    else if (row.type === ITEM_TYPE.currency && !money.includes(row.id)) mItem.setItem(row.id, CHIPS);
  }
  for (const row of Object.values(db.get_role_contract_db_map())) {
    if (isCharacter(row)) mgrGame.contractUnlock(row.contractIdx);
  }
  for (const pet of Object.values(PET_NAME)) mgrPet.setPetAdUnlocked(pet);
  while (mgrShoe.randomAddRuiQiaoPiece() >= 0);
  mgrCp.addTestCount();
  mgrSkating.setStageData(1, 30);
}

/** The words and pictures of all visible nodes, by their places in the tree. */
function lookOf(node: Sprite, place = ''): [string, string][] {
  if (!node.visible) return [];
  const { text = '', skin = '' } = node as { text?: string; skin?: string };
  const below = node.children.flatMap((child, index) => lookOf(child, `${place}/${child.name || index}`));
  return [[place, `${text}${skin}${node.gray ? ' grey' : ''}`], ...below];
}
function look(game: Game, { screen, more }: Screen) {
  game.playtest.closeAllBut('PanelMain', screen);
  game.run(3);
  if (more) game.tap(`${screen}/${more}`);
  game.run(1);
  return new Map(lookOf(game.registry.mgrPanel.findViewByName(screen)!.resNode));
}
function lookAnew(game: Game, place: Screen) {
  const { screen } = place;
  const { context } = game.registry.mgrPanel.findViewByName(screen)!;
  game.playtest.closeAllBut('PanelMain');
  game.openPanel(screen, context as never);
  game.run(3);
  return look(game, place);
}

const today = todaysShare(SCREENS, DAYS);
test.each(today)('$screen shows what was won while a game covered it', async (place) => {
  const { screen } = place;
  const game = await enterHub();
  game.registry.mgrSkating.setStageData(1, 50);
  game.openSample(screen);
  game.run(3);
  game.playtest.closeAllBut('PanelMain', screen);
  game.openSample(GAME);
  game.run(1);
  win(game);
  game.run(1);
  const old = look(game, place);
  const first = lookAnew(game, place);
  const second = lookAnew(game, place);
  // What differs between two new visits is drawn by chance.
  const isSure = (node: string) => first.get(node) === second.get(node);
  const nodes = [...new Set([...old.keys(), ...first.keys()])].filter(isSure);
  expect(nodes.filter((node) => old.get(node) !== first.get(node))).toEqual([]);
});
