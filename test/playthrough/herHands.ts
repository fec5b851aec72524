/** Wherever a doll stands on a screen, the player sees what she holds, and her fingers are closed around it. */
import type { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import type { Game } from './Game';
import { dollsIn } from './herClothes';
import { findOpen } from './onScreen';

/** Seconds in which she has come to rest, and metres by which a resting hand may move in half a second. */
const RESTS = 3;
const BREATH = 0.01;
/** She skates, poses for a card, or shows only her face. */
const BUSY = /^(huabing|card_pose|hufu)-/;

const placeOf = (doll: RoleAvatar) => doll.baseBody.findChild('Bip001 R Hand')!.transform.position;

/** The clips in which a doll on this screen stands with an empty hand, or with an open one under what she holds. */
export function clumsyHands(game: Game, panel: string): string[] {
  const view = findOpen(game, panel);
  const { db } = game.registry;
  const isHolding = (doll: RoleAvatar) => db.get_item_db(doll.getShouChi()?.partId)?.idleAnim;
  const holding = view ? dollsIn(view.resNode).filter(isHolding) : [];
  if (holding.length === 0) return [];
  game.run(RESTS);
  const before = holding.map((doll) => doll.isInit && placeOf(doll));
  game.run(0.5);
  return holding.flatMap((doll, index) => {
    const place = before[index];
    if (!doll.isInit || !place) return [];
    const { x, y, z } = placeOf(doll);
    const isResting = Math.hypot(x - place.x, y - place.y, z - place.z) < BREATH;
    const isClosed = doll.baseBody.findChild('Bip001 R Finger1')!.transform.localRotationEulerZ > 80;
    const isSeen = doll.getShouChi()!.views[0]!.model?.enable;
    const clip = doll.baseBody.playing;
    return (isSeen ? isClosed : !isResting || BUSY.test(clip)) ? [] : clip;
  });
}
