# Camp stories: one member, away from home. A key that ends in "s" is the trial, read without the card.

episode camp_001
  scene park evening summer
  prop tent 0,-30 behind meanwhile
  music town
  title
  enter bram left (hold, holding hammer, neutral), juniper right (awe)
  juniper: Director, come and see, my tent's got a porch! And Theo's has an extra bit for his feet, and Felix's opens from
    the inside!
  bram: Maribel's has a window box. Yours has a fly tower. It's only small. You pull the string, and it's a different tent.
  you: It's wonderful, Bram. Which is yours?
  bram (stand, silence)
  > There's a flat place in the grass, with a bag on it. The bag is empty.
    It has gone into the porch, the feet and the fly tower.
  bram (shy): I like it outside.
  juniper (sad): Oh, but have mine, have the porch at least!
  bram (determined): It's not rated for sleeping. Good night.
  
  scene park night summer
  prop tent 215,-30 behind
  tween tent ColorTo r=0.55 g=0.55 b=0.75 time=0.3 meanwhile
  music quiet
  enter bram middle (neutral)
  tween bram MoveTo y=-80 time=0.1
  > By ten he's sitting on the bag, very straight, like a tool put away. There's a dragging noise.
  enter theo far-left (shy)
  theo: I'm sorry. It's a beautiful tent. It fits so well that I can't tell where I stop. May I put my blanket here?
  enter maribel far-right (neutral)
  maribel: Mine is perfect too. I've come to be near the grass. For professional reasons.
  > Juniper has heard a moth. Felix has got out, and wants somebody to know.
    You pull your string once more, and bring your pillow.
  bram (sad): Was something wrong with them?
  you: There was one thing missing from all five.
  bram (surprised): What? I can fix it.
  maribel (smile): You have. Move over.
  tween theo MoveTo y=-80 time=0.5 meanwhile
  tween maribel MoveTo y=-80 time=0.5
  bram (shy, silence)
  juniper (off): Bram, what are all those? You know how everything's made.
  scene stars night dissolve
  bram (neutral): That's the Plough. Seven lamps on one bar. That one's the pivot, it all turns on that.
    You can't see a single wire.
  bram (awe): And they've put the dim ones at the back, so it looks bigger. That's what I'd have done.
  theo: Is there anything you'd change?
  prop loose-star 330,260 behind meanwhile
  tween loose-star MoveTo x=215 y=-60 z=300 time=2.5 easeInQuad meanwhile
  > He looks it over from one side to the other. He takes his time. One star comes loose and slides down behind the tent.
  bram (smile): That one. The rest's well hung.
  end

episode camp_002
  scene lighthouse night autumn
  music quiet
  title
  enter ottilie middle (read, determined)
  ottilie (reading): "Half past ten. Steps on the stairs, and a cold hand on the page. It was only the draft. Entered under visitors."
  ottilie (reading): "Twenty to twelve. Trimmed the wick two millimeters short. Five past twelve. Yawned. Ten past twelve.
    Blotted the entry about yawning."
  you: You've filled three pages, and the watch isn't half over.
  ottilie (neutral): It's a logbook, Director.
    If one doesn't write down what went wrong, how is the next person to know whom to blame?
  sound wind
  sound paper
  > The visitor comes up the stairs again, and turns back a handful of pages. Ottilie reaches to put them right, and stops.
  sound off
  music off
  ottilie (surprised, question): That's odd. This keeper wrote only two words. And the next night the same.
    He must have been very lazy.
  exit ottilie
  monologue center line 3
    March 3. Light shown.
    March 4. Gale. Light shown.
    March 5. Roof gone. Light shown.
    March 6. Light shown.
  music sad
  enter ottilie middle (stand, sad)
  ottilie: Ninety years. They must have dropped things.
    They must have trimmed it short, and fallen asleep, and cried on the stairs.
  you: I expect so. What did the ships see?
  ottilie (shy, silence)
  scene lantern-room morning dissolve 2
  music waltz
  ottilie (read)
  > At dawn she rules a line under her three pages, dips the pen, and is finished sooner than she has ever finished anything.
  ottilie (tender, reading): "Light shown."
  ottilie (laugh, note): It's a little crooked. I shan't mention it.
  end

