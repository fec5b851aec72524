import { DataTexture, FloatType, RGBAFormat } from 'three';

/** A matrix has this many texels, and a row of the texture this many matrices. */
export const TEXELS_IN_MATRIX = 4;
export const MATRICES_IN_ROW = 64;
const NUMBERS = 16;
const FIRST_ROWS = 8;

/** Where the matrices of one mesh lie in the sheet. */
export interface BonePlace {
  readonly first: number;
  readonly count: number;
}

/** The matrices of all active bones, in one texture: each changed texture costs several calls per frame. */
class BoneSheet {
  matrices = new Float32Array(FIRST_ROWS * MATRICES_IN_ROW * NUMBERS);
  texture = this.createTexture();
  /** In the order of their positions in the sheet. */
  private readonly places: BonePlace[] = [];

  private createTexture() {
    const rows = this.matrices.length / NUMBERS / MATRICES_IN_ROW;
    return new DataTexture(this.matrices, MATRICES_IN_ROW * TEXELS_IN_MATRIX, rows, RGBAFormat, FloatType);
  }

  /** Finds the first gap that is large enough. */
  take(count: number): BonePlace {
    const { places } = this;
    const endOf = (index: number) => (index < 0 ? 0 : places[index]!.first + places[index]!.count);
    let index = 0;
    while (index < places.length && places[index]!.first - endOf(index - 1) < count) index += 1;
    const place = { first: endOf(index - 1), count };
    places.splice(index, 0, place);
    while ((place.first + count) * NUMBERS > this.matrices.length) this.grow();
    return place;
  }
  free(place: BonePlace) {
    this.places.splice(this.places.indexOf(place), 1);
  }
  private grow() {
    const { matrices, texture } = this;
    this.matrices = new Float32Array(matrices.length * 2);
    this.matrices.set(matrices);
    this.texture = this.createTexture();
    this.texture.needsUpdate = true;
    texture.dispose();
  }
}
export const boneSheet = new BoneSheet();
