export const CREATE_REPORT_MUTATION = /* GraphQL */ `
  mutation CreateReport($input: ReportInput!) {
    createReport(input: $input) {
      success
      message
    }
  }
`;

export const CREATE_CHAT_REPORT_MUTATION = /* GraphQL */ `
  mutation CreateChatReport($input: ChatReportInput!) {
    createChatReport(input: $input) {
      success
      message
    }
  }
`;

export const CREATE_CHAT_PROFILE_REPORT_MUTATION = /* GraphQL */ `
  mutation CreateChatProfileReport($input: ChatProfileReportInput!) {
    createChatProfileReport(input: $input) {
      success
      message
    }
  }
`;
