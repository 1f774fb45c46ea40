export const regexConstants = {
  /** An Indian mobile number, with or without a leading zero. */
  phonePattern: /^0?[6-9]\d{9}$/,
  emailPattern: /^[^\s@]+@[^\s@]+\.[^\s@]+$/,
} as const;
