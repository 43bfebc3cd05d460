/**
 * Supplies rows for pulses, grains, breads, pastries and baking goods as one multi-line string,
 * with a header line naming the pipe-separated columns. A portions cell can list several sizes
 * split by semicolons, each a label, an amount and a unit. Nutrition figures are per 100 g or 100
 * ml, so Egg noodles at 138 kcal give 207 for the 150 g portion and 179.4 for the 130 g nest.
 * Spaces separate tags in holds, where a trailing question mark is part of the tag: Bagel has
 * plain gluten but sesame? and soya?. In kind, a space can also fall inside a phrase, as in
 * refined grain.
 */
export const PULSES_AND_GRAINS = `
name                | picture      | kind            | parent             | holds                       | upf | portions                   | kcal carbs sugar fibre protein  fat  sat sodium
Chickpeas           | chickpeas    | pulse           | Pulses             |                             | 1   | half tin 120 g             |  164  19.8   4.8   7.6     8.9  2.6  0.3      7
Green lentils       | lentils      | pulse           | Pulses             |                             | 0   | portion 100 g              |  116  12.2   1.8   7.9       9  0.4  0.1      2
Red lentils         | red-lentils  | pulse           | Pulses             |                             | 0   | portion 100 g              |  110    13   1.5   6.5     8.5  0.4  0.1      4
Kidney beans        | kidney-beans | pulse           | Pulses             |                             | 1   | half tin 120 g             |  127  16.4   0.3   6.4     8.7  0.5  0.1      2
Black beans         | black-beans  | pulse           | Pulses             |                             | 1   | half tin 120 g             |  132    15   0.3   8.7     8.9  0.5  0.1      1
White beans         | white-beans  | pulse           | Pulses             |                             | 1   | half tin 120 g             |  139  18.8   0.3   6.3     9.7  0.4  0.1      6
Baked beans         | baked-beans  | pulse           | Pulses             |                             | 3   | half tin 200 g             |   81  10.4   4.7     4     4.7  0.4  0.1    250
Butter beans        | white-beans  | pulse           | Pulses             |                             | 1   | half tin 120 g             |  104    14   0.9   5.9     7.3  0.5  0.1      5
Pinto beans         | kidney-beans | pulse           | Pulses             |                             | 1   | half tin 120 g             |  143  17.2   0.3     9       9  0.7  0.1      1
Split peas          | red-lentils  | pulse           | Pulses             |                             | 0   | portion 100 g              |  118  12.8   2.9   8.3     8.3  0.4  0.1      2
Refried beans       | kidney-beans | pulse           | Pulses             | meat?                       | 3   | portion 120 g              |   92  10.2   0.5   4.7     5.2  2.4  0.7    350
Mixed beans         | kidney-beans | pulse           | Pulses             |                             | 1   | half tin 120 g             |  116  13.6     1     7     7.5  0.7  0.1     10
Tofu                | tofu         | pulse           | Tofu and falafel   | soya                        | 1   | block 125 g                |  144   2.8   0.6   2.3      17    9  1.3     14
Falafel             | falafel      | pulse           | Tofu and falafel   | gluten? sesame?             | 2   | falafel 20 g               |  333    27     1     5      13   18  2.4    294
Smoked tofu         | tofu         | pulse           | Tofu and falafel   | soya                        | 2   | block 100 g                |  172   1.9   0.8     2    19.5  9.4  1.5    420
Tempeh              | tofu         | pulse fermented | Tofu and falafel   | soya                        | 1   | portion 100 g              |  192   3.6     0     4    20.3 10.8  2.5      9
Hummus              | hummus       | pulse           | Dips and dressings | sesame                      | 2   | heaped tablespoon 30 g     |  237     9   0.6   5.5     7.5   18  2.5    380
Soya mince          | mince        | pulse           | Meat-free          | soya                        | 3   | portion 100 g              |  105     4     1   5.5      16    2  0.5    180
Meat-free burger    | burger       | pulse           | Meat-free          | egg? milk? gluten? soya?    | 4   | burger 110 g               |  210     9   1.5   4.5      16   12    4    420
Vegan burger        | burger       | pulse           | Meat-free          | gluten? soya?               | 4   | burger 110 g               |  210     9   1.5   4.5      16   12    4    420
Meat-free sausage   | hot-dog      | pulse           | Meat-free          | egg? milk? gluten? soya?    | 4   | sausage 50 g               |  190     9   1.8     4      13 10.5  2.2    560
Vegan sausage       | hot-dog      | pulse           | Meat-free          | gluten? soya?               | 4   | sausage 50 g               |  190     9   1.8     4      13 10.5  2.2    560
Meat-free nuggets   | falafel      | pulse           | Meat-free          | egg? milk? gluten? soya?    | 4   | nugget 20 g                |  230    18   1.2   4.5      13   11  1.2    480
Vegan nuggets       | falafel      | pulse           | Meat-free          | gluten? soya?               | 4   | nugget 20 g                |  230    18   1.2   4.5      13   11  1.2    480
Soya milk           | milk         | pulse           | Milk               | soya                        | 3   | glass 200 ml; splash 30 ml |   39   2.3     2   0.6     3.3  1.8  0.3     40

White rice          | rice         | refined grain   | Rice and grains    |                             | 1   | portion 180 g              |  130  27.8   0.1   0.4     2.7  0.3  0.1      1
Brown rice          | brown-rice   | whole grain     | Rice and grains    |                             | 0   | portion 180 g              |  123  23.8   0.2   1.8     2.7    1  0.3      4
Quinoa              | quinoa       | whole grain     | Rice and grains    |                             | 0   | portion 180 g              |  120  18.5   0.9   2.8     4.4  1.9  0.2      7
Couscous            | couscous     | refined grain   | Rice and grains    | gluten                      | 1   | portion 180 g              |  112  21.8   0.1   1.4     3.8  0.2    0      5
Basmati rice        | rice         | refined grain   | Rice and grains    |                             | 1   | portion 180 g              |  128  27.6   0.1   0.7       3  0.3  0.1      1
Wild rice           | brown-rice   | whole grain     | Rice and grains    |                             | 0   | portion 180 g              |  101  19.5   0.7   1.8       4  0.3    0      3
Bulgur wheat        | couscous     | whole grain     | Rice and grains    | gluten                      | 0   | portion 180 g              |   83  14.1   0.1   4.5     3.1  0.2    0      5
Pearl barley        | brown-rice   | whole grain     | Rice and grains    | gluten                      | 1   | portion 180 g              |  123  24.4   0.3   3.8     2.3  0.4  0.1      3
Buckwheat           | quinoa       | whole grain     | Rice and grains    |                             | 0   | portion 180 g              |   92  17.2   0.9   2.7     3.4  0.6  0.1      4
Spelt               | brown-rice   | whole grain     | Rice and grains    | gluten                      | 0   | portion 180 g              |  127  22.5     0   3.9     5.5  0.9    0      5
Polenta             | couscous     | refined grain   | Rice and grains    |                             | 1   | portion 180 g              |   70  14.5   0.2     1     1.6  0.4  0.1     90
Porridge oats       | oats         | whole grain     | Breakfast cereals  | gluten                      | 0   | portion 40 g               |  379    56     1    10      13  6.5  1.2      6
Porridge with milk  | porridge     | whole grain     | Breakfast cereals  | milk gluten                 | 1   | bowl 250 g                 |   84    12   4.5   1.2       4  2.3    1     35
Muesli              | muesli       | whole grain     | Breakfast cereals  | milk? gluten nuts? sesame?  | 1   | bowl 50 g                  |  366    60    16     8      10    7  1.1     20
Granola             | granola      | whole grain     | Breakfast cereals  | honey? gluten nuts? sesame? | 3   | bowl 50 g                  |  452    58    22     7      10   19  2.5     60
Cornflakes          | cornflakes   | refined grain   | Breakfast cereals  | gluten?                     | 4   | bowl 30 g                  |  378    84     8     3       7  0.9  0.2    460
Porridge with water | porridge     | whole grain     | Breakfast cereals  | gluten                      | 1   | bowl 250 g                 |   54     8   0.1   1.4     1.9  0.9  0.2      4
Overnight oats      | oats         | whole grain     | Breakfast cereals  | milk? gluten nuts?          | 1   | bowl 250 g                 |  128  16.5     6   2.6       5    4  1.3     40
Instant porridge    | porridge     | whole grain     | Breakfast cereals  | milk? gluten                | 4   | sachet 36 g                |  384    64    20   7.5       9    7  1.2     15
Gluten-free oats    | oats         | whole grain     | Gluten-free oats   |                             | 0   | portion 40 g               |  379    56     1    10      13  6.5  1.2      6
Bran flakes         | cornflakes   | whole grain     | Wheat cereals      | gluten                      | 4   | bowl 40 g                  |  356    65    20    15      10  2.3  0.5    360
Wheat biscuits      | cornflakes   | whole grain     | Wheat cereals      | gluten                      | 2   | biscuit 20 g               |  362    69   4.4    10      12    2  0.6    110
Shredded wheat      | cornflakes   | whole grain     | Wheat cereals      | gluten                      | 1   | biscuit 22 g               |  367    67   0.7    12      12  2.2  0.5     20
Rice pops           | cornflakes   | refined grain   | Breakfast cereals  | gluten?                     | 4   | bowl 30 g                  |  387    86     8     2       7  1.2  0.3    410
Frosted flakes      | cornflakes   | refined grain   | Breakfast cereals  | gluten?                     | 4   | bowl 30 g                  |  375    87    37     2     4.5  0.6  0.1    330
Chocolate cereal    | cornflakes   | refined grain   | Breakfast cereals  | milk? gluten                | 4   | bowl 30 g                  |  386    78    28     5     7.5  3.5  1.2    250
Honey hoops         | cornflakes   | whole grain     | Breakfast cereals  | honey gluten nuts           | 4   | bowl 30 g                  |  384    74    24   8.5     8.5  4.2  0.9    300
Pasta               | pasta        | refined grain   | Pasta and noodles  | gluten                      | 1   | portion 180 g              |  157  28.6   0.6   1.8     5.8  0.9  0.2      1
Wholewheat pasta    | spaghetti    | whole grain     | Pasta and noodles  | gluten                      | 1   | portion 180 g              |  149  25.5   0.8   4.5       6  1.7  0.2      4
Egg noodles         | noodles      | refined grain   | Pasta and noodles  | egg gluten                  | 2   | portion 150 g; nest 130 g  |  138    24   0.4   1.2     4.5  2.1  0.4    165
Rice noodles        | noodles      | refined grain   | Pasta and noodles  |                             | 2   | portion 150 g              |  108    23     0     1     1.8  0.2    0     19
Udon noodles        | noodles      | refined grain   | Pasta and noodles  | gluten                      | 2   | portion 200 g              |  127    26   0.3   1.2     3.5  0.5  0.1    180
Spaghetti           | spaghetti    | refined grain   | Pasta and noodles  | gluten                      | 1   | portion 180 g              |  157  28.6   0.6   1.8     5.8  0.9  0.2      1
Gnocchi             | pasta        | refined grain   | Pasta and noodles  | egg? milk gluten            | 3   | portion 180 g              |  159    33   0.6   1.7       4  0.5  0.1    420
Ravioli             | dumplings    | refined grain   | Pasta and noodles  | meat? egg? milk gluten      | 3   | portion 200 g              |  195    26   1.8   1.9     8.2    6  2.9    330
Tortellini          | dumplings    | refined grain   | Pasta and noodles  | meat? egg? milk gluten      | 3   | portion 200 g              |  205    28   1.7     2     8.6  6.1  2.8    360
Gluten-free pasta   | pasta        | refined grain   | Pasta and noodles  |                             | 2   | portion 180 g              |  160    34   0.3   1.2     3.2  0.7  0.2      3
White bread         | bread        | refined grain   | Bread              | gluten soya?                | 4   | slice 40 g                 |  265    47     5   2.7       9  3.2  0.7    490
Wholemeal bread     | bread        | whole grain     | Bread              | gluten soya?                | 2   | slice 40 g                 |  247    41     4     7      13  3.4  0.7    400
Sourdough bread     | bread        | refined grain   | Bread              | gluten                      | 1   | slice 50 g                 |  256    48   2.6   3.4      10  1.4  0.3    420
Rye bread           | bread        | whole grain     | Bread              | gluten                      | 1   | slice 50 g                 |  230    40   3.4   8.5       7  1.6  0.3    400
Baguette            | baguette     | refined grain   | Bread              | gluten                      | 2   | piece 60 g                 |  274    52   3.5   2.6      10  2.4  0.6    520
Bagel               | bagel        | refined grain   | Bread              | gluten sesame? soya?        | 4   | bagel 85 g                 |  264    51     5   2.3    10.6  1.4  0.3    430
Flatbread           | flatbread    | refined grain   | Bread              | gluten                      | 3   | flatbread 60 g             |  275    53   1.6   2.2       9  1.2  0.2    536
Seeded bread        | bread        | whole grain     | Bread              | gluten sesame? soya?        | 2   | slice 45 g                 |  272    37   3.5     7    11.5    7    1    400
Toast               | bread        | refined grain   | Bread              | gluten soya?                | 4   | slice 33 g                 |  295    53   5.6     3     9.6  3.5  0.8    550
Gluten-free bread   | bread        | refined grain   | Bread              | egg? milk? soya?            | 4   | slice 35 g                 |  245    42     4     6       4    6  0.6    440
Fruit bread         | bread        | refined grain   | Bread              | milk? gluten soya?          | 4   | slice 40 g                 |  275    51    18   3.2       8  3.8  1.2    330
Bread roll          | bread        | refined grain   | Bread              | gluten soya?                | 3   | roll 60 g                  |  265    48     4   2.8       9  3.2  0.7    460
Burger bun          | bread        | refined grain   | Bread              | milk? gluten sesame? soya?  | 4   | bun 60 g                   |  280    48     7   2.6       9    5  1.1    450
Ciabatta            | baguette     | refined grain   | Bread              | gluten                      | 2   | roll 80 g                  |  265    49   2.5   2.6     9.5  3.6  0.6    520
Focaccia            | flatbread    | refined grain   | Bread              | gluten                      | 2   | piece 60 g                 |  290    44     2   2.6       8  8.5  1.3    560
Brioche             | bread        | refined grain   | Bread              | egg milk gluten soya?       | 4   | slice 35 g                 |  365    48    13     2       9 14.5    8    380
Garlic bread        | baguette     | refined grain   | Bread              | milk? gluten soya?          | 4   | slice 25 g                 |  340    41     3   2.6       8 15.5    7    460
English muffin      | bread        | refined grain   | Bread              | milk? gluten soya?          | 4   | muffin 65 g                |  230    43     3   2.6     9.5  1.8  0.4    420
Crumpet             | bread        | refined grain   | Bread              | milk? gluten                | 3   | crumpet 50 g               |  185    37     2     2     6.2  0.9  0.2    530
Naan                | flatbread    | refined grain   | Bread              | milk? gluten                | 3   | naan 130 g                 |  290    48     4   2.6     8.8  6.5  1.4    460
Pitta bread         | flatbread    | refined grain   | Bread              | gluten                      | 2   | pitta 60 g                 |  260    51     3     3       9  1.3  0.2    420
Chapati             | flatbread    | whole grain     | Bread              | gluten                      | 1   | chapati 50 g               |  280    44   2.5   6.5       9    6    1    300
Tortilla wrap       | flatbread    | refined grain   | Bread              | gluten                      | 4   | wrap 62 g                  |  300    49   2.5     3       8    7  2.8    520
Corn tortilla       | taco         | whole grain     | Bread              |                             | 2   | tortilla 26 g              |  218  38.3   0.9   6.3     5.7  2.9  0.5     45
Croissant           | croissant    | refined grain   | Pastries           | egg? milk gluten            | 4   | croissant 60 g             |  406    43    11   2.6     8.2   21 11.7    384
Pretzel             | pretzel      | refined grain   | Pastries           | gluten                      | 3   | pretzel 85 g               |  310    60     3   2.4       9  3.6  0.8    800
Pain au chocolat    | croissant    | refined grain   | Pastries           | egg milk gluten             | 4   | pastry 70 g                |  420    44    14   2.8     7.5   23   13    330
Almond croissant    | croissant    | refined grain   | Pastries           | egg milk gluten nuts        | 4   | croissant 90 g             |  430    41    17     3     8.5   25   11    300
Danish pastry       | croissant    | refined grain   | Pastries           | egg? milk gluten nuts?      | 4   | pastry 85 g                |  375    46    20   1.8       6 18.5    9    310
Cinnamon bun        | croissant    | refined grain   | Pastries           | egg milk gluten             | 4   | bun 90 g                   |  360    50    21     2     6.5 14.5    6    330
Scone               |              | refined grain   | Pastries           | egg milk gluten             | 3   | scone 70 g                 |  362    53    14     2     7.5   13    7    500
Hot cross bun       | bread        | refined grain   | Pastries           | egg milk gluten soya?       | 4   | bun 65 g                   |  290    52    21     3       8    5    2    250
Yorkshire pudding   |              | refined grain   | Pastries           | egg milk gluten             | 3   | pudding 25 g               |  290    33     2   1.8       9 13.5    3    450
Plain flour         | flour        | refined grain   | Flour              | gluten                      | 0   | tablespoon 8 g             |  364  73.5   0.3   2.7      10    1  0.2      2
Puff pastry         | croissant    | refined grain   | Pastries           | milk? gluten                | 4   | portion 60 g               |  400    34   1.2   1.8     5.5   27   13    380
Shortcrust pastry   | pie          | refined grain   | Pastries           | milk? gluten                | 3   | portion 60 g               |  450    45     1     2       6   27   11    350
Filo pastry         |              | refined grain   | Pastries           | gluten                      | 2   | sheet 40 g                 |  300    60   1.5   2.3       8  2.5  0.4    400
Wholemeal flour     | flour        | whole grain     | Flour              | gluten                      | 0   | tablespoon 8 g             |  340    61   1.5  10.7      13  2.5  0.4      2
Gluten-free flour   | flour        | refined grain   | Flour              |                             | 2   | tablespoon 8 g             |  353    79   0.4     2     5.5    1  0.2      5
Cornflour           | flour        | refined grain   | Flour              |                             | 1   | tablespoon 8 g             |  355    87     0   0.9     0.3  0.1    0      9
Baking powder       |              | refined grain   | Baking powder      | gluten?                     | 1   | teaspoon 4 g               |  163  37.8     0     0     5.2    0    0  11800
Bicarbonate of soda |              | refined grain   | Baking powder      |                             | 1   | teaspoon 4 g               |    0     0     0     0       0    0    0  27360
Dried yeast         |              | sauce           | Yeast              |                             | 0   | teaspoon 3 g               |  325  14.3     0  26.9    40.4  7.6    1     51
Breadcrumbs         | bread        | refined grain   | Breadcrumbs        | gluten soya?                | 2   | tablespoon 8 g             |  360    69     4     4      12    3  0.7    600
Rice cakes          | rice-cakes   | refined grain   | Crackers           |                             | 2   | rice cake 9 g              |  387    78   0.9   4.2     8.2  2.8  0.6     30
Crispbread          | rice-cakes   | whole grain     | Crackers           | gluten sesame?              | 2   | slice 10 g                 |  340    62   1.2    16     9.5  1.6  0.3    430
Oatcakes            | biscuit      | whole grain     | Crackers           | gluten                      | 2   | oatcake 10 g               |  440    54   1.5    10      11   18    4    680
Crackers            | biscuit      | refined grain   | Crackers           | gluten                      | 4   | cracker 7 g                |  430    66     3     3      10   14    3    600
Breadsticks         | pretzel      | refined grain   | Crackers           | gluten sesame?              | 3   | breadstick 6 g             |  410    68     4   3.5      12    9  1.3    700
Corn cakes          | rice-cakes   | whole grain     | Crackers           |                             | 2   | corn cake 7 g              |  380    78   0.7     6       8  2.5  0.4    150
`;
