# The Duel on the Steps. What happens in each episode stands in world/events/steps.txt.

episode event_301_001
  scene kitchen morning summer
  music town
  title
  > Breakfast. Rafe likes to read the Courier aloud, so that nobody else need have a quiet moment.
  enter marina far-left (cross, neutral), rafe middle (read, smile), solveig far-right (knit, smile)
  rafe: "High water, ten past four." Ha! We'll see about that. "Marrow Stolen." "Mr.
    Osric at Home: the Star Talks to Us About His Curtains."
  sound paper
  rafe (neutral, reading): "Asked about the little troupe on the hill, Mr. Osric smiled. 'Charming.
    But then, anybody can act with a script.'"
  music off
  rafe (surprised, silence)
  solveig: Mind your egg, dear.
  speedlines on
  shake scene
  rafe (cheer, angry, anger, loud): ANYBODY?
  speedlines off
  music rush
  solveig (neutral)
  marina: It isn't even an insult. It's true. It's the reason why we're all here.
  rafe (hip): He has called Juniper anybody! He's called Bram anybody, a child, who's never done him any harm!
    Solveig, you've been insulted!
  solveig (tender): Have I? That's nice. I don't often get in the paper.
  rafe (determined): Then I'll be insulted for you! I've room! Somebody take this down!
  > You have a pencil. It's the kind of thing a director learns to regret.
  rafe (cheer, proud): "To the overdressed, underwatered, tram-sided, curtain-fondling Valentin Osric. Sir, you gilded haddock!"
  rafe: "Meet me on the thirty-first step, on Saturday, without one miserable scrap of script, and we'll see who's anybody!"
  choice
    - Is "haddock" quite what you mean?
      rafe (hip, neutral): You're right. It's a decent fish. Put "alleged haddock."
    - Shouldn't there be a stake?
      rafe (hip, bright): His life! No. Worse. His hat.
  rafe (proud): "The loser to carry the winner's hat for a week, three paces behind, in all weathers."
  marina (determined): Give me that. You may send it when I've taken out the adjectives.
    Then we'll leave it for a day, and then we won't send it.
  sound paper
  > She lays it on the windowsill, and looks round for a pen. It takes her four seconds. Something goes by the window.
  sound whoosh
  marina (surprised): Where is it?
  sound message
  exit rafe
  chat middle
    kit (08:14, key sent): saw a letter on the sill. owed Rafe a favor. delivered!! 38 seconds, new record
    marina (08:14): Kit. Tell me that you put it in the box, and that the box can be opened.
    kit (08:15): better. he was on his balcony so I read it out. loads of people there. whats a haddock
    you (stamp sweat, read, 08:15)
    valentin (08:19): Saturday at seven. I take a size seven and a quarter, and it is not to be carried by the brim.
  music tiptoe
  enter rafe middle (stand, laugh)
  rafe: Ha! He's hooked! Now he'll see!
  marina (cross, neutral): Rafe. Have you ever acted without a script?
  rafe (proud): I make things up all day long!
  marina: By yourself. Have you ever done it with somebody else talking as well?
  rafe (question): Why would somebody else be talking?
  solveig (neutral): Oh dear.
  you: How bad is it?
  solveig (smile): I'll put out the mats.
  continued

