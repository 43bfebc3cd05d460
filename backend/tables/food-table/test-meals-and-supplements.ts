export const TEST_MEALS_AND_SUPPLEMENTS = `
name            | picture         | kind       | parent          | holds           | upf | portions              | kcal carbs sugar fibre protein fat sat sodium
Test muffin     | muffin          | sweet      | Test meals      | egg milk gluten | 4   | pair of muffins 190 g |  400    44    24   1.1       5  22   9    280
Test cookie     | biscuit         | sweet      | Test meals      | egg milk gluten | 4   | pack of cookies 120 g |  470    62    28   1.6       6  21   9    300
Fibre powder    | sunflower-seeds | powder     | Supplements     |                 | 2   | scoop 10 g            |  200     8     0    80       2   1 0.2     20
Protein powder  | flour           | powder     | Supplements     | milk? soya?     | 4   | scoop 30 g            |  390     8     5     2      78   5   2    300
Glucose tablets |                 | supplement | Glucose tablets |                 | 2   | tablet 4 g            |  375    92    92     0       0   0   0     10
Plenta          | pumpkin-seeds   | powder     | Supplements     | nuts sesame     | 1   | scoop 10 g            |  380     9   2.5    50      16  18 2.2     60
Plenta+         | mixed-nuts      | powder     | Supplements     | nuts sesame     | 1   | scoop 10 g            |  385     9   2.5    50      17  18 2.2     60
Multivitamin    |                 | supplement | Vitamins        |                 | 2   | tablet 1 g            |    0     0     0     0       0   0   0      0
`;
