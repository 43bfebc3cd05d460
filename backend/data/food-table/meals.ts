export const MEALS = `
name                               | picture          | kind      | parent             | upf | portions           | kcal carbs sugar fibre protein  fat sat sodium
Mixed salad                        | salad            | vegetable | Salads             | 0   | bowl 100 g         |   20   2.5     2   1.6     1.3  0.2   0     16
Caesar salad                       | salad            | dish      | Salads             | 3   | bowl 250 g         |  150     6   1.6   1.2       5 11.5 2.6    320
Chicken salad                      | salad            | dish      | Salads             | 1   | bowl 300 g         |   95     3     2   1.4      10  4.8 0.9    160
Greek salad                        | salad            | dish      | Salads             | 1   | bowl 250 g         |  110   3.5     3   1.2     3.4  9.2 3.6    350
Tuna salad                         | salad            | dish      | Salads             | 1   | bowl 300 g         |  100   3.5   1.8   1.3     8.5  5.5 0.9    220
Pasta salad                        | pasta            | dish      | Salads             | 3   | portion 200 g      |  180    21   2.5   1.5     4.5  8.2 1.2    300
Potato salad                       | potato           | dish      | Salads             | 3   | portion 150 g      |  145    13   1.8   1.4     1.8  9.3   1    290
Couscous salad                     | couscous         | dish      | Salads             | 1   | portion 200 g      |  150    20     3   2.3     4.3  5.3 0.8    220
Quinoa salad                       | quinoa           | dish      | Salads             | 1   | portion 200 g      |  140    15   2.4   2.8     4.4    6 0.9    170
Lentil salad                       | lentils          | dish      | Salads             | 1   | portion 200 g      |  125  11.5     2   4.8     6.3  4.8 0.9    210
Tomato and mozzarella salad        | mozzarella       | dish      | Salads             | 1   | plate 200 g        |  140   2.4   2.2   0.8       7 11.2 5.2    200
Coleslaw                           | red-cabbage      | dish      | Salads             | 3   | tablespoon 45 g    |  170     6   5.5   1.6       1 15.5 1.3    230
Tomato soup                        | soup             | dish      | Soups              | 3   | bowl 300 g         |   57   6.8     5   0.7     0.9    3 0.4    230
Vegetable soup                     | vegetable-soup   | dish      | Soups              | 1   | bowl 300 g         |   45     6     3   2.1     1.6  1.2 0.2    180
Chicken soup                       | soup             | dish      | Soups              | 2   | bowl 300 g         |   45     4   1.2   0.6     4.2  1.3 0.3    280
Lentil soup                        | soup             | dish      | Soups              | 1   | bowl 300 g         |   70   8.5   1.8   2.6     4.2  1.6 0.3    240
Leek and potato soup               | soup             | dish      | Soups              | 2   | bowl 300 g         |   60     7   1.5     1     1.5  2.8 1.4    240
Mushroom soup                      | soup             | dish      | Soups              | 3   | bowl 300 g         |   55   4.5     1   0.4     1.3  3.6 1.2    250
Minestrone                         | vegetable-soup   | dish      | Soups              | 1   | bowl 300 g         |   50     7   2.5   1.8       2  1.2 0.2    230
Pumpkin soup                       | soup             | dish      | Soups              | 1   | bowl 300 g         |   48     6     3   1.3     1.1    2 0.9    210
Pea soup                           | soup             | dish      | Soups              | 1   | bowl 300 g         |   75     9   1.5     3     4.8  1.5 0.4    260
Miso soup                          | soup             | dish      | Soups              | 1   | bowl 200 g         |   20   1.5   0.6   0.5     1.5  0.7 0.1    380
Bean stew                          | stew             | dish      | Stews and curries  | 1   | bowl 350 g         |   95    10     3     4       5  3.2 0.6    200
Chicken curry                      | curry            | dish      | Stews and curries  | 1   | bowl 350 g         |  130     9   2.5   1.4       9    6 1.8    260
Chilli con carne                   | chilli-con-carne | dish      | Stews and curries  | 1   | bowl 350 g         |  118     8   2.5     3       9    5 1.8    240
Goulash                            | stew             | dish      | Stews and curries  | 1   | bowl 350 g         |  105     6   2.2   1.1       9  4.8 1.7    260
Chicken tikka masala               | curry            | dish      | Stews and curries  | 3   | portion 350 g      |  140     6     4   1.2    10.5    8   3    320
Chicken korma                      | curry            | dish      | Stews and curries  | 3   | portion 350 g      |  175     7   4.5   1.2      10 11.8 5.5    280
Butter chicken                     | curry            | dish      | Stews and curries  | 2   | portion 350 g      |  155   5.5   3.8     1    10.5   10   5    310
Thai green curry                   | curry            | dish      | Stews and curries  | 2   | portion 350 g      |  125   4.5   2.5     1     7.5  8.5 5.8    330
Katsu curry                        | curry            | dish      | Stews and curries  | 3   | plate 500 g        |  165    20   2.5   1.2     7.5    6 1.5    300
Vegetable curry                    | curry            | dish      | Stews and curries  | 1   | bowl 350 g         |   90     9   3.5   2.6     2.3  4.5 1.2    240
Chickpea curry                     | curry            | dish      | Stews and curries  | 1   | bowl 350 g         |  115    11     3   3.8     4.6  5.2 1.2    240
Dal                                | curry            | dish      | Stews and curries  | 1   | bowl 300 g         |  105  11.5   1.2   3.4     5.8  3.6 1.3    230
Beef stew                          | stew             | dish      | Stews and curries  | 1   | bowl 350 g         |  105   6.5   1.8     1     9.5  4.4 1.6    240
Chicken casserole                  | stew             | dish      | Stews and curries  | 1   | bowl 350 g         |  100   5.5   1.8     1    10.5  3.8   1    230
Tagine                             | stew             | dish      | Stews and curries  | 1   | bowl 350 g         |  120    10     6     2     8.5  4.8 1.3    210
Ratatouille                        | stew             | dish      | Stews and curries  | 1   | bowl 250 g         |   65     5   4.3     2     1.2    4 0.6    150
Vegetable stir-fry                 | stir-fry         | dish      | Stir-fries         | 1   | bowl 300 g         |   80     7     4   2.8       3    4 0.6    290
Chow mein                          | noodles          | dish      | Stir-fries         | 3   | portion 350 g      |  145    17   2.2   1.3     7.5    5 0.9    420
Pad thai                           | noodles          | dish      | Stir-fries         | 2   | portion 350 g      |  165  21.5   5.5   1.1     7.6  5.3 0.9    400
Chicken stir-fry                   | stir-fry         | dish      | Stir-fries         | 1   | bowl 300 g         |  105     6   3.6   1.5    10.5    4 0.7    330
Sweet and sour chicken             |                  | dish      | Stir-fries         | 4   | portion 350 g      |  180    21    12   0.8     9.5  6.5 0.9    300
Beef in black bean sauce           | stir-fry         | dish      | Stir-fries         | 3   | portion 350 g      |  115   5.5   2.5     1    10.5  5.5 1.5    480
Paella                             | paella           | dish      | Rice dishes        | 1   | plate 350 g        |  140    18     1     1       8    4 0.8    280
Sushi                              | sushi            | dish      | Rice dishes        | 1   | piece 30 g         |  145    27     4   0.8       5  1.5 0.3    330
Risotto                            | rice             | dish      | Rice dishes        | 1   | plate 350 g        |  140    20   0.7   0.6     3.8  4.8 2.4    310
Egg fried rice                     | rice             | dish      | Rice dishes        | 2   | portion 250 g      |  170    26   0.6   0.8     4.6    5 0.9    290
Biryani                            | rice             | dish      | Rice dishes        | 2   | plate 400 g        |  160  18.5   1.4     1       8  5.8 1.6    300
Jollof rice                        | rice             | dish      | Rice dishes        | 1   | plate 300 g        |  150    25     2   1.2       3    4 0.6    280
Poke bowl                          | sushi            | dish      | Rice dishes        | 1   | bowl 450 g         |  130    16   2.4   1.3     7.6  3.7 0.7    300
Sashimi                            | salmon           | dish      | Rice dishes        | 0   | slice 15 g         |  160     0     0     0    21.5    8 1.6     50
Ramen                              | ramen            | dish      | Noodle soups       | 2   | bowl 500 g         |   85     9     1   0.8       5    3 0.9    420
Pho                                | ramen            | dish      | Noodle soups       | 1   | bowl 500 g         |   55   7.5   0.8   0.4       4  0.9 0.3    380
Instant noodles                    | noodles          | dish      | Noodle soups       | 4   | pot 300 g          |  130    17     1   0.8     2.8  5.3 2.5    480
Dumplings                          | dumplings        | dish      | Dumplings          | 2   | dumpling 25 g      |  200    24     2   1.5       8  7.5   2    420
Spring rolls                       |                  | dish      | Dumplings          | 3   | spring roll 50 g   |  230    25   2.5     2       5   12   2    430
Samosa                             |                  | dish      | Dumplings          | 3   | samosa 60 g        |  260    27   2.5     3       5 14.5 2.5    400
Onion bhaji                        | falafel          | dish      | Dumplings          | 3   | bhaji 40 g         |  270    21   4.5   4.5       6 17.5 1.6    400
Pierogi                            | dumplings        | dish      | Dumplings          | 2   | pierogi 30 g       |  190    28   1.2   1.6       6  5.5   2    380
Pizza                              | pizza            | dish      | Pizza              | 3   | slice 100 g        |  266    31   3.6   2.3      11   10 4.5    598
Margherita pizza                   | pizza            | dish      | Pizza              | 3   | slice 100 g        |  250    32   3.5   2.2    10.5  8.2   4    480
Pepperoni pizza                    | pizza            | dish      | Pizza              | 4   | slice 110 g        |  285    30   3.4   2.1    12.5 12.5 5.4    680
Vegetable pizza                    | pizza            | dish      | Pizza              | 3   | slice 110 g        |  230    30   3.8   2.7       9  7.5 3.4    440
Burger                             | burger           | dish      | Burgers            | 4   | burger 220 g       |  250    23     5   1.3      13   12 4.8    450
Hot dog                            | hot-dog          | dish      | Burgers            | 4   | hot dog 150 g      |  275    22     5     1      10   16   6    700
Cheeseburger                       | burger           | dish      | Burgers            | 4   | burger 200 g       |  265    22     5   1.2      14 13.5   6    560
Chicken burger                     | burger           | dish      | Burgers            | 4   | burger 200 g       |  245    25     4   1.5    12.5 10.5 1.8    470
Fish burger                        | burger           | dish      | Burgers            | 4   | burger 180 g       |  255    27     4   1.5    10.5 11.5 2.2    430
Vegetable burger                   | burger           | dish      | Burgers            | 4   | burger 200 g       |  215    28     5   3.5       7    8 1.5    430
Sandwich                           | sandwich         | dish      | Sandwiches         | 3   | sandwich 180 g     |  225    25     3     2      11    9   3    480
Filled wrap                        | wrap             | dish      | Sandwiches         | 3   | wrap 200 g         |  205    23   2.5   2.2      10    8 2.4    450
Falafel wrap                       | wrap             | dish      | Sandwiches         | 2   | wrap 280 g         |  210    25   2.5     4     6.5    9 1.3    420
Cheese sandwich                    | sandwich         | dish      | Sandwiches         | 3   | sandwich 150 g     |  290    27   2.6     2    12.5   14   8    560
Ham sandwich                       | sandwich         | dish      | Sandwiches         | 4   | sandwich 150 g     |  215    27   2.8     2      12    6 2.4    620
Ham and cheese toastie             | sandwich         | dish      | Sandwiches         | 4   | toastie 170 g      |  270    26   2.8   1.8      15 11.5 6.2    700
Chicken sandwich                   | sandwich         | dish      | Sandwiches         | 3   | sandwich 180 g     |  220    24   2.5     2    13.5  7.2 1.2    410
Tuna sandwich                      | sandwich         | dish      | Sandwiches         | 3   | sandwich 180 g     |  230    24   2.6     2      12    9 1.2    430
Egg sandwich                       | sandwich         | dish      | Sandwiches         | 3   | sandwich 170 g     |  235    23   2.3   1.9     9.5   11   2    420
Bacon, lettuce and tomato sandwich | sandwich         | dish      | Sandwiches         | 4   | sandwich 190 g     |  245    23     3   1.9    10.5   12   3    620
Bacon roll                         | sandwich         | dish      | Sandwiches         | 4   | roll 120 g         |  290    28     3   1.7      15 12.5 4.3    950
Club sandwich                      | sandwich         | dish      | Sandwiches         | 3   | sandwich 270 g     |  230    20   2.6   1.5      13 10.5 2.4    480
Chicken wrap                       | wrap             | dish      | Sandwiches         | 3   | wrap 210 g         |  215    22   2.3   1.9      12  8.5 1.8    440
Panini                             | sandwich         | dish      | Sandwiches         | 3   | panini 200 g       |  260    28   2.4   1.8    12.5 10.5   5    560
Bagel with cream cheese            | bagel            | dish      | Sandwiches         | 4   | bagel 125 g        |  265    36   4.6   1.7       9    9 5.4    390
Bagel with salmon and cream cheese | bagel            | dish      | Sandwiches         | 4   | bagel 160 g        |  240    28   3.7   1.3      12  8.5 4.5    560
Avocado toast                      | avocado          | dish      | Sandwiches         | 1   | slice 110 g        |  200    20   1.6   4.5       5 10.5 1.6    260
Beans on toast                     | baked-beans      | dish      | Sandwiches         | 4   | portion 270 g      |  130  19.5   4.6   3.4       6  1.7 0.4    330
Cheese on toast                    | bread            | dish      | Sandwiches         | 3   | slice 70 g         |  330    29     3   1.7    14.5 16.5 9.8    600
Buttered toast                     | bread            | dish      | Sandwiches         | 4   | slice 40 g         |  340    45   4.8   2.5     8.2 13.5 7.5    540
Toast with jam                     | jam              | dish      | Sandwiches         | 4   | slice 55 g         |  300    50    17     2     6.2  7.5 4.4    360
Taco                               | taco             | dish      | Tacos and burritos | 2   | taco 100 g         |  220    20   1.8     3       9   11   4    400
Burrito                            | burrito          | dish      | Tacos and burritos | 2   | burrito 300 g      |  190    23   1.5     3       8    7 2.8    420
Burrito bowl                       | burrito          | dish      | Tacos and burritos | 2   | bowl 450 g         |  135  14.5   1.6     3     7.6    5 1.7    280
Quesadilla                         |                  | dish      | Tacos and burritos | 3   | quesadilla 180 g   |  270    24   1.8   1.9      12 13.5 6.5    560
Fajitas                            | wrap             | dish      | Tacos and burritos | 2   | fajita 160 g       |  165    17   2.6   1.9      10  5.8 1.9    360
Chips                              | chips            | dish      | Potatoes           | 3   | portion 150 g      |  290    36   0.3   3.5     3.4   14 2.3    210
Mashed potatoes                    | potato           | dish      | Potatoes           | 1   | portion 180 g      |  105  14.5   1.2   1.3     1.9  4.3 2.7    180
Roast potatoes                     | potato           | dish      | Potatoes           | 1   | portion 150 g      |  150  23.5   0.8   2.3     2.8  4.6 0.6     60
Potato wedges                      | chips            | dish      | Potatoes           | 3   | portion 150 g      |  170    25   0.8   2.6     2.8    6 0.8    260
Sweet potato fries                 | chips            | dish      | Potatoes           | 3   | portion 150 g      |  200    27     9     4       2  8.5 0.9    240
Hash brown                         |                  | dish      | Potatoes           | 4   | hash brown 60 g    |  240    25   0.6   2.4     2.5   14 1.6    420
Baked potato with beans            | potato           | dish      | Potatoes           | 2   | potato 350 g       |   95    16   2.3   2.9     3.3  0.9 0.3    130
Baked potato with cheese           | potato           | dish      | Potatoes           | 1   | potato 270 g       |  150    17   1.2   2.2       6  5.8 3.6    150
Baked potato with tuna             | potato           | dish      | Potatoes           | 2   | potato 320 g       |  130  14.5   1.2   1.9     7.3  4.5 0.6    150
Pie                                | pie              | dish      | Pies               | 3   | slice 150 g        |  280    27     3   1.3       8   16   7    420
Shepherd's pie                     | pie              | dish      | Pies               | 1   | portion 350 g      |  115     9   1.6   1.1     6.8  5.6 2.5    210
Fish pie                           | pie              | dish      | Pies               | 1   | portion 350 g      |  110     9   1.3   0.8     7.2  4.9 2.5    220
Chicken pie                        | pie              | dish      | Pies               | 3   | pie 200 g          |  260    22   1.5   1.2     9.5 14.5   6    350
Pasty                              | pie              | dish      | Pies               | 3   | pasty 200 g        |  275    25   1.4   1.5       7   16 7.2    400
Quiche                             |                  | dish      | Pies               | 2   | slice 140 g        |  260    17     2     1       9   17 7.8    320
Sausage roll                       |                  | dish      | Pies               | 4   | sausage roll 100 g |  340    25   1.5   1.4     9.5   22 9.5    550
Pancakes                           | pancakes         | dish      | Pancakes           | 2   | pancake 60 g       |  227    28     5     1     6.4   10   3    439
Waffles                            | waffles          | dish      | Pancakes           | 3   | waffle 75 g        |  291    33     5   1.3       8   14   3    511
French toast                       |                  | dish      | Pancakes           | 2   | slice 70 g         |  230    24     5   1.2     8.5 10.5   4    320
Crêpe                              | pancakes         | dish      | Pancakes           | 2   | crêpe 60 g         |  205    25     5   0.9     6.5  8.3 3.6    200
Spaghetti bolognese                | spaghetti        | dish      | Pasta dishes       | 1   | plate 400 g        |  130    15   2.2   1.3     7.2  4.2 1.5    190
Spaghetti carbonara                | spaghetti        | dish      | Pasta dishes       | 2   | plate 350 g        |  205    20   0.9     1       9  9.8 4.2    340
Pasta with tomato sauce            | pasta            | dish      | Pasta dishes       | 2   | plate 350 g        |  115  19.5   2.8   1.5     3.7  2.3 0.4    170
Pasta with pesto                   | pasta            | dish      | Pasta dishes       | 3   | plate 300 g        |  215    25     1   1.7     6.3  9.8 1.7    240
Lasagne                            |                  | dish      | Pasta dishes       | 3   | portion 350 g      |  145  12.5   2.8   1.1     8.2  6.8 3.2    300
Vegetable lasagne                  |                  | dish      | Pasta dishes       | 3   | portion 350 g      |  120    13     3   1.6     4.8  5.2 2.5    260
Macaroni cheese                    | pasta            | dish      | Pasta dishes       | 3   | portion 300 g      |  180  18.5   2.3     1     7.4  8.3 4.8    320
Tuna pasta bake                    | pasta            | dish      | Pasta dishes       | 2   | portion 350 g      |  150    16     2   1.2     9.5    5 2.4    260
Fried chicken                      |                  | dish      | Takeaway           | 4   | piece 110 g        |  260    10   0.2   0.6      20 15.5   3    550
Fish and chips                     |                  | dish      | Takeaway           | 3   | portion 450 g      |  235    22   0.6   1.9     9.5   12 1.6    220
Doner kebab                        | wrap             | dish      | Takeaway           | 4   | kebab 350 g        |  225    17     2   1.3    12.5 11.8 4.8    560
Chicken kebab                      | wrap             | dish      | Takeaway           | 2   | kebab 330 g        |  170  16.5     2   1.4      13  5.4 1.2    400
Onion rings                        |                  | dish      | Takeaway           | 4   | ring 15 g          |  330    34   4.5   2.4       4   19 2.5    450
Currywurst                         | hot-dog          | dish      | Takeaway           | 4   | portion 250 g      |  220    11   8.5   0.7     9.5 15.5 5.8    750
Nachos with cheese                 |                  | dish      | Takeaway           | 4   | portion 200 g      |  310    29   2.2   3.4       8 17.5   6    520
Full breakfast                     |                  | dish      | Cooked plates      | 4   | plate 500 g        |  190   9.5     2   1.6    10.5   12 3.8    560
Sausage and mash                   |                  | dish      | Cooked plates      | 4   | plate 450 g        |  145  11.5   1.6   1.1     5.8  8.2 3.2    350
Roast dinner                       |                  | dish      | Cooked plates      | 1   | plate 500 g        |  120   9.5     2   1.6      10  4.4 1.3    180
Cauliflower cheese                 | cauliflower      | dish      | Cooked plates      | 1   | portion 250 g      |  105   4.8   2.8   1.4     5.8  6.8 3.8    200
Stuffed peppers                    | pepper           | dish      | Cooked plates      | 1   | half pepper 150 g  |  105   9.5     3   1.8     5.2  4.8 1.9    190
Moussaka                           |                  | dish      | Cooked plates      | 1   | portion 350 g      |  135   7.5     3   1.7     7.2  8.4 3.2    220
Meatballs in tomato sauce          | stew             | dish      | Cooked plates      | 2   | portion 300 g      |  135     6   3.4   1.1       9  8.2   3    310
`;
