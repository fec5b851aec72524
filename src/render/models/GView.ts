import type { ModelId, ModelRow, PartId, PartType } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { mgrRes } from '../../core/load/mgrRes';
import { CACHE_GROUP, type CacheGroup } from '../../core/pool/PoolStack';
import { registry } from '../../core/registry';
import { PART_TYPE } from '../../data/constants/PART_TYPE';
import { db } from '../../data/tables/db';
import { PaintMaterialTest } from '../materials/PaintMaterialTest';
import { UNTILED } from '../paint/PaintBrush';
import type { PaintedMaterial } from '../paint/PaintedMaterial';
import { mainClothOf, showPaint } from '../paint/paintedCloth';
import { type GameMaterial, GModel } from './GModel';

/** A part on the doll: one view for each of its models or textures. A texture is on the model `depModel`. */
export interface WornPart {
  partId: PartId;
  views: { viewId: ModelId; model?: GModel; material?: unknown; depModel: GModel | null }[];
}

/** Parts from this type on belong to skincare. If they are attached to a node, they can dissolve. */
const FIRST_PAINTED_TYPE = 18;
/** Rows of `model_db` with this `type` are 3D models; other rows are pictures. */
const MODEL_ROW = 0;

type ViewFace = WornPart['views'][number];

/** What a worn part needs to know of the doll. */
export interface Wearer {
  readonly baseBody: GModel;
  readonly baseFace: GModel;
  readonly bUseTempDiy: boolean;
  getView(modelId: ModelId): { readonly model?: GModel } | null;
}

/** One model or one picture of a part that the doll wears. */
export class GView implements ViewFace {
  partType: PartType = 0;
  partId: PartId = '';
  viewId: ModelId = '';
  viewDb: ModelRow | undefined;
  avatar: Wearer | null = null;
  /** The model, if the view is one. */
  model: GModel | undefined;
  /** If the view is a picture: the material that shows it, and the model that has this material. */
  material: GameMaterial | null = null;
  depModel: GModel | null = null;
  /** What the player has painted on the garment. */
  private paint: PaintedMaterial | null = null;

  create(
    partType: PartType,
    viewId: ModelId,
    avatar: Wearer,
    partId: PartId,
    cacheGroup: CacheGroup = CACHE_GROUP.reusable,
  ) {
    const { mgrDIY } = registry;
    const isDiy = mgrDIY.isDiy(partId, avatar.bUseTempDiy);
    const shownId = (isDiy && mgrDIY.getPartModelId(partId, avatar.bUseTempDiy)) || viewId;
    this.partType = partType;
    this.partId = partId;
    this.avatar = avatar;
    this.viewId = shownId;
    this.viewDb = db.get_model_db(shownId);
    this.paint = mgrDIY.paintOf(partId, avatar.bUseTempDiy);
    this.paint?.addReference();
    if (!this.viewDb) return;
    if (this.viewDb.type === MODEL_ROW) this.createModel(this.viewDb, avatar.baseBody, cacheGroup, isDiy);
    else this.showPicture(this.viewDb, avatar);
  }

  private createModel(row: ModelRow, body: GModel, cacheGroup: CacheGroup, isDiy: boolean) {
    const model = _G.poolManager.get(GModel, row.id, cacheGroup);
    this.model = model;
    const type = db.get_part_type_db(this.partType);
    const attachNode = row.attachNode || type?.attachNode;
    if (attachNode) {
      body.addToChild(attachNode, model);
      if (this.partType >= FIRST_PAINTED_TYPE) model.initPaint();
      else model.initPart();
    } else {
      model.setParent(body.node);
      model.initPart(row.bBoneTransform || type?.bBoneTransform, body);
      model.initAnimator(false);
    }
    if (isDiy) model.callIfLoaded(() => this.showPainting(model));
  }

  /** Shows what the player has painted on the garment. */
  private showPainting({ sharedMaterials }: GModel) {
    const cloth = mainClothOf(sharedMaterials);
    if (this.paint) return this.paint.showOn(cloth);
    const texture = registry.mgrDIY.getPartTexture2d(this.partId, 1, this.avatar?.bUseTempDiy);
    if (!texture) return;
    showPaint(cloth, { paintLayer1Texture: texture, paintLayer2Texture: null, paintLayer1TilingOffset: UNTILED });
  }

  /** Puts a picture on the face, or on a model that the doll already wears. */
  private showPicture({ modelId = '', matIndex = 0, resPath }: ModelRow, avatar: Wearer) {
    const model = modelId === 'face' ? avatar.baseFace : avatar.getView(modelId)?.model;
    if (!model) return Logger.error('找不到依赖的模型', this.viewId, modelId);
    this.depModel = model;
    const { viewId } = this;
    const material = model.sharedMaterials[matIndex];
    if (!material) return;
    this.material = material;
    mgrRes.loadTexture2D(resPath, (texture) => {
      if (!texture || this.material !== material || this.viewId !== viewId) return;
      material.albedoTexture = texture;
      model.setMaterialData(viewId, [matIndex]);
    });
  }

  /** Takes the view off. A picture stays until another one replaces it. */
  clear() {
    if (this.model) this.putModelBack(this.model);
    this.clearMaterialMask();
    this.model = undefined;
    this.viewId = '';
    this.viewDb = undefined;
    this.avatar = null;
    this.material = null;
    this.depModel = null;
    this.paint?.removeReference();
    this.paint = null;
  }
  private putModelBack(model: GModel) {
    const isOwn = this.partId in registry.mgrDIY.diyPartMap || this.partType === PART_TYPE.heldInHand;
    _G.poolManager.put(model, isOwn);
  }
  /** Removes what was painted over the picture. */
  clearMaterialMask() {
    const { material } = this;
    if (material instanceof PaintMaterialTest) {
      material.newTexture = null;
      material.transition = 0;
    }
    material?.setToNormal();
  }
}
