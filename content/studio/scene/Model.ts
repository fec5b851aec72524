import { MeshRenderer, SkinnedMeshRenderer, type Sprite3D } from '../../../src/platform';
import { BoneBinder } from '../../../src/render/bones/BoneBinder';
import { CartoonMaterial } from '../../../src/render/materials/CartoonMaterial';
import { mgrMaterial } from '../../../src/render/materials/mgrMaterial';
import { slotOf } from '../../models/face/layers';
import { FIGURE_MODELS, figureFile } from '../../models/figures/figure';
import { partPlaces } from '../../models/wardrobe/places';
import type { ModelView, PictureView, Wear } from '../../models/wardrobe/wear';
import { BARE_SKIN, wornWith } from '../her';
import { find, load, loadModel } from './files';

/** Parts of this type and above can be painted on. */
const PAINTED = 18;

/** The figure in the studio: the doll in her parts, or a figure whose clothes belong to it. */
export class Model {
  /** The models that the doll wears, by the views of her parts. */
  private readonly worn = new Map<string, Sprite3D>();
  /** The binders between the garments and the doll's bones, also by the views. */
  private readonly binders = new Map<string, BoneBinder>();

  private constructor(
    readonly body: Sprite3D,
    readonly face: Sprite3D,
  ) {}

  static async figure(name: string, stand: Sprite3D): Promise<Model> {
    const [body, face, hair] = await Promise.all(
      FIGURE_MODELS.map(async (part) => {
        const model = await loadModel(figureFile(name, part));
        mgrMaterial.setCartonShader(model, `${part}_${name}`);
        return model;
      }),
    );
    stand.addChild(body!);
    for (const part of [face!, hair!]) find(body!, 'toufa_guadian')!.addChild(part);
    return new Model(body!, face!);
  }

  static async doll(parts: readonly string[], bodyPicture: string | undefined, stand: Sprite3D): Promise<Model> {
    const body = stand.addChild(await loadModel('res/model/doll/body.lh'));
    mgrMaterial.setCartonShader(body, 'body');
    await paint(body, 0, BARE_SKIN);
    const face = await loadModel('res/model/doll/face.lh');
    prepareFace(face);
    find(body, 'Guadian_toufa')!.addChild(face);
    const doll = new Model(body, face);
    for (const wear of wornWith(parts)) await doll.putOn(wear);
    if (bodyPicture) await paint(body, 0, bodyPicture);
    return doll;
  }
  private async putOn({ views, type, more }: Wear) {
    for (const view of views) {
      if ('file' in view) await this.addModel(view, type);
      else await this.addPicture(view);
    }
    const [skin] = more.bodyTextures ?? [];
    if (skin) await paint(this.body, 0, skin);
  }
  private async addModel({ id, file, attachNode }: ModelView, type: number) {
    const node = await loadModel(file);
    this.worn.set(id, node);
    if (type < PAINTED) mgrMaterial.setCartonShader(node, id);
    else mgrMaterial.setDrawShader(node);
    const holder = attachNode ?? partPlaces[type]?.attachNode;
    if (holder) {
      find(this.body, holder)!.addChild(node);
      return;
    }
    this.body.addChild(node);
    const binder = new BoneBinder();
    this.binders.set(id, binder);
    const renderers = node.children.flatMap((child) => child.getComponent(SkinnedMeshRenderer) ?? []);
    binder.rebindBone(this.body.getChildByName('Bip001')!, node.getChildByName('Bip001')!, renderers);
  }
  private addPicture({ on, slot, picture }: PictureView) {
    return paint(on === 'face' ? this.face : this.worn.get(on)!, slot, picture);
  }

  /** Shows only the models of these views, or all if the list is empty. */
  show(ids: readonly string[]) {
    const isAll = ids.length === 0;
    for (const child of this.body.children) {
      if (child.getComponent(SkinnedMeshRenderer)) child.active = isAll || ids.includes('body');
    }
    this.face.active = isAll || ids.includes('face');
    for (const [id, node] of this.worn) {
      node.active = isAll || ids.includes(id);
      // Alone, a thing would look small within its glow.
      const light = find(node, 'light');
      if (light) light.active = isAll;
    }
  }
  /** Lets the skirt hang and avoid the legs, as in the game. */
  swing() {
    for (const [id, binder] of this.binders) if (!binder.hasDyBone()) binder.useDyBone(this.body, id);
  }
}

async function paint(model: Sprite3D, slot: number, picture: string) {
  materialOf(model, slot).albedoTexture = await load(picture, 'texture2D');
}
function materialOf(model: Sprite3D, slot: number): CartoonMaterial {
  const kinds = [SkinnedMeshRenderer, MeshRenderer];
  const renderer = model.children.flatMap((child) => kinds.map((kind) => child.getComponent(kind))).find(Boolean);
  return renderer?.sharedMaterials[slot] as CartoonMaterial;
}

/** Gives the layers of the face the materials that the game paints on. */
function prepareFace(face: Sprite3D) {
  const { renderer } = face.getChildByName('ty_lian00') as unknown as { renderer: SkinnedMeshRenderer };
  renderer.sharedMaterials = renderer.sharedMaterials.map((source, slot) => {
    if (slot !== slotOf('pattern') && slot !== slotOf('skin')) return mgrMaterial.createPaintShader(source);
    const material = mgrMaterial.createCartoonShader(mgrMaterial.getMaterial('face', 'ty_lian00', slot), source!);
    if (slot === slotOf('pattern')) {
      Object.assign(material, { isFacePart: true, renderMode: CartoonMaterial.RENDERMODE_TRANSPARENT });
    }
    return material;
  });
}
