# Chapter 2. What happens in each episode stands in world/story.txt.

episode main_002_001
  scene house day summer
  music quiet
  effect dust already
  prop roof-hole -270,268 behind meanwhile
  title
  > July. The tar is soft on Lantern Street, and at yesterday's matinee there were three people and an electric fan.
  enter juniper left (sad, gloom), maribel right (neutral)
  juniper: The fan was very attentive. It turned to whoever was speaking.
  maribel: We have played forty times. Theo delivered a cue to number twelve.
    Felix fell asleep in the trunk, and it was the best it has gone.
  you: You all need a rest. Take August off.
  juniper (cheeks, surprised): But we can't, there's only us, and who would...
  juniper (asleep, sleep)
  maribel (nod): That's wilting. I'll put her somewhere cool.
  exit all

  scene theatre day
  prop small-door-lantern as door-lantern 0,-21 behind
  music tiptoe
  enter sloane right (cross, neutral)
  sloane: I was passing.
  you: It's the top of a hill, Miss Sloane. There's nothing past it.
  sloane (proud): Then I have arrived. A play in every season, Director: a play, not the same play kept warm.
    Summer has nine weeks left.
  you: Nobody will climb sixty-two steps in this heat. Not to watch, and certainly not to act.
  sound running
  sloane (surprised, question): Then what is that?
  > That is somebody taking the steps three at a time, and singing.
  move sloane far-right
  music rush
  speedlines on
  enter rafe middle (cheer, laugh)
  rafe (bounce, loud): AHOY, THE HOUSE! Which of you lit that lamp?
  speedlines off
  sloane (neutral)
  you: Our stage manager. In June.
  rafe (hip, proud): In June! And I'm the man who answered! Eleven blasts!
    The captain docked me a day's pay, and I'd have given him a week's!
  you: That was you? Why did you wait four weeks?
  rafe (stand, shy): Oh, well. I got as far as the bakery a few times. A man doesn't like to... it's a good bakery.
  rafe (hip, bright): Rafe Calloway! Admiral!
  call marina Woman with a Whistle
  enter marina far-left (hold, holding whistle, neutral)
  marina: Deckhand.
  rafe (sweat): Admiral at heart! I've brought that ferry through waves as high as the church!
  marina: It's a twenty-minute crossing. People do the crossword.
  call marina
  rafe (laugh): This is Marina, she's the lifeguard. I bring her along so that somebody's keeping count.
  marina (cross, neutral): I came because he ran uphill at noon without a hat. Drink some water. You too, Director. You too, madam.
  sloane (surprised): I am not in the habit of being... Thank you.
  choice
    - Tell me about those waves.
      rafe (cheer, joy, shine): Nobody's ever asked for more! Sit down! Black as a boot, it was, and the goat had got loose...
    - Why did you sound the horn?
      rafe (stand, neutral, silence): ...
      rafe (cheer, laugh): Because it was there! Now, did I ever tell you about the night the goat got loose?
  effect spotlight middle meanwhile
  sloane (neutral)
  marina (surprised)
  > He is the wave, then the mast, then the goat. A window opens, then four. The baker's boy sits down on his own loaves.
  > It's the hottest day of the year, and you catch yourself turning up your collar against the spray.
  effect spotlight off
  marina (stand, cry): ...And the goat lived?
  rafe (hip, smile): You were there, Marina. It was a dachshund.
  marina (cross, angry): It's chlorine.
  you: Mr. Calloway, how would you like to tell lies indoors, every evening, on purpose?
  rafe (awe, surprise): There's a job for that?
  music sunny
  sloane (cross, neutral): Seventeen persons have just stood in full sun for a dachshund. I make no recommendation.
    I merely have the figure.
  rafe (cheer, bright, hop): Permission to come aboard! I brought my own boots!
  continued

