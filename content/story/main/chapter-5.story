# Chapter 5. What happens in each episode stands in world/story.txt.

episode main_005_001
  scene rehearsal day spring
  music town
  title
  > The second spring. Miss Sloane has made the lease out for ninety-nine years, paid in advance, and has given
    you a penny change from a pound.
  enter felix far-left (asleep), juniper middle (read, neutral), maribel far-right (neutral)
  juniper: "Help, help, the house is on fire." Is it lunch?
  maribel: It's ten past ten.
  felix (sleep): Behold... mm. Behold it later.
  you: That was the big scene. Last year you'd have done it standing on a chair.
  juniper (stand, sad): I know. I keep waiting to be frightened, and it doesn't come.
    Nobody's going to close us, and the roof's on, and we're rather good.
  juniper (gloom): Isn't it awful? I got everything I wanted, and I've been thinking about lunch since nine.
  maribel (nod): It happens under glass. No wind, so the stems go soft. Growers come round and hit them with a newspaper.
  you (thinking): I'm wondering where we keep the newspapers, when the wind gets up by itself.
  sound wind
  effect flash once with thunder
  felix (surprised, surprise): That wasn't me!

  scene shore night
  music rush
  sound rain loop
  effect rain already
  > That night a spring tide meets a westerly gale, and they go to the theater together.
  feed left
    rafe (likes 88): Waves as high as the church! No, really! Marina, tell them! Why does nobody believe me?
      photo shore night with rafe wide surprised
    marina (likes 240): It's true. The Meridian is flooded to row M. Everybody is out. I counted twice.
      photo shore night with marina cross determined
      liked Thank you. Now go to bed.
    marchbanks (likes 31): The owners will not reopen. It was insured for more than it was loved. Page two.
      photo palace night
      liked One does not "like" such a thing, Director. But I take your meaning.
  sound rain off

  scene theatre morning
  music quiet
  sound knock
  > At seven Juniper opens her window, and shuts it again, and comes to fetch you.
  prop swan 300,-30 behind
  enter valentin left (hip, proud)
  > There are thirty people on the steps, in wet velvet. They have saved what they could. Mostly it's hats.
  valentin: Director! A fine morning. We happened to be taking the swan for a walk.
  you: I heard. I'm so sorry, Mr. Osric.
  valentin (laugh): Oh, it's nothing, it's an intermission. We've had offers from all sides. A seaside pier has been most pressing.
  valentin (stand, neutral): However. I have prepared a few words.
    They run to twenty minutes, and there's a comparison with the Flood.
  > He puts one foot on the top step, and lifts his chin. Behind him an old dresser is trying to dry a wig with her sleeve.
  music off
  valentin (determined): "When in the course of an illustrious..." That is, "As the pelican, when her nest..."
  valentin (sad, silence)
  valentin (sad, small): They've changed the locks. Mrs. Abel has been there since she was fourteen.
    They all looked at me, and I said that I knew a place.
  valentin (cry): Please.
  choice
    - Come in. Mind the step.
      valentin (surprised): Just like that? I carried the letter for the hotel. I tried to steal your Juniper.
      you: With roses. We got three weeks out of those roses.
    - Does the swan eat much?
      valentin (surprised): It's plaster.
      you: Then I don't see any difficulty.
  music sunny
  remove swan
  enter juniper right (wide, bright)
  juniper (bounce): Thirty! We've only got fourteen mugs, and two dressing rooms, and one of them's the broom
    cupboard, and it can't possibly work!
  juniper (cheeks, joy, shine): Oh, Director, feel my hands! I'm terrified!
  valentin (shy): Is she always pleased about that?
  you: She's been missing it.
  exit all
  enter pike left (cross, neutral)
  > They file in, dripping, past Mr. Pike. He counts them.
  exit pike
  > Then he goes to his cupboard, and takes out a whole new box of chalk.
  continued

