/**
 * The layout of the world map. Each cell is two characters wide and contains the index of a region's map. The lines only
 * show which regions are connected: players can't walk on the world map.
 */
export const WORLD_DRAWING = `
                                    07--52--53
                                     |
56--49--50      35  36              06--08
 |   |      54   |   |               |
57  48      37--343434  30  28  25--05  0202191313
     |       |   |   |   |   |   |  05--0202122424
    47      55  18--31--29--27--26  05  2222101414
     |       |   |   |                   |
46--45  393939  33  32                  040404--51
     |  404041                          040404
    42--383838                  11--15--040404--09
     |                                  040404
    43                              21--040404--03
                                         |   |
                                        16  17--20`;
