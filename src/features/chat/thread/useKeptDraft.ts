import { useEffect, useEffectEvent, useRef } from 'react';
import { useKeptForm } from '#/features/media/useKeptForm';
import type { Composer } from './composer';

/** Half a message outlives the app, as half a form does. One that has come back is kept among the unsent ones. */
export function useKeptDraft(conversationId: string, { draft, isReturned }: Composer): void {
  const [kept, change, forget] = useKeptForm(`message ${conversationId}`, { text: '' });
  const hasBegun = useRef(false);

  const keep = useEffectEvent((text: string) => {
    hasBegun.current = true;
    const isOwn = text.trim() !== '' && !isReturned();
    change(isOwn ? { text } : null);
    if (!isOwn) forget();
  });
  useEffect(() => {
    // Some fingers are fast.
    if (draft.getState().text) keep(draft.getState().text);
    return draft.subscribe(({ text }) => keep(text));
  }, [draft]);

  useEffect(() => {
    if (kept && !hasBegun.current) draft.setState({ text: kept.text });
  }, [draft, kept]);
}
