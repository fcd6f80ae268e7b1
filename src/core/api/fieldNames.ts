/** Servers say which field they refuse: "Field 'text': This is too long." People see it, or know it by another name. */
export const withoutFieldNames = (message: string): string => message.replace(/\bField '[^']*':\s*/g, '');
