/** The photograph that is made of three pieces: the clothes, the hair and the jewellery. */
import { Sprite } from '../../../../platform';
import type { Point } from '../../../../tables/types';
import { type FieldsOf, numbered } from '../../../../ui/base/withNodes';

/** The paper of the photograph. When it is marked, whatever sticks out over its edge is cut off. */
const PAPER = { width: 492, height: 620 };

export const PHOTO_NODES = {
  cc_nodePhotos: 'Sprite',
  ...numbered('cc_spritePhoto', [1, 2, 3], 'Image'),
} as const;

type Photo = FieldsOf<typeof PHOTO_NODES>;
interface Pictures {
  readonly pictureUrl1: string;
  readonly pictureUrl2: string;
  readonly pictureUrl3: string;
}

export const piecesOf = ({ spritePhoto1, spritePhoto2, spritePhoto3 }: Photo) => [
  spritePhoto1,
  spritePhoto2,
  spritePhoto3,
];
export const picturesOf = ({ pictureUrl1, pictureUrl2, pictureUrl3 }: Pictures) => [
  pictureUrl1,
  pictureUrl2,
  pictureUrl3,
];

/** Shows the photograph as it was handed in. `placeOf` returns the place of each piece, from 0 to 2. */
export function showPhoto(photo: Photo, pictures: Pictures, placeOf: (piece: number) => Point) {
  for (const [index, piece] of piecesOf(photo).entries()) {
    piece.loadImage(picturesOf(pictures)[index]);
    piece.pos(...placeOf(index));
  }
  const paper = new Sprite();
  paper.graphics.drawRect(-PAPER.width / 2, -PAPER.height / 2, PAPER.width, PAPER.height, '#ffffff');
  photo.nodePhotos.mask = photo.nodePhotos.addChild(paper);
}
