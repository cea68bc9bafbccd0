# Chapter 3. What happens in each episode stands in world/story.txt.

episode main_003_001
  scene box-office morning autumn
  music quiet
  title
  > October. It rained all night, and not a drop came in. You lay awake and missed it.
  enter juniper left (sad), pike right (cross, neutral)
  show cash-box
  juniper: I've counted the cash box three times, and it's a button each time.
  remove cash-box
  you: It's the first of the month. There'll be the envelope.
  pike (sad): It's the third, young person. I have had the mat up.
  juniper (cheeks, surprised): A hundred and eighteen months, and never a day late! Do you think we've offended it?
  you: Then we need a full house, and soon. How is the autumn play coming along?
  juniper + pike (silence)

  scene bookshop day
  music tiptoe
  sound doorbell
  enter corin right (cross, angry)
  corin: We're closed.
  you: The door was open.
  corin (neutral): It's an emotional state. You've come for the play. Here. Be careful, it's the only copy.
  sound paper
  show blot -200,70
  > It says "An Autumn Play." Below that there's a blot.
  remove blot
  choice
    - It's a very promising blot.
      corin (sad): It was better on Tuesday. I've been overworking it.
    - Where's the rest?
      corin (angry, anger): The rest is under the blot. That's what the blot is for.
  corin (stand, sad): The first one was written by your gutter and the second by your puddle. Now you've mended the roof.
    I'm on my own.
  call mina Behind the Shelf
  mina (off): The playwright was lying. He had written nine beginnings, and they were all in the coal scuttle.
  call mina
  enter mina left (keep, holding book, neutral)
  corin (cross, pain): That's Mina Crowe. She has read my entire crime section, standing up. I dust her on Fridays.
  mina (think, smile): The Director had come about a play. But the Director's knees were dusty.
    The Director had been looking under a doormat.
  you: How do you know about the envelope?
  corin (sad)
  mina (proud): It was her first case. It took from a quarter past four until twenty past.
    It's a very distinctive way of licking a flap.
  you: You know who sends it? Who?
  mina (stand, neutral): No.
  you: No, you don't know?
  mina (determined): No, I won't. Everybody has a secret. I collect them, I don't open them.
  corin (neutral): She knows who I write the sad lines for. It's like sharing a room with a safe.
  you: I'm not after the money. I'd only like to know whether we did something wrong.
  music sad
  mina (surprised): ...That wasn't the question that she had expected.
  mina (sad): You didn't. Listen. I take somebody a seed cake on Sundays. No reason.
    For a year it has gone into the cupboard, for visitors.
  mina (sad): Last Sunday it was eaten before I'd got my gloves off.
    And it was cold in there, and we both pretended that it wasn't.
  corin (stand, surprised)
  > She has dropped the past tense. Without it she looks about twelve.
  mina (sad): Somebody's in trouble, and would rather die than be found out.
    In the books you just get them all in the library and say it.
  mina: There's nothing about what to do if you like them.
  corin (neutral)
  you: You could come up to the theater. We're good at helping people while pretending to do something else.
  mina (think, question): Would she have to act?
  corin (stand, neutral): You narrate yourself in a beret. You'd have to act less.
  music town
  mina (smile, shine): And so, against her better judgment, she took the case. There was no play, no money and no heating.
    She had never been so happy.
  corin (surprised): "There was no play." Hm. That's a better opening than any of my nine.
  continued

