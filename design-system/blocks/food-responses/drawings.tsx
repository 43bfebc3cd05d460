import bloodFatBad from 'assets/images/food-responses/blood-fat-bad.svg';
import bloodFatExcellent from 'assets/images/food-responses/blood-fat-excellent.svg';
import bloodFatGood from 'assets/images/food-responses/blood-fat-good.svg';
import bloodFatNoData from 'assets/images/food-responses/blood-fat-no-data.svg';
import bloodFatNoImpact from 'assets/images/food-responses/blood-fat-no-impact.svg';
import bloodFatPoor from 'assets/images/food-responses/blood-fat-poor.svg';
import bloodSugarBad from 'assets/images/food-responses/blood-sugar-bad.svg';
import bloodSugarExcellent from 'assets/images/food-responses/blood-sugar-excellent.svg';
import bloodSugarGood from 'assets/images/food-responses/blood-sugar-good.svg';
import bloodSugarNoData from 'assets/images/food-responses/blood-sugar-no-data.svg';
import bloodSugarNoImpact from 'assets/images/food-responses/blood-sugar-no-impact.svg';
import bloodSugarPoor from 'assets/images/food-responses/blood-sugar-poor.svg';
import gutHealthBad from 'assets/images/food-responses/gut-health-bad.svg';
import gutHealthExcellent from 'assets/images/food-responses/gut-health-excellent.svg';
import gutHealthGood from 'assets/images/food-responses/gut-health-good.svg';
import gutHealthNoData from 'assets/images/food-responses/gut-health-no-data.svg';
import gutHealthNoImpact from 'assets/images/food-responses/gut-health-no-impact.svg';
import gutHealthPoor from 'assets/images/food-responses/gut-health-poor.svg';
import type { ImageSourcePropType } from 'react-native';

import { DSImage } from '../media/DSImage';

const side = { width: 64, height: 64 };
const draw = (picture: ImageSourcePropType) =>
  function FoodResponseDrawing() {
    return <DSImage source={picture} style={side} />;
  };

export const FoodBloodSugarNoData = draw(bloodSugarNoData);
export const FoodBloodSugarNoImpact = draw(bloodSugarNoImpact);
export const FoodBloodSugarBad = draw(bloodSugarBad);
export const FoodBloodSugarPoor = draw(bloodSugarPoor);
export const FoodBloodSugarGood = draw(bloodSugarGood);
export const FoodBloodSugarExcellent = draw(bloodSugarExcellent);
export const FoodBloodFatNoData = draw(bloodFatNoData);
export const FoodBloodFatNoImpact = draw(bloodFatNoImpact);
export const FoodBloodFatBad = draw(bloodFatBad);
export const FoodBloodFatPoor = draw(bloodFatPoor);
export const FoodBloodFatGood = draw(bloodFatGood);
export const FoodBloodFatExcellent = draw(bloodFatExcellent);
export const GutHealthNoData = draw(gutHealthNoData);
export const GutHealthNoImpact = draw(gutHealthNoImpact);
export const GutHealthBad = draw(gutHealthBad);
export const GutHealthPoor = draw(gutHealthPoor);
export const GutHealthGood = draw(gutHealthGood);
export const GutHealthExcellent = draw(gutHealthExcellent);
