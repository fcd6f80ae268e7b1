/**
 * An empty section without Danish texts; flattening it yields an empty list.
 */
export const EditProfile = {};