episode main_002_002
  scene stage day summer
  music busy
  title
  enter rafe left (sword, determined), marina right (cross, neutral)
  rafe: Stand and fight, all six of you! Ha! And you! And you behind the barrel!
  you: It would be more exciting if there were somebody else in it.
  marina: Don't look at me. I'm only here until he has had his water. Elbow up, Rafe. You dropped "villain" in line nine.
  you: You know his lines?
  marina (proud): Twelve minutes for the lot. I think I could get it under ten. That isn't joining.
  sound scrape softly
  rafe (stand, question): Does your roof always make a noise like a skateboard?
  call kit Overhead
  kit (off): No no no no, who puts a window in a shortcut...
  exit all
  music off
  sound crash
  shake scene hard
  speedlines on
  effect dust meanwhile
  still stage day summer with kit fall surprised
  > The skylight comes in. So does a skateboard. So, with a good deal of arm and leg, does its owner.
  still off
  speedlines off
  > In row A sits a tall woman who came in for the shade. She stands, takes one step to the left, and puts out an arm.
  sound thud
  call kit
  music town
  enter solveig right (knit, smile), kit left (surprised)
  tween kit MoveFrom y=400 time=0.7 easeOutBounce
  solveig: ...and purl two. There you are, dear. Next time breathe out. You fell as if you were against it.
  kit (awe): You caught me. You didn't even stop knitting.
  solveig (tender): Solveig. I used to fall off things for the films. It's nice to see it from underneath.
  kit (hip, determined): Kit. Okay. So I owe you one neck, and I owe you, boss, one window. I pay back. I've got a list.
  choice
    - Can you be six villains?
      kit (wink): At once, or one after the other, really fast?
    - Are you hurt?
      kit (stand, shy): Don't be nice, it goes on the list. Now I owe you a window and a half.
  effect dust off meanwhile
  move kit far-left meanwhile
  move solveig far-right
  enter rafe half-left (hip, joy), marina half-right (cross, neutral)
  rafe (bounce): A stowaway from the sky! And a bosun with wool! Director, it's a crew!
  solveig (smile): Somebody ought to show you how to die, at least. You do it on your elbows.
  marina (determined): If there's going to be falling, there's going to be a lifeguard. All right. That's joining.
  rafe (smile)
  > For six minutes it's the happiest rehearsal you've ever seen. Marina times it.
  sound knock wait
  music off
  rafe + marina + kit + solveig (surprised)
  The Inspector: Good afternoon. Tapp, Buildings. A piece of your roof has arrived in my tea.

  scene theatre evening
  prop small-door-lantern as door-lantern 0,-21 behind
  music sad
  > He's up there for an hour with a small hammer. Wherever he knocks, something answers by falling off.
  sound knock
  show notice
  The Inspector (reading): "Closed by order. No audience shall be admitted under this roof until it has been made one."
  The Inspector: I'm sorry. I saw the umbrellas twice. But I've a daughter who'd sit in row C.
  remove notice
  enter pike left (cross, neutral), kit right (sad)
  you: How long to mend it, Mr. Pike?
  pike: Can't be done before October.
  > You wait for him to go on and tell you how. He doesn't.
  you: And summer ends...
  pike (sad): On the twenty-second of September, young person. I have asked.
  kit (sad): So it's not a window. I owe you a whole theater.
  you: That roof was coming down anyway. You only went first.
  kit (determined, small): It's going on the list.
  exit kit
  > Kit walks home, carrying the skateboard. It's downhill all the way.
  continued

episode main_002_003
  scene cafe morning summer
  music busy
  title
  > The council of war meets at the bakery, where there's a roof. Everybody has been awake all night, and everybody has a plan.
  enter rafe far-left (hip, bright), marina half-left (cross, neutral), solveig half-right (knit, smile)
  enter kit far-right (sad)
  rafe (idea): We take the roof off altogether! Then nobody's under it!
  marina: With what?
  rafe: The ferry and a long rope!
  marina (determined): Mine is practical. The audience runs through the house in heats.
    At that speed they haven't been admitted, they're traffic.
  solveig: I could knit one. It would be done by about 2040, and it mustn't get wet.
  kit (determined): I go to Tapp and say I did it on purpose. Then it's a crime, not a roof. You play, I get two years.
  rafe + marina + solveig (angry): No.
  choice
    - We could hire another hall.
      marina (neutral): I've asked. The Meridian wants four hundred a night, and the fish market wants to be in it.
    - We could throw ourselves on her mercy.
      solveig (tender): I've thrown myself on a lot of things, dear. One likes to know first that they're there.

  scene box-office day
  music tiptoe
  enter sloane right (cross, neutral), juniper left (sad)
  you: Miss Sloane, if we had until October...
  sloane: No. If I bend the lease for you, it is no longer a lease, it is a favor. A favor can be taken back.
    I want you to have better than that.
  sloane (shy, sweat): That is, I want nothing. I cannot possibly help you, and it would be improper to try.
  sound paper
  sloane (read, neutral): How close it is. I shall put down these papers for a moment. And my reading glasses. Just here. No: here.
  sloane (cross, proud): I am now going to look at that pigeon for five minutes.
  exit sloane
  juniper (surprised): She's left the lease! I'll run after her!
  you: Juniper. Stand very still.
  show lease 150,70
  > It's open at page four. The glasses lie on the ninth line, and make three words of it very large.
  remove lease
  juniper (read, question, reading): "...a play in every season, upon the ground herein described."
  juniper (neutral): Well, yes, we can't do it in the air.
  juniper (stand, awe, idea): Upon the ground. It doesn't say under the roof! It doesn't say in the theater at all!
    How far does the ground go?
  sloane (off, loud): What a fine pigeon! It is sitting on the back wall of the yard, fifteen yards from the stage door!

  scene yard evening
  music town
  > The yard has three dustbins, a lilac, and a puddle. It hasn't rained since June. The puddle doesn't care.
  enter corin far-left (cross, angry), rafe middle (hip, smile), kit far-right (neutral)
  corin: I was told that there had been an accident. I came in the hope of details. I am not writing a play for a dustbin.
  corin (neutral): There's no stage, there are no wings, and your leading man has one expression, and it's "ahoy."
  rafe (hold, holding paper-boat, tender)
  tween rafe MoveTo y=-80 time=0.4
  > Rafe isn't listening. He has folded the inspector's spare notice into a boat, and has gone down on his knees.
  music quiet
  rafe: Steady, now. Mind the shoals off the drain.
    It's a long way to the bakery, lads, and not all of us will stay dry.
  corin (surprised)
  rafe (stand)
  tween rafe MoveTo y=-80 time=0.1
  prop paper-boat 168,-105 behind
  > He blows. The boat puts out, very bravely, on four inches of water.
  kit (awe, whispering): Go on. Go on, you can make it.
  > Corin looks at Rafe. He looks at the puddle. He lets out a sigh that fills the sail.
  corin (pain, gloom): Oh, no. It's got three acts.
  corin (stand, determined): An admiral who has never had a ship. A man from the council, with a pump.
    Somebody who lives in the rain barrel...
  kit (hip, bright, hop): Me! I'll haul the benches, too. All of them. Does that count, boss? Off the theater?
  you: If it hadn't been for you, we'd never have found the sea.
  kit (stand, shy): ...That's so unfair. Now I'm further behind.
  continued

