/** The save record knows where a player's prizes are sent to. These messages carry it, and no log shows what is in them. */
const RECORD_CARRIERS: readonly string[] = ['/c/setUserCloudStorage', '/c/getUserCloudStorageResult'];

/** The data of a message as a log may show it. */
export const dataForLog = (command: string, data: unknown) => (RECORD_CARRIERS.includes(command) ? '…' : data);

/** The JSON of a message as a log may show it. */
export function textForLog(text: string) {
  const carrier = RECORD_CARRIERS.find((command) => text.includes(`"${command}"`));
  return carrier ? JSON.stringify({ cmd: carrier }) : text;
}
