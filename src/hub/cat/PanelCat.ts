import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { ResLoader } from '../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../core/motion/tween';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../core/sound/mgrSound';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { Image, type Sprite, timer } from '../../platform';
import { CURRENCY } from '../../tables/items';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { middleOf } from '../../ui/helper/places';
import { mgrOffline } from '../game/mgrOffline';
import { mgrAlert } from '../mgrAlert';
import { countCatGame } from './catGame';
import { LuckyCat } from './LuckyCat';
import { PanelDialogCat } from './PanelDialogCat';
import { PanelDialogCatResult } from './PanelDialogCatResult';

/** The shortest and the longest game, in seconds. */
const DURATION = [3, 8] as const;
/** Seconds between two taps that count. */
const TAP_PAUSE = 0.1;
/** With one tap a second, the player earns the income of this many seconds. */
const INCOME_SECONDS = 450;
/** Where the coins come out, measured from the middle of the cat. */
const FOUNTAIN = { left: -200, right: 200, top: -120, bottom: 190 };
/** The effect of a handful of coins, and how many seconds it takes. */
const COINS = 'cat_coins';
const COINS_SECONDS = 1;
/** Seconds between two sounds of the cat's bell. */
const JINGLE_PAUSE = 0.4;

const NODES = {
  cc_bg: 'Box',
  cc_catSprite: 'Sprite',
  cc_coinSprite: 'Image',
  cc_buttonGet: 'UIButton',
} as const;

/** The game of the lucky cat: the faster the player taps, the more coins fall out. */
export class PanelCat extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /** How many seconds are left. The clock starts with the first tap. */
  private catTime = Mathf.random(...DURATION);
  private readonly perCount = (INCOME_SECONDS * mgrOffline.offlinePerSecond) / this.catTime;
  private totalCoin = 0;
  private bStart = false;
  private firstClick = true;
  private cat!: LuckyCat;
  /** Coins that have faded and can be used again. */
  private readonly pool: Image[] = [];

  private get isOver() {
    return this.catTime <= 0;
  }

  override addPreloadRes(loader: ResLoader) {
    LuckyCat.addPreloadRes(loader);
  }

  override buildUi() {
    this.coinSprite.visible = false;
    this.buttonGet.clickDelta = TAP_PAUSE;
    this.cat = new LuckyCat().sitIn(this.catSprite);
    this.cat.act('wave');
    const turn = (seconds: number, rotation: number) => tween<Sprite>().to(seconds, { rotation });
    tween(this.catSprite).sequence(turn(0.1, 5), turn(0.2, -5), turn(0.1, 0), tween().delay(1)).repeatForever().start();
  }

  override update() {
    if (!this.bStart) return;
    this.catTime -= timer.delta / 1000;
    if (this.isOver) this.finish();
  }

  on_click_buttonGet() {
    if (this.isOver) return;
    if (this.firstClick) countCatGame('tapped');
    this.firstClick = false;
    this.bStart = true;
    this.totalCoin += this.perCount;
    this.cat.act('shaken');
    mgrSound.playSoundIfTimeout('fx_jingle', 'PanelCat', JINGLE_PAUSE);
    mgrAlert.playParticleEffect(COINS, middleOf(this.bg), COINS_SECONDS, 0);
    this.throwCoin();
  }
  private throwCoin() {
    const coin = this.pool.pop() ?? this.makeCoin();
    const { left, right, top, bottom } = FOUNTAIN;
    coin.pos(Mathf.random(left, right), Mathf.random(top, bottom));
    coin.alpha = 1;
    coin.visible = true;
    tween(coin)
      .parallel(tween<Image>().by(0.8, { y: -50 }, OPTION.SINE_OUT), tween<Image>().delay(0.65).to(0.3, PROP.ALPHA0))
      .call(() => {
        coin.visible = false;
        this.pool.push(coin);
      })
      .start();
  }
  private makeCoin() {
    const { skin, width, height } = this.coinSprite;
    return this.bg.addChild(Object.assign(new Image(), { skin, width, height, anchorX: 0.5, anchorY: 0.5 }));
  }

  private finish() {
    this.bStart = false;
    this.buttonGet.interactable = false;
    this.cat.act('dizzy');
    const prize = { itemId: CURRENCY.coin, count: Math.floor(this.totalCoin) };
    // The player gets the coins at once, even if she leaves before the cat tells her.
    if (prize.count > 0) models.mItem.give(prize, ITEM_REASON.luckyCat);
    PanelDialogCatResult.tryOpenPanel({
      desc: `恭喜！你一共从招财猫身上摇出了${prize.count}金币！`,
      title: '恭喜',
      confirm: () => {
        this.close();
        if (prize.count > 0) mgrAlert.alertItems(prize);
      },
    });
    countCatGame('over');
  }

  /** The countdown stops until the player has answered. */
  override on_click_buttonClose() {
    if (this.isOver) return;
    this.bStart = false;
    const stay = () => {
      this.bStart = true;
    };
    mgrAlert.askBeforeLeaving('离开会错失一大波金币哦，是否退出？', () => this.close(), undefined, undefined, stay);
  }

  override dispose() {
    PanelDialogCat.nextTime = Timer.time + db.cop.cat_delta_time;
    super.dispose();
  }
}
