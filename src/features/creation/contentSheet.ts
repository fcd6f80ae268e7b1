import type { UploadTarget } from './uploads/uploadKind';

/** Each opening gets a sheet of its own: it starts empty, or with its item. */
export interface ContentSheetProps extends UploadTarget {
  isOpen: boolean;
  onClose: () => void;
}
