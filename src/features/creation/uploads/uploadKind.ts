import type { PostType } from '#/core/constants/postTypes';
import type { IfThere } from '#/features/media/files/formFiles';
import type { OnUploadProgress } from '#/features/media/uploads/records';

/** The profile for which something is published, and what is edited there. */
export interface UploadTarget {
  profileId: string;
  /** Null: something new. */
  itemId: string | null;
}

export interface UploadWork<Form, Sent = never> extends UploadTarget {
  form: Form;
  /** How much of all the files is up, from 0 to 1. It may fall: the bar doesn't. */
  onProgress: OnUploadProgress;
  /**
   * Sends the request that publishes, unless the person has left. Its answer can get lost although it was carried out:
   * `sent` is by what `findArrived` then knows something new. When an earlier attempt has arrived after all, the request
   * is given its id, and changes that.
   */
  send: <Answer>(
    request: (arrivedId?: string) => Promise<Answer>,
    sent?: Sent,
  ) => Promise<Answer | undefined>;
}

/** How one kind of content is published and edited. `Sent` is stored as JSON. */
export interface UploadKind<Form, Sent = unknown> {
  itemType: PostType;
  /** Ends when all its uploads have settled. An error's message is shown as it is; an empty one names the kind. */
  upload: (work: UploadWork<Form, Sent>) => Promise<void>;
  /**
   * The id under which this form is out already, although no answer has said so. It goes by what is unique, the files'
   * keys or ids. Nothing when what is out can't be changed into this form.
   */
  findArrived: (sent: Sent, form: Form, profileId: string) => Promise<string | undefined>;
  /** What stays of a form when some of its files are gone. */
  withoutLostFiles: (form: Form, ifThere: IfThere) => Form;
  /** Whatever goes wrong, the artist reads only that this kind of thing couldn't be uploaded. */
  hidesReasons?: boolean;
}
