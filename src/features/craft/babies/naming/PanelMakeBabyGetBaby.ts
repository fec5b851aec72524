import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { Timer } from '../../../../core/Timer';
import { sort_db_by_order } from '../../../../core/tools/lists';
import { randomOne } from '../../../../core/tools/picks';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Sprite } from '../../../../platform';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { BannerButton } from '../../../../services/ads/native/BannerButton';
import { CURRENCY } from '../../../../tables/items';
import type { BabyId } from '../../../../tables/make-baby';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeIn, fadeInEntry } from '../../../../ui/effects/entrances';
import { showOnly } from '../../../../ui/helper/showOnly';
import { HOST, mgrMakeBaby } from '../mgrMakeBaby';
import { MakeBabyConstellationItem } from './MakeBabyConstellationItem';
import { MakeBabyNameLetterItem } from './MakeBabyNameLetterItem';
import { drawName } from './names';

const AD = 'make_baby_get_result';
const BANNER_SLOT = 6;
const PRICE = 150;
/** Statistics events. */
const EVENT = { answered: 27054, letterChosen: 27055, paid: 27056, shown: 27057, born: 27060 };
const ANSWER = { close: 0, name: 1, makeAnother: 2 };
const PAID_BY = { diamonds: 0, ad: 1 };

const NODES = {
  cc_bg: 'Box',
  cc_imageRole: 'Sprite',
  cc_nodeGet: 'Sprite',
  cc_buttonSelectName: 'UIButton',
  cc_buttonRemake: 'UIButton',
  cc_nodeNameLetter: 'Sprite',
  cc_listNameLetter: listOf<MakeBabyNameLetterItem>(),
  cc_buttonLetterOk: 'UIButton',
  cc_nodeConstellation: 'Sprite',
  cc_listConstellation: listOf<MakeBabyConstellationItem>(),
  cc_buttonFinishBuy: 'UIButton',
  cc_buttonFinishAd: 'UIButton',
  cc_nodeOk: 'Sprite',
  cc_labelName: 'Label',
  cc_buttonEat: 'UIButton',
  cc_buttonWear: 'UIButton',
  cc_buttonBackToCollect: 'UIButton',
} as const;

/**
 * The baby has come, and gets its name: the player chooses a letter and a star sign, and pays with diamonds or an ad.
 * If she leaves before that, she loses the baby. Only if she could not pay, it waits for her.
 */
