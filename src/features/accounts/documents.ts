export const SEND_OTP_MUTATION = /* GraphQL */ `
  mutation SendOtp($input: OtpInput!) {
    otpSend(input: $input) {
      success
      message
      email
    }
  }
`;

export const B2B_SEND_OTP_MUTATION = /* GraphQL */ `
  mutation B2bSendOtp($input: OtpInput!) {
    b2bSendOtp(input: $input) {
      success
      message
      email
    }
  }
`;

export const FAN_LOGIN_MUTATION = /* GraphQL */ `
  mutation FanLogin($input: FanLoginInput!) {
    fanLogin(input: $input) {
      user {
        id
        email
        role
        profileId
      }
      tokens {
        accessToken
        refreshToken
      }
      isNewUser
    }
  }
`;

export const B2B_LOGIN_MUTATION = /* GraphQL */ `
  mutation B2bLogin($input: B2bLoginInput!) {
    b2bLogin(input: $input) {
      user {
        id
        email
        role
        profileId
      }
      tokens {
        accessToken
        refreshToken
      }
      isNewUser
      isSetup
    }
  }
`;

export const ARTIST_LOGIN_MUTATION = /* GraphQL */ `
  mutation ArtistLogin($input: ArtistLoginInput!) {
    artistLogin(input: $input) {
      user {
        id
        email
        role
        profileId
      }
      tokens {
        accessToken
        refreshToken
      }
      isNewUser
      isSignUp
      isAccountValidation
      isSetup
      isVerified
    }
  }
`;

export const GOOGLE_LOGIN_MUTATION = /* GraphQL */ `
  mutation GoogleLogin($input: GoogleLoginInput!) {
    googleLogin(input: $input) {
      user {
        id
        email
        role
        profileId
      }
      tokens {
        accessToken
        refreshToken
      }
      isNewUser
      isSignUp
      isAccountValidation
      isSetup
      isVerified
    }
  }
`;

export const FINISH_FAN_SIGN_UP_MUTATION = /* GraphQL */ `
  mutation FanSignUp($input: SignUpInput!) {
    fanSignUp(input: $input) {
      success
      message
      profileId
    }
  }
`;

export const FINISH_ARTIST_SIGN_UP_MUTATION = /* GraphQL */ `
  mutation ArtistSignUp($input: ArtistSignUpInput!) {
    artistSignUp(input: $input) {
      success
      message
      profileId
    }
  }
`;

export const FAN_SETUP_MUTATION = /* GraphQL */ `
  mutation FanSetUp($input: FanSetUpInput!) {
    fanSetUp(input: $input) {
      success
      message
    }
  }
`;

export const ARTIST_SETUP_MUTATION = /* GraphQL */ `
  mutation ArtistSetup($input: ArtistSetupInput!) {
    artistSetup(input: $input) {
      success
      message
    }
  }
`;

export const B2B_SETUP_MUTATION = /* GraphQL */ `
  mutation B2bSetup($input: B2bSetupInput!) {
    b2bSetup(input: $input) {
      success
      message
    }
  }
`;

export const ARTIST_ACCOUNT_VALIDATION_MUTATION = /* GraphQL */ `
  mutation ArtistAccountValidation($input: ArtistAccountValidationInput!) {
    artistAccountValidation(input: $input) {
      success
      message
    }
  }
`;
