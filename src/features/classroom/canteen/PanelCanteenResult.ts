/*
 * Judges the served dishes against the wanted type and lets the player choose what happens next.
 * After the verdict, one of two branches runs: offerChanges lets the plate be changed or filled
 * up, offerEaters lets somebody eat it. Each button goes through choose, which runs the matching
 * entry of acts directly or as the reward of an ad. Either way the panel closes and the result
 * leaves as a message, CANTEEN_RESULT or CANTEEN_CHANGE_STATE.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { _G } from '../../../core/_G';
import { Mathf } from '../../../core/tools/Mathf';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import type { Sprite } from '../../../platform';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { placeInHeap } from '../../../ui/effects/servings';
import { playVerdict } from '../../../ui/effects/verdict';
import { CanteenFoodItem } from './CanteenFoodItem';
import { CanteenRoleItem } from './CanteenRoleItem';
import { DUTY } from './duty';
import { isWishMet, PER_PLATE } from './Plates';

/** Statistics event: what the player does with the plate; 0 for an ad. */
const CHOSEN = 20071;
/** The names of the classmates end in a word of two characters for "classmate", which the button leaves out. */
const SUFFIX = 2;

const AD = {
  help: 'canteen_help_eat',
  advise: 'canteen_advise_eat',
  change: 'canteen_change_food',
  add: 'canteen_add_food',
} as const;
type Choice = keyof typeof AD;

const NODES = {
  cc_nodeSpine: 'Sprite',
  cc_labelTalk: 'Label',
  cc_nodePlate1: 'Sprite',
  cc_nodePlate2: 'Sprite',
  cc_labelName: 'Label',
  cc_nodeResult: 'Sprite',
  cc_buttonHelp: 'UIButton',
  cc_spriteAdHelp: 'Sprite',
  cc_buttonAdvise: 'UIButton',
  cc_labelAdvise: 'Label',
  cc_spriteAdAdvise: 'Sprite',
  cc_nodeSpecial: 'Sprite',
  cc_buttonEat: 'UIButton',
  cc_buttonChangeFood: 'UIButton',
  cc_spriteAdChangeFood: 'Sprite',
  cc_buttonAddFood: 'UIButton',
  cc_spriteAdAddFood: 'Sprite',
} as const;

/** Shows how the classmate likes her plate. The player decides who eats it, or changes it. */
export class PanelCanteenResult extends withNodes(PanelBase<PanelContexts['PanelCanteenResult']>, NODES) {
  private bCorrect = false;
  /**
   * Set in buildUi once the row is found. Both offer methods rely on it, so they must run after
   * that.
   */
  private guest!: CanteenRoleItem;
  /** What the choices do. Some of them first take an ad. */
  private readonly acts: Readonly<Record<Choice, () => boolean>> = {
    help: () => this.decide('help'),
    advise: () => this.decide('advise'),
    change: () => this.changePlate(DUTY.changeFood),
    add: () => this.changePlate(DUTY.addFood),
  };
  /**
   * Must stay below acts: field initialisers run from top to bottom, and these read this.acts as
   * they are built.
   */
  private readonly ads = {
    help: this.own(new AskedAd(AD.help, this.acts.help)),
    advise: this.own(new AskedAd(AD.advise, this.acts.advise)),
    change: this.own(new AskedAd(AD.change, this.acts.change)),
    add: this.own(new AskedAd(AD.add, this.acts.add)),
  };

