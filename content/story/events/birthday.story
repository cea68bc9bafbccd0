# The Fairweather's Birthday: what all share, then a part for each team. What happens stands in world/events/birthday.txt.

episode event_801_001
  scene theatre morning spring
  music quiet
  effect petals already
  enter wick (pose watch)
  tween wick MoveTo y=-105 time=0.1
  title
  > You come up the steps earlier than usual, and stop behind the last frog. Somebody is kneeling on the doormat.
  sound flare softly
  wick (tip, tender)
  show candle 310,70
  > Wick drips a little wax on the doorstep, stands the candle in it, tips the top hat, and addresses the front door.
  remove candle
  wick (stand, note): Fwee-fwee fwee fwee, fwee fwee... Fwee-fwee fwee fwee, fwee fwee...
  > At the third line, where the name goes, a voice like a gravel path joins in underneath.
  move wick left
  enter pike right (stand, tender)
  pike (small): ...dear Fairweather...
  pike (cross, surprised, surprise): I was clearing my throat. You are not called until ten, young person.
  you: Is it the theater's birthday?
  pike (neutral): So Wick says. It's on no paper. One morning a year there's a candle on the step, and then it is.
  you: But it says "since 1903" over the door.
  pike: That is the age of the sign.
  choice
    - How old is it, then, Wick?
      wick (stand, wink): Fwt.
      > Wick says that one doesn't ask a lady.
    - Why did nobody tell me?
      pike (shy): It has not been the kind of thing that one tells.
        It would be like announcing that one says good night to the boiler.
  pike (stand, tender): In Miss Augusta's day there was a supper on the stage. Sixty sat down.
    The fireman used to do his imitation of a duck.
  music sad
  memory on
  wick (stand, sad)
  pike (sad): Then we shut. And the next year I came to do the marks, and there was the candle.
    I said, "There's nobody here, Wick." And Wick said that the house was.
  pike: So we had it anyway. One bun, cut in three. We'd leave the house's piece on the sill, and I believe that a gull had it.
  pike (sad): Nine times. The year of the gale I had to hold my cap round the flame. It's a long song, with two.
  memory off
  you: And last year? We were all here.
  pike (shy): You had a premiere. We did it at five, so as not to be in the way. One gets used to a small party.
  wick (stand, sad): Fwee-oo.
  pike (angry): I am not "afraid that they'd think it silly." I never said so.
    You have put words in my mouth, and you haven't even any of your own.
  > He has a paper bag behind his back. It's the size of one bun.
  music off
  sound door
  > It's seven o'clock. The shutter of the ticket window goes up, and it's clear that there has been an ear
    against it for some time.
  move wick far-left meanwhile
  move pike far-right
  enter juniper middle (stand, cry)
  juniper: One bun.
  pike (sweat): Now, Miss Hale.
  juniper (angry, tears): In three! And I was right here, for two of those, behind a bit of wood, with sandwiches!
  music rush
  juniper (cheer, determined, bounce, loud): EVERYBODY UP! IT'S THE HOUSE'S BIRTHDAY!
  sound running
  wick (smile)
  > All down Lantern Street, windows bang open. Something that sounds like Rafe falls out of a hammock.
  juniper (stand)
  pike (cross, pain): There. Now there will be fuss. It can't be done by this evening, you know. You would need forty eggs.
  you: Have you made a list?
  pike (shy): ...It's nine years old. The prices will be wrong.
  pike (read)
  > He takes it out of his cap. At the bottom it says, "Duck, if anybody can."
  wick (greet, joy, hop): Fweet!
  continued

