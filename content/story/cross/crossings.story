episode cross_001
  scene tram morning spring
  music quiet
  title
  > Ten to six. Noel is on the way home from the night's broadcast, and Theo is setting out with the mail. For ten minutes they have the same bench.
  enter noel left (tender), theo right (smile)
  theo: Good morning.
  noel: Good night.
  > They have said this every day for a year, and it has always been enough.
  noel (hold, holding tin, neutral): May I ask you something in your line of work? I have a thermos. Somebody left it at the studio door, on my first night, full of cocoa.
  noel (sad): No sender. It's how I knew that one person was listening. I've been carrying it ever since, to give it back.
  theo (shy, sweat): Without a sender there's... not much that the post can do. I'm sorry.
  noel (smile): I can't even rinse it. I shut it that night, and the lid has never come off again.
  theo (neutral): Oh, that's only the thread. You press down, go back a quarter turn, and then it...
  sound pop
  music off
  wait 1
  noel (stand, surprised, silence)
  noel: A quarter turn back.
  theo (surprised, sweat, small): It's a very common make.
  music waltz
  theo (calm)
  noel (tender): Of course. Then I wonder if you'd deliver it for me. To whoever you think best.
  theo (shy, nod): I'll see that it gets there. It may come back full. That happens, with the post.
  end
