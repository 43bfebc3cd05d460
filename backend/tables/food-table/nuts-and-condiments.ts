/**
 * Holds a food table as plain text, one food per line, with columns split by pipes and named by
 * the header line. The last column packs eight numbers that only spacing and order tell apart, so
 * a zero must be written out or later figures shift. Those numbers are per 100 g or 100 ml, not
 * per portion: Sugar at 400 kcal with a 4 g teaspoon comes to 400 × 4 / 100 = 16 kcal. Picture may
 * be blank, as for Yeast extract, or shared, as Pistachios and Mixed nuts do, so it cannot
 * identify a row. Splitting on line breaks also yields empty entries at both ends and after Hemp
 * seeds.
 */
export const NUTS_AND_CONDIMENTS = `
name                      | picture         | kind            | parent             | holds                 | upf | portions               | kcal carbs sugar fibre protein  fat  sat sodium
Almonds                   | almonds         | nut             | Nuts               | nuts                  | 0   | handful 30 g           |  579     9   4.4  12.5      21   50  3.8      1
Walnuts                   | walnuts         | nut             | Nuts               | nuts                  | 0   | handful 30 g           |  654     7   2.6   6.7      15   65  6.1      2
Cashews                   | cashews         | nut             | Nuts               | nuts                  | 0   | handful 30 g           |  553    27   5.9   3.3      18   44  7.8     12
Hazelnuts                 | hazelnuts       | nut             | Nuts               | nuts                  | 0   | handful 30 g           |  628     7   4.3   9.7      15   61  4.5      0
Peanuts                   | peanuts         | nut             | Nuts               | nuts                  | 0   | handful 30 g           |  567   7.6   4.7   8.5      26   49  6.3     18
Chestnuts                 | chestnuts       | nut             | Nuts               | nuts                  | 0   | handful 50 g           |  245    48    11     5     3.2  2.2  0.4      2
Mixed nuts                | mixed-nuts      | nut             | Nuts               | nuts                  | 0   | handful 30 g           |  607    14   4.4     8      19   54  6.5      5
Trail mix                 | trail-mix       | nut             | Nuts               | nuts                  | 2   | handful 30 g           |  462    40    35     6      13   29    6     90
Pistachios                | mixed-nuts      | nut             | Nuts               | nuts                  | 0   | handful 30 g           |  560    17   7.7  10.6      20   45  5.9      1
Pecans                    | walnuts         | nut             | Nuts               | nuts                  | 0   | handful 30 g           |  691   4.3     4   9.6     9.2   72  6.2      0
Brazil nuts               | mixed-nuts      | nut             | Nuts               | nuts                  | 0   | nut 5 g                |  659   4.2   2.3   7.5    14.3   67   16      3
Macadamia nuts            | hazelnuts       | nut             | Nuts               | nuts                  | 0   | handful 30 g           |  718   5.2   4.6   8.6     7.9   76   12      5
Pine nuts                 | mixed-nuts      | nut             | Nuts               | nuts                  | 0   | tablespoon 10 g        |  673   9.4   3.6   3.7    13.7   68  4.9      2
Salted peanuts            | peanuts         | nut             | Nuts               | gluten? nuts          | 3   | handful 30 g           |  605     9     5     8      26   51    7    400
Peanut butter             | peanut-butter   | nut             | Spreads            | nuts                  | 1   | tablespoon 16 g        |  597    13     6     6      24   51    7    250
Pumpkin seeds             | pumpkin-seeds   | nut             | Seeds              |                       | 0   | tablespoon 10 g        |  559   4.7   1.4     6      30   49  8.7      7
Sunflower seeds           | sunflower-seeds | nut             | Seeds              |                       | 0   | tablespoon 10 g        |  584    11   2.6   8.6      21   51  4.5      9
Chia seeds                | chia-seeds      | nut             | Seeds              |                       | 0   | tablespoon 12 g        |  486   7.7     0    34      17   31  3.3     16
Mixed seeds               | sunflower-seeds | nut             | Seeds              | sesame?               | 0   | tablespoon 10 g        |  570     9   1.8   8.5      24   47  5.7      6
Linseeds                  | linseeds        | nut             | Seeds              |                       | 0   | tablespoon 10 g        |  534   1.6   1.6  27.3    18.3   42  3.7     30
Sesame seeds              | sunflower-seeds | nut             | Seeds              | sesame                | 0   | teaspoon 3 g           |  573  11.7   0.3  11.8    17.7   50    7     11
Hemp seeds                | sunflower-seeds | nut             | Seeds              |                       | 0   | tablespoon 10 g        |  553   4.7   1.5     4    31.6   49  4.6      5

Jam                       | jam             | sweet           | Spreads            |                       | 3   | tablespoon 20 g        |  250    60    49   1.1     0.4  0.1    0     30
Almond butter             | peanut-butter   | nut             | Spreads            | nuts                  | 1   | tablespoon 16 g        |  614   8.5   4.4  10.3      21 55.5  4.2      7
Tahini                    | hummus          | nut             | Spreads            | sesame                | 1   | tablespoon 15 g        |  595    12   0.5   9.3      17   54  7.5    115
Hazelnut chocolate spread | chocolate       | sweet           | Spreads            | milk nuts             | 4   | tablespoon 19 g        |  540    57    56   3.5       6   31 10.5     40
Marmalade                 | jam             | sweet           | Spreads            |                       | 3   | tablespoon 20 g        |  255    62    60   0.7     0.3    0    0     30
Lemon curd                | custard         | sweet           | Spreads            | egg milk              | 4   | tablespoon 18 g        |  290    60    45   0.1     0.7    5  1.5     80
Yeast extract             |                 | sauce           | Spreads            | gluten                | 2   | teaspoon 5 g           |  260    23   1.2   3.5      38  0.5  0.1   4300
Honey                     | honey           | sweetener       | Sweeteners         | honey                 | 1   | teaspoon 7 g           |  304    82    82   0.2     0.3    0    0      4
Sugar                     | flour           | sweetener       | Sweeteners         |                       | 1   | teaspoon 4 g           |  400   100   100     0       0    0    0      1
Maple syrup               | honey           | sweetener       | Sweeteners         |                       | 1   | tablespoon 20 g        |  260    67    60     0       0  0.1    0     12
Golden syrup              | honey           | sweetener       | Sweeteners         |                       | 2   | tablespoon 20 g        |  325    80    80     0     0.3    0    0    270
Agave syrup               | honey           | sweetener       | Sweeteners         |                       | 2   | teaspoon 7 g           |  310    76    68   0.2     0.1  0.5    0      4
Sweetener                 | flour           | sweetener       | Sweeteners         |                       | 4   | tablet 0.1 g           |  350    85     0     0       2    0    0      5
Salt                      | salt            | salt            | Salt               |                       | 1   | pinch 0.5 g            |    0     0     0     0       0    0    0  38700
Black pepper              |                 | herb            | Spices             |                       | 0   | pinch 0.5 g            |  251  38.7   0.6  25.3    10.4  3.3  1.4     20
Soy sauce                 | soy-sauce       | sauce           | Soy sauces         | gluten? soya          | 2   | tablespoon 15 ml       |   53     4   0.4   0.8       8  0.6  0.1   5500
Tamari                    | soy-sauce       | sauce           | Soy sauces         | soya                  | 2   | tablespoon 15 ml       |   53     4   0.4   0.8       8  0.6  0.1   5500
Teriyaki sauce            | soy-sauce       | sauce           | Soy sauces         | gluten sesame? soya   | 4   | tablespoon 15 ml       |   89    15    14   0.1       6    0    0   3800
Fish sauce                | soy-sauce       | sauce           | Soy sauces         | fish                  | 1   | tablespoon 15 ml       |   35   3.6   3.6     0       5    0    0   7800
Worcestershire sauce      | soy-sauce       | sauce           | Soy sauces         | fish gluten?          | 2   | teaspoon 5 ml          |  112    26    22     0     1.4  0.1    0   1200
Oyster sauce              | soy-sauce       | sauce           | Soy sauces         | shellfish gluten soya | 4   | tablespoon 15 ml       |  110    25    22   0.3     2.5  0.3    0   3500
Miso paste                |                 | pulse fermented | Soy sauces         | gluten? soya          | 1   | tablespoon 17 g        |  198    20   6.2   5.4    12.8    6    1   3700
Vegetable stock           | soup            | sauce           | Stock              | gluten?               | 2   | cup 250 ml             |    5   0.6   0.3     0     0.3  0.1    0    300
Chicken stock             | soup            | sauce           | Stock              | meat gluten?          | 2   | cup 250 ml             |    8   0.6   0.3     0       1  0.2  0.1    300
Beef stock                | soup            | sauce           | Stock              | meat gluten?          | 2   | cup 250 ml             |    8   0.6   0.3     0       1  0.2  0.1    300
Fish stock                | soup            | sauce           | Stock              | fish gluten?          | 2   | cup 250 ml             |    7   0.4   0.2     0     1.1  0.1    0    300
Stock cube                |                 | sauce           | Stock cubes        | meat? fish? gluten?   | 4   | cube 10 g              |  240    20     5     1      10   13    8  21000
Gravy                     |                 | sauce           | Stock              | meat? milk? gluten?   | 4   | portion 70 ml          |   32   4.5   0.4   0.2     0.5  1.3  0.7    420
Ketchup                   | ketchup         | sauce           | Dips and dressings |                       | 3   | tablespoon 15 g        |  101    26    22   0.3       1  0.1    0    900
Mayonnaise                | mayonnaise      | sauce           | Dips and dressings | egg                   | 3   | tablespoon 15 g        |  680   0.6   0.6     0       1   75    6    635
Vegan mayonnaise          | mayonnaise      | sauce           | Dips and dressings | soya?                 | 4   | tablespoon 15 g        |  610     4     2   0.2     0.5   66    5    600
Caesar dressing           | mayonnaise      | sauce           | Dressings          | meat? fish? egg milk  | 4   | tablespoon 15 g        |  480     4     3   0.3     2.5   50  7.5    900
Mustard                   | mayonnaise      | sauce           | Relishes           | honey? gluten?        | 2   | teaspoon 5 g           |  140     6     4   3.5       7  9.5  0.6   2000
Brown sauce               | soy-sauce       | sauce           | Dips and dressings | gluten?               | 3   | tablespoon 15 g        |  120    27    23   0.7     0.9  0.1    0   1000
Barbecue sauce            | ketchup         | sauce           | Dips and dressings | fish? gluten? soya?   | 4   | tablespoon 15 g        |  170    40    33   0.9     0.8  0.6  0.1   1000
Hoisin sauce              | ketchup         | sauce           | Dips and dressings | gluten sesame? soya   | 4   | tablespoon 17 g        |  220    44    27   2.8     3.3  3.4  0.6   1600
Sweet chilli sauce        | ketchup         | sauce           | Chilli sauces      |                       | 4   | tablespoon 15 g        |  220    53    49   0.7     0.4  0.3    0   1000
Hot sauce                 | ketchup         | sauce           | Chilli sauces      |                       | 2   | teaspoon 5 g           |   30     4     3   1.2     1.2  0.6  0.1   2600
Harissa                   | ketchup         | sauce           | Chilli sauces      |                       | 1   | tablespoon 15 g        |  100     9     6     4       3    5  0.7   1400
Salad cream               | mayonnaise      | sauce           | Dressings          | egg                   | 4   | tablespoon 15 g        |  330    18    16   0.2     1.3   28  2.2    700
Tartare sauce             | mayonnaise      | sauce           | Dips and dressings | egg milk              | 4   | tablespoon 15 g        |  420    10     8   0.5       1   42  3.2    700
Garlic mayonnaise         | mayonnaise      | sauce           | Dips and dressings | egg milk              | 4   | tablespoon 15 g        |  620   2.5   1.8   0.3       1   67  5.2    600
Vinaigrette               | olive-oil       | sauce           | Dressings          | honey?                | 2   | tablespoon 15 ml       |  420     6     5   0.1     0.4   44    5    600
Balsamic vinegar          | soy-sauce       | sauce           | Dressings          |                       | 1   | tablespoon 15 ml       |   76    17    15     0     0.5    0    0     23
Vinegar                   | soy-sauce       | sauce fermented | Vinegar            |                       | 1   | tablespoon 15 ml       |   10   0.3   0.3     0       0    0    0      3
Guacamole                 | avocado         | vegetable       | Dips and dressings | milk? soya?           | 2   | heaped tablespoon 30 g |  160     3   1.2   5.5     1.9 14.5  2.4    250
Salsa                     | tomato          | vegetable       | Dips and dressings |                       | 2   | heaped tablespoon 30 g |   36     6   4.2   1.6     1.3  0.3    0    450
Tzatziki                  | yoghurt         | dairy           | Dips and dressings | milk                  | 2   | heaped tablespoon 30 g |  115     4   3.5   0.5     4.5    9    5    300
Taramasalata              |                 | sauce           | Dips and dressings | fish egg milk         | 4   | heaped tablespoon 30 g |  490     8   1.5   0.7     3.5   49  4.2    600
Chutney                   | jam             | sauce           | Relishes           |                       | 3   | tablespoon 18 g        |  190    45    42   1.3     0.6  0.2    0    500
Cranberry sauce           | jam             | sauce           | Relishes           |                       | 3   | tablespoon 17 g        |  175    42    38     1     0.2  0.1    0     15
Mint sauce                | herbs           | sauce           | Relishes           |                       | 3   | teaspoon 5 g           |  110    23    21   1.5     1.5  0.2    0    800
Horseradish sauce         | mayonnaise      | sauce           | Relishes           | egg? milk?            | 3   | teaspoon 5 g           |  185    16    13   2.3       2   12  1.5    700
Pesto                     | herbs           | sauce           | Pasta sauces       | meat? milk nuts?      | 3   | tablespoon 16 g        |  430     5     3     2       5   43    6   1000
Tomato pasta sauce        | ketchup         | sauce           | Pasta sauces       |                       | 3   | portion 125 g          |   55   7.5   5.5   1.5     1.5  1.8  0.3    350
Cheese sauce              | custard         | sauce           | Pasta sauces       | milk gluten?          | 3   | portion 100 g          |  165     9     4   0.2       7   11  6.5    420
Curry sauce               | curry           | sauce           | Pasta sauces       | milk? gluten?         | 4   | portion 125 g          |   95     9     5   1.4     1.4  5.8  2.2    420
Curry paste               | curry           | sauce           | Curry spices       | fish? shellfish?      | 3   | tablespoon 16 g        |  190     9     4     5     3.5   14  1.6   1700
Cinnamon                  |                 | herb            | Herbs and spices   |                       | 0   | teaspoon 3 g           |  247  27.5   2.2    53       4  1.2  0.3     10
Turmeric                  |                 | herb            | Herbs and spices   |                       | 0   | teaspoon 3 g           |  312    44   3.2  22.7     9.7  3.3  1.8     27
Cumin                     |                 | herb            | Herbs and spices   |                       | 0   | teaspoon 2 g           |  375  33.7   2.3  10.5    17.8 22.3  1.5    168
Ground coriander          |                 | herb            | Herbs and spices   |                       | 0   | teaspoon 2 g           |  325    13     0  41.9    12.4 17.8    1     35
Ground ginger             | ginger          | herb            | Herbs and spices   |                       | 0   | teaspoon 2 g           |  335  57.5   3.4  14.1       9  4.2  2.6     27
Nutmeg                    |                 | herb            | Herbs and spices   |                       | 0   | teaspoon 2 g           |  510  28.5     3  20.8     5.8 36.3 25.9     16
Cardamom                  |                 | herb            | Herbs and spices   |                       | 0   | teaspoon 2 g           |  311  40.5     0    28    10.8  6.7  0.7     18
Mixed spice               |                 | herb            | Herbs and spices   |                       | 0   | teaspoon 2 g           |  330    45     3    21       6    9    3     60
Garlic powder             | garlic          | herb            | Herbs and spices   |                       | 0   | teaspoon 3 g           |  331  63.7   2.4     9    16.6  0.7  0.2     60
Onion powder              | onion           | herb            | Herbs and spices   |                       | 0   | teaspoon 2 g           |  341  63.9   6.6  15.2    10.4    1  0.2     73
Vanilla extract           |                 | herb            | Herbs and spices   | alcohol?              | 1   | teaspoon 4 g           |   56    14    14     0       0    0    0      3
Paprika                   | pepper          | herb            | Herbs and spices   |                       | 0   | teaspoon 2 g           |  282    19  10.3    35      14 12.9  2.1     68
Curry powder              | curry           | herb            | Curry spices       |                       | 0   | teaspoon 2 g           |  325   2.6   2.8    53    14.3   14  1.6     52
Garam masala              | curry           | herb            | Curry spices       |                       | 0   | teaspoon 2 g           |  340    25     3    25      13   15  1.5     90
Chilli flakes             | chilli          | herb            | Herbs and spices   |                       | 0   | pinch 0.5 g            |  350    29  10.3    27      12   17  3.3     30
`;