episode event_801_002
  scene kitchen morning spring
  music busy
  title
  > By nine the cake is in the oven, and Hugo has asked a simple question: how many candles?
    The four leaders have been at it for an hour.
  enter juniper far-left (determined), rafe half-left (hip, proud), corin half-right (keep, holding cup, neutral)
  enter elspeth far-right (cross, proud)
  rafe: Five hundred! Look at her timbers! She was here before the hill!
  corin: It's a provincial music hall with damp. Ninety, and it has let itself go.
  elspeth: One takes the true figure, and subtracts a third. It's common courtesy. I shall expect the same.
  juniper (angry): But we don't know the true figure, and if we put too few, it'll think we weren't counting,
    and if we put too many, it'll be hurt!
  corin (pain): It's a building. It can't be hurt.
  sound scrape softly
  juniper (neutral)
  > A flake of ceiling comes down, and settles in his coffee.
  corin (shy, sweat): A distinguished building.
  you: There must be a deed. I'll ask Miss Sloane.
  sloane (off): The oldest that I have says "the old theater." So does the one that it replaced.
  rafe (hip, bright): Then we'll put on all the candles that there are, and let her pick!
  hugo (off): It's only a sponge, Rafe. It has to be able to breathe.
  elspeth (neutral): And there's a worse difficulty. One can't arrive without a present. What does one give a house?
  music tiptoe
  juniper (stand, bright, idea): A chair!
  rafe + corin + elspeth (neutral): It's got two hundred and eleven.
  rafe (hip, smile): A coat of paint!
  elspeth (angry): That's like giving a woman soap.
  juniper (sad): It's funny. I'm here all day, and I know where it creaks and where it drips. And I don't know what it likes.
  music quiet
  juniper (shy): It's like when you have to buy something for your mother.
    And you find out that you've only ever thought of her as where you live.
  rafe (stand, sad): I've only ever shouted in it.
  elspeth (stand, sad): I've been in it since the snow, and I don't believe that I have asked it one question about itself.
  choice
    - Then go and get to know it.
      you: It must have its age on it somewhere. And whoever finds that will know what to give it.
    - What would Mina do?
      corin (neutral): Crawl about in it with a glass until it confessed. ...Which is, I'm sorry to say, the answer.
  you: Four teams, four parts of the house. Bring back a year, with proof, and a present. The cake is at eight.
  music sunny
  juniper (bright, hop): We'll take the foyer! That's where it says hello, so it's bound to have let something slip!
  rafe (hip, laugh): The roof! Highest and first!
  corin (gloom): The cellar. It's dark, and nobody will expect me to be pleased.
  elspeth (cross, proud): I need hardly say which part I shall take. And it isn't a competition.
  juniper + rafe + corin (smile): Of course not.
  sound running
  exit all
  > All four are stuck in the kitchen door for a moment. Then there's the sound of a house being run through in every direction.
  enter wick (stand, smile)
  you: You could save them a lot of trouble, you know.
  wick (wink, note): Fwee-fwee.
  > Wick says yes. But nobody has looked under its stairs for years, and it does so like being tickled.
  continued

episode event_801_003
  scene stage night spring
  music town
  title
  prop long-table 0,-190
  prop bare-cake 0,-50
  > Eight o'clock. There's a long table on the stage, laid for sixty.
    Everybody has brushed off the cobwebs, and looks like somebody with an ace.
  enter juniper far-left (card 2, stand, proud), rafe far-right (card 2, hip, proud)
  juniper: Eighteen ninety-one! Eleven coats of paint, and the lilac agrees!
  rafe: Eighteen twelve! It's carved on her! She's been round the world!
  exit all
  enter corin far-left (cross, proud), elspeth far-right (card 2, cross, proud)
  corin: Eighteen seventy-four. I have it in print, from a hostile witness.
  elspeth: Seventeen sixty. By the depth of the bows. The Judge has shown his working.
  you: And every one of them is proved?
  silas (off): Beyond reasonable doubt. It's most awkward. The roof is older than the walls, and the floor was here before either.
  corin (pain): So there was a stage in a field, and somebody put a boat on it, and then thought of a door.
    It isn't a building at all. It's a habit.
  hugo (off): That's lovely, but the icing's setting. How many?
  exit all
  music off
  sound steps
  enter wick left (hold, holding candle, neutral)
  tween wick MoveTo y=70 time=0.8
  > Wick comes down the length of the table, past four heaps of candles, with the stump from this morning's doorstep.
    Wick climbs on a chair.
  wick (stand)
  prop cake 0,-50 meanwhile
  remove bare-cake
  sound flare softly
  music quiet
  you: One?
  wick (stand, tender): Fwee. Fwee-oo, fwee-fwee. Fwoo.
  monologue wick center line 2
    Wood gets old. A house doesn't.
    When it's shut, it isn't any age. It's only waiting.
    It counts from the last time that somebody opened the door.
    It has been one a great many times.
    It says that this is the best one that it has been.
  enter pike right (stand, surprised)
  pike: Then all those years, with the bun. It wasn't even having a birthday?
  wick (smile): Fweet.
  > Wick says no. Those were for Mr. Pike. The house thought that he needed somewhere to go.
  pike (cry, silence)
  pike (cross): That is the most underhand thing that I ever heard of a building.
  exit all
  music waltz
  enter juniper far-left (stand, tender), rafe half-left (stand, smile), corin half-right (cross, tender)
  enter elspeth far-right (stand, tender)
  juniper: One year old. And we've given it somewhere to be measured.
  rafe: And a bath!
  corin: And its first good notice.
  elspeth: And we've listened to it babble. We seem to have got it exactly right, by accident.
  juniper (bright): Director, you opened the door. You have to say something!
  choice
    - Thank you for having us.
      > It's what one says to somebody's parents. It seems to be the right thing; somewhere a pipe gives a gulp.
    - Many happy returns. We'll all keep returning.
      > Desmond, who has been told to give up that joke, looks at you with deep fellow feeling.
  juniper + elspeth (joy, note)
  juniper + rafe + corin + elspeth (joy): Happy birthday, dear Fairweather!
  > It's a short song, with sixty. In the hush afterwards there's a single, very lifelike quack.
    Miss Sloane is studying her napkin.
  exit all

  scene curtain night
  prop long-table 0,-190
  prop cake 0,-50
  music off
  enter pike left (cross, neutral), bram right (neutral)
  pike: Somebody must blow it out, and then I suppose that you'll want the curtain up, for the dancing. I'll need four men.
    It sticks.
  bram: I've looked at it lots of times. There's nothing wrong with it. It just doesn't.
  sound wind softly
  prop blown-out-cake 0,-50 meanwhile
  remove cake
  > A draft comes along the floor, from nowhere in particular. The candle leans over, and goes out.
  sound curtain
  pike + bram (surprised, surprise)
  scene house night dissolve
  effect sparkles
  music waltz
  > With nobody near the rope, as smoothly as a breath, the curtain goes all the way up.
    There are the two hundred and eleven chairs, looking at you.
  bram (awe): It made a wish.
  pike (stand, tender): No, boy. I know that move. It's taking a call.
  sound applause
  > So you all stand up, on the stage, and clap the house. Next morning the curtain sticks as usual.
  end

