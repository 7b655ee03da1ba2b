/** What others open of the bag. Each module enters its dialogs where they are looked up. */
import './equipment-actions';
import './identified-gear/ui/identified-gear-cfg';
