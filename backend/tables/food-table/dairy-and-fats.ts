export const DAIRY_AND_FATS = `
name                 | picture    | kind            | parent               | holds       | upf | portions                        | kcal carbs sugar fibre protein  fat  sat sodium
Semi-skimmed milk    | milk       | dairy           | Milk                 | milk        | 0   | glass 200 ml; splash 30 ml      |   50   4.8   4.8     0     3.6  1.8  1.1     44
Oat milk             | milk       | refined grain   | Milk                 | gluten      | 3   | glass 200 ml; splash 30 ml      |   46   6.6     4   0.8       1  1.5  0.2     40
Whole milk           | milk       | dairy           | Milk                 | milk        | 0   | glass 200 ml; splash 30 ml      |   64   4.7   4.7     0     3.4  3.6  2.3     43
Skimmed milk         | milk       | dairy           | Milk                 | milk        | 0   | glass 200 ml; splash 30 ml      |   35     5     5     0     3.5  0.2  0.1     44
Lactose-free milk    | milk       | dairy           | Lactose-free milk    | milk        | 1   | glass 200 ml; splash 30 ml      |   46   4.6   4.6     0     3.5  1.6    1     40
Goat's milk          | milk       | dairy           | Goat's milk          | milk        | 0   | glass 200 ml; splash 30 ml      |   62   4.4   4.4     0     3.1  3.7  2.5     42
Almond milk          | milk       | nut             | Milk                 | nuts        | 3   | glass 200 ml; splash 30 ml      |   22   2.4   2.3   0.4     0.5  1.1  0.1     50
Coconut drink        | milk       | fat             | Milk                 |             | 3   | glass 200 ml; splash 30 ml      |   25   2.9     2   0.1     0.2  1.2  1.1     45
Rice milk            | milk       | refined grain   | Milk                 |             | 3   | glass 200 ml; splash 30 ml      |   47   9.5   4.5   0.1     0.1    1  0.1     40
Kefir                | kefir      | dairy fermented | Yoghurt and kefir    | milk        | 1   | glass 200 ml                    |   55     4     4     0     3.4    3  1.9     40
Natural yoghurt      | yoghurt    | dairy fermented | Yoghurt and kefir    | milk        | 1   | pot 150 g                       |   61   4.7   4.7     0     3.5  3.3  2.1     46
Greek yoghurt        | yoghurt    | dairy fermented | Yoghurt and kefir    | milk        | 1   | pot 150 g                       |   97   3.6   3.6     0       9    5  2.4     36
Fruit yoghurt        | yoghurt    | dairy fermented | Yoghurt and kefir    | meat? milk  | 3   | pot 125 g                       |   85    14    13   0.2     4.4    1  0.6     58
Skyr                 | yoghurt    | dairy fermented | Yoghurt and kefir    | milk        | 1   | pot 150 g                       |   62   3.8   3.8     0      11  0.2  0.1     40
Low-fat yoghurt      | yoghurt    | dairy fermented | Yoghurt and kefir    | meat? milk  | 1   | pot 125 g                       |   57   7.5   7.5     0     4.8    1  0.7     63
Lactose-free yoghurt | yoghurt    | dairy fermented | Lactose-free yoghurt | milk        | 1   | pot 150 g                       |   62   4.9   4.9     0     3.6  3.1    2     48
Vanilla yoghurt      | yoghurt    | dairy fermented | Yoghurt and kefir    | milk        | 4   | pot 125 g                       |   95  13.5  12.8     0     4.2  2.6  1.7     55
Soya yoghurt         | yoghurt    | pulse fermented | Yoghurt and kefir    | soya        | 3   | pot 125 g                       |   50   2.2   2.1     1       4  2.3  0.4    100
Coconut yoghurt      | yoghurt    | fat fermented   | Yoghurt and kefir    |             | 3   | pot 125 g                       |  120     6   3.5   0.5       1   10  8.8     30
Yoghurt drink        | kefir      | dairy fermented | Yoghurt and kefir    | milk        | 4   | bottle 100 ml                   |   72    12  11.5   0.2     2.8  1.3  0.9     45
Buttermilk           | milk       | dairy fermented | Yoghurt and kefir    | milk        | 1   | glass 200 ml                    |   40   4.8   4.8     0     3.3  0.9  0.5    105
Double cream         | milk       | dairy           | Cream                | milk        | 1   | tablespoon 15 ml                |  449   1.7   1.7     0     1.6 47.5 29.7     25
Single cream         | milk       | dairy           | Cream                | milk        | 1   | tablespoon 15 ml                |  193   2.2   2.2     0     3.3 19.1 12.2     29
Half cream           | milk       | dairy           | Cream                | milk        | 1   | tablespoon 15 ml                |  131   4.3   4.1     0     3.1 11.5    7     61
Whipped cream        | yoghurt    | dairy           | Cream                | milk        | 2   | tablespoon 10 g                 |  345     8     8     0     2.2   34   21     25
Clotted cream        | yoghurt    | dairy           | Cream                | milk        | 1   | tablespoon 15 g                 |  586   2.3   2.3     0     1.6 63.5 39.7     18
Evaporated milk      | milk       | dairy           | Cream                | milk        | 2   | tablespoon 15 ml                |  134    10    10     0     6.8  7.6  4.6    106
Condensed milk       | milk       | dairy           | Condensed milk       | milk        | 3   | tablespoon 19 g                 |  321    54    54     0     7.9  8.7  5.5    127
Soured cream         | yoghurt    | dairy fermented | Cream                | milk        | 1   | tablespoon 15 g                 |  190   3.3   3.3     0     2.8 18.4 11.6     40
Crème fraîche        | yoghurt    | dairy fermented | Cream                | milk        | 1   | tablespoon 15 g                 |  300   2.4   2.4     0     2.2   31   21     25
Cheddar              | cheese     | dairy fermented | Cheese               | milk        | 1   | slice 30 g                      |  404   0.1   0.1     0      25   33   19    650
Feta                 | feta       | dairy fermented | Cheese               | milk        | 1   | portion 30 g                    |  265     4     4     0      14   21 13.7    917
Mozzarella           | mozzarella | dairy           | Cheese               | milk        | 1   | ball 125 g                      |  240     1     1     0      18   18   11    400
Halloumi             | halloumi   | dairy           | Cheese               | milk        | 1   | slice 30 g                      |  321     2     2     0      22   25   17   1100
Parmesan             | cheese     | dairy fermented | Cheese               | meat milk   | 1   | tablespoon 5 g                  |  402     0     0     0      36   29   19    650
Quark                | yoghurt    | dairy fermented | Fresh cheese         | milk        | 1   | portion 100 g                   |   66     4     4     0      12  0.2  0.1     40
Cottage cheese       | cheese     | dairy           | Fresh cheese         | milk        | 1   | heaped tablespoon 30 g          |   98   3.4   2.7     0    11.1  4.3  1.7    315
Cream cheese         | cheese     | dairy           | Fresh cheese         | milk        | 2   | tablespoon 15 g                 |  250     4     4     0     5.5   24   16    300
Ricotta              | yoghurt    | dairy           | Fresh cheese         | milk        | 1   | heaped tablespoon 30 g          |  150   3.2     3     0       9   11    7    100
Mascarpone           | yoghurt    | dairy           | Fresh cheese         | milk        | 1   | heaped tablespoon 30 g          |  410     4     4     0     4.5   42   29     40
Brie                 | cheese     | dairy fermented | Cheese               | meat? milk  | 1   | slice 30 g                      |  334   0.5   0.5     0    20.8 27.7 17.4    629
Camembert            | cheese     | dairy fermented | Cheese               | meat? milk  | 1   | slice 30 g                      |  300   0.5   0.5     0    19.8 24.3 15.3    842
Goat's cheese        | feta       | dairy fermented | Goat's cheese        | milk        | 1   | slice 30 g                      |  320     1     1     0      20   26   18    500
Blue cheese          | cheese     | dairy fermented | Cheese               | meat? milk  | 1   | slice 30 g                      |  353   2.3   0.5     0    21.4 28.7 18.7   1150
Gouda                | cheese     | dairy fermented | Cheese               | milk        | 1   | slice 25 g                      |  356   2.2   2.2     0    24.9 27.4 17.6    819
Emmental             | cheese     | dairy fermented | Cheese               | meat? milk  | 1   | slice 25 g                      |  380   1.4   0.5     0      28   29   18    190
Cheese slice         | cheese     | dairy           | Cheese               | milk        | 4   | slice 20 g                      |  290     7     6     0      14 22.5   14   1300
Cheese spread        | cheese     | dairy           | Cheese               | milk        | 4   | triangle 17 g                   |  230     6     6     0      10 18.5   12    950
Paneer               | tofu       | dairy           | Cheese               | milk        | 1   | portion 60 g                    |  320   2.5   2.5     0      20 25.5   16     30
Vegan cheese         | cheese     | fat             | Cheese               | nuts? soya? | 4   | slice 20 g                      |  285    20   0.5     1     0.5   23   20    750
Butter               | butter     | fat             | Fats and oils        | milk        | 1   | teaspoon 5 g                    |  717   0.1   0.1     0     0.9   81   51    600
Olive oil            | olive-oil  | fat             | Fats and oils        |             | 1   | tablespoon 14 g; teaspoon 4.5 g |  884     0     0     0       0  100   14      2
Spreadable butter    | butter     | fat             | Fats and oils        | milk soya?  | 3   | teaspoon 5 g                    |  665   0.5   0.5     0     0.5   74   30    450
Margarine            | butter     | fat             | Fats and oils        | milk? soya? | 4   | teaspoon 5 g                    |  530   0.4   0.2     0     0.2   59   13    500
Dairy-free spread    | butter     | fat             | Fats and oils        | soya?       | 4   | teaspoon 5 g                    |  530   0.4   0.2     0     0.2   59   13    500
Ghee                 | butter     | fat             | Fats and oils        | milk        | 1   | teaspoon 5 g                    |  890     0     0     0     0.1   99   62      1
Lard                 | butter     | fat             | Fats and oils        | meat        | 1   | tablespoon 13 g                 |  898     0     0     0       0 99.6   40      0
Sunflower oil        | olive-oil  | fat             | Fats and oils        |             | 1   | tablespoon 14 g; teaspoon 4.5 g |  884     0     0     0       0  100   11      0
Rapeseed oil         | olive-oil  | fat             | Fats and oils        |             | 1   | tablespoon 14 g; teaspoon 4.5 g |  884     0     0     0       0  100    7      0
Coconut oil          | coconut    | fat             | Fats and oils        |             | 1   | tablespoon 14 g; teaspoon 4.5 g |  890     0     0     0       0   99   85      0
Sesame oil           | olive-oil  | fat             | Fats and oils        | sesame      | 1   | teaspoon 4.5 g                  |  884     0     0     0       0  100   14      0
Coconut milk         | coconut    | fat             | Coconut              |             | 1   | tablespoon 15 ml                |  197   2.8   2.8     0       2 21.3 18.9     13
Light coconut milk   | coconut    | fat             | Coconut              |             | 1   | tablespoon 15 ml                |   74   1.6   1.2     0     0.8    7  6.2     20
`;
