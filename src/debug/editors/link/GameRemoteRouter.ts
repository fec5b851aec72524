import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { registry } from '../../../core/registry';
import { Timer } from '../../../core/Timer';
import { NetworkWS } from './NetworkWS';
import type { SeasionWS } from './SeasionWS';

/** Where `tools/saveServer.ts` listens. */
const SERVER = { host: '127.0.0.1', port: 8082 };
/** Seconds until the developer is told that the link stands. */
const NOTICE_DELAY = 1;

/** A file of the game, by its path there. `data` is Base64 with `bBase64`, plain text with `bText`, else JSON. */
export interface FileToKeep {
  filePath: string;
  data: unknown;
  bBase64?: boolean;
  bText?: boolean;
}
/** What the save server is asked to do. */
export type SaveRequest =
  | { route: 'keepInFile'; data: FileToKeep }
  /** Goes after a house's events were written. */
  | { route: 'updateAllRoleHouseNames'; data: object };

type Handler = (data: unknown) => void;

/** The link to the save server on the developer's machine. The editors hand it what they want saved. */
export class GameRemoteRouter {
  /** The link while it stands. What cannot be sent now is sent by the next save. */
  static instance: Pick<GameRemoteRouter, 'sendMsgToServer'> | null = null;
  /** A connection is open, or being made. */
  private static _bCreate = false;

  private readonly handlers = new Map<string, Handler>();

  private constructor(private readonly seasion: SeasionWS) {
    seasion.on('data', this, this.dispatch);
  }

  static create() {
    if (this._bCreate) return;
    const seasion = NetworkWS.newSeasion(SERVER.host, SERVER.port);
    if (!seasion) return;
    this._bCreate = true;
    seasion.on('open', this, () => {
      this.instance = new GameRemoteRouter(seasion);
      Timer.callLater(NOTICE_DELAY, () => _G.sendMsg('UI_SHOW_TIP', '链接存档服务器成功!可以存档！'));
    });
    seasion.on('error', this, () => Logger.log('链接存档服务器失败!'));
    // It also comes after an error.
    seasion.on('close', this, () => {
      this._bCreate = false;
      this.instance = null;
    });
  }

  sendMsgToServer(message: SaveRequest) {
    this.seasion.write(message);
  }
  /** @public For an editor outside the page. */
  registerRouter(route: string, handler: Handler) {
    this.handlers.set(route, handler);
  }
  private dispatch(message: unknown) {
    const { route, data } = message as { route?: string; data?: unknown };
    if (route) this.handlers.get(route)?.(data);
  }
}

registry.GameRemoteRouter = GameRemoteRouter;
declare module '../../../core/registry' {
  interface Registry {
    /** Only developers' pages have it. */
    GameRemoteRouter?: Pick<typeof GameRemoteRouter, 'create' | 'instance'>;
  }
}