episode event_802_001
  scene box-office morning spring
  music sunny
  title
  enter bram left (hold, holding magnifier, neutral), juniper right (bright)
  > Bram has cut a notch the size of a grain of rice in the sill of the ticket window, after apologizing.
  bram: Red. That's us. Then green. Cream. Green again. Gold, they had a good year. Gray, that's a war.
  juniper (awe): It's like a tiny sandwich! How many?
  bram (stand): Eleven. People paint about every twelve years. It's when they can't stand it anymore.
  move bram far-left meanwhile
  move juniper far-right
  enter maribel middle (read, neutral)
  maribel: I've counted the lilac. The gale took off a limb, so I didn't have to ask. It was planted in 1891.
  bram (nod): That fits.
  maribel (stand): It was planted too near the wall, by somebody who knew nothing about lilacs, and was happy.
    You can tell from the depth.
  you: Then we have our year, and it's only ten o'clock. What about the present?
  juniper (sad): That's the thing. It's just a number. I thought I'd feel as if I'd met somebody.
  maribel: Felix is looking for secret panels.
  sound crash
  felix (off): There is no secret panel here! There is, however, now a hole!
  > He has leaned on the shelf inside the ticket booth, the one that holds the shoeboxes.
    It has come away, and taken a strip of old wallpaper with it.
  music off
  effect dust
  exit bram maribel
  move juniper middle
  prop marked-frame -195,0 behind
  juniper (surprised): There's writing. On the door frame, underneath. It's all little lines.
  music quiet
  monologue juniper
    E. Budd, tickets, 1891.
    Minnie Budd, 1904. Minnie, 1905. Minnie in heels.
    Mr. Oake, 1917, while Minnie is at the shell works.
    Mr. Oake, 1938. He has gone down half an inch.
    Joan. Joan's Peter. Somebody called Tuppence.
    ---
    Dora Millet, Saturdays only.
    A. Pike, filling in, under protest.
  effect dust off
  juniper (cheeks, awe): They're all the people who had my window. They all stood just here, with a book on their head.
  enter maribel far-left (neutral), theo far-right (tender)
  theo: Twenty-three of them. I think I still get mail for Mr. Oake.
  juniper (stand, shy): I always thought it was only me, you know. Those two years.
    I thought I was the only person who'd ever sat in there, and looked at that bit of street.
  juniper (tender): And they were right behind my head the whole time. Under the roses.
  choice
    - Who is nearest to your height?
      juniper (laugh): Minnie! Without the heels! Oh, I knew I liked her.
    - You were twenty-fourth in a queue.
      juniper (laugh): I was! Oh, I always wanted there to be a queue, and I was in it!
  maribel: The paper goes on down. There's usually something at the bottom of things.
  juniper (neutral, question): But nobody's that short. You couldn't reach the counter.
  sound paper
  > Maribel peels it back, as one does with a bulb. Down by the skirting board, at about the height of a dog,
    there's one more line. It's in green crayon.
  juniper (surprised, surprise): Oh!
  continued

