/** For Node 20: runs in the thread in which it loads modules, and sends the name of each module to the main thread. */
let port;
export function initialize(data) {
  port = data.port;
}
export function load(url, context, next) {
  port.postMessage(url);
  return next(url, context);
}
