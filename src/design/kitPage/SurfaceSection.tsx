/*
 * Shows what content rests on or waits behind: glass panes, a card, loaders, the replies that
 * replace missing data, page dots and a list that can be pulled to refresh. Most of it is drawn
 * from fixed props. The glass needs a ref to the picture behind it, and the list keeps a counter,
 * so these two are components of their own.
 */
import { BlurTargetView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppRefreshControl } from '../components/AppRefreshControl';
import { Card } from '../components/Card';
import { Loader } from '../components/Loader';
import { PageDots } from '../components/PageDots';
import { QueryState } from '../components/QueryState';
import { Text } from '../components/Text';
import { GlassSurface } from '../glass/GlassSurface';
import type { GlassVariant } from '../glass/glassRules';
import { palette, radius, spacing } from '../tokens';
import { Outcome, Specimen } from './Specimen';

/**
 * One row of glass is drawn for each variant, in this order, and the name is also the text on the
 * pane.
 */
const VARIANTS: GlassVariant[] = ['floating', 'media', 'inset'];

/**
 * The base for the three queries: nothing loaded, nothing running, nothing failed. Its refetch
 * does nothing, so trying again leaves the specimen as it is.
 */
const SETTLED = { data: undefined, isFetching: false, isError: false, refetch: () => {} };
/**
 * Each entry changes one field of SETTLED. For example, { isError: true } becomes a query without
 * data that is not fetching and has failed. The last one has an empty array as data, which differs
 * from undefined: an answer came, with nothing in it. The field names double as React keys, so two
 * entries must not change the same field.
 */
const QUERIES = [{ isFetching: true }, { isError: true }, { data: [] }];

export function SurfaceSection() {
  return (
    <>
      <GlassSpecimen />
      <Specimen caption="Card">
        <Card>
          <Text>Nordlys plays in Skagen on Saturday.</Text>
        </Card>
      </Specimen>
      <Specimen caption="Loaders">
        <View style={styles.row}>
          <Loader />
          <Loader size="small" />
        </View>
      </Specimen>
      <Specimen caption="In place of what was asked for: on its way, failed, none">
        {QUERIES.map((query) => (
          <QueryState
            key={Object.keys(query).join()}
            query={{ ...SETTLED, ...query }}
            errorText="The concerts couldn't be loaded."
            emptyText="No concerts this week."
          />
        ))}
      </Specimen>
      <Specimen caption="Which page of pictures is on show">
        <View style={styles.pages}>
          <PageDots count={4} page={1} />
        </View>
      </Specimen>
      <ListSpecimen />
    </>
  );
}

function GlassSpecimen() {
  // Points at the gradient view, which the blurred panes take as the thing to blur.
  const picture = useRef<View>(null);
  // The panes are siblings of the blur target and come after it, so they are drawn over the
  // gradient without being part of what they blur. Each variant appears twice, first with the ref
  // and then with undefined. The check for the key looks at the ref object, which exists from the
  // first render even while its current is still null, so the key 'blurred' stays the same.
  return (
    <Specimen caption="Glass: blurred, and filled">
      <View style={styles.picture}>
        <BlurTargetView ref={picture} style={StyleSheet.absoluteFill}>
          <LinearGradient
            colors={[palette.orange700, palette.purple100, palette.blue100]}
            style={StyleSheet.absoluteFill}
          />
        </BlurTargetView>
        {VARIANTS.map((variant) => (
          <View key={variant} style={styles.row}>
            {[picture, undefined].map((blurTarget) => (
              <GlassSurface
                key={blurTarget ? 'blurred' : 'filled'}
                variant={variant}
                blurTarget={blurTarget}
                style={styles.glass}
                contentStyle={styles.glassContent}
              >
                <Text variant="p2SemiBold" color={palette.white100}>
                  {variant}
                </Text>
              </GlassSurface>
            ))}
          </View>
        ))}
      </View>
    </Specimen>
  );
}

function ListSpecimen() {
  const [refreshes, setRefreshes] = useState(0);
  const refresh = async () => {
    // Waits 800 milliseconds in place of a real request, so that the refreshing state lasts long
    // enough to be seen.
    await new Promise((resolve) => setTimeout(resolve, 800));
    // Counted before the promise settles, so the new number is already set when the refresh
    // control learns that the work is done.
    setRefreshes((count) => count + 1);
  };
  // The list has a fixed height of 180, which gives it a scrolling area of its own inside the
  // scrolling page.
  return (
    <Specimen caption="A list that refreshes">
      <ScrollView style={styles.list} refreshControl={<AppRefreshControl onRefresh={refresh} />}>
        {['Asta', 'Bjørk', 'Carl', 'Dagny', 'Esben', 'Freja', 'Gorm'].map((name) => (
          <Text key={name} style={styles.listRow}>
            {name}
          </Text>
        ))}
      </ScrollView>
      <Outcome name="Refreshes" value={refreshes} />
    </Specimen>
  );
}

/**
 * The hidden overflow on the picture clips the gradient, which fills the whole box, to the rounded
 * corners. In a row of glass both panes take an equal share, so the blurred and the filled one can
 * be compared at the same size.
 */
const styles = StyleSheet.create({
  pages: { height: spacing.s8, justifyContent: 'center', backgroundColor: palette.orange800 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4 },
  picture: { gap: spacing.s3, padding: spacing.s4, borderRadius: radius.r6, overflow: 'hidden' },
  glass: { flex: 1 },
  glassContent: { alignItems: 'center', padding: spacing.s3 },
  list: { height: 180 },
  listRow: { paddingVertical: spacing.s3 },
});
