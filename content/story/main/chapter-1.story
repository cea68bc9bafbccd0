# Chapter 1. What happens in each episode stands in world/story.txt.

episode main_001_001
  scene steps morning spring
  music quiet
  effect petals already
  title
  > Lantern Street has sixty-two steps, and a cart track beside them for things with wheels. Your suitcase has no wheels.
  sound paper
  show open-letter
  Augusta's Letter (reading): My dear <you>, the theater is yours.
    I have had it for forty years, and it wants a change of company.
  Augusta's Letter (reading): The keys are under the frog. Don't write; I have gone to see a camel.
    Your loving great-aunt, Augusta.
  remove open-letter
  you (thinking): That's the whole letter. I've turned it over four times.

  controls off
  scene dark-theatre morning
  music town
  effect petals already meanwhile
  controls on
  > At the top stands the {Fairweather:since 1903}. There's no play on its posters, no light over its door, and
    no door that opens.
  prop low-wall as left-wall -310,-182 behind meanwhile
  prop low-wall as right-wall 310,-182 behind meanwhile
  prop frog-shadow as shadow-1 -392,-70 behind meanwhile
  prop frog-shadow as shadow-2 -228,-70 behind meanwhile
  prop frog-shadow as shadow-3 228,-70 behind meanwhile
  prop frog-shadow as shadow-4 392,-70 behind meanwhile
  prop frog as first -392,-70 behind meanwhile
  prop frog as second -228,-70 behind meanwhile
  prop frog as third 228,-70 behind meanwhile
  prop frog as fourth 392,-70 behind
  you: "The" frog, she says.
  choice
    - Try the first frog.
      sound scrape
      tween first PunchPosition y=70 time=0.9
      > Under the first frog lives a woodlouse. It was there before you, and looks at you accordingly.
    - Try the wisest frog.
      sound scrape
      shake fourth
      > They all look wise. You pick the one that looks as if it had read something, and it doesn't budge.
    - Ask the frogs politely.
      you: Good morning. Which of you is expecting me?
      wait 0.6
      > The frogs keep their own counsel.
  call juniper A Voice
  juniper (off): It's the third frog! Anybody would try the first one, and then the second, and then go home.

  sound door
  music sunny
  call juniper Ticket Seller
  enter juniper left (hold, holding tickets, laugh)
  juniper (hop): Good morning and welcome to the Fairweather! Stalls or gallery?
    There's no play, but you can sit wherever you like.
  you: You sell tickets? For no play?
  juniper (proud): Every morning and every evening, for two years. I haven't sold one yet, so they're all still in
    very good condition.
  juniper (point, bright): Go on, lift him! He's called Gerald and he doesn't mind.
  sound scrape
  tween third RotateTo z=-24 time=0.5 easeInOutSine meanwhile
  move third 257,-52
  sound keys
  show iron-keys 310,172
  tween third RotateTo z=0 time=0.3 easeInOutSine meanwhile
  move third 228,-70 0.3
  > A ring of iron keys, as heavy as a cat. On the label, in green ink: "Took you long enough."
  remove iron-keys
  move juniper half-right
  juniper (stand, surprised, surprise): Wait. Nobody comes about the frogs unless Miss Augusta sent them, and you
    have a suitcase, and you have her chin!
  you: I'm <you>. She's my great-aunt. It seems I own a theater.
  speedlines on
  juniper (cheeks, awe, bounce, loud): You're the new Director!
  speedlines off
  you: I've never directed anything. I only came to look at it.
  call juniper
  juniper (greet, laugh, note): That's how it starts! I'm Juniper, Juniper Hale, and I do the tickets and the
    steps and the shutters and the hoping.
  music quiet
  juniper (stand, tender): She said somebody would come up the hill one spring, out of breath and cross about the frogs.
  juniper (shy): So I opened the window every morning, just in case. It would have been awful if you'd come and we were shut.
  choice
    - Then I'd like a ticket, please.
      juniper (surprised): You... really? A real one?
      juniper (joy, shine): No, I can't, you own the chairs! But thank you for asking. Nobody's ever asked.
    - I'm not promising anything.
      juniper (smile, nod): You don't have to. Just come in and look. The house does the rest by itself, you'll see.
  sound keys
  > The largest key turns as if it had been waiting, too. The doors breathe out dust, old velvet and, faintly, oranges.
  music waltz
  effect sparkles meanwhile
  juniper (wide, bright): Mind the step, Director. And welcome to the Fairweather!
  continued

