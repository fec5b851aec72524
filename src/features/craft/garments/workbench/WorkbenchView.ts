/*
 * Holds the nodes of the workbench panel and compares the player's choices with what the
 * customer's order asks for. The order leads to a style row, the style's ids lead to one wished
 * row for each kind, and those rows supply the pictures. The four choice lists record what the
 * player took, and refreshGou turns them into ticks and crosses. The order must be set before
 * setUpNodes runs, and setUpNodes must run before anything slides.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { OPTION, PROP, tween } from '../../../../core/motion/tween';
import { roleOf } from '../../../../data/tables/characters';
import { db } from '../../../../data/tables/db';
import { vJumpOtherDragLeft } from '../../../../services/otherGames/vJumpOtherDragLeft';
import type {
  MakeClothesModelRow,
  MakeClothesStyleRow,
  PaintColorRow,
  PaintHangingsRow,
  PaintPrintRow,
} from '../../../../tables/make-clothes';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { listOf, numbered, withNodes } from '../../../../ui/base/withNodes';
import { SlidingNode } from '../../../../ui/effects/SlidingNode';
import type { Order } from '../saved';
import { Choices } from './Choices';
import type { CustomDIYPart } from './CustomDIYPart';

const OTHER_GAMES = { slot: 15, height: 280 };
/** Seconds until the customer's wishes appear. */
const WISHES_COME = 2;
/**
 * Seconds that a tick or a cross takes to grow or shrink.
 */
const SLIDE = 0.3;

/**
 * The class reads these nodes without the prefix: cc_btnBack becomes this.btnBack, and the
 * numbered entries become imageGou0 to imageGou3 and imageX0 to imageX3.
 */
const NODES = {
  cc_comDiyPreview: 'Sprite',
  cc_spriteRoleIcon: 'Sprite',
  cc_loaderModel: 'Sprite',
  cc_loaderColor: 'Sprite',
  cc_loaderPrint: 'Sprite',
  cc_loaderHanging: 'Sprite',
  cc_spriteModel: 'Sprite',
  cc_spriteColor: 'Sprite',
  cc_spritePrint: 'Sprite',
  cc_spriteHanging: 'Sprite',
  ...numbered('cc_imageGou', [0, 1, 2, 3], 'Sprite'),
  ...numbered('cc_imageX', [0, 1, 2, 3], 'Sprite'),
  cc_spritePart: 'Sprite',
  cc_comTouch: 'Sprite',
  cc_btnBack: 'UIButton',
  cc_spriteJumpOtherGameDrag: 'Sprite',
  cc_buttonHard: 'UIButton',
  cc_buttonSoft: 'UIButton',
  cc_nodeTitle: 'Sprite',
  cc_bottomNode: 'Sprite',
  cc_comModelList: 'Sprite',
  cc_comColorList: 'Sprite',
  cc_comPrintList: 'Sprite',
  cc_comHangingList: 'Sprite',
  cc_listModels: listOf<CustomDIYPart<MakeClothesModelRow>>(),
  cc_listColors: listOf<CustomDIYPart<PaintColorRow>>(),
  cc_listPrints: listOf<CustomDIYPart<PaintPrintRow>>(),
  cc_listHangings: listOf<CustomDIYPart<PaintHangingsRow>>(),
  cc_comOperation: 'Sprite',
  cc_buttonNext: 'UIButton',
  cc_buttonSummit: 'UIButton',
  cc_pointEffectBegin: 'Sprite',
  cc_pointEffectBg: 'Sprite',
} as const;

/** The nodes of the workbench: four lists, the customer's wishes, and everything that slides in and out. */
export abstract class WorkbenchView extends withNodes(PanelBase3D<PanelContexts['PanelDIYOperationMain']>, NODES) {
  readonly models = new Choices<MakeClothesModelRow>(db.get_make_clothes_model_db_map, 'modelId');
  readonly colors = new Choices<PaintColorRow>(db.get_paint_color_db_map, 'colorId');
  readonly prints = new Choices<PaintPrintRow>(db.get_paint_print_db_map, 'printId');
  readonly hangings = new Choices<PaintHangingsRow>(db.get_paint_hangings_db_map, 'hangingId');

  /**
   * Empty until setUpNodes fills it, so no step may slide a node before that.
   */
  slides!: Record<
    'back' | 'wishes' | 'models' | 'colors' | 'prints' | 'hangings' | 'next' | 'submit' | 'hard' | 'soft',
    SlidingNode
  >;

  /**
   * Nothing here gives it a value. The style, the wishes, the title and the customer's picture all
   * read it, so it has to be set first.
   */
  order!: Order;
  /**
   * Looked up again at each read, so it follows a changed order. It is undefined when the table
   * has no row for the style id.
   */
  get style(): Readonly<MakeClothesStyleRow> | undefined {
    return db.get_make_clothes_style_db_map()[this.order.styleId];
  }