episode main_002_004
  scene yard evening summer
  music show
  title
  > The dress rehearsal. There are benches in the yard, a sheet on the washing line, and an admiral who can be
    heard in the next county.
  enter rafe half-left (costume 002_01, wide, proud), marina far-right (cross, neutral)
  rafe (loud): "Let it blow! I've had worse than this in my bath! Double the sail, and butter the cannon!"
  marina: "Sir, by paragraph six this storm is not permitted." Good. That's four seconds up on yesterday. Your line.
  music off
  effect fog
  > It comes over the wall from the harbor, quite softly. First the lilac goes, then the back bench, then the lamp
    above the stage door.
  rafe (stand, surprised)
  marina (question): "I fear no weather." Rafe. It's "I fear no weather."
  rafe (sad, silence)
  sound horn softly
  rafe (small): Somebody's moved the light.
  sound running
  exit rafe
  move marina right meanwhile
  marina (stand, sad): I know that face. I see it about twice a summer, a long way out.
  marina (determined): Don't shout, and don't grab him. Just get alongside. Go.

  scene steps night
  effect fog already
  effect lantern already
  music quiet
  enter rafe left (everyday, pose sit, sad)
  tween rafe MoveTo y=-65 time=0.1
  > He's on the fortieth step, where you can see the lantern. He has taken off the admiral's coat and folded it.
  rafe (smile, sweat): Director! Ha! Swallowed a fly. Big one. Size of a gull, it had a little hat on...
  choice
    - Sit down beside him and say nothing.
      > The stone is wet. You wait. It takes him some time to run out of fly.
    - How big was it really?
      rafe (sad): ...There wasn't any fly.
  rafe (sad): I was thirteen. We'd been to my aunt's. They let me stand at the rail, and gave me a job, to keep me quiet.
  rafe (neutral): "Watch the theater light, son, and sing out if it moves."
  effect lantern cut
  scene ferry-fog night autumn dissolve
  memory on
  music sad
  rafe (sad): It didn't move. It just wasn't there anymore. And nobody had said what to sing out for that.
  rafe: So I didn't say anything. I stood there with my mouth open. I don't know how long. Then the wall went by.
  rafe (sad): There was a weed growing on it. A little yellow one. I could have picked it.
  rafe (cry): No waves, Director. It was flat as a plate. It's the only thing that ever happened to me, and it
    didn't make a sound.
  memory off
  scene steps night summer dissolve
  effect lantern already
  you: So you put the waves in afterwards.
  rafe (sad, nod): And I've been singing out ever since. I know I'm loud. I keep thinking it might be in time.
  music off
  sound steps
  enter pike right (salute, sad)
  > Somebody has been standing two steps up, with a coat that he came to bring. He has one hand at his cap.
  pike (stand): That light was my work, Mr. Calloway. It was I.
  pike (sad): I have often wondered who was on that boat. I had not thought of a child with a job to do.
    It was no fault of yours. It was mine.
  rafe (surprised): You?
  rafe (stand, determined)
  > Rafe stands up, all of him. Mr. Pike doesn't step back; he looks almost rested.
  rafe (neutral): You do the lantern. Every night.
  pike: Since June.
  music quiet
  effect lantern swell meanwhile
  rafe (tender): Then it was you who lit it again.
  rafe (smile): I'd looked every night for nine years, you know. Every crossing. And there it was. I got to sing out, Mr. Pike.
    Eleven times!
  pike (cry): ...Twelve. I said that it was some fool.
  rafe (laugh, tears): It was!
  effect fog off
  pike (cross, neutral): Put your coat on. You are keeping a lifeguard waiting, and we go from the storm.
  rafe (costume 002_01, sad): I don't think I can do it big anymore, Director.
  you: Then do it the size it was.
  continued