episode main_001_002
  scene house morning spring
  music quiet
  effect dust already
  prop roof-hole -270,268 behind meanwhile
  title
  enter juniper (wide, bright)
  juniper: Two hundred and eleven chairs, and I've sat in all of them, and that's the curtain, it sticks, and that's the roof!
  you: I can see a cloud.
  juniper (stand, proud): Only a small one. The roof is mostly there.
  call sloane A Voice from the Stage
  sloane (off): Eighty-nine percent. I have had it measured.
  juniper (surprised, sweat, whispering): Oh no. Stand up straight, and if she asks you to add something up, say
    you'll look into it.

  scene stage day
  music tiptoe
  call sloane
  enter sloane right (cross, neutral), juniper left (shy)
  sloane: Henrietta Sloane. You own the building. I own what it stands on. You will find that this matters.
  you: How much is the rent?
  show penny
  juniper (neutral)
  sloane: One penny a year.
  choice
    - I think I can manage that.
      sloane (proud): So did your great-aunt. It is never the price, you know. It is the sentence after the price.
    - What's the catch?
      sloane (surprised): A Fairweather who asks before signing. I shall note the date.
  remove penny
  sound paper
  juniper (pain)
  sloane (read, neutral, reading): "For as long as a play is given in every season. Failing which, the owner may do as she likes."
  you: And when was the last play?
  juniper (smile, sweat): Quite recently! In a way. If you're a tree.
  sloane (cross): Nine years ago last November. That makes thirty-seven seasons which I have, through pressure of work, overlooked.
  sloane (determined): But a new tenant is a new page, and I shall be reading it. A play by the last day of spring, or the keys.
  juniper (cheeks, surprised, hop): But that's June, and we haven't any actors, and there's a pigeon living in the thunder machine!
  sloane: Then you have a pigeon. It is more than I had expected.
  music quiet
  you (thinking): I could hand her the keys now and catch the noon ferry. Nobody would blame me.
    Juniper wouldn't even say anything.
  juniper (pose shy, asleep, silence)
  > Juniper isn't saying anything now. She's looking very hard at her shoes. You go through your pockets.
  sound coin
  you: One penny. I'd like a receipt.
  juniper (joy, shine, bounce)
  sloane (read, tender): ...Yes. Well.
  > The receipt is already written out. It has been folded for so long that it has gone soft.
  sloane (stand, neutral): The last day of spring. Do not see me out. I know where the boards are loose.
  sound steps
  exit sloane
  juniper (smile)
  > She doesn't take the short way, across the middle of the stage. She goes all round the edge, as one goes round a pond.
  move juniper middle
  music sunny
  juniper (wide, laugh): You paid! You paid, and I saw it, and you can't have it back! What do we do first?
  you: Find out what a director does.
  continued

