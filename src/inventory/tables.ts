/** The tables of all that fills the bag. Each module enters itself where others look its things up. */
import './gear/tables/gear-config';
import './gear/tables/gear-sets';
import './item/tables/item-config';
import './mount/tables/mount-config';
import './trinket/tables/trinket-config';
import './identified-gear/identified-gear-rules';
