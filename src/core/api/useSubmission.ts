import { useRef, useState } from 'react';
import { messageOf } from './messageOf';

/**
 * For what a press asks of the server and must happen once: while it runs, further presses do nothing. A failure leaves
 * its message to show.
 */
export function useSubmission() {
  const isRunning = useRef(false);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const [errorMessage, setErrorMessage] = useState('');

  const submit = async (task: () => Promise<unknown>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsSubmitting(true);
    setErrorMessage('');
    try {
      await task();
    } catch (error) {
      setErrorMessage(messageOf(error));
    }
    isRunning.current = false;
    setIsSubmitting(false);
  };

  return { submit, isSubmitting, errorMessage, dismissError: () => setErrorMessage('') };
}
