import { playerNames } from '@/i18n-shared/player-names';

/** Each line has ten words, so that the same word is easy to find in another language. */
export const name = playerNames({
  names: `
    Ivan Mila Natasha Karina Kira Sasha Anya Larry Tamara Luka
    Ryan Nikita Maxim Philip Selina Dia Nikolai Natalia Tatyana Zoya
    Milena Darwin Juliana Tanya Nadine Margarita Katerina Sonya Anisha Daryl
    Katya Violeta Marlon James Fidel Anya Mikhail Dio Jack Chloe
    Nicholas Lucas Ella Megan Kayla Landon Zoe Allie Catherine Kelly
    Caitlin Nicole Rebecca Katie Maya Alexa Timothy Ariana Seth Alexander
    Angelina Melanie Eleanor Mia Maria Damian Melissa Georgia Kathryn Phoebe
    Jorge Stephen Nicholas Quinn Gage Kate Theodore
  `,
  prefixes: `
    Charming Clean Important Dear Later Perfect Busy Occupied Important Warm
    Undetermined Qualified Adept Adrift Aged Agile Airy Alert Alive Aloof
    Amber Ample Amused Ancient Angry Apt Arcane Ardent Arid Armed
    Artful Ashen Astral Astute Austere Avid Awake Aware Awed Azure
    Baleful Balmy Barbed Bashful Basic Battered Beaming Bearded Beaten Beguiling
    Benign Bent Berserk Bitter Blazing Bleak Blessed Blithe Blue Bluff
    Blunt Boisterous Bold Bonny Bookish Boundless Braided Brash Brave Brawny
    Brazen Breezy Brief Bright Brilliant Brisk Bristly Brittle Broad Broken
    Bronze Brooding Brusque Bubbly Buoyant Burly Burning Bushy Calm Candid
    Canny Careful Carefree Careless Caring Casual Cautious Cavalier Celestial Certain
    Chaste Chatty Cheeky Cheerful Cheery Chief Chilly Chivalrous Chosen Chronic
    Circling Civil Clear Clever Cloaked Cloudy Clumsy Coastal Cold Colossal
    Comely Comic Common Complete Composed Contrary Cool Copper Cordial Cosmic
    Courtly Covert Cozy Crafty Cranky Creaky Creative Creeping Crimson Crisp
    Crooked Crowned Cryptic Crystal Cultured Cunning Curious Curly Cursed Curt
    Cute Dainty Damp Dancing Dapper Daring Dark Darling Dashing Dauntless
    Dazed Dazzling Deadly Deathless Decent Deep Deft Defiant Delicate Demure
    Dense Desert Devious Devoted Devout Dewy Different Dim Diligent Dire
    Discreet Distant Divine Dizzy Dogged Doomed Double Dour Downcast Drab
    Dramatic Dreadful Dreaded Dreamy Dreary Drifting Drowsy Dry Dull Dusky
    Dusty Dutiful Dynamic Eager Early Earnest Earthy Eastern Easy Ebon
    Eccentric Eerie Elder Emerald Elegant Elated Eldritch Elite Elusive Elvish
    Eminent Empty Enchanted Endless Epic Equal Errant Eternal Ethereal Even
    Evil Exact Exalted Exiled Expert Extreme Fabled Faded Faint Fair
    Faithful Fallen Famed Famous Fancy Far Fateful Fearless Fearsome Feisty
    Feral Fervent Festive Fey Fickle Fiendish Fierce Fiery Final Fine
    Firm First Fit Flaming Flashy Fleet Flighty Floral Fluffy Flying
    Focused Fond Foolish Forgotten Formal Forlorn Forthright Foxy Fragile Frank
    Frantic Freckled Free Fresh Friendly Frigid Frisky Frosty Frozen Frugal
    Full Funny Furious Furry Furtive Fussy Future Gallant Gaunt Generous
    Genial Gentle Genuine Ghastly Ghostly Giant Giddy Gifted Gilded Glad
    Glassy Gleaming Glib Global Gloomy Glorious Glossy Glowing Glum Golden
    Good Graceful Gracious Grand Grateful Grave Gray Great Greedy Green
    Grim Gritty Groggy Gruff Grumpy Guarded Guileless Gusty Haggard Hallowed
    Handsome Handy Happy Hardy Harmless Harsh Hasty Haughty Haunted Hazy
    Headless Healthy Hearty Heavenly Heavy Heedless Helpful Heroic Hidden High
    Holy Homely Honest Honored Hooded Hopeful Horned Hostile Hot Howling
    Huge Humble Humming Hungry Hunted Hushed Husky Icy Ideal Idle
    Illustrious Immortal Impish Inborn Infamous Infernal Infinite Inky Inner Innocent
    Inspired Intent Intrepid Inventive Invisible Iron Ivory Jade Jaded Jagged
    Jaunty Jealous Jesting Jolly Jovial Joyful Jubilant Just Keen Kind
    Kindred Kingly Knightly Knowing Known Lanky Large Last Late Laughing
    Lavish Lawful Lawless Lazy Leafy Lean Learned Legendary Lethal Lithe
    Little Lively Living Lofty Lone Lonely Lonesome Long Loose Lordly
    Lost Loud Loving Lowly Loyal Lucid Lucky Luminous Lunar Lurking
    Magic Magnetic Majestic Marble Marked Marvelous Masked Massive Masterful Matchless
    Meek Mellow Menacing Merciful Merciless Merry Mighty Mild Militant Mindful
    Misty Mobile Mocking Modest Molten Moody Moonlit Moral Morbid Mortal
    Mossy Motley Muddy Muffled Murky Musical Musing Mystic Mythic Naive
    Nameless Narrow Nautical Nearby Neat Nervous Nether New Nice Nifty
    Nimble Noble Nocturnal Noisy Nomadic Normal Northern Nosy Notable Noted
    Novel Nutty Oaken Obedient Oblique Obscure Odd Old Olden Ominous
    Only Onyx Opal Open Optimal Opulent Orderly Ordinary Ornate Outcast
    Outer Outlawed Outspoken Painted Pale Paper Patient Peaceful Pearly Peerless
    Pensive Peppery Perky Petite Phantom Pious Placid Plain Playful Pleasant
    Pleased Plucky Poetic Poised Polar Polite Ponderous Potent Precious Precise
    Pretty Prickly Primal Prime Pristine Private Prized Prodigal Profound Prompt
    Proper Prophetic Proud Prudent Pure Purple Puzzled Quaint Quick Quiet
    Quirky Quixotic Radiant Ragged Raging Rapid Rare Rash Raven Ravenous
    Raw Ready Real Rebel Reckless Refined Regal Reliable Relentless Remote
    Renowned Resolute Restless Reticent Rich Rigid Ripe Rising Roaming Roaring
    Robust Rogue Rosy Rough Round Rowdy Royal Ruddy Rugged Runic
    Rural Russet Rustic Rusty Ruthless Sacred Sad Sage Saintly Salty
    Sandy Sane Sapphire Sassy Satin Savage Savvy Scarlet Scarred Scattered
    Scenic Secret Sedate Select Serene Serious Shadowy Shady Shaggy Sharp
    Sheer Shining Short Shrewd Shy Silent Silken Silly Silver Simple
    Sincere Single Sinister Skilled Sleek Sleepless Sleepy Slender Slick Slim
    Slow Sly Small Smart Smiling Smoky Smooth Smug Snappy Sneaky
    Snowy Snug Soaring Sober Social Soft Solar Sole Solemn Solid
    Somber Songful Soothing Sorrowful Southern Sparkling Sparse Special Spectral Speedy
    Spicy Spiky Spirited Splendid Spooky Spotless Spotted Sprightly Spry Stable
    Staid Stalwart Starlit Starry Startled Stately Steadfast Steady Stealthy Steely
    Stern Still Stoic Stolid Stony Stormy Stout Straight Strange Stray
    Strict Striking Strong Stubborn Sturdy Suave Subtle Sudden Sullen Sunlit
    Sunny Super Superb Supple Supreme Sure Surly Svelte Sweet Swift
    Sylvan Tacit Tactful Talented Talkative Tall Tame Tangled Tardy Tarnished
    Taut Tawny Teal Tearful Temperate Tenacious Tender Tense Terrible Testy
    Thankful Thirsty Thorny Thorough Thoughtful Thrifty Thunderous Tidy Timeless Timely
    Timid Tiny Tireless Titanic Torrid Tough Towering Tragic Tranquil Trembling
    Tricky Trim Triumphant True Trusted Trusting Trusty Truthful Twilit Twin
    Twisted Ultimate Unarmed Unbeaten Unborn Unbound Unbroken Uncanny Undaunted Undying
    Uneasy Unique United Unknown Unruly Unseen Unsung Untamed Unusual Upbeat
    Upright Urban Urgent Useful Utter Vagrant Vain Valiant Vast Veiled
    Velvet Vengeful Verdant Versed Vibrant Victorious Vigilant Violet Virtuous Vivid
    Vocal Volatile Voracious Wandering Warm Wary Watchful Waxen Wayward Weary
    Wedded Weird Welcome Western Whimsical Whispering Whole Wicked Wide Wild
    Wily Windy Winged Winning Wintry Wise Wistful Witty Wizardly Wondrous
    Wooden Woodland Worldly Worthy Wounded Wrathful Wry Xenial Yearning Yielding
    Young Youthful Zany Zealous Zesty
  `,
  halves: [
    'Ash Bone Dawn Dusk Ember Frost Ghost Gold Iron Moon Night Oak Rune Sky Star Steel Storm Sun Thorn Wolf',
    `
      born bound bred clad sworn torn worn kissed touched marked
      eyed handed hearted footed voiced winged clawed fanged maned crowned
      cloaked masked veiled bladed lit scarred blessed cursed forged wrought
      woven called chosen taught wise
    `,
  ],
});
