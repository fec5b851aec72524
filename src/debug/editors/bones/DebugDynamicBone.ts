/*
 * Lets a developer pick a model, walk through its nodes and tune the bones that swing below one of
 * them. A tap on a group fills the model list; a tap on a model puts it on the doll or, for an
 * NPC, shows it alone. When its files have loaded, its root becomes the first chosen node, and
 * from then on choices go through `chooseNode`, which refills the node list and applies settings
 * that already exist. Model, root and node must belong together, because settings are found by the
 * model and the path from root to node. Ctrl+1 saves them.
 */
import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { ModelId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { KEY } from '../../../core/KEY';
import { EDIT_TYPE } from '../../../data/constants/EDIT_TYPE';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type KeyInput, Sprite3D, Vector3 } from '../../../platform';
import { BoneManager } from '../../../render/bones/BoneManager';
import { mgrMaterial } from '../../../render/materials/mgrMaterial';
import { GModel } from '../../../render/models/GModel';
import { type EditorRow, PropEditorGroup } from '../../kit/propEditors/PropEditorGroup';
import { SliderEditor } from '../../kit/propEditors/SliderEditor';
import { TextList } from '../../kit/TextList';
import { create_btn, create_tab } from '../../kit/widgets';
import { LIST, ModelEditor, markedRows } from '../ModelEditor';
import { showOwnPictures } from '../showOwnPictures';
import { BoneDao } from './BoneDao';

/** The captions of the groups of models, starting with `EDIT_TYPE` 1. */
const GROUPS = ['面饰', '头发', '头饰', '耳饰', '颈饰', '衣服', '鞋子', '袜子', '手饰', '背部', 'NPC'];
/** The space beside the caption of a button, and between two buttons. */
const BUTTON = { sign: 20, edge: 20, space: 5 };
/** From here the whole doll is visible, between the lists. */
const WHOLE = new Vector3(-0.12, -0.35, -2.4);

/**
 * The third entry is the name of a `BoneDao` property, so both must change together. The collider
 * rows are generated: level 1 gives the caption `1级碰撞size` and the property `c1s`, level 6 gives
 * `c6s`.
 */
const ROWS: readonly EditorRow[] = [
  [SliderEditor, '柔软度', 'df', [0, 1, 2]],
  [SliderEditor, '位移限制', 'dl', [0, 0.1, 2]],
  ...[1, 2, 3, 4, 5, 6].map((level) => [SliderEditor, `${level}级碰撞size`, `c${level}s`, [0, 0.2, 2]] as const),
  [SliderEditor, '重力', 'gravity', [0, 0.05, 2]],
];

/** Tunes the bones that swing in hair, skirts and jewellery, while the doll moves. */
export class DebugDynamicBone extends ModelEditor {
  private readonly originAllModels = groupModels();
  /** The models of the chosen group. */
  private allModel: readonly ModelId[] = [];
  private _avatar!: RoleAvatar;
  /** The model of an NPC, which is shown alone instead of the doll. */
  private _selectSpeModel: GModel | null = null;
  /**
   * Stands beside the doll below `roleRoot`, so dragging turns both alike.
   */
  private readonly npcPlace = this.roleRoot.addChild(new Sprite3D());

  /** What was tapped last. If files of earlier taps load later, they must not replace it. */
  private wanted: ModelId | null = null;
  /**
   * Null from the tap on a model until its files have loaded; meanwhile `apply` and `remove` find
   * nothing to work on.
   */
  private _selectModelId: ModelId | null = null;
  /** The paths in the settings start at this node. */
  private _selectRoot: Sprite3D | null = null;
  /**
   * The node whose children fill the node list, and the one that the buttons work on.
   */
  private _selectChild: Sprite3D | null = null;

  private models!: TextList;
  private nodes!: TextList;
  private readonly rows = new PropEditorGroup(ROWS);