episode event_301_002
  scene rehearsal day summer
  music busy
  title
  enter solveig far-left (knit, smile), rafe middle (hip, bright), marina far-right (cross, neutral)
  solveig: There's only one rule, and it's the same as for falling. Whatever comes, you say yes to it.
    Take what you're given, and add a little.
  rafe: Yes! Easy! Next rule!
  solveig: Marina, give him something.
  marina (stand, neutral): "Doctor, it's my knee."
  rafe (cheer, determined): "I'm no doctor, madam, I'm a pirate, and that's no knee, it's a map!"
  sound whistle
  solveig (neutral): She gave you a knee, dear. Again.
  marina: "What a quiet evening."
  rafe (bright): "Yes! Except for the volcano!"
  sound whistle
  marina (cross, angry): "Here is your tea."
  rafe (proud): "Yes! And it's poisoned, and I'm your father, and we're on a whale!"
  sound oops
  marina (anger): Nine scenes, and I haven't been allowed to keep so much as a cup.
  rafe (stand, sad): But mine are better! I'm not being rude, they just are! Who'd pay to see tea?
  exit marina
  enter kit far-right (neutral)
  kit: Just getting my board. Don't mind me.
  solveig (stand, smile): Kit, here's your tea.
  music quiet
  rafe (neutral)
  > There's nothing in her hand. Kit looks at it, puts the skateboard down, and takes it with all ten fingers.
  kit (surprised): "...You remembered the two sugars."
  solveig (tender): "Well, it's your last day."
  kit (sad): "Yeah. I wasn't going to make a thing of it. Is this the good cup? You never let anybody have the good cup."
  solveig: "You can take it with you."
  kit (shy): "No. Keep it here. Then I'll have to come back and wash it up."
  rafe (cry, tears): Where's Kit going? Why's it the last day? Don't go, Kit!
  kit (hip, question): I'm not going anywhere, it's air. What? Did I do it wrong?
  you: It was perfect. How did you know what to say?
  kit (stand, neutral): I didn't. She gave me something, so I owed her. So I looked at it properly, and gave her a bit more back.
    That's just... Tuesday.
  kit (shy): If somebody gives you a thing and you go, "I've got a better one," they feel stupid for bringing it.
    Everybody knows that.
  rafe (sad, silence)
  rafe: Marina brought me an orange yesterday. I told her about a bigger orange that I'd once seen.
  solveig (nod): We know, dear.
  rafe (sad): I'm not trying to win, you know. It's only that when it goes quiet, I think it's my job.
    That if I don't fill it, we'll hit something.
  choice
    - The other one is on watch, too.
      rafe (surprised): Two lookouts. I never thought of that. You could blink.
    - What if the tea is enough?
      rafe (surprised): Just tea? With nothing in it but tea?
  exit kit
  enter marina far-right (cross, neutral)
  marina: Last try. "Here is your tea."
  rafe (determined, sweat): "...Thank you."
  > A vein stands out on his forehead. You can see the whale go by behind his eyes. He lets it go.
  rafe (shy): "It's hot."
  marina (smile): "Then blow on it."
  music sunny
  rafe (awe): She had another line! It just came, I didn't have to do anything! Is it always like that?
  solveig (smile): That's one yes in three hours. And he needs about two hundred on Saturday.
  marina (nod): It's a personal best.
  continued

episode event_301_003
  scene steps evening summer
  music show
  title
  sound applause softly
  > Saturday. The Meridian's people sit on the thirty steps below, ours on the thirty-one above.
    The town hangs out of the windows.
  enter rafe left (card 2, hip, proud), valentin right (hip, proud)
  marina (off): Three rounds. The crowd calls the scene. No script, no prompter, no pushing. On my whistle.
  valentin (shine): The alleged haddock presents his compliments.
  rafe (determined): And I take them! Yes! Thank you! They're hot!
  valentin (question): Is he quite well?
  A Fishwife: Two men in a lift!
  sound whistle
  music rush
  valentin (cheer, determined): "Stand back, my good fellow! The cable is parting, and I alone can hold it!"
  you (thinking): Take it, Rafe. Be the good fellow. Just be frightened in a lift.
  rafe (cheer, bright): "Yes! And I alone am holding you! With my teeth!"
  valentin (angry): "How brave, for a man whom I have just carried out of a fire."
  rafe (angry): "Which I lit! To keep off the wolves!"
  rafe + valentin (determined, loud): "SAVE YOURSELF, I'LL STAY BEHIND!"
  sound oops
  rafe + valentin (stand)
  > Both of them stay behind. For six minutes two heroes hold the door for each other, and the lift never leaves the ground floor.
  marina (off): Round one to nobody. Round two, "at the dentist's," also to nobody; there was no patient. Last round.
    Who has a scene?
  music off
  > People have begun to talk about supper. A very small girl on the fortieth step has had her hand up since the beginning.
  A Small Girl: Somebody who's lost.
  valentin (hip, smile): Lost! But of course. Mine, I think; you began the dentist.
  sound whistle
  effect spotlight right
  valentin (stage, proud)
  tween valentin MoveTo x=168 time=0.2
  valentin: "Alas! In what dark wood..." No, that's from something. "O trackless..." That's from something, too.
  valentin (stand, neutral): "I am..."
  > His eyes slide down and to the left. It's a tiny movement. At the Meridian, that's where the prompter's box is.
  > Here there's a drain.
  valentin (surprised, silent): "I am..."
  valentin (pain, sweat): Yes, thank you, I have it. One moment. "I..."
  music sad
  monologue valentin typed
    Line.
    Line, please.
    Twelve years, and there has always been a little voice.
    I only said it to the paper because I thought it was modest.
    Anybody can, with a script. I meant me.
    ---
    There must be something in here that nobody wrote.
    Hello?
  > Ten seconds. Twenty. Somebody titters, on our side, and it spreads upward like a spill.
  kit (off, whispering): He's dried! Boss, he's totally dried! If he's quiet for a minute, it's a forfeit!
  valentin (sad)
  marina (off): Thirty seconds.
  rafe (hip, laugh): Ha!
  valentin (cry)
  > The most famous profile in Tarrow has turned full face. You've never seen it before.
    It looks about nine years old.
  rafe (stand, surprised)
  you (thinking): All that Rafe has to do is keep quiet. For thirty seconds. For the first time in his life, it would pay.
  marina (off): Forty.
  continued