  override buildUi() {
    const { roleId, selectedFoodIds, curFoodType } = this.context;
    const row = db.get_canteen_role_db(roleId);
    if (!row) return;
    this.guest = this.own(new CanteenRoleItem({ roleId }).addTo(this.nodeSpine));
    this.guest.setScale(1.2);
    this.labelName.text = row.name;
    this.layOutDishes();
    // Needed before offerEaters, which picks the mood and the ad from it, and kept for decide,
    // which sends it along.
    this.bCorrect = isWishMet(selectedFoodIds, curFoodType);
    playVerdict(this.bCorrect);
    this.labelTalk.text = this.bCorrect ? '看起来很好吃' : '看起来很难吃';
    // The verdict plays no part in this choice, so even a plate of the right type may be turned
    // down. In that case offerChanges overwrites the words set above.
    if (Mathf.trueOrFalse()) this.offerChanges(selectedFoodIds.length);
    else this.offerEaters(row.name);
  }
  private layOutDishes() {
    const plates = [this.nodePlate1, this.nodePlate2];
    // A plate appears only when a dish is put on it, so the second stays hidden if the first holds
    // everything.
    for (const plate of plates) plate.visible = false;
    for (const [index, foodId] of this.context.selectedFoodIds.entries()) {
      // Indexes 0 to PER_PLATE - 1 go to the first plate, and index PER_PLATE begins the second.
      // More than 2 * PER_PLATE dishes would find no plate; Plates.hasRoom describes the same
      // limit.
      const plate = plates[Math.floor(index / PER_PLATE)]!;
      const dish = this.own(new CanteenFoodItem({ foodId }));
      plate.visible = true;
      dish.addTo(plate);
      dish.callIfLoaded(() => Object.assign(dish.node, placeInHeap(index, 25)));
    }
  }

  /** The classmate is not content: she wants something else, or more of it. */
  private offerChanges(count: number) {
    this.nodeResult.visible = false;
    // More food is asked for only when at least one plate is full. With fewer dishes the classmate
    // always wants something else.
    const wantsMore = count >= PER_PLATE && Mathf.trueOrFalse();
    this.buttonAddFood.node.visible = wantsMore;
    this.buttonChangeFood.node.visible = !wantsMore;
    this.labelTalk.text = wantsMore ? '好饿，多来点饭菜' : '不想吃这个';
    this.guest.playAnim(wantsMore ? 'jiaoxun' : 'shengqi');
    if (wantsMore) this.markAd(this.spriteAdAddFood, 'add', true);
    else this.markAd(this.spriteAdChangeFood, 'change', true);
  }
  /** If the plate is good, an ad lets the student on duty eat it; if it is bad, an ad lets the classmate. */
  private offerEaters(name: string) {
    this.nodeSpecial.visible = false;
    // A name of four characters keeps its first two, followed by the word for eating.
    this.labelAdvise.text = `${name.slice(0, -SUFFIX)}吃`;
    this.guest.playAnim(this.bCorrect ? 'happy' : 'shengqi');
    this.markAd(this.spriteAdHelp, 'help', this.bCorrect);
    this.markAd(this.spriteAdAdvise, 'advise', !this.bCorrect);
  }
  private markAd(flag: Sprite, choice: Choice, isDue: boolean) {
    // The order matters: mgrAdv.offer is asked only if this choice is due for an ad and none was
    // used before. A hidden flag makes the choice free.
    flag.visible = isDue && !this.context.bUsedAdv && mgrAdv.offer(AD[choice]);
  }

  private choose(choice: Choice, flag?: Sprite) {
    const isAd = !!flag?.visible;
    // Counted at the tap, before an ad starts, so the event says what was chosen and not whether
    // the ad was watched to the end.
    GameStatistics.statisCommonEvent(CHOSEN, isAd ? 0 : 1);
    if (isAd) this.ads[choice].play();
    else this.acts[choice]();
  }
  private decide(type: 'help' | 'advise') {
    return this.closeWith(() => _G.sendMsg('CANTEEN_RESULT', { bCorrect: this.bCorrect, type }));
  }
  private changePlate(state: number) {
    // The state is a DUTY number: 7 to change the food, 6 to add some.
    return this.closeWith(() => _G.sendMsg('CANTEEN_CHANGE_STATE', state));
  }
  on_click_buttonHelp() {
    this.choose('help', this.spriteAdHelp);
  }
  on_click_buttonAdvise() {
    this.choose('advise', this.spriteAdAdvise);
  }
  on_click_buttonEat() {
    // Has the same outcome as the advise button, but passes no flag and so never asks for an ad.
    this.choose('advise');
  }
  on_click_buttonChangeFood() {
    this.choose('change', this.spriteAdChangeFood);
  }
  on_click_buttonAddFood() {
    this.choose('add', this.spriteAdAddFood);
  }
}
