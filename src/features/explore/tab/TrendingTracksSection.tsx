import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '#/design/tokens';
import {
  type LockedArtist,
  SubscribePrompt,
} from '#/features/payments/subscriptions/components/SubscribePrompt';
import { useTrendingTracks } from '../queries';
import { Section } from './Section';
import { TrackRow } from './TrackRow';

export function TrendingTracksSection() {
  const { data: tracks = [] } = useTrendingTracks();
  const [lockedArtist, setLockedArtist] = useState<LockedArtist | null>(null);
  if (tracks.length === 0) return null;

  return (
    <Section name="trendingTracks">
      <View style={styles.tracks}>
        {tracks.map((track, index) => (
          <TrackRow
            key={track.id}
            position={index + 1}
            track={track}
            onLockedPress={() => setLockedArtist({ id: track.profileId, name: track.mainArtist })}
          />
        ))}
      </View>
      <SubscribePrompt artist={lockedArtist} onClose={() => setLockedArtist(null)} />
    </Section>
  );
}

const styles = StyleSheet.create({ tracks: { paddingHorizontal: spacing.s4 } });
