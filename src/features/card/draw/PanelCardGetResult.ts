import type { PanelContexts } from '../../../contracts/panels';
import type { CardId, EffectId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Vector3 } from '../../../platform';
import { Particle } from '../../../render/models/Particle';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { ShareButton } from '../../../services/share/ShareButton';
import { CardType, type CardTypeId } from '../../../tables/cards';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry, growIn } from '../../../ui/effects/entrances';
import { getSelfGlobalPos } from '../../../ui/helper/places';
import { CardGetResultItem } from '../CardGetResultItem';
import { mgrCard } from '../mgrCard';
import { effectOf, showCard } from '../showCard';
import { addCardFiles, RESULT_VIEW } from './cardFiles';
import { type CardHint, hintFor } from './hints';

/** Statistics event: a card was seen. Its value is the card. */
const SEEN = 66000;
/** The value of a pack's own event for each card. */
const NEXT = 2;

/** This screen's place in the lists of the online parameters, for sharing and for the lucky cat. */
const SLOT = 40;
/** A pack with at least this many cards ends with a list of them. */
const LIST_FROM = 6;

const POP_SOUND = 'zlvsd_06';
/** Extra sounds for rare cards. */
const FANFARES = [
  { from: CardType.TR, sound: 'kp_chuanqi' },
  { from: CardType.SSR, sound: 'kp_xiyou' },
] as const;

/** The camera of the lights behind the card. It is far away, so the lights are larger. */
const CAMERA = { fieldOfView: 25, y: -0.65, z: 34 };
const BEHIND_SCALE = 1.5;
const GLOW_SCALE = 1.14;
/** The effects of the turn: their scale, how long they play, and how long they linger. */
const TURN = { scale: 0.7, seconds: 2, linger: 2 };

/** The back of the card flies in and turns, then its face grows. Times in seconds. */
const BACK = { fliesIn: 0.38, turns: 0.12 };
const GROWTH = { delay: 0.5, seconds: 0.3 };

const NODES = {
  cc_boxGetCard: 'Box',
  cc_buttonGetCard: 'UIButton',
  cc_labelCardIndex: 'Label',
  cc_spriteBack: 'Sprite',
  cc_boxCard: 'Box',
  cc_card: 'Box',
  cc_spriteHint: 'Sprite',
  cc_labelOverflow: 'Label',
  cc_labelEvolutionNum: 'Label',
  cc_boxShowNum: 'UIHVLayout',
  cc_labelNeedNum: 'Label',
  cc_labelEvolutionDesc: 'Label',
  cc_nodeNext: 'Sprite',
  cc_buttonNext: 'UIButton',
  cc_boxResultList: 'Box',
  cc_listResult: listOf<CardGetResultItem>(),
  cc_buttonOk: 'UIButton',
  cc_shareLayout: 'Sprite',
  cc_buttonClose: 'UIButton',
} as const;

/** Shows cards that the player has won, one after the other. */
export class PanelCardGetResult extends withNodes(PanelBase3D<PanelContexts['PanelCardGetResult']>, NODES) {
  override openAndCloseAnimEnabled = true;
  override resourceName = RESULT_VIEW;
  override panelStyle = PANEL_STYLE.overlay;

  private getCardIndex = 0;
  /** True while a card appears: taps are ignored. */
  private bBanButtonGetClick = true;
  /** The lights behind the card, and round one that has evolved. */
  private readonly lights: { behind: Particle | null; round: Particle | null } = { behind: null, round: null };

  override addPreloadRes(loader: ResLoader) {
    addCardFiles(loader, this.context.cardIds);
  }

  override buildUi() {
    this.createScene3DBack(1, CAMERA.fieldOfView, new Vector3(0, CAMERA.y, CAMERA.z));
    this.createScene3DEffect();
    this.own(
      new ShareButton({
        shareNode: this.shareLayout,
        copIdx: SLOT,
        buttonOK: this.buttonOk.node,
        buttonClose: this.buttonClose.node,
        onClickClose: () => this.finish(),
      }),
    );
    // The guide of a new player waits for the list at the end.
    if (mgrGuide.isGuiding) this.buttonClose.node.visible = false;
    this.getCardUiAction();
  }

  // One card.

