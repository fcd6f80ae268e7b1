export const GET_PROFILE_QUERY = /* GraphQL */ `
  query GetProfile($profileId: ID!, $userId: ID) {
    getProfile(profileId: $profileId, userId: $userId) {
      id
      profileId
      username
      fullName
      email
      locationId
      locationName
      profilePicture
      category
      bio
      link
      genres
      isVerified
    }
  }
`;

export const GET_FAN_PROFILE_STATS_QUERY = /* GraphQL */ `
  query GetProfileStats($profileId: ID!) {
    getProfileStats(profileId: $profileId) {
      followingCount
      subscriptionsCount
      savedContentCount
    }
  }
`;

export const GET_ARTIST_PROFILE_STATS_QUERY = /* GraphQL */ `
  query GetArtistProfileStats($profileId: ID!) {
    getArtistProfileStats(profileId: $profileId) {
      followersCount
      subscribersCount
      contentUploadsCount
    }
  }
`;

export const UPDATE_PROFILE_MUTATION = /* GraphQL */ `
  mutation UpdateProfile($input: UpdateProfileInput!) {
    updateProfile(input: $input) {
      success
      message
      profile {
        id
        profileId
        username
        fullName
        email
        locationId
        locationName
        profilePicture
        category
        bio
        link
        genres
      }
    }
  }
`;
