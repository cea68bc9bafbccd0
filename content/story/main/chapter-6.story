# Chapter 6. What happens in each episode stands in world/story.txt.

episode main_006_001
  scene box-office evening autumn
  music tiptoe
  title
  > All summer the blue ticket has lain in your drawer. You wrote to your great-aunt, care of the camel.
    Since then there have been no postcards at all.
  enter mina far-left (hold, holding magnifier, neutral), juniper right (stand, sad)
  show old-ticket
  mina: Green ink, pressed hard. It was written on the night, by somebody who meant to hand it in, and put it in a
    shoebox instead.
  remove old-ticket
  juniper: But he says it was him. He told the Director, and he told Rafe.
    Why would anybody own up to something that they didn't do?
  mina (think): The detective had a rule. She collected secrets, she didn't open them.
  you: This one has an old man shut inside it.
  mina (determined, nod): ...She had been hoping that somebody would say that. Fetch the prompt book. And a judge.

  scene workshop night
  sound paper
  enter mina left (read, neutral), silas right (smile)
  mina: The foggy night. He's written down everything, he always does. "Six o'clock, lantern filled."
  you: He wrote that he filled it?
  mina (surprised, idea): And then he's crossed it out. With a different pencil.
    Now the last act: Miss Augusta alone, with one oil lamp. "Lamp lit, 9.40."
  mina (neutral): It ran twenty-five minutes as a rule. But that night he has put "She is flying." And then "Still going."
    And "Lamp out, 10.30."
  show lamp
  silas (question): This lamp? The little brass one? Oh, no. No, I'm afraid that the witness is mistaken.
  silas (hold, holding watch, determined): I've had it to pieces. It holds a quarter of a pint, and burns for thirty minutes.
    Thirty-one, if you flatter it.
  remove lamp
  mina (think): And it burned for fifty. So it was filled again. She leaves the stage once, at five past ten, to fetch a shawl.
  silas (sad): And the can was empty; here's the order for a new one. There was only one other drop of oil upon the premises.
  you: And at ten past ten the lantern went out.
  music off
  mina (stand, sad): It's usually nicer than this, when it fits.
  silas (neutral): It's not proof. The lantern hangs nine rungs up, and she was in a train and a wig.
    Somebody would have had to hold the ladder.
  wick (off): Fwee-fwee-fwoo, fwee-oo. Fwee-fwee-fwoo...
  > Wick is going by in the corridor with a duster, whistling the usual tune. You've heard it every day since you came.
    Hugo hums it over the soup.

  scene stage night
  music quiet
  enter ines far-left (violin, neutral), wick middle (stand, smile), juniper far-right (stand, neutral)
  you: Ines, what is that tune?
  ines (laugh): That? It's a lullaby from my... No. Do you know, I've never been able to play it. It isn't in any time.
    It goes like somebody talking.
  juniper (question): But we always understand Wick. If it were talking, we'd...
  you: We understand when we're listening. Has anybody ever listened to the tune?
  ines (smile)
  juniper (surprised, surprise): Wick? Would you do it once more? Slowly?
  wick (surprised)
  ines (stand, sad)
  > Wick looks from one of you to the other. Wick puts down the duster, and sets the top hat straight.
  music sad
  wick (sad): Fwee-fwee-fwoo. Fwee-oo.
  memory on
  monologue wick typed center line 2
    I held the ladder.
    She said, only a spoonful, Wick, it's going so well.
    It was more than a spoonful.
    She said, promise not to say.
    So I am not saying.
    I am only whistling.
    Please, somebody, ask what the song is about.
  memory off
  juniper (cry): Ten years. Oh, Wick. And we all joined in the chorus.
  wick (cry, tears): Fwt.
  choice
    - You kept your promise. You can stop now.
      wick (tender): Fwoo...
      > It's a long breath, with no tune in it at all.
    - I'm sorry that we took so long to ask.
      wick (tender): Fwee.
      > Wick says that you were quicker than most. There's something from 1931 that nobody has asked about yet.
  ines (stand, sad): I tell a lie every day so that nobody will ask me things.
    I never thought one could do it the other way round.
  exit ines
  enter mina far-left (stand, sad)
  mina: So that's who. But it isn't solved. I don't know why she never said. And I don't know why he crossed it out.
  juniper (determined): We have to tell him! We have to go and tell him right now!
  you: Not from us. It has to come from her.
  juniper (sad): But nobody knows where she is.
  exit wick
  > Wick picks up the duster, and goes off down the corridor. For the first time since you came, the house is perfectly quiet.
  continued

