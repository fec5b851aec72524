/** What the game calls of the developers' tools. */
import type { Button, KeyInput, TextInput } from '../../platform';
import type { PanelBase } from '../../ui/base/PanelBase';
import type { Done } from '../shared';

/** Link to a save server on the developer's machine. */
export interface GameRemoteRouterClass {
  /** Connects to the server, once. */
  create(): void;
  readonly instance: GameRemoteRouter | null;
}
export interface GameRemoteRouter {
  /**
   * Route "keepInFile" writes a file: `data` is Base64 with `bBase64`, plain text with `bText`, else JSON.
   * "updateAllRoleHouseNames" goes after a house's events were written.
   */
  sendMsgToServer(
    message:
      | { route: 'keepInFile'; data: { filePath: string; data: unknown; bBase64?: boolean; bText?: boolean } }
      | { route: 'updateAllRoleHouseNames'; data: object },
  ): void;
}

/** The socket of that link. It sends `open`, `close`, `error` and `data`. */
export interface SeasionWS {
  write(message: object): void;
  close(): void;
}
export interface NetworkWS {
  /** Opens a socket. Null when it cannot connect. */
  newSeasion(host: string, port: number): SeasionWS | null;
}

export interface DebugKeyDownClass {
  onKeyDown(key: KeyInput): void;
  debugGameInfo(): void;
}

/** Moves the nodes of a panel by keys. */
export interface KeyboardDebugToolClass {
  remove(panel: PanelBase): void;
}

export interface debug_ui {
  create_input(text: string, x: number, y: number, width?: number): TextInput;
  create_btn(label: string, owner: object, click: Done): Button;
}

declare module '../../core/registry' {
  interface Registry {
    GameRemoteRouter: GameRemoteRouterClass;
    NetworkWS: NetworkWS;
    DebugKeyDown: DebugKeyDownClass;
    KeyboardDebugTool: KeyboardDebugToolClass;
    debug_ui: debug_ui;
  }
}
