# Crossings: two who don't share a dressing room. What happens in each stands in world/crossings.txt.

episode cross_001
  scene tram morning spring
  music quiet
  title
  > Ten to six. Noel is on the way home from the night's broadcast, and Theo is setting out with the mail.
    For ten minutes they have the same bench.
  enter noel left (tender), theo right (smile)
  theo: Good morning.
  noel: Good night.
  > They have said this every day for a year, and it has always been enough.
  noel (hold, holding thermos, neutral): May I ask you something in your line of work? I have a thermos.
    Somebody left it at the studio door, one November, full of cocoa.
  noel (sad): No sender. It's how I knew one person was listening. I've been carrying it ever since, to give it back.
  theo (shy, sweat): Without a sender there's... not much that the post can do. I'm sorry.
  noel (smile): I can't even rinse it. I shut it that night, and the lid has never come off again.
  noel (stand)
  theo (hold, holding thermos, neutral): Oh, that's only the thread. You press down, go back a quarter turn, and then it...
  sound pop
  music off
  wait 1
  theo (hold, holding open-thermos)
  noel (surprised, silence)
  noel: A quarter turn back.
  theo (surprised, sweat, small): It's a very common make.
  music waltz
  theo (calm)
  noel (tender): Of course. Then I wonder if you'd deliver it for me. To whoever you think best.
  theo (hold, holding thermos, shy): I'll see that it gets there. It may come back full. That happens, with the post.
  end

episode cross_002
  scene street night autumn
  music tiptoe
  title
  sound drip
  > Ten past six, and not yet light. Two people are creeping round the same corner from opposite sides, both looking
    behind them.
  sound thud
  enter rafe left (surprised, surprise), ottilie right (pose shy, surprised)
  rafe + ottilie: I was just getting some milk!
  > Neither has any milk. A puddle is forming around Rafe. Ottilie has pond weed on one knee, and something behind her back.
  ottilie (shy): Good morning, Mr. Calloway. You're rather wet.
  rafe (hip, laugh): Rain! A very small cloud! It went that way!
  show water-wing
  ottilie (question): There's an orange rubber thing on your arm.
  rafe (sweat): That's a muscle. And you're limping, miss, and you clink.
  remove water-wing
  ottilie (sweat): It's for geography. We have to fall over in various places, and compare them.
  rafe (stand, nod): Ah. We did that.
  ottilie (neutral, silence)
  music quiet
  ottilie (shy): Supposing that a person were very bad at something which everybody thinks she's made of. A friend of mine.
  rafe (sad): Funny. I've a friend like that. Big fellow, handsome. Goes down like a stove.
  ottilie (question): Does he mind dreadfully?
  rafe (tender): He did. But he got four strokes today before he swallowed any.
    And he's got nobody to tell, and he's a man who tells things.
  ottilie (awe): Four! Oh, but that's splendid! Please congratulate him. Mine went backward into a bush, and laughed.
  rafe (laugh): Did she, by thunder! Tell her that's seamanship!
  sound clock
  ottilie (determined): I think it would be best if we hadn't met.
  rafe (nod): Never saw you in my life.
  ottilie (smile): And I shan't be at this corner tomorrow, at ten past six. With a spare towel.
  rafe (hip, wink): Then I won't bring two buns. My friend's going for five.
  end

episode cross_003
  scene hothouse evening autumn
  music tiptoe
  title
  enter mina (hold, holding magnifier, determined)
  mina (whispering): For three evenings the detective had been behind the rubber plant. Now she had brought a witness. Listen.
  maribel (off): How nice to see you. ...How nice to see you. How NICE to see you.
  mina (think): Seventeen times, last night. Nobody had come in, and nobody went out.
    A secret admirer, then, very thin, and hard of hearing.
  move mina left
  enter maribel right (surprised)
  mina (stand, proud, loud): Nobody move! Where is he?
  maribel (neutral): On the second shelf. You're breathing on him.
  show fern
  > It's a fern. It has the look of somebody who has been told the same thing very often.
  remove fern
  mina (surprised, silence)
  maribel (shy): People say it, and their faces go up. I say it, and they ask if something's the matter. So I'm practicing.
  music sad
  mina (sad, gloom): No admirer. Three nights, and earwigs. A case with no culprit was like a stair that wasn't there.
  maribel (neutral): I'm sorry. It isn't going well, if that helps.
    I think the difficulty is that it isn't especially nice to see him. He's always there.
  mina (think, idea): Then what was wanted was somebody who sometimes wasn't.
  music quiet
  mina (stand, shy): The detective gave herself up. She had been hanging about this greenhouse for three nights.
    She would do as the admirer.
  maribel (question): What would you have to do?
  mina (determined): Leave, and come in. She was good at doors.
  exit mina
  sound door
  maribel (pose watch)
  > A minute goes by, and then five. Maribel straightens a label. She looks at the door.
    She goes and rubs a hole in the steam on the glass.
  sound door
  maribel (stand)
  enter mina left (pain)
  mina: It had locked behind her. She had come round by the compost, and would prefer not to discuss it.
  music waltz
  maribel (joy, shine): Oh, there you are.
  mina (awe): ...The witness was asked to note the time.
  maribel (surprised): That was the wrong sentence. Shall I do it again?
  mina (tender): No. That was a full confession.
  end

