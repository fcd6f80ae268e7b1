import type {
  ApiArtistSetupInput,
  ApiB2bSetupInput,
  ApiFanSetUpInput,
} from '#/core/api/operations.generated';
import type { Session } from '#/core/session/sessionStore';

/** What the sign-ins answer. Each kind of account is asked only for the flags that matter to it. */
export interface LoginResult extends Session {
  /** The sign-up isn't finished. */
  isNewUser: boolean;
}

export interface BrandLoginResult extends LoginResult {
  /** The profile has been filled in. */
  isSetup: boolean;
}

export interface ArtistLoginResult extends BrandLoginResult {
  /** The application has been sent. */
  isAccountValidation: boolean;
  /** The application has been approved. */
  isVerified: boolean;
}

/** The service adds the profile that is being set up. */
type WithoutProfile<Input> = Omit<Input, 'profileId'>;

export type FanSetUp = WithoutProfile<ApiFanSetUpInput>;
export type ArtistSetup = WithoutProfile<ApiArtistSetupInput>;
export type B2bSetup = WithoutProfile<ApiB2bSetupInput>;

export interface ArtistApplication {
  phone_number: string;
  verification_links: string[];
}
