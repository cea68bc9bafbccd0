# After the lessons of A Lamp for the Marguerite: three short stories for each, which build on one another.

episode StoryMini004_001_001
  scene rehearsal day winter
  music tiptoe
  title
  enter elspeth far-left (cross, neutral), rafe half-right (wide, bright)
  elspeth: Mr. Calloway has been lent to us as a warning. Your ship is lost with all hands. Show me.
  rafe (cry, loud): NOOO! Not the Marguerite! Take me instead, you great wet thief!
  elspeth: Less.
  rafe (stand, sad): Oh, no. My ship.
  elspeth: Less.
  rafe (neutral, sweat): There isn't any less! I'm scraping the barrel!
  elspeth (stand, neutral): Tell me the news.
  rafe: Ma'am, she's gone down.
  music off
  > Elspeth's left eyebrow begins to rise, as if to say "Surely not." Halfway up, it understands.
  rafe (cry, tears): I'm sorry! I made it up! She's fine, she's in dry dock!
  elspeth (proud): I have another on the right. I'm saving it for the second act.
  end plain

episode StoryMini004_001_002
  scene rehearsal day winter
  music quiet
  title
  enter elspeth left (cross, proud), ottilie right (shy)
  ottilie: I beg your pardon, Miss Varga. You said to mention it if anybody did too much. You do a thing with your wrist.
  elspeth (surprised): That wrist has been reviewed. On its own.
  ottilie (sweat): Yes. It comes just before you're sad, so that one knows to get ready.
  elspeth (neutral, silence): ...Fetch me the mittens.
  > They are Solveig's, and joined by a string. The first lady of Tarrow stands there like a child sent out to play.
  elspeth (stand, neutral): "I'm not waiting. I am merely awake."
  > The wrist struggles in the wool, and gives up. The sadness, finding the usual door shut, goes to her voice.
  elspeth (sad, small): "Merely... awake."
  ottilie (cry): I wasn't ready.
  elspeth (tender): No. Nor was I. Tell Miss Brandt that I'll want a pair in black.
  end plain

episode StoryMini004_001_003
  scene dressing-room day winter
  music quiet
  title
  enter elspeth left (neutral), noel right (tender)
  show apple
  elspeth: The last exercise. I shall eat this apple. I shall not be a woman eating an apple. I shall merely eat it.
  remove apple
  sound pop
  noel: That was lovely. It was a bit about lost youth.
  elspeth (angry, anger): It was not meant to be. Again.
  noel (smile): That one was more the fall of kings.
  elspeth (pain): Twenty years, and I can't have lunch without its meaning something. What time is it?
    I've had nothing since six.
  elspeth (scent, holding bitten-apple, angry)
  > She takes a third bite, crossly, looking for the clock. Juice runs down to her elbow, and she goes after it.
  you: There.
  elspeth (surprised): Where? What did I do? I wasn't even present!
  noel (laugh): No. But I'd really like an apple.
  end plain

episode StoryMini004_002_001
  scene dressing-room evening winter
  music tiptoe
  title
  enter ottilie (determined)
  ottilie: It's four minutes past, and our teacher isn't here. There's only this heap of cloaks.
  noel (off, small): Good evening. You're through to the heap.
  ottilie (surprised, surprise): Mr. Hartigan! Ought we to come back when you're up?
  noel (off): No, this is the lesson. Say your speech. But somebody's nearly asleep in here, and he'd like to hear how it ends.
  music quiet
  tween ottilie MoveTo y=-90 time=0.6
  > Ottilie, who has been aiming at the gallery all week, kneels down by a velvet sleeve.
  ottilie (tender, whispering): "I go out as far as it holds. Then I stand and look, so that she needn't."
  > You are at the other end of the room, and it seems to have been said into your own ear.
  ottilie (question): Was that correct? Mr. Hartigan?
  sound wind softly
  ottilie (shy): He's snoring. I've never had full marks before.
  end plain