episode main_001_003
  scene stage morning spring
  music tiptoe
  title
  > Next morning there are chalk crosses on the stage. Yesterday you walked all over them. Today they're fresh.
  call pike Man with Chalk
  enter pike right (cross, angry)
  pike (anger): You are standing in the sofa, young person.
  you: There's no sofa.
  pike (neutral): There is in the second act.
  enter juniper left (laugh)
  call pike
  juniper: That's Mr. Pike, our stage manager! He marks the stage every morning at six, and he has for nine years.
  you: What for?
  pike: In case.
  juniper (smile)
  you: Then this is the case. We need a play by the end of spring.
  pike (determined): Can't be done. You'd need five actors, and you'd get them with a notice at the bakery, right beside the buns.
  pike: You'd need to rehearse from four to nine, and borrow the paint from number twelve. Out of the question. I've made a list.
  juniper (wink, whispering): That's the happiest I've ever seen him.

  scene dark-theatre evening
  music quiet
  prop small-door-lantern as door-lantern 0,-21 behind
  enter juniper edge-left (smile), pike far-right (cross, neutral)
  > By evening the notice is up. Something comes round the corner, scraping: a long ladder, with two short legs under it.
  sound scrape
  prop small-door-ladder as ladder 74,-75 behind
  enter wick half-left (holding whistle, bright)
  wick (hop, note): Fweet!
  juniper: That's Wick. Nobody remembers hiring Wick. Wick says a house with a notice up should have its lantern lit.
  you: All that in one whistle?
  juniper (nod): It's how you say it.
  wick (pose offer-out, tender, question): Fwee-oo?
  juniper (sad)
  > Wick holds the matches out to Mr. Pike. Mr. Pike looks at them as if they were a bill.
  pike (stand, sad): I have the ropes to see to.
  pike (pose watch)
  > He turns his back, and sees to no ropes. After a while Wick goes up alone.
  exit wick
  remove ladder
  scene dark-theatre night dissolve
  sound flare
  effect lantern 0,-166
  still lantern
  > Behind you the street is full of lanterns. When he thinks that nobody sees, an old man looks up at this one.
  still off
  pike (stand, neutral)
  juniper (shy, whispering): He never looks at it. I don't ask. I ask about everything else, to make up for it.
  you: Mr. Pike? Why did it stay dark so long?
  juniper (surprised, surprise)
  pike (stand, sad, silence): ...Nine years, and you're the first with the bad manners to ask.
  pike (cross, neutral): Put a play on that stage, young person, and I'll tell you. And have Wick put it out.
    There's only a thimble of oil in it.
  sound steps
  exit pike
  show chalk-cross right
  > On the top step, where you're standing, there's a fresh chalk cross. Beside it he has written DIRECTOR.
  continued

episode main_001_004
  scene rehearsal day spring
  music town
  title
  show poster
  > TRYOUTS TODAY AT TWO, says the notice. WANTED: ANYBODY. It is now ten past four.
  remove poster
  enter juniper (smile)
  you: Next, please.
  juniper (greet, bright, hop): Hello! Juniper Hale, twenty, and I've prepared a piece!
  you: You were also the last five.
  juniper (stand, shy, sweat): I thought a queue would cheer you up.
  sound knock
  move juniper left
  enter theo right (hold, holding letter, shy)
  theo: Excuse me. Second post. I have one for "the tall one at the theater," and I've been all round the house twice.
  > He has had to duck for the door.
  theo (sad): There doesn't seem to be anybody tall here. I don't like to send it back. It has come such a long way.
  juniper (read, smile): Sit down, Theo, I'm just doing the farewell at the harbor. "Go, then!
    And if the sea should ask for me..."
  juniper (surprised, question): "...for me..." Somebody's had a sandwich on this page.
  call bram Under a Chair
  bram (off, small): "Say I was out."
  juniper + theo (surprised, surprise): Who said that?
  move juniper far-left meanwhile
  move theo far-right
  theo (keep, holding letter)
  call bram
  enter bram middle (hold, holding hammer, neutral)
  bram: Bram. I came about the chair. At one.
  bram: Then he says, "The sea has been told that before." Then you cry. Then there's a gull.
  juniper (neutral)
  theo (neutral)
  you: You know both parts?
  bram (shy): And the gull. It's not on purpose. The book was holding up a table that I fixed.
  you: Would you two stay for one reading? Just so that she has somebody to say goodbye to.
  juniper (bright)
  theo (pain, sweat): Oh, no. No, I'm more of a person who's just leaving. Eleven, twelve, thirteen... Sorry.
    I count stairs when I'm nervous.
  you: So is he. It's a farewell. Read it like an address.
  music quiet
  juniper (stand, smile)
  theo (read, tender, reading): "I'll write from every harbor. And where there is no harbor, I'll write from the rain."
  bram (surprised)
  > It's a quiet voice, and it goes to the back wall as if it had the house number.
  juniper (awe): Oh.
  bram (stand, neutral): Skraak.
  juniper (laugh, note): That's the best gull I've ever worked with!
  theo (keep, holding letter, shy): Well, I should be going. I just can't seem to remember where the door is.
  bram (smile): Me neither.
  juniper (smile)
  > It's right behind you, where they're both looking. Bram oiled it himself.
  choice
    - Theo, I think that letter is for you.
      theo (surprised): For me? But I'm only... oh. I suppose it would look like that, from below.
    - Who's the tallest person in this room?
      theo (surprised): Well, that would be... oh. Oh dear. And I've kept him waiting all afternoon.
  sound paper
  theo (read, holding open-letter, awe, reading): "You've been standing at my door for years. Do come in. Augusta."
  music sunny
  juniper (cheer, joy, bounce): Three! Director, we're three! That's a crowd, I looked it up!
  continued

