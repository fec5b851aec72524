import { Mathf } from '../../core/tools/Mathf';
import { Image, type Label, type Sprite } from '../../platform';
import { playBreathe, removeBreathe } from '../../ui/effects/loops';

type Choice = readonly [button: Sprite, words: Label];

const pictureOf = (node: Sprite): Image | undefined =>
  node instanceof Image && node.skin ? node : node.children.map(pictureOf).find((found) => found);

/** Two buttons swap their places, or else their looks. Then one of them pulses. All this is random. */
export function swapAndPulse([one, words]: Choice, [other, otherWords]: Choice) {
  if (Mathf.trueOrFalse()) {
    [one.x, other.x] = [other.x, one.x];
  } else {
    const picture = pictureOf(one);
    const otherPicture = pictureOf(other);
    if (picture && otherPicture) [picture.skin, otherPicture.skin] = [otherPicture.skin, picture.skin];
    [words.strokeColor, otherWords.strokeColor] = [otherWords.strokeColor, words.strokeColor];
  }
  for (const button of [one, other]) removeBreathe(button);
  playBreathe(Mathf.trueOrFalse() ? one : other);
}
