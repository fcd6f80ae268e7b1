import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '#/core/images/imageSource';
import { Picture } from '#/design/components/Picture';
import { radius, spacing } from '#/design/tokens';

interface AvatarGroupProps {
  avatars: readonly ImageSource[];
  /** Of what they lie on: it parts them. */
  bgColor: string;
}

/** Faces that overlap. */
export function AvatarGroup({ avatars, bgColor }: AvatarGroupProps) {
  if (avatars.length === 0) return null;
  return (
    <View style={styles.group}>
      {avatars.map((avatar, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: somebody can be there more than once.
        <Picture key={index} source={avatar} style={[styles.avatar, { borderColor: bgColor }]} />
      ))}
    </View>
  );
}

const OVERLAP = spacing.s2;

const styles = StyleSheet.create({
  group: { flexDirection: 'row', paddingLeft: OVERLAP },
  avatar: { width: 24, height: 24, marginLeft: -OVERLAP, borderRadius: radius.full, borderWidth: 2 },
});
