# The Wagon Goes to Town. What happens in each episode stands in world/events/wagon.txt.

episode event_701_001
  scene theatre morning summer
  music sunny
  title
  prop wagon 0,-10 behind
  > It has stood in the shed since before the war, full of hens.
    Now it has four wheels, a striped roof, and a curtain that doesn't stick.
  enter bram far-left (hold, holding hammer, shy), marina far-right (read, determined)
  bram: It's a stage. But it goes to them.
  marina: And it goes on time. I've walked the route with a stopwatch. Everybody has a copy, and the copies are waterproof.
  sound paper
  monologue marina
    9:00. Depart.
    9:07. The market. Short version. Hat.
    10:12. The ferry. Shorter version. Hat.
    11:30. The park. Long version. Orange slices, four minutes.
    12:41. The steps. Encore, if demanded. It will be demanded at 12:58.
    13:05. Spontaneous celebration.
  you: It's very thorough. It's a day out, you know, Marina. People might like to dawdle.
  marina (cross, neutral): There's a dawdle at 11:26.
  marina (sad): I know what you all think. But on the beach, when something isn't where I expected it, it's generally a child.
    I like a day with nothing missing.
  choice
    - It's a beautiful timetable.
      marina (shy): Thank you. I did the margins twice.
    - What happens if we're late?
      marina (surprised): I don't understand the question.
  exit bram
  enter rafe far-left (hip, bright)
  rafe: All aboard that's going aboard! I'm on the rope, Solveig's in the stern with the wool! What's our heading?
  marina (determined): Down. Six men walking backward, holding on, at two miles an hour. It's a one-in-five hill.
    We leave in three minutes, and not before.
  exit rafe
  enter kit far-left (neutral)
  kit (gloom): Three whole minutes? Standing up? I've been here since ten to.
  marina (read, neutral): Then sit down.
  kit (question): On what? Oh, hang on, here's something.
  music off
  sound scrape
  show brick -110,70
  kit (smile): Who leaves a good brick under a wheel?
  remove brick
  sound rattle softly
  tween wagon ShakePosition x=4 y=3 time=0.5
  tween wagon MoveTo x=40 speed=30 delay=0.3 easeInQuad
  > Nobody moves, except for the wagon.
  marina (stand, surprised): It's 8:57.
  tween wagon MoveTo x=130 time=1 linear
  solveig (off): I don't want to make a fuss, dears, but the bakery's going past.
  you: Bram! Where's the brake?
  marina (neutral)
  bram (off): Hm.
  music rush
  speedlines on
  move marina right 0.3
  marina (cheer, loud): EVERYBODY ON! JUMP FOR IT!
  sound whoosh
  tween wagon MoveTo x=900 time=0.6 easeInQuad
  remove wagon
  exit all

  scene street day
  prop wagon 0,20 behind
  tween wagon ScaleTo x=2.3 y=2.3 time=0.1
  sound wheels loop
  shake scene 1.5 meanwhile
  enter rafe far-left (cheer, joy), marina middle (read, pain), kit far-right (awe)
  > You get a leg over the tailboard. Lantern Street goes by like a pack of cards being shuffled.
  rafe (loud): NOW THIS IS WEATHER!
  kit (shine): I've been doing this hill wrong my whole life. You need a house on it.
  marina (sweat): That was the market! We're nine minutes early for the market! We are now leaving the market!
  rafe (bright): Fork ahead! Left for the ferry, right for I've never been down there! Which way, Director?
  choice
    - Everybody lean left!
      tween rafe RotateTo z=10 time=0.3 meanwhile
      tween marina RotateTo z=10 time=0.3 meanwhile
      tween kit RotateTo z=10 time=0.3
      > Everybody leans left. The wagon thinks it over, and goes right.
    - Everybody lean right!
      tween rafe RotateTo z=-10 time=0.3 meanwhile
      tween marina RotateTo z=-10 time=0.3 meanwhile
      tween kit RotateTo z=-10 time=0.3
      > It's nice to be agreed with. The wagon had already made up its mind.
  speedlines off
  sound off
  tween rafe RotateTo z=0 time=0.3 meanwhile
  tween marina RotateTo z=0 time=0.3 meanwhile
  tween kit RotateTo z=0 time=0.3
  marina (cry): It isn't on the map. I only brought the map of where we were going.
  sound whoosh
  prop notice 0,-270
  tween notice ScaleTo x=0.5 y=0.5 time=0.1
  marina (stand)
  tween notice RotateTo z=-220 time=1 linear meanwhile
  tween notice MoveTo path=[20,-120,0][215,0,0][240,230,0][660,300,0] time=1 linear
  remove notice
  > Her copy of the timetable flies out of her hand, and over a wall. Being waterproof, it floats.
  continued

