# Chapter 4. What happens in each episode stands in world/story.txt.

episode main_004_001
  scene rehearsal day winter
  music town
  title
  > December. Since the Courier called us "unavoidable," people drop in on rehearsals.
    Today it's a woman in a plain coat, who keeps sighing.
  enter juniper right (read, sad), elspeth far-left (cross, neutral)
  call elspeth Woman in a Plain Coat
  juniper: "And so I stand upon this balcony, and he is gone." Is that right? It feels as if I'm reading the gas meter.
  elspeth: It is not right. You breathe before "gone." One breathes after. May I?
  you: Please. We let anybody.
  elspeth (proud): So I see.
  music waltz
  effect spotlight far-left
  elspeth (reach, tender): "And so I stand upon this balcony... and he is gone."
  effect sparkles once meanwhile
  juniper (stand, awe)
  elspeth (sad)
  prop tear -285,12 meanwhile
  tween tear MoveFrom y=36 time=2 easeOutQuad meanwhile
  > Her hand opens like something in a botanical film. One tear starts from the left eye, and stops where the light is best.
  remove tear
  effect spotlight off
  juniper (cheeks, awe): Oh, that was beautiful! That's the most beautiful thing I ever saw, and the hand,
    and how did you do the tear?
  elspeth (cross, smile): One practices.
  juniper (stand, bright): I didn't believe a word, of course, but it was lovely!
  music off
  elspeth (surprised): I beg your pardon?
  juniper (smile): Well, you weren't thinking about him, were you? You were thinking about the hand. I was, too.
    It got a bit boring after "balcony."
  juniper (laugh, note): But you mustn't mind, you've obviously got something! Have you ever thought of taking it up?
  elspeth (neutral, silence)
  elspeth: Thank you. Good afternoon.
  sound door
  exit elspeth
  call elspeth
  enter pike far-left (stand, sad)
  music tiptoe
  pike: That, Miss Hale, was Elspeth Varga. She has been first lady of the Meridian for fifteen years.
    There is a dessert named after her.
  speedlines on
  juniper (cheeks, surprised, bounce, loud): But she's got a different face on the posters!
  speedlines off
  juniper (stand, cry, gloom): I told her to take it up. Director, I'm going to go and live in the trunk.

  scene theatre night
  music quiet
  effect snow already
  caption Three nights later
  sound knock
  enter elspeth right (card 3 budding, cross, neutral)
  > Ten to nine. At the Meridian they must be in the second act.
    On your doorstep stands a queen, in satin shoes, with snow on her bare arms.
  elspeth: I was in the neighborhood.
  you: Miss Varga! Where's your coat?
  elspeth: In my dressing room. To fetch it I'd have had to cross the stage again, and it would have spoiled the exit.
  elspeth (sad): I got to the balcony. I put out the hand. And I thought: she's right, it's a bit boring.
    I've been bored since I was twenty-six.
  elspeth (sad): So I did it badly. On purpose, to see. I did it like a woman hailing a tram.
    And they threw the roses just the same, Director. The same number.
  choice
    - Offer her your coat.
      elspeth (surprised): There's a bun in the pocket. ...No, keep the coat. I'll take the bun.
    - And then you walked out?
      elspeth (proud): I said, "Excuse me." It's the first line in years that I have meant. I'm told that there was a gasp.
  elspeth (stand, neutral): Is the critic in?
  enter juniper left (stand, cry)
  juniper: I'm so sorry, I've written you a letter, it's nine pages, I didn't know who you were!
  elspeth (determined): No. It was the making of you as a critic. Stand there. I'm going to do it again, and you will tell me.
  music off
  elspeth (cross, sad): "And so I stand upon this balcony, and he is gone."
  juniper (neutral)
  > Her teeth are chattering. She has forgotten about the hand; it's holding her other elbow.
  juniper (shy): ...I believed "stand."
  elspeth (surprised): Only "stand"?
  juniper (sad, nod): And a bit of "and."
  music waltz
  elspeth (joy): One word and a half. Oh, that's dreadful. Oh, how marvelous. Nobody has told me anything for years.
  elspeth (cross, proud): I understand that you have a winter, Director, and nobody to put in it. I'll take it.
    Now let me in, I can't feel my crown.
  continued

