/** The template of one game in a list. Code copies only nodes with a name, and only pictures and texts. */
import { catalogue } from '../../art/catalogue';
import { box, called, hidden, icon, kit, label, make, middle, type ViewNode } from '../../kit';

/** A picture of the kit without the box that `image` puts around its shadow. It is centred on x, y. */
function plain(name: string, skin: string, x: number, y: number, width: number, height: number): ViewNode {
  const { grid, bleed = 0 } = catalogue.get(skin) ?? {};
  const size = { width: width + 2 * bleed, height: height + 2 * bleed };
  return called(name, make('Image', { skin, sizeGrid: grid?.join(), x, y, ...size, ...middle }));
}

export const GAME_CELL = { width: 210, height: 226 };

export function gameItem(buttonWords: string, { hasReward = false } = {}): ViewNode {
  const x = GAME_CELL.width / 2;
  const button = { width: 150, height: 64 };
  const play = make('Image', { x, y: 182, ...button, ...middle }, [
    plain('face', kit('btn_pink_small'), button.width / 2, button.height / 2, button.width, 52),
    called('words', label(buttonWords, 'buttonSmall', button.width, { y: 6, height: 44, fontSize: 24 })),
  ]);
  const badge = box({ x: 108, width: 104, height: 40 }, [
    plain('pill', kit('pill'), 52, 20, 100, 38),
    plain('diamond', icon('diamond'), 20, 19, 44, 44),
    called('awardCount', label('', 'count', 62, { x: 38, y: 4, height: 30 })),
  ]);
  return hidden(
    box({ name: 'item', ...GAME_CELL }, [
      plain('card', kit('card_pink'), x, 115, 190, 206),
      called('icon', make('Image', { x, y: 86, width: 144, height: 144, ...middle })),
      called('play', play),
      hasReward && called('countBg', badge),
    ]),
  );
}
