import { useEffect, useEffectEvent, useState } from 'react';
import { explain } from '#/core/api/explain';
import { messageOf } from '#/core/api/messageOf';
import { useTranslation } from '#/core/texts/I18nProvider';
import { openBrowserSession } from '#/platform/browserSession';
import { refetchMySubscriptions } from './queries';
import { SUBSCRIPTION_RETURN_URL } from './records';

/** How often an open invoice is asked after, and how long its payment is confirmed before the screen goes. */
export const INVOICE_INTERVAL_MS = 3000;

interface Invoice {
  url: string;
  /** What it asks for. */
  terms: string | null;
}

interface InvoiceOptions {
  hasAccess: boolean;
  /** What a month costs now: an invoice over another price is worth nothing. */
  terms: string | null;
  askForPrice: () => Promise<unknown>;
  /** Called a moment after it has been paid. */
  onPaid: () => void;
}

/** The invoice that a subscription waits for, if any. It is paid on a page of its own, or anywhere else. */
export function useInvoice({ hasAccess, terms, askForPrice, onPaid }: InvoiceOptions) {
  const pageNotOpened = useTranslation('Common')('pageNotOpened');
  const [invoice, setInvoice] = useState<Invoice | null>(null);
  const [errorMessage, setErrorMessage] = useState('');
  const isPaid = invoice !== null && hasAccess;
  const isOpen = invoice !== null && !hasAccess && invoice.terms === terms;

  const finish = useEffectEvent(() => {
    setInvoice(null);
    onPaid();
  });
  useEffect(() => {
    if (!isPaid) return;
    const timer = setTimeout(() => finish(), INVOICE_INTERVAL_MS);
    return () => clearTimeout(timer);
  }, [isPaid]);

  const openPage = async (url: string) => {
    setErrorMessage('');
    try {
      await openBrowserSession(url, SUBSCRIPTION_RETURN_URL);
    } catch (error) {
      setErrorMessage(explain(error, pageNotOpened));
      return;
    }
    // Also when the screen has gone: what was paid opens. A failure is followed by further requests.
    refetchMySubscriptions().catch((error: unknown) => {
      console.warn('Subscriptions could not be loaded', messageOf(error));
    });
    void askForPrice();
  };

  return {
    isPaid,
    isOpen,
    /** There is one, whatever has become of it. */
    isAwaited: invoice !== null,
    errorMessage,
    begin(url: string, seenTerms: string | null) {
      setInvoice({ url, terms: seenTerms });
      void openPage(url);
    },
    reopen: () => invoice && openPage(invoice.url),
  };
}
