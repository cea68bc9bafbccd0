# The Night of a Hundred Lanterns. What happens in each episode stands in world/events/lanterns.txt.

episode event_101_001
  scene street morning spring
  music sunny
  effect petals already
  title
  > You wake to the sound of a whole street hammering. There's a nail going into every door frame from the harbor
    to the top of the hill.
  prop ladder 480,0 behind
  enter juniper left (wide, bright)
  juniper (hop): It's tonight! It's Lanterns! Have you got yours?
    You haven't, have you, you don't even know what it is, oh, I get to tell you!
  juniper (stand, tender): Every door hangs out a light for somebody who's on the way.
    It doesn't matter how far off they are, or whether they know they're coming.
  you: And if one isn't expecting anybody?
  juniper (surprised): Everybody's expecting somebody. Mrs. Tack does hers for the man about the boiler.
  enter theo right (read, smile)
  theo: Good morning, Director. The lanterns come on the morning boat, and I take them round at dusk.
    It's the only day when everything in my bag is good news.
  sound paper
  show list
  > His list is ruled in pencil. It has a hundred lines, and each has a number, a color, and a remark such as
    "dog" or "knock low."
  remove list
  juniper (proud): And I do the hooks! Theo has the list, and I have the ladder, and we've never missed one. Seventeen, done.
    Eighteen, done. Twenty...
  you: What about nineteen?
  music off
  juniper + theo (neutral, silence)
  juniper (shy): It's just how the street goes. Eighteen, twenty. Like a stair that you know to step over.
  remove ladder
  music quiet
  > It's right in front of you: a narrow house with a clean step and drawn blinds. There's a hook over the door.
    It has been painted over.
  theo (stand, sad): Mr. Garrow. He's on my round, so I can't tell you anything about his mail.
  you: Of course not.
  theo (neutral): I can tell you that it's a very light house to deliver to.
  juniper (sad): I did his hook once, when I was twelve, for a surprise. He brought the lantern back.
    He'd wrapped it up, and he said thank you. It was horrible.
  choice
    - If he doesn't want one, that's his right.
      theo (nod): Yes. I tell myself so every year, at about number twelve.
    - Does anybody still ask him?
      theo (shy): I knock. It's not on the list, so I do it in my own time.
  theo (sad): The committee orders a hundred, you see. It's in the name. A hundred and one doors, and a hundred lanterns.
    It comes out very neatly.
  theo (sad): I don't like it when a thing comes out neatly because somebody's been left off.
  > One slat of the blind is a little higher than the rest. While you look, it goes down.
  juniper (neutral): He watches us do eighteen and twenty, though. Every year. He waits until I'm safely off the ladder.
  sound horn softly
  music town
  theo (surprised): That's the boat. They'll be on the quay in ten minutes, and Felix has offered to help unload.
  juniper (cheeks, surprised, sweat): Felix? With a hundred things that burn?
  theo (determined): I'll run.
  sound running
  exit all
  > You go after them. At the corner you look back, and count the hooks.
    The gap is no wider than a missing tooth, and just as hard to leave alone.
  continued