episode main_001_005
  scene stage day spring
  music show
  title
  sound drumroll
  effect spotlight middle with switch
  enter felix (wide, proud)
  felix: Behold {Felix Arundel:the Astonishing}! | You asked for anybody, ladies and empty chairs, and you have
    been sent somebody!
  you: Can you act?
  move felix far-left meanwhile
  prop trunk 0,-40
  felix (stand, wink): I've told four hundred children that it was meant to go like that. But first: the Trunk of No Return!
  felix (bow, bright): I step in. The lid falls. You count to three, and I tap you on the shoulder.
  exit felix
  effect spotlight off
  music off
  sound thud
  enter juniper far-left (awe), theo far-right (smile)
  juniper + theo: One! Two! Three!
  wait 1
  theo (question): Four?
  sound rattle
  shake trunk hard
  music tiptoe
  call felix The Trunk
  felix (off): For my next trick, I shall need a volunteer with a crowbar.
  tween trunk PunchScale x=0.15 y=0.15 time=0.5
  theo (surprised)
  tween trunk MoveTo path=[0,-40,0][40,60,0][80,-40,0] time=0.6 easeInOutSine
  sound thud
  juniper (cheeks, surprised, sweat): He's getting away! Slowly!
  exit theo
  enter maribel far-right (neutral)
  maribel: Maribel Osei, from the flower shop. Your hydrangea is dying. Also your luggage is crying.
  you: There's a label on the back. Could you read it out? We're holding him down.
  juniper (neutral)
  maribel (read, reading): "Congratulations on your trunk. Step one. Do not get in."
  juniper (stand, laugh): Pff!
  maribel (reading): "Step two. If you are reading this from the inside, you have remarkable eyes."
  maribel (reading): "Step three. Remain calm. The air is sufficient for one magician or two doves."
  juniper (smile)
  felix (off): There is also a dove.
  maribel (stand): Then one of you should stop talking.
  still stage day spring with pike touched joy, theo clap joy, bram cheeks laugh
  > Theo is crying on his waistcoat. Bram is making a noise like a small hinge. Even Mr. Pike has something in his mustache.
  still off
  juniper (joy, tears, bounce): Stop, stop, I can't, my ribs!
  maribel (read, question): Why are they doing that? It's a serious situation. "Step four. It is not locked. Push."
  sound pop
  tween trunk RotateTo z=-14 time=0.3
  effect confetti once meanwhile
  remove trunk
  prop open-trunk 0,-50 behind meanwhile
  call felix
  music sunny
  enter felix middle (hip, shy, sweat)
  tween felix ScaleFrom x=0.6 y=0.6 time=0.5 easeOutBack
  felix: ...Ta-da.
  maribel (stand)
  juniper (smile)
  felix (stand, tender): Ten years I've tried for a laugh like that.
    Madam, I would be honored to be stuck in things beside you.
  choice
    - Maribel, would you like a part?
      maribel (surprised): I wasn't being funny. I'm told I have no expression.
      you: Bring it along just as it is.
    - The hydrangea needs daily visits. At four.
      maribel (neutral): That's untrue. It needs shade.
      maribel (shy): But I could check on the shade. At four.
  maribel (shy): People usually go quiet when I talk. This was different. I'd like to see if it can be repeated.
  juniper (cheer, bright, hop): Five! That's everybody on Mr. Pike's list! We can start, we can start right now! What's the play?
  juniper + felix + maribel (neutral, silence)
  > You turn Mr. Pike's list over. On the back it says: AND A PLAY.
  continued