episode main_003_002
  scene rehearsal evening autumn
  music town
  title
  > With no money for props, you've asked the town for anything it doesn't want. The first to come apologizes to the door.
  sound thud
  enter desmond left (smile), mina right (think, neutral)
  prop suitcase 0,-70
  desmond: Sorry. Desmond Fry, from the number seven. It's the lost property.
    After a year we're allowed to give it to a good home.
  desmond (shy): And there's this note from my daughter. I'm to hand it to the Director, and not read it.
  sound paper
  Polly's Note (reading): This is my Dad. He does all the voices anyway. Keep him until nine.
    He needs to meet people who are not getting off.
  choice
    - It says that you're staying until nine.
      desmond (tender): Does it? Well. She's generally right about the timetable.
    - It says that you do voices.
      desmond (proud): "I most certainly do not, young person, and I shall be writing to the depot." Sorry. That's the duchess.
  move desmond far-left meanwhile
  move mina far-right
  remove suitcase
  enter hugo half-left (hold, holding ladle, shy)
  hugo: Don't look round, I'm not here. I'm Hugo, I cook. Only I heard there were people up here being thin,
    and I had some leeks.
  mina (stand)
  enter ines half-right (violin, laugh)
  ines (note): And I'm with the soup! I've followed it from the fish market. In my country that makes us engaged.
  mina: Which country?
  ines (wink): Oh, it's closed now.
  music waltz
  hugo (stand)
  > There's nothing to rehearse, so you eat, and unpack the case. Nineteen umbrellas. A trumpet. One skate.
  ines (stand, bright): That's a bishop's! He skates to his lady friend on one leg, so that it's only half a sin.
  hugo (smile): This lunch box has never been opened. That's a man who was asked out to lunch, I think. At last.
    I hope he had the fish.
  desmond (raise, holding watch, neutral)
  tween hugo MoveTo x=-105 time=0.3 meanwhile
  tween desmond MoveTo x=-440 time=0.3
  desmond: Back seat, last February. It had stopped at half past four. Nobody rang up about it.
  hugo + ines (sad)
  desmond (stand, sad): They come for the umbrellas, you know. But I see them get on, and look out of the window, and get off.
    Forty minutes, twice a day.
  desmond (tender): I always think that's what they ought to be ringing up about. I'd keep it for them, if I could.
  sound paper
  corin (off): Say that again. Slower. Not you, I'm not listening to you, I'm doing my accounts.
  exit hugo ines
  enter corin middle (read, determined)
  corin (idea): An office. A counter, a bell, shelves to the ceiling. People hand in hours that they've found lying about.
    Nobody ever comes for one.
  mina (smile): Until a detective does.
  corin (angry): Until a det... I was getting to that. Nobody go home. You, bus, you're the night porter.
    Soup, violin, stay where you are.
  hugo (off): Oh, I couldn't be looked at. Could I be somebody behind a shelf?
  corin (hold, holding bowl, smile): You can be the shelf. Why is there a bowl in my hand? Why do I like it?
  exit corin desmond
  scene rehearsal night dissolve
  prop suitcase -380,-80 behind
  > They go on until the windows are black. You tip out the case to see whether anything's left, and something
    soft falls on the boards.
  music tiptoe
  move mina right
  show glove -120,70
  mina (surprised)
  > A gray glove, darned at two fingers with tiny, furious stitches. There's a slip of card inside.
  The Slip (reading): Lomax and Son, Loans. One ring, gold, a lady's. To be sold if not redeemed by December 1. Pledged by H. S.
  mina (pain)
  desmond (off): That's not a year old, that shouldn't be in there. That's from September. The last time she took the bus.
  you: September. When we were half a roof short.
  remove glove
  music sad
  mina (stand, sad): The detective had said nothing. She would like that to be noted.
  you: She charges us a penny. And then she goes home and...
  mina (nod): A hundred and eighteen times. Now there are two of us who don't know.
  hugo (off): Six, I'm afraid. It's a small room. Does anybody know if she likes leeks?
  continued

episode main_003_003
  scene theatre day autumn
  prop small-door-lantern as door-lantern 0,-21 behind
  music tiptoe
  effect leaves already
  title
  prop frog-shadow -230,-104 meanwhile
  prop frog -230,-104
  enter valentin left (pose curl, shy)
  > Two men are measuring the Fairweather. They aren't looking at it, only at the room it takes up.
    A third is hiding behind a frog.
  remove frog frog-shadow
  valentin (stand)
  you: Mr. Osric. No roses?
  valentin (pain): I thought that they'd be in poor taste. I'm a postman today.
    My owners feel that bad news goes better with a profile.
  show envelope 60,70
  valentin (sad): The Grand Hotel Meridian. Ninety rooms with a view of the harbor.
    Your stage would be the place where they keep the trolleys.
  remove envelope
  you: She can't sell. Not as long as we play.
  valentin (hip, neutral): Quite. One empty season, and she may.
    They've heard that your author has no last page, and they've put a figure in here.
  valentin (sad): I looked. I had to sit down. She'd never need to count anything again.
  choice
    - You could lose it on the way.
      valentin (shy): I've lost it three times. People keep running after me with it. It's the curse of being recognized.
    - Why are you telling me?
      valentin (shy): Because I've played the man who brings this letter in six plays, and I always thought
        that he might have said something.
  you: I'll come with you. I have something of hers.

  scene office evening
  music sad
  > Miss Sloane's office has very good wallpaper. You can tell from the patches: a desk-shaped one, a clock-shaped
    one, a long one like a piano.
  enter sloane right (cross, proud), valentin left (stand, sad)
  sloane: You find me between furniture. I am thinking of going modern. Do take the chair. One of you.
  sound paper
  sloane (read, neutral)
  wait 1
  > She reads it once. At the figure her thumb moves a little, as if it had been burned.
  sloane: They have put two m's in "amenities." Tell them that I shall answer on the first of December, when I know my position.
  valentin (sad): Madam, I should like to say that personally...
  sloane (cross, tender): I know, Mr. Osric. You were a very nice shepherd. Mind the stairs, the carpet is being cleaned.
  sound door
  exit valentin
  move sloane middle
  music off
  show glove -250,70
  you: This was on the number seven.
  sloane (surprised)
  remove glove
  > She takes it. Her fingers find the slip of card, and find that it's in the other finger now. She goes quite white.
  sloane (stand, sad): I suppose that you have something to say.
  you (thinking): A hundred and eighteen thank-yous. And if I say one of them, she'll never be able to climb our hill again.
  choice
    - It's getting cold. You'll want both.
      sloane (shy): ...Yes. It has been inconvenient. I have had to keep one hand in my pocket, like an admiral.
    - Only that it's beautifully darned.
      sloane (shy): ...It is a matter of keeping the stitches small. Then nobody need know that there was a hole.
  music quiet
  sloane (cross, neutral): Now, to business. The lease is the lease.
    If you play by the last of November, I must refuse these people. It would be most vexing.
  sloane (proud): So I hope that you are behind with your rehearsals.
  you: Dreadfully.
  sloane (surprised, sweat): How far behind? Is it the second act? He always sags in the second act. Has the cook learned his...
    Good. I am delighted.
  sloane (determined): I think of that hotel constantly. I long for it.
    I have never cared for the theater, it is a room full of drafts and people pretending.
  > On the bare wall behind her, one thing hasn't been sold.
    It's a program, forty years old, in a silver frame that would fetch a winter's coal.
  you: I can see that.
  sloane (stand, sad): Then good evening. And Director: somebody keeps leaving soup on my step.
    If you should find out who, it wants more pepper.
  > You have heard Felix say that the dove was meant to do that. You have heard Rafe. You have never heard anybody lie so badly.
  continued

