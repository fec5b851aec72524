import { Logger } from '../../../core/Logger';
import { registry } from '../../../core/registry';
import { Timer } from '../../../core/Timer';
import { mgrAlert } from '../../../hub/mgrAlert';
import { NetworkWS } from './NetworkWS';
import type { SeasionWS } from './SeasionWS';

/** The address of `tools/saveServer.ts`. */
const SERVER = { host: '127.0.0.1', port: 8082 };
/** Seconds until the developer is told that the connection is open. */
const NOTICE_DELAY = 1;

/**
 * A file of the game, by its path in the game. `data` is Base64 with `bBase64`, plain text with `bText`, otherwise
 * JSON.
 */
export interface FileToKeep {
  filePath: string;
  data: unknown;
  bBase64?: boolean;
  bText?: boolean;
}
/** What the save server can be asked to do. */
export type SaveRequest =
  | { route: 'keepInFile'; data: FileToKeep }
  /** Sent after the events of a house were written. */
  | { route: 'updateAllRoleHouseNames'; data: object };

type Handler = (data: unknown) => void;

/** The connection to the save server on the developer's machine. The editors pass it what they want to save. */
export class GameRemoteRouter {
  /** The connection while it is open. What cannot be sent now is sent with the next save. */
  static instance: Pick<GameRemoteRouter, 'sendMsgToServer'> | null = null;
  /** A connection is open or being opened. */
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
      Timer.callLater(NOTICE_DELAY, () => mgrAlert.alertText('链接存档服务器成功!可以存档！'));
    });
    seasion.on('error', this, () => Logger.log('链接存档服务器失败!'));
    // This event also follows an error.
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
    /** Only exists in pages for developers. */
    GameRemoteRouter?: Pick<typeof GameRemoteRouter, 'create' | 'instance'>;
  }
}