episode main_004_002
  scene dressing-room evening winter
  music town
  title
  enter elspeth (cross, neutral)
  you: I've made a list for your team. There's a good young man from the academy...
  elspeth: No actors. I've had actors. One looks into their eyes and sees them waiting for one to stop.
  elspeth (determined): Find me people who do something when nobody is watching.
    My days belong to the Meridian's lawyers, so it will have to be at four.
  you: Four is when we usually...
  elspeth (proud): In the morning.

  scene studio night
  music quiet
  > At four in the morning there's one light in Tarrow. It's small and red, over a door behind the gasworks.
  enter noel left (tender), elspeth right (cross, neutral)
  noel: ...and that was the record. It's minus six, the harbor's calm. If you're up with a baby, it does end.
    If you're just up, so am I.
  noel (smile): You can put that down now, whatever it is. I'll mind it until five.
  > Elspeth's shoulders have come down an inch. She notices, and puts them back.
  elspeth (surprised): To whom were you speaking?
  noel (surprised): Oh. Hello. I don't know. There's usually one. I'm Noel. Are you real, or is it nearly five?
  elspeth (determined): I have been trying to do that for twenty years, with nine hundred of them in front of me.
    You'll come on Monday.
  noel (smile): Lovely. Is there a sofa? You'll want the pond, too. Something's up and about down there. It keeps falling over.

  scene ice night
  effect snow already
  sound thud
  > Somebody long slides past you on her stomach, laughing.
  enter ottilie left (coat, laugh), elspeth right (cross, neutral)
  tween ottilie PunchRotation z=20 time=0.8
  ottilie (pose shy, surprised, surprise): Oh! I beg your pardon! I wasn't falling. I was inspecting the ice.
  you: Aren't you Ottilie Marsh? You were junior champion.
  ottilie (sad): I was, thank you. Then I grew eleven centimeters. Now I come when it's dark, and I'm...
    please don't tell anybody. I'm bad at it. For fun.
  elspeth (surprised): On purpose? And what happens?
  ottilie (shy): Nothing, ma'am. That's what's so interesting. But I couldn't do it if anybody were looking.
  elspeth (sad): No. Who could? ...Monday.
  sound clock
  > The harbor clock strikes half past four. Then, quite distinctly, it barks.

  scene clockwork night
  music tiptoe
  enter silas left (pose watch)
  > Behind its face, an old gentleman is winding it.
  enter elspeth right (cross, surprised)
  silas (hold, holding watch, smile): Woof. Ah! Visitors. I withdraw that. Silas Whitcombe; thirty years on the bench, and now I'm let out to do the clocks.
  elspeth: Judge Whitcombe. You once fined me for parking.
  silas (laugh): And you wept from the left eye! I'd have acquitted you, only it was so well done.
  choice
    - Why the barking?
      silas (tender): I was serious from the age of nine until last Easter. There's a backlog.
    - Would you like to be in a play?
      silas (awe, shine): Is there a dog in it? No matter. There can be one in the background, thinking.
  silas (smile, question): And you, madam? What do you do when nobody's looking?
  elspeth (sad): I have never been able to arrange it.
  music off
  silas (pose watch)
  > The Judge turns his face to the wall. After a moment you turn yours. Behind you, somebody draws a breath.
  exit silas
  move elspeth middle
  gaze 1.5
  elspeth (small): ...No. I can't.
  silas (off): There's no hurry. I was sixty-six.
  elspeth (stand, shy): Monday, Judge. Bring the dog.

  scene bookshop night
  music quiet
  enter corin far-left (cross, tender), elspeth half-left (cross, neutral), ottilie half-right (pose shy, neutral)
  enter noel far-right (smile)
  elspeth: A sleepwalker, a child who falls over, and a spaniel. They're perfect. Now we lack only something to say.
  corin: It's five, so you've caught me at my nicest. I haven't written anything.
    But there's one that every child in Tarrow is told.
  corin: The Marguerite sailed in November, and didn't come back.
    And one woman put a lamp in her window, and kept it there for forty years.
  ottilie (question): Excuse me. Did she think that it would come?
  corin (neutral): The story doesn't say. People asked if she was still waiting, and she said, "I'm not waiting.
    I'm merely awake."
  noel (tender): Oh, I know her. She's my whole audience.
  elspeth (stand, awe): She does nothing? For three acts? No balcony, no mad scene?
  corin (smile): She trims a wick. There's nowhere at all to put the hand.
  elspeth (determined): How horrible. We open on the tenth of January.
  corin + elspeth + ottilie + noel (angry)
  > Outside, the baker's light goes on, and the four of them look at it with dislike, as at somebody who has come
    late and is making a noise.
  continued