episode event_802_002
  scene box-office day spring
  music quiet
  prop marked-frame -20,0 behind
  title
  enter juniper left (stand, tender), maribel right (neutral)
  > AUGUSTA, 6. The S is the wrong way round. Beside it a grown-up has written, "Sold one ticket, to the cat."
  juniper: She was so small. I only knew her when she was already a monument.
  maribel: Everything large has been a seedling. It's the most embarrassing fact in botany.
  > Now that you know the green, you can follow it up the frame. Seven. Nine. Twelve, on tiptoe, crossed out. Sixteen.
  you: There's one more, near the top. That's ink.
  juniper (neutral, reading): "Augusta, 69. Shut today." And then she's drawn a line right across. A thick one, with a ruler.
  music sad
  juniper (sad): Like at the end of a sum.
  maribel (sad): There's no room above it, anyway. That's the lintel. The frame is full.
  you: Don't you want to put yours in, Juniper? There's a gap next to Minnie.
  juniper (shy): I did think of it. But I'd be under the line, wouldn't I? I'd be part of what's been added up. And I came after.
  juniper (sad): And I can't cross it out. It's hers, and it's true, she did shut.
    You can't give somebody a present by rubbing out their worst day.
  exit maribel
  move juniper far-left meanwhile
  enter felix right (wide, bright)
  tween felix MoveTo x=208 time=0.1
  felix: I have it! We gild the whole thing, and put it behind glass, with a small rope!
  juniper (sad): Then it'd be finished for good.
  felix (stand, sad): Yes. I heard it as I said it.
  sound scrape
  > There has been a sound of planing for some time. You had taken it for the house.
  exit felix
  move juniper left meanwhile
  enter bram right (hold, holding hammer, neutral)
  bram: Mind your heads.
  sound knock
  music off
  prop plank 74,0 behind
  > It's a plain length of pale wood, as tall as the door. He sets it beside the old frame, edge to edge, and puts
    in four nails. There's nothing on it at all.
  juniper (question): What's it going to be?
  bram (stand): That's it.
  you: It's blank.
  bram (nod): It's room.
  music waltz
  bram (shy): The line's only on the old bit. It stops at the edge. I checked, she didn't go over.
  bram (tender): It's oak. If they write small, it'll do for two hundred years. I've left a gap for another one.
  juniper (cry): It's for people who aren't even born. They'll pull down a shelf, and think they were the
    only one, and there we'll be.
  exit bram
  enter theo right (keep, holding book, smile)
  theo: I've brought a book. It's the postal regulations, they're very flat. Heels to the wall, please.
  juniper (surprised): No, wait. Not me. Not yet. It ought to be all empty when we give it, or it's like a box of
    chocolates with one gone.
  choice
    - Tomorrow at seven, then.
      juniper (smile, nod): Tomorrow at seven. I might be taller by then, it's been that sort of day.
    - I think the house would like that one gone.
      juniper (shy): Do you? Then only a very faint one. And I'll do it properly tomorrow.
  theo (tender): What will you put?
  juniper (tender): "Juniper, 21. Open today."
  exit theo
  enter maribel right (neutral)
  prop lilac 74,225
  > Maribel ties a sprig of the lilac to the top nail, and adds a label, since nobody can stop her. It says: "For growing.
    Keep in a light place."
  juniper (wide, bright, hop): Now, nobody tell the others! Eighteen ninety-one, and a plank! We're going to win by miles!
  end

episode event_803_001
  scene rooftop day spring
  music town
  title
  prop roof-hatch 385,-10 behind
  > The way to the attic is out along the leads, and up a short ladder to a hatch.
    Three of the summer team go up it like squirrels.
  enter solveig (knit, smile)
  solveig: I'll stay and hold it, dear. It's a very important job. People underestimate it.
  you: It's bolted to the wall.
  solveig (shy): That's what makes it so restful. Up you go. Call down if there's anything nice.

  scene attic day
  effect dust already
  music quiet
  > Nobody has been up here since the roof was mended, and the menders only saw the outside.
    Great brown ribs curve up on both sides, and meet overhead.
  enter kit far-left (neutral), rafe middle (stand, surprised), marina far-right (cross, neutral)
  rafe (silence)
  kit: Why's he gone quiet? Is it gas?
  rafe (awe, whispering): It's a ship.
  marina: Here we go.
  rafe (cheer): No, it is! She's upside down! That's the keel, up there, and those are her frames!
    We're standing in the air under a ship!
  marina (neutral): Last week the bus shelter was a ship.
  kit (hip, wink): And Hugo.
  rafe (stand, sad): I know. I know I've said it before. But look at the pegs, that's not how you do a house!
    Look, that's a barnacle!
  marina: It's a wasps' nest. Come on, we've a date to find. There'll be a builder's mark somewhere.
  music sad
  kit (smile)
  rafe (sad): ...Aye. I expect it's a wasps' nest.
  rafe (pose touch)
  tween rafe MoveTo x=-75 time=0.4
  > He doesn't argue. That's what makes you look at him. He has laid his hand flat on one of the ribs, as one does with a horse.
  rafe (small): It serves me right, Director. I've used up all my ships.
    And now there's a real one, and I've nothing left to say it with.
  choice
    - I believe you.
      rafe (shy): That's kind. But you believed the goat.
    - Say it small. It worked for the storm.
      rafe (tender): ...I think this was a boat. I think she's been holding her breath up here for a long time.
  marina (surprised)
  rafe (stand)
  marina (determined): Kit. Go up to the far end, where it comes to a point. If it's a roof, there'll be nothing there.
  sound whoosh
  exit kit
  sound scrape
  kit (off): There's just a beam, with some curly... hang on. It's letters. They're upside down. Hold on, I'll hang by my knees.
  kit (off): F, A, I, R. Then a gap. W, E, A... Oh, no way.
  music waltz
  effect dust off meanwhile
  enter kit far-left (stand, awe)
  kit: The Fair Weather. Of Tarrow. It's not called after the Director's lot at all. They're called after it!
  you (thinking): I'm descended from a boat.
  marina (stand, neutral): And here are her draft marks. And a shipwright's stamp: launched 1812.
    She'll have been broken up on the beach, and somebody needed a roof.
  marina (shy): Rafe. It's a barnacle. I was wrong, and I was wrong in a tone of voice. I'm sorry.
  rafe (cry): It's true? I said a thing, and then it was true?
  marina (smile): All of it. You even left some out.
  rafe (joy, bounce): What do I do now? I've never been here before! Do I say it again?
  solveig (off): Is it something nice, dears?
  rafe (cheer, laugh, loud): SOLVEIG! IT'S A SHIP! COME UP AND SEE!
  music off
  wait 1
  solveig (off): How lovely. You must describe it to me some time.
  continued

