/** Carries texts between the game and the side that talks to the channel: the SDK in the game, or the native shell. */
export interface Controller {
  /** `receive` gets each answer as JSON, now or later. */
  start(receive: (text: string) => void): void;
  /** Sends one request, given as JSON. */
  sendMsgToSdk(text: string): void;
  isAllowStartGame(): boolean;
}
