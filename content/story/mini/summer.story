# After the lessons of The Admiral of Puddle Lane: three short stories for each, which build on one another.

episode StoryMini002_001_001
  scene rehearsal day summer
  music rush
  title
  enter rafe half-left (wide, bright), marina far-right (cross)
  rafe: All hands! This bench is the ship! Kit's the wind, Solveig's the rocks, and the waves are as high as the church!
  marina: It's eighteen inches.
  sound wind
  rafe (determined, loud): She's going over! Lash the cook to the mast! Save the goat!
  shake scene
  tween marina MoveTo y=-90 time=0.5
  > He does the thunder. He also does the cook, the mast and the goat. The others have sat down.
  you: Rafe, the lesson is called All Hands.
  rafe (hip, proud): And I used both!
  marina (neutral): Four minutes. You were captain, crew and weather. Then you drowned, and rescued yourself.
  rafe (surprised): Wasn't it good?
  marina (nod): Very. It's the first wreck I've seen where a man died of having nobody to talk to.
  end plain

episode StoryMini002_001_002
  scene stage day summer
  music busy
  prop sail-rope -112,60 behind
  title
  enter rafe left (hip, bright), solveig right (knit, smile)
  solveig: This rope holds the sail, dear, and Kit is sitting on the sail. So you'll keep both hands on it while you speak.
  rafe (hello, laugh): Easy! So there we were, and up comes a wave, THIS...
  sound whoosh
  kit (off, loud): Going down!
  rafe (haul, surprised, sweat): Got you! Got you. A wave about... How do I show them how big it was?
  solveig (neutral): You might ask somebody who has a hand free.
  rafe (shy): Solveig? How big was it?
  solveig (stand, awe)
  move solveig beside-right 0.8
  > Solveig lowers her knitting, and looks slowly up, and further up, and takes a step back.
  rafe (hello, awe): Shiver me. I never knew it was as big as that.
  kit (off): Both hands, Rafe!
  end plain

episode StoryMini002_001_003
  scene stage evening summer
  music quiet
  title
  enter rafe far-left (neutral), kit half-right (smile), marina far-right (cross)
  you: The storm once more. You get one sentence, and no bench.
  rafe (pain): One! I've sneezes longer than that!
  rafe (neutral)
  > He puts his hands behind his back. He looks at his crew, one after the other, as if he were counting them.
  music off
  rafe (tender, whispering): "Has everybody got hold of somebody?"
  sound wind softly
  > Kit has taken Marina's sleeve. Marina has taken Kit's hood. You find that you are holding a chair.
  kit (surprised): That's the loudest thing you ever said.
  rafe (question): I hardly opened my mouth!
  marina (shy): Yes. Let go, Kit.
  kit (shy): You first.
  end plain

episode StoryMini002_002_001
  scene seaside morning summer
  music busy
  title
  enter marina left (point, determined), kit far-right (sad)
  marina: The script is on the jetty. Read a page, swim to the post and back, say the page. Go.
  sound whistle
  exit kit
  marina (cross, neutral)
  > Forty minutes later, Kit is dry again, knows the whole first act, and no longer feels any toes.
  enter kit far-right (sad, sweat)
  marina (proud): Ten pages, no errors. Now say it here, on the sand.
  kit (determined): "Who goes there," gasp, "in my barrel," gasp, "at this hour," gasp.
  you: Why do you turn your head on every third word?
  kit (angry): That's where the air is, boss!
  marina (neutral): A small side effect. Listen to me. "By order of the council, this puddle is closed."
  exit marina
  > It's flawless. At the full stop she touches the wall of the bathing hut, somersaults, and sets off the other way.
  enter marina left (shy, sweat)
  marina: We'll call that an exit.
  end plain

episode StoryMini002_002_002
  scene rehearsal day summer
  music tiptoe
  title
  enter marina left (cross, neutral), solveig right (knit, smile)
  you: The whistle waits in the corridor today. So does the stopwatch.
  marina (sad): They've never been left before. Prop the door open.
  solveig (tender): It's only the scene where you tell me that the puddle must go, dear. Take as long as it takes.
  marina (stand, neutral): "Madam, I have a pump outside."
  marina (pose touched)
  > Solveig looks at her. Marina's hand goes to her chest, finds nothing to blow, and stays there.
  music quiet
  marina (sad): "...I paddled in it too, you know."
  solveig (joy): Oh, that was nice, with the hand.
  marina (surprised): How long was that pause? Somebody must know. Was it four seconds? Was it nine?
  solveig (smile): It was about as long as a childhood, dear. You can shave a bit off tomorrow.
  end plain

episode StoryMini002_002_003
  scene house evening summer
  music quiet
  title
  enter marina left (cross, cry), rafe right (hip, smile)
  > The run-through is over. The Admiral has sailed as far as the bakery, and come home.
  you: What was our time, Marina?
  marina: Good. It was a good time. Everybody stretch.
  > You look at the stopwatch. It stands at three minutes ten, where the Admiral first puts on his hat.
  you: You stopped timing.
  marina (shy): I didn't want to know how soon it would be over.
  rafe (stand, cry): ...Blast that chlorine.
  end plain

