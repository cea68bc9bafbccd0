# Backstage with Ottilie: two parts for each of her cards.

episode back_033_011
  scene stage day winter
  music tiptoe
  title
  enter ottilie (bow, smile)
  > The scene is over. Ottilie stays in her curtsy, breathing through a smile, with her eyes on row A.
  you: You can come up now.
  ottilie (stand, question): But they haven't... Oh. No. I beg your pardon. There used to be nine people there, in fur hats.
  ottilie (neutral): One sat on a bench with one's coach and a toy rabbit, and they held up what one was.
    I was a five point eight.
  ottilie (sad): Then I grew, and I was a four point one. It was horrid, but one did know.
    Here I go home, and I might be anything.
  choice
    - I could hold something up.
      ottilie (bright): Would you? It needn't be a high one!
    - What would you like to know?
      ottilie (shy): Only whether I may stay. To one decimal place.
  sound paper
  > You write on the back of your script, and hold it over your head.
  music quiet
  ottilie (surprised, reading): "Thursday, four o'clock."
  ottilie (question): That's just the next rehearsal. What would it have been if I'd done badly?
  you: Thursday, four o'clock.
  ottilie (cheeks, awe): What an extraordinary system.
  end

episode back_033_012
  scene ice night winter
  music quiet
  title
  enter ottilie (coat, surprised, sweat)
  tween ottilie MoveTo y=-70 time=0.1
  show skates 340,70
  > Half past five, and still dark. Somebody is sitting on the bank of the duck pond, with her skates in her lap.
  ottilie: Director! I'm not skating. I gave it up, there was a letter. I only wake at five, and my legs go somewhere.
  remove skates
  you: How long have they been coming here?
  ottilie (shy): Since it froze. We sit, and then we go home.
  sound scrape softly
  ottilie (neutral): It's dreadful ice. It has leaves in it, and a bump where there was a duck.
    Nobody could possibly do a double on it.
  ottilie (question): Not even the champion. Not anybody. It wouldn't be one's fault at all.
  ottilie (surprised, idea)
  you: Shall I look at that tree for a while?
  ottilie (stand, determined): It's a very interesting tree.
  sound scrape
  exit ottilie
  > You study the bark. Behind you there's a long, thin hiss, and another. Then a bump, where there was a duck.
  sound thud
  ottilie (off): Please don't turn round! I'm not crying. It's some other noise, I'll find out what!
  end

episode back_033_021
  scene ice night winter
  music waltz
  title
  enter ottilie (coat, bright)
  ottilie: Good morning! It isn't one yet, I know. I've been working on my program. It's for no points.
    Would you like to hear the elements?
  monologue ottilie
    1. Running, with arms.
    2. The Teapot.
    3. Going backward until something happens.
    4. The Teapot, poured.
    5. Lying down, still moving.
  you: It sounds demanding.
  ottilie (determined, nod): It is. My feet keep doing it properly.
    Yesterday I did a perfect edge by accident, and had to begin again.
  ottilie (spin, laugh): Look! Look at my free leg! Madame would have had to be helped from the building!
  tween ottilie MoveTo y=-600 time=0.3 easeInQuad
  sound thud
  shake scene
  > She slides past you on her back, revolving slowly, with a leaf in her hair.
  ottilie (stand, tender): I did this when I was four, you know. Just like that. And somebody said, "That child has talent."
  ottilie (laugh): It's taken me twelve years to get it back!
  end

episode back_033_022
  scene ice night winter
  music quiet
  title
  enter ottilie left (coat, surprised), solveig right (coat, knit, neutral)
  > The stars are going out, and what Ottilie has always taken for a bush on the far bench has turned out to have needles.
  ottilie (cheeks, sweat): Miss Brandt! How long have you... Did you see the Teapot?
  solveig (smile): I come for the quiet, dear. I'm counting, mostly.
  ottilie (stand, sad): You might have said that my knees were bent. Everybody who watches says something.
  solveig (neutral): I wasn't watching. I was only here as well. It's a different stitch.
  > There's a coil of rope under the bench, and a dry blanket. The frost on them is several weeks thick.
  ottilie (question): What are those for?
  solveig (tender): It's a little thin by the reeds. You never went there, so it didn't come up.
  ottilie (shy, silence)
  ottilie (smile): What is it going to be? It's a very odd shape. It goes round, and crosses itself, and has a lump.
  solveig (wink): I don't follow a pattern, dear. I just do whatever's in front of me. That's the duck.
  ottilie (joy): Oh! It's my figure of eight! May I wear it?
  end
