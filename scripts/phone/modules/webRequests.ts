import type { Answers } from '../exposed';
import type { RunningApp } from '../runningApp';

/** `XMLHttpRequest`, as NetworkingModule.kt. The document database speaks through it, with answers that stay open. */
export function webRequestAnswers(app: RunningApp): Answers {
  const open = new Map<number, AbortController>();

  const send = async (
    method: string,
    url: string,
    id: number,
    headers: [string, string][],
    data: { string?: string },
    _type: string,
    isIncremental: boolean,
  ) => {
    const end = new AbortController();
    const decoder = new TextDecoder();
    open.set(id, end);
    try {
      const { body } = await app.connections.send(
        { url, method, headers: Object.fromEntries(headers), body: data?.string },
        {
          onHead: (status, answered) => app.emit('didReceiveNetworkResponse', [id, status, answered, url]),
          onData: (part) => {
            if (!isIncremental) return;
            // A letter may lie in two parts.
            const text = decoder.decode(part, { stream: true });
            app.emit('didReceiveNetworkIncrementalData', [id, text, 0, -1]);
          },
        },
        end.signal,
      );
      if (!isIncremental) app.emit('didReceiveNetworkData', [id, body.toString('utf8')]);
      app.emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      if (!end.signal.aborted) app.emit('didCompleteNetworkResponse', [id, (error as Error).message, false]);
    }
  };

  return {
    addListener: () => {},
    removeListeners: () => {},
    sendRequest: (...args: Parameters<typeof send>) => void send(...args),
    abortRequest: (id: number) => open.get(id)?.abort(),
    clearCookies: () => {},
  };
}
