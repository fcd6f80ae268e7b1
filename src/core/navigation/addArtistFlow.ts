import { type ImperativeRouter, useLocalSearchParams } from 'expo-router';
import { getRouteParam } from './parameters';

/** Marks the artist sign-up of somebody who is signed in and adds another artist profile. */
const AUTH_FLOW_SOURCE_PARAM = 'source';
const ADD_ARTIST = 'add-artist';

type Method = 'push' | 'replace' | 'dismissTo';
type Params = Record<string, string>;

export function isAddArtistFlow(source: string | string[] | undefined): boolean {
  return getRouteParam(source) === ADD_ARTIST;
}

export function useIsAddArtistFlow(): boolean {
  return isAddArtistFlow(useLocalSearchParams()[AUTH_FLOW_SOURCE_PARAM]);
}

export function mergeAddArtistFlowParams(isInFlow: boolean, params?: Params): Params {
  return isInFlow ? { ...params, [AUTH_FLOW_SOURCE_PARAM]: ADD_ARTIST } : { ...params };
}

/** Takes the marker along to the next step. */
export function navigateWithAddArtistFlow(
  router: Pick<ImperativeRouter, Method>,
  method: Method,
  pathname: string,
  isInFlow: boolean,
  params?: Params,
): void {
  const merged = mergeAddArtistFlowParams(isInFlow, params);
  router[method](Object.keys(merged).length === 0 ? pathname : { pathname, params: merged });
}
