/** A player flicks a long list and puts her finger on it to stop it. That chooses, buys and opens nothing. */
import { expect, test } from 'vitest';
import { Mathf } from '../../src/core/tools/Mathf';
import type { Game } from './Game';
import { watchCosts } from './ImpatientFingers';
import { panelsOverHub } from './onHub';
import { findOpen, shownBelow } from './onScreen';
import { startToPlay } from './plays';

/** A list that can scroll this far still moves when the finger comes back. */
const LONG = 300;
/** Seconds until the finger comes back, and until the player has seen what it has done. */
const RETURN = 0.3;
const LOOK = 1;
/** A list that has moved less than this in its last moment looks as if it rested. */
const VISIBLE = { seconds: 0.1, distance: 15 };

function longLists(game: Game, panel: string) {
  const root = findOpen(game, panel)?.resNode;
  return (root ? shownBelow(root) : []).flatMap((node) => {
    const list = node.getComponent(game.inside.ScrollView);
    if (!list) return [];
    const range = list.vertical ? list.content.height - node.height : list.content.width - node.width;
    return range > LONG ? [list] : [];
  });
}

const game = await startToPlay();
test.each(panelsOverHub(game))('a finger that stops a list on %s does nothing else', (panel) => {
  game.playtest.closeAllBut('PanelMain', 'PanelTip');
  game.until(() => game.playtest.isQuiet(), 20);
  game.openSample(panel);
  game.run(3);
  for (const list of longLists(game, panel)) {
    const { node, vertical } = list;
    const state = () => [game.panels.join(), game.registry.mgrPart.partsWear];
    const first = state();
    const costs = watchCosts(game);
    const at = (share: number) =>
      node.localToGlobal({ x: node.width * (vertical ? 0.5 : share), y: node.height * (vertical ? share : 0.5) });
    game.swipe(at(0.8), at(0.2));
    game.run(RETURN - VISIBLE.seconds);
    const before = list.getContentPosition();
    game.run(VISIBLE.seconds);
    const [target] = game.targetsIn(list.content);
    if (!target || Mathf.distance(before, list.content) < VISIBLE.distance) continue;
    game.tapAt(target.place.x, target.place.y);
    game.run(LOOK);
    expect([...state(), costs]).toEqual([...first, []]);
  }
});