episode main_001_006
  scene rehearsal evening spring
  music town
  title
  enter theo left (hold, holding script, smile), juniper right (bright)
  theo: From Mr. Ashdown at the bookshop. I told him we need a play. He shut the door, and then this came out through the
    letter slot.
  theo (stand)
  show script
  > "Twelve Umbrellas, a Comedy in Fine Weather, by Corin Ashdown." A note is pinned to it. The note says: "Don't."
  remove script
  juniper (read, laugh): That's what I'd say if I really wanted somebody to! Chairs, everybody!
  caption Eleven pages later
  move theo far-left meanwhile
  move juniper middle
  enter maribel far-right (cross, neutral)
  music off
  maribel: So far a woman has made twelve umbrellas, and it has been sunny. It's very well spelled.
  theo (sad): It's clever. I keep feeling I should laugh, and he'd mind if I did.
  juniper (determined, reading): Page twelve! "TILLY, at the window: Another fine day. I want for nothing."
  sound drip
  juniper (surprised, question)
  effect flash once with thunder
  sound crash
  shake scene hard
  sound rain loop
  effect rain
  maribel (surprised): That's the roof down to eighty-eight percent.
  felix (off, loud): Save the dove! Save the hat! In that order!
  exit maribel theo
  > Everybody but Juniper runs for the wall. The ink is sliding off the page in her hands, and she goes on reading what isn't there.
  music quiet
  juniper (tender): "I want for nothing. I only... I make them so well, you see. And I've never once seen one open."
  still rain
  > Theo walks back out into the wet and puts up his umbrella. Over her. There's no room under it for him.
  juniper: "Oh. So that's the sound they make."
  still off
  sound rain off

  scene stage night
  music quiet
  prop bucket 250,-90
  sound drip
  > At midnight you're still emptying buckets. There's a man in row A with his collar up. He looks like a long complaint.
  enter corin left (cross, angry)
  corin: I wrote "Don't." It's the only thing I ever wrote that needed no cutting, and you ignored it.
  corin (neutral): The postman told me through the letter slot. "Never once seen one open." That isn't in my play.
  choice
    - I'm sorry. The page got wet.
      corin (sad): Don't apologize, it makes it worse. Six years I've had that page, and it's been improved by a gutter.
    - No. It's better.
      corin (sad): I know it's better. Why do you think I've climbed sixty-two steps in slippers?
  sound drip
  corin (stand, sad): I kept the rain out on purpose. If nothing happens to them, nobody can say that it happened badly.
  > He looks into the bucket. The hole in the roof is lying in it, with one star.
  sound idea
  corin (surprised, idea): Does it always come through in the same place?
  you: Every time. Mr. Pike has chalked it.
  corin (determined): A thirteenth umbrella. And it rains under that one. Only under that one, and she thinks it's a failure...
  corin (smile): Don't speak. Don't be encouraging. Have you got a pencil?
  continued

episode main_001_007
  scene rehearsal day spring
  music busy
  title
  > Five days later the play has rain in it, and a new name: "The Thirteenth Umbrella."
    All it needs now is to be said aloud by people who are standing up.
  enter juniper left (bright), theo right (shy)
  you: Scene one. A stranger comes into the shop. Quietly, it's early in the morning.
  speedlines on
  juniper (wide, loud): GOOD MORNING, SIR, AND WHAT A QUIET ONE IT IS!
  shake scene
  speedlines off
  theo (small): ...i'm looking for rain.
  juniper (stand, question): Has he said it?
  theo (sad, sweat): Twice.
  exit all
  enter maribel far-left (neutral), felix middle (proud), bram far-right (neutral)
  maribel: "Ha ha ha. She laughs merrily. Exit."
  you: Some of that is for doing, not for saying.
  maribel (nod): Then it should be labeled.
  felix (hip, wink): I have improved my entrance! I now come in before I arrive, disguised as the man who announces me.
  sound oops
  bram: He says, "Jars, fine jars." Then Maribel says, "No." Then I say, "Four million and six." Then it's the intermission.
  you: Bram, you've just done the whole act.
  felix (smile)
  bram (shy): It's quicker.
  exit all
  music tiptoe
  enter pike left (cross, neutral), juniper right (sad, gloom)
  pike: Too loud, too soft, too straight, too clever, and from memory. I have seen worse. It was on fire.
  you: Once more, then. And this time nobody acts. Just tell it to whoever is nearest.
  > It's still bad. But when Theo fades, Juniper drops her own voice until his seems loud.
  > When Maribel waits too long, Juniper looks as if the wait had been the joke. She has moved Felix twice, by the sleeve.
  pike (stand): Hm. A team wants a leader, young person. One person I can shout at, instead of five. Who is it?
  music off
  > Everybody looks at Juniper.
  tween juniper PunchPosition x=40 time=0.7
  juniper (question, calm): Behind me? There's only the piano. Oh! Is it the piano?
  you: It's you.
  music quiet
  juniper (cheeks, surprised, surprise): But I'm the tickets! I'm the worst one, I was so loud the pigeon left!
    What if I lead them somewhere wrong?
  choice
    - You were listening to all four of them.
      juniper (stand, shy): Well, somebody had to, they were so frightened. Is that all it is?
    - Then we'll all be there together.
      juniper (stand, shy): That's what I'm afraid of. But it would be nicer than being there alone.
  theo (off): We've been following you since Tuesday. We thought you knew.
  bram (off): I've already painted LEADER on your chair.
  music sunny
  juniper (determined, nod): Then... then everybody have a drink of water, and Theo stand nearer, and Felix come in only once!
  pike (cross, smile): Your team is ready for its lesson, Director. Heaven help the furniture.
  juniper (wide, bright, hop): From the top! Oh, I think I'm going to love the top!
  continued