episode event_101_002
  scene seaside day spring
  music tiptoe
  prop quay 0,-191 behind
  prop lanterns 0,-26 behind
  title
  > Nothing is on fire. The lanterns stand on the quay in ten rows of ten, and Maribel is walking between them with a pencil.
  enter maribel left (read, neutral), felix right (stand, smile)
  maribel: Ninety-nine. A hundred. A hundred and one.
  felix (note): What a lovely day for the time of year.
  maribel (question): Ten rows. Ten in each. A hundred and one. I'll do it again.
  caption She does it again
  maribel (angry): A hundred and one. I've counted by rows and by colors. I've had Bram lie down and count from the side.
  bram (off): Same from here.
  maribel (stand, pain, gloom): I have always got on with arithmetic. I'd like to know what I've done.
  felix (wide, joy)
  tween felix MoveTo x=208 time=0.1
  felix (shine): Oh, count again! Do! It's the most beautiful sound in the world!
  you: Felix. Is this a trick of yours? And did it work?
  maribel (sad)
  felix (proud): It did! You were all watching the boat. I've always said that they work when nobody's looking,
    and now you've all not seen it for yourselves!
  maribel (determined): Which one is it? I want to label it.
  felix (stand, wink): A magician never...
  maribel (neutral): It's the one behind your back. Your coat's smoking.
  sound flare
  shake felix hard
  felix (surprised, bounce, loud): Hot! Hot! Somebody take it!
  sound pop
  show tin-lantern
  > The others are paper. This one is tin, with stars punched in it, and it has been polished thin.
  move maribel far-left meanwhile
  move felix far-right
  remove tin-lantern
  enter bram middle (raise, holding tin-lantern, neutral)
  bram: That's not off the boat. That's sixty years old. It's been mended with a spoon.
  felix (neutral)
  bram (question): It's got two handles. Low down. For two people to carry, if they're small.
  you: Where did it come from?
  felix (hip, bright, sweat): From beyond the seas! From the thin air! From the Lantern Mines of...
  maribel: There's a label. It says "Arundel, attic, do not throw away."
  music quiet
  felix (stand, shy): ...I do wish that you'd take up some other hobby.
  felix (neutral): It was in my grandfather's things. He was the real one, you know, the Great Arundel.
    He never lost a rabbit in his life.
  felix (sad): He left me a coin, a notebook, and that. And in the notebook, on the last page, where I'd hoped for
    the secret of the floating lady, it says "Give it back."
  choice
    - Give it back to whom?
      felix (sad): That's the part that I'm not telling. It's called suspense. It's also called being afraid to.
    - How long have you had it?
      felix (sad): Six years. Every Lanterns I polish it, and bring it down here, and take it home.
        This is the first time that it has got out of my coat.
  maribel (neutral): You didn't want it counted. You wanted it noticed.
  felix (shy): I thought that if there were one too many, somebody might say, "Well, there's only one door left."
    And it would be nobody's idea.
  exit bram
  enter theo middle (read, neutral)
  theo: A hundred and one? Well. There's only one door left.
  felix (surprised, surprise)
  theo (tender): I'm sorry, was that too soon? I was behind the crates. I can go back and come in more naturally.
  felix (tender): No, dear boy. It was perfect. Put it at the bottom of the bag, and I'll walk behind, and think
    of reasons not to.
  maribel (read, smile): A hundred, and one separately. That's all right, then. I'll tell arithmetic.
  continued

episode event_101_003
  scene street evening spring
  music waltz
  title
  > At dusk Theo puts on the festival robe that goes with the job. You push the handcart. Felix follows at a distance, behind things.
  enter theo (card 3, hold, holding lantern, smile)
  theo: There's only one rule. I say, "Who's it for?" and they tell me, and I say, "They're on the way."
    You mustn't add anything.
  you: That's all?
  theo (tender): It's harder than it sounds. One so wants to add something.
  sound knock
  move theo left
  enter gus right (laugh)
  theo (neutral): Number three. Who's it for, Mr. Marlin?
  gus (loud): THE HERRING!
  theo (smile): They're on the way.
  exit gus
  sound knock
  enter nell right (shy)
  theo: Number nine. Who's it for, Miss Ashby?
  nell (heart): I don't know yet. I've made him a waistcoat. I took a guess at the size, and I've left a good wide seam.
  theo (tender): He's on the way.
  exit nell
  sound knock
  enter dora right (smile)
  dora: Same as ever, Theo dear. My Peter, out in the Far Isles. He says next year, when the shop's quieter.
  dora (sad): It's fourteen next years now. I know that he won't. I'm not silly. But I'd feel such a fool if he did, and I hadn't.
  > You open your mouth to say that the fares may come down. Theo treads gently on your foot.
  theo: He's on the way, Mrs. Millet.
  dora (tender): Yes. Thank you. It's nice to hear it from the post office.
  exit dora
  scene theatre night dissolve
  effect lantern -64,-285
  music quiet
  monologue theo
    Twenty-six. For a daughter, due any day. They have put the lantern at the height of a pram.
    Thirty-one. For a cat. It is sitting on the wall behind them, but they like to do things properly.
    Forty. For a letter from the hospital.
    Fifty-five. For herself, she says. She used to be great fun.
    Seventy-two. He didn't say. He only showed me the other cup.
  you: Do you believe it? When you say it?
  theo (neutral): I don't say that they'll arrive. I couldn't, it's against regulations. I only say that they're on the way.
  theo (tender): I once delivered a card that had been behind a radiator in Saltby for thirty years.
    All that time the lady thought that he hadn't written. And it was on the way.
  theo (smile): So one can't tell, you see. From the door, "never" and "not yet" look exactly alike.
  > The last of the hundred is your own. He holds it out, under the Fairweather's porch.
  theo (neutral): Number one hundred and one. Who's it for, Director?
  choice
    - For my great-aunt.
      theo (tender): She's on the way. By a very indirect route, but I've seen the postmarks.
    - For whoever sits in the empty seats.
      theo (tender): They're on the way. Some of them can't walk yet.
    - I'm not sure. Who's yours for?
      theo (shy, sweat): Oh, the carrier doesn't... I generally just stand near the ticket window.
        You're adding something, Director.
  sound flare softly
  > Behind you the street is a ladder of gold, with one rung missing. In the bottom of the cart something tin rolls over.
  theo (stand, determined): That's the round. Now I'm off duty, and I'm going to knock at a door.
  felix (off, small): I've thought of thirty reasons.
  theo (smile): Bring them along.
  continued

