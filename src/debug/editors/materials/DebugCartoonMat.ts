/*
 * Lets a developer tune toon materials by choosing a model, then a mesh, then a slot; a new choice
 * resets the ones below it. The fields keep just ids, names and an index, and getters look up the
 * model, its meshes and the renderer when needed. Choosing a slot puts fresh materials on the
 * renderer and gives the settings group the material with its record. Models gather in `modelList`
 * until Escape or closing, when their toon materials are destroyed before the models go back to
 * the pool. Ctrl+1 saves the light, the place of the chosen model and the settings.
 */
import type { ModelId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { KEY } from '../../../core/KEY';
import { deepCopy } from '../../../core/tools/lists';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type KeyInput, type Material, type TextInput, Vector3 } from '../../../platform';
import { CartoonMaterial } from '../../../render/materials/CartoonMaterial';
import type { MaterialInfo } from '../../../render/materials/MaterialInfo';
import { mgrMaterial } from '../../../render/materials/mgrMaterial';
import { GModel } from '../../../render/models/GModel';
import { rendererOf } from '../../../render/tools/rendererOf';
import { PropEditorGroup } from '../../kit/propEditors/PropEditorGroup';
import { TextList } from '../../kit/TextList';
import { create_input } from '../../kit/widgets';
import { LIST, ModelEditor, markedRows } from '../ModelEditor';
import { showOwnPictures } from '../showOwnPictures';
import { ballRound } from './ballRound';
import { MATERIAL_ROWS } from './materialRows';

/** If the editor has no place for a model, the camera is this many times the model's radius away. */
const DISTANCE = 13;
/** How many metres the camera can see: enough for a whole track. */
const SIGHT = 3000;

/** Degrees for each press. */
const LIGHT_TURN = 3;
/**
 * For the number pad, which changes a single Euler angle of the light per press.
 */
const FINE_LIGHT_TURN = 1;

/** Materials that are no longer shown would keep their pictures. Those from files are kept. */
function destroyOwn(materials: readonly (Material | null)[]) {
  // The check also passes over empty slots, which are null.
  for (const material of materials) if (material instanceof CartoonMaterial) material.destroy();
}

/** Tunes the toon materials of any model, slot by slot, while the model is visible. */
export class DebugCartoonMat extends ModelEditor {
  /**
   * The full sorted list stays unchanged. The filter starts from it each time, so models come back
   * when letters are deleted.
   */
  private readonly originAllModel = Object.values(db.get_model_db_map())
    .filter(({ type }) => type === 0)
    .map(({ id }) => id)
    .sort();
  /**
   * A tap in the model list gives an index into this array, so `showModels` must follow each
   * change of it.
   */
  private allModels: readonly ModelId[] = this.originAllModel;
  /** Everything that was chosen stays in the scene until Escape is pressed. */
  private readonly modelList = new Map<ModelId, GModel>();
  private _modelId: ModelId | null = null;
  /** The name of the chosen mesh. */
  private _renderName: string | null = null;
  /**
   * An index into the shared materials of the chosen mesh, so it is reset whenever a mesh is
   * chosen.
   */
  private _matIndex: number | null = null;
  /**
   * Survives a change of model and Escape, so settings can be carried from one model to another.
   */
  private clipboard: MaterialInfo | null = null;

  private models!: TextList;
  private meshes!: TextList;
  private materials!: TextList;
  private filter!: TextInput;
  private readonly rows = new PropEditorGroup(MATERIAL_ROWS);

  override buildUi() {
    super.buildUi();
    this.camera.farPlane = SIGHT;
    this.showLight();
    const x = _G.canvasWidth - LIST.width - 10;
    this.filter = this.node.addChild(create_input('', x, 10, LIST.width));
    Object.assign(this.filter, { name: 'filter', prompt: '筛选' });
    this.filter.on('input', this, this.applyFilter);
    this.models = new TextList(this.node, { ...LIST, x, y: 100, height: 500 }, (index) =>
      this.chooseModel(this.allModels[index]!),
    );
    this.meshes = new TextList(this.node, { ...LIST, x, y: 650, height: 150 }, (index) =>
      this.chooseMesh(this.meshNames[index]!),
    );
    this.materials = new TextList(this.node, { ...LIST, x, y: 850, height: 150 }, (index) => this.chooseSlot(index));
    this.addSettings(this.rows);
    this.showModels();
  }
  /** The editor goes on with the light that was saved last, because it saves its light with everything else. */
  private showLight() {
    const [x, y, z] = mgrMaterial.lightRotation;
    // Compares with undefined because 0 is a valid angle. With fewer than three numbers the light
    // stays as it is.
    if (x === undefined || y === undefined || z === undefined) return;
    this.lightBack.transform.localRotationEuler = { x, y, z };
  }
  private applyFilter() {
    // Upper and lower case must match. An empty field matches all ids.
    this.allModels = this.originAllModel.filter((id) => id.includes(this.filter.text));
    this.showModels();
  }