episode main_003_004
  scene house night autumn
  music quiet
  title
  sound clock
  > Two days before the premiere, twenty past midnight. The floor of row D is white with last pages.
  enter corin (read, sad)
  corin: The detective gets her hour back. Good. The porter goes home. Good.
    And then the clerk has one left on the shelf, and I don't know whose.
  you: Could you take it off the shelf?
  corin (stand, sad): It's the only thing in the play that I believe.
    It's after midnight, so I'll tell you: I'm going to lose you your theater, and I mind.
  sound door softly
  sound steps
  move corin left
  enter sloane right (cross, neutral)
  sloane: I saw a light, and thought of the meter. Is that the ending? There seems to be a good deal of it.
  corin (cross, neutral): It's an hour that nobody calls for. You wouldn't know any, Miss Sloane.
    I expect that you have receipts for all of yours.
  sloane (stand, silence)
  tween sloane MoveTo y=-60 time=0.6
  > She sits down, in a row by herself, and faces the stage.
  sloane: I had an acquaintance who lost one. It may be of use. She is not anybody.
  corin (stand, surprised)
  > Corin has the sense to put down the pencil.
  scene curtain night dissolve
  memory on
  music sad
  corin (sad)
  sloane (tender): She was twenty-four, and did the books for a chandler.
    And Augusta Fairweather came in for rope, and said, "You have a voice like a door opening."
  sloane: Nobody had ever said that she had anything like anything. It was Augusta's first play.
    There was a part with one line, at the very end.
  monologue sloane
    She was in the wings at eight, to be in good time.
    At a quarter past she knew the line perfectly.
    At half past she knew it so well that it had stopped being words.
    At a quarter to, she looked through the curtain, and they all had faces.
    At nine her cue came.
    It came again.
    She went home by the back way, and did some long division.
  you: What did Augusta say?
  sloane (sad): That is the unforgivable part. Nothing. She left the name in the program, for the whole run.
    And every night she left the pause.
  sloane (sad): And on the Friday there was a wage packet. "For Miss So-and-so, who will be on next time." One penny.
    It was a profit share.
  memory off
  scene house night dissolve
  corin (tender): And was there a next time?
  sloane (neutral): She was busy. She turned out to be good at money.
    And when the ground came up for sale, and there was talk of a garage, she bought it.
  sloane (shy): With a clause. So that there would always be a play on, you see. In every season.
    In case she should happen to be ready.
  choice
    - Forty years is a long time in the wings.
      sloane (sad): One gets to know them. It is not a bad place. One can hear everything.
    - Did she ever spend the penny?
      sloane (proud): Certainly not. She has not earned it.
  corin (neutral): I need the line. For technical reasons.
  sloane (stand, sad): I do not suppose that she remembers.
  music off
  wait 1
  sloane (tender, whispering): "The lamps are lit. Come in."
  corin (awe)
  > It's hardly a sound at all. But the whole dark house seems to turn round, like a dog that has heard the gate.
  sloane (cross, shy): It is not much of a line. Good night.
    Put that light out when you have finished, it is costing somebody a fortune.
  sound steps
  exit sloane
  move corin middle
  music quiet
  corin (cry): A voice like a door opening. Confound the woman, she was right.
  you: You can't put her on the stage, Corin. She'd never forgive us.
  corin (read, determined): I'm not going to put her anywhere. I'm going to do what your aunt did. Go to bed.
    I have to write the best pause of my life.
  continued

