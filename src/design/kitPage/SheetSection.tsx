/*
 * Shows bottom sheets in three settings: two small ones over each other, one with a long list and
 * a field, and a form that guards what was typed. The first two run inside a small framed screen
 * with a top layer of its own, so they can be tried without covering the page. In all three the
 * specimen owns the open flag, and a sheet asks to be closed through its callback.
 */
import { type ReactNode, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Button } from '../components/Button';
import { ErrorToast } from '../components/ErrorToast';
import { GenericBottomSheet, type SheetControl } from '../components/GenericBottomSheet';
import { Input } from '../components/Input';
import { PostBottomSheet } from '../components/PostBottomSheet';
import { SettingsToggle } from '../components/SettingsToggle';
import { Text } from '../components/Text';
import { useIsPlayerCovered } from '../playerCover';
import { useTheme } from '../theme/ThemeProvider';
import { radius, spacing, stroke } from '../tokens';
import { WithTopLayer } from '../topLayer';
import { Outcome, Specimen } from './Specimen';

export function SheetSection() {
  return (
    <>
      <SmallSheets />
      <LongSheet />
      <FormSheet />
    </>
  );
}

/** A small screen of its own, whose player bar makes room for the sheets. */
function SmallSheets() {
  // Two separate flags allow both sheets to be open at once, with Report called up from inside
  // Menu.
  const [isLowerOpen, setIsLowerOpen] = useState(false);
  const [isUpperOpen, setIsUpperOpen] = useState(false);

  // The sheets are siblings, so closing Menu does not take Report with it. Report is given 45%
  // against 70% for Menu, which leaves the upper part of Menu in view behind it. The player bar
  // gets no props: it learns from a hook whether it is covered.
  return (
    <Specimen caption="Small sheets hide the player bar until the last has closed">
      <SmallScreen>
        <Button title="Open the menu" variant="outline" onPress={() => setIsLowerOpen(true)} />
        <PlayerBar />
        <SmallSheet isOpen={isLowerOpen} onClose={() => setIsLowerOpen(false)} title="Menu" height="70%">
          <Button title="Report" variant="outline" onPress={() => setIsUpperOpen(true)} />
        </SmallSheet>
        <SmallSheet isOpen={isUpperOpen} onClose={() => setIsUpperOpen(false)} title="Report" height="45%" />
      </SmallScreen>
    </Specimen>
  );
}

/**
 * The top layer sits inside the frame, whose fixed height and hidden overflow mark the edges of
 * the small screen.
 */
function SmallScreen({ children }: { children: ReactNode }) {
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.screen, { borderColor: colors.border }]}>
      <WithTopLayer>{children}</WithTopLayer>
    </View>
  );
}

/**
 * Counts from 1 for the reader: index 0 becomes 'Comment 1' and index 39 becomes 'Comment 40'.
 */
const ROWS = Array.from({ length: 40 }, (_, index) => `Comment ${index + 1}`);

/** As in a tab: the sheet is part of what lies under the bar. */
function LongSheet() {
  const { colors } = useTheme().theme;
  const [isOpen, setIsOpen] = useState(false);
  // Nothing is sent from this specimen. Submitting the field sets this flag, which brings up the
  // error notice, and dismissing the notice clears it.
  const [isFailed, setIsFailed] = useState(false);

  // The sheet and the notice are rendered inside the filling view, while the tab bar comes after
  // that view as its sibling. By plain drawing order the bar would cover them, which makes this a
  // trial of the top layer. Setting initialNumToRender to the full length draws all 40 rows in the
  // first pass. The rows are plain strings, so the list keys them by index, which holds because
  // they never change order.
  return (
    <Specimen caption="A long list scrolls above its field; sheets and notices lie over the tab bar">
      <SmallScreen>
        <View style={styles.fill}>
          <Button title="Open the comments" variant="outline" onPress={() => setIsOpen(true)} />
          <GenericBottomSheet
            label="Comments"
            isOpen={isOpen}
            onClose={() => setIsOpen(false)}
            snapPoints={['50%']}
            // The list scrolls; the sheet is pulled by its handle.
            enableContentPanningGesture={false}
            backgroundColor={colors.backgroundSecondary}
            handleIndicatorColor={colors.border}
            bottomSheetContentStyle={styles.sheetContent}
          >
            <FlatList
              data={ROWS}
              initialNumToRender={ROWS.length}
              renderItem={({ item }) => <Text>{item}</Text>}
            />
            <Input placeholder="Write a comment" onSubmitEditing={() => setIsFailed(true)} />
          </GenericBottomSheet>
          <ErrorToast
            visible={isFailed}
            message="The comment could not be sent."
            onDismiss={() => setIsFailed(false)}
          />
        </View>
        <View style={[styles.playerBar, { backgroundColor: colors.secondary }]}>
          <Text color={colors.onSecondary}>Tab bar</Text>
        </View>
      </SmallScreen>
    </Specimen>
  );
}