  // The choice.

  private get model(): GModel | undefined {
    return this._modelId === null ? undefined : this.modelList.get(this._modelId);
  }
  private get meshNames(): string[] {
    const { model } = this;
    // Until the files have loaded there are no meshes to list, so `chooseModel` fills the list a
    // second time afterwards.
    if (!model?.callable) return [];
    // Looks at direct children only. A tap reads this list again and picks by index, so its order
    // must be that of the rows shown.
    return model.node.children.filter((child) => rendererOf(child)?.mesh).map(({ name }) => name);
  }
  private get renderer() {
    const mesh = this._renderName === null ? null : this.model?.getChild(this._renderName);
    return mesh ? rendererOf(mesh) : null;
  }

  private showModels(stays = false) {
    const isKnown = (id: ModelId) => Object.keys(mgrMaterial.materialInfos[id] ?? {}).length > 0;
    this.models.setRows(markedRows(this.allModels, isKnown), stays);
  }
  private showMeshes() {
    const known = mgrMaterial.materialInfos[this._modelId ?? ''] ?? {};
    this.meshes.setRows(markedRows(this.meshNames, (name) => name in known));
  }
  private showMaterials() {
    // A slot without a material, or with a nameless one, is listed by its number.
    const names = this.renderer?.sharedMaterials.map((material, slot) => material?.name || `${slot}`) ?? [];
    const known = mgrMaterial.materialInfos[this._modelId ?? '']?.[this._renderName ?? ''] ?? {};
    this.materials.setRows(markedRows(names, (_name, slot) => slot in known));
  }

  /**
   * Null means no choice and just empties the lists. For a model that is still loading, the first
   * `showMeshes` removes the rows of the previous model.
   */
  private chooseModel(modelId: ModelId | null) {
    this._modelId = modelId;
    this.chooseMesh(null);
    this.showMeshes();
    if (modelId === null) return;
    // A model that is already in the scene is used again instead of being added twice.
    const model = this.modelList.get(modelId) ?? this.addModel(modelId);
    model.callIfLoaded(() => {
      // Another model may have been tapped during loading. The late one stays in the scene, but
      // must not fill the list or move the view.
      if (this._modelId !== modelId) return;
      this.showMeshes();
      this.placeModel(modelId, model);
    });
  }
  private addModel(modelId: ModelId) {
    const model = _G.poolManager.get(GModel, modelId);
    // Entered before the files load, so Escape and closing also reach a model that is still
    // loading.
    this.modelList.set(modelId, model);
    model.setParent(this.roleRoot);
    model.debug_reset_shader();
    model.callIfLoaded(() => showOwnPictures(model));
    return model;
  }
  /**
   * The stored numbers are x, y, z and the angle, in the order in which `save` writes them. All
   * models share these two nodes, so placing one moves the others too.
   */
  private placeModel(modelId: ModelId, model: GModel) {
    const [x = 0, y = 0, z = 0, angle = 0] = mgrMaterial.editorConfig.camera[modelId] ?? [];
    this.root.transform.localPosition = new Vector3(x, y, z);
    this.roleRoot.transform.localRotationEulerY = angle;
    if (!mgrMaterial.editorConfig.camera[modelId]) this.bringIntoView(model);
  }
  private bringIntoView(model: GModel) {
    // With the root at the origin, the middle of the ball is also its offset from the root, which
    // is subtracted below. A radius of 0.5 puts that middle 0.5 * 13 = 6.5 in front of the camera.
    this.root.transform.position = new Vector3();
    const ball = ballRound(model.node);
    if (!ball) return;
    const { transform } = this.camera;
    const way = transform.getForward().mul(ball.radius * DISTANCE);
    this.root.transform.position = transform.position.add(way).sub(ball.middle);
  }

  private chooseMesh(name: string | null) {
    this._renderName = name;
    // The old index could point to a different material, or to none, in another mesh.
    this._matIndex = null;
    this.rows.visible = false;
    this.showMaterials();
  }
  private chooseSlot(slot: number) {
    const { renderer, _modelId, _renderName } = this;
    if (!renderer || _modelId === null || _renderName === null) return;
    this._matIndex = slot;
    // Must be read before the next call, which gives the renderer new materials. The old ones are
    // destroyed after that, when the renderer no longer uses them.
    const before = renderer.sharedMaterials;
    const material = mgrMaterial.__setCartonMaterial(renderer, _modelId, _renderName)[slot];
    destroyOwn(before);
    if (!material) return;
    this.rows.visible = true;
    this.rows.setObject(material, mgrMaterial.getMaterial(_modelId, _renderName, slot));
    // The slots hold new materials now, so names and colours are read again.
    this.showMaterials();
  }

