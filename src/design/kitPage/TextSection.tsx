/*
 * Shows two specimens: a line of sample text for each text variant, and a round swatch with its
 * name for each colour of the current theme. Both lists come from the keys of the tokens and of
 * the theme, so a new variant or colour turns up without a change here.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../components/Text';
import { useTheme } from '../theme/ThemeProvider';
import { radius, spacing, stroke, type TextVariant, textVariants } from '../tokens';
import { Specimen } from './Specimen';

export function TextSection() {
  const { colors } = useTheme().theme;
  return (
    <>
      <Specimen caption="Text variants">
        {(Object.keys(textVariants) as TextVariant[]).map((variant) => (
          <Text key={variant} variant={variant} numberOfLines={1}>
            {`${variant} Så går det løs`}
          </Text>
        ))}
      </Specimen>
      <Specimen caption="Theme colours">
        <View style={styles.swatches}>
          {Object.entries(colors).map(([name, color]) => (
            <View key={name} style={styles.swatch}>
              <View style={[styles.color, { backgroundColor: color, borderColor: colors.border }]} />
              <Text variant="link" numberOfLines={1} style={styles.name}>
                {name}
              </Text>
            </View>
          ))}
        </View>
      </Specimen>
    </>
  );
}

/**
 * Half the width each puts two swatches in a row. Only `rowGap` is set between them: a gap between
 * columns would make the pair wider than the row and wrap the second one.
 */
const styles = StyleSheet.create({
  swatches: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.s2 },
  swatch: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, width: '50%' },
  color: { width: 24, height: 24, borderRadius: radius.full, borderWidth: stroke.s1 },
  name: { flex: 1 },
});
