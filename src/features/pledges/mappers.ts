import { getImageSource, type ImageSource } from '#/core/images/imageSource';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import type { FansPledge, Pledge, TopPledge } from './records';

/** A pledge as cards and its own page show it, in the words of the moment. */
export interface PledgeCardItem {
  id: string;
  title: string;
  /** The username of whoever started it. */
  handle: string;
  /** "1.234,5 dkk", in both languages. */
  pledged: string;
  goal: string;
  /** In per cent, and more than 100 above the goal. */
  progress: number;
  endDate: string;
  image: ImageSource;
}

const DEFAULT_CURRENCY = 'DKK';

export function mapTopPledgeToUI(pledge: TopPledge): PledgeCardItem {
  return toCardItem(pledge, DEFAULT_CURRENCY, [pledge.coverImage]);
}

export function mapPledgeListItemToUI(pledge: FansPledge): PledgeCardItem {
  return toCardItem(pledge, DEFAULT_CURRENCY, picturesOf(pledge));
}

export function mapPledgeDetailToUI(pledge: Pledge): PledgeCardItem {
  return toCardItem(pledge, pledge.currency, picturesOf(pledge));
}

const picturesOf = ({ coverImage, artistPicture, fanPicture }: FansPledge | Pledge) => [
  coverImage,
  artistPicture,
  fanPicture,
];

function toCardItem(
  { id, title, fanUsername, pledgedAmount, targetAmount, endDate }: TopPledge,
  currency: string,
  pictures: (string | null | undefined)[],
): PledgeCardItem {
  return {
    id,
    title,
    handle: fanUsername,
    pledged: formatPledgeAmount(pledgedAmount, currency),
    goal: formatPledgeAmount(targetAmount, currency),
    progress: targetAmount > 0 ? (pledgedAmount / targetAmount) * 100 : 0,
    endDate,
    image: getImageSource(pictures.find(Boolean)) ?? SHIPPED_PICTURES.event,
  };
}

function formatPledgeAmount(amount: number, currency: string): string {
  return `${amount.toLocaleString('da-DK')} ${currency.toLowerCase()}`;
}

/** How much of its bar is filled. */
export function getPledgeProgressWidth(percent: number): `${number}%` {
  return `${Math.min(Math.max(percent, 0), 100)}%`;
}
