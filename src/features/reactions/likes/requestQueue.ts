interface Waiting {
  contentId: string;
  isUrgent: boolean;
  run: () => Promise<void>;
}

interface Place {
  contentId: string;
  /** Somebody looks at this very thing: it goes before the counts of a whole grid. */
  isUrgent: boolean;
  signal?: AbortSignal;
}

const waiting: Waiting[] = [];
let isRunning = false;

/** The server is asked for likers one thing at a time, whoever asks. Who no longer wants to know leaves the queue. */
export function queueLikesRequest<Answer>(
  task: () => Promise<Answer>,
  { contentId, isUrgent, signal }: Place,
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const leave = () => {
      const place = waiting.indexOf(entry);
      if (place >= 0) waiting.splice(place, 1);
      reject(Object.assign(new Error('Likes request cancelled'), { name: 'AbortError' }));
    };
    const entry: Waiting = {
      contentId,
      isUrgent,
      run: async () => {
        await task().then(resolve, reject);
        signal?.removeEventListener('abort', leave);
      },
    };
    if (signal?.aborted) return leave();
    signal?.addEventListener('abort', leave);
    waiting.push(entry);
    void runNext();
  });
}

/** What was asked for with a grid is now looked at by itself. */
export function hurryLikesRequest(contentId: string): void {
  for (const entry of waiting) if (entry.contentId === contentId) entry.isUrgent = true;
}

async function runNext(): Promise<void> {
  const next = waiting.find(({ isUrgent }) => isUrgent) ?? waiting[0];
  if (isRunning || !next) return;
  waiting.splice(waiting.indexOf(next), 1);
  isRunning = true;
  await next.run();
  isRunning = false;
  void runNext();
}