episode main_001_008
  scene house day spring
  prop roof-hole -270,268 behind meanwhile
  music waltz
  title
  > Two weeks before the premiere, somebody applauds at the end of a rehearsal.
    It's such a good sound that it must have been practiced.
  sound clap
  enter valentin right (rose, smile), juniper left (surprised)
  valentin (shine): Valentin Osric, of the Meridian. You'll have seen me on the side of the tram.
  juniper (cheeks, awe): You're much less long!
  valentin (laugh): I came up the hill to be amused, and I'm annoyed to say that I was moved. In the shop scene.
    By you, Miss Hale.
  juniper (stand, shy)
  valentin (tender): We need a young heroine for the summer. Nine hundred seats, a wage, a voice teacher.
    A roof, all the way across.
  juniper (stand, surprised): Me? But we open in two weeks!
  valentin (neutral): And we begin on Monday. I'm sorry. It's a beastly date, and I didn't choose it.
  you: You're taking our lead, with a rose.
  juniper (scent, neutral)
  valentin (hip, sad): I'm offering Miss Hale a life, Director. You may close in June, or in September.
    Can you promise her October?
  juniper (sad)
  > You wait for him to sneer, so that you can hate him. He doesn't. He means it kindly, and he's right.
  choice
    - It's a real chance, Juniper.
      juniper (sad): Yes. It is, isn't it? I wish you'd said something stupid.
    - No. I can't promise her October.
      juniper (sad): I know you can't. I do the counting, remember?
  juniper (shy): I'll think about it, Mr. Osric. Thank you for the rose. We'll put it under a leak.

  fade out 0.5
  scene box-office night close
  tween scene ColorTo r=0.45 g=0.42 b=0.6 time=0.1
  fade in 1
  music sad
  > At seven the ticket window is dark. In two years it has never been dark. The shutter isn't even locked.
  sound paper
  show tickets
  > Under the counter stand shoeboxes full of tickets, one for each evening, all unsold. On the back of each there's a line in pencil.
  remove tickets
  monologue juniper
    March 3. Tonight a man came in out of the rain, and stayed for the play.
    June 19. Tonight two sisters who weren't speaking got seats side by side.
    October 8. Tonight was so full that we sat a boy on the piano.
    December 31. Tonight Mr. Pike laughed. We stopped the play to look.
    ---
    April 2. Tonight nobody came, and I couldn't think of anything.
    April 3. This morning somebody came up the hill with a suitcase.
    That one really happened.
  > After that the backs are blank. Eight weeks of them.
  sound door
  enter juniper (stand, surprised)
  juniper: Oh. You found my evenings.
  you: I'm sorry. I should have stopped at the first one. Why are the last ones empty?
  music quiet
  juniper (shy): That's what I went to find out. I walked down and looked at the Meridian, and it's lovely, it's
    like a cake you can go into.
  juniper (neutral): And I stood there and started making up what it would be like. I had my pencil out and everything.
  juniper (tender): And I thought, I haven't done that for ages. Not since the frogs.
    I haven't had to, the evenings keep happening by themselves.
  you: I still can't promise you October.
  juniper (smile, nod): I know. I told Mr. Osric that I'd like to see how it comes out.
    He told me that at my age he said yes. Then he held the door for me for quite a long time.
  sound switch
  tween scene ColorTo r=1 g=1 b=1 time=0.3 meanwhile
  effect lantern
  juniper (hold, holding tickets, bright): Forty minutes late! Don't tell anybody. Stalls or gallery?
  continued