  private getCardUiAction() {
    const { cardIds } = this.context;
    const cardId = cardIds[this.getCardIndex];
    if (cardId === undefined) return this.showEnd();
    this.bBanButtonGetClick = true;
    showCard(this.card, cardId);
    this.showHint(null);
    this.lights.round?.hide();
    this.labelCardIndex.text = `第${this.getCardIndex + 1}张`;
    this.labelCardIndex.visible = cardIds.length > 1;
    this.nodeNext.visible = false;
    this.playBack();
    growIn(this.boxCard, { ...GROWTH, grown: () => this.onShown(cardId) });
  }
  private playBack() {
    const { spriteBack } = this;
    Object.assign(spriteBack, PROP.SCALE0, { rotation: -200, alpha: 1 });
    tween(spriteBack, true)
      .to(BACK.fliesIn, { ...scaleTo(0.9), rotation: 0 }, OPTION.BACK_OUT)
      .to(BACK.turns, { scaleX: 0 }, OPTION.SINE_IN)
      .start();
  }
  private showHint(hint: CardHint | null) {
    this.spriteHint.visible = hint !== null;
    this.labelOverflow.visible = hint?.kind === 'overflow';
    this.labelEvolutionNum.visible = hint?.kind === 'evolved';
    this.boxShowNum.node.visible = hint?.kind === 'needs';
    if (hint?.kind !== 'needs') return;
    this.labelNeedNum.text = `${hint.count}`;
    this.labelEvolutionDesc.text = hint.words;
  }

  private onShown(cardId: CardId) {
    this.bBanButtonGetClick = false;
    growIn(this.nodeNext, { seconds: GROWTH.seconds });
    const card = db.get_card_db(cardId);
    if (!card) return;
    const copies = this.copiesUntilNow(cardId);
    this.showHint(hintFor(card, copies));
    mgrSound.playSound(POP_SOUND);
    const fanfare = FANFARES.find(({ from }) => card.type >= from);
    if (fanfare) mgrSound.playSound(fanfare.sound);
    this.playLights(cardId, card.type, copies);
  }
  /** The player already has the whole pack, but has not seen the cards that follow. */
  private copiesUntilNow(cardId: CardId) {
    const toCome = this.context.cardIds.slice(this.getCardIndex + 1);
    return mgrCard.getReceivedCardNum(cardId) - toCome.filter((id) => id === cardId).length;
  }
  private playLights(cardId: CardId, type: CardTypeId, copies: number) {
    const rarity = db.get_card_type_db(type);
    if (!rarity) return;
    const evolution = mgrCard.getCardDegreeOfEvolution(cardId, copies);
    this.lights.round = this.exchange(this.lights.round, effectOf(cardId, evolution), (glow) => {
      glow.setScale(GLOW_SCALE);
      glow.setParent(this.scene3DEffect.root);
      glow.play();
      glow.followTarget(this.boxCard, this.cameraEffect);
    });
    this.lights.behind = this.exchange(this.lights.behind, rarity.cardGetBackEff, (light) => {
      light.setScale(BEHIND_SCALE);
      light.play(new Vector3(), undefined, undefined, this.scene3DBack.root);
    });
    const place = getSelfGlobalPos(this.boxCard);
    for (const id of [rarity.turnCardEff, rarity.cardGetFrontEff]) {
      mgrAlert.playParticleEffect(id, place, TURN.seconds, TURN.linger, TURN.scale);
    }
  }
  /** Keeps a light that the next card also has. Otherwise replaces it. */
  private exchange(old: Particle | null, id: EffectId | undefined, start: (light: Particle) => void) {
    if (old?.effectId === id) {
      old?.show();
      return old;
    }
    old?.putBack();
    if (!id) return null;
    const light = _G.poolManager.get(Particle, id);
    start(light);
    return light;
  }

  on_click_buttonGetCard() {
    if (this.bBanButtonGetClick) return;
    this.bBanButtonGetClick = true;
    const { statisticsId, cardIds } = this.context;
    if (statisticsId) GameStatistics.statisCommonEvent(statisticsId, NEXT);
    GameStatistics.statisCommonEvent(SEEN, cardIds[this.getCardIndex]);
    this.getCardIndex += 1;
    this.getCardUiAction();
  }

  /** The button below the card; a tap anywhere else does the same. */
  on_click_buttonNext() {
    this.on_click_buttonGetCard();
  }

  // The end of the cards.

  private showEnd() {
    const { cardIds } = this.context;
    if (cardIds.length < LIST_FROM) return this.finish();
    this.lights.round?.putBack();
    this.lights.round = null;
    this.boxGetCard.visible = false;
    this.boxResultList.visible = true;
    this.listResult.onItemCreate = () => fadeInEntry(new CardGetResultItem());
    this.listResult.onItemChange = (item, index) => item.refreshItem(cardIds[index]!);
    this.listResult.updateList(cardIds.length);
    mgrGuide.registerGuideNode('PANELCARDGETRESULT_BUTTONOK', this.buttonOk.node);
    mgrGuide.sendMsgKey('CARD_SHOW_END');
    if (!mgrGuide.isGuiding) PanelDialogCat.tryOpenPanel(SLOT);
  }
  private finish() {
    this.closeWith(this.context.fOnClose);
  }
  on_click_buttonOk() {
    this.finish();
  }
  override on_click_buttonClose() {
    this.finish();
  }

  override dispose() {
    this.lights.behind?.putBack();
    this.lights.round?.putBack();
    super.dispose();
  }
}