episode event_803_002
  scene seaside day spring
  music town
  title
  enter rafe left (hip, determined), marina right (cross, neutral)
  rafe: A hundred and fifty years on her back, with the rain on the wrong side. And she can hear it from up there, you know.
    Every tide.
  marina: We can't take the roof to the sea. I want that understood before you mention the ferry and a long rope.
  rafe (stand, tender): No. But a ship should feel water once a year. It needn't be much.
    It's only so that she knows it's still there.
  prop bucket 0,-90
  sound drip
  marina (smile): One bucket. From beyond the jetty, where it's proper sea. Don't run.
  remove bucket

  scene steps day
  music busy
  prop bucket -195,-85 behind
  enter kit far-left (pain), rafe middle (pain), marina far-right (cross, determined)
  > Sixty-two steps. Rafe slops a quarter of it on the tenth, telling a passer-by what it's for. Kit loses some more to a dog.
  kit (sweat): There's a shrimp in here. Does the shrimp know about this?
  marina: He has a return ticket. Change hands. Forty more stairs inside, and then the ladder.

  scene rooftop evening
  music quiet
  prop roof-hatch 385,-10 behind
  prop low-bucket 268,-90
  enter rafe far-left (stand, sad), kit half-left (sad), solveig half-right (knit, smile)
  > By the foot of the ladder there's about a pint left, and nobody can close their fingers.
    The keel is at the very top, nine rungs and a long reach.
  rafe: I can't feel my arms. I'd drop it. Marina's gone back with the shrimp.
  kit: I'm too short. I tried, I can only do her ankles. It needs somebody really tall, with really steady...
  kit (surprised, sweat): ...It needs the Director. Or nobody. It's fine. We could flick it.
  solveig (neutral): That's sweet of you, Kit. You all know, don't you?
  rafe (shy): We just thought you were very fond of holding it.
  kit (neutral)
  solveig (sad): I've come off a cathedral. I've come off a moving train, on fire.
    They always took me up in a crane, you see. I never minded being high.
  solveig (sad): It's the rungs. I do nine of them in the play, but those have wool on.
  solveig (neutral): Having to decide again every time, with nobody calling "Action." I'm only brave all at once.
  choice
    - You needn't. It's only a bucket.
      solveig (tender): I know, dear. That's why I think that I might. I'd like it to be for something small.
    - Would it help if I called "Action"?
      solveig (tender): Nine times? Do you know, it might. Quietly, please.
  solveig (determined): And I should like to see her. She's been upside down and out of her element all these
    years, keeping the wet off other people. I feel that we'd get on.
  solveig (stand)
  kit (knit)
  > She hands Kit her knitting. She hooks the bucket over her arm.
  exit solveig
  remove low-bucket
  move kit far-left meanwhile
  move rafe middle
  rafe (pose steady, determined)
  > Rafe takes hold of the ladder, which is bolted to the wall.
  rafe: I've got it. It's a very important job.
  music off
  monologue solveig typed center
    One. That would be the red one.
    Two. Blue.
    Three. Green.
    Four. I never did care for four.
    Five. I could jump from here, and it would be lovely. No.
    Six. Seven.
    Eight. There's a mistake in every row nine, so that you know it was a person.
    Nine.
  solveig (off): Oh, you beauty. Oh, look at your lines. Here you are, my dear. It's from home.
  sound drip
  music waltz
  > She pours it slowly along the keel. The old wood goes dark, and the whole attic smells suddenly of the open sea.
  sound scrape softly
  tween scene ShakeScale x=0.02 y=0.02 time=1
  kit (awe): Did the roof just stretch?
  rafe (cry): She's riding it. That's just how they sound, when they come off the mud.
  you: Can you get down, Solveig?
  solveig (off): Oh, down's no trouble. Stand clear.
  sound thud softly

  scene house evening
  music quiet
  enter pike left (cross, angry), solveig right (knit, joy)
  sound drip
  pike: That roof was mended. I have the bill. And now there is something dripping on row C, and it is salt.
  solveig (smile): I should leave it, Mr. Pike. It isn't a leak.
  sound drip
  > He looks up for some time. It comes slowly, one drop and then another, as it does when somebody has been given
    just what they wanted.
  pike (stand, tender): No. I see that it isn't. I'll put a handkerchief under it.
  end

