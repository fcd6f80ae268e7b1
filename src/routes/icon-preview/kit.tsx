import { Redirect } from 'expo-router';

// The kit is shown in the browser only.
export default function KitRoute() {
  return <Redirect href="/icon-preview" />;
}
