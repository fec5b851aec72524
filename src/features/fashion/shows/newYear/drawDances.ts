import { Mathf } from '../../../../core/tools/Mathf';
import { randomGotArrayDatas, randomOne } from '../../../../core/tools/picks';
import type { FashionShow3AnimRow } from '../../../../tables/fashion-show';

const OFFERED = 3;

/** Draws three dances to choose from. If the player has danced a new one before, one of those is always among them. */
export function drawDances<Dance extends Pick<FashionShow3AnimRow, 'bNew'>>(
  dances: readonly Dance[],
  isKnown: (dance: Dance) => boolean,
): Dance[] {
  const isFavourite = (dance: Dance) => !!dance.bNew && isKnown(dance);
  const favourite = randomOne(dances.filter(isFavourite));
  const others = dances.filter((dance) => !isFavourite(dance));
  if (!favourite) return randomGotArrayDatas(others, OFFERED);
  const offer = [...randomGotArrayDatas(others, OFFERED - 1), favourite];
  Mathf.shuffle(offer);
  return offer;
}
