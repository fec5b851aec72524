/** Carries texts between the game and the side that speaks to the channel: the SDK in the game, or the native shell. */
export interface Controller {
  /** `receive` gets each answer as JSON, now or any time later. */
  start(receive: (text: string) => void): void;
  /** Sends one request, which is given as JSON. */
  sendMsgToSdk(text: string): void;
  isAllowStartGame(): boolean;
}