episode main_002_005
  scene seaside day summer
  prop bathers 0,-70 behind meanwhile
  music town
  title
  > The last Saturday of summer, an hour before the play. We have sold nine tickets.
    Everybody else in Tarrow is in the sea.
  enter marina (cross, determined)
  marina: How many do the benches hold?
  you: A hundred and twenty. But one can't make people...
  sound whistle
  speedlines on
  marina (point, loud): EVERYBODY OUT OF THE WATER!
  remove bathers
  marina: Pairs! Towels on the left shoulder! You've all had enough sun, and you're going to a play!
  speedlines off
  A Bather: Is it a shark?
  marina (cross, proud): It's a comedy. Walk, don't run.

  scene yard evening
  music show
  sound applause softly
  > They sit on the benches, on their towels and on each other, dripping.
    At the end of the front row sits Inspector Tapp, looking for a roof.
  enter kit far-left (costume 002_03, hip, bright), rafe middle (costume 002_01, cheer, proud)
  enter solveig far-right (costume 002_04, knit, neutral)
  kit (hop): "Pump off the starboard bow, Admiral! They're going to drain us!"
  rafe: "Drain the sea? Then we'll sail what's left! Set course for the bakery!"
  tween solveig PunchRotation z=25 time=0.8 meanwhile
  sound thud
  > Solveig, as the figurehead, falls off the dustbin so beautifully that a man asks for it again. Then comes the storm.
  exit kit solveig
  music off
  rafe (stand, neutral)
  > Kit has the thunder sheet ready. Rafe looks over, and shakes his head.
  effect spotlight middle
  rafe (whispering): "It's very still, lads. That's how you know."
  rafe (sad, whispering): "There was a light just there. I was told to watch it. I did watch it."
  > A hundred and forty people lean forward. A child's ice cream runs down to its elbow.
  rafe (sad, whispering): "I'm frightened. I thought you had better have it from me."
  wait 1
  rafe (tender, whispering): "Now. Somebody take my hand, and we'll go on slowly.
    There'll be a person ashore, looking for the matches."
  effect lantern -330,160 with flare
  > Over the roof, on a cue that's in nobody's book, the lantern comes on.
  effect spotlight off
  music waltz
  sound applause
  effect lantern cut
  still puddle
  > They make the bakery at ten past nine. Dora Millet hands buns through the back window to the survivors.
  > Half the audience is queuing barefoot for the puddle. One of them has put his shoes neatly side by side on a folder marked BUILDINGS.
  The Inspector: I find no fault with the ceiling. I've never seen so many stars in a public building.
  still off

  scene box-office night
  music quiet
  enter rafe left (everyday, stand, shy), marina right (stand, cry)
  rafe: They believed it. I've told three hundred storms, and they believed the one with no wind in it.
  marina: It was nineteen seconds over. Don't change anything.
  rafe (smile): Chlorine?
  marina (angry, tears): I've been in the sea all day. It's salt.
  exit all
  sound coin
  enter juniper left (bright), pike right (cross, neutral)
  juniper: The hat went round twice, and it's half a roof! And a sandal! And with this month's envelope that's nearly the other half.
  you: What envelope?
  show envelope
  pike: First of the month, under the door. No name. It has come for nine years, and I have put it by, in case.
  pike (question)
  juniper (neutral, question): That's funny. It's always been notes. This time it's thinner, and there's small change in it.
    Right down to halfpennies.
  you (thinking): Like somebody emptying a jar.
  remove envelope
  exit pike
  enter sloane right (cross, neutral)
  sloane: Upon the ground, and in the season. Summer is paid. I cannot think how you came upon that clause.
  you: You forgot your reading glasses, by the way. Didn't you use to come by taxi?
  sloane (proud): I have taken up walking. It is recommended. And autumn?
  exit all
  show postcard
  > In the second post there's a card. "Hear you have gone to sea as well. Mine is drier. The camel sends regards. A."
  end
