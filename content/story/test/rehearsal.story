# A technical rehearsal, which no list shows: every word of a script, once. The walks play it forwards and backwards.

episode test_rehearsal
  scene stage evening spring
  music busy
  title The Technical Rehearsal
  enter pike left (cross), juniper right (smile)
  pike: We go through every cue once, young person. Nobody acts.
  juniper (bright, hop, note): Not even a {little:very} bit?
  you (thinking): This will take all night, or my name isn't <you>.
  pike (angry, anger, loud): Cue one!
  juniper (neutral, calm)
  effect spotlight right with switch
  juniper (awe, shine, bounce): Oh, it's warm!
  effect spotlight off
  juniper + pike (surprised, surprise): Who turned that off?
  caption Cue two
  prop trunk 0,-40
  sound rattle
  shake trunk hard
  A Voice in the Trunk: I meant to be in here.
  tween trunk MoveTo path=[0,-40,0][60,120,0][0,20,0] rounds=2 time=0.8 easeInOutSine
  tween trunk RotateTo z=12 time=0.3 meanwhile
  tween trunk ColorTo r=1 g=0.7 b=0.7 time=0.3
  pike (sweat, nod): That is not in the book.
  remove trunk
  choice
    - On with the weather.
      pike (question): Which weather?
    - Once more from the top.
      juniper (laugh, heart): I love the top!
  music tiptoe
  sound rain loop
  effect rain
  effect flash once with thunder
  shake scene
  speedlines on
  juniper (hold, holding umbrella, surprised, tears): That's not the machine. That's the roof!
  speedlines off
  sound rain off
  effect rain cut
  effect lantern already
  effect lantern swell with flare
  pike (tender, idea): The lantern will do.
  still lantern
  pike (silence): It always did.
  still off
  scene theatre night close dissolve
  memory on
  pike (sad, gloom, whispering): It was foggy, that night.
  memory off
  exit pike
  gaze 0.5
  juniper (asleep, sleep)
  monologue juniper justified
    Row A. A man who came in out of the rain.
    Row B. His umbrella, which paid for its own seat and would like it known that it has seen better plays than this one.
  monologue typed center line 3
    One.
    Two.
    Three.
    Four.
    Five.
    Six.
    Seven.
    Eight.
    Nine, on a page of its own.
  fade out white
  scene dormitory night
  enter juniper far-left (smile)
  fade in
  chat right
    theo (earlier, 18:40, key bell): Has anybody seen my bicycle bell?
    felix (18:41): Not yet. Pick a card.
    you (18:43): Doors at seven, everybody. Bring a bucket each.
    read by 4
    maribel (stamp angry, 18:44)
    meanwhile juniper (laugh)
    bram (18:50): I have mended the buckets. One of them is a chair now, and I think it is happier that way.
    you (stamp heart, read, 18:51)
    back to bell
    theo (18:59): It was on the bicycle.
  exit all
  chat left short
    you: Good night, all.
  feed middle
    theo (earlier, likes 3): Found it.
      photo street day with theo
    juniper (likes 1200, key house): Forty-two in the house! #fullhouse #fairweather
      photo house night with theo, juniper wide joy
      liked You saw it too!
    felix (likes 7): I am out of the trunk.
      photo stage evening with felix bow wink
    back to house
  feed right
    you: Everybody is asleep.
      photo dormitory night
  sound off
  show keys
  window off
  menu off
  wait 0.2
  controls on
  > The last cue is the lights.
  music off
  end

episode test_plain
  scene street
  window on
  mark again
  > Once more?
  choice
    - Yes.
      goto again
    - No.
  end plain