episode main_005_002
  scene kitchen morning spring
  music busy
  title
  > The line begins at the stage door. It runs down the corridor, across the stage, up the stairs, over the
    kitchen table and up one side of the kettle.
  show kettle
  > Left is OURS. Right is THEIRS. They have the spout, but we have the handle.
  remove kettle
  enter rafe left (hip, angry), valentin right (hip, proud)
  rafe (anger): One of yours stood by a chair for twenty minutes! Just stood there, looking at it!
  valentin: He was waiting for it to be brought. He was called for ten, and he was there at ten. Where were you?
  rafe (sweat): Ten's a direction! One heads for it!
  you: It's been three weeks. Couldn't you try eating at the same time?
  valentin (stand, sad): We did, on Monday. Your people sang a song with our names in it.
  exit all

  scene dressing-room day
  music tiptoe
  > You'd expected trouble from the guests, and had a speech ready.
    You're on your way to give it when you hear laughter on your own side.
  enter corin far-left (cross, smile), kit middle (hip, laugh), ines far-right (laugh)
  kit: Do the one who asked where the lift was!
  ines (wink): "But who does one ring for?" And she'd been crying, so it was all down the nose, like this...
  corin: One mustn't blame them. They've never been rained on. One can't expect real feeling from people with a pension scheme.
  kit (proud): They're not Fairweather, that's all. You can't just walk in and be it.
  corin + ines (surprised)
  you: How did you get in, Kit?
  kit (stand, shy, sweat): ...That was different. That was a skylight.

  scene stage evening
  music waltz
  > Elspeth is casting the spring play. She has been looking forward to it all week, and has had her hair done.
  enter elspeth left (read, proud), valentin right (stand, smile)
  elspeth: The Duke, Mr. Fry. The Duke's friend, Mr. Bellamy. The Duke's friend's dog, the Judge. And Mr. Osric...
  valentin (bright): Anything at all. A small prince.
  elspeth (smile): The Door.
  valentin (surprised, question): Is that a nickname?
  elspeth: You stand up left. When somebody wishes to come in, you turn sideways. In the third act you are slammed.
  > You wait for the explosion. Valentin looks at his thirty, along the back wall with their coats on. He goes up left.
  music off
  valentin (neutral): Like this?
  elspeth (cross, proud): Less. You are upstaging the wall. Again.
  tween valentin PunchRotation z=10 time=0.6
  sound door
  elspeth (laugh): Again. For twelve years you stood on my train, Valentin. Again. With a creak.
  valentin (sad, small): Eeee.
  sound door
  > Our side roars. He does it fourteen times, and he does it properly; he has even worked out where his hinges are.
  elspeth (smile)
  valentin (sad): Will that be all? Then I'll go and be ajar somewhere. Good night.
  exit valentin
  music sad
  elspeth (stand, neutral): I enjoyed that.
  elspeth (sad): I enjoyed it very much. I used to know a woman who enjoyed that sort of thing.
    I walked through the snow to get away from her.
  enter bram right (hold, holding hammer, neutral)
  > Somebody has been under the prompt desk all along, seeing to a leg.
  sound paper
  show poster
  bram: I found this. It was keeping a draft out.
  > It's a year old, with a bakery thumbprint on it. TRYOUTS TODAY AT TWO.
  remove poster
  bram (stand): It says who's wanted.
  elspeth (sad): "Anybody."
  bram (nod): I checked the back. It doesn't say "until we've got enough."
  bram (sad): People forget I'm in the room. The lady with the wig eats her lunch on the fire escape.
    She thinks the kitchen's for the family.
  choice
    - I should have seen it. I let him draw the line.
      bram (neutral): It was a good straight line. It's only in the wrong place. It should go round the outside.
    - What would you do, Bram?
      bram (neutral): When a chair's too small, I don't tell the person. I get more wood.
  elspeth (determined): I shall have to apologize. I've seen it done. Where does one look?
  you: At him, I think. I'll fetch him.
  scene dressing-room night
  > But on his side of the dressing room the mirror has been wiped, and the peg is empty.
  continued

