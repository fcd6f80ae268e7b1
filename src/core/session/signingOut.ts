type Farewell = () => void;

const farewells = new Set<Farewell>();

/** Registers what is still sent in the person's name when they sign out. Nobody waits for it. */
export function onSignOut(tell: Farewell): void {
  farewells.add(tell);
}

export function sayFarewell(): void {
  for (const tell of farewells) tell();
}