episode main_006_002
  scene theatre morning autumn
  music quiet
  effect leaves already
  title
  enter theo left (determined)
  theo: Director. I've left the rest of the street for afterwards. I've never done that before.
  show stamped-envelope 60,70
  > You can hardly see the envelope for stamps. It has been forwarded so often that it has a second envelope, for the addresses.
  theo (neutral): She posted it to you in the spring, and then wrote to the post office that she wanted it back.
    So it went after her. But she kept moving on.
  theo (tender): Nine countries. It caught up with her last week, and she has crossed out "Return to sender."
    It's the bravest thing that I ever saw on an envelope.
  remove stamped-envelope
  you: Where was it stamped last?
  theo (sad): Saltby.
  > You turn round. On a clear day one can see Saltby from the top step. It's the other end of Rafe's ferry.
  exit theo
  sound paper
  music sad softly
  memory on
  monologue
    My dear <you>. There is no camel in this one.
    I was sixty-nine, and I had been quite good for thirty years.
    That night, for no reason, I was great. I could feel it, like a tide.
    And the lamp began to sink, and I wanted twenty minutes more.
    I knew what the lantern was for. I knew that there was fog. I went up the ladder in my wig.
    ---
    I heard the horn from the stage. I finished the speech.
    Next morning I went to tell Ambrose, and he said, "I forgot to fill it, Miss Augusta."
    And I was so ashamed that I couldn't open my mouth. Not that day, nor the next.
    Then Henrietta wrote that he thinks I have never forgiven him.
    Forgiven him!
    ---
    P.S. I have been at the Station Hotel for a month. I can see the lantern from the bathroom.
    Every day I buy a ticket for the ferry. I have quite a collection.
    Read this to him. I would, but I have never been any good in a part that I deserved.
  memory off

  scene stage morning
  music off
  enter pike (cross, neutral)
  tween pike MoveTo y=-65 time=0.1
  > He's on his knees, marking a sofa. You ask him to sit down in it.
    You read the whole letter, and he listens as he does to a run-through.
  pike: She has the time wrong. It was eighteen minutes.
  you: Mr. Pike. It wasn't you.
  pike (stand): No, young person.
  you: You knew?
  pike (angry): I have been stage manager here for forty-five years. Do you suppose that I don't know what a lamp holds?
  music quiet
  pike (tender): I stood in that corner with the watch in my hand. At thirty minutes I thought, now it'll go.
    At thirty-five I knew where she'd got it.
  pike (sad): And I could have gone out and looked. It's twelve steps. But I had never seen anything like her.
    I wanted the twenty minutes too.
  pike (sad): Next morning she came down the aisle, and I saw her face. She'd not have lived through saying it. So I got in first.
  choice
    - You took the blame for ten years.
      pike (neutral): It is what the job is. Somebody drops a tray, and one says, "My fault, I set it badly," and they can go on.
    - You crossed it out in the book.
      pike (sad): It is the only false entry that I ever made. I have minded that more than the rest.
  pike (sad): I thought that she'd find it easier if it was mine.
    I thought that she would shout a bit, and forgive me, and we'd open on the Monday.
  pike (cry): And she never said a word. So I thought, she knows that I stood there. That's what she can't forgive.
  you: She thought that she'd let you take it. She couldn't look at you.
  pike (surprised, silence)
  pike (stand): Do you mean to tell me that I have been sparing that woman's feelings for ten years, and she has
    been sparing mine, and that is why we were shut?
  you: I'm afraid so.
  speedlines on
  pike (angry, anger, loud): It would not pass in a FARCE!
  speedlines off
  move pike left
  enter rafe right (stand, sad)
  rafe: I heard. I was up in the flies. You do carry, Mr. Pike. I should know.
  rafe (neutral): There's an old lady who comes down to the Saltby pier every day, in a big hat.
    She gets as far as the gangway, and asks me if it's going to be rough.
  rafe (sad): And I say, "Mountainous, ma'am!" Every day for a month. I thought she liked it.
  you: It was your boat, Rafe. You've a right to be angry.
  rafe (sad): I am, a bit. I'd like to tell her so. I can't if she stays over there.
  music town
  pike (cross, determined): The Station Hotel. Damp sheets, and she with her chest.
    Well, she won't come for being forgiven; she'd hate it.
  pike (smile): But I never knew her miss a call. Fetch me the pad.
  continued