episode event_101_004
  scene steps night spring
  music quiet
  title
  enter theo (card 3, stand, neutral)
  > Eighteen has its lantern, and twenty has its lantern. Between them there's only a door. Felix has become part of a drainpipe.
  sound knock wait
  theo: He takes forty seconds. He's standing just behind it, but he likes it to seem as if he had come from the kitchen.
  wait 1
  sound door
  > He's a small, brushed old man in a tie. He has put on the tie for this.
  Mr. Garrow: Good evening, Lindqvist. No, thank you.
  theo (smile): Good evening, Mr. Garrow. No. I thought not.
  theo (neutral)
  Mr. Garrow: You've brought somebody. That's new. Is it a deputation?
  you: I'm from the theater. I only moved in this year, so I don't know what not to ask.
  Mr. Garrow: How convenient for you. Well, it's no mystery. The lights are for people who are on the way. I haven't any.
    It would be false pretenses.
  choice
    - Was there never anybody?
      Mr. Garrow: There was a brother. You needn't look like that, he isn't dead. I'd have been sent a form.
    - Who painted over the hook?
      Mr. Garrow: I did. My brother put it up, and he put it up crooked, like everything.
  memory on
  music sad
  theo (sad)
  Mr. Garrow: Daniel. We had the boatyard together. He wanted to sell, and I said that Father would have been ashamed of him.
    It was a Tuesday.
  Mr. Garrow: He said, "Say that again, and I'll get on the ferry."
    It's a great mistake to give a person instructions at such a time.
  you: You said it again.
  Mr. Garrow: More slowly.
  memory off
  Mr. Garrow: That's thirty-one years. For the first nine I hung a lantern out, like a fool. And stood here.
    And the boat came in, and people went by with parcels.
  Mr. Garrow: One can stand it for three hundred and sixty-four days, you know.
    It's the one evening of hoping that does the damage.
  theo (sad): Yes. I've seen that.
  Mr. Garrow: So I stopped, and I've been very comfortable. I have a chop.
    I'm in bed by nine, and I don't hear the late boat at all.
  theo (neutral): It's at ten past ten.
  Mr. Garrow: Twelve past, since they changed the timetable.
  theo (silence)
  Mr. Garrow: ...One can't help noticing things.
  you (thinking): There are four steps up to his door, and he has whitened the edges. He never goes out after dark.
    Who is that for?
  you: Suppose that he came, and the house was dark?
  Mr. Garrow: Then he'd know that I hadn't changed, and he could save himself the stairs. I don't need a lantern, Director.
    I don't need anything. Good night.
  sound door softly
  > The door begins to close. It's a slow door; he has plenty of time to be stopped.
  theo (sad): I can't add anything. It's the rule. I've never got any further than this.
  music off
  sound crash
  shake scene
  theo (surprised)
  > A length of drainpipe falls into the street, followed by a top hat, a pack of cards, and a man.
  move theo left
  enter felix right (card 2, stand, sad)
  felix (sweat): Good evening. Don't be alarmed. I'm a reason not to, and I've run out.
  Mr. Garrow: Who on earth... I know that mustache. But he'd be ninety.
  continued

