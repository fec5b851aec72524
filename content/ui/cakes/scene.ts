/** What the screens of the cake game share. */
import {
  backButton,
  beyond,
  box,
  button,
  countDown,
  digits,
  type Extra,
  group,
  image,
  label,
  middle,
  panel,
  paper,
  pressable,
  progress,
  rays,
  ribbon,
  root,
  type ViewNode,
} from '../../kit';

/** The sky is longer than the screen, because it rises when the whole tower is shown. */
export const sky = (name: 'day' | 'night'): ViewNode =>
  image(`res/ui/cakes/${name}.jpg`, { name: 'gameBg', centerX: 0, y: -beyond });

/**
 * The land from which the towers grow. It continues below the panel, because the tallest screens show 50 pixels there.
 * The cupcakes hide behind the things at its bottom.
 */
export const land = (name: 'day' | 'night'): ViewNode => image(`res/ui/cakes/${name}.jpg`, { centerX: 0, bottom: -84 });

/** How much energy the staff has. */
export const energyBar = (width: number, extra: Extra): ViewNode =>
  progress(width, 'pink', { name: 'barMask', countName: 'labelPercent', height: 38, ...extra });

/** A run: the tower in the middle, the score above it, and a large button that only says what to do. */
export const stage = (name: 'day' | 'night', above: readonly ViewNode[], below: readonly ViewNode[] = []): ViewNode =>
  root([
    sky(name),
    // After a fall the whole tower stands in the middle of the screen. Until then, its foot is below.
    group({ centerX: 0, centerY: 0 }, [group({ name: 'gameRoot', y: 236 })]),
    group({ centerX: 0, top: 0 }, above),
    countDown(-150),
    group({ centerX: 0, bottom: 0 }, [
      button('跳！', { name: 'buttonJump', size: 'large', width: 250, y: -86 }),
      ...below,
    ]),
    backButton({ name: 'buttonBack' }),
  ]);

/** A picture with its name below it, which leads to another page of the game. */
export const way = (
  name: string,
  words: string,
  picture: string,
  { size, ...place }: { size: number; x: number; y: number },
): ViewNode =>
  pressable(
    box({ name, width: size + 8, height: size + 32, ...place }, [
      image(picture, { width: size, height: size, x: 4 }),
      label(words, 'caption', 1.25 * size, { x: 4 - size / 8, y: size }),
    ]),
  );

/** The staff that the energy wins. */
export const STAFF = 'res/icon/part/26002.png';

/** The places of two buttons in a `talk`, and of one. */
export const LEFT = { x: 136, y: 476 };
export const RIGHT = { x: 364, y: 476 };
export const CENTER = { x: 250, y: 476 };

/** Lets a dancer who has fallen go on, for an ad. */
export const revive = button('复活', { name: 'buttonAdv', sign: 'video', signName: 'spriteAdv', width: 214, ...RIGHT });

/** The column beside the dancer of a `talk`. */
export const TALK = { x: 236, width: 236 };
/** A dialog with a dancer on a cake on the left, who looks at the things beside her. */
export const talk = (
  title: string,
  pieces: readonly ViewNode[],
  { hasClose = true, dancer = 'animNode' } = {},
): ViewNode =>
  paper({ width: 500, height: 560, close: hasClose ? 'buttonClose' : undefined }, [
    panel('card_sky', { width: 200, height: 362, x: 24, y: 64 }, [
      rays({ x: 100, y: 170, scale: 0.5, alpha: 0.8 }),
      image('res/ui/cakes/cake.png', { width: 172, height: 77, x: 14, y: 280 }),
    ]),
    ribbon(title, { width: 320, y: -30 }),
    group({ name: dancer, x: 124, y: 362, scale: 1.08 }),
    ...pieces,
  ]);

/** A number on a small card, with its picture. */
export const target = (y: number): ViewNode =>
  panel('card_gold', { name: 'layout', width: TALK.width, height: 132, x: TALK.x, y }, [
    label('目标', 'name', TALK.width, { y: 12, height: 32, fontSize: 22 }),
    image('res/ui/cakes/level7.png', { width: 70, height: 70, x: 66, y: 86, ...middle }),
    digits('', 'math', 110, { name: 'targetScore', x: 104, y: 48, fontSize: 50 }),
  ]);