episode camp_002s
  scene lighthouse night autumn
  music quiet
  title
  enter ottilie middle (smile)
  you: The night watch is yours, Ottilie. So is the logbook.
  ottilie (read, determined, nod): Thank you. I've brought a ruler.
    There's a column for the weather and one for ships, but they've forgotten the one for mistakes.
  you: Perhaps they didn't need one.
  ottilie (proud): Everybody needs one. I've made mine rather wide.
  music tiptoe
  sound steps wait
  ottilie (surprised, surprise): Was that on the stairs? Nobody is down for the stairs until six.
  sound wind
  sound paper
  > Something cold comes up from below, and lifts the corner of the page.
  continued

episode camp_003
  scene park evening autumn
  prop tent 0,-30 behind meanwhile
  music tiptoe
  title
  enter kit left (pain), hugo right (shy)
  tween hugo MoveTo y=-80 time=0.1
  > The pot has gone back to town on the bus. There are twenty to feed, and Hugo has been sitting on something square for
    an hour.
  kit: You can't do soup on a stick, Hugo. I tried. It's just a wet stick.
  hugo (sad): No. Well. I only brought it to keep the salt dry.
  music quiet
  hugo (keep, holding turned-tin)
  > It's a biscuit tin, the big family size. He holds it with the picture against his apron, as he keeps it on the shelf:
    to the wall.
  show tin
  kit (surprised): That'd hold a gallon! Who's Little Hugo?
  hugo (neutral): Somebody I used to work for.
  remove tin
  you: It would be ruined, Hugo. We can eat the leeks raw.
  hugo (sad): I've never been able to throw him out, and I've never been able to look.
    Thirty years he's been smiling at the plaster, poor mite.
  hugo (determined): And he never once fed anybody. Fetch some water, Kit.
  
  scene park night autumn
  prop tent -420,-30 behind
  tween tent ColorTo r=0.55 g=0.55 b=0.75 time=0.3 meanwhile
  prop campfire 0,-65 behind
  effect lantern 0,-210
  sound flare
  enter hugo right (hold, holding ladle, neutral)
  prop soup-tin 0,-48
  > He sets it on the stones. There's only one way that it will stand, and that's facing him.
  tween soup-tin ColorTo r=0.28 g=0.24 b=0.28 time=3 meanwhile
  > The soot climbs over the sailor collar and the painted biscuit. It takes the dimples.
    For a moment there's only a pair of eyes.
  hugo (tender, small): There. You can stop now. It's all right, I'll do the rest.
  > The tin is as black as any pot in the world. It begins to tick, and then to bubble.
  music waltz
  hugo (smile, note): Hm hm, hm-hm-hm, hm hm hm...
  enter kit left (smile)
  kit: That's catchy. What is it?
  hugo (surprised): What's what?
  kit (wink): "Hm hm, knocking on the tin." You're doing a thing with your knees.
  hugo (shy): Am I? Good gracious. It's quite a good tune, isn't it, when there's nobody making you?
  kit (bright): This is the best one you ever made. Tastes kind of like biscuits.
  hugo (joy): Does it? Does it really? ...Well, it's about time it did.
  end

episode camp_003s
  scene park evening autumn
  prop tent 200,-30 behind meanwhile
  music tiptoe
  title
  enter desmond far-left (sad), kit middle (pain), hugo far-right (shy)
  tween hugo MoveTo y=-80 time=0.1
  desmond: I've rung the depot. The pot is having a very nice ride. It'll be back at ten past seven tomorrow.
  kit: Twenty people, one sack of leeks, and no pot. I've started on the tent pegs, boss. They're not bad.
  you: Has nobody got anything that holds water?
  hugo (sweat): No. Nothing. What a shame. I could do it on sticks, perhaps, if it were a very thick soup.
  kit (question): Hugo, what are you sitting on?
  hugo (pain): A stump.
  sound rattle
  kit (hip, neutral): It's a square stump. It's got a lid.
  music quiet
  > Somewhere behind you a stomach growls, and its owner says "I beg your pardon." Hugo shuts his eyes.
  hugo (sad): That was little Ottilie, wasn't it? She only had half her lunch.
  tween hugo MoveTo y=-45 time=1.2 meanwhile
  > He puts his hands on his knees, and begins to get up.
  continued