episode event_701_002
  scene street day summer
  prop wagon 0,-10 behind
  prop cabbage as cabbage-1 -205,-122 behind
  prop cabbage as cabbage-2 215,-122 behind
  music town
  title
  > The first stop is behind the market, in a heap of cabbage leaves. You play the short version to two porters and a cat.
    Then the cat gets off, and that's enough.
  sound rattle
  tween wagon MoveTo x=900 time=4 easeInQuad meanwhile
  > The wagon rolls on, through an arch, more and more slowly, and comes to rest in a paved yard without a soul in it.
  scene hospital day
  music off
  prop wagon -48,-10 behind
  enter marina far-left (cross, determined), rafe far-right (question)
  rafe (whispering): Why am I whispering?
  > There's a long gray wall with three rows of windows, all shut. It smells of floor polish. A sign says QUIET PLEASE.
  marina: It's the back of the hospital. There's no audience, and no way to get a hat round. Good.
    If we push now, we can still make the park by 11:30.
  marina (point): Rafe, the rope. Kit, the left wheel. Solveig... Solveig, you're facing the wrong way.
  marina (cross, neutral)
  enter solveig middle (stand, neutral)
  > She has put down her knitting. You have never seen her hands without it.
  music quiet
  solveig: Second floor, fourth from the end. They've changed the curtains.
  marina (cross, sad)
  rafe (sad)
  solveig (sad): It was after the knee. November to March, flat on my back, with my leg on a string. They're very good here.
    They give you a mirror on a stick, so that you can see out.
  you: What could you see?
  solveig (neutral): This. Fourteen paving stones and a drain. On Tuesdays a van came with the sheets.
  solveig (tender): Once the driver dropped his cap, and it rolled. He had to go after it, round in a circle.
    We talked about that for nine days.
  solveig (sad): You could hear the band, down at the market. Everything always stopped at the market.
  marina (cross, sad): I'm sorry. I am. But there are two hundred people in the park, who've been told 11:30.
    And there's nobody here, Solveig. Look. They're all shut.
  solveig (smile): Yes, dear. They don't open. You go on and push.
  exit rafe
  solveig (hold, holding straw-hat)
  > She walks out to the middle of the fourteen stones. She looks at the sun hat in her hand, and lets it drop. It rolls.
  music tiptoe
  solveig (stand)
  prop sun-hat 150,20 meanwhile
  tween sun-hat RotateTo z=-360 time=0.8 meanwhile
  tween sun-hat MoveTo x=350 y=-112 time=0.8 easeOutQuad
  tween solveig PunchPosition x=120 time=1
  > She goes after it. She nearly has it; her own foot kicks it on. She creeps up on it from behind the drain. She pounces.
  tween solveig PunchRotation z=35 time=0.9
  tween sun-hat MoveTo x=120 y=-460 time=0.5 meanwhile
  tween solveig MoveTo y=-130 time=0.5 easeOutBounce meanwhile
  sound thud softly
  > It's the slowest fall you've ever seen, and it doesn't break the rule about quiet. She stays down.
    The hat is on her foot.
  marina (pain): She'll hurt that knee. For a wall. Director, tell her. It's 11:09.
  choice
    - Marina, you're the lookout. Look.
      marina (neutral): I am looking. I always look. Top row, left to right, nothing. Next row...
    - Give her one more minute.
      marina (neutral): One. I'm counting it. I'll just do a sweep while I wait. Top row, nothing. Next row...
  music off
  effect sparkles meanwhile
  sound sparkle softly
  marina (stand, surprised): Something flashed. Second floor. And there. And there, that's five. That's... What are they?
  solveig (tender): Mirrors, dear. On sticks.
  music waltz
  > All along the gray wall they're coming up, like a field of small bright flowers. Some of them wobble. That's laughing.
  marina (cry): Thirty-eight. Thirty-nine. I said there was nobody there. I did a sweep, and I said there was nobody.
    I've never missed anybody before.
  remove sun-hat
  tween solveig MoveTo y=0 time=0.5
  enter kit far-right (hip, neutral)
  kit (whispering): Wheel's ready. If we go right now, we make the park. Are we going?
  marina (hold, holding watch, neutral)
  > Marina looks at her stopwatch. She presses the knob on top. You hadn't known it could be stopped.
  sound switch
  marina (stand, determined): Long version. No voices, and everything twice as big. Rafe, can you do a storm in total silence?
  rafe (off, small): I've been practicing!
  marina (tender): And play it backward, left for right. They're seeing it in a mirror.
  > At the fourth window from the end there's a very small one, held very low. Solveig plays the whole afternoon to that.
  continued