episode event_804_001
  scene cellar day spring
  music tiptoe
  effect dust already
  title
  > The cellar has a boiler, half a pantomime horse, and a century of things that were put there for the moment.
  enter corin far-left (cross, gloom), mina middle (hold, holding lantern, determined), hugo far-right (neutral)
  corin: Four hours. We have established that the house is older than a bicycle pump. May I go and lie down in the horse?
  mina: The detective pressed on. People tidy away whatever they're proud of.
    If you want the truth, look at what they wrapped things in.
  hugo (surprised): Oh, look. Behind the pipe. Somebody's left a jar all by itself.
  exit corin mina
  show wrapped-jar
  hugo (tender): Wax top, string. That's been done by somebody who cared. Damson, I'd say, or it was when it went in.
  enter mina far-left (think, surprised, idea)
  mina: Never mind the jar. Hugo, stand perfectly still. It's wearing a newspaper.
  remove wrapped-jar
  sound paper
  show newspaper
  mina (read, neutral): The Courier, October 1874. "The New Theater in Lantern Street. From Our Critic." It's the first night.
    It's the very first review.
  remove newspaper
  enter corin middle (cross, neutral)
  you: There's our year. What does it say?
  mina (sad): ...It might be better just to take the date.
  corin (stand, determined): Give it here. I know that face, it's the one that people make at me.
  mina (stand)
  corin (read)
  music quiet
  monologue corin
    "Of the play we say nothing, as we were unable to hear it for the wind."
    "The house is situated at the top of a precipice, for the convenience of nobody."
    "It is the draftiest room in the county. Our candle was blown out twice, and our hat once."
    "The curtain stuck."
    "We give it until the end of the winter, and we think that we are being generous."
    "J. Crabbe."
  hugo (sad): Oh, the poor thing. On its first day.
  corin (awe, shine): "For the convenience of nobody."
  corin (joy): Oh, but he's wonderful. Listen to the hat! He saves the hat till last! Where has this man been all my life?
  mina (stand, neutral): In the churchyard, mostly.
  corin (tender): He hates stairs. He hates weather. He went out in the evening expecting the worst, and wrote it down nicely.
    Director, I've never had anybody that I could talk to.
  choice
    - He was wrong, though.
      corin (neutral): Naturally. We always are. It's not a forecast, it's a way of touching wood.
    - You have us.
      corin (neutral): You're all so hopeful. It's like living with spaniels. I mean that fondly, and it's exhausting.
  corin (sad): One says that it won't last the winter because one has gone and liked it, and can see all the ways
    that it might die. I said it about you. I gave you until June.
  mina (hold, holding magnifier, question): There's a label on the jar. It's the same year.
  mina (reading): "Put up by Mrs. Budd, wardrobe, the morning after That Man. To be opened when he takes it back."
  music sad
  hugo (sad): And it's still shut.
  > Nobody speaks. The boiler ticks. You notice that of all the cellar, this is the one shelf where the damp has
    never been allowed to get in.
  mina (stand, sad): It's kept it. A hundred and fifty years of good notices have gone to mold down here, and it
    has kept that one as dry as a biscuit.
  corin (sad): Well, of course it has. I can recite mine.
  corin (sad): One goes on, and has successes, and people are very nice. And all the time one's thinking: yes, but Crabbe.
  you: Then I think we know what it wants for its birthday.
  hugo (question): But he's dead. He can't take it back.
  music town
  corin (cross, determined): No. But a newspaper is immortal, that's what is the matter with it.
    What time does the evening edition close?
  continued