  // Keys.

  protected override onKeyDown({ keyCode, ctrlKey }: KeyInput) {
    // Ctrl is checked first, so an arrow pressed together with it does not turn the light.
    if (ctrlKey) this.onShortcut(keyCode);
    else if (keyCode === KEY.escape) this.clear();
    else this.turnLight(keyCode);
  }
  private onShortcut(keyCode: number) {
    // A Map keeps the order of insertion, so this is the model added first, not necessarily the
    // chosen one. The others move along with it.
    const [first] = this.modelList.values();
    if (keyCode === KEY.one) this.save();
    else if (keyCode === KEY.two) first?.callIfLoaded(() => this.bringIntoView(first));
    else if (keyCode === KEY.C) this.copy();
    else if (keyCode === KEY.V) this.paste();
  }
  private turnLight(keyCode: number) {
    const { transform } = this.lightBack;
    if (keyCode === KEY.left) transform.rotate({ x: 0, y: LIGHT_TURN, z: 0 });
    else if (keyCode === KEY.right) transform.rotate({ x: 0, y: -LIGHT_TURN, z: 0 });
    else if (keyCode === KEY.up) transform.rotate({ x: LIGHT_TURN, y: 0, z: 0 });
    else if (keyCode === KEY.down) transform.rotate({ x: -LIGHT_TURN, y: 0, z: 0 });
    else if (keyCode === KEY.numpad8) transform.localRotationEulerX -= FINE_LIGHT_TURN;
    else if (keyCode === KEY.numpad2) transform.localRotationEulerX += FINE_LIGHT_TURN;
    else if (keyCode === KEY.numpad4) transform.localRotationEulerY -= FINE_LIGHT_TURN;
    else if (keyCode === KEY.numpad6) transform.localRotationEulerY += FINE_LIGHT_TURN;
  }

  /** The model, the mesh and the slot that are being edited. */
  private get edited(): readonly [ModelId, string, number] | null {
    const { _modelId, _renderName, _matIndex } = this;
    // Slot 0 is a valid choice, hence the comparison with null.
    if (_modelId === null || _renderName === null || _matIndex === null) return null;
    return [_modelId, _renderName, _matIndex];
  }
  private copy() {
    const { edited } = this;
    if (!edited) return;
    // Copied here so that later changes of the slot do not reach the clipboard, and again in
    // `paste` so that two slots never share one record.
    this.clipboard = deepCopy(mgrMaterial.getMaterial(...edited));
    mgrAlert.alertText('复制成功!');
  }
  private paste() {
    const { clipboard, edited } = this;
    if (!clipboard || !edited) return;
    mgrMaterial.setMaterial(...edited, deepCopy(clipboard));
    // Choosing the slot again rebuilds its material from the pasted settings and connects the
    // sliders to it.
    this.chooseSlot(edited[2]);
    mgrAlert.alertText('粘贴成功!');
  }
  private save() {
    const light = this.lightBack.transform.localRotationEuler;
    mgrMaterial.lightRotation = [light.x, light.y, light.z].map((angle) => Mathf.round(angle, 2));
    // The light is saved in any case, but a place needs a chosen model.
    if (this._modelId !== null) {
      const { x, y, z } = this.root.transform.localPosition;
      mgrMaterial.editorConfig.camera[this._modelId] = [x, y, z, this.roleRoot.transform.localRotationEulerY];
    }
    mgrMaterial.saveToLocal();
    this.showModels(true);
  }

  private clear() {
    // Comes first, so that no choice refers to a model that is about to leave, and callbacks of
    // models still loading find a different choice.
    this.chooseModel(null);
    this.removeModels();
  }
  /** The editor owns the materials of these models, so none of them returns to the game. */
  private removeModels() {
    for (const model of this.modelList.values()) {
      // A model that has not loaded has no meshes to tidy up, but still goes back to the pool.
      const meshes = model.callable ? model.node.children : [];
      for (const mesh of meshes) destroyOwn(rendererOf(mesh)?.sharedMaterials ?? []);
      _G.poolManager.put(model, true);
    }
    // Closing the panel after Escape finds an empty map and returns nothing twice.
    this.modelList.clear();
  }
  override dispose() {
    // Leaves out `chooseModel`, which would refill the lists of a panel that is closing.
    this.removeModels();
    super.dispose();
  }
}
