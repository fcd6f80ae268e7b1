/*
 * Shows the dialog in two ways: as a working modal that opens, confirms and counts, and as plain
 * cards drawn straight into the page. The cards come from a table of props and have no handlers,
 * so their buttons change nothing here. The working modal keeps its own open flag and counter.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../components/Button';
import { DialogCard, type DialogCardProps } from '../components/DialogCard';
import { GenericModal } from '../components/GenericModal';
import { Input } from '../components/Input';
import { LockIcon } from '../icons/LockIcon';
import { palette, radius, spacing } from '../tokens';
import { Outcome, Specimen } from './Specimen';

/**
 * Used by the working modal and by one of the still cards, so a change of wording shows in both.
 */
const DELETE_POST: DialogCardProps = {
  variant: 'destructive',
  title: 'Delete post?',
  message: 'Your followers lose it as well. It can’t be brought back.',
  confirmText: 'Delete',
  cancelText: 'Keep',
};

/**
 * The name of an entry is both the caption and the React key, and the entries appear in the order
 * written. A name made of digits alone would jump to the front, as JavaScript lists such keys
 * first.
 */
const LOOKS: Record<string, DialogCardProps> = {
  Question: {
    title: 'Leave the competition?',
    message: 'You can enter again until Friday.',
    confirmText: 'Leave',
    cancelText: 'Stay',
  },
  'Something gets lost': DELETE_POST,
  Notice: { title: 'Saved', message: 'Your profile is up to date.', confirmText: 'OK' },
  Compact: {
    compact: true,
    showCloseButton: true,
    icon: <LockIcon width={32} height={32} color={palette.orange500} />,
    title: 'Subscribe to listen',
    confirmText: 'Subscribe',
  },
  'With a form': {
    title: 'New name',
    children: <Input defaultValue="Nordlys" containerStyle={{ padding: spacing.s4 }} />,
    confirmText: 'Save',
    cancelText: 'Cancel',
  },
};

export function DialogSection() {
  return (
    <>
      <DialogInUse caption="Confirm twice fast: it deletes once" />
      {Object.entries(LOOKS).map(([caption, look]) => (
        <Specimen key={caption} caption={caption}>
          <View style={styles.dimmed}>
            <DialogCard {...look} />
          </View>
        </Specimen>
      ))}
    </>
  );
}

function DialogInUse({ caption }: { caption: string }) {
  const [isOpen, setIsOpen] = useState(false);
  const [deletions, setDeletions] = useState(0);
  return (
    <Specimen caption={caption}>
      <Button title="Delete post" variant="outline" onPress={() => setIsOpen(true)} />
      <Outcome name="Deletions" value={deletions} />
      <GenericModal
        {...DELETE_POST}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        onConfirm={() => {
          // Adds one for each call that arrives, so a second confirmation that got through would
          // show as 2.
          setDeletions((count) => count + 1);
          // Confirming has to clear the flag here, because visible follows it. Both updates land
          // in the same render.
          setIsOpen(false);
        }}
      />
    </Specimen>
  );
}

const styles = StyleSheet.create({
  dimmed: {
    alignItems: 'center',
    borderRadius: radius.r6,
    backgroundColor: palette.blackAlpha50,
  },
});
