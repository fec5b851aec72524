import { Showcase } from '../avatar/showcase/Showcase';
import type { ResLoader } from '../core/load/ResLoader';
import { PANEL_STYLE } from '../core/panel/PANEL_STYLE';
import { randomOne } from '../core/tools/picks';
import { ANIMATION_DB_ID } from '../data/constants/resourceIds';
import { db } from '../data/tables/db';
import { mgrAccompany } from '../hub/game/mgrAccompany';
import { mgrGame } from '../hub/game/mgrGame';
import { mgrAlert } from '../hub/mgrAlert';
import { fieldOfViewFor } from '../render/camera/fieldOfViewFor';
import { BannerButton } from '../services/ads/native/BannerButton';
import { PanelBase3D } from '../ui/base/PanelBase3D';
import { withNodes } from '../ui/base/withNodes';
import { growIn, playTextOneByOne } from '../ui/effects/entrances';

const WORDS = '好喜欢，打扮得真漂亮！';
const CAMERA = { fieldOfView: 25, position: { x: 0, y: 0.8, z: 7 } };

/** Seconds until the doll starts her dance again, and until the player may leave. */
const DANCE_AGAIN = 10;
const STAY = 5;

const BANNER_SLOT = 28;
const BACK_X = -123;

const IDLES = [
  ANIMATION_DB_ID.tzzs_tz_idle01,
  ANIMATION_DB_ID.tzzs_tz_idle02,
  ANIMATION_DB_ID.tzzs_tz_idle03,
  ANIMATION_DB_ID.tzzs_tz_idle04,
] as const;

/** The id of a dance is also that of its clip. */
function drawDance(): string | undefined {
  return randomOne(Object.values(db.get_dance_anim_db_map()).filter((row) => !row.bBanShowInRoomResult))?.id;
}

const NODES = {
  cc_buttonBack: 'UIButton',
  cc_spriteBannerBtn: 'Sprite',
  cc_boxTip: 'Box',
  cc_labelTip: 'Label',
} as const;

/** After free dressing: the doll dances in her new look. */
export class PanelRoomResult extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private showcase!: Showcase;
  private readonly dance = drawDance();

  override addPreloadRes(loader: ResLoader) {
    Showcase.addPreloadRes(loader);
    loader.addAnimationId(this.dance);
  }

  override buildUi() {
    this.showcase = this.own(new Showcase(this, { fieldOfView: fieldOfViewFor(CAMERA.fieldOfView) }));
    this.camera.transform.localPosition = CAMERA.position;
    this.play();
    mgrAlert.celebrate();
    this.schedule(DANCE_AGAIN, this.play);
    this.showTip();
    const banner = this.own(new BannerButton(BANNER_SLOT));
    if (banner.addTo(this.spriteBannerBtn)) banner.pushAside(this.buttonBack.node, BACK_X);
    else growIn(this.buttonBack.node, { delay: STAY });
  }
  /** Starts the dance. It does nothing while the doll is still dancing. */
  private play() {
    const idle = randomOne(IDLES);
    this.showcase.avatar.playAnimations(this.dance ? [this.dance, idle] : [idle], true);
  }

  private showTip() {
    growIn(this.boxTip, { delay: 0.6, grown: () => playTextOneByOne(this.labelTip, WORDS) });
  }

  on_click_buttonBack() {
    mgrGame.tryEnterMain(() => this.close());
  }

  override dispose() {
    mgrAccompany.randomNextGame();
    super.dispose();
  }
}
