export const TYPOGRAPHY_TOKENS = {
  icon: {
    /** Width of the drawing's lines. */
    weight: { '2XL': 3, XL: 2.5, L: 2, M: 1.75, S: 1.5, XS: 1.25, '2XS': 1 },
    /** Width and height of the drawing. */
    vectorSize: { '2XL': 40, XL: 32, L: 24, M: 20, S: 16, XS: 14, '2XS': 12 },
    /** Width and height of the box around the drawing. The drawing is in its centre. */
    boxSize: { '2XL': 48, XL: 40, L: 32, M: 24, S: 20, XS: 16, '2XS': 14 },
  },
  text: {
    /** Names of the weights, as they occur in font names such as "LotaGrotesqueAlt1-SemiBold". */
    weight: { default: 'Regular', emphasized: 'SemiBold', display: 'Book', numeric: 'Regular' },
    lineheight: {
      title: { XL: 48, L: 40, M: 32, S: 24, XS: 20 },
      paragraph: { XL: 32, L: 28, M: 24, S: 20, XS: 16 },
      interface: { XL: 28, L: 24, M: 20, S: 16, XS: 14 },
    },
    size: {
      title: { XL: 42, L: 34, M: 27, S: 21, XS: 17 },
      paragraph: { XL: 25, L: 22, M: 19, S: 16, XS: 13 },
      interface: { XL: 22, L: 19, M: 16, S: 13, XS: 10 },
    },
    family: { productive: 'Lota Grotesque Alt 1', expressive: 'Nantes' },
    paragraphSpacing: { '2XL': 16, XL: 14, L: 12, M: 10, S: 8, XS: 6, '2XS': 4 },
    /** Limits how much the phone's text size can enlarge a text. */
    maxSizeMultiplier: { title: 1.4, paragraph: 1.6, interface: 1.2 },
  },
} as const;

export type IconTokenSize = keyof typeof TYPOGRAPHY_TOKENS.icon.boxSize;