episode event_101_005
  scene steps night spring
  music tiptoe
  title
  enter felix (card 2, wide, proud)
  felix: Felix Arundel, sir, grandson of the Great! And I know you, too.
    We met at a children's party, thirty-three years before I was born.
  Mr. Garrow: Is he ill?
  you: No, it's always like this.
  felix (read, neutral): It's in the notebook. I've read it so often that I was there.
    His very first engagement: the Garrow boys, seven and five. Fee, one tea.
  memory on
  music quiet
  felix (reading): "Dropped the rings. Dove sick. Cards all over the floor. Nineteen children looking at me like cattle.
    Resolved to go into insurance."
  felix (tender, reading): "Last of all did the coin, not caring. And the elder boy laughed.
    Laughed till he fell off the stool, and then the little one, because he did."
  felix (reading): "Shall not go into insurance."
  memory off
  felix (stand, tender): Fifty years on the stage, sir. Two kings. My mother, and therefore me.
    It all hangs on you falling off a stool.
  Mr. Garrow: ...It was a yellow stool.
  felix (sad): He'd had no lamp for the way home, so two small boys lent him theirs. They carried it to the gate between them.
    He always meant to bring it back.
  show tin-lantern 270,70
  Mr. Garrow: That's Mother's spoon. Dan trod on it, and I said that I had.
  remove tin-lantern
  Mr. Garrow: I see. It's a way of getting a lantern onto my step.
    It's very ingenious, and I'll thank you to leave it in the hall. Unlit.
  felix (nod): By all means. I have only one more thing to return. I owe you a trick.
  you (thinking): Oh, no. Not now. Not with somebody looking.
  felix (neutral): I have two hundred and six, and they all go wrong. And there's one that he taught me himself.
    I've never done it for anybody.
  felix (shy): As long as I didn't, you see, I was a man who had one perfect trick. It's been a great comfort.
    Rather like your chop.
  music off
  effect spotlight middle
  > He doesn't announce it. He pushes up his sleeves, and his hands, which you've never seen still, are still.
  prop penny 360,40
  felix (reach, tender): Here's a coin. You see it?
  Mr. Garrow: I see it.
  tween penny MoveTo path=[360,40,0][0,270,0][-260,40,0] time=1.2 easeInOutSine
  tween penny RotateFrom y=720 time=0.6 meanwhile
  tween penny ScaleTo x=0.05 y=0.05 time=0.6
  remove penny
  sound sparkle softly
  felix (stand, neutral): And now it's gone. It went off without a word.
    It's been gone for ages, and there's no reason to think that it's ever coming back.
  felix (tender): Show me your hand, sir. No, the other. The one that you've had shut all this time.
  gaze 1.5
  sound coin
  effect sparkles once meanwhile
  show penny 270,70
  felix (smile): That's all that it is. It's never anywhere else. One only has to get the person to open it.
  > There's a creak, like a drawer that has been stuck for years. It comes again. Mr.
    Garrow has to sit down on his own white step.
  music waltz
  remove penny
  effect spotlight off
  Mr. Garrow: Oh dear. Oh, ha! It's just the same! It was warm then, too!
    Dan made me do it all night, open and shut, to see if there'd be another...
  Mr. Garrow: Oh dear. I'd like to tell him about this.
  choice
    - Felix, it worked. And we were looking.
      felix (cry): I know. Don't speak to me. I've nothing left now but the other two hundred and six, and I've
        never felt so light.
    - How did you do that?
      felix (cry): I haven't the faintest idea. He only ever said, "Mean it, and mind your thumb."
  move felix right
  enter theo left (card 3, hold, holding tin-lantern, neutral)
  Mr. Garrow: It's no good, you know. He won't be on the boat. Has somebody got a knife? This hook is a disgrace.
  sound scrape
  theo (determined): Number nineteen. Who's it for, Mr. Garrow?
  Mr. Garrow: For my brother Daniel. Whom Father would have been proud of.
  theo (tender, tears): He's on the way.
  continued