episode event_804_002
  scene bookshop day spring
  music tiptoe
  title
  enter corin left (cross, determined), marchbanks right (cross, neutral)
  marchbanks: The Courier doesn't retract opinions, Mr. Ashdown. If we began, there'd be no room for the tides.
  corin: I wouldn't touch his opinions, I revere them. It is drafty. The curtain does stick.
    But "until the end of the winter" is a statement of fact.
  marchbanks (neutral): He doesn't say which winter.
  corin (surprised): ...Oh, that's good. Are you related?
  marchbanks (proud): I have his desk.
  you: Miss Marchbanks, it has kept the cutting for a hundred and fifty years. There's a jar of jam waiting on it.
  corin (neutral)
  marchbanks (stand, sad): They do keep them, don't they? One dashes it off, and goes home to supper.
  move corin far-left meanwhile
  move marchbanks far-right
  enter mina middle (think, neutral)
  mina: The detective had been through the ticket books. After that night, seat F 1 was taken every Thursday for
    thirty-one years. By a Mr. J. Crabbe.
  mina (tender): He brought a rug. He never wrote about it again.
    I think that he was waiting for it to close, so that he could say how good it had been.
  music quiet
  marchbanks (shy): Yes. That's how it's generally done. ...F 1 is my seat. I've often wondered who wore it to that shape.
  marchbanks (read, determined): Page two, at the bottom, under the marrows. Four lines.
    Somebody lend me a pencil, mine are all too sharp for this.

  scene cellar evening
  music town
  enter ines far-left (violin, smile), hugo middle (hold, holding ladle, shy), desmond far-right (read, neutral)
  > The ink is still wet. There has been some discussion of where a house keeps its ears, and you've settled on the boiler.
  ines: I've set it in D, that's what the place hums in. It's a slow waltz with an apology in the bass. Go on the third bar.
  desmond (question): Which voice shall I do? I have a bishop.
  choice
    - Do Mr. Crabbe, with his rug.
      desmond (nod): I think I've had him on the bus. He says that it's late, and then he says good night to it.
    - Your own. The one for bedtime.
      desmond (shy): That's hardly a voice at all. It's only what's left. All right.
  music waltz
  desmond (tender): Are you comfortable? Then I'll begin.
  desmond (reading): "Correction. In our issue of October 9, 1874, we stated that the theater in Lantern Street
    would not last the winter."
  desmond (reading): "It has been brought to our attention that it did."
  desmond (reading): "The words 'for the convenience of nobody' should have read 'for the comfort of a great many.'
    The error was made in the heat of the moment, by a man who was cold."
  desmond (smile, reading): "The Courier regrets the delay, and will be there on Thursday as usual."
  music off
  wait 1
  sound rattle softly
  > The boiler gives a long, shuddering knock. It runs up the pipes, floor by floor, to the top of the house.
    Then something's different, and it takes you a moment.
  ines (stand, surprised): My ankles. There's no draft. It's been blowing on my ankles since I came, and it has stopped.
  corin (off): A century and a half, it's been saying "I'll give you drafty." I do admire that.
  music quiet
  exit ines desmond
  move hugo right
  show jar
  hugo (stand, determined): Well, Mrs. Budd. He's taken it back. Stand away, everybody, it may have views.
  sound pop
  remove jar
  enter corin left (cross, neutral)
  hugo (hold, holding ladle, asleep)
  > It's nearly black. Hugo smells it, and waits, and puts the very tip of a spoon in his mouth. His eyes close.
  hugo (cry): She was so angry. She's boiled it and boiled it, and put in twice the sugar, to show him. That's what has kept it.
  hugo (joy): It's still good. It's better than it would have been if he'd been nice.
  you: Corin? Will you have some?
  corin (stand, tender): A little. And put some on a saucer, and leave it on F 1.
  hugo (smile)
  > He tastes it, and thinks for a while, looking for the right word.
  corin (smile): It won't last the evening.
  > For once, he's right.
  end

episode event_805_001
  scene stage day spring
  music quiet
  title
  > The winter team has been over the stage with a lamp, and found thirty hairpins.
    Ottilie has taken off her shoes, so as not to scratch anything.
  enter elspeth far-left (cross, neutral), ottilie middle (pose shy, neutral), silas far-right (smile)
  elspeth: No date, no plaque. The Meridian had a foundation stone with a duke on it.
    I begin to think that this place was simply left here.
  ottilie (question): Excuse me. Is it meant to go down, just here?
  you: It looks flat.
  ottilie (determined): It looks it. But I always know, it's from the ice. It starts here, and it's deepest here.
    It's about the size of a tea tray.
  sound coin
  prop penny 260,-112 behind
  tween penny MoveTo path=[260,-112,200][-190,-112,200][200,-118,200][0,-400,200] time=2.2 easeOutSine
  > Silas sets a penny on its edge. It wanders across the boards, goes round three times, and lies down between her feet.
  remove penny
  silas (awe): Dead center, one pace from the edge. Now, what does anybody do there? One doesn't act there, it's too far forward.
  elspeth (stand, surprised): One bows.
  ottilie (surprised): It's worn away? Just from that?
  silas (hold, holding watch, determined)
  tween silas MoveTo x=312 time=0.2
  silas: The left foot goes back, and scrapes. Oak, nine millimeters.
    Say a thousandth of a hair for each, and allow for tenors. Nobody speak.
  sound clock
  monologue silas typed
    Six nights a week, and two matinees.
    Three calls a night. Five for a comedy. One for verse.
    Take away two wars, a plague of measles, and nine dark years.
    Carry the pantomimes.
  elspeth (neutral)
  silas (stand, proud): Two hundred and nine thousand bows. This floor has been thanked upon since 1760, give or take a tragedy.
  ottilie (neutral)
  you: That's older than the walls.
  silas (tender): I dare say that they did it in the rain, until somebody took pity.
    Miss Varga, you're the only one of us who hasn't tried it.
  music sad
  elspeth (cross, sad): No, thank you.
  ottilie (question): But you must have stood in it. You take a call every night.
  elspeth (neutral): I take it a yard to the left. I told Mr. Pike that it was for the light.
  elspeth (sad): I felt it on the first night, through my shoe. And I thought: that's where the real ones stood.
    The ones who were here for two shillings, and mended their own tights.
  elspeth (sad): I had fifteen years on a floor that was replaced every summer. I've never worn away anything.
    It would be like trying on somebody's wedding ring.
  choice
    - Most of them were probably dreadful.
      elspeth (surprised): ...Do you think so?
      silas (laugh): Statistically, madam, it's a hole made by hams.
    - It wasn't made by acting. Only by thanking.
      elspeth (surprised): ...I can do that. I have recently had occasion to learn.
  ottilie (tender): It doesn't give marks, ma'am. I asked it with my foot.
  exit ottilie silas
  music off
  > She takes off her shoes. Without them she's quite a small woman. She walks the yard as if it were a plank.
  move elspeth middle 1.5
  effect spotlight middle
  elspeth (stand, neutral)
  gaze 1.5
  elspeth (awe): Oh. It has a place for the heel.
  music waltz
  elspeth (cry): It tips one forward. One doesn't have to do anything, it simply... All those people have got it ready.
  elspeth (bow, tender)
  sound scrape softly
  > The left foot goes back. It's to an empty house, at three in the afternoon, and it's the best that you've seen her make.
  silas (off): Two hundred and nine thousand and one.
  elspeth (stand, shy): It fits. I expect that it fits everybody.
  you: Yes. I think that's what it's for.
  effect spotlight off
  elspeth (cross, determined): Well, we have the year. And now I should like to give it something enormous. Where's Mr. Hartigan?
    He hasn't contributed a thing.
  noel (off, small): Shh. I'm getting an idea. I've got my ear on it.
  continued

