/** Screen sizes for pictures, in points. */
export const phoneSizes = {
  small: { width: 320, height: 568 },
  phone: { width: 390, height: 844 },
  large: { width: 430, height: 932 },
  tablet: { width: 820, height: 1180 },
};

export type PhoneSize = keyof typeof phoneSizes;
