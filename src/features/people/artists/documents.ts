export const GET_ARTIST_LIST_QUERY = /* GraphQL */ `
  query GetArtistList {
    getArtistList {
      id
      username
      fullName
      email
      profilePicture
    }
  }
`;

export const GET_FOLLOWED_ARTIST_LIST_QUERY = /* GraphQL */ `
  query GetFollowedArtistList($profileId: ID!) {
    getFollowedArtistList(profileId: $profileId) {
      id
      username
      fullName
      email
      profilePicture
    }
  }
`;

export const GET_UNFOLLOWED_ARTIST_LIST_QUERY = /* GraphQL */ `
  query GetUnfollowedArtistList($profileId: ID!) {
    getUnfollowedArtistList(profileId: $profileId) {
      id
      username
      fullName
      email
      profilePicture
    }
  }
`;

export const GET_ARTIST_FOLLOWERS_QUERY = /* GraphQL */ `
  query GetArtistFollowers($profileId: ID!) {
    getArtistFollowers(profileId: $profileId) {
      id
      userId
      username
      fullName
      profilePicture
      role
      isVerified
      isFollowing
    }
  }
`;

export const GET_TRENDING_ARTISTS_QUERY = /* GraphQL */ `
  query GetTrendingArtists($limit: Int) {
    getTrendingArtists(limit: $limit) {
      id
      userId
      username
      fullName
      profilePictureUrl
      isTrending
    }
  }
`;

export const CREATE_FOLLOW_ARTIST_MUTATION = /* GraphQL */ `
  mutation CreateFollowArtist($fanId: ID!, $artistProfileId: ID!) {
    createFollowArtist(fanId: $fanId, artistProfileId: $artistProfileId) {
      success
      message
    }
  }
`;

export const UNFOLLOW_ARTIST_MUTATION = /* GraphQL */ `
  mutation UnfollowArtist($fanId: ID!, $artistProfileId: ID!) {
    unfollowArtist(fanId: $fanId, artistProfileId: $artistProfileId) {
      success
      message
    }
  }
`;
