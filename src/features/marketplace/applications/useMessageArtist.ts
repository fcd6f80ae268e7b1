import { useRouter } from 'expo-router';
import { messageOf } from '#/core/api/messageOf';
import { ROUTES } from '#/core/navigation/routes';
import { useSession } from '#/core/session/sessionStore';
import { getOrCreateConversation } from '#/features/chat/service';
import { useProfile } from '#/features/profiles/queries';

interface Artist {
  artistProfileId?: string | null;
  artistName: string;
  artistAvatar?: string | null;
  isVerified: boolean;
}

/** Opens the conversation of the viewer's brand with an artist. */
export function useMessageArtist() {
  const router = useRouter();
  const ownId = useSession().user?.profileId;
  const ownName = useProfile().data?.username ?? '';

  return ({ artistProfileId: id, artistName: name, artistAvatar, isVerified }: Artist) => {
    // With such characters it is no profile's id.
    if (!id || /[/:]/.test(id)) return;
    const avatar = artistAvatar || undefined;
    const params = { id, profileId: id, name, avatar, verified: String(isVerified) };
    router.push({ pathname: ROUTES.DIRECT_MESSAGE, params });
    // The artist's list would show a conversation with nobody.
    if (!ownId || !ownName) return;
    // The thread doesn't wait for it: the first message would bring it about, too.
    getOrCreateConversation(ownId, id, ownName, name, '', avatar ?? '').catch((error: unknown) =>
      console.warn('The conversation could not be prepared:', messageOf(error)),
    );
  };
}