episode main_004_003
  scene box-office day winter
  music tiptoe
  title
  show poster
  > A LAMP FOR THE MARGUERITE, says the poster. JANUARY 10. Over that is pasted JANUARY 24. Over that, FEBRUARY 7.
    It's now as thick as a sandwich.
  remove poster
  enter juniper left (hold, holding tickets, sad), sloane right (cross, neutral)
  juniper: I've sold Mrs. Tack the same seat three times. She says it's the best value she's ever had from a play.
  sloane: Winter ends on Thursday at midnight, Director. I cannot move it. I have looked into the matter.
  sloane (pain): The Meridian's people have had my refusal, but my bank has had their figure.
    If the lease falls, it will not be I who decides.
  you: It's ready. It has been ready for weeks. I'll talk to her.

  scene stage night
  music quiet
  enter elspeth half-left (bring, holding lamp, sad), noel far-left (tender), ottilie half-right (pose shy, neutral)
  enter silas far-right (smile)
  noel: "Wind northwest, dropping. No ships are expected. Good night to all at sea."
  elspeth (tender): "Good night."
  > It's the two hundredth time, and the hair stands up on your arms.
  elspeth (cross, angry): No. It's false. The "good" is false. We'll take another month, and open in April.
  you: There is no April, Elspeth. It's Thursday or never.
  elspeth (proud): Then it had better be never than not good enough. Again. Miss Marsh, you were late with the snow.
  ottilie (sad): Yes, ma'am. I'm sorry. Only I wasn't.
  music off
  elspeth (surprised): What?
  ottilie (stand, determined): I wasn't late. Excuse me. Director, may I shout?
    I haven't before, so I don't know how long it takes.
  choice
    - Take all the time you need.
      ottilie (nod): Thank you very much.
    - From the stomach, and face front.
      ottilie (nod): From the stomach. Thank you.
  speedlines on
  shake scene
  silas (surprised)
  ottilie (angry, anger, loud): IT IS NOT THE "GOOD," MISS VARGA, IF YOU PLEASE!
  elspeth (neutral)
  ottilie (loud): YOU'RE RETYING YOUR SKATES! I'M SORRY, BUT YOU ARE!
  speedlines off
  noel (surprised, surprise): I'm awake.
  music sad
  silas + noel + elspeth (sad)
  ottilie (cry): I did it at the nationals. They called my name, and I said that the left one was loose.
    I did it up nine times. It was never loose.
  ottilie (sad): As long as you're doing your laces, you might still be the best in the world.
    And then they go on to the next girl.
  ottilie (sad): And you never get any marks at all. And it's much worse. I'd give anything to have had a four.
  elspeth (proud)
  > Elspeth draws herself up. You have seen that look stop a brass band.
  elspeth (stand, sad)
  tween elspeth MoveTo y=-60 time=0.6
  > Then she sits down on the edge of the stage, like a person on a bus.
  elspeth: At the Meridian it was the plays. Or the director, or the dresses, or those roses.
    I always thought: if they'd only let me, I'd be true.
  elspeth (sad): And now you've let me. It's a good play. You're all good. You even mended the roof.
  elspeth (cry): If I'm bad here, it's mine. And then there's nobody inside who was being kept from it. There's only a dessert.
  you: You might be bad. I can't promise you won't.
  elspeth (sad): No. You never promise anything. It's very restful.
  sound knock
  music tiptoe
  silas (determined): The court has heard enough. The prisoner will rise.
    Elspeth Varga, you're charged with loitering in front of a play. How do you plead?
  tween elspeth MoveTo y=0 time=0.6
  elspeth (shy): ...Frightened.
  silas (tender): That's the usual plea. I heard it for thirty years, under various names. Has anybody anything to say for her?
  noel (smile): She brings me a blanket when she thinks I'm asleep. I am, but I can tell.
  silas (proud): Then I shall be lenient. You will be taken from this place to the same place, on Thursday at
    eight, and there be bad in public.
  silas (wink): You will then be given cocoa, and we shall all still like you. There's no appeal.
  sound knock
  music waltz
  ottilie (smile)
  elspeth (cross, tender): It's a barbarous sentence. Miss Marsh, your shouting was flat in the upper register.
  ottilie (bright, hop): Was it? What would you give it?
  silas (smile)
  elspeth (smile): A four.
  ottilie (joy, tears): Oh, thank you!
  you (thinking): Thursday at eight. Nothing can stop us now. The forecast only says "a little snow."
  continued

