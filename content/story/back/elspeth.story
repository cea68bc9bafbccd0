# Backstage with Elspeth: two parts for each of her cards.

episode back_031_011
  scene dressing-room evening winter
  music quiet
  title
  enter elspeth (cross, neutral)
  show satin-shoe 260,70
  > On the shelf above her mirror, where others keep flowers, stands a ruined satin shoe.
  elspeth: You may ask. It was made for nine steps: from the chaise longue to the balcony. It did sixty-two, in snow.
  you: Where's the other?
  remove satin-shoe
  elspeth (stand, proud): On the nineteenth. It had always been the weaker actress.
  elspeth (neutral): I stopped there for some time. I could see the Meridian, all lit up.
    They were holding the intermission for me. I had only to turn round.
  you: Why didn't you?
  elspeth (shy): I put my foot down in the snow, and it hurt so much that I said a word my father used to say to the pig.
  elspeth (tender): It came out in my own voice. From the village.
    I had not heard it for twenty years, and I'd assumed that it was dead.
  elspeth (smile): I went up the other forty-three to see if it would say anything else.
  you: Did it?
  elspeth (cross, proud): The same word. But with growing authority.
  end

episode back_031_012
  scene stage day winter
  music tiptoe
  title
  enter elspeth left (cross, neutral), juniper right (bright)
  elspeth: Well, Miss Hale? How was the letter scene?
  juniper (smile, sweat): Lovely! Really lovely, and so well lit, and I liked the chair!
  elspeth (angry): You have been like this for a week. What has happened to you?
  juniper (sad): I read a book about you. You've got a medal from a king.
    I can't tell a person with a medal that I was thinking about toast.
  elspeth (surprised, idea): Toast. From where?
  juniper (shy, small): From when you turned the page.
  music quiet
  elspeth (stand, sad): Miss Hale, I have four hundred people who will tell me that it was lovely.
    I walked through a blizzard to get away from them.
  elspeth (tender): I have only one who thinks about toast. If you go polite on me, I shall be quite alone.
  juniper (determined, nod): It was boring. It was boring from the page to the window, and the sigh was like a bus stopping.
  elspeth (joy, shine): Like a BUS!
  juniper (laugh): And I didn't even like the chair!
  end

episode back_031_021
  scene kitchen night winter
  music quiet
  title
  enter elspeth left (cross, question), hugo right (smile)
  show potato 0,-15
  elspeth: Mr. Bellamy, I need an expert. Roses I can read. Twelve is duty, fifty is guilt. What does a man mean by a potato?
  hugo (neutral): May I? ...Oh, I say. That's not an eating one.
  remove potato
  elspeth (sad): I see. It was an insult. I had rather hoped so, I know what to do with those.
  hugo (surprised): No, no. It's a seed potato. A Tarrow Blue, you can't buy them.
    He'll have kept the line going from his father's.
  hugo (tender): You pick out your best in the autumn, and you don't eat it, however long the winter is.
    It's next year, you see.
  elspeth (stand, silence)
  elspeth (shy): He had it in his pocket. He said, "My wife waited up like that."
    And then he looked about for something to give me.
  you: It's sprouting.
  elspeth (surprised): It's still going on? No rose ever did that.
  hugo (nod): You'll have to bury it in March. And then there'll be a dozen.
  elspeth (proud): A dozen. And I shall know exactly whom to throw them at.
  end

episode back_031_022
  scene curtain night winter
  music quiet
  title
  enter elspeth left (card 2, pose watch), ottilie right (shy)
  > Five minutes to curtain. Elspeth has her eye to the hole in the velvet.
  elspeth: There. Row M. The coat on her lap, and reading the advertisements in the program, so as to look busy.
  ottilie (question): Is she a critic?
  elspeth (card 2, stand, tender): She came alone. There's always one.
    The others will turn to somebody and say "Wasn't that sad," and be rid of it.
  elspeth (neutral): She'll have to carry it home by herself. So it has to be properly packed.
  
  scene lighthouse night winter
  effect lantern
  enter elspeth (card 2, hold, holding lamp, tender)
  elspeth: "People think that it's for the ship. But I like there to be one window that somebody might be looking at."
  > She sends it to row M, like a note passed along a pew.
  
  scene theatre night winter
  effect snow
  enter elspeth (everyday, stand, neutral)
  > Afterwards the woman is standing under the lantern, doing up one glove for a long time.
  you: She has nobody to say it to.
  elspeth (shy): No. Lend me your hat, Director, I mustn't be recognized.
  elspeth (wearing bobble-hat, tender): Good evening. Were you in there too? Wasn't that sad?
  end

episode back_031_031
  scene dressing-room day winter
  music tiptoe
  title
  enter theo left (hold, holding letter, shy), elspeth right (cross, neutral)
  theo: From the Meridian, Miss Varga. It's scented. I've had to carry it apart from the others.
  sound paper
  theo (stand)
  elspeth (read, proud): Valentin. Look at that capital E. It's taking a bow.
  monologue valentin
    Divine Elspeth! The house is a tomb, though sold out.
    They offer double. They offer the blue room, and a man to cut your apple.
    They have regilded the star on your door.
    Your successor is very good. She agrees with everything I do.
    Last night I was dreadful in the duel, and nobody said so.
    I think I was dreadful. Was I? I have no way of finding out.
  music quiet
  elspeth (sad): The last two lines have no loops. He must have written them with his own hand.
  you: Are you tempted?
  elspeth (stand, neutral): By the blue room? It has a radiator, Director. I think of it as other women think of a sailor.
  theo (question): Will there be an answer?
  elspeth (determined): Not yet. What time is their matinee? And have you a hat that nobody would look at twice?
  end

episode back_031_032
  scene box-office evening winter
  music quiet
  title
  enter elspeth left (cross, neutral), juniper right (hold, holding tickets, smile)
  elspeth: I have been to the Meridian. I paid. Do you know what they charge? I had no idea that I was so expensive.
  juniper (question): Was it awful, seeing your door?
  elspeth (stand, tender): I went round. It opened at a touch, without a sound.
    I stood there with my shoulder ready, like a fool.
  elspeth (neutral): I have drafted fourteen pages of refusal, and they're all magnificent.
    Give me something that I can't be magnificent on.
  sound paper
  show tickets
  juniper (bright): Have a stub! There's room for about twelve words, if none of them is "nevertheless."
  remove tickets
  elspeth (read, determined, reading): "No, thank you. Yes, you were. Only the duel. Bend your knees."
  juniper (sad): Isn't that a bit hard, when he sent such a lot of smell?
  caption The next morning
  juniper (smile)
  > The reply comes on the back of a laundry list. It has no capitals at all.
  elspeth (smile, reading): "thank you. thank you. which knee."
  end
