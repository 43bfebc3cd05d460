export const SWEETS_AND_SNACKS = `
name                         | picture    | kind           | parent             | holds                                | upf | portions        | kcal carbs sugar fibre protein  fat  sat sodium
Biscuit                      | biscuit    | sweet          | Biscuits and bars  | egg? milk gluten soya?               | 4   | biscuit 15 g    |  480    64    30   2.4       6   22   10    350
Gluten-free biscuit          | biscuit    | sweet          | Biscuits and bars  | egg? milk? nuts? soya?               | 4   | biscuit 15 g    |  480    65    27     2     4.5   22   10    300
Granola bar                  | protein-bar| sweet          | Biscuits and bars  | milk? honey? gluten nuts? soya?      | 4   | bar 40 g        |  430    62    30     5       7   16  3.5    180
Chocolate chip cookie        | biscuit    | sweet          | Biscuits and bars  | egg? milk gluten soya?               | 4   | cookie 25 g     |  490    63    36   2.4     5.5 23.5 11.5    320
Wheat biscuit with chocolate | biscuit    | sweet          | Biscuits and bars  | milk gluten soya?                    | 4   | biscuit 17 g    |  490    62    29     3     6.7 23.5   12    380
Shortbread                   | biscuit    | sweet          | Biscuits and bars  | milk gluten soya?                    | 3   | finger 18 g     |  515    61    17     2     5.5   27   17    330
Ginger biscuit               | biscuit    | sweet          | Biscuits and bars  | milk? gluten soya?                   | 4   | biscuit 12 g    |  445    74    36   1.7     5.5   14  6.3    380
Oat biscuit                  | biscuit    | sweet          | Biscuits and bars  | milk? gluten soya?                   | 4   | biscuit 15 g    |  475    61    24   5.5     7.5   21  4.5    370
Flapjack                     | protein-bar| sweet          | Biscuits and bars  | milk? gluten soya?                   | 4   | flapjack 70 g   |  450    57    28   4.5     5.5   21    9    190
Protein bar                  | protein-bar| sweet          | Biscuits and bars  | egg? milk? gluten? nuts? soya?       | 4   | bar 60 g        |  360    30     4     9      33   12    6    250
Fruit and nut bar            | trail-mix  | sweet          | Biscuits and bars  | nuts soya?                           | 2   | bar 35 g        |  420    46    42   7.5      10   20  2.6     15
Energy balls                 | energy-balls| sweet          | Biscuits and bars  | nuts? soya?                          | 1   | ball 25 g       |  400    45    38   7.5       9   19  3.5     20
Cake                         | cake       | sweet          | Cakes              | egg milk gluten soya?                | 4   | slice 80 g      |  380    52    34     1       5   17    7    300
Muffin                       | muffin     | sweet          | Cakes              | egg milk gluten soya?                | 4   | muffin 100 g    |  390    50    30   1.5       6   19    4    350
Doughnut                     | doughnut   | sweet          | Cakes              | egg milk gluten soya?                | 4   | doughnut 60 g   |  420    48    20   1.7       5   23   10    330
Brownie                      | cake       | sweet          | Cakes              | egg milk gluten nuts? soya?          | 4   | brownie 60 g    |  430    50    37   2.5     5.5   23   11    190
Chocolate cake               | cake       | sweet          | Cakes              | egg milk gluten soya?                | 4   | slice 80 g      |  405    49    36     2     5.3 20.5    9    300
Carrot cake                  | cake       | sweet          | Cakes              | egg milk gluten nuts? soya?          | 4   | slice 90 g      |  395    46    35   1.5     4.5 21.5  6.5    290
Cheesecake                   | cake       | sweet          | Cakes              | meat? egg milk gluten soya?          | 4   | slice 110 g     |  330    27    20   0.6     5.5   22   13    270
Banana bread                 | cake       | sweet          | Cakes              | egg milk gluten soya?                | 3   | slice 80 g      |  330    50    28   1.7     4.8   12    4    290
Fruit cake                   | cake       | sweet          | Cakes              | egg milk gluten nuts? soya? alcohol? | 4   | slice 80 g      |  355    58    46   2.2     4.4   11    5    220
Cupcake                      | cupcake    | sweet          | Cakes              | egg milk gluten soya?                | 4   | cupcake 60 g    |  420    57    43   0.8     3.6   20    8    280
Blueberry muffin             | muffin     | sweet          | Cakes              | egg milk gluten soya?                | 4   | muffin 110 g    |  375    49    28   1.4     5.2 17.5  2.5    330
Chocolate muffin             | muffin     | sweet          | Cakes              | egg milk gluten soya?                | 4   | muffin 110 g    |  410    49    31   2.2     5.8   21    5    310
Malt loaf                    | bread      | sweet          | Cakes              | milk gluten soya?                    | 4   | slice 30 g      |  295    60    24     4     7.5    2  0.5    260
Éclair                       | cake       | sweet          | Cakes              | egg milk gluten soya?                | 4   | éclair 70 g     |  370    30    21     1       5 25.5 14.5    170
Baklava                      | cake       | sweet          | Cakes              | milk? honey? gluten nuts soya?       | 3   | piece 40 g      |  430    44    26   2.5       6   25  8.5    180
Custard                      | custard    | sweet          | Desserts           | egg? milk                            | 3   | pot 125 g       |  105    16    12     0     3.3    3  1.8     55
Ice cream                    | ice-cream  | sweet          | Desserts           | egg? milk nuts?                      | 4   | scoop 60 g      |  207    23    21   0.7     3.5   11  6.8     80
Dairy-free ice cream         | ice-cream  | sweet          | Desserts           | nuts? soya?                          | 4   | scoop 60 g      |  190    24    19   0.8     1.5  9.5    7     60
Apple pie                    | pie        | sweet          | Desserts           | milk? gluten                         | 3   | slice 120 g     |  265    36    17   1.6     2.7   12    5    190
Apple crumble                | pie        | sweet          | Desserts           | milk? gluten                         | 2   | portion 170 g   |  215    34    21   1.7       2    8  4.5     90
Christmas pudding            | cake       | sweet          | Desserts           | egg? milk? gluten nuts? alcohol?     | 4   | portion 100 g   |  320    57    45     3     3.5    8  3.5    120
Mince pie                    | pie        | sweet          | Desserts           | milk? gluten nuts? alcohol?          | 4   | mince pie 60 g  |  385    60    34     2       4   14    6    150
Chocolate mousse             | chocolate  | sweet          | Desserts           | meat? egg milk                       | 3   | pot 70 g        |  190    20    18   1.2     4.2   10  6.5     60
Rice pudding                 | porridge   | sweet          | Desserts           | milk                                 | 3   | portion 180 g   |   95    16     9   0.2     3.3  1.8  1.1     45
Sticky toffee pudding        | cake       | sweet          | Desserts           | egg milk gluten                      | 4   | portion 120 g   |  340    51    38     1     3.2   14    8    300
Tiramisu                     | cake       | sweet          | Desserts           | egg milk gluten alcohol? caffeine    | 3   | portion 110 g   |  285    27    19   0.5     4.8   17 10.5     70
Panna cotta                  | custard    | sweet          | Desserts           | meat milk                            | 2   | pot 110 g       |  245    17    16     0     2.8 18.5   12     35
Jelly                        |            | sweet          | Desserts           | meat                                 | 4   | pot 125 g       |   62  14.5    14     0     1.1    0    0     10
Sugar-free jelly             |            | sweet          | Desserts           | meat                                 | 4   | pot 115 g       |    7   0.2   0.1     0     1.3    0    0     40
Sorbet                       | ice-cream  | sweet          | Desserts           |                                      | 3   | scoop 60 g      |  120    29    27   0.6     0.3  0.1    0      8
Frozen yoghurt               | ice-cream  | sweet          | Desserts           | egg? milk                            | 4   | scoop 60 g      |  130    23    20   0.2     3.5  2.8  1.8     55
Ice lolly                    | ice-cream  | sweet          | Desserts           |                                      | 4   | lolly 70 g      |   75  18.5    17   0.1     0.1    0    0      5
Ice cream cone               | ice-cream  | sweet          | Desserts           | egg? milk gluten                     | 4   | cone 75 g       |  290    34    25     1     3.8 15.5   11     80
Sweets                       | sweets     | sweet          | Sweets             | meat?                                | 4   | handful 30 g    |  380    94    65     0     0.5  0.2  0.1     50
Fudge                        | sweets     | sweet          | Sweets             | milk                                 | 4   | piece 12 g      |  440    80    74     0       2   13    8    140
Marshmallows                 | sweets     | sweet          | Sweets             | meat                                 | 4   | marshmallow 5 g |  325    79    65     0     2.5  0.2  0.1     60
Liquorice                    | sweets     | sweet          | Sweets             | gluten                               | 4   | handful 30 g    |  330    74    45   1.5       4  0.8  0.3    150
Mints                        | sweets     | sweet          | Sweets             | meat?                                | 4   | mint 2 g        |  390    97    90     0     0.3  0.5  0.4      5
Milk chocolate               | chocolate  | sweet          | Chocolate          | milk soya?                           | 4   | square 10 g     |  535    56    52     3     7.7   30   18     79
Dark chocolate               | chocolate  | dark chocolate | Chocolate          | milk? soya?                          | 2   | square 10 g     |  598    35    24    11     7.8   43   24     20
Chocolate bar                | chocolate  | sweet          | Chocolate          | milk gluten? nuts? soya?             | 4   | bar 45 g        |  490    61    55   1.5       5 24.5   13    150
White chocolate              |            | sweet          | Chocolate          | milk soya?                           | 4   | square 10 g     |  545    58    58   0.1     6.5   32 19.5     90
Chocolate truffle            | chocolate  | sweet          | Chocolate          | milk nuts? soya?                     | 4   | truffle 12 g    |  560    45    41   2.8     5.5   40   27     60
Cocoa powder                 | chocolate  | dark chocolate | Cocoa              |                                      | 1   | tablespoon 6 g  |  340  20.9   1.8    37    19.6 13.7  8.1     21
Popcorn                      | popcorn    | whole grain    | Crisps and popcorn |                                      | 1   | bowl 20 g       |  440    58   0.9    13      11   15  1.8    300
Crisps                       | crisps     | snack          | Crisps and popcorn | gluten?                              | 4   | bag 25 g        |  530    50   0.6     4       6   34    3    520
Tortilla chips               | crisps     | snack          | Crisps and popcorn |                                      | 4   | bag 30 g        |  490    59   1.5   5.5     6.5   24  2.6    450
Vegetable crisps             | crisps     | snack          | Crisps and popcorn |                                      | 3   | bag 25 g        |  500    38    23  11.5       5   34  3.8    400
Cheese puffs                 | crisps     | snack          | Crisps and popcorn | milk                                 | 4   | bag 20 g        |  535    53   4.5   1.8       6   33  3.5    800
Prawn crackers               | crisps     | snack          | Crisps and popcorn | shellfish gluten?                    | 4   | handful 15 g    |  530    59     4     1     2.5 31.5    3    900
Salted pretzels              | pretzel    | snack          | Crisps and popcorn | gluten                               | 4   | bag 30 g        |  385    76     3   3.5      10  3.5  0.6   1300
Sweet popcorn                | popcorn    | snack          | Crisps and popcorn |                                      | 4   | bowl 25 g       |  470    64    36   6.5     4.5 20.5  2.2    200
Roasted chickpeas            | chickpeas  | pulse          | Crisps and popcorn |                                      | 2   | handful 30 g    |  395    46     5    13      19   12  1.5    450
Rice crackers                | rice-cakes | snack          | Crisps and popcorn | gluten? sesame? soya?                | 3   | handful 25 g    |  395    84     4   1.5     7.5  2.5  0.6    800
Poppadom                     | poppadoms  | snack          | Crisps and popcorn |                                      | 3   | poppadom 10 g   |  440    40     2     9      18   22    3   1600
`;