episode main_006_003
  scene stage day autumn
  music town
  title
  sound paper
  show notice
  > It's an ordinary call slip, off the ordinary pad. "Thursday, 8 p.m. Miss Fairweather, this is your half hour. A. Pike, S.M."
  remove notice
  > Rafe takes it over on the noon boat. It comes back on the one o'clock, with two words in green ink: "Thank you."
    It's what one always answers.
  enter juniper far-left (bright), rafe half-left (hip, smile), corin half-right (read, neutral)
  enter elspeth far-right (cross, neutral)
  corin: "The Long Way Home," the play of that night. It creaks like a gate, and I can't find a line to cut.
    All four teams, and the swan.
  elspeth: And I'm to do her last act. By the same lamp, with the woman herself in row A. I haven't slept. It's delightful.
  rafe (determined): She's booked on the late boat. I'll have her here for the last act if I have to row.
  juniper (hop): And it's going to be a lovely clear night, Maribel's asked the moss!

  scene full-house night
  music show
  caption Thursday
  > The first two acts go like a dream. In the intermission you slip out to look at your telephone.
  scene box-office night
  music tiptoe
  enter juniper right (stand, neutral)
  sound message
  chat left
    rafe (earlier, 21:20): She's aboard! Hat and all! Told her it'd be flat as a plate. First true forecast of my life.
    maribel (21:31): I apologize on behalf of the moss.
    marina (21:33): Fog. Came in over the bar in four minutes. I can't see the end of my own whistle.
    meanwhile juniper (surprised, surprise)
    you (21:34): Rafe, where are you?
    read by 17
    rafe (21:36): Halfway. Can't see the church. Can see the harbor lamps, just. We're all right as long as
  sound switch
  music off
  fade out #000000 0.2
  scene stage night
  tween scene ColorTo r=0.35 g=0.33 b=0.5 time=0.1
  fade in 2
  > Every light in Tarrow goes out. In the house two hundred people say "Oh," and then giggle. Nobody giggles backstage.
  enter pike left (stand, determined), elspeth far-right (stand, neutral)
  pike: The lantern has been burning since four, on account of the dark afternoon. It has ten minutes in it. Wick, the cans.
  wick (off, small): Fwoo.
  show oil-can
  pike (sad): The carrier was to come today. He'll be in a ditch. That's the one, then, and it's a third full.
  you: Enough for both?
  pike (sad): It's enough to do one properly. I could give each a spoonful. That has been tried.
  music sad
  elspeth (sad): My lamp's dry. Without it they won't see a thing. It's the whole act, it's only a face and a flame.
  elspeth (sad): And I have it tonight, Director. I felt it in the second act, coming in like a tide. I've never had it before.
    I may not again.
  elspeth (cry): I used to wonder how she could. Oh, heaven help me, I know just how. Take it out of my reach.
  > Forty-seven actors are standing in the dark. It's very odd how one can feel people look at one.
  you (thinking): The ferry has a compass. It has a better captain than it had then. It would very likely be all right.
  you (thinking): That's what she thought, too. Word for word.
  mark can
  choice
    - Carry the can outside.
      > It's much lighter than you expected.
    - Ask Mr. Pike what to do.
      pike (tender): No, young person. I took this off a Fairweather once, and it did her no good. It has your name on it.
      goto can
  remove oil-can
  you: Elspeth, I'm sorry.
  elspeth (stand, tender): Thank you. I shall hate you until about Sunday.
  you: Mr. Pike, we go on with the last act. In the dark.
  pike (cross, determined): Can't be done. They'd have to know the stage by heart, every stick of it.
  pike (smile): As if somebody had marked it out for them in the same place every morning. Act three beginners, please.

  scene dark-theatre night close
  prop door-lantern 0,-28 behind
  prop door-ladder 100,-100 behind
  prop tear as flame 0,-50 behind
  effect fog already
  music quiet
  enter wick right (stand, determined)
  > Wick is there before you, holding the ladder. The flame has shrunk to a blue bead.
  wick (question): Fwee?
  you: All of it, Wick. And you can tell anybody you like.
  wick (joy, hop): Fweet!
  sound steps
  remove flame
  effect lantern 0,-179
  effect lantern swell with flare
  > It roars up, gold. It lights the ladder, the top of Wick's hat, and about nine feet of fog.
  > You listen for the horn. You count to a hundred. Behind you, in the blackness, Elspeth has begun to speak.
  music off
  wait 1
  wick (smile)
  > From the water there comes nothing at all.
  continued

