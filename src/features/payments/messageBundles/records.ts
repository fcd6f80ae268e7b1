import { QUERY_KEYS } from '#/core/constants/queryKeys';

/** So many messages to an artist, for one price. */
export interface ArtistMessageBundle {
  id: string;
  name: string;
  messageCount: number;
  /** Kroner, not cents. */
  price: number;
  currency: string;
  /** Whether fans can buy it. */
  isActive: boolean;
}

export const MESSAGE_BUNDLE_QUERY_KEYS = {
  byProfile: (profileId: string | null) =>
    [QUERY_KEYS.SETTINGS, 'artist-message-bundles', profileId] as const,
};
