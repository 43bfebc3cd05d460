import type { Part } from '../drawing';
import { fill, line, oval } from '../shapes';

const YELLOW = '#FFD34F';
const LIGHT = '#FFE07A';
const AMBER = '#F7B93B';
const CREAM = '#FFF4D8';
const GREEN = '#58996D';
const DARK_GREEN = '#457D58';
const LEAF = '#93BF52';
const INK = '#43301F';
const WHITE = '#FFF';

/** Lumo, standing at ease and looking at us. Left and right are ours. */
export const figure = {
  parts: [
    { name: 'shadow', pivot: [200, 362], shapes: [fill(INK, oval(200, 362, 84, 8), 0.1)] },
    {
      name: 'figure',
      pivot: [200, 360],
      parts: [
        {
          name: 'leftLeg',
          pivot: [170, 326],
          shapes: [line(AMBER, 20, 'M170 316L170 344')],
          parts: [
            {
              name: 'leftFoot',
              pivot: [174, 358],
              shapes: [
                fill(
                  GREEN,
                  'M159 338L182 338L182 350Q182 361 171 361L145 361Q134 361 134 353Q135 345 147 344Q157 343 159 338Z',
                ),
                line(DARK_GREEN, 4, 'M138 358L176 358'),
              ],
            },
          ],
        },
        {
          name: 'rightLeg',
          pivot: [230, 326],
          shapes: [line(AMBER, 20, 'M230 316L230 344')],
          parts: [
            {
              name: 'rightFoot',
              pivot: [226, 358],
              shapes: [
                fill(
                  GREEN,
                  'M241 338L218 338L218 350Q218 361 229 361L255 361Q266 361 266 353Q265 345 253 344Q243 343 241 338Z',
                ),
                line(DARK_GREEN, 4, 'M262 358L224 358'),
              ],
            },
          ],
        },
        {
          name: 'body',
          pivot: [200, 336],
          parts: [
            {
              name: 'sprout',
              pivot: [200, 132],
              shapes: [line(GREEN, 6, 'M200 136Q198 116 203 105')],
              parts: [
                {
                  name: 'leftLeaf',
                  pivot: [203, 107],
                  shapes: [
                    fill(LEAF, 'M204 109C192 78 164 76 149 89C159 113 187 120 204 109Z'),
                    line('#7FAA42', 2.5, 'M166 94Q184 96 198 106'),
                  ],
                },
                {
                  name: 'rightLeaf',
                  pivot: [203, 107],
                  shapes: [
                    fill(GREEN, 'M202 109C206 74 238 62 258 76C252 104 224 118 202 109Z'),
                    line(DARK_GREEN, 2.5, 'M240 82Q220 88 208 104'),
                  ],
                },
              ],
            },
            {
              shapes: [
                fill(
                  AMBER,
                  'M200 128C254 128 300 180 300 246C300 304 258 337 200 337C142 337 100 304 100 246C100 180 146 128 200 128Z',
                ),
                fill(
                  YELLOW,
                  'M198 128C250 128 293 178 293 240C293 298 254 329 198 329C140 329 100 300 100 246C100 180 144 128 198 128Z',
                ),
                fill(
                  LIGHT,
                  'M128 200C134 172 152 152 174 145C182 143 184 151 177 155C160 164 148 180 142 202C139 212 126 210 128 200Z',
                ),
              ],
            },
            { name: 'belly', pivot: [198, 293], shapes: [fill(CREAM, oval(198, 293, 60, 33))] },
            {
              name: 'face',
              pivot: [199, 225],
              parts: [
                {
                  name: 'cheeks',
                  pivot: [199, 240],
                  shapes: [fill('#FFA27F', oval(142, 240, 13, 9) + oval(256, 240, 13, 9), 0.75)],
                },
                {
                  name: 'eyes',
                  pivot: [199, 216],
                  shapes: [
                    fill(INK, oval(167, 214, 11, 15) + oval(231, 214, 11, 15)),
                    fill(
                      WHITE,
                      oval(171, 208, 4, 4.5) + oval(235, 208, 4, 4.5) + oval(163, 221, 2) + oval(227, 221, 2),
                    ),
                  ],
                },
                {
                  name: 'happyEyes',
                  hidden: true,
                  shapes: [line(INK, 6, 'M154 219Q167 202 180 219M218 219Q231 202 244 219')],
                },
                {
                  name: 'shutEyes',
                  hidden: true,
                  shapes: [line(INK, 6, 'M155 215Q167 226 179 215M219 215Q231 226 243 215')],
                },
                { name: 'smile', pivot: [199, 240], shapes: [line(INK, 5, 'M185 237Q199 251 213 237')] },
                {
                  name: 'grin',
                  pivot: [199, 236],
                  hidden: true,
                  shapes: [
                    fill(
                      INK,
                      'M177 234Q199 240 221 234Q224 234 223 239Q218 263 199 263Q180 263 175 239Q174 234 177 234Z',
                    ),
                    fill('#F47C6A', 'M184 255Q199 244 214 255Q208 263 199 263Q190 263 184 255Z'),
                  ],
                },
                { name: 'oh', pivot: [199, 243], hidden: true, shapes: [fill(INK, oval(199, 243, 8, 9))] },
                {
                  name: 'hm',
                  pivot: [199, 242],
                  hidden: true,
                  shapes: [line(INK, 5, 'M187 243Q193 238 199 242Q205 246 211 241')],
                },
              ],
            },
            {
              name: 'leftArm',
              pivot: [111, 244],
              shapes: [line(AMBER, 21, 'M111 244Q98 254 94 268')],
              parts: [
                { name: 'leftHand', pivot: [94, 268], shapes: [line(AMBER, 21, 'M94 268Q92 280 98 290')] },
              ],
            },
            {
              name: 'rightArm',
              pivot: [289, 244],
              shapes: [line(AMBER, 21, 'M289 244Q302 254 306 268')],
              parts: [
                {
                  name: 'rightHand',
                  pivot: [306, 268],
                  shapes: [line(AMBER, 21, 'M306 268Q308 280 302 290')],
                  parts: [{ name: 'finger', hidden: true, shapes: [line(AMBER, 9, 'M301 292L297 309')] }],
                },
              ],
            },
          ],
        },
      ],
    },
    {
      name: 'firstZ',
      pivot: [282, 140],
      hidden: true,
      shapes: [line(GREEN, 5, 'M274 130L290 130L274 150L290 150')],
    },
    {
      name: 'secondZ',
      pivot: [282, 140],
      hidden: true,
      shapes: [line(GREEN, 5, 'M274 130L290 130L274 150L290 150')],
    },
  ],
} as const satisfies Part;
