import { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import type { ModelId } from '../../contracts/rows';
import { mgrRes } from '../../core/load/mgrRes';
import { ResLoader } from '../../core/load/ResLoader';
import { PART_TYPE } from '../../data/constants/PART_TYPE';
import { db } from '../../data/tables/db';
import { GModel } from '../../render/models/GModel';
import { collarbonePath, type FigureCue, SIDES } from './cues';
import type { PlayableDirector } from './PlayableDirector';
import type { TimelineNode } from './TimelineNode';

/** Gets the characters in the order of their cues. */
type FiguresCast = (avatars: readonly RoleAvatar[]) => void;

/**
 * Dresses the figures of a loaded film, one after the other, and puts them in place of their placeholders. They are
 * destroyed with the film. If the doll's body fails to load, `done` does not run and the film gives up.
 */
export function castFigures(film: TimelineNode, figures: readonly FigureCue[], done: FiguresCast) {
  if (figures.length === 0) return done([]);
  const loader = new ResLoader('castFigures');
  for (const { animal } of figures) loader.addModelId(animal);
  loader.setLoadingCallback(() => {
    if (!film.destroyed) castNext(film, figures, [], done);
  });
  loader.loadAll();
}

function castNext(film: TimelineNode, figures: readonly FigureCue[], cast: readonly RoleAvatar[], done: FiguresCast) {
  const [figure, ...others] = figures;
  const { director } = film;
  if (!figure) return done(cast);
  if (figure.animal) {
    putAnimal(director, figure.path, figure.animal);
    return castNext(film, others, cast, done);
  }
  const outfit = db.get_role_contract_db(figure.role)?.defaultParts;
  const onDressed = (avatar: RoleAvatar) => {
    if (director.destroyed) return avatar.destroy(true);
    director.once('DESTROYING', avatar, () => avatar.destroy(true));
    putInPlace(director, avatar, figure);
    castNext(film, others, [...cast, avatar], done);
  };
  new RoleAvatar(outfit, onDressed, figure.isHuman).once('LOST', film, film.giveUp);
}

/** If an animal fails to load, the film plays without it. */
function putAnimal(director: PlayableDirector, path: string, modelId: ModelId) {
  const animal = new GModel(modelId);
  mgrRes.markOrnament(animal.resourceName);
  animal.create();
  animal.initPart();
  animal.callIfLoaded(() => {
    if (!director.destroyed) director.replaceNode(path, animal.node, true);
  });
  director.once('DESTROYING', animal, () => animal.dispose());
}

function putInPlace(
  director: PlayableDirector,
  avatar: RoleAvatar,
  { path, role, face, height, handEffect }: FigureCue,
) {
  // A film has its own staff.
  if (role === undefined) avatar.removePartType(PART_TYPE.heldInHand);
  if (face) avatar.baseFace.setName(face);
  for (const side of handEffect ? SIDES : []) {
    const effect = director.findChildPath(`${path}/${collarbonePath(side)}/${handEffect}`);
    if (effect) avatar.baseBody.findChild(`Bip001 ${side} Hand`)?.addChild(effect);
  }
  const { node } = avatar.baseBody;
  director.replaceNode(path, node, true);
  if (height !== undefined) node.transform.localPositionY = height;
}
