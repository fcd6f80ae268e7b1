/**
 * For lists whose key is [root, "profile", profile id, user id]: when only the user id becomes known, the list that is
 * shown stays until the new one has come. Another profile's list doesn't.
 */
export function keepProfileData(profileId: string | null) {
  return <List>(previous: List | undefined, query: { queryKey: readonly unknown[] } | undefined) =>
    query?.queryKey[2] === profileId ? previous : undefined;
}
