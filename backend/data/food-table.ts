/**
 * What members eat. Numbers are for 100 g or 100 ml: kilocalories, then grams of carbohydrate without fibre, sugar,
 * fibre, protein, fat and saturated fat, then milligrams of sodium. A food without numbers can't be scored.
 *
 * - `picture` is the name of a file in assets/images/food.
 * - `upf`: how processed it is, from 0 (not at all) to 4 (ultra-processed, with a high risk).
 * - `portions`: what it is counted in, and the grams or millilitres of one.
 */
export const FOOD_TABLE = `
name                | picture           | kind                | parent             | upf | portions                        | kcal carbs sugar fibre protein  fat  sat sodium
Apple               | apple             | fruit               | Apples and pears   | 0   | apple 150 g                     |   52  11.4  10.4   2.4     0.3  0.2    0      1
Green apple         | green-apple       | fruit               | Apples and pears   | 0   | apple 150 g                     |   52    11   9.6   2.8     0.4  0.2    0      1
Pear                | pear              | fruit               | Apples and pears   | 0   | pear 170 g                      |   57  12.1   9.8   3.1     0.4  0.1    0      1
Banana              | banana            | fruit               | Bananas            | 0   | banana 120 g                    |   89  20.2  12.2   2.6     1.1  0.3  0.1      1
Orange              | orange            | fruit               | Citrus fruit       | 0   | orange 140 g                    |   47   9.4   9.4   2.4     0.9  0.1    0      0
Grapefruit          | grapefruit        | fruit               | Citrus fruit       | 0   | half 120 g                      |   42   9.1   6.9   1.6     0.8  0.1    0      0
Lemon               | lemon             | fruit               | Citrus fruit       | 0   | wedge 10 g                      |   29   6.5   2.5   2.8     1.1  0.3    0      2
Lime                | lime              | fruit               | Citrus fruit       | 0   | wedge 10 g                      |   30   7.7   1.7   2.8     0.7  0.2    0      2
Grapes              | grapes            | fruit               | Grapes             | 0   | handful 80 g                    |   69  17.2  15.5   0.9     0.7  0.2  0.1      2
Strawberries        | strawberries      | fruit               | Berries            | 0   | handful 80 g                    |   32   5.7   4.9     2     0.7  0.3    0      1
Blueberries         | blueberries       | fruit               | Berries            | 0   | handful 80 g                    |   57  12.1    10   2.4     0.7  0.3    0      1
Raspberries         | raspberries       | fruit               | Berries            | 0   | handful 80 g                    |   52   5.4   4.4   6.5     1.2  0.7    0      1
Blackberries        | blackberries      | fruit               | Berries            | 0   | handful 80 g                    |   43   4.3   4.9   5.3     1.4  0.5    0      1
Cherries            | cherries          | fruit               | Stone fruit        | 0   | handful 80 g                    |   63  13.9  12.8   2.1     1.1  0.2    0      0
Peach               | peach             | fruit               | Stone fruit        | 0   | peach 150 g                     |   39     8   8.4   1.5     0.9  0.3    0      0
Mango               | mango             | fruit               | Tropical fruit     | 0   | half 150 g                      |   60  13.4  13.7   1.6     0.8  0.4  0.1      1
Pineapple           | pineapple         | fruit               | Tropical fruit     | 0   | slice 80 g                      |   50  11.7   9.9   1.4     0.5  0.1    0      1
Kiwi                | kiwi              | fruit               | Tropical fruit     | 0   | kiwi 75 g                       |   61  11.7     9     3     1.1  0.5    0      3
Pomegranate seeds   | pomegranate       | fruit               | Tropical fruit     | 0   | tablespoon 20 g                 |   83  14.7  13.7     4     1.7  1.2  0.1      3
Coconut             | coconut           | fruit               | Tropical fruit     | 0   | piece 30 g                      |  354   6.2   6.2     9     3.3 33.5 29.7     20
Melon               | melon             | fruit               | Melons             | 0   | slice 150 g                     |   34   7.3   7.9   0.9     0.8  0.2    0     16
Watermelon          | watermelon        | fruit               | Melons             | 0   | slice 200 g                     |   30   7.2   6.2   0.4     0.6  0.2    0      1
Dates               | dates             | fruit               | Dried fruit        | 0   | date 15 g                       |  282    67    63     8     2.5  0.4    0      2
Raisins             | raisins           | fruit               | Dried fruit        | 0   | tablespoon 15 g                 |  299  75.5    59   3.7     3.1  0.5  0.1     11
Dried cranberries   | dried-cranberries | fruit               | Dried fruit        | 2   | tablespoon 15 g                 |  308    77    65   5.3     0.2  1.1  0.1      5

Avocado             | avocado           | vegetable           | Avocado            | 0   | half 70 g                       |  160   1.8   0.7   6.7       2 14.7  2.1      7
Tomato              | tomato            | vegetable           | Tomatoes           | 0   | tomato 100 g                    |   18   2.7   2.6   1.2     0.9  0.2    0      5
Cherry tomatoes     | tomato            | vegetable           | Tomatoes           | 0   | tomato 15 g                     |   18   2.7   2.6   1.2     0.9  0.2    0      5
Cucumber            | cucumber          | vegetable           | Salad vegetables   | 0   | portion 80 g                    |   15   3.1   1.7   0.5     0.7  0.1    0      2
Celery              |                   | vegetable           | Salad vegetables   | 0   | stick 40 g                      |   14   1.4   1.3   1.6     0.7  0.2    0     80
Lettuce             | lettuce           | vegetable           | Salad vegetables   | 0   | portion 80 g; leaf 10 g         |   15   1.6   0.8   1.3     1.4  0.2    0     28
Carrot              | carrot            | vegetable           | Root vegetables    | 0   | carrot 80 g                     |   41   6.8   4.7   2.8     0.9  0.2    0     69
Beetroot            | beetroot          | vegetable           | Root vegetables    | 0   | portion 80 g                    |   43   6.8   6.8   2.8     1.6  0.2    0     78
Potatoes            | potato            | vegetable           | Potatoes           | 0   | potato 175 g                    |   87  18.3   0.9   1.8     1.9  0.1    0      4
Sweet potato        | sweet-potato      | vegetable           | Potatoes           | 0   | sweet potato 150 g              |   90  17.4   6.5   3.3       2  0.2    0     36
Broccoli            | broccoli          | vegetable           | Cabbage family     | 0   | portion 80 g                    |   34     4   1.7   2.6     2.8  0.4    0     33
Cauliflower         | cauliflower       | vegetable           | Cabbage family     | 0   | portion 80 g                    |   25     3   1.9     2     1.9  0.3  0.1     30
Kale                | kale              | vegetable           | Leafy greens       | 0   | portion 80 g                    |   35   0.3   0.8   4.1     2.9  1.5  0.2     53
Spinach             | spinach           | vegetable           | Leafy greens       | 0   | portion 80 g                    |   23   1.4   0.4   2.2     2.9  0.4  0.1     79
Red cabbage         | red-cabbage       | vegetable           | Cabbage family     | 0   | portion 80 g                    |   31   5.3   3.8   2.1     1.4  0.2    0     27
Pepper              | pepper            | vegetable           | Peppers            | 0   | pepper 160 g                    |   31   3.9   4.2   2.1       1  0.3    0      4
Chilli              | chilli            | vegetable           | Peppers            | 0   | chilli 10 g                     |   40   7.3   5.3   1.5     1.9  0.4    0      9
Aubergine           | aubergine         | vegetable           | Aubergine          | 0   | portion 80 g                    |   25   2.9   3.5     3       1  0.2    0      2
Courgette           |                   | vegetable           | Courgettes         | 0   | courgette 200 g                 |   17   2.1   1.7     1     1.2  0.3  0.1      8
Sweetcorn           | sweetcorn         | vegetable           | Sweetcorn          | 0   | portion 80 g                    |   86  16.3   6.3   2.7     3.3  1.4  0.3     15
Onion               | onion             | vegetable           | Onions and garlic  | 0   | onion 100 g                     |   40   7.6   4.2   1.7     1.1  0.1    0      4
Garlic              | garlic            | vegetable           | Onions and garlic  | 0   | clove 4 g                       |  149    31     1   2.1     6.4  0.5  0.1     17
Mushrooms           | mushrooms         | vegetable           | Mushrooms          | 0   | portion 80 g                    |   22   2.3     2     1     3.1  0.3  0.1      5
Green beans         | green-beans       | vegetable           | Peas and beans     | 0   | portion 80 g                    |   31   4.3   3.3   2.7     1.8  0.2  0.1      6
Peas                | peas              | vegetable           | Peas and beans     | 0   | portion 80 g                    |   81   8.8   5.7   5.7     5.4  0.4  0.1      5
Edamame             | edamame           | pulse               | Peas and beans     | 0   | portion 80 g                    |  121   3.7   2.2   5.2    11.9  5.2  0.6      6
Olives              | olives            | vegetable           | Olives             | 1   | olive 4 g                       |  145   0.5   0.5   3.3       1 15.3    2    735
Sauerkraut          | sauerkraut        | vegetable fermented | Fermented cabbage  | 1   | tablespoon 30 g                 |   19   1.4   1.8   2.9     0.9  0.1    0    661
Kimchi              | kimchi            | vegetable fermented | Fermented cabbage  | 1   | tablespoon 30 g                 |   15   0.8   1.1   1.6     1.1  0.5  0.1    498
Fresh herbs         | herbs             | herb                | Herbs and spices   | 0   | tablespoon 3 g                  |   36   3.5   0.9   3.3       3  0.8  0.1     56
Ginger              | ginger            | herb                | Herbs and spices   | 0   | teaspoon 3 g                    |   80  15.8   1.7     2     1.8  0.8  0.2     13

Chickpeas           | chickpeas         | pulse               | Pulses             | 1   | half tin 120 g                  |  164  19.8   4.8   7.6     8.9  2.6  0.3      7
Green lentils       | lentils           | pulse               | Pulses             | 0   | portion 100 g                   |  116  12.2   1.8   7.9       9  0.4  0.1      2
Red lentils         | red-lentils       | pulse               | Pulses             | 0   | portion 100 g                   |  110    13   1.5   6.5     8.5  0.4  0.1      4
Kidney beans        | kidney-beans      | pulse               | Pulses             | 1   | half tin 120 g                  |  127  16.4   0.3   6.4     8.7  0.5  0.1      2
Black beans         | black-beans       | pulse               | Pulses             | 1   | half tin 120 g                  |  132    15   0.3   8.7     8.9  0.5  0.1      1
White beans         | white-beans       | pulse               | Pulses             | 1   | half tin 120 g                  |  139  18.8   0.3   6.3     9.7  0.4  0.1      6
Baked beans         | baked-beans       | pulse               | Pulses             | 3   | half tin 200 g                  |   81  10.4   4.7     4     4.7  0.4  0.1    250
Tofu                | tofu              | pulse               | Tofu and falafel   | 1   | block 125 g                     |  144   2.8   0.6   2.3      17    9  1.3     14
Falafel             | falafel           | pulse               | Tofu and falafel   | 2   | falafel 20 g                    |  333    27     1     5      13   18  2.4    294
Hummus              | hummus            | pulse               | Dips and dressings | 2   | tablespoon 30 g                 |  237     9   0.6   5.5     7.5   18  2.5    380

White rice          | rice              | refined grain       | Rice and grains    | 1   | portion 180 g                   |  130  27.8   0.1   0.4     2.7  0.3  0.1      1
Brown rice          | brown-rice        | whole grain         | Rice and grains    | 0   | portion 180 g                   |  123  23.8   0.2   1.8     2.7    1  0.3      4
Quinoa              | quinoa            | whole grain         | Rice and grains    | 0   | portion 180 g                   |  120  18.5   0.9   2.8     4.4  1.9  0.2      7
Couscous            | couscous          | refined grain       | Rice and grains    | 1   | portion 180 g                   |  112  21.8   0.1   1.4     3.8  0.2    0      5
Porridge oats       | oats              | whole grain         | Breakfast cereals  | 0   | portion 40 g                    |  379    56     1    10      13  6.5  1.2      6
Porridge with milk  | porridge          | whole grain         | Breakfast cereals  | 1   | bowl 250 g                      |   84    12   4.5   1.2       4  2.3    1     35
Muesli              | muesli            | whole grain         | Breakfast cereals  | 1   | bowl 50 g                       |  366    60    16     8      10    7  1.1     20
Granola             | granola           | whole grain         | Breakfast cereals  | 3   | bowl 50 g                       |  452    58    22     7      10   19  2.5     60
Cornflakes          | cornflakes        | refined grain       | Breakfast cereals  | 4   | bowl 30 g                       |  378    84     8     3       7  0.9  0.2    460
Pasta               | pasta             | refined grain       | Pasta and noodles  | 1   | portion 180 g                   |  157  28.6   0.6   1.8     5.8  0.9  0.2      1
Wholewheat pasta    | spaghetti         | whole grain         | Pasta and noodles  | 1   | portion 180 g                   |  149  25.5   0.8   4.5       6  1.7  0.2      4
Egg noodles         | noodles           | refined grain       | Pasta and noodles  | 2   | portion 150 g                   |  138    24   0.4   1.2     4.5  2.1  0.4    165
White bread         | bread             | refined grain       | Bread              | 4   | slice 40 g                      |  265    47     5   2.7       9  3.2  0.7    490
Wholemeal bread     | bread             | whole grain         | Bread              | 2   | slice 40 g                      |  247    41     4     7      13  3.4  0.7    400
Sourdough bread     | bread             | refined grain       | Bread              | 1   | slice 50 g                      |  256    48   2.6   3.4      10  1.4  0.3    420
Rye bread           | bread             | whole grain         | Bread              | 1   | slice 50 g                      |  230    40   3.4   8.5       7  1.6  0.3    400
Baguette            | baguette          | refined grain       | Bread              | 2   | piece 60 g                      |  274    52   3.5   2.6      10  2.4  0.6    520
Bagel               | bagel             | refined grain       | Bread              | 4   | bagel 85 g                      |  264    51     5   2.3    10.6  1.4  0.3    430
Flatbread           | flatbread         | refined grain       | Bread              | 3   | flatbread 60 g                  |  275    53   1.6   2.2       9  1.2  0.2    536
Croissant           | croissant         | refined grain       | Pastries           | 4   | croissant 60 g                  |  406    43    11   2.6     8.2   21 11.7    384
Plain flour         |                   | refined grain       | Flour              | 0   | tablespoon 10 g                 |  364  73.5   0.3   2.7      10    1  0.2      2
Pretzel             | pretzel           | refined grain       | Pastries           | 3   | pretzel 85 g                    |  310    60     3   2.4       9  3.6  0.8    800
Rice cakes          | rice-cakes        | refined grain       | Crackers           | 2   | rice cake 9 g                   |  387    78   0.9   4.2     8.2  2.8  0.6     30

Chicken breast      | chicken-breast    | poultry             | Meat               | 0   | breast 120 g                    |  165     0     0     0      31  3.6    1     74
Roast chicken       | chicken           | poultry             | Meat               | 0   | leg 110 g                       |  215     0     0     0      24   13  3.6     85
Turkey              | turkey            | poultry             | Meat               | 0   | slice 30 g                      |  135     0     0     0      30  0.7  0.2     60
Beef steak          | beef              | red meat            | Meat               | 0   | steak 170 g                     |  217     0     0     0      26   12  4.7     60
Beef mince          | mince             | red meat            | Meat               | 0   | portion 125 g                   |  250     0     0     0      26   15    6     75
Bacon               | bacon             | processed meat      | Meat               | 4   | rasher 25 g                     |  287     0     0     0      23   22    8   1500
White fish          | fish              | fish                | Fish               | 0   | fillet 140 g                    |  105     0     0     0      23  0.9  0.2     78
Salmon              | salmon            | fish                | Fish               | 0   | fillet 130 g                    |  206     0     0     0      22   12  2.5     60
Tinned tuna         | tuna              | fish                | Fish               | 1   | tin 110 g                       |  116     0     0     0      26  0.8  0.2    250
Prawns              | prawns            | fish                | Seafood            | 0   | portion 80 g                    |   99   0.2     0     0      24  0.3  0.1    111
Crab                | crab              | fish                | Seafood            | 0   | portion 80 g                    |   97     0     0     0      19  1.5  0.1    395
Lobster             | lobster           | fish                | Seafood            | 0   | half 120 g                      |   89     0     0     0      19  0.9  0.2    486
Squid               | squid             | fish                | Seafood            | 0   | portion 100 g                   |   92   3.1     0     0    15.6  1.4  0.4     44
Oysters             | oysters           | fish                | Seafood            | 0   | oyster 15 g                     |   81   4.9     0     0     9.5  2.3  0.5    106
Eggs                | egg               | egg                 | Eggs               | 0   | egg 55 g                        |  143   0.7   0.4     0    12.6  9.5  3.1    142
Boiled eggs         | boiled-eggs       | egg                 | Eggs               | 0   | egg 55 g                        |  155   1.1   1.1     0    12.6 10.6  3.3    124
Fried egg           | fried-egg         | egg                 | Eggs               | 0   | egg 50 g                        |  196   0.8   0.4     0    13.6 14.8  4.3    207

Semi-skimmed milk   | milk              | dairy               | Milk               | 0   | glass 200 ml; splash 30 ml      |   50   4.8   4.8     0     3.6  1.8  1.1     44
Oat drink           | milk              | refined grain       | Milk               | 3   | glass 200 ml; splash 30 ml      |   46   6.6     4   0.8       1  1.5  0.2     40
Kefir               | kefir             | dairy fermented     | Yoghurt and kefir  | 1   | glass 200 ml                    |   55     4     4     0     3.4    3  1.9     40
Double cream        |                   | dairy               | Cream              | 1   | tablespoon 15 ml                |  449   1.7   1.7     0     1.6 47.5 29.7     25
Natural yoghurt     | yoghurt           | dairy fermented     | Yoghurt and kefir  | 1   | pot 150 g                       |   61   4.7   4.7     0     3.5  3.3  2.1     46
Greek yoghurt       | yoghurt           | dairy fermented     | Yoghurt and kefir  | 1   | pot 150 g                       |   97   3.6   3.6     0       9    5  2.4     36
Fruit yoghurt       | yoghurt           | dairy               | Yoghurt and kefir  | 4   | pot 125 g                       |   85    14    13   0.2     4.4    1  0.6     58
Cheddar             | cheese            | dairy fermented     | Cheese             | 1   | slice 30 g                      |  404   0.1   0.1     0      25   33   19    650
Feta                | feta              | dairy fermented     | Cheese             | 1   | portion 30 g                    |  265     4     4     0      14   21 13.7    917
Mozzarella          | mozzarella        | dairy               | Cheese             | 1   | ball 125 g                      |  240     1     1     0      18   18   11    400
Halloumi            | halloumi          | dairy               | Cheese             | 1   | slice 30 g                      |  321     2     2     0      22   25   17   1100
Parmesan            | cheese            | dairy fermented     | Cheese             | 1   | tablespoon 5 g                  |  402     0     0     0      36   29   19    650
Butter              | butter            | fat                 | Fats and oils      | 1   | teaspoon 5 g                    |  717   0.1   0.1     0     0.9   81   51    600
Olive oil           | olive-oil         | fat                 | Fats and oils      | 1   | tablespoon 14 ml; teaspoon 5 ml |  884     0     0     0       0  100   14      2
Coconut milk        | coconut           | fat                 | Coconut            | 1   | tablespoon 15 ml                |  197   2.8   2.8     0       2 21.3 18.9     13

Almonds             | almonds           | nut                 | Nuts               | 0   | handful 30 g                    |  579     9   4.4  12.5      21   50  3.8      1
Walnuts             | walnuts           | nut                 | Nuts               | 0   | handful 30 g                    |  654     7   2.6   6.7      15   65  6.1      2
Cashews             | cashews           | nut                 | Nuts               | 0   | handful 30 g                    |  553    27   5.9   3.3      18   44  7.8     12
Hazelnuts           | hazelnuts         | nut                 | Nuts               | 0   | handful 30 g                    |  628     7   4.3   9.7      15   61  4.5      0
Peanuts             | peanuts           | nut                 | Nuts               | 0   | handful 30 g                    |  567   7.6   4.7   8.5      26   49  6.3     18
Chestnuts           | chestnuts         | nut                 | Nuts               | 0   | handful 50 g                    |  245    48    11     5     3.2  2.2  0.4      2
Mixed nuts          | mixed-nuts        | nut                 | Nuts               | 0   | handful 30 g                    |  607    14   4.4     8      19   54  6.5      5
Trail mix           | trail-mix         | nut                 | Nuts               | 2   | handful 30 g                    |  462    40    35     6      13   29    6     90
Peanut butter       | peanut-butter     | nut                 | Spreads            | 1   | tablespoon 16 g                 |  597    13     6     6      24   51    7    250
Pumpkin seeds       | pumpkin-seeds     | nut                 | Seeds              | 0   | tablespoon 10 g                 |  559   4.7   1.4     6      30   49  8.7      7
Sunflower seeds     | sunflower-seeds   | nut                 | Seeds              | 0   | tablespoon 10 g                 |  584    11   2.6   8.6      21   51  4.5      9
Chia seeds          | chia-seeds        | nut                 | Seeds              | 0   | tablespoon 12 g                 |  486   7.7     0    34      17   31  3.3     16

Jam                 | jam               | sweet               | Spreads            | 3   | tablespoon 15 g                 |  250    60    49   1.1     0.4  0.1    0     30
Honey               | honey             | sweetener           | Sweeteners         | 1   | teaspoon 7 g                    |  304    82    82   0.2     0.3    0    0      4
Sugar               |                   | sweetener           | Sweeteners         | 1   | teaspoon 4 g                    |  400   100   100     0       0    0    0      1
Maple syrup         | honey             | sweetener           | Sweeteners         | 1   | tablespoon 20 g                 |  260    67    60     0       0  0.1    0     12
Salt                | salt              | salt                | Salt               | 1   | pinch 0.5 g                     |    0     0     0     0       0    0    0  38700
Black pepper        |                   | herb                | Spices             | 0   | pinch 0.5 g                     |  251  38.7   0.6  25.3    10.4  3.3  1.4     20
Soy sauce           | soy-sauce         | sauce fermented     | Soy sauces         | 2   | tablespoon 15 ml                |   53     4   0.4   0.8       8  0.6  0.1   5500
Vegetable stock     |                   | sauce               | Stock              | 2   | cup 250 ml                      |    5   0.6   0.3     0     0.3  0.1    0    300
Teriyaki sauce      | soy-sauce         | sauce               | Soy sauces         | 4   | tablespoon 15 ml                |   89    15    14   0.1       6    0    0   3800
Ketchup             | ketchup           | sauce               | Dips and dressings | 3   | tablespoon 15 g                 |  101    26    22   0.3       1  0.1    0    900
Mayonnaise          | mayonnaise        | sauce               | Dips and dressings | 3   | tablespoon 15 g                 |  680   0.6   0.6     0       1   75    6    635
Caesar dressing     | mayonnaise        | sauce               | Dips and dressings | 4   | tablespoon 15 g                 |  480     4     3   0.3     2.5   50  7.5    900

Mixed salad         | salad             | vegetable           | Salads             | 0   | bowl 100 g                      |   20   2.5     2   1.6     1.3  0.2    0     16
Tomato soup         | soup              | dish                | Soups              | 3   | bowl 300 g                      |   57   6.8     5   0.7     0.9    3  0.4    230
Vegetable soup      | vegetable-soup    | dish                | Soups              | 1   | bowl 300 g                      |   45     6     3   2.1     1.6  1.2  0.2    180
Bean stew           | stew              | dish                | Stews and curries  | 1   | bowl 350 g                      |   95    10     3     4       5  3.2  0.6    200
Chicken curry       | curry             | dish                | Stews and curries  | 1   | bowl 350 g                      |  130     9   2.5   1.4       9    6  1.8    260
Chilli con carne    | chilli-con-carne  | dish                | Stews and curries  | 1   | bowl 350 g                      |  118     8   2.5     3       9    5  1.8    240
Vegetable stir-fry  | stir-fry          | dish                | Stir-fries         | 1   | bowl 300 g                      |   80     7     4   2.8       3    4  0.6    290
Paella              | paella            | dish                | Rice dishes        | 1   | plate 350 g                     |  140    18     1     1       8    4  0.8    280
Ramen               | ramen             | dish                | Noodle soups       | 2   | bowl 500 g                      |   85     9     1   0.8       5    3  0.9    420
Sushi               | sushi             | dish                | Rice dishes        | 1   | piece 30 g                      |  145    27     4   0.8       5  1.5  0.3    330
Dumplings           | dumplings         | dish                | Dumplings          | 2   | dumpling 25 g                   |  200    24     2   1.5       8  7.5    2    420
Pizza               | pizza             | dish                | Pizza              | 3   | slice 100 g                     |  266    31   3.6   2.3      11   10  4.5    598
Burger              | burger            | dish                | Burgers            | 4   | burger 220 g                    |  250    23     5   1.3      13   12  4.8    450
Hot dog             | hot-dog           | dish                | Burgers            | 4   | hot dog 150 g                   |  275    22     5     1      10   16    6    700
Sandwich            | sandwich          | dish                | Sandwiches         | 3   | sandwich 180 g                  |  225    25     3     2      11    9    3    480
Filled wrap         | wrap              | dish                | Sandwiches         | 3   | wrap 200 g                      |  205    23   2.5   2.2      10    8  2.4    450
Taco                | taco              | dish                | Tacos and burritos | 2   | taco 100 g                      |  220    20   1.8     3       9   11    4    400
Burrito             | burrito           | dish                | Tacos and burritos | 2   | burrito 300 g                   |  190    23   1.5     3       8    7  2.8    420
Chips               | chips             | dish                | Potatoes           | 3   | portion 150 g                   |  290    36   0.3   3.5     3.4   14  2.3    210
Pie                 | pie               | dish                | Pies               | 3   | slice 150 g                     |  280    27     3   1.3       8   16    7    420
Pancakes            | pancakes          | dish                | Pancakes           | 2   | pancake 60 g                    |  227    28     5     1     6.4   10    3    439
Waffles             | waffles           | dish                | Pancakes           | 3   | waffle 75 g                     |  291    33     5   1.3       8   14    3    511

Biscuit             | biscuit           | sweet               | Biscuits and bars  | 4   | biscuit 15 g                    |  480    64    30   2.4       6   22   10    350
Granola bar         | granola           | sweet               | Biscuits and bars  | 4   | bar 40 g                        |  430    62    30     5       7   16  3.5    180
Cake                | cake              | sweet               | Cakes              | 4   | slice 80 g                      |  380    52    34     1       5   17    7    300
Muffin              | muffin            | sweet               | Cakes              | 4   | muffin 100 g                    |  390    50    30   1.5       6   19    4    350
Doughnut            | doughnut          | sweet               | Cakes              | 4   | doughnut 60 g                   |  420    48    20   1.7       5   23   10    330
Custard             | custard           | sweet               | Desserts           | 3   | pot 125 g                       |  105    16    12     0     3.3    3  1.8     55
Ice cream           | ice-cream         | sweet               | Desserts           | 4   | scoop 60 g                      |  207    23    21   0.7     3.5   11  6.8     80
Sweets              | sweets            | sweet               | Sweets             | 4   | handful 30 g                    |  380    94    65     0     0.5  0.2  0.1     50
Milk chocolate      | chocolate         | sweet               | Chocolate          | 4   | square 10 g                     |  535    56    52     3     7.7   30   18     79
Dark chocolate      | chocolate         | dark chocolate      | Chocolate          | 2   | square 10 g                     |  598    35    24    11     7.8   43   24     20
Popcorn             | popcorn           | whole grain         | Crisps and popcorn | 1   | bowl 20 g                       |  440    58   0.9    13      11   15  1.8    300
Crisps              | crisps            | snack               | Crisps and popcorn | 4   | bag 25 g                        |  530    50   0.6     4       6   34    3    520

Test muffin         | muffin            | sweet               | Test meals         | 4   | pair of muffins 190 g           |  400    44    24   1.1       5   22    9    280
Test cookie         | biscuit           | sweet               | Test meals         | 4   | pack of cookies 120 g           |  470    62    28   1.6       6   21    9    300

Water               | water             | water               | Water              | 0   | glass 250 ml                    |    0     0     0     0       0    0    0      2
Coffee              | coffee            | coffee and tea      | Coffee and tea     | 0   | cup 200 ml                      |    1     0     0     0     0.1    0    0      2
Tea                 | tea               | coffee and tea      | Coffee and tea     | 0   | cup 200 ml                      |    1     0     0     0       0    0    0      3
Green tea           | green-tea         | coffee and tea      | Coffee and tea     | 0   | cup 200 ml                      |    1     0     0     0     0.2    0    0      1
Orange juice        | orange-juice      | drink               | Juices             | 1   | glass 150 ml                    |   45  10.2   8.4   0.2     0.7  0.2    0      1
Apple juice         | apple             | drink               | Juices             | 1   | glass 150 ml                    |   46  11.1   9.6   0.2     0.1  0.1    0      4
Fruit smoothie      | smoothie          | drink               | Juices             | 1   | glass 250 ml                    |   55    12  10.5   1.2     0.7  0.2    0      5
Cola                | soft-drink        | drink               | Soft drinks        | 4   | can 330 ml                      |   42  10.6  10.6     0       0    0    0      4
Diet cola           | soft-drink        | diet drink          | Soft drinks        | 4   | can 330 ml                      |    1     0     0     0       0    0    0     10
Kombucha            | kombucha          | drink fermented     | Soft drinks        | 1   | bottle 330 ml                   |   16   3.5   3.2     0       0    0    0      4
Elderflower cordial |                   | drink               | Soft drinks        | 3   | glass 250 ml                    |
Birch water         |                   | drink               | Soft drinks        | 1   | glass 250 ml                    |
Beer                | beer              | alcohol             | Alcohol            | 1   | pint 568 ml; bottle 330 ml      |   43   3.6     0     0     0.5    0    0      4
Red wine            | wine              | alcohol             | Alcohol            | 1   | glass 175 ml                    |   85   2.6   0.6     0     0.1    0    0      4
Fibre powder        | sunflower-seeds   | powder              | Supplements        | 2   | scoop 10 g                      |  200     8     0    80       2    1  0.2     20
Plenta              | pumpkin-seeds     | powder              | Supplements        | 1   | scoop 10 g                      |  380     9   2.5    50      16   18  2.2     60
Plenta+             | mixed-nuts        | powder              | Supplements        | 1   | scoop 10 g                      |  385     9   2.5    50      17   18  2.2     60
Multivitamin        |                   | supplement          | Supplements        | 2   | tablet 1 g                      |    0     0     0     0       0    0    0      0
`;