  override buildUi() {
    super.buildUi();
    this.camera.transform.localRotationEulerX = -15;
    this.root.transform.localPosition = WHOLE;
    this._avatar = this.roleRoot.addChild(new RoleAvatar(mgrPart.partsWear));
    this._avatar.transform.localRotationEulerY = 10;
    for (const { transform } of [this._avatar, this.npcPlace]) transform.localPosition = new Vector3(0, 0.5, 0);

    const { canvasWidth: right, canvasHeight: bottom } = _G;
    // The lists are 180 wide, so they end 80 from the right edge and leave 10 free before the
    // tabs, which start at 70.
    const x = right - 260;
    this.addSettings(this.rows);
    const clips = Object.keys(db.get_animation_face_db_map());
    const clipList = new TextList(this.node, { ...LIST, x: 10, y: 560, height: 300 }, (index) =>
      this._avatar.playAnimation(clips[index]!, true),
    );
    clipList.setRows(clips);
    const groups = create_tab(60, this, this.chooseGroup, GROUPS, true);
    this.node.addChild(groups).pos(right - 70, 50);
    this.models = new TextList(this.node, { ...LIST, x, y: 50, height: 600 }, (index) =>
      this.chooseModel(this.allModel[index]!),
    );
    this.node.addChild(create_btn('应用动态骨骼', this, this.apply, 120)).pos(x, 660);
    // The list ends at `bottom - 70`, 10 above the row of buttons.
    this.nodes = new TextList(this.node, { ...LIST, x, y: 720, height: bottom - 790 }, (index) =>
      this.chooseNode(this._selectChild!.children[index]!),
    );
    this.addButtons(bottom - 60);
  }
  private addButtons(y: number) {
    const buttons = {
      隐藏翅膀: () => mgrAlert.alertText('暂无此功能'),
      显示翅膀: () => mgrAlert.alertText('暂无此功能'),
      移除: () => this.remove(),
      返回上一节点: () => this.goUp(),
      idle: () => this._avatar.playIdle(),
    };
    let x = 10;
    for (const [label, click] of Object.entries(buttons)) {
      // The width follows the number of characters: 移除 gives 2 * 20 + 20 = 60, and the next button
      // starts 65 further right.
      const width = label.length * BUTTON.sign + BUTTON.edge;
      this.node.addChild(create_btn(label, this, click, width)).pos(x, y);
      x += width + BUTTON.space;
    }
  }

  protected override onKeyDown({ keyCode, ctrlKey }: KeyInput) {
    // Before a group is chosen, or in a group without models, the shortcut does nothing.
    if (!ctrlKey || keyCode !== KEY.one || this.allModel.length === 0) return;
    mgrMaterial.saveToLocal();
    this.showModels(true);
  }

  // Models.

  private chooseGroup(index: number) {
    // Tabs count from 0 and types from 1: the tab 头发 has index 1 and shows the models of type 2.
    this.allModel = this.originAllModels[index + 1] ?? [];
    this.showModels();
    this.nodes.setRows([]);
  }
  private showModels(stays = false) {
    // An entry whose list has become empty counts as no settings.
    const isKnown = (id: ModelId) => (mgrMaterial.dynamicBoneInfos[id]?.length ?? 0) > 0;
    this.models.setRows(markedRows(this.allModel, isKnown), stays);
  }

  private chooseModel(modelId: ModelId) {
    this.wanted = modelId;
    // The choice is cleared before the NPC goes back to the pool, because root and node may be
    // part of that NPC.
    this.select(null, null);
    this.putNpcBack();
    const isNpc = db.get_model_db(modelId)?.editType === EDIT_TYPE.npc;
    this._avatar.active = !isNpc;
    if (isNpc) this.showNpc(modelId);
    else this._avatar.debug_add_model(modelId, (model) => model.callIfLoaded(() => this.selectWorn(modelId, model)));
  }
  /**
   * A model that is bound to the body is explored from the body's node, others from their own, and
   * the paths start there. The pictures are shown even if another model has been tapped since.
   */
  private selectWorn(modelId: ModelId, model: GModel) {
    showOwnPictures(model);
    if (this.wanted === modelId) this.select(modelId, model.isBoundToBody ? this._avatar.baseBody.node : model.node);
  }
  private showNpc(modelId: ModelId) {
    const model = _G.poolManager.get(GModel, modelId);
    // Remembered before the files load, so that `putNpcBack` knows the model at any time.
    this._selectSpeModel = model;
    model.setParent(this.npcPlace);
    model.initAnimator();
    model.initPart();
    model.callIfLoaded(() => this.select(modelId, model.node));
  }
  private putNpcBack() {
    if (this._selectSpeModel) _G.poolManager.put(this._selectSpeModel);
    // Forgetting the model keeps a second call from putting it into the pool twice.
    this._selectSpeModel = null;
  }
  private select(modelId: ModelId | null, root: Sprite3D | null) {
    this._selectModelId = modelId;
    this._selectRoot = root;
    // Must come last: `chooseNode` works out paths with the model and root set above.
    this.chooseNode(root);
  }

