/*
 * Copies a panel's template into one list entry and connects its taps once; `setGameInfo` then
 * fills the entry, and can fill it again with another game.
 */
import type { OtherGame } from '../../contracts/messages';
import type { Label, Sprite } from '../../platform';
import { ViewBase } from '../../ui/base/ViewBase';
import { playFadein } from '../../ui/effects/entrances';
import { loadFitted } from '../../ui/helper/loadFitted';
import { cloneSprite } from '../../ui/helper/pictures';
import { addScrollViewClick } from '../../ui/helper/taps';

/** One game in a list. It is a copy of the panel's template, which may have a badge for the game's reward. */
export class GameItem extends ViewBase<void> {
  private readonly icon: Sprite;
  private game!: OtherGame;

  constructor(template: Sprite, visit: (game: OtherGame) => void) {
    super();
    this.createFromNode(cloneSprite(template));
    this.icon = this.getChild('icon')!;
    // Looks up `this.game` at the moment of the tap, because it is still unset here and a later
    // `setGameInfo` may replace it.
    const tap = () => visit(this.game);
    addScrollViewClick(this.icon, tap, undefined, true);
    addScrollViewClick(this.getChild('play')!, tap, undefined, true);
    playFadein(this.node);
  }

  setGameInfo(game: OtherGame) {
    this.game = game;
    this.setName(`game${game.index}`);
    loadFitted(this.icon, game.url);
    const badge = this.node.getChildByName('countBg');
    if (!badge) return;
    // Only the first reward is shown: with `[[1, 20], [2, 5]]` the label reads `*20`.
    const reward = game.rewards?.[0];
    // Set on every call, so an entry that hid its badge for one game can show it for the next.
    badge.visible = !!reward && !game.bReceived;
    if (reward) this.getChild<Label>('countBg/awardCount')!.text = `*${reward[1]}`;
  }
}
