import type { PanelContexts } from '../../../contracts/panels';
import type { ResLoader } from '../../../core/load/ResLoader';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Vector3 } from '../../../platform';
import { GModel } from '../../../render/models/GModel';
import { isModelLoaded } from '../../../render/models/isModelLoaded';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { registerTouchEvent } from '../../../ui/helper/taps';
import { mgrCard } from '../mgrCard';
import type { GivenCards } from '../saved';
import { addPackFiles, CardPack, type PackPlace } from './CardPack';
import { tearingPlaces } from './PackShop';

const CAMERA = { fieldOfView: 25, y: 1.2, z: 16 };
const PACK_PLACE: PackPlace = { position: new Vector3(0, -1, 0), scale: 1.5 };

/** The book: its size, the seconds until its pages fill the screen, and when its light joins. */
const BOOK = {
  scale: 4,
  seconds: 3.5,
  light: 1.5,
  lights: ['83_ui_once_bookstar_01', '83_ui_loop_bookstar_01'],
} as const;

const NODES = {
  cc_bg: 'Box',
  cc_boxTearCard: 'Box',
  cc_nodePos1: 'Sprite',
  cc_nodePos2: 'Sprite',
  cc_buttonEmpty: 'UIButton',
} as const;

/** Opens packs that were given as a reward, one after the other, or the card book. */
export class PanelCardGetTransition extends withNodes(PanelBase3D<PanelContexts['PanelCardGetTransition']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /** The packs that were given, with their cards. */
  private given!: GivenCards;
  private curShowCardDrawIdsIndex = 0;
  /** The pack that waits for the finger. */
  private pack: CardPack | null = null;

  static getMovePosArr() {
    return tearingPlaces(mgrPanel.findPanel(PanelCardGetTransition));
  }

  override addPreloadRes(loader: ResLoader) {
    if ('isCardBook' in this.context) {
      loader.addModelId(MODEL_DB_ID.kaceshu);
      loader.addAnimationId(ANIMATION_DB_ID.kaceshu_open);
      loader.addParticleId(...BOOK.lights);
      return;
    }
    for (const packId of this.context.cardDrawIds) {
      loader.addModelId(mgrCard.getCardDraw(packId)?.modelId);
    }
    addPackFiles(loader);
  }

  override buildUi() {
    this.createScene3DBack(1, CAMERA.fieldOfView, new Vector3(0, CAMERA.y, CAMERA.z));
    if ('isCardBook' in this.context) return this.openBook();
    this.given = this.context;
    registerTouchEvent(this.boxTearCard, null, null, () => this.tear());
    this.showPack();
  }

  // Opening the book.

  private openBook() {
    this.createScene3DEffect();
    this.cameraEffect.transform.localPositionZ = 5;
    const book = this.takeFromPool(GModel, MODEL_DB_ID.kaceshu);
    book.setParent(this.scene3DBack.root);
    book.setPosition(0, 0, 0);
    book.setScale(BOOK.scale);
    book.callIfLoaded(() => book.playAnim(ANIMATION_DB_ID.kaceshu_open, 0, false));
    const [leap, glow] = BOOK.lights;
    this.playEffectOn(leap, this.bg);
    this.scheduleOnce(BOOK.light, () => this.playEffectOn(glow, this.bg));
    this.scheduleOnce(BOOK.seconds, () => mgrAlert.openPanelLoading('PanelCardBook', undefined, () => this.close()));
  }

  // Opening packs.

  /** The cards of the current pack. */
  private get cardIds() {
    return this.given.cardIdsArr[this.curShowCardDrawIdsIndex] ?? [];
  }
  private showPack() {
    const modelId = mgrCard.getCardDraw(this.given.cardDrawIds[this.curShowCardDrawIdsIndex]!)?.modelId;
    if (!modelId || !isModelLoaded(modelId)) return this.showCards();
    mgrVideoRecorder.startRecordGameVideo();
    this.boxTearCard.visible = true;
    this.pack = this.own(new CardPack(modelId, this.scene3DBack.root));
    this.pack.fill(this.cardIds);
    this.pack.stand(PACK_PLACE);
    if (!mgrGuide.isGuiding) mgrGuide.dispatchGuide('ENTER_CARD_OPEN2');
  }
  private tear() {
    const { pack } = this;
    this.pack = null;
    pack?.tear(() => this.showCards(), false);
  }
  private showCards() {
    mgrAlert.openPanelLoading('PanelCardGetResult', { cardIds: this.cardIds, fOnClose: () => this.showNext() });
  }
  private showNext() {
    if (this.isDisposed) return;
    this.curShowCardDrawIdsIndex += 1;
    if (this.curShowCardDrawIdsIndex < this.given.cardIdsArr.length) this.showPack();
    else this.close();
  }

  override dispose() {
    mgrVideoRecorder.stopRecordGameVideo();
    super.dispose();
  }
}

registry.PanelCardGetTransition = PanelCardGetTransition;
declare module '../../../core/registry' {
  interface Registry {
    PanelCardGetTransition: typeof PanelCardGetTransition;
  }
}
