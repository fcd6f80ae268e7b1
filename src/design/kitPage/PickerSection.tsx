/*
 * Shows the menu, the date picker and the place picker, each in a specimen that holds its own
 * state. Menu and calendar follow the same path: a press sets an open flag, the picker reports a
 * choice through onSelect, and the specimen stores it and shows it. The place picker gets its
 * state from a hook instead.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, type View } from 'react-native';
import { Button } from '../components/Button';
import { CalendarPickerModal } from '../components/CalendarPickerModal';
import { DropdownMenu, type DropdownOption } from '../components/DropdownMenu';
import { LocationPicker } from '../components/LocationPicker';
import { Text } from '../components/Text';
import { ChevronDown } from '../icons/ChevronDown';
import { usePlaceField } from '../placeField';
import { useTheme } from '../theme/ThemeProvider';
import { radius, spacing } from '../tokens';
import { Outcome, Specimen } from './Specimen';

export function PickerSection() {
  return (
    <>
      <MenuSpecimen caption="Menu: six options, five rows" options={GENRES} />
      <MenuSpecimen caption="Menu without options" options={[]} />
      <DateSpecimen />
      <PlaceSpecimen />
    </>
  );
}

function PlaceSpecimen() {
  // The hook supplies both the props of the field and the values shown under it, so the outcomes
  // follow what is typed and chosen.
  const place = usePlaceField();
  const [saved, setSaved] = useState('nothing yet');
  const { placeId, coords, text } = place;

  const save = async () => {
    // The coordinates may have to be waited for. The text used afterwards is the one from the
    // render in which Save was pressed, so typing during the wait does not alter the saved line.
    const { lat, lng } = await place.resolveCoords();
    // With the text 'Odense', lat 55.4 and lng 10.4 this reads "Odense at 55.4, 10.4"; an empty
    // text reads 'no place'.
    setSaved(`${text || 'no place'} at ${lat}, ${lng}`);
  };

  // The zIndex on the first specimen lifts whatever hangs out of it above the specimen that
  // follows, which would otherwise be painted over it. The second pair has fixed values and
  // handlers that do nothing, so typing there changes no state here.
  return (
    <>
      <Specimen caption="Place: from three letters on" style={styles.aboveTheRest}>
        <LocationPicker {...place.field} />
        <Outcome name="Chosen" value={placeId ?? 'no place'} />
        <Outcome name="Coordinates" value={coords ? `${coords.lat}, ${coords.lng}` : 'none'} />
        <Button title="Save" variant="outline" size="sm" onPress={save} />
        <Outcome name="Saved" value={saved} />
      </Specimen>
      <Specimen caption="Place: filled in, and with an error">
        <LocationPicker value="Odense" onChange={() => {}} />
        <LocationPicker value="" onChange={() => {}} showError />
      </Specimen>
    </>
  );
}

// Fixed days, so that the page always looks the same.
const FIRST_DAY = new Date(2026, 11, 10, 18, 30);

function DateSpecimen() {
  const [isOpen, setIsOpen] = useState(false);
  // Months count from 0, so 11 is December. FIRST_DAY carries the time 18:30, which is later than
  // midnight of the same day: whether 10 December can be chosen depends on comparing days and not
  // moments.
  const [day, setDay] = useState(new Date(2026, 11, 24));
  return (
    <Specimen caption="Date, from 10 December 2026 on">
      <Button title="Choose a date" variant="outline" onPress={() => setIsOpen(true)} />
      <Outcome name="Date" value={day.toDateString()} />
      <CalendarPickerModal
        visible={isOpen}
        selectedDate={day}
        minimumDate={FIRST_DAY}
        onClose={() => setIsOpen(false)}
        onSelect={(chosen) => {
          setDay(chosen);
          // The calendar follows the flag, so a choice has to clear it as well as store the day.
          setIsOpen(false);
        }}
      />
    </Specimen>
  );
}

/**
 * May stand below PickerSection, which reads it while rendering, after the module has run. The id
 * is the label in lower case, 'Jazz' giving 'jazz', so labels must differ by more than capitals.
 */
const GENRES: DropdownOption[] = ['Ambient', 'Folk', 'House', 'Indie', 'Jazz', 'Techno'].map((label) => ({
  id: label.toLowerCase(),
  label,
}));

function MenuSpecimen({ caption, options }: { caption: string; options: DropdownOption[] }) {
  const { colors } = useTheme().theme;
  // The menu takes this ref as its anchor. The field sets collapsable to false so that Android
  // keeps a native view behind the ref, which can then be measured.
  const field = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  // Starts on the second option, 'Folk' for the genres. With an empty list this is undefined, so
  // the field falls back to 'Genre' in the placeholder colour and no option is selected.
  const [chosen, setChosen] = useState(options[1]);
  // Choosing an option stores it and leaves the open flag alone; the flag is cleared through
  // onClose.
  return (
    <Specimen caption={caption}>
      <Pressable
        ref={field}
        collapsable={false}
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
        style={[styles.select, { backgroundColor: colors.inputBackground }]}
      >
        <Text color={chosen ? colors.textPrimary : colors.placeholder}>{chosen?.label ?? 'Genre'}</Text>
        <ChevronDown width={20} height={20} color={colors.textSecondary} />
      </Pressable>
      <DropdownMenu
        open={isOpen}
        anchorRef={field}
        options={options}
        selectedId={chosen?.id}
        emptyLabel="No genres yet"
        onClose={() => setIsOpen(false)}
        onSelect={setChosen}
      />
    </Specimen>
  );
}

const styles = StyleSheet.create({
  aboveTheRest: { zIndex: 1 },
  select: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing.s3,
    paddingHorizontal: spacing.s4,
    borderRadius: radius.r4,
  },
});
