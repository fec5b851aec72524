/** What the machine does for requests to servers. */
export interface NetRequest {
  readonly url: string;
  readonly method: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly data: string | Uint8Array | null;
}

/** Status 0 means that there was no answer. */
export type NetAnswer = (status: number, bytes: Uint8Array) => void;
