/** The hall of the rankings, and its podium. */
import { beyond, box, called, group, image, label, panel, sprite } from '../../kit';

/** The picture behind all rankings. It hangs from the top edge, like the podium. */
export const hall = image('res/ui/bg/rank_bg.jpg', { centerX: 0, top: -beyond });

const STEP_WIDTH = 172;
/** Where the podium is, and how far its steps overlap the frame of the board. */
export const GROUND = 424;
const HEAD = 112;
const CROWN = 160;

interface PodiumOptions {
  /** The number has its own line, with this symbol in front of it. */
  readonly sign?: string;
  /** The nodes of a champion's head and name, if they are fields of the panel. */
  readonly nodes?: (place: number) => { readonly head: string; readonly name: string };
}

/** A champion on her step. The name is on a plate at her feet, above the number if that has a symbol. */
function champion(place: 1 | 2 | 3, x: number, stepHeight: number, { sign, nodes }: PodiumOptions) {
  const { head, name } = nodes?.(place) ?? { head: 'head', name: 'name' };
  const top = GROUND - stepHeight - HEAD - 22;
  const centre = STEP_WIDTH / 2;
  const count = sign
    ? [
        image(sign, { x: centre - 36, y: HEAD + 72, width: 26, height: 26 }),
        called(
          'desc',
          label('', 'count', 50, { x: centre - 6, y: HEAD + 72, height: 26, fontSize: 20, align: 'left' }),
        ),
      ]
    : [];
  return box({ name: `rank${place}`, x: x - centre, y: top, width: STEP_WIDTH, height: GROUND - top }, [
    image(`res/ui/rank/podium_${place}.png`, { y: HEAD + 22 }),
    called(head, sprite(HEAD, HEAD, { x: centre - HEAD / 2, y: 24 })),
    image(`res/ui/rank/crown_${place}.png`, { x: centre - CROWN / 2, y: -6 }),
    panel('pill', { x: 16, y: HEAD + (sign ? 42 : 48), width: STEP_WIDTH - 32, height: sign ? 60 : 36 }),
    called(name, label('', 'count', STEP_WIDTH - 48, { x: 24, y: HEAD + (sign ? 44 : 50), height: 30 })),
    ...count,
  ]);
}

/** The nodes "rank1" to "rank3", each with a head and a name, and with a number if a symbol for it is given. */
export const podium = (options: PodiumOptions = {}) =>
  group({ centerX: 0, top: 0 }, [
    champion(2, -180, 172, options),
    champion(3, 180, 152, options),
    champion(1, 0, 206, options),
  ]);
