/**
 * Sends a push token with its platform; `$remove` may be left out.
 */
export const SAVE_PUSH_TOKEN_MUTATION = /* GraphQL */ `
  mutation SavePushToken($token: String!, $platform: String!, $remove: Boolean) {
    savePushToken(token: $token, platform: $platform, remove: $remove)
  }
`;