  protected setUpNodes() {
    this.nodeTitle.visible = this.order.bFree;
    const below = { below: 500 };
    const aside = { aside: 200 };
    this.slides = {
      back: new SlidingNode(this.btnBack.node, { aside: -200 }),
      wishes: new SlidingNode(this.comDiyPreview, { aside: -600 }),
      models: new SlidingNode(this.comModelList, below),
      colors: new SlidingNode(this.comColorList, below),
      prints: new SlidingNode(this.comPrintList, below),
      hangings: new SlidingNode(this.comHangingList, below),
      next: new SlidingNode(this.buttonNext.node, aside),
      submit: new SlidingNode(this.buttonSummit.node, aside),
      hard: new SlidingNode(this.buttonHard.node, aside),
      soft: new SlidingNode(this.buttonSoft.node, aside),
    };
    // Ticks and crosses start at scale zero, so that refreshGou can let them grow into view.
    for (const mark of this.marks.flat()) Object.assign(mark, PROP.SCALE0);
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
  }

  // The customer's wishes.

  private get marks() {
    // The rows stand in the order model, colour, print, hanging, with the tick before the cross.
    // refreshGou matches them by index with its own two lists, so all three must keep the same
    // order.
    return [
      [this.imageGou0, this.imageX0],
      [this.imageGou1, this.imageX1],
      [this.imageGou2, this.imageX2],
      [this.imageGou3, this.imageX3],
    ];
  }
  /** What the style needs. */
  get wishes() {
    // Without a style, all four ids are undefined instead of the read failing.
    const { modelId, colorId, printingId, decorativeId } = this.style ?? {};
    // The model is searched by its modelId field and not by the key of the table. If several rows
    // share that id, the last one wins.
    return {
      model: Object.values(db.get_make_clothes_model_db_map()).findLast((row) => row.modelId === modelId),
      color: db.get_paint_color_db(colorId),
      print: db.get_paint_print_db(printingId),
      hanging: db.get_paint_hangings_db(decorativeId),
    };
  }
  protected showWishes() {
    const { model, color, print, hanging } = this.wishes;
    const slots = [
      [this.loaderModel, this.spriteModel, model],
      [this.loaderColor, this.spriteColor, color],
      [this.loaderPrint, this.spritePrint, print],
      [this.loaderHanging, this.spriteHanging, hanging],
    ] as const;
    // A kind for which no row was found loses its whole slot, so no empty frame is left. The icon
    // is loaded only where there is a row.
    for (const [slot, picture, row] of slots) {
      slot.visible = !!row;
      if (row) picture.loadImage(row.icon);
    }
  }
  /** Shows what the customer wants in this step. */
  showWish(kind: keyof WorkbenchView['wishes']) {
    // Without a row for this kind, the picture of the step before stays.
    const row = this.wishes[kind];
    if (row) this.spritePart.loadImage(row.icon);
  }
  showCustomer() {
    const head = roleOf(this.order.roleId)?.head;
    if (head) this.spriteRoleIcon.loadImage(head);
    this.slides.wishes.slideIn(WISHES_COME);
  }
  /** Ticks the wishes that were fulfilled, and crosses out those that can no longer be. */
  refreshGou() {
    const { modelId, colorId, printingId, decorativeId } = this.style ?? {};
    // The model counts only while it is the selected one, but for the other three it is enough
    // that the wished id is anywhere among the used ones. The check for undefined matters when
    // there is neither a style nor a selection: the two missing ids would be equal and would count
    // as a met wish.
    const met = [
      modelId !== undefined && this.models.selected?.modelId === modelId,
      this.colors.used.some((id) => id === colorId),
      this.prints.used.some((id) => id === printingId),
      this.hangings.used.some((id) => id === decorativeId),
    ];
    const isOver = [this.models, this.colors, this.prints, this.hangings].map(({ isOut }) => isOut);
    // A met wish is looked at first, so it gets its tick even when its list is out. With used
    // colours 3 and 5 and a wish for 5, met[1] is true: the tick grows and the cross shrinks. With
    // a wish for 4, the cross grows once the colours are out, and until then both marks stay as
    // they are.
    for (const [i, [tick, cross]] of this.marks.entries()) {
      if (met[i]) {
        tween(tick, true).to(SLIDE, PROP.SCALE1, OPTION.BACK_OUT).start();
        tween(cross, true).to(SLIDE, PROP.SCALE0).start();
      } else if (isOver[i]) tween(cross, true).to(SLIDE, PROP.SCALE1, OPTION.BACK_OUT).start();
    }
  }
}