episode event_805_002
  scene stage evening spring
  music town
  title
  enter elspeth far-left (cross, determined), silas half-left (smile), noel half-right (tender)
  enter ottilie far-right (pose shy, neutral)
  elspeth: I've decided. I shall give it the whole of the Marguerite, by myself, with the cuts put back.
  silas (bright): And I've drafted an address. It's in nine parts, and the ninth is barked.
  ottilie (shy): I've made up a dance about joists.
  noel (neutral): Those are all nice. Only, that's what it gets every day, isn't it? Us, going on.
  noel (sad): I had a caller once, who was a priest. He'd been listening to people for fifty years.
    I said, "And how are you?" and he couldn't think what I meant.
  noel (tender): It's sat through two hundred and nine thousand bows. It's never interrupted.
    I thought we might have it on as the guest.
  elspeth (question): And what do we do?
  noel (smile): Nothing. For five minutes. With the lights off.
  elspeth (surprised, sweat): Five minutes? Of somebody else?
  choice
    - You once told me that stillness is doing one thing.
      elspeth (pain): I do wish that people wouldn't listen when I'm being profound.
    - You could think of it as a very long pause.
      elspeth (pain): The longest that I've held is nine seconds, and a man in the circle was taken ill.
  exit all

  scene house night
  music off
  > You sit in a row, in the middle of the stalls, where none of you ever sits. The Judge stops both of his watches.
  enter noel (stand, tender)
  noel (whispering): Good evening. My guest tonight has been in the theater for some time. You'll all know the face.
    Go ahead, caller. You're on the air.
  sound switch
  exit noel
  tween scene ColorTo r=0.4 g=0.38 b=0.55 time=1
  window off
  wait 1
  menu off
  wait 1.5
  controls on
  > At first there's nothing. There's your own collar, and Elspeth not sighing.
  noel (off, whispering): It's all right. They're always shy for the first minute.
  sound scrape softly wait
  > A creak, high up on the left. Then, after consideration, one on the right.
  sound clock softly
  sound drip softly
  monologue
    The gallery lets go of the day's warmth, one board at a time.
    A rope turns over in the flies, and settles.
    Row J goes tick. Row K goes tick. It's going along the seats, like somebody counting children.
    ---
    A long breath comes in under the stage door, and goes up the stairs, and tries each dressing room.
    There's a gulp in the pipes. It seems to be a funny story; the radiators take it up.
    Then the one with the bad spring, which must be the sad part.
    ---
    And under all of it, so low that you have been hearing it since the day you came, one note.
    It isn't asking for anything.
    It's the sound that a person makes, going about the kitchen, when everybody is home.
  sound wind softly
  > It ends with a small click, from the direction of the front door.
    It's so plainly the end that nobody needs to look at a watch.
  noel (off): Thank you. That was lovely. Do call again.
  sound clap wait
  sound applause softly
  music quiet
  enter elspeth far-left (stand, cry), silas half-left (tender), noel half-right (smile), ottilie far-right (stand, awe)
  tween scene ColorTo r=1 g=1 b=1 time=1.5 meanwhile
  > It's Elspeth who began it, and she's on her feet.
  elspeth: The timing. That pause before the radiators. And it never once raised its voice.
  ottilie: I always thought that those were things wrong with it. I've been meaning to tell Bram about row J.
  silas (smile): I believe that it was nearer twenty minutes. I shall enter it as five. It's a first offense.
  elspeth (shy): It's been doing that underneath me every night, hasn't it? All my best silences. I thought that they were mine.
  noel (tender): It doesn't mind. It's a good listener. They like it when you think it was you.
  you: How did you know it would have anything to say?
  noel (asleep, sleep): I sleep here a lot. It talks to you, if it thinks you won't remember.
  sound scrape softly
  > Overhead, one board creaks, very briefly. It's not used to applause, and would like to know if it should go on again.
  elspeth (cross, tender): No, my dear. Always leave them wanting more.
  music off
  controls off
  fade out 2
  sound scrape softly wait
  end plain
