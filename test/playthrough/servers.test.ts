/** A publisher's servers for online parameters, gift codes and statistics, as `docs/servers.md` describes them. */
import { createServer } from 'node:http';
import { text } from 'node:stream/consumers';
import { expect, onTestFinished, test, vi } from 'vitest';
import type { TextInput } from '../../src/platform';
import { listen } from '../../tools/port';
import type { Game } from './Game';
import { clearRewards, enterHub, tapInSettingBox, tapTwice, watchPurse, watchTips } from './services';

const GIFT = { code: 0, message: [{ goodsid: 1001, count: 500 }] };
const USED = { code: -1, message: '这个兑换码已经用过了' };
const REDEEMED = '兑换码兑换成功！';
/** The number of the event that a gift code was entered. */
const CODE_ENTERED = '107';

interface Row {
  readonly updata: readonly string[];
}

class Publisher {
  fault: 'refuse' | 'talk nonsense' | 'lose their answers' | null = null;
  readonly rows: Row[] = [];
  /** The player and the `requestId` for which each code was used. */
  private readonly used = new Map<string | null, string>();

  private answer(path: string, fields: URLSearchParams, body: string): object | null {
    switch (path) {
      case '/parameters':
        return { i_sdk_megadata_mode: 1 };
      case '/codes': {
        const code = fields.get('cdkStr');
        const wish = `${fields.get('userId')} ${fields.get('requestId')}`;
        if (!this.used.has(code)) this.used.set(code, wish);
        return this.used.get(code) === wish ? GIFT : USED;
      }
      default:
        this.rows.push(...JSON.parse(body.replace('updata=', '')));
        return null;
    }
  }

  /** Starts the servers. All games of this test use them. */
  async open() {
    const server = createServer(async (request, response) => {
      const { pathname, searchParams } = new URL(request.url!, 'http://server');
      const body = await text(request);
      if (this.fault === 'refuse') return response.writeHead(503).end();
      if (this.fault === 'talk nonsense') return response.end('<html>');
      const answer = this.answer(pathname, searchParams, body);
      if (this.fault) response.destroy();
      else response.writeHead(answer ? 200 : 204).end(answer && JSON.stringify(answer));
    });
    const address = await listen(server);
    const settings = {
      s_sdk_cop_addr: `${address}/parameters`,
      s_sdk_cdk_url: `${address}/codes`,
      s_sdk_megadata_url: `${address}/statistics`,
      t_sdk_cop_default_cop: { some_function: '0;1' },
    };
    vi.stubEnv('VITE_SDK_SETTINGS', JSON.stringify(settings));
    onTestFinished(() => {
      vi.unstubAllEnvs();
      server.close();
      server.closeAllConnections();
    });
  }
}

/** Lets the game talk with its servers for some seconds. */
async function wait(game: Game, seconds: number) {
  for (let second = 0; second < seconds; second++) {
    game.run(1);
    await game.serverAnswers();
  }
}
/** Enters a gift code in the settings. */
function enterCode(game: Game, code: string) {
  if (!game.panels.includes('PanelSetting')) tapInSettingBox(game, 'buttonSetting');
  game.waitFor('PanelSetting');
  (game.find('PanelSetting/cc_input') as TextInput).text = code;
  tapTwice(game, 'PanelSetting/cc_buttonCdkey');
}
/** Enters a gift code, and returns what the player is told. */
async function redeem(game: Game, code: string) {
  const tips = watchTips(game);
  enterCode(game, code);
  await wait(game, 1);
  clearRewards(game);
  return tips;
}

test.each(['refuse', 'talk nonsense', 'lose their answers'] as const)(
  'the game goes on while servers %s, and later everything arrives once',
  async (fault) => {
    const publisher = new Publisher();
    await publisher.open();
    publisher.fault = fault;
    let game = await enterHub();
    const gained = watchPurse(game);
    expect(await redeem(game, 'FAIRY')).not.toContain(REDEEMED);
    expect(gained().coins).toBe(0);

    publisher.fault = null;
    game = await enterHub(game, 60);
    await wait(game, 35);
    expect(await redeem(game, 'FAIRY')).toEqual([REDEEMED]);
    expect(await redeem(game, 'FAIRY')).toEqual([USED.message]);
    expect(gained(game).coins).toBe(500);
    await wait(game, 10);
    const codes = publisher.rows.filter(({ updata }) => updata[3] === CODE_ENTERED);
    expect(codes.map(({ updata }) => updata[4])).toEqual(['1', '-1']);
  },
);

test('a gift code that is answered while the player is elsewhere is not lost if the page then closes', async () => {
  await new Publisher().open();
  let game = await enterHub();
  const gained = watchPurse(game);
  enterCode(game, 'FAIRY');
  game.inside.testing.setPageHidden(true);
  await game.serverAnswers();

  game = await enterHub(game, 60);
  expect(await redeem(game, 'FAIRY')).toEqual([REDEEMED]);
  expect(gained(game).coins).toBe(500);
});
