import { ACCOMPANY_GAMES } from '../../../data/constants/features';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrAccompany } from '../../../hub/game/mgrAccompany';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrBannerInt } from '../../../services/ads/mgrBannerInt';
import { fadeIn, fadeOut } from '../../../ui/effects/entrances';
import type { AccompanyView } from './AccompanyView';

/** How many seconds the boxes of the home view take to fade in or out. */
export const FADE = 0.5;
export const EXTRA_PLAYS_AD = 'add_accompany_count';

interface Words {
  readonly invites: (name: string) => string;
  readonly button: string;
}
const WORDS: Readonly<Record<string, Words>> = {
  [ACCOMPANY_GAMES.SKINCARE]: { invites: (name) => `给${name}做个护肤吧！`, button: '开始护肤' },
  [ACCOMPANY_GAMES.PAISHOU]: { invites: (name) => `${name}想和你玩拍手游戏！`, button: '开始游戏' },
  [ACCOMPANY_GAMES.CZTG]: { invites: (name) => `和${name}一起帮大家挑化妆品吧！`, button: '开始挑选' },
  [ACCOMPANY_GAMES.LAJI]: { invites: (name) => `${name}想和你练习垃圾分类！`, button: '开始分类' },
  [ACCOMPANY_GAMES.LINGGAN]: { invites: (name) => `和${name}一起寻找灵感的蝴蝶吧！`, button: '开始寻找' },
};
/** The character may also want to visit somebody. From here no way leads there, so she plays any game instead. */
const OTHER: Words = { invites: () => '小游戏', button: '开始' };
const ANY_GAME = '再陪我玩一会儿吧！';

/** The box in which the character invites the player to the next game, or says that she is tired. */
export class Invitation {
  constructor(private readonly view: AccompanyView) {}

  infoFadeIn() {
    const { view } = this;
    mgrBannerInt.resumeBanner(view.panelName);
    this.write();
    this.refreshReward();
    view.nodePartBuy.visible = false;
    view.buttonStart.interactable = true;
    fadeIn(view.nodeInfo, FADE);
  }
  infoFadeOut() {
    const { view } = this;
    mgrBannerInt.pauseBanner(view.panelName);
    view.buttonStart.interactable = false;
    fadeOut(view.nodeInfo, FADE);
  }

  /** Says which game is next, and whether the character is tired. */
  write() {
    const { labelDesc, labelBtn, labelBubble, buttonStart, buttonStartAdv, layoutAddCount, spritePiJuan } = this.view;
    const gameId = mgrAccompany.getCurGameId();
    const { invites, button } = WORDS[gameId] ?? OTHER;
    const name = mgrGame.character?.name ?? '';
    const { isTired } = mgrAccompany;
    const canRefill = isTired && mgrAccompany.getAdvCount() > 0;

    labelDesc.text = invites(name);
    labelBtn.text = button;
    const wish = db.get_accompany_games_db_arr().find(({ id }) => id === gameId && id in WORDS);
    labelBubble.text = wish?.bubbleText ?? ANY_GAME;
    labelBubble.visible = !isTired;
    spritePiJuan.visible = isTired;
    buttonStart.node.visible = !canRefill;
    layoutAddCount.node.visible = canRefill;
    if (canRefill) {
      labelDesc.text = '还没玩够呢，再和我玩玩嘛！';
      buttonStartAdv.node.visible = mgrAdv.offer(EXTRA_PLAYS_AD);
    } else if (isTired) {
      labelDesc.text = `${name}有点累了，明天再来找她玩吧！`;
      labelBtn.text = '好的';
    }
  }

  /** Shows what the character will offer for an ad after the next game. */
  refreshReward() {
    const { nodeReward, spriteReward } = this.view;
    const reward = mgrAccompany.getCurReward();
    const icon = reward ? db.get_item_db(models.mItem.worthOf(reward).itemId)?.icon : undefined;
    nodeReward.visible = !!icon && !mgrAccompany.isTired && mgrAdv.getActive('get_accompany_reward');
    if (icon) spriteReward.loadImage(icon);
  }
}