episode main_004_004
  scene theatre morning winter
  music quiet
  effect snow already
  title
  > It begins on Thursday at breakfast, prettily. By ten the frogs have hats. By two there are no frogs.
  scene dressing-room evening
  music rush
  enter elspeth far-left (costume 004_01, bareheaded, cross, neutral)
  sound message
  chat right
    juniper (earlier, 09:10, key sold): Sold out!! All 211! And it's snowing, isn't it perfect?
    desmond (15:20): The seven is in a drift by the gasworks. All well. We're playing I Spy. It begins with S.
    marina (16:05): The steps are gone. It's one slope from the harbor to the door. Nobody is to try it. Kit.
    kit (stamp sad, 16:05)
    you (17:30): How many tickets have come back?
    read by 17
    juniper (17:31): Scroll up to this morning. That many.
    meanwhile elspeth (pain)
    back to sold
  sound switch
  music off
  fade out 0.2
  scene stage night
  tween scene ColorTo r=0.45 g=0.42 b=0.6 time=0.1
  fade in 2
  > At six the lights go out, here and all the way down to the harbor. The three other teams had come early to help.
    Now nobody can leave.
  music sad
  enter silas left (read, neutral), elspeth right (costume 004_01, bareheaded, cross, sad)
  silas: I have the lease here, and a candle. "A play, before not less than one paying guest, by midnight of the
    season's last day."
  you: There are thirteen people in the stalls. Rafe, lend Juniper a penny.
  silas (sad): "Members of the company not to count." It's beautifully drafted. I'd know her semicolons anywhere.
  elspeth (sad): Ten weeks. I had ten weeks of dry pavements, and I spent them on a vowel. I've lost you your house.
  choice
    - It isn't midnight yet.
      elspeth (sad): No. We have six hours in which to be quite sure.
    - You didn't order the snow.
      elspeth (sad): Don't be kind, I have no technique for it.
  exit silas
  enter mina left (think, sad)
  mina: The detective pointed out that one person need only stay at home tonight. In the warm.
    She'd be rich by morning, and it would be nobody's fault.
  mina (stand, sad): She's sixty-four, Director. The snow's up to the letter boxes. I hope she does stay at home. I really do.
  exit all
  sound rattle
  prop broadcast-set 0,-72
  enter noel left (determined), bram right (hold, holding hammer, neutral)
  > Somebody is dragging something heavy out from under the stage. It's Noel, and he's wide awake. It's like seeing a statue run.
  noel: It's the old outside broadcast set. They did the pantomime from here once. Bram, will that battery go?
  bram: Four minutes. Five, if Hugo keeps it in the soup pot.
  you: Noel, we can't ask people to come out in this.
  noel (tender): I wasn't going to ask. I never do. I just tell them somebody's up.
  noel (shy): It's not my hour, though. And there's no power, so it's only old sets with batteries. There mightn't be anyone.
  you: There's usually one.
  music off
  sound switch
  exit bram
  remove broadcast-set
  move noel middle
  effect spotlight middle
  noel (sing, tender): And... we're on.
  music quiet
  monologue noel typed
    Good evening. This is Radio Tarrow, a bit early.
    It's minus nine, and everything's canceled.
    If you're on your own in the dark, so is next door. You might knock.
    ---
    Here is the one thing that isn't canceled.
    At the Fairweather, the curtain will go up tonight.
    We'll hold it as long as we can.
    It's about a woman who keeps a lamp lit for a ship that isn't coming.
    You needn't come. I just thought you'd like to know that it's there.
    Good night to all at s...
  effect spotlight cut
  noel (stand, sad): That's the battery.
  > Nobody says anything. The snow ticks on the new roof.
  move noel far-left
  enter elspeth middle (costume 004_01, bareheaded, stand, determined), pike far-right (cross, neutral)
  elspeth: I was sentenced to be bad in public. If there's no public, I shall be bad at the door until there is. Mr.
    Pike, are we ready?
  pike: Can't be done. You'd need every candle in the house along the front of the stage, and somebody to dig. I have made a list.

  scene dark-theatre night close
  prop door-lantern 0,-28 behind
  prop door-ladder 100,-100 behind
  effect snow already
  enter pike left (coat, stand, determined)
  > He goes up the ladder in the teeth of it, and fills the lantern. He comes down. He stands a moment.
    Then he goes up and fills it again.
  effect lantern 0,-179 with flare
  you: It was already full, Mr. Pike.
  pike (tender): In case.
  continued

