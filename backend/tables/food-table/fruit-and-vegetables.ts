export const FRUIT_AND_VEGETABLES = `
name               | picture           | kind                | parent                   | holds            | upf | portions                              | kcal carbs sugar fibre protein  fat  sat sodium
Apple              | apple             | fruit               | Apples and pears         |                  | 0   | apple 150 g                           |   52  11.4  10.4   2.4     0.3  0.2    0      1
Green apple        | green-apple       | fruit               | Apples and pears         |                  | 0   | apple 150 g                           |   52    11   9.6   2.8     0.4  0.2    0      1
Pear               | pear              | fruit               | Apples and pears         |                  | 0   | pear 170 g                            |   57  12.1   9.8   3.1     0.4  0.1    0      1
Apple sauce        | apple             | fruit               | Apples and pears         |                  | 1   | heaped tablespoon 30 g                |   48  10.2   9.4   1.2     0.2  0.1    0      2
Banana             | banana            | fruit               | Bananas                  |                  | 0   | banana 120 g                          |   89  20.2  12.2   2.6     1.1  0.3  0.1      1
Plantain           | banana            | fruit               | Bananas                  |                  | 0   | plantain 180 g                        |  122  29.6    15   2.3     1.3  0.4  0.1      4
Orange             | orange            | fruit               | Citrus fruit             |                  | 0   | orange 140 g                          |   47   9.4   9.4   2.4     0.9  0.1    0      0
Grapefruit         | grapefruit        | fruit               | Grapefruit               |                  | 0   | half 120 g                            |   42   9.1   6.9   1.6     0.8  0.1    0      0
Lemon              | lemon             | fruit               | Lemons and limes         |                  | 0   | wedge 10 g                            |   29   6.5   2.5   2.8     1.1  0.3    0      2
Lime               | lime              | fruit               | Lemons and limes         |                  | 0   | wedge 10 g                            |   30   7.7   1.7   2.8     0.7  0.2    0      2
Clementine         | orange            | fruit               | Citrus fruit             |                  | 0   | clementine 75 g                       |   47  10.3   9.2   1.7     0.9  0.2    0      1
Grapes             | grapes            | fruit               | Grapes                   |                  | 0   | handful 80 g; bunch 150 g             |   69  17.2  15.5   0.9     0.7  0.2  0.1      2
Strawberries       | strawberries      | fruit               | Berries                  |                  | 0   | handful 80 g                          |   32   5.7   4.9     2     0.7  0.3    0      1
Blueberries        | blueberries       | fruit               | Berries                  |                  | 0   | handful 80 g                          |   57  12.1    10   2.4     0.7  0.3    0      1
Raspberries        | raspberries       | fruit               | Berries                  |                  | 0   | handful 80 g                          |   52   5.4   4.4   6.5     1.2  0.7    0      1
Blackberries       | blackberries      | fruit               | Berries                  |                  | 0   | handful 80 g                          |   43   4.3   4.9   5.3     1.4  0.5    0      1
Cranberries        | cherries          | fruit               | Berries                  |                  | 0   | handful 80 g                          |   46   8.4   4.3   3.6     0.5  0.1    0      2
Blackcurrants      | blueberries       | fruit               | Berries                  |                  | 0   | handful 80 g                          |   63   8.5     8   6.9     1.4  0.4    0      2
Gooseberries       | grapes            | fruit               | Berries                  |                  | 0   | handful 80 g                          |   44   5.9   5.9   4.3     0.9  0.6    0      1
Mixed berries      | raspberries       | fruit               | Berries                  |                  | 0   | handful 80 g                          |   46   7.4   6.6     4     0.9  0.4    0      1
Cherries           | cherries          | fruit               | Stone fruit              |                  | 0   | handful 80 g                          |   63  13.9  12.8   2.1     1.1  0.2    0      0
Peach              | peach             | fruit               | Stone fruit              |                  | 0   | peach 150 g                           |   39     8   8.4   1.5     0.9  0.3    0      0
Plum               | peach             | fruit               | Stone fruit              |                  | 0   | plum 65 g                             |   46    10   9.9   1.4     0.7  0.3    0      0
Nectarine          | peach             | fruit               | Stone fruit              |                  | 0   | nectarine 140 g                       |   44   8.9   7.9   1.7     1.1  0.3    0      0
Apricots           | peach             | fruit               | Stone fruit              |                  | 0   | apricot 40 g                          |   48   9.1   9.2     2     1.4  0.4    0      1
Figs               | figs              | fruit               | Stone fruit              |                  | 0   | fig 50 g                              |   74  16.3  16.3   2.9     0.8  0.3  0.1      1
Rhubarb            |                   | fruit               | Rhubarb                  |                  | 0   | portion 80 g                          |   21   2.7   1.1   1.8     0.9  0.2  0.1      4
Tinned peaches     | peach             | fruit               | Stone fruit              |                  | 2   | half tin 120 g                        |   54  12.5    12   1.3     0.5    0    0      5
Mango              | mango             | fruit               | Tropical fruit           |                  | 0   | half 150 g                            |   60  13.4  13.7   1.6     0.8  0.4  0.1      1
Pineapple          | pineapple         | fruit               | Tropical fruit           |                  | 0   | slice 80 g                            |   50  11.7   9.9   1.4     0.5  0.1    0      1
Kiwi               | kiwi              | fruit               | Tropical fruit           |                  | 0   | kiwi 75 g                             |   61  11.7     9     3     1.1  0.5    0      3
Pomegranate seeds  | pomegranate       | fruit               | Tropical fruit           |                  | 0   | tablespoon 11 g                       |   83  14.7  13.7     4     1.7  1.2  0.1      3
Coconut            | coconut           | fruit               | Fresh coconut            |                  | 0   | piece 30 g                            |  354   6.2   6.2     9     3.3 33.5 29.7     20
Desiccated coconut | coconut           | fruit               | Fresh coconut            |                  | 1   | tablespoon 5 g                        |  660   7.4   7.4  16.3     6.9 64.5 57.2     37
Papaya             |                   | fruit               | Tropical fruit           |                  | 0   | half 150 g                            |   43   9.1   7.8   1.7     0.5  0.3  0.1      8
Passion fruit      |                   | fruit               | Tropical fruit           |                  | 0   | passion fruit 20 g                    |   97    13  11.2  10.4     2.2  0.7  0.1     28
Lychees            |                   | fruit               | Tropical fruit           |                  | 0   | lychee 10 g                           |   66  15.2  15.2   1.3     0.8  0.4  0.1      1
Persimmon          |                   | fruit               | Tropical fruit           |                  | 0   | persimmon 170 g                       |   70    15  12.5   3.6     0.6  0.2    0      1
Fruit salad        | fruit-salad       | fruit               | Tropical fruit           |                  | 0   | bowl 150 g                            |   50    11    10   1.7     0.6  0.2    0      3
Tinned pineapple   | pineapple         | fruit               | Tropical fruit           |                  | 2   | ring 40 g                             |   60  14.5    14   0.8     0.4  0.1    0      1
Melon              | melon             | fruit               | Melons                   |                  | 0   | slice 150 g                           |   34   7.3   7.9   0.9     0.8  0.2    0     16
Watermelon         | watermelon        | fruit               | Melons                   |                  | 0   | slice 200 g                           |   30   7.2   6.2   0.4     0.6  0.2    0      1
Dates              | dates             | fruit               | Dried fruit              |                  | 0   | date 15 g                             |  282    67    63     8     2.5  0.4    0      2
Raisins            | raisins           | fruit               | Dried fruit              |                  | 0   | tablespoon 10 g                       |  299  75.5    59   3.7     3.1  0.5  0.1     11
Dried cranberries  | dried-cranberries | fruit               | Dried fruit              |                  | 2   | tablespoon 10 g                       |  308    77    65   5.3     0.2  1.1  0.1      5
Prunes             | dates             | fruit               | Dried fruit              |                  | 0   | prune 8 g                             |  240  56.8    38   7.1     2.2  0.4  0.1      2
Dried apricots     | peach             | fruit               | Dried fruit              |                  | 1   | apricot 8 g                           |  241  55.3  53.4   7.3     3.4  0.5    0     10
Dried figs         | dates             | fruit               | Dried fruit              |                  | 0   | fig 20 g                              |  249    54  47.9   9.8     3.3  0.9  0.1     10
Dried mango        | mango             | fruit               | Dried fruit              |                  | 2   | handful 30 g                          |  319    76    66   2.4     2.5  1.2  0.3     50
Banana chips       | banana            | fruit               | Dried fruit              |                  | 3   | handful 30 g                          |  519  50.7  35.3   7.7     2.3 33.6   29      6

Avocado            | avocado           | vegetable           | Avocado                  |                  | 0   | half 70 g                             |  160   1.8   0.7   6.7       2 14.7  2.1      7
Tomato             | tomato            | vegetable           | Tomatoes                 |                  | 0   | tomato 100 g                          |   18   2.7   2.6   1.2     0.9  0.2    0      5
Cherry tomatoes    | tomato            | vegetable           | Tomatoes                 |                  | 0   | tomato 15 g                           |   18   2.7   2.6   1.2     0.9  0.2    0      5
Tinned tomatoes    | tomato            | vegetable           | Tomatoes                 |                  | 1   | half tin 200 g                        |   21   3.4   3.3     1     1.1  0.2    0     30
Tomato purée       | tomato            | vegetable           | Tomatoes                 |                  | 1   | tablespoon 15 g                       |   82  14.8  12.2   4.1     4.3  0.5  0.1     59
Sun-dried tomatoes | tomato            | vegetable           | Tomatoes                 |                  | 1   | piece 5 g                             |  213  17.5    14   5.8     5.1   14  1.9    266
Cucumber           | cucumber          | vegetable           | Salad vegetables         |                  | 0   | portion 80 g                          |   15   3.1   1.7   0.5     0.7  0.1    0      2
Celery             | celery            | vegetable           | Salad vegetables         |                  | 0   | stick 40 g                            |   14   1.4   1.3   1.6     0.7  0.2    0     80
Lettuce            | lettuce           | vegetable           | Salad vegetables         |                  | 0   | portion 80 g; leaf 10 g               |   15   1.6   0.8   1.3     1.4  0.2    0     28
Radishes           | radishes          | vegetable           | Salad vegetables         |                  | 0   | radish 10 g                           |   16   1.8   1.9   1.6     0.7  0.1    0     39
Fennel             |                   | vegetable           | Salad vegetables         |                  | 0   | portion 80 g                          |   31   4.2   3.9   3.1     1.2  0.2  0.1     52
Gherkins           | cucumber          | vegetable           | Salad vegetables         |                  | 2   | gherkin 30 g                          |   14   1.9   1.3     1     0.5  0.3    0    800
Carrot             | carrot            | vegetable           | Root vegetables          |                  | 0   | carrot 80 g                           |   41   6.8   4.7   2.8     0.9  0.2    0     69
Beetroot           | beetroot          | vegetable           | Root vegetables          |                  | 0   | portion 80 g                          |   43   6.8   6.8   2.8     1.6  0.2    0     78
Parsnips           |                   | vegetable           | Root vegetables          |                  | 0   | parsnip 90 g                          |   75  13.1   4.8   4.9     1.2  0.3  0.1     10
Swede              |                   | vegetable           | Root vegetables          |                  | 0   | portion 80 g                          |   37   6.3   4.5   2.3     1.1  0.2    0     12
Turnip             |                   | vegetable           | Root vegetables          |                  | 0   | portion 80 g                          |   28   4.6   3.8   1.8     0.9  0.1    0     67
Celeriac           |                   | vegetable           | Root vegetables          |                  | 0   | portion 80 g                          |   42   7.4   1.6   1.8     1.5  0.3  0.1    100
Potatoes           | potato            | vegetable           | Potatoes                 |                  | 0   | potato 175 g                          |   87  18.3   0.9   1.8     1.9  0.1    0      4
Sweet potato       | sweet-potato      | vegetable           | Potatoes                 |                  | 0   | sweet potato 150 g                    |   90  17.4   6.5   3.3       2  0.2    0     36
New potatoes       | potato            | vegetable           | Potatoes                 |                  | 0   | potato 40 g                           |   75  16.1   1.3   1.7     1.7  0.1    0      6
Baked potato       | potato            | vegetable           | Potatoes                 |                  | 0   | potato 200 g                          |   97  19.8   1.4   2.6     2.5  0.1    0     10
Broccoli           | broccoli          | vegetable           | Cabbage family           |                  | 0   | portion 80 g                          |   34     4   1.7   2.6     2.8  0.4    0     33
Cauliflower        | cauliflower       | vegetable           | Cabbage family           |                  | 0   | portion 80 g                          |   25     3   1.9     2     1.9  0.3  0.1     30
Red cabbage        | red-cabbage       | vegetable           | Cabbage family           |                  | 0   | portion 80 g                          |   31   5.3   3.8   2.1     1.4  0.2    0     27
Brussels sprouts   | brussels-sprouts  | vegetable           | Cabbage family           |                  | 0   | portion 80 g                          |   43   5.2   2.2   3.8     3.4  0.3  0.1     25
Cabbage            | lettuce           | vegetable           | Cabbage family           |                  | 0   | portion 80 g                          |   25   3.3   3.2   2.5     1.3  0.1    0     18
Pak choi           | lettuce           | vegetable           | Cabbage family           |                  | 0   | portion 80 g                          |   13   1.2   1.2     1     1.5  0.2    0     65
Kale               | kale              | vegetable           | Leafy greens             |                  | 0   | portion 80 g                          |   35   0.3   0.8   4.1     2.9  1.5  0.2     53
Spinach            | spinach           | vegetable           | Leafy greens             |                  | 0   | portion 80 g                          |   23   1.4   0.4   2.2     2.9  0.4  0.1     79
Rocket             | salad             | vegetable           | Leafy greens             |                  | 0   | handful 20 g                          |   25   2.1   2.1   1.6     2.6  0.7  0.1     27
Watercress         | herbs             | vegetable           | Leafy greens             |                  | 0   | handful 20 g                          |   11   0.8   0.2   0.5     2.3  0.1    0     41
Chard              | spinach           | vegetable           | Leafy greens             |                  | 0   | portion 80 g                          |   19   2.1   1.1   1.6     1.8  0.2    0    213
Spring greens      | kale              | vegetable           | Leafy greens             |                  | 0   | portion 80 g                          |   33   1.4   1.3   3.4       3    1  0.1     20
Pepper             | pepper            | vegetable           | Peppers                  |                  | 0   | pepper 160 g                          |   31   3.9   4.2   2.1       1  0.3    0      4
Chilli             | chilli            | vegetable           | Peppers                  |                  | 0   | chilli 10 g                           |   40   7.3   5.3   1.5     1.9  0.4    0      9
Roasted peppers    | pepper            | vegetable           | Peppers                  |                  | 1   | portion 80 g                          |   45     5   4.5   1.9       1    2  0.3    200
Jalapeños          | chilli            | vegetable           | Peppers                  |                  | 1   | tablespoon 15 g                       |   27   2.1   2.1   2.6     0.9  0.9  0.1   1200
Aubergine          | aubergine         | vegetable           | Aubergine                |                  | 0   | portion 80 g                          |   25   2.9   3.5     3       1  0.2    0      2
Courgette          | courgette         | vegetable           | Courgettes               |                  | 0   | courgette 200 g                       |   17   2.1   1.7     1     1.2  0.3  0.1      8
Roasted vegetables | roast-vegetables  | vegetable           | Courgettes               |                  | 1   | portion 150 g                         |   78     8     6   2.9     1.6    4  0.6    120
Sweetcorn          | sweetcorn         | vegetable           | Sweetcorn                |                  | 0   | portion 80 g                          |   86  16.3   6.3   2.7     3.3  1.4  0.3     15
Corn on the cob    | sweetcorn         | vegetable           | Sweetcorn                |                  | 0   | cob 150 g                             |   96  18.6   4.5   2.4     3.4  1.5  0.2      1
Onion              | onion             | vegetable           | Onions and garlic        |                  | 0   | onion 100 g                           |   40   7.6   4.2   1.7     1.1  0.1    0      4
Garlic             | garlic            | herb                | Garlic                   |                  | 0   | clove 4 g                             |  149    31     1   2.1     6.4  0.5  0.1     17
Leeks              | leeks             | vegetable           | Onions and garlic        |                  | 0   | leek 160 g                            |   61  12.4   3.9   1.8     1.5  0.3    0     20
Spring onions      | spring-onions     | vegetable           | Onions and garlic        |                  | 0   | spring onion 10 g                     |   32   4.7   2.3   2.6     1.8  0.2    0     16
Pickled onions     | onion             | vegetable           | Onions and garlic        |                  | 2   | onion 15 g                            |   24   4.5   3.5   1.2     0.9  0.2    0    450
Mushrooms          | mushrooms         | vegetable           | Mushrooms                |                  | 0   | portion 80 g                          |   22   2.3     2     1     3.1  0.3  0.1      5
Green beans        | green-beans       | vegetable           | Peas and beans           |                  | 0   | portion 80 g                          |   31   4.3   3.3   2.7     1.8  0.2  0.1      6
Peas               | peas              | vegetable           | Peas and beans           |                  | 0   | portion 80 g                          |   81   8.8   5.7   5.7     5.4  0.4  0.1      5
Edamame            | edamame           | pulse               | Peas and beans           | soya             | 0   | portion 80 g                          |  121   3.7   2.2   5.2    11.9  5.2  0.6      6
Mangetout          | green-beans       | vegetable           | Peas and beans           |                  | 0   | portion 80 g                          |   42   4.9     4   2.6     2.8  0.2    0      4
Sugar snap peas    | green-beans       | vegetable           | Peas and beans           |                  | 0   | portion 80 g                          |   42   4.9     4   2.6     2.8  0.2    0      4
Broad beans        | edamame           | vegetable           | Peas and beans           |                  | 0   | portion 80 g                          |   88  12.5     9   5.4     7.9  0.7  0.1     25
Runner beans       | green-beans       | vegetable           | Peas and beans           |                  | 0   | portion 80 g                          |   26   3.2   2.8   2.6     1.6  0.4  0.1      2
Okra               | okra              | vegetable           | Peas and beans           |                  | 0   | portion 80 g                          |   33   4.3   1.5   3.2     1.9  0.2    0      7
Bean sprouts       |                   | vegetable           | Peas and beans           |                  | 0   | portion 80 g                          |   30   4.1   4.1   1.8       3  0.2    0      6
Mixed vegetables   | mixed-vegetables  | vegetable           | Peas and beans           |                  | 0   | portion 80 g                          |   60   8.5   3.5     4     3.1  0.4  0.1     35
Olives             | olives            | vegetable           | Olives                   |                  | 1   | olive 4 g                             |  145   0.5   0.5   3.3       1 15.3    2    735
Capers             |                   | vegetable           | Olives                   |                  | 1   | teaspoon 5 g                          |   23   1.7   0.4   3.2     2.4  0.9  0.2   2350
Sauerkraut         | sauerkraut        | vegetable fermented | Fermented cabbage        |                  | 1   | heaped tablespoon 30 g                |   19   1.4   1.8   2.9     0.9  0.1    0    661
Kimchi             | kimchi            | vegetable fermented | Fermented cabbage        | fish? shellfish? | 1   | heaped tablespoon 30 g                |   15   0.8   1.1   1.6     1.1  0.5  0.1    498
Fresh herbs        | herbs             | herb                | Herbs and spices         |                  | 0   | tablespoon 3 g; sprig 1 g; bunch 25 g |   36   3.5   0.9   3.3       3  0.8  0.1     56
Ginger             | ginger            | herb                | Herbs and spices         |                  | 0   | teaspoon 3 g                          |   80  15.8   1.7     2     1.8  0.8  0.2     13
Asparagus          | asparagus         | vegetable           | Asparagus and artichokes |                  | 0   | portion 80 g                          |   20   1.8   1.9   2.1     2.2  0.1    0      2
Artichoke hearts   |                   | vegetable           | Asparagus and artichokes |                  | 1   | heart 30 g                            |   47   5.1     1   5.4     3.3  0.2    0     94
Butternut squash   | butternut-squash  | vegetable           | Pumpkins and squashes    |                  | 0   | portion 80 g                          |   45   9.7   2.2     2       1  0.1    0      4
Pumpkin            | pumpkin           | vegetable           | Pumpkins and squashes    |                  | 0   | portion 80 g                          |   26     6   2.8   0.5       1  0.1  0.1      1
Seaweed            |                   | vegetable           | Seaweed                  |                  | 0   | sheet 3 g                             |   35   4.8   0.5   0.3     5.8  0.3  0.1     48
`;