episode StoryMini004_002_002
  scene studio night winter
  music quiet
  title
  enter noel left (smile), silas right (hold, holding watch, neutral)
  noel: After ten seconds of silence an alarm goes off, and a man in a dressing gown rings me up. So we get nine.
  silas: And what does one put in them?
  noel (tender): Nothing. It's their turn. You ask something, and then you leave room.
  sound switch
  noel: This is Radio Tarrow, at ten past three. How was your day? No, really.
  music off
  gaze 3
  > All over the dark town, in bakeries and sickrooms, nobody can be heard at all.
  noel (nod): Mm. I thought it might have been. Here's the record.
  music quiet
  silas (stand, shy): Nine and a quarter. I find that I've told you about my knee, and about my late wife's sister.
  noel (smile): I know. You've got a very good silence for radio.
  end plain

episode StoryMini004_002_003
  scene stage night winter
  music quiet
  title
  enter noel left (sad), elspeth right (cross, neutral)
  noel: I can't do it with the seats there. There are two hundred and eleven of them. I only know how to talk to one.
  elspeth: Then choose one, and be rude to the rest. I've done it for years.
  noel (neutral): Third row, then. The one with the dip in it. Somebody's sat there a lot, on their own, with their coat on.
  effect spotlight left
  noel (tender): "Wind northwest, dropping. No ships expected. You could take your coat off, if you wanted. Good night."
  > In row P, Mr. Pike says "Good night," and coughs. So does somebody up in the flies.
  elspeth (stand, shy, small): Good night.
  noel (surprised): That was only meant for the third row.
  elspeth (tender): Everybody is in the third row, Mr. Hartigan. It's the great secret of the profession.
  end plain

episode StoryMini004_003_001
  scene rehearsal day winter
  music busy
  title
  enter ottilie left (read, proud), silas right (smile)
  ottilie: I've put my part into a table. Line, feeling, strength of feeling, and where the left hand is.
  silas (surprised): "Line nine. Despair, six and a half. Pocket." What admirable paperwork!
  ottilie (nod): And this table says which table to use. And this one is for if somebody coughs.
  you: Let's try the scene. Silas, you begin.
  silas (neutral): "Child, come in off the ice. Your nose is blue."
  ottilie (surprised, sweat): I beg your pardon, it's "lips." I have nothing for "nose."
  silas (wink): I was moved by the evidence.
  sound paper
  ottilie (pain): One moment, please. I'm feeling something, and I can't find the row.
  silas (tender): Try under "Annoyance, with old men." If it isn't there, I should leave a page or two.
  end plain

episode StoryMini004_003_002
  scene rehearsal day winter
  music tiptoe
  title
  enter ottilie left (shy), elspeth right (cross, neutral)
  elspeth: You're meant to be furious. You sound like someone returning a library book.
  ottilie: I'm so sorry. It's an eight. I'll go out and come in with a nine.
  move ottilie far-left
  sound rattle
  ottilie (sweat): It seems to be sticking. Excuse me. Would you mind. I'm turning you exactly as one is supposed to.
  sound rattle
  music rush
  ottilie (angry, anger): I did everything RIGHT! I got up at five for nine YEARS! And you just go and be the wrong SIZE!
  sound crash
  shake scene hard
  music off
  > The door swings open. A little plaster comes down.
  ottilie (cheeks, surprised): Oh! Oh, I do beg your pardon. It isn't your fault. It's the damp, you couldn't help growing.
  elspeth (tender): No. It couldn't. I should tell it that quite often, if I were you.
  end plain

episode StoryMini004_003_003
  scene stage evening winter
  music quiet
  title
  enter ottilie left (neutral), noel right (hold, holding lamp, smile)
  ottilie (take-sleeve)
  tween noel MoveTo z=90 time=0.1
  tween ottilie MoveTo x=-200 z=-30 time=0.3
  > In the last scene Ottilie reaches for the lamp. Tonight she misses it by a hand, and takes Noel's sleeve instead.
  ottilie (surprised, small): "...Is it a ship?"
  noel (tender): "It might be."
  > She doesn't let go, and she doesn't apologize. They stand and look at the back wall until you can see the ship as well.
  you: That's the one. What did you do?
  ottilie (read, question): I don't know. It was a mistake, so it belongs here. But it was the best, so it belongs over here.
  ottilie (pain): And I was frightened and comfortable at once, and those are on different sheets.
  noel (neutral): You could leave it out.
  ottilie (stand, awe): Not write it down? But then I'd just have to... have it.
  ottilie (smile): Where do people keep them?
  end plain

