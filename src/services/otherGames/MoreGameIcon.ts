import type { OtherGame } from '../../contracts/messages';
import { MsgHandler } from '../../core/MsgHandler';
import { clearTween, tween } from '../../core/motion/tween';
import { db } from '../../data/tables/db';
import type { Sprite } from '../../platform';
import { loadFitted } from '../../ui/helper/loadFitted';
import { addClickEvent } from '../../ui/helper/taps';
import { mgrSdk } from '../channel/mgrSdk';

/** The pause before and after the icon wiggles, in seconds. */
const REST_SECONDS = 1;
const WIGGLE_DEGREES = 5;

/** Turns a sprite of a screen into the icon of another game. It wiggles, and then shows the next game. */
export class MoreGameIcon {
  private readonly messages = new MsgHandler();
  private game: OtherGame | null = null;

  /** Adds the icon if the online parameters want one in this place. Otherwise hides the sprite. */
  static addTo(sprite: Sprite, slot: number): MoreGameIcon | null {
    if (db.cop.jump_icon_switch[slot]) return new MoreGameIcon(sprite);
    sprite.visible = false;
    return null;
  }
  constructor(private readonly sprite: Sprite) {
    sprite.visible = false;
    this.messages.registerMsg(
      {
        SDK_COP_CHANGED: () => this.askForFirstGame(),
        SDK_OPEN_JUMP_RESULT: ({ type, jumpInfo: [game] }) => {
          if (type === 'single' && game) this.show(game);
        },
      },
      sprite,
    );
    this.askForFirstGame();
  }

  private askForFirstGame() {
    if (!this.game && mgrSdk.getSubCop('b_more_game_icon')) mgrSdk.openJump('single');
  }
  private show(game: OtherGame) {
    if (!this.game) this.start();
    this.game = game;
    if (!game.url) return;
    this.sprite.visible = true;
    loadFitted(this.sprite, game.url);
  }
  private start() {
    addClickEvent(this.sprite, () => {
      if (this.game) mgrSdk.jumpOtherGame(this.game.index, 'single');
    });
    tween(this.sprite)
      .delay(REST_SECONDS)
      .to(0.1, { rotation: WIGGLE_DEGREES })
      .to(0.2, { rotation: -WIGGLE_DEGREES })
      .to(0.2, { rotation: WIGGLE_DEGREES })
      .to(0.1, { rotation: 0 })
      .delay(REST_SECONDS)
      .call(() => mgrSdk.openJump('single'))
      .union()
      .repeatForever()
      .start();
  }

  /** Releases the sprite, empty and hidden. */
  dispose() {
    this.messages.stopProcMsg();
    clearTween(this.sprite);
    this.sprite.offAll('click');
    Object.assign(this.sprite, { visible: false, texture: null, rotation: 0 });
  }
}