  // Nodes.

  /** The path from the chosen root to a node, as in the settings. */
  private routeOf(node: Sprite3D): string {
    const names: string[] = [];
    // The node must be the root or lie below it, since the walk upwards ends at the root alone. A
    // node Hair inside Body below the root gives `Body/Hair`; the root itself gives no names and
    // so `/`.
    for (let each = node; each !== this._selectRoot; each = each.parent!) names.unshift(each.name);
    return names.join('/') || '/';
  }
  /**
   * Needs a chosen model. Both callers ask about existing nodes only, and there are none while
   * nothing is chosen.
   */
  private isKnown(node: Sprite3D) {
    return mgrMaterial.hasDynamicBone(this._selectModelId!, this.routeOf(node));
  }

  private chooseNode(node: Sprite3D | null) {
    this._selectChild = node;
    // Hides the sliders of the previous node. They return at once if the new node has settings,
    // otherwise after the button for applying is pressed.
    this.rows.visible = false;
    this.showNodes();
    if (node && this.isKnown(node)) this.apply();
  }
  private showNodes() {
    const nodes = this._selectChild?.children ?? [];
    const names = nodes.map(({ name }) => name);
    this.nodes.setRows(markedRows(names, (_name, index) => this.isKnown(nodes[index]!)));
  }
  private goUp() {
    if (!this._selectChild) return;
    // Above the root `routeOf` could not build a path, so the way up ends here.
    if (this._selectChild === this._selectRoot) mgrAlert.alertText('已经在根节点了!');
    else this.chooseNode(this._selectChild.parent);
  }

  /** Lets the bones below the chosen node swing, and shows the result. */
  private apply() {
    const { _selectChild: node, _selectRoot: root, _selectModelId: modelId } = this;
    if (!node || !root || modelId === null) return;
    const info = mgrMaterial.getDynamicBone(modelId, this.routeOf(node));
    mgrMaterial.useDynamicBone(root, modelId);
    mgrAlert.alertText('应用成功!');
    // The bones were set up from the root for the whole model, so the component of the chosen node
    // has to be looked up. Without one the sliders have nothing to change.
    const bones = node.getComponent(BoneManager);
    if (!bones) return;
    this.rows.visible = true;
    this.rows.setObject(new BoneDao(bones, info), info);
  }
  /**
   * Deletes the settings and the running component separately. The message depends on the
   * component: settings without one are deleted too, but reported as nothing to remove.
   */
  private remove() {
    const { _selectChild: node, _selectModelId: modelId } = this;
    if (node && modelId !== null) mgrMaterial.removeDynamicBone(modelId, this.routeOf(node));
    const bones = node?.getComponent(BoneManager);
    bones?.destroy();
    this.rows.visible = false;
    mgrAlert.alertText(bones ? '移除成功!' : '没有可移除的对象!');
  }

  override dispose() {
    this.putNpcBack();
    // The doll is missing if the panel is closed before `buildUi` has run.
    this._avatar?.destroy(true);
    super.dispose();
  }
}

/** The models by their `editType`. */
function groupModels(): Readonly<Record<number, readonly ModelId[]>> {
  const groups: Record<number, ModelId[]> = {};
  for (const { id, editType } of Object.values(db.get_model_db_map())) {
    // Models without a type, or with type 0, appear in no group.
    if (editType) groups[editType] = [...(groups[editType] ?? []), id];
  }
  // Without a compare function the ids are sorted as text, so 10 comes before 9.
  for (const group of Object.values(groups)) group.sort();
  return groups;
}
