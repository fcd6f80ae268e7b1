/*
 * Shows the text, code and search fields in their typical states. Most fields keep their own text
 * through a default value; the name and the code are held in state here. The code field also
 * tracks an error mark and a count of completions.
 */
import { useState } from 'react';
import { Button } from '../components/Button';
import { Input } from '../components/Input';
import { OTPInput } from '../components/OTPInput';
import { SearchInput } from '../components/SearchInput';
import { Outcome, Specimen } from './Specimen';

export function FieldSection() {
  const [name, setName] = useState('');
  return (
    <>
      <Specimen caption="Field: empty, with an error, closed">
        <Input label="Name" placeholder="What shall we call you?" value={name} onChangeText={setName} />
        <Input label="E-mail" defaultValue="asta@" error="That address isn't whole yet." />
        <Input label="Country" defaultValue="Denmark" editable={false} />
        <Input label="About you" placeholder="A few lines" multiline numberOfLines={3} />
      </Specimen>
      <CodeField />
      <Specimen caption="Search: empty, with a text, with a way out">
        <SearchInput />
        <SearchInput defaultValue="Nordlys" />
        <SearchInput showCancelButton />
      </Specimen>
    </>
  );
}

function CodeField() {
  const [code, setCode] = useState('');
  // Set by the button below the field, since no code is really checked here.
  const [isWrong, setIsWrong] = useState(false);
  const [completions, setCompletions] = useState(0);

  return (
    <Specimen caption="Code field: a whole code counts once">
      <OTPInput
        accessibilityLabel="Code"
        autoFocus={false}
        value={code}
        error={isWrong}
        onChange={(digits) => {
          // The digits are stored on each change, because the field shows the value that it is
          // given.
          setCode(digits);
          // A change also lifts the error, so the mark lasts until the next edit.
          setIsWrong(false);
        }}
        onComplete={() => setCompletions((count) => count + 1)}
      />
      <Button title="Mark as wrong" variant="ghost" size="sm" onPress={() => setIsWrong(true)} />
      <Outcome name="Completions" value={completions} />
    </Specimen>
  );
}