episode main_006_004
  scene stage night autumn
  music sad
  tween scene ColorTo r=0.35 g=0.33 b=0.5 time=0.1
  title
  > You feel your way back in. Nobody can see Elspeth, and nobody is breathing. She's as great as she feared.
  enter elspeth left (stand, tender), juniper right (stand, sad)
  elspeth: "I have been a long way, and I've brought nothing back. I only wondered whether my cup was still on its hook."
  juniper (whispering): Noel's got Rafe on the old set. They can't see it. It's too thick, one lantern isn't enough.
    They've stopped the engine, and they're drifting.
  elspeth (surprised)
  music off
  > She has the best speech of her life in her mouth. You hear her put it down.
  elspeth (determined): Ladies and gentlemen, there's a boat out there that needs a light. Has anybody got anything that shines?
  sound switch
  > A click. It's a little torch, the kind one keeps for reading leases.
  sloane (off): Row by row, please, from the back. There are sixty-two steps and two hundred and eleven of us.
    Three to a step, and the tall ones share.

  fade out 0.3
  scene held-lights night
  effect fog already
  fade in 0.5
  music waltz
  effect sparkles
  > Telephones. Bicycle lamps. Dora's oven door, propped open.
    Felix, pulling one lit candle after another out of his coat, with everybody looking.
  enter theo far-left (hold, holding lantern, tender), elspeth middle (stand, tender), valentin far-right (stand, tender)
  > And since they're all there, and have paid, the last act goes on.
    It's handed down from step to step, a line each, so that everybody can hear.
  elspeth: "I only wondered whether my cup was still on its hook."
  theo: "It's where you left it. It has been in the way for years."
  valentin: "We often thought of moving it."
  exit all
  still held-lights night with marina carry holding lantern, kit cheer bright, hugo raise tender holding candle, silas raise laugh
  > Down it goes, through duchesses and fishmongers, to the edge of the water.
    From out there it must look like a staircase, standing on nothing.
  still off
  enter juniper (stand, determined)
  > The last line falls to Juniper, on the bottom step, with her shoes in the sea.
  juniper (wide, loud): "WELL, DON'T STAND OUT THERE! YOU'RE LETTING THE WARM OUT!"
  you (thinking): Too loud. She always was. Thank heaven.
  music off
  controls off
  wait 1.5
  sound horn
  wait 2
  juniper (cheeks, joy, tears)
  sound horn
  effect lantern swell with flare
  controls on
  rafe (off, loud): LIGHT HO! Dead ahead! Hundreds of them! I'm singing out, Mr. Pike! I'M SINGING OUT!
  sound applause
  exit juniper
  music quiet
  > A rope thumps on the quay. Then, for a long time, there's only a stick, tapping.
    A small shape in a large hat is coming up between the lights.
  > It stops on every tenth step, to admire the view, of which there is none. On the sixty-first it stops altogether.
  enter pike (stand, neutral)
  Augusta: That young man has been very cross with me, all the way over. It was such a relief. He held my hand the whole time.
  Augusta: Ambrose. I had a speech. It was I who took the...
  pike (cross): You're late.
  Augusta: ...Yes. I am, rather.
  pike (tender): I have had to hold the curtain ten years. It will go in the book.
  Augusta: Put it in correctly, this time.
  pike (cry): I have rubbed it out already. Mind the top one, Miss Augusta, it's loose.
  effect lantern cut
  still homecoming
  > He gives her his arm. Wick goes in front, whistling something quite new, which is only a tune.
  still off

  fade out 0.3
  scene house night
  prop swan -455,-85 behind
  tween swan ScaleTo x=0.5 y=0.5 time=0.01
  fade in 0.5
  music quiet
  enter bram left (hold, holding chair, shy), sloane right (stand, smile)
  Augusta: Henrietta! I hear that you went on.
  sloane (proud): I was thought to be very clear.
  Augusta: I don't suppose that there's a seat. I did ask for the last one to be saved, but I see that there's a swan in it.
  bram: I made another. It's two hundred and twelve. It isn't screwed down, so you can have it where you like.
  Augusta: In the wings, then, I think. Next to the stage manager. I'm told that one can hear everything.
  exit all
  remove swan
  sound keys
  show iron-keys
  you: These are yours, Aunt Augusta.
  Augusta: Don't be silly. I know where you took the can. I'd have liked to be the one who did that, and the next
    best thing is to be related.
  choice
    - Why did you leave it to me?
      Augusta: When you were six I took you to a pantomime, and you sat with your back to it.
        You said that you wanted to see if everybody was all right.
    - Why four frogs?
      Augusta: Anybody can find a key under one frog. I wanted somebody who'd have to be helped.
  Augusta: Besides, what do you want with keys? When did you last lock the door?
  remove iron-keys
  > You try to remember. It was some time before the snow.

  scene theatre morning
  music sunny
  effect leaves already
  prop frog-shadow 300,-70 meanwhile
  prop frog 300,-70
  > The fog has gone by morning. You write a new label, in your own ink, and lift Gerald, who doesn't mind.
  sound scrape
  tween frog PunchPosition y=60 time=0.9
  sound keys
  > It'll be years, you hope. But somebody will come up the hill one day, out of breath and cross.
  sound clock
  sound door
  enter juniper left (hold, holding tickets, bright)
  juniper (hop): Seven o'clock! Good morning, Director! What did you put on the label?
  you: "Ask at the window."
  juniper (tender): Oh, good. I'll be there.
  sound steps
  juniper (surprised): Look, there's somebody on the steps already. I don't know them at all.
    I wonder what they've got in their pocket.
  effect sparkles meanwhile
  juniper (wide, joy): Good morning, and welcome to the Fairweather! Stalls or gallery? There's a play!
  end