export class PanelMakeBabyGetBaby extends withNodes(PanelBase<PanelContexts['PanelMakeBabyGetBaby']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly ad = this.own(
    new AskedAd(
      AD,
      () => !this.isFinished && this.enterFinished(),
      () => {
        this.hasAd = false;
      },
    ),
  );
  /** Whether an ad is offered, and the last one did not fail. */
  private hasAd = mgrAdv.getActive(AD);
  private babyId: BabyId | null = null;
  private readonly letters = Object.values(db.get_make_baby_first_name_db_map())
    .sort(sort_db_by_order)
    .map(({ id }) => id);
  private selectedLetter = '';
  private readonly constellations = registry.mgrConstellationTest.getAllConstellation();
  private selectedConstellationId = 0;
  private isFinished = false;

  private get canPay() {
    return this.hasAd || this.ad.isPlaying || models.mItem.enoughItem(CURRENCY.diamond, PRICE);
  }
  private get isHostCollected() {
    return registry.mgrCollect.getCollectRoleIdx() === HOST;
  }

  override buildUi() {
    const making = this.context.makingBabyData;
    this.babyId = making && mgrMakeBaby.revealBaby(making);
    if (!this.babyId) return this.loseBaby(true);
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
    this.imageRole.loadImage(db.get_make_baby_baby_db_map()[this.babyId]?.texture);
    this.prepareLists();
    this.showBox(this.nodeGet);
    mgrAlert.celebrate();
    GameStatistics.statisCommonEvent(EVENT.shown);
  }
  private showBox(shown: Sprite, seconds = 0) {
    showOnly([this.nodeGet, this.nodeNameLetter, this.nodeConstellation, this.nodeOk], shown);
    if (seconds) fadeIn(shown, seconds);
  }
  private prepareLists() {
    this.listNameLetter.onItemCreate = () =>
      fadeInEntry(new MakeBabyNameLetterItem({ fOnClickLetter: (letter) => this.onClickLetter(letter) }));
    this.listNameLetter.onItemChange = (item, index) => {
      const letter = this.letters[index]!;
      item.setData(letter, letter === this.selectedLetter);
    };
    this.listConstellation.onItemCreate = () =>
      fadeInEntry(new MakeBabyConstellationItem({ fOnClickConstellation: (id) => this.onClickConstellation(id) }));
    this.listConstellation.onItemChange = (item, index) => {
      const sign = this.constellations[index]!;
      item.setData(sign, sign.id === this.selectedConstellationId);
    };
  }

  // The name.

  on_click_buttonSelectName() {
    GameStatistics.statisCommonEvent(EVENT.answered, ANSWER.name);
    this.selectedLetter = randomOne(this.letters) ?? '';
    this.showBox(this.nodeNameLetter, 0.3);
    this.listNameLetter.updateList(this.letters.length);
  }
  private onClickLetter(letter: string) {
    if (letter === this.selectedLetter) return;
    this.selectedLetter = letter;
    this.listNameLetter.updateItems();
  }
  on_click_buttonLetterOk() {
    GameStatistics.statisCommonEvent(EVENT.letterChosen);
    this.selectedConstellationId = randomOne(this.constellations)!.id;
    this.showBox(this.nodeConstellation, 0.3);
    this.listConstellation.updateList(this.constellations.length);
    this.hasAd = mgrAdv.offer(AD);
    this.buttonFinishAd.node.visible = this.hasAd;
  }
  private onClickConstellation(id: number) {
    if (id === this.selectedConstellationId) return;
    this.selectedConstellationId = id;
    this.listConstellation.updateItems();
  }

  // The price.

  on_click_buttonFinishBuy() {
    GameStatistics.statisCommonEvent(EVENT.paid, PAID_BY.diamonds);
    if (mgrAlert.pay(CURRENCY.diamond, PRICE)) this.enterFinished();
  }
  on_click_buttonFinishAd() {
    GameStatistics.statisCommonEvent(EVENT.paid, PAID_BY.ad);
    this.ad.play();
  }
  /** The baby is paid for, so it also comes if the player left before the ad was over. */
  private enterFinished() {
    const making = this.context.makingBabyData;
    if (!making || !this.babyId) return;
    this.isFinished = true;
    const name = drawName(this.selectedLetter, this.selectedConstellationId, making);
    GameStatistics.statisCommonEvent(EVENT.born, Number(this.babyId));
    mgrMakeBaby.saveBabyData({ babyId: this.babyId, name, bornTime: Timer.time });
    mgrMakeBaby.endMaking(making);
    this.context.fOnGetNewBaby();
    if (!this.isDisposed) this.welcome(name);
    this.giveChip();
  }
  private welcome(name: string) {
    const { isHostCollected } = this;
    this.labelName.text = name;
    this.buttonBackToCollect.node.visible = isHostCollected;
    this.buttonEat.node.visible = !isHostCollected;
    this.buttonWear.node.visible = !isHostCollected;
    this.showBox(this.nodeOk, 0.3);
  }
  private giveChip() {
    const chip = registry.mgrCollect.giveChipOfRole(HOST);
    if (chip) mgrAlert.alertItems(chip, false);
  }

  // Leaving.

  on_click_buttonEat() {
    this.closeWith(this.context.fOnClickEat);
  }
  on_click_buttonWear() {
    this.closeWith(this.context.fOnClickWear);
  }
  on_click_buttonBackToCollect() {
    this.closeWith(this.context.fOnClose);
  }
  on_click_buttonRemake() {
    GameStatistics.statisCommonEvent(EVENT.answered, ANSWER.makeAnother);
    this.askToLose('重新制作将无法获得当前宝宝哦~', '重新制作');
  }
  override on_click_buttonClose() {
    if (this.isFinished) return this.closeWith(this.isHostCollected ? this.context.fOnClose : null);
    if (this.nodeGet.visible) GameStatistics.statisCommonEvent(EVENT.answered, ANSWER.close);
    if (this.canPay) return this.askToLose('退出后将无法获得当前宝宝哦~', '确定退出');
    mgrAlert.alertText('宝宝会在这里等你哦~');
    this.close();
  }
  private askToLose(question: string, yes: string) {
    mgrAlert.askBeforeLeaving(question, () => this.loseBaby(), yes, '再想想');
  }
  private loseBaby(immediately?: boolean) {
    mgrMakeBaby.saveMakingBabyData(null);
    this.close(immediately);
  }
}