episode event_101_006
  scene seaside night spring
  prop quay 0,-191 behind
  music quiet
  title
  > At ten o'clock it's the custom to go down to the harbor, and turn round.
  enter juniper far-left (awe), maribel middle (neutral), bram far-right (smile)
  juniper: Don't look yet, don't look yet, get right to the end of the jetty. Now!
  effect lantern with flare
  effect lantern cut
  still festival
  > They go up the hill in pairs, left and right, closer and closer together. From here it isn't a street at all.
    It's a staircase, with the sky at the top.
  still off
  maribel: A hundred and one. I only needed to count once.
  bram (tender): It's always had a gap. I put the gap in my model. I'll have to go home and make a very small spoon.
  sound horn softly
  exit all
  enter theo left (card 3, stand, neutral), felix right (card 2, stand, sad)
  theo: Twelve past.
  felix: I've done a dreadful thing, haven't I? He was comfortable.
    Now he's up there in his tie, having the one evening that does the damage.
  you: He knew that when he asked for the knife.
  > The ferry ties up. A woman with a cello. Two soldiers. A man with parcels. They go by, and that's all.
    The deckhand begins to coil the rope.
  music sad
  felix (sad): Well. That's show business. I'll go and sit with him. I could drop some rings.
  theo (determined): Wait. There's the one who doesn't get off.
  felix (question): The what?
  theo (neutral): I meet this boat every year, for the empty crates. There's always an old gentleman at the far rail.
    He has a return ticket, and he stays on board.
  theo (sad): He looks up the hill, and his lips move. Then he goes and sits in the saloon.
    I thought he just liked the lights.
  you: His lips move?
  theo (surprised, idea): He's counting. Oh, I of all people. He gets to eighteen, and...
  music off
  theo + felix (awe)
  > There he is: a small, rumpled old man, holding the rail. His finger goes up the hill, light by light. It stops.
  > He takes off his glasses, and wipes them, and begins again from the bottom.
  felix (awe, whispering): Count again. Oh, count again.
  gaze 2
  sound steps
  The Passenger: Excuse me. Postman. I think that there's some mistake. There's one at nineteen.
  theo (tender): There's no mistake, sir.
  The Passenger: Only it's been dark for twenty-two years. The first nine I was too proud to come, and then when I
    came, he'd stopped. So I thought, that's that.
  The Passenger: It'll be new people, I expect. It's a tin one, though. Do you happen to know who it's for?
  theo (pain, sweat): I'm not allowed to pass on what's said at the door.
  choice
    - Theo. Add something.
      theo (determined): ...It's for you, Mr. Garrow. He says your father would have been proud. And he's had no supper.
    - I'm not the post office. It's for you.
      theo (determined): I can neither confirm that, Mr. Garrow, nor can I stop myself from carrying your bag. He's had no supper.
  music waltz
  The Passenger: Is it still sixty-two steps?
  theo (smile): Only nineteen, to where you're going.
  exit all

  scene steps night
  effect lantern already
  > You watch from below. He goes up slowly, from one light to the next, and then, for the last three, not slowly at all.
  > The door doesn't take forty seconds.
  Mr. Garrow: You put that hook up crooked.
  The Passenger: Say that again.
  Mr. Garrow: No. No, I don't think that I will. Come in, Dan.
  sound door softly
  enter theo left (card 3, stand, joy), felix right (card 2, stand, joy)
  felix: I made a man appear. A whole man, out of a boat! And nobody's looking at me!
  you: Do you mind?
  felix (tender): Not in the least. I believe that's how you can tell that it's a good one.
  theo (smile)
  show list
  > Theo takes out his list. Between eighteen and twenty he rules a new line, and writes the remark: "Two cups."
  remove list
  theo (tender): Delivered.
  end
