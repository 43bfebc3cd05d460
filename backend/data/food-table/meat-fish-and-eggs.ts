export const MEAT_FISH_AND_EGGS = `
name            | picture        | kind           | parent                | holds                           | upf | portions         | kcal carbs sugar fibre protein  fat sat sodium
Chicken breast  | chicken-breast | poultry        | Meat                  | meat                            | 0   | breast 120 g     |  165     0     0     0      31  3.6   1     74
Roast chicken   | chicken        | poultry        | Meat                  | meat                            | 0   | leg 110 g        |  215     0     0     0      24   13 3.6     85
Turkey          | turkey         | poultry        | Meat                  | meat                            | 0   | slice 30 g       |  135     0     0     0      30  0.7 0.2     60
Beef steak      | beef           | red meat       | Meat                  | meat                            | 0   | steak 170 g      |  217     0     0     0      26   12 4.7     60
Beef mince      | mince          | red meat       | Meat                  | meat                            | 0   | portion 125 g    |  250     0     0     0      26   15   6     75
Bacon           | bacon          | processed meat | Meat                  | meat                            | 4   | rasher 25 g      |  287     0     0     0      23   22   8   1500
Chicken thigh   | chicken        | poultry        | Meat                  | meat                            | 0   | thigh 90 g       |  209     0     0     0      26 10.9   3     88
Chicken wings   | chicken        | poultry        | Meat                  | meat                            | 0   | wing 35 g        |  266     0     0     0      24 18.5 5.2     98
Sliced chicken  | chicken-breast | poultry        | Meat                  | meat                            | 3   | slice 20 g       |  110   1.5     1     0      22  1.7 0.5    600
Turkey mince    | mince          | poultry        | Meat                  | meat                            | 0   | portion 125 g    |  176     0     0     0      27  7.4   2     78
Duck            | chicken        | poultry        | Meat                  | meat                            | 0   | breast 150 g     |  240     0     0     0      24   16   5     65
Beef burger     | burger         | red meat       | Meat                  | meat gluten?                    | 2   | burger 110 g     |  260     2   0.5   0.3      21 18.5   8    350
Roast beef      | beef           | red meat       | Meat                  | meat                            | 0   | slice 40 g       |  190     0     0     0      29    8 3.2     60
Pork chop       |                | red meat       | Meat                  | meat                            | 0   | chop 150 g       |  231     0     0     0    25.7 13.9 4.9     62
Pulled pork     |                | red meat       | Meat                  | meat                            | 3   | portion 120 g    |  190     7   6.5   0.3      18   10 3.5    450
Roast pork      |                | red meat       | Meat                  | meat                            | 0   | slice 40 g       |  212     0     0     0      27 11.2 3.9     60
Spare ribs      |                | red meat       | Meat                  | meat                            | 2   | portion 200 g    |  280     6   5.5     0      20   20 7.2    420
Lamb chop       |                | red meat       | Meat                  | meat                            | 0   | chop 90 g        |  290     0     0     0      25   21 9.5     75
Roast lamb      | beef           | red meat       | Meat                  | meat                            | 0   | slice 40 g       |  235     0     0     0      26 14.5 6.5     66
Lamb mince      | mince          | red meat       | Meat                  | meat                            | 0   | portion 125 g    |  283     0     0     0    24.8 19.6 8.1     81
Liver           |                | red meat       | Meat                  | meat                            | 0   | portion 100 g    |  175     5     0     0      27    5 1.7     80
Sausage         | hot-dog        | processed meat | Meat                  | meat milk? gluten?              | 4   | sausage 55 g     |  290     8     1   0.8    14.5   22   8    700
Ham             |                | processed meat | Meat                  | meat                            | 4   | slice 20 g       |  115     1   0.8     0      19    4 1.4    950
Cured ham       | bacon          | processed meat | Meat                  | meat                            | 3   | slice 12 g       |  230   0.5   0.3     0      28   13 4.6   2000
Salami          |                | processed meat | Meat                  | meat                            | 4   | slice 6 g        |  400   1.2   0.8     0      22   34  13   1700
Chorizo         |                | processed meat | Meat                  | meat                            | 4   | slice 5 g        |  420   2.5     1   0.3      23   35  13   1500
Pâté            |                | processed meat | Meat                  | meat milk gluten?               | 4   | tablespoon 20 g  |  300     4   1.5   0.3    12.5   26   9    650
Black pudding   |                | processed meat | Meat                  | meat milk gluten                | 3   | slice 40 g       |  300    17   0.6     1    10.5   21 8.5    950
Meatballs       | mince          | red meat       | Meat                  | meat egg? milk gluten?          | 3   | meatball 20 g    |  230     7   1.5   0.8    16.5 15.5   6    450
Beef jerky      |                | processed meat | Meat                  | meat gluten?                    | 4   | bag 25 g         |  290    18    17   0.5      45    4 1.6   1800
White fish      | fish           | fish           | Fish                  | fish                            | 0   | fillet 140 g     |  105     0     0     0      23  0.9 0.2     78
Salmon          | salmon         | fish           | Fish                  | fish                            | 0   | fillet 130 g     |  206     0     0     0      22   12 2.5     60
Tinned tuna     | tuna           | fish           | Fish                  | fish                            | 1   | tin 110 g        |  116     0     0     0      26  0.8 0.2    250
Smoked salmon   | salmon         | fish           | Fish                  | fish                            | 1   | slice 25 g       |  185   0.5   0.5     0    22.5 10.3   2   1200
Tinned salmon   | salmon         | fish           | Fish                  | fish                            | 1   | half tin 85 g    |  150     0     0     0    21.5    7 1.6    400
Tuna steak      | tuna           | fish           | Fish                  | fish                            | 0   | steak 140 g      |  136     0     0     0    29.5    1 0.3     50
Trout           | salmon         | fish           | Fish                  | fish                            | 0   | fillet 120 g     |  168     0     0     0    23.8  7.4 1.7     60
Mackerel        | fish           | fish           | Fish                  | fish                            | 0   | fillet 100 g     |  262     0     0     0    23.9 17.8 4.2     83
Smoked mackerel | fish           | fish           | Fish                  | fish                            | 1   | fillet 75 g      |  320     0     0     0      20 26.5   6    750
Sardines        |                | fish           | Fish                  | fish                            | 1   | tin 90 g         |  208     0     0     0    24.6 11.5 1.5    307
Anchovies       |                | fish           | Fish                  | fish                            | 1   | anchovy 4 g      |  190     0     0     0      26  9.5 2.2   4000
Pickled herring |                | fish           | Fish                  | fish                            | 2   | fillet 40 g      |  210     9     8     0    14.2   13   2    870
Sea bass        | fish           | fish           | Fish                  | fish                            | 0   | fillet 100 g     |  124     0     0     0    23.6  2.6 0.7     87
Prawns          | prawns         | fish           | Seafood               | shellfish                       | 0   | portion 80 g     |   99   0.2     0     0      24  0.3 0.1    111
Crab            | crab           | fish           | Seafood               | shellfish                       | 0   | portion 80 g     |   97     0     0     0      19  1.5 0.1    395
Lobster         | lobster        | fish           | Seafood               | shellfish                       | 0   | half 120 g       |   89     0     0     0      19  0.9 0.2    486
Squid           | squid          | fish           | Seafood               | shellfish                       | 0   | portion 100 g    |   92   3.1     0     0    15.6  1.4 0.4     44
Oysters         | oysters        | fish           | Seafood               | shellfish                       | 0   | oyster 15 g      |   81   4.9     0     0     9.5  2.3 0.5    106
Mussels         | oysters        | fish           | Seafood               | shellfish                       | 0   | portion 100 g    |  172   7.4     0     0    23.8  4.5 0.9    369
Scallops        |                | fish           | Seafood               | shellfish                       | 0   | scallop 25 g     |  111   5.4     0     0    20.5  0.8 0.2    667
Crab sticks     | crab           | fish           | Seafood               | fish shellfish egg gluten soya? | 4   | stick 16 g       |   95    15     5   0.3     7.5  0.5 0.1    700
Eggs            | egg            | egg            | Eggs                  | egg                             | 0   | egg 55 g         |  143   0.7   0.4     0    12.6  9.5 3.1    142
Boiled eggs     | boiled-eggs    | egg            | Eggs                  | egg                             | 0   | egg 55 g         |  155   1.1   1.1     0    12.6 10.6 3.3    124
Fried egg       | fried-egg      | egg            | Eggs                  | egg                             | 0   | egg 50 g         |  196   0.8   0.4     0    13.6 14.8 4.3    207
Poached egg     | boiled-eggs    | egg            | Eggs                  | egg                             | 0   | egg 50 g         |  143   0.7   0.4     0    12.5  9.5 3.1    150
Scrambled eggs  |                | egg            | Eggs                  | egg milk                        | 1   | portion 120 g    |  165   1.5   1.3     0      11 12.8   5    220
Omelette        |                | egg            | Eggs                  | egg milk                        | 1   | omelette 140 g   |  172   0.8   0.5     0    11.5 13.6 4.5    200
Cheese omelette |                | egg            | Eggs                  | egg milk                        | 1   | omelette 170 g   |  225   0.8   0.5     0      14 18.5 8.2    330
Egg white       |                | egg            | Eggs                  | egg                             | 0   | egg white 33 g   |   52   0.7   0.7     0    10.9  0.2   0    166
Chicken nuggets |                | poultry        | Breaded meat and fish | meat egg? milk? gluten          | 4   | nugget 18 g      |  260    18   0.8   1.2    14.5 14.5 2.2    480
Breaded chicken |                | poultry        | Breaded meat and fish | meat egg? milk? gluten          | 4   | fillet 120 g     |  225    14   0.7     1      17   11 1.7    400
Schnitzel       |                | red meat       | Breaded meat and fish | meat egg milk gluten            | 2   | schnitzel 150 g  |  240    12   0.8   0.8      20 12.5   3    380
Fish fingers    |                | fish           | Breaded meat and fish | fish gluten                     | 3   | fish finger 28 g |  215    19   0.8   1.2      13  9.5 0.9    340
Battered fish   |                | fish           | Breaded meat and fish | fish egg? milk? gluten          | 3   | fillet 180 g     |  240    14   0.6   0.7    15.5 13.5 1.6    360
Fishcake        |                | fish           | Breaded meat and fish | fish egg? milk gluten           | 3   | fishcake 90 g    |  200    19     1   1.4     9.5  9.5   1    380
`;
