import type { MouseEvent } from 'react';
import type * as phone from './contextMenu';

/** Keyboards have a key for it, and mice their other button. */
export const contextMenu: typeof phone.contextMenu = (_label, open) => {
  const onContextMenu = (event: MouseEvent) => {
    event.preventDefault();
    open();
  };
  return { onContextMenu } as object;
};
