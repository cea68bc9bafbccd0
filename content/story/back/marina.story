# Backstage with Marina: two parts for each of her cards.

episode back_012_011
  scene seaside day summer
  prop bathers 0,-70 behind meanwhile
  music quiet
  title
  enter marina (pose watch)
  marina: You may sit on the bottom rung. I won't look at you. It isn't personal. Forty-three.
  you: Forty-three what?
  marina: Heads. It was forty-three a minute ago, and I mean it to be forty-three at six.
  sound whistle
  marina (point, determined): Yellow hat! Two steps to your left! Thank you.
  you: What was wrong with where he was?
  marina (pose watch): Nothing. In ten minutes there'll be a current there, and he'd have been tired.
    Now he'll have an ice cream.
  > She moves a girl with a raft, and has a word with a dog. The afternoon goes by. It's very dull.
  marina (stand, smile): Six o'clock. Forty-three. That's nineteen hundred days on which nothing has happened.
  you: Does anybody ever thank you?
  marina (shy): What for? They had a nice day. They think it comes like that.
  marina (tender): That's why I like your curtain. One gets to the end with everybody alive, and they clap.
  end

episode back_012_012
  scene seaside morning summer
  music busy
  title
  enter marina left (read, proud), corin right (cross, pain)
  corin: It's six in the morning, and I'm on a beach. Somebody had better be dead.
  marina: I learn my lines in the water. One breath, one line. Yours are good for it. Nine to the lap, very even.
  corin (shy): That's the nicest review I've had. Go on, there's a "but."
  marina (cross, neutral): Page thirty. The Inspector's apology. I've gone under three times.
  corin (angry): That is a sixty-word sentence with two semicolons. It's a cathedral.
  marina: There's nowhere to come up. You only write like that when somebody has to say sorry.
  corin (surprised, silence)
  music quiet
  corin (sad): If you keep talking, they can't answer.
  marina (stand, tender): I know. I pull people out who swim like that. Put in a full stop.
    Let her breathe, and see if she's forgiven.
  sound paper
  corin (read, neutral): "I was wrong." It's three words. It won't get you across the pool.
  marina (smile): I'll glide.
  end

episode back_012_021
  scene palace night summer
  music show
  title
  enter marina middle (card 2, stand, proud), kit far-right (costume page, surprised)
  > The dress rehearsal. Bram's sea is forty yards of blue silk, and it's coming up the palace stairs.
  kit: "Majesty, the tide's at the third step!"
  marina: "Let it come. A queen does not move her chair."
  kit (sad): "Then I'll stay with you, Majesty." Glub.
  sound whoosh
  shake scene
  music off
  exit marina kit
  > The queen has cleared the stairs in one dive, and is towing her page to the wings by the chin.
  enter marina left (card 2, stand, determined), kit right (costume page, angry)
  you: That's the fourth time, Marina.
  marina (shy, sweat): The child's head went under.
  kit (angry): It's a bedsheet! I'm supposed to! It's my big scene!
  music quiet
  marina (sad): I know. But she just sits there. What kind of woman watches it come, and sits there?
  you: One who has already got everybody else out?
  marina (determined): ...Kit leaves on the second step. Tell Corin. Then I can keep that chair all night.
  end

episode back_012_022
  scene palace night summer
  music sad
  title
  enter marina (card 2, stand, neutral)
  > The last boat has left with the page in it. The queen counts the heads as they go, and the number is right.
  marina (tender): "All of them. Good."
  > There's nobody left to watch. For the first time in eight years, she has nothing to do with her eyes.
  marina (cry, tears)
  sound applause
  scene dressing-room night summer
  music quiet
  enter marina left (card 2, stand, cry), solveig right (knit, tender)
  marina: It isn't in the script. I'm sorry. It's the chlor...
  solveig: It's silk, dear.
  marina (sad): A lifeguard mustn't. It blurs. You could lose a yellow hat.
  solveig (smile): And a queen?
  marina (shy): I suppose a queen may, if the beach is closed.
  you: It's closed. I'll watch the door.
  marina (joy): Four minutes, then. Time me. No. Don't.
  end
