import type { Gradient, Part } from '../drawing';
import { fill, line, oval } from '../shapes';

const INK = '#2D3246';
const WHITE = '#FFF';
const ARM = '#F9B015';
const STEM = '#4FA35C';

const skin: Gradient = {
  from: [0.36, 0.28],
  radius: 0.78,
  stops: [
    [0, '#FFF0A0'],
    [0.45, '#FFDC3D'],
    [0.8, '#FFC61A'],
    [1, '#F5A30A'],
  ],
};
const foot: Gradient = {
  from: [0, 0],
  to: [0, 1],
  stops: [
    [0, '#F9B416'],
    [1, '#E78A0C'],
  ],
};
const leaf = (light: string, dark: string): Gradient => ({
  from: [0, 0],
  to: [1, 1],
  stops: [
    [0, light],
    [1, dark],
  ],
});

/** Lumo in his resting position. Left and right are as the member sees them. */
export const figure = {
  parts: [
    { name: 'shadow', pivot: [200, 364], shapes: [fill('#8A5A12', oval(200, 364, 72, 9), 0.16)] },
    {
      name: 'figure',
      pivot: [200, 362],
      parts: [
        { name: 'leftFoot', pivot: [180, 360], shapes: [fill(foot, oval(164, 352, 26, 13))] },
        { name: 'rightFoot', pivot: [220, 360], shapes: [fill(foot, oval(236, 352, 26, 13))] },
        {
          name: 'body',
          pivot: [200, 349],
          parts: [
            {
              name: 'sprout',
              pivot: [200, 160],
              shapes: [line(STEM, 7, 'M200 164Q198 146 202 132')],
              parts: [
                {
                  name: 'leftLeaf',
                  pivot: [202, 134],
                  shapes: [
                    fill(
                      leaf('#8CC653', '#2E8048'),
                      'M202 135C196 112 176 102 154 107C157 131 177 143 202 135Z',
                    ),
                    { ...line(WHITE, 2.5, 'M198 133Q184 127 171 117'), opacity: 0.35 },
                  ],
                },
                {
                  name: 'rightLeaf',
                  pivot: [202, 134],
                  shapes: [
                    fill(leaf('#B5D84C', STEM), 'M202 134C204 107 226 91 254 96C253 124 231 142 202 134Z'),
                    { ...line(WHITE, 2.5, 'M206 131Q224 120 238 106'), opacity: 0.35 },
                  ],
                },
              ],
            },
            {
              shapes: [
                fill(
                  skin,
                  'M200 156C266 156 302 203 302 257C302 316 263 349 200 349C137 349 98 316 98 257C98 203 134 156 200 156Z',
                ),
                fill(WHITE, 'M135 207C127 195 166 168 174 180C182 193 143 219 135 207Z', 0.5),
              ],
            },
            {
              name: 'dimples',
              pivot: [200, 260],
              shapes: [
                fill(
                  '#F39A0B',
                  oval(271, 222, 9) +
                    oval(255, 198, 5.5) +
                    oval(285, 244, 5) +
                    oval(121, 302, 7) +
                    oval(137, 320, 5),
                  0.38,
                ),
              ],
            },
            {
              name: 'face',
              pivot: [200, 252],
              parts: [
                {
                  name: 'cheeks',
                  pivot: [200, 266],
                  shapes: [fill('#FF8F5E', oval(140, 266, 13.5, 9) + oval(260, 266, 13.5, 9), 0.55)],
                },
                {
                  name: 'eyes',
                  pivot: [200, 242],
                  shapes: [
                    fill(INK, oval(167, 240, 11.5, 15.5) + oval(233, 240, 11.5, 15.5)),
                    fill(WHITE, oval(164, 234, 4.5, 5) + oval(230, 234, 4.5, 5)),
                    fill(WHITE, oval(171, 246, 2) + oval(237, 246, 2), 0.7),
                  ],
                },
                {
                  name: 'happyEyes',
                  hidden: true,
                  shapes: [line(INK, 6, 'M154 245Q167 228 180 245M220 245Q233 228 246 245')],
                },
                {
                  name: 'shutEyes',
                  hidden: true,
                  shapes: [line(INK, 6, 'M155 241Q167 252 179 241M221 241Q233 252 245 241')],
                },
                { name: 'smile', pivot: [200, 269], shapes: [line(INK, 5.5, 'M184 267Q200 283 216 267')] },
                {
                  name: 'grin',
                  pivot: [200, 266],
                  hidden: true,
                  shapes: [
                    fill(
                      INK,
                      'M178 264Q200 270 222 264Q225 264 224 269Q219 294 200 294Q181 294 176 269Q175 264 178 264Z',
                    ),
                    fill('#FF8F76', 'M184 286Q200 274 216 286Q210 294 200 294Q190 294 184 286Z'),
                  ],
                },
                { name: 'oh', pivot: [200, 274], hidden: true, shapes: [fill(INK, oval(200, 274, 8, 9))] },
                {
                  name: 'hm',
                  pivot: [200, 273],
                  hidden: true,
                  shapes: [line(INK, 5.5, 'M187 274Q194 268 200 273Q206 278 213 272')],
                },
              ],
            },
            {
              name: 'leftArm',
              pivot: [108, 272],
              shapes: [line(ARM, 21, 'M108 272Q103 285 99 298')],
              parts: [
                {
                  name: 'leftHand',
                  pivot: [99, 298],
                  shapes: [line(ARM, 21, 'M99 298Q93 310 90 320'), fill(ARM, oval(89, 322, 12.5))],
                },
              ],
            },
            {
              name: 'rightArm',
              pivot: [292, 272],
              shapes: [line(ARM, 21, 'M292 272Q297 285 301 298')],
              parts: [
                {
                  name: 'rightHand',
                  pivot: [301, 298],
                  shapes: [line(ARM, 21, 'M301 298Q307 310 310 320'), fill(ARM, oval(311, 322, 12.5))],
                  parts: [{ name: 'finger', hidden: true, shapes: [line(ARM, 10, 'M313 326L318 340')] }],
                },
              ],
            },
          ],
        },
      ],
    },
    {
      name: 'firstZ',
      pivot: [282, 170],
      hidden: true,
      shapes: [line(STEM, 5, 'M274 160L290 160L274 180L290 180')],
    },
    {
      name: 'secondZ',
      pivot: [282, 170],
      hidden: true,
      shapes: [line(STEM, 5, 'M274 160L290 160L274 180L290 180')],
    },
  ],
} as const satisfies Part;