episode main_003_005
  scene dressing-room evening autumn
  music busy
  title
  > The last night of November. The house is full, the play has begun, and nobody in it knows how it ends.
  enter hugo far-left (costume 003_03, stand, pain), desmond half-left (costume 003_05, neutral)
  enter ines half-right (costume 003_04, laugh), mina far-right (costume 003_02, think, proud)
  hugo (sweat): It's like serving a dinner when you haven't seen the pudding. What if it's got a speech for me in it?
  desmond (smile): I often don't know where we're going, Hugo, when there are roadworks. The thing is to pull away smoothly.
  mina: She had worked it out on Tuesday. For the first time in her life, she wished that she hadn't.
    She'd have liked to be surprised.
  exit all
  enter corin (costume 003_01, read, determined)
  corin: Last page. One each, take it as you go on. Don't turn it over, that's all there is.
  ines (off): It's nearly blank! It says "Ines stops playing." I've never been asked for that so nicely.
  you: She's in row P. She came in late, and she's kept her coat on.
  corin (stand, pain): If I've got this wrong, I've done a cruel thing in front of two hundred people. Push me, would you?
    My legs have read it.

  scene clocks night
  music waltz
  enter mina far-left (costume 003_02, stand, tender), corin right (costume 003_01, stand, neutral)
  mina: "So that's where he was, between nine and ten. Standing at the corner, looking back at our window."
  corin: "Will you take it with you, miss, or shall I wrap it?"
  mina (smile, tears): "I'll wear it."
  exit mina
  move corin middle
  > The porter locks up. The shelf, who has been wonderful, blows his nose.
    The clerk goes to turn out the lamp, and sees that there's one left.
  corin (hold, holding hourglass, tender): "Eight to nine, on a Thursday, forty years ago. Hardly used.
    It has been very well looked after."
  corin (neutral): "There's no charge for storage. There's no hurry, either.
    I only like to hold it out, now and then, in case the party's in."
  effect spotlight middle
  music off
  > He comes down to the edge of the stage and holds it out to the dark. Ines lifts her bow from the string.
  gaze 3
  > It's a silence of exactly one line's length. All over the house, people are thinking of an hour of their own.
  > In row P nobody stands up. But you know where to look, and you see her lips move. Six words.
  corin (smile): "Quite right. It'll keep."
  effect spotlight off
  music waltz
  sound applause
  still last-page
  > Afterwards she comes round to say that the pause was too long, and that the clerk should on no account shorten it.
  still off

  scene box-office morning winter
  music town
  > On the first of December, Valentin carries a letter back down the hill, whistling.
    It says "No," and the spelling has been corrected in red.
  > At ten past nine there's a step outside that you've never heard running before.
  sound running
  enter sloane (cross, angry)
  show envelope 260,70
  sloane (anger): This was under my door. A plain envelope. Without a name! Of all the underhand, sentimental, unbusinesslike...
  remove envelope
  show ring 260,70
  sloane (stand, cry): It was my mother's. It was to be sold today. It would have taken a whole night's takings. Who?
  remove ring
  move sloane far-right
  enter desmond far-left (everyday, smile), hugo half-left (everyday, shy), ines half-right (everyday, smile)
  desmond: I was driving the seven, madam. Forty people saw me.
  hugo (sweat): I was with a stock. You can't leave them.
  ines (laugh): I was being born, in Port Amaro!
  exit desmond hugo ines
  enter corin far-left (everyday, cross, neutral), mina middle (everyday, think, neutral)
  corin: I was asleep, and I have witnesses. They were trying to buy a book.
  sloane (determined): Miss Crowe. You find things out. I wish to engage you.
  corin (smile)
  mina (stand, tender): It was the perfect crime. The detective had only ever seen one like it, and that had gone
    on for nine years. She never solved that either.
  sloane (surprised, silence)
  choice
    - Some people don't like to be thanked.
      sloane (shy): No. They do not. It is a very bad trait, and I hope that they know how it feels.
    - It's a nuisance, isn't it? Not knowing.
      sloane (shy): It is intolerable. One has to be civil to everybody, in case.
  music sunny
  > She puts it on. Then she puts the gray glove on over it, and keeps that hand in the other one.
  sloane (cross, tender): Autumn is paid. It is also my birthday, which nobody knows.
  mina (smile): There's a seed cake in the foyer.
  sloane (smile): ...And winter?
  end
