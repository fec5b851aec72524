import { expect, test } from 'vitest';
import { GamePage } from '../../tools/GameBrowser';
import { useShippedPage } from './shippedPage';

const shipped = useShippedPage();

test('who comes back does not wait for the same files again', { timeout: 120_000 }, async () => {
  const asked: string[] = [];
  shipped.server.on('request', ({ url = '' }) => asked.push(url));
  const player = await shipped.browser.newContext({ viewport: { width: 288, height: 512 } });
  /** The files that one visit asks for. */
  const visit = async () => {
    asked.length = 0;
    const game = new GamePage(await player.newPage());
    await game.page.goto(shipped.address);
    await game.quiet();
    expect((await game.state()).panels).toEqual(['PanelSplash']);
    await game.close();
    return [...asked];
  };
  const first = await visit();
  const second = await visit();
  expect(first.length).toBeGreaterThan(30);
  expect(second.filter((url) => /^\/(res|assets)\//.test(url))).toEqual([]);
});