/**
 * Adds to the shared open and close props what differs between the small sheets. The height is
 * handed on as the single snap point, so it is written like '70%'.
 */
interface SmallSheetProps extends SheetControl {
  title: string;
  height: string;
  children?: ReactNode;
}

/**
 * The remaining props are gathered as control and passed on whole, so a field added to
 * SheetControl reaches the sheet without a change here. What is written after the spread wins over
 * it. The title also names the closing button: 'Menu' gives 'Close menu'.
 */
function SmallSheet({ title, height, children, ...control }: SmallSheetProps) {
  const { colors } = useTheme().theme;
  return (
    <GenericBottomSheet
      label={title}
      {...control}
      snapPoints={[height]}
      backgroundColor={colors.backgroundSecondary}
      handleIndicatorColor={colors.border}
      bottomSheetContentStyle={styles.sheetContent}
    >
      <Text variant="h5">{title}</Text>
      {children}
      <Button title={`Close ${title.toLowerCase()}`} variant="ghost" onPress={control.onClose} />
    </GenericBottomSheet>
  );
}

function PlayerBar() {
  const { colors } = useTheme().theme;
  // The early return comes after both hooks have run. Moving it above a hook would change the
  // number of hooks between renders, which React does not allow.
  if (useIsPlayerCovered()) return null;
  return (
    <View style={[styles.playerBar, { backgroundColor: colors.secondary }]}>
      <Text variant="p2SemiBold" color={colors.onSecondary}>
        Nordlys plays
      </Text>
    </View>
  );
}

function FormSheet() {
  const { colors } = useTheme().theme;
  // The fields live here and not in the sheet, so they keep their values when the sheet closes,
  // until reset clears them.
  const [isOpen, setIsOpen] = useState(false);
  const [title, setTitle] = useState('');
  const [error, setError] = useState('');
  const [isSaving, setIsSaving] = useState(false);
  const [closings, setClosings] = useState(0);

  const submit = () => {
    // An empty title keeps the sheet open and sets the message. Any other text closes it, even a
    // single space, since the title is not trimmed.
    if (title) setIsOpen(false);
    else setError('A post needs a title.');
  };
  // Handed over as onAfterClose and not called from submit or onClose, so the fields are left
  // alone at the moment when closing is asked for. The counter goes up here too, so it shows
  // completed closings and not requests.
  const reset = () => {
    setTitle('');
    setError('');
    setIsSaving(false);
    setClosings((count) => count + 1);
  };

  // Unsaved changes are worked out from the title: typing a letter makes them true, and deleting
  // it makes them false again. The toggle sets the loading state by hand, as no request runs here.
  return (
    <Specimen caption="Form sheet: asks before it drops what was typed">
      <Button title="New post" onPress={() => setIsOpen(true)} />
      <Outcome name="Closings" value={closings} />
      <PostBottomSheet
        isOpen={isOpen}
        title="New post"
        closeLabel="Close"
        submitLabel="Publish"
        backgroundColor={colors.background}
        errorMessage={error}
        loading={isSaving}
        hasUnsavedChanges={title !== ''}
        discard={{
          title: 'Discard the post?',
          message: 'What you typed is lost.',
          confirm: 'Discard',
          cancel: 'Keep writing',
        }}
        onClose={() => setIsOpen(false)}
        onSubmit={submit}
        onAfterClose={reset}
      >
        <Input label="Title" value={title} onChangeText={setTitle} />
        <View style={styles.row}>
          <Text style={styles.fill}>Saving: closing does nothing</Text>
          <SettingsToggle accessibilityLabel="Saving" value={isSaving} onValueChange={setIsSaving} />
        </View>
      </PostBottomSheet>
    </Specimen>
  );
}

/**
 * The playerBar style serves the player bar and the tab bar alike. Its absolute position takes it
 * out of the layout, so it lies over the lower edge of the small screen instead of pushing the
 * content up.
 */
const styles = StyleSheet.create({
  screen: {
    height: 420,
    padding: spacing.s4,
    borderWidth: stroke.s2,
    borderRadius: radius.r6,
    overflow: 'hidden',
  },
  sheetContent: { gap: spacing.s3, padding: spacing.s4 },
  playerBar: {
    position: 'absolute',
    left: spacing.s3,
    right: spacing.s3,
    bottom: spacing.s3,
    padding: spacing.s4,
    borderRadius: radius.r6,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
});
