import { mgrRes } from '../../../core/load/mgrRes';
import { getChild } from '../../../core/tools/nodes';
import { DbExt } from '../../../data/tables/DbExt';
import { db } from '../../../data/tables/db';
import { type MeshSprite3D, type Sprite3D, UnlitMaterial, type Vector3 } from '../../../platform';
import type { Picture } from '../../../tables/types';
import { TrackThing } from '../track/TrackThing';
import type { Answer, Question } from './questions';

const SIDES = ['part1', 'part2'] as const;

/** A gate with two garments. The doll puts on the one that she walks through. */
export class SummerGate extends TrackThing {
  private answers: Question['answers'] | null = null;
  private readonly materials: UnlitMaterial[] = [];

  /** Shows the question and its answers. */
  ask({ titleUrl, answers }: Question) {
    this.answers = answers;
    this.show('title', titleUrl);
    for (const [index, { partId }] of answers.entries()) {
      const side = SIDES[index]!;
      const part = db.get_item_db(partId);
      if (!part) continue;
      this.show(side, part.icon);
      this.show(`${side}/style1`, iconOf(DbExt.getTag1(part)));
      this.show(`${side}/style2`, iconOf(DbExt.getTag2(part)));
    }
  }
  /** Puts a picture on a mesh, instead of its own material. */
  private show(path: string, url: Picture | undefined) {
    const mesh = getChild(this.node, path) as MeshSprite3D | null;
    if (!mesh || !url) return;
    const material = new UnlitMaterial();
    material.renderMode = UnlitMaterial.RENDERMODE_TRANSPARENT;
    const before = mesh.renderer.sharedMaterial;
    if (before) material.tilingOffset = before.tilingOffset.clone();
    mgrRes.loadTexture2D(url, (texture) => {
      if (!material.destroyed) material.albedoTexture = texture;
    });
    mesh.renderer.sharedMaterial = material;
    this.materials.push(material);
  }

  /** The garment that is closer to the doll. In the middle, this is the left one. */
  answerAt(place: Vector3): Answer | undefined {
    const [left = 0, right = 0] = SIDES.map((side) => this.distanceTo(side, place));
    return this.answers?.[left <= right ? 0 : 1];
  }
  private distanceTo(side: string, place: Vector3) {
    const node: Sprite3D = getChild(this.node, side) ?? this.node;
    return node.transform.position.sub(place).mag();
  }

  dispose() {
    for (const material of this.materials) material.destroy();
  }
}

const iconOf = (tag: number | undefined) => (tag ? db.get_tag_type_db(tag - 1)?.icon : undefined);
