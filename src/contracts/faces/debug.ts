/** What the game calls of the developers' tools. */
import type { Button, KeyInput, TextInput } from '../../platform';
import type { PanelBase } from '../../ui/base/PanelBase';
import type { Done } from '../shared';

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
    DebugKeyDown: DebugKeyDownClass;
    KeyboardDebugTool: KeyboardDebugToolClass;
    debug_ui: debug_ui;
  }
}
