import type { UIButton } from '../../ui/components/UIButton';
import { mgrAdv } from './mgrAdv';

interface Choice {
  /** Whether an ad is currently offered. */
  readonly isOffered?: boolean;
  /** Half the distance between the two buttons. */
  readonly aside?: number;
}

/**
 * Strict channels require a button to refuse an ad beside the one that plays it. Elsewhere the play button is alone in
 * the middle. Returns whether both are there.
 */
export function placeRefusal(
  refuse: UIButton,
  play: UIButton,
  { isOffered = true, aside = 105 }: Choice = {},
): boolean {
  const isStrict = isOffered && mgrAdv.isStrict;
  refuse.node.visible = isStrict;
  refuse.node.x = -aside;
  play.node.x = isStrict ? aside : 0;
  return isStrict;
}