episode main_004_005
  scene dark-steps night winter
  tween scene ColorTo r=0.45 g=0.42 b=0.6 time=0.1
  music rush
  effect snow already
  prop snow-banks 0,-80 behind
  title
  > Twenty to twelve. Spring, summer and autumn have been digging since seven, with two spades, a tea tray and the
    lid of Felix's trunk.
  enter rafe far-left (coat, determined), juniper middle (coat, pain), marina far-right (coat, cross, determined)
  marina: Step thirty-four! Change diggers! Breathe through your scarves!
  juniper (sweat): There's twenty-eight more, and then the whole street, and then we still have to find somebody at the end of it!
  rafe (stand, surprised): Quiet! Everybody, quiet!
  music off
  > It's such a surprise, coming from him, that everybody is.
  sound scrape wait
  sound scrape
  juniper (sad)
  rafe (awe, whispering): That's not us. That's coming from below.
  exit all
  prop shovel 262,-22
  tween shovel MoveFrom x=420 time=0.5
  tween shovel ShakeRotation z=12 time=0.6
  > The wall of snow bulges, and a coal shovel comes through it. Behind the shovel is a gray glove.
  remove shovel
  music waltz
  enter sloane (coat, stand, determined)
  sloane: You have been digging crooked. I had to bear left at the fish shop to meet you.
  you: Miss Sloane! You only had to stay at home!
  sloane (angry): I have stayed at home, Director. I did it once, and I know all about it. Give me your arm. What is the time?
  sound clock
  > Far below, the harbor clock begins to strike. You run. It strikes the twelfth as you fall through the door.

  fade out 0.3
  scene box-office night
  tween scene ColorTo r=0.45 g=0.42 b=0.6 time=0.1
  prop late-clock 0,250 behind
  tween late-clock ColorTo r=0.75 g=0.72 b=0.85 time=0.1
  fade in 0.5
  music off
  enter juniper far-left (cry), silas middle (hold, holding midnight-watch, neutral), sloane far-right (stand, sad)
  juniper: It's gone. It's spring. We were so close, it was only the doormat...
  silas: One moment. Miss Sloane, does the lease say by which clock?
  sloane (sad): "Midnight, upon the premises."
  sloane (surprised, idea): ...Upon the premises.
  > Everybody looks up. The foyer clock has been wrong since 1987. It says three minutes to twelve.
  music tiptoe
  silas (proud): I have some knowledge of that instrument, and I find that it's right. The rest of the world is fast.
    Madam, do you wish to buy a ticket?
  sound coin
  exit juniper silas
  move sloane right
  show penny -270,70
  sloane (neutral)
  > It isn't the penny you gave her. It comes out of a wage packet, brown with age, and it has never been spent.
  remove penny
  enter juniper far-left (hold, holding tickets, joy)
  juniper: Stalls or g-gallery?
  sloane (tender): Stalls. I believe that I shall sit near the front.
  sound curtain
  > Inside, Mr. Pike hauls up the curtain, with a minute in hand. The play has begun; the first thing in it is a long wait.
    That's lucky, because...
  juniper (smile)
  wick (off, loud): FWEEEET!

  fade out 0.3
  scene dark-steps night
  tween scene ColorTo r=0.45 g=0.42 b=0.6 time=0.1
  effect snow already
  prop snow-banks 0,-80 behind
  prop trench-lights 0,-30 behind
  fade in 0.5
  music quiet
  effect sparkles
  > There are lights in the trench. Bicycle lamps, candles in jam jars, a miner's helmet.
    They go all the way down, and along the harbor.
  > Bakers. Nurses. A man with a baby. They've come by the path that one woman dug, and now they stand at the top,
    not liking to push in.
  enter noel left (coat, awe), sloane right (stand, surprised)
  noel (tears): That's what they look like. Oh, there's more than one.
  A Nurse: Is it too late? We heard it was on. We don't want to be a bother.
  you: Somebody has to call them in. Juniper has lost her voice, and I've got snow in mine. Miss Sloane, you're nearest.
  sloane (pain, sweat): I? But they've all got faces.
  choice
    - It's your cue. It has come again.
      sloane (shy): So it has. It is really a most persistent cue.
    - Take your time. We'll leave the pause.
      sloane (shy): No. Thank you. I think that it has been left long enough.
  music off
  gaze 1.5
  still come-in
  sloane: The lamps are lit. Come in.
  music waltz
  > It's like a door opening.
  still off

  scene lighthouse night
  music quiet
  enter elspeth (costume 004_01, hold, holding lamp, sad)
  > Elspeth is bad. She is stiff and much too loud, and out comes the hand. It lasts a full minute.
    Nobody throws anything; they're too cold.
  > Then the baby sneezes, and she says "Bless you" without thinking. And goes on in that voice.
  elspeth (tender): "I'm not waiting, you know. People think so.
    It's only that if anybody were out there, it would be a pity to be dark."
  > Three hundred people who have just walked through the snow toward a lantern know exactly what she means.
  sound applause

  fade out white 1.5
  scene house morning spring
  fade in 1.5
  music sunny
  enter elspeth far-left (everyday, cross, shy), juniper middle (everyday, stand, cry), sloane far-right (everyday, cross, smile)
  elspeth: Well? Which words?
  juniper (joy): All of them. From "Bless you."
  show potato -180,-10
  elspeth (tender): An old man has given me a potato. I think that it's the best notice I ever had.
  remove potato
  sloane: Spring, summer, autumn, winter. The year is paid, Director. And so, I find, am I.
    It was a little late, but I have earned that penny.
  juniper (smile)
  you: Aren't you going to ask me about spring?
  sloane (laugh): I have a ticket for it.
  exit all
  music quiet
  show sea-card
  > With the thaw comes a postcard. There's no camel on it, only some gray water. It has four words, and no joke.
    "Is the lantern lit?"
  end