episode event_701_003
  scene hospital evening summer
  music quiet
  title
  prop wagon -48,-10 behind
  > Six o'clock. You have missed the market, the ferry, the park and the steps. The hat contains a grape.
    And there's one thing that wasn't on the timetable at all.
  enter marina far-left (cross, sad), rafe far-right (sad)
  marina: I planned it as far as the celebration. I never put in going home.
  rafe (determined): It's only half a ton! And half a mile! And up! All together, now. Heave!
  sound scrape
  tween wagon PunchPosition x=-30 time=1
  rafe (pain, sweat): Did it move?
  you: Yes. Toward us.
  marina (gloom): Two hundred people waited in the park. I gave them my word, to the minute.
    And I'd do the same again, that's what I can't get over. I'm unreliable.
  sound steps
  rafe (sad)
  A Porter: Is this the play that came by the cabbages? We never saw how it ended. Shove over.
  A Nurse: I've just come off. Ward two sent me; they've had a whip-round, and it's seven more grapes. Where do you want me?
  > Behind her are a man in a dressing gown, who shouldn't be, and somebody's whole family with a bunch of flowers.
    And round the corner comes a crowd with picnic rugs.
  marina (stand, surprised): That's the park. They've come to complain. I'll take it standing up.
  A Woman with a Rug: We heard where you'd got to. My mother's on the third floor.
    She rang me up; she hasn't rung anybody since Easter. She said that a pirate fell over a hat.
  A Woman with a Rug: Well, don't just stand there, girl. Haven't you got a whistle?
  marina (cry, tears): ...It's the pollen. In pairs, please! Tall ones at the back!
  sound whistle
  music show
  tween wagon MoveTo x=-900 time=2 easeInQuad
  remove wagon
  exit all
  fade out 0.4
  scene street evening
  prop wagon 0,-45
  enter solveig (knit, smile)
  tween solveig ScaleTo x=0.6 y=0.6 time=0.1
  tween solveig MoveTo y=145 time=0.1
  fade in 0.6
  > It goes up Lantern Street like a cake being carried in. Solveig rides on top with her knee on a cushion, and
    tells the porters how it ended.

  scene theatre night
  music quiet
  prop wagon 0,-10 behind
  enter kit far-left (sad), bram far-right (neutral)
  > At the top everybody looks round for the brick. Kit has been carrying it all day, like a sin.
  show brick
  kit: Here. I'm never sitting down again. That's two hundred people that I owe, and a hill.
  remove brick
  bram: You needn't. It's all right, it won't roll.
  sound switch
  > He has reached under the seat. There's a neat ash lever there, with a leather grip. The wagon stands like a church.
  music off
  you: Bram. What's that?
  bram (shy): Brake.
  exit kit
  enter marina far-left (stand, angry)
  marina (anger): You were sitting on it. The whole way down. We went through a fruit stall!
  bram (neutral): I had my hand on it. I'd have pulled it if there'd been a pram.
  choice
    - Why didn't you say?
      bram (shy): You asked where it was, and I said "Hm." I was going to go on.
    - That was dangerous, Bram.
      bram (sad): Yes. I did the sums first, but yes. I won't do it without saying again.
  music quiet
  bram (tender): I've got the whole town under my bed. I tried it with a marble. Forty times. It never once went to the park.
  bram (neutral): It always ended up in that yard. It's the lowest place in Tarrow.
    Nobody goes there on purpose. But everything rolls there. I wanted to see if the big one would.
  marina (surprised): You could have told me. I'd have put it on the timetable.
  bram: You'd have given it twelve minutes.
  marina (shy, silence)
  marina (sad): Fifteen.
  marina (read, neutral)
  tween marina MoveTo x=-240 y=-70 time=0.4
  > She sits down on the tailboard, and takes out a clean sheet, and rules the margins. She thinks for a long time.
    Then she writes one line, and hands it to you to sign.
  sound paper
  show notice 0,90
  music sunny
  Next Week's Timetable (reading): Nine o'clock, remove brick.
  remove notice
  you: And after that?
  marina (cross, smile): After that Bram keeps his hand on the brake, and I keep a lookout. Properly, this time. All the windows.
  kit (off): Can I do the brick?
  marina (laugh): At nine, Kit. Not at three minutes to.
  end
