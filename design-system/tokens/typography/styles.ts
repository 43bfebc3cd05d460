import { TYPOGRAPHY_TOKENS } from './tokens';

const { family, lineheight, maxSizeMultiplier, size, weight } = TYPOGRAPHY_TOKENS.text;

function style(category: keyof typeof size, step: keyof typeof size.title) {
  return {
    fontFamilyType: family.productive,
    maxSizeMultiplier: maxSizeMultiplier[category],
    weight: category === 'title' ? weight.emphasized : weight.default,
    fontSize: size[category][step],
    lineHeight: lineheight[category][step],
    verticalCenterMargin: 0,
  };
}

export const DSTypography = {
  titleXL: style('title', 'XL'),
  titleL: style('title', 'L'),
  titleM: style('title', 'M'),
  titleS: style('title', 'S'),
  titleXS: style('title', 'XS'),
  paragraphHero: style('paragraph', 'XL'),
  paragraphLead: style('paragraph', 'L'),
  paragraphBody: style('paragraph', 'M'),
  paragraphCaption: style('paragraph', 'S'),
  paragraphLegal: style('paragraph', 'XS'),
  interfaceXL: style('interface', 'XL'),
  interfaceL: style('interface', 'L'),
  interfaceM: style('interface', 'M'),
  interfaceS: style('interface', 'S'),
  interfaceXS: style('interface', 'XS'),
};