episode event_301_004
  scene steps evening summer
  music off
  effect spotlight right already
  title
  enter rafe left (card 2, stand, neutral), valentin right (stand, sad)
  marina (off): Fifty.
  > Rafe looks up the steps at you. He knows what it is to stand with one's mouth open while the wall comes closer.
  choice
    - Nod.
      > He has already started. He was only letting you know.
    - Mouth the words: "He's giving you something."
      > He frowns. He looks at the silence, as Kit looked at the tea.
  marina (off): Fifty-eight. Fifty-n...
  sound steps
  effect spotlight off
  move rafe half-left 0.8
  rafe (tip)
  > He tips his hat, and comes down one step, so that he's the shorter.
  rafe (stand)
  tween rafe MoveTo y=-55 time=0.5
  music quiet
  rafe (tender): "Are you lost, sir?"
  valentin (surprised, small): ...Yes.
  rafe (nod): "So am I."
  > And he stops. He shuts his mouth, and keeps it shut. You can see what it costs.
  valentin (sad): "I... did have directions. Somebody always gave me directions. I never looked out of the window."
  rafe (neutral): "No, one doesn't."
  valentin: "They think that I live here, you know. People stop me and ask the way. And I tell them! I wave my arm!"
  rafe (smile): "It's a good arm."
  valentin (sad): "There must be dozens of them, walking about in the dark, where I've sent them."
  rafe (neutral): "Where were you trying to get to?"
  valentin (tender): "I don't... There was a gate. It had a bit of blue string on it. One had to lift it, or it stuck.
    I don't think that it was anywhere, particularly."
  valentin (cry): "I'd know it if I saw it."
  rafe (tender): "Well, I'm not doing anything. Shall we be lost in that direction for a bit?"
  valentin (shy): "Would you mind going slowly? These aren't my shoes."
  tween rafe MoveTo x=-330 time=5 linear meanwhile
  tween valentin MoveTo x=40 time=5 linear meanwhile
  > They walk the length of the thirty-first step. It's twelve feet. It seems to take them through a good deal of country.
  wait 1
  A Small Girl: Yes. Like that.
  sound applause
  music waltz
  effect confetti once meanwhile
  exit all
  enter marina far-left (stand, cry), solveig middle (knit, tender), kit far-right (awe)
  marina: Show of hands for Osric. Show of hands for Calloway. You can't put up both. Madam, you can't... They've all put up both.
  kit: He had it won! He gave away the whole thing, and he only said about thirty words!
  solveig (smile): Yes. It's what a mat does, dear. Nobody looks at it, and it's the reason that anybody can fly.
  exit all

  scene street night
  music quiet
  enter rafe left (everyday, stand, smile), valentin right (stand, shy)
  valentin: That was the best scene that I've played this year, and I can't ever do it again, because I don't know what I said.
    Why did you?
  rafe: You gave me something. It was only a hole, but you'd brought it all that way.
  valentin (sad): I didn't mean your people, in the paper.
  rafe (shy): I didn't mean the haddock. I had a whale ready, you know, all through. And a volcano.
  valentin (tender): I know. I could hear you not saying them. It was like being out with a very large, good dog.
  you: There's still the stake. As far as I can see, you both lost.
  valentin (hip, proud): I beg your pardon, we both won. He shall carry mine, and I shall carry his.
  rafe (hip, question): Three paces behind? Both of us?
  music sunny
  exit all
  feed right
    kit (likes 312, key hats): day 1. they've been going round the fountain for 20 min, each trying to be behind #whosehat
      photo park day with rafe hold holding topper determined, valentin hold holding straw-hat proud
      liked thats a like. now I owe you a like. stop it
    valentin (likes 905): Day four. It smells of tar, and there is a sandwich in the lining. I shall be sorry to give it back.
      photo seaside day with valentin hold holding straw-hat tender
    marina (likes 58): Gave Rafe an orange. He said, "Thank you. That's a good orange." Nothing else. Have taken his pulse.
      photo seaside evening with marina cross smile, rafe
  end