episode StoryMini002_003_001
  scene stage day summer
  music rush
  title
  enter marina (cross, neutral)
  marina: "Is there nobody in this lane who will speak for the puddle?" That's the cue. Door on the left.
  sound running
  sound crash
  enter kit far-right (hip, bright)
  kit: "I will!"
  marina (angry): That's the wardrobe.
  kit (wink): It's quicker. Watch, I'll go again.
  exit kit
  sound whoosh
  prop wardrobe-door -262,12 behind meanwhile
  enter kit far-left (proud)
  kit: "I will!" Coal hatch. Two seconds off.
  you: It's a fine entrance. But she hadn't asked yet.
  kit (surprised): So? I knew I was going to.
  marina (neutral): You've also brought the door of the wardrobe.
  kit (shy, sweat): Yeah. I thought, next time I'll have one with me.
  end plain

episode StoryMini002_003_002
  scene rehearsal day summer
  music tiptoe
  title
  enter kit left (determined), solveig right (knit, smile)
  you: You come in, and you stand still. That's all.
  kit: Done. What's next?
  solveig: Your foot is still going, dear.
  tween kit ShakePosition x=8 time=1
  kit (pain): If I stop the foot it comes out at the elbow. It's got to go somewhere!
  solveig (neutral): Then make yourself useful. Hands up, so. This is my good mohair, and if you twitch, it's a knot.
  kit (wind, neutral)
  > Kit, who can't let anybody's anything drop, turns to stone. The wool goes round and round.
  kit (surprised, small): Hey. There's a clock in here. Has that always been here?
  you: Eight seconds. That's a record.
  kit (stand, smile): Doesn't count. I was carrying something.
  solveig (wink): That's all that acting is, dear. Tomorrow we'll do it without the wool.
  end plain

episode StoryMini002_003_003
  scene stage evening summer
  music quiet
  title
  enter kit (stand, determined)
  > No wool. Kit comes in by the proper door, walks to the chalk cross, and stops. You start the watch.
  monologue kit typed
    Five. This is fine. This is like falling, with no wind.
    Fifteen. Nose itches. Not my problem.
    Thirty. There's dust in the light. It's going up. Didn't know it went up.
    Forty. I'd be at the bottom of the hill by now.
    Fifty. Everybody's got a face. They're usually sort of stripes.
    Rafe's holding his breath. Marina's saying the numbers.
    They've been looking at me like that the whole time?
  you: Sixty. You can move now.
  kit (tender): Yeah, I know.
  you: Kit?
  kit (shy): In a minute.
  end plain

episode StoryMini002_004_001
  scene rehearsal day summer
  music town
  title
  enter solveig left (smile), rafe right (hip, proud)
  solveig: Falling, dears. Who would like to show me how they do it now?
  rafe (laugh): Stand clear! I've come off masts!
  sound crash
  shake scene hard
  rafe (stand, pain): ...There. And the floor knows it's been in a fight.
  solveig (neutral): You held your breath. A full bottle breaks, and an empty coat doesn't.
    Breathe out first, as if you'd got home.
  solveig (tender): Like this. Haaah.
  exit solveig
  > There's no sound at all. She's simply on the floor, like washing.
  rafe (surprised, surprise): Solveig! Speak to me! Is it the knee?
  solveig (off): No, dear. But while I'm here, I've found Mr. Pike's pencil.
  end plain

episode StoryMini002_004_002
  scene rehearsal day summer
  music busy
  title
  enter kit left (hip, bright), solveig right (knit)
  kit: Mat, done. Bench, done. Now the stairs. You promised!
  solveig: I said the mat, the bench, and your homework.
  kit (angry, anger): It's triangles! When am I ever going to need a triangle?
  solveig (smile): The stairs are three meters high and four along. I'll put the mattress wherever you tell me.
    How far do you roll?
  kit (stand, neutral): Like... four?
  solveig (nod): Then I'll put it at four.
  kit (silence)
  sound paper
  > For two minutes there's only the sound of a pencil, going downhill.
  kit (surprised): Five. It's five! I'd have been a whole meter of ouch! Do the teachers know it's for this?
  solveig (wink): They aren't allowed to say, dear.
  end plain

episode StoryMini002_004_003
  scene stage evening summer
  music quiet
  title
  prop ladder 0,0 behind
  enter solveig left (neutral), kit right (smile)
  kit: Last one's off the ladder, right? Show us.
  solveig (shy): It's very simple. One imagines that one is at the top, and from there it's just like the bench.
  kit (question): How d'you get to the top?
  solveig (sad, sweat): In films there was a crane.
  move kit half-right
  kit (brace, neutral)
  > Kit looks at her, and at the ladder. Then Kit takes hold of it with both hands and, for once, doesn't say a thing.
  sound steps softly
  tween solveig MoveTo x=-130 y=40 time=1.5
  kit (tender): Breathe out first. Like you'd got home.
  solveig (pain): Haaah. That's two. How high am I?
  kit (smile): About a cat.
  solveig (joy): Good heavens. And people do this for light bulbs.
  end plain
