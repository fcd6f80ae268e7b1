/** Whether flag emojis look like flags. */
export const hasFlagEmoji = true;
