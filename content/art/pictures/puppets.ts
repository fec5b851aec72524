/**
 * The head icons of the 2D figures that have one: "res/icon_head/ID.png", in the same frames as those of the clients.
 */
import { allSkeletons, isPuppet } from '../../skeletons/all';
import type { Picture } from '../picture';
import { drawnPortrait, groundAt } from './clients';

function headIcon(id: string, head: () => string): Picture {
  // The ground depends on the id, so that a new figure changes no other icon.
  const sum = [...id].reduce((total, sign) => total + sign.charCodeAt(0), 0);
  return drawnPortrait(`res/icon_head/${id}.png`, groundAt(sum), head);
}

export default (await allSkeletons()).flatMap(({ id, source }) =>
  isPuppet(source) && source.head ? [headIcon(id, source.head)] : [],
);