episode main_001_009
  scene steps night spring
  music tiptoe
  title
  enter theo far-left (pose watch)
  > The night before the premiere, you come back from the printer's.
    A tall shape is standing before your door, counting under its breath.
  move theo left meanwhile
  theo (hold, holding letter, pain): Sixty, sixty-one... Oh. Good evening. I have something for the Director. It's a resignation. It needs signing for.
  you: Whose?
  theo (sad, sweat): The sender would rather not say. His hands have been shaking since Sunday, and he thinks
    he'll spoil it for her.
  choice
    - Did you ring? Was anybody in?
      theo (surprised): I did ring. No, nobody was. You were out here.
    - I'm afraid the Director is out.
      theo (surprised): So you are. I can see that you are. You're standing in the street.
  theo (neutral): Then by the rules I have to take it back, and leave one clear day before I try again.
  you: That's the day after tomorrow.
  theo (stand, tender): Yes. What a pity. He'll just have to go on.
  exit theo

  scene dark-theatre night
  music off
  prop small-door-lantern as door-lantern 0,-21 behind
  prop small-door-ladder as ladder 74,-75 behind
  enter pike left (pose sit, neutral)
  tween pike MoveTo y=-65 time=0.1
  show oil-can 390,100
  > Mr. Pike is sitting under the dark lantern. Beside him is a can of oil, a full one.
  remove oil-can
  pike: There's a play on that stage. I said that I'd tell you, and I have never missed a cue but the one.
  exit pike
  fade out 0.4
  scene ferry-fog night autumn
  memory on
  effect fog already
  music sad
  fade in 0.4
  pike (off): The boats steer by our lantern. It's on no chart, but keep it over the church and you're in the harbor mouth.
  pike (off): Nine years ago we had a fog like wet wool. Miss Augusta was in her last act. Filling the lantern was my work.
  pike (off): At ten past ten it went out. The late ferry missed the wall by the length of this ladder. Sixty people.
  you: Was anybody hurt?
  pike (off): Not so much as a hat. She finished the scene, and took her call, and next morning she shut the house.
    She never said one word to me.
  effect fog off
  memory off
  scene dark-theatre night spring
  prop small-door-lantern as door-lantern 0,-21 behind
  prop small-door-ladder as ladder 74,-75 behind
  enter pike left (cross, sad)
  pike: So put it down that I forgot. That's the story, and I'll thank you not to improve it.
  you (thinking): This man has chalked a sofa every day for nine years. I can't imagine him forgetting anything.
  you: Forty people are going to climb those steps tomorrow, in the dark. Whose work is the lantern?
  pike (angry): Wick can...
  enter wick right (determined)
  wick: Fwt.
  remove ladder
  prop ladder as held-ladder 0,-90
  tween held-ladder RotateTo z=14 time=0.5 easeOutBack
  > Wick has both hands behind Wick's back. You pick up the ladder and hold it out until your arms begin to hurt.
  pike (stand, sad, silence): ...You're holding it wrong, young person. Give it here.
  music off
  remove held-ladder
  exit pike wick
  sound steps
  scene dark-theatre night close
  prop door-lantern 0,-28 behind
  prop door-ladder 100,-100 behind
  still up-the-ladder night spring with pike rungs determined
  > Nine rungs. The oil goes in up to the brim. It takes him three matches.
  effect lantern 0,-179 already
  still off
  effect lantern swell with flare
  gaze 1.5
  sound horn
  > Far down on the black water a ferry sounds its horn. There's no fog, and nothing in its way. It sounds again, and again.
  music waltz
  enter pike left (cry)
  pike: Some fool is leaning on that thing.
  pike (tender): The half-hour call is at half past seven. Go to bed, Director.
  continued

