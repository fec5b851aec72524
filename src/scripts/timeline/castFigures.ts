import { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import type { Done } from '../../contracts/shared';
import { db } from '../../data/tables/db';
import { collarbonePath, type FigureCue, SIDES } from './cues';
import type { PlayableDirector } from './PlayableDirector';

/** The part type of what she holds. A film brings its own staff. */
const HELD = 15;

/**
 * Dresses the figures of a loaded film, one after the other, and puts them in the places of their placeholders. They are
 * destroyed when the film stops.
 */
export function castFigures(director: PlayableDirector, figures: readonly FigureCue[], done: Done) {
  const [figure, ...others] = figures;
  if (!figure) return done();
  const outfit = figure.role === undefined ? null : db.get_role_contract_db(figure.role)?.defaultParts;
  new RoleAvatar(outfit, (avatar) => {
    if (director.destroyed) return avatar.destroy(true);
    director.once('STOPPED', avatar, () => avatar.destroy(true));
    putInPlace(director, avatar, figure);
    castFigures(director, others, done);
  });
}

function putInPlace(director: PlayableDirector, avatar: RoleAvatar, { path, role, face, handEffect }: FigureCue) {
  if (role === undefined) avatar.removePartType(HELD);
  if (face) avatar.baseFace.setName(face);
  for (const side of handEffect ? SIDES : []) {
    const effect = director.findChildPath(`${path}/${collarbonePath(side)}/${handEffect}`);
    if (effect) avatar.baseBody.findChild(`Bip001 ${side} Hand`)?.addChild(effect);
  }
  director.replaceNode(path, avatar.baseBody.node, true);
}