episode cross_004
  scene steps day spring
  music town
  title
  enter kit left (read, neutral), silas right (smile)
  kit: Number forty. "Old man in the clock shop. Fixed my wheel and said it was a kind of clock." That's you. What do you want?
  silas: My dear Sorrell, I want for nothing. ...Sorrell. You aren't related to a Dolly Sorrell?
  kit (stand, surprised): That's my gran.
  silas (proud): My first case! Descending a public stairway on a tea tray, to the alarm of a horse. I fined her two pounds.
  kit (awe): GRAN did? She makes me wear a vest!
  music quiet
  silas (tender): I asked if she had anything to say. She said, "You should try it, your honor."
    And she looked at me with such pity.
  silas (sad): I've sent down murderers, and never thought of them again. But I often wake at four, and wonder about the bend.
  kit (silence)
  kit (hip, wink): Wait here.
  exit kit
  sound whoosh
  enter kit left (hip, bright)
  show tea-tray
  > It has roses on it, and a dent, and a label on the back that says EXHIBIT A.
  silas (awe): She kept it.
  remove tea-tray
  kit: She does the tea on it. Get on. I'm in front, I'm the brakes.
  music waltz
  fade out 0.3
  scene steps day
  tween scene ScaleTo x=1.6 y=1.6 time=0.01
  prop tea-tray 0,-24 behind
  enter silas half-left (pose ride, joy), kit half-right (pose brake, smile)
  tween silas MoveTo x=44 y=148 z=90 time=0.01
  tween silas ScaleTo x=0.54 y=0.54 time=0.01
  tween kit MoveTo x=-36 y=50 z=-30 time=0.01
  tween kit ScaleTo x=0.54 y=0.54 time=0.01
  tween scene ScaleTo x=1.15 y=1.15 time=30 linear meanwhile
  fade in 0.5
  sound scrape
  > Kit has both heels down. You have never seen Kit go so slowly. You walk beside them, and now and then you wait.
  sound scrape
  tween tea-tray PunchPosition y=-12 time=0.9 meanwhile
  tween kit PunchPosition y=-12 time=0.9 meanwhile
  tween silas PunchPosition y=-20 time=1.1 meanwhile
  silas (joy, loud): Great heavens! The wind! The houses, how they flash by!
  sound rattle softly
  > They are overtaken by a woman with a pram.
  tween tea-tray RotateTo z=-8 time=0.8 delay=1.2 easeInOutSine meanwhile
  tween kit RotateTo z=-8 time=0.8 delay=1.2 easeInOutSine meanwhile
  tween kit MoveTo x=-21 y=54 time=0.8 delay=1.2 easeInOutSine meanwhile
  tween silas RotateTo z=-8 time=0.8 delay=1.2 easeInOutSine meanwhile
  tween silas MoveTo x=70 y=141 time=0.8 delay=1.2 easeInOutSine meanwhile
  kit (smile): Bend coming up. Lean.
  silas (cry): Oh, it's just as I thought. Oh, she was perfectly right.
  scene seaside day spring
  enter kit left (stand, smile), silas right (joy)
  kit (neutral): Twenty-two minutes. That's the worst time I ever did. ...It's got a lot of doors, this street. It's kind of nice.
  silas (proud): I plead guilty, and ask for no mercy. Here are two pounds. Kindly return them to your grandmother.
  kit (laugh): Any message?
  silas (wink): Say that the court would like to know if she's free on Sunday.
  end