episode StoryMini004_004_001
  scene rehearsal day winter
  music busy
  title
  enter silas left (proud), kit right (hip, neutral)
  silas: I shall now give you the spaniel. Woof. I put it to you: woof.
  kit: That's a bad dog.
  silas (bright): Thank you! He has stolen a shoe.
  kit (angry): No, I mean it's bad. You bark first and then you feel it. Dogs do the ears first.
  silas (question): I have had no instructions from these ears in sixty-seven years.
  kit (stand, smile): Just think 'em. Ready? ...Walkies.
  silas (awe, hop)
  > Nothing on his head moves. All the same, everybody in the room sees them go up.
  kit (wink): Bath.
  silas (sad, gloom)
  kit (surprised): Whoa. Okay. No bath. I didn't mean it. Boss, tell him there's no bath!
  end plain

episode StoryMini004_004_002
  scene stage day winter
  music tiptoe
  title
  enter elspeth left (cross, angry), silas right (shy)
  show shoe
  elspeth: The rehearsal ended an hour ago. This was found behind the boiler. It is damp.
  remove shoe
  silas (proud): I appear for the dog. My client was in another room, has never seen the shoe, and found it disappointing.
  elspeth (neutral): I shall preside. Has the accused anything to say?
  tween silas MoveTo y=-115 time=0.5
  silas (sad, small): Hnnn.
  elspeth (pain): The accused will stop doing that with his eyes. The accused will take his chin off the bench.
  tween silas RotateTo z=24 time=0.5
  you: Silas, you're rolling over.
  silas (laugh): Thirty years I sat up there and wondered why they did it. Director, it's delicious!
  elspeth (angry, anger): This is contempt of court!
  tween silas RotateTo z=0 time=0.3
  tween silas MoveTo y=0 time=0.4
  silas (tender): No, madam. I have seen contempt. This is the first time that I've ever been fond of one.
  end plain

episode StoryMini004_004_003
  scene stage evening winter
  music quiet
  title
  enter elspeth (cross, neutral)
  > The dog is to run in at eight exactly, when the queen has been left by everybody. It is eight. It is one minute past.
  elspeth: "So. Not even the dog."
  sound clock
  > Two minutes past. She has no more lines. She straightens a cushion. She looks at the door, and makes herself stop.
  elspeth (stand, sad, small): ...He might have said.
  sound running
  move elspeth right
  enter silas left (joy, bounce)
  silas: Woof!
  elspeth (cry): Where have you BEEN, you horrible animal? Come here!
  you: That was three minutes late, Silas. Did you go by the foyer clock?
  silas (hold, holding watch, wink): By this one, which is exact. At eight she would merely have been expecting me.
  end plain

episode StoryMini004_004_010
  scene dressing-room evening winter
  music quiet
  title
  enter ottilie left (smile), silas right (sad)
  silas: There's a new page. The dog brings back the shoe, is told that he's good, and lies down. I can't find the way into it.
  ottilie (question): But it's much easier than the stealing.
  silas (neutral): I was called learned, and fair, and once, in the Courier, "glacial."
    The other word doesn't come up, in the law.
  sound door
  move ottilie far-left meanwhile
  move silas far-right meanwhile
  enter elspeth middle (cross, neutral)
  elspeth: We'll run it now. I have a tram to catch. Shoe.
  tween silas MoveTo x=290 y=-120 z=90 time=0.6
  elspeth (pat, tender)
  tween elspeth MoveTo z=-30 time=0.1
  > He lays it at her feet. She looks at the script, shuts it, and puts her hand on the white head.
  elspeth: Good dog. You always were, you know. Even when it was no fun.
  silas (cry, silence)
  ottilie (whispering): Director, is the second part in the script?
  silas (joy): Let it stand. Nobody is to strike that from the record.
  end plain