episode main_001_010
  scene dressing-room evening spring
  music busy
  title
  enter juniper far-left (determined)
  sound message
  chat right
    maribel (earlier, 17:02): Not a cloud. The forecast says dry until Sunday. Our second act needs a leak.
    bram (18:40): I've put a watering can on the roof. In case.
    felix (18:52): Has anybody seen a dove, a mustache comb, or my first line?
    you (18:55): Doors at seven, everybody. Whatever happens, tell it to whoever is nearest.
    read by 5
    theo (stamp sweat, 18:56)
    meanwhile juniper (laugh)
    maribel (18:58): Correction. One cloud.
  juniper (bright, hop): It's seven! Director, there's somebody at my window, and somebody behind him! That's a queue! What do I do with a queue?

  scene first-night night
  prop night-roof-hole -270,268 behind meanwhile
  music town
  enter marchbanks left (cross, neutral), sloane right (cross, neutral)
  > Forty-one people come. One of them sharpens a pencil in row F. One sits at the very back, with her purse on her knees.
  marchbanks: Edith Marchbanks, the Courier. I had this house down as dead, Henrietta. I dislike printing corrections.
  sloane: I am here to inspect the ground. It happens to be under the play.

  scene dry-umbrellas night
  music show
  sound curtain
  enter felix middle (costume 001_04, bow, laugh)
  > The curtain sticks halfway. Felix walks under it, bowing, and gets the first laugh in nine years.
  exit felix
  enter juniper left (costume 001_01, hold, holding thirteenth, sad), theo right (costume 001_02, stand, shy)
  > Then it's the second act, and Theo has to speak. You can see his hands from the wings. His lips move: an address.
  theo (tender): "I've walked a long way, miss, and it has been fine wherever I went. Have you nothing with a little rain in it?"
  juniper: "Only the thirteenth, sir. But it's no good to anybody. It rains on the inside."
  music off
  > She looks up into it. On the roof, Bram tips the watering can. You hear it roll down the slates and land in the yard.
  sound crash softly
  juniper (surprised, sweat)
  theo (determined): "...I can wait, miss. I'm good at doors."
  juniper (tender, calm)
  > That isn't in the script. Forty-one people wait with him.
  sound drip
  wait 0.8
  sound thunder softly
  sound rain loop
  effect rain
  music waltz
  juniper (joy, shine): "Oh! So that's the sound they make!"
  theo (joy)
  > It comes through the roof exactly on Mr. Pike's cross. Then it comes through on rows C to H. Nobody leaves.
    They move closer together.
  sound rain off
  sound applause
  still premiere
  > At the third bow Juniper's eyes go along the rows, seat by seat. She's counting the house.
  still off

  scene house night
  prop night-roof-hole -270,268 behind meanwhile
  music quiet
  enter juniper left (everyday, stand, surprised)
  juniper: Forty-two. I sold forty-one, and I counted forty-two, and I'm never wrong. The last seat was down!
  show postcard
  > On the last seat lies a postcard with a camel on it. "Did I mention that it's the third frog? Save me this seat. A."
  remove postcard
  enter sloane right (cross, cry)
  sloane: That was a play, within the meaning of the lease. Spring is paid.
  juniper (smile): Miss Sloane, your face is all wet.
  sloane: Your roof leaks.
  you (thinking): Not over the back row, it doesn't.
  sloane (proud): And summer?
  exit all
  music sunny
  feed middle
    felix (likes 12): Sold out, in the sense that we ran out of dry chairs.
      photo stage night with felix bow wink
    juniper (likes 41): Forty-two! And I didn't have to make up any of them! #fairweather
      photo first-night night with juniper cheer joy, theo
      liked You were there! I saw you saying all the words!
    maribel (likes 9): The Courier calls us "damp, but alive." That's also the best one can say of a plant.
      photo theatre morning with maribel, bram
      liked Thank you. I've noted it.
  > Thirteen weeks until the end of summer. You go to see about the buckets.
  end
