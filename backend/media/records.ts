/** A song's or a video's file, from the moment at which somebody announces to upload it. */
export interface Medium {
  id: string;
  profileId: string;
  /** Its key in the object store. */
  key: string;
  type: 'AUDIO' | 'VIDEO';
  visibility: 'PUBLIC' | 'SUBSCRIBERS' | 'PRIVATE';
  isConfirmed: boolean;
}