episode main_005_003
  scene steps night spring
  music sad
  title
  sound paper
  show letter
  Valentin's Note (reading): Dear Director, they'll like my people better without me in front of them.
    I'm taking the night ferry. Keep the swan. V.
  remove letter
  > The ferry goes at one. He isn't at the pier, or the station, or any place with a mirror.
    At midnight you climb back up, and meet Juniper.
  enter juniper (stand, sad)
  juniper: He's not in the trunk. I sang that song too, Director. I did the descant.
  juniper (surprised, question): Did you leave the light on in my window?

  scene box-office night
  music off
  prop suitcase 70,-75 behind
  enter valentin right (read, neutral)
  tween valentin MoveTo y=-65 time=0.1
  > It's the one place in the house the chalk line misses.
    He's on the floor under the counter with his suitcase, and he has found the shoeboxes.
  > He's reading aloud. You wouldn't have known the voice. It's small and rather flat, and comes from somewhere inland.
  valentin (tender): "November the ninth. Tonight a man came who used to be somebody. Nobody knew him, so he could just watch.
    He had a toffee."
  valentin (sad): "He thought that he'd mind, and he didn't."
  still tickets
  juniper (loud): Those are MINE!
  still off
  enter juniper left (stand, angry)
  music rush
  juniper (anger): You can't just go in people's boxes! Nobody's read those, only the Director, and the Director said sorry!
  juniper (cry): They're not for reading, they're what I did instead!
    They're two whole years of nobody coming, and they're spelled wrong, and you've got them out of order!
  valentin (stand, pain): It's unpardonable. I wanted something to sit on.
    I only looked at one, and then I wanted to know about the next evening.
  music quiet
  valentin (sad): I've had nine hundred people in front of me since I was nineteen, Miss Hale.
    I never once wondered who they were. I thought of them as a sort of weather.
  valentin (shy): You had nobody at all, and you knew what he had in his pocket.
  juniper (angry, silence)
  valentin (neutral): Well. I have a boat. I'll put them back by date.
  juniper (sad): What was that voice?
  valentin (shy, sweat): Oh, that's nothing. That's only mine. It's from a place called Nether Sludd, where my father kept hens.
    I had it taken out.
  you: I've never heard you so good.
  valentin (sad): Please don't. It cost four years and a great deal of money.
  juniper (determined): I'm still furious.
  valentin (nod): Naturally.
  juniper (shy): ...Do November the tenth.
  sound paper
  valentin (read, tender): "Tonight it was only the cleaner, and we did it all for her.
    She said that she'd often wondered what made the mess."
  juniper (smile, tears): I'd forgotten her. She had a bad hip. Do the eleventh.
  monologue valentin right line 3
    "Tonight a boy came by himself, and laughed in the wrong place, and then it was the right place."
    "Tonight two people shared an armrest. We're all very hopeful."
    "Tonight a lady kept her coat on the next seat all the way through."
    "We played to the coat as well."
  sound horn softly
  > Down in the harbor the night ferry is leaving. He lifts his head, and listens to it go, and picks up December.
  sound thud
  remove suitcase
  move juniper far-left meanwhile
  move valentin far-right
  enter corin middle (cross, cry)
  > Somebody who has been sitting on the stairs for an hour has tried to leave quietly, on a foot that's gone to sleep.
  corin (angry): I came to say that I'd been a swine about the pensions. I had it down to two sentences.
    And then I have to listen to this.
  juniper (sad): I know they're not proper writing.
  corin (sad): "We played to the coat as well." Seven words. I've been trying to say that for three plays.
    How many of these are there?
  juniper (shy): Seven hundred and four.
  corin (stand, determined): A minute each. No plot, no duke.
    It needs an enormous cast, of the sort that no sane house could ever have lying about.
  valentin (stand, smile)
  corin (angry, gloom): It's a play, you horrible creature. It's the best that we've ever had, and I hate not having written it.
  juniper (cheeks, surprised): But they're only what I wished would happen!
  corin (tender): What did you think that the rest of us were doing?
  choice
    - They're yours, Juniper. You can say no.
      juniper (stand, neutral): I know. That's what makes it so hard to.
    - It would take about forty-eight actors.
      juniper (stand, neutral): Eighteen and thirty. Oh. Oh, that's sneaky, and it isn't even anybody's fault.
  music waltz
  juniper (determined): All right. But everybody's in it, and Mrs. Abel has her lunch indoors. And he does the toffee man.
    In the hen voice.
  valentin (stand, joy): Madam, I have missed my boat. I'm entirely at your disposal.
  continued

