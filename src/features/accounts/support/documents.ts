export const CREATE_CONTACT_MUTATION = /* GraphQL */ `
  mutation CreateContact($input: CreateContactInput!) {
    createContact(input: $input) {
      success
      message
      contact {
        id
        profileId
        userId
        text
        status
        createdAt
        updatedAt
      }
    }
  }
`;