episode main_005_004
  scene stage evening spring
  music busy
  title
  > The rules are simple. All the tickets go into Felix's hat.
    Somebody in the audience draws one, and whoever is nearest has a minute to make it true.
  enter elspeth left (cross, shy), valentin right (stand, neutral)
  elspeth: Valentin. Before we go on. I have behaved like a... It has been pointed out to me that...
  valentin (smile): You're looking at my ear.
  elspeth (stand, sad): I'm sorry. You were a very good door.
  valentin (tender): I did stand on your train. It was the only way that I could be sure of being in the same scene.
  pike (off): Beginners, please. Ours and theirs. And will somebody tell me where the author has got to?

  scene full-house night
  music quiet
  enter juniper (stand, sad)
  > She's in row J, seat 1, holding on to both armrests.
  juniper (sweat): Director, there's something the matter with me. My knees have gone, and I can hear my own hair.
    I've checked, and the others are all fine.
  you: It isn't for the others. It's stage fright.
  juniper (surprised): But I'm not even on! Is this what Theo has? Every night? And I've been telling him to enjoy it!
  juniper (sad): If they don't like a play, it's only a play. If they don't like these, there isn't any more of me behind.
  choice
    - Take the seat beside her.
      > Seat 2 has the bad spring. She lets go of one armrest, and takes hold of your sleeve instead.
    - Try counting the house.
      juniper (neutral): Two hundred and eleven. That didn't take long enough. Stay anyway.

  scene stage night
  music show
  sound curtain
  enter felix (hold, holding ticket-hat, bright)
  felix: Ladies and gentlemen, there is nothing up my sleeve! It's all in the hat! Madam, pick an evening, any evening!
  exit felix
  enter rafe left (hip, shy), nell right (surprised)
  > "Tonight two people shared an armrest." Rafe does it with a Meridian duchess for the armrest, and Nell Ashby says "Oh!"
    in a fourth way.
  exit all
  enter silas left (laugh), elspeth right (stand, laugh)
  > "Tonight a dog got in." It takes nine people, from both sides. Nobody has time to ask whose chair it is; they just carry it.
  exit all
  music quiet
  effect spotlight middle
  enter valentin (stand, tender)
  valentin: "Is this seat free? No, I don't think that we've met. I'm not anybody. I've just come to watch."
  sound paper
  scene stage night close dissolve
  > He unwraps the toffee. It takes the whole minute. It's the only sound in the house, and you never want it to stop.
  effect spotlight off
  exit valentin
  > Ninety evenings go by. Forty-eight pairs of feet run on and off, and with each of them a little chalk goes
    home on somebody's shoes.
  music waltz
  sound applause
  effect confetti once meanwhile
  enter pike (stand, neutral)
  pike: It has gone, young person. Right across. I could put it back in the morning.
  you: Will you?
  pike (smile): I find that I am out of chalk.
  sound rattle softly
  > You can hear the box in his pocket.

  scene house night
  music quiet
  enter juniper left (stand, cry), marchbanks right (cross, neutral)
  marchbanks: Miss Hale. You cannot spell "necessary," and you have no notion of structure.
  juniper (sad): No, Miss Marchbanks. I saw you didn't clap. It's all right, you never do.
  marchbanks (surprised): Never? Whatever do you... Oh, for heaven's sake. Is that what people think?
  show fur-glove
  > She tugs at one finger after another. They're lined with fur, and as thick as a mattress.
  remove fur-glove
  marchbanks (stand, determined): I have poor circulation. Attend.
  sound clap wait
  sound applause softly
  marchbanks (tender): I have been doing that since the umbrellas, my dear. I thought that you all seemed rather ungrateful.
  juniper (cheeks, joy, shine)
  marchbanks (cross, smile): I was the lady with the coat, you know. You made her up, and I was. Good night.
  exit marchbanks
  enter felix right (hold, holding topper, question)
  felix: A curious thing! Seven hundred and four went in, and I've counted them out, and there's one left over.
    And for once I didn't do it.
  juniper (stand, surprised): That's not one of mine. It's the old blue sort.
    It must have been stuck in the bottom of the box when I got it.
  music off
  show old-ticket
  > Row A, a Thursday in November, ten years ago. You turn it over. It isn't pencil. It's green ink.
  The Ticket (reading): It wasn't Ambrose.
  remove old-ticket
  sound scrape softly
  juniper (neutral)
  > Outside, a ladder scrapes. Mr. Pike is going up to fill the lantern.
  end
