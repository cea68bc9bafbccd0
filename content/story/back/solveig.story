# Backstage with Solveig: two parts for each of her cards.

episode back_014_011
  scene kitchen day summer
  music town
  title
  enter solveig left (knit, smile), kit right (bright)
  kit: That's you? In the red coat, off the bridge? I've seen that film nine times! Tell it!
  solveig: There isn't much, dear. The first time, there was a hair in the camera. The second, a swan.
    The third was lovely, but they'd forgotten the film.
  solveig (neutral): Four to nine, the lady whose back I was didn't care for how her coat fell.
  kit (surprised): It's thirty meters!
  solveig (nod): One gets to know it. There was a wagtail nesting under the arch.
    I saw a little more of her each time I went by.
  you: Which one did they use?
  music quiet
  solveig (tender): The eleventh. The director wept. He said that I'd turned my head as if I were taking leave of life itself.
  kit (awe): I know that bit! That's the best bit!
  solveig (wink): They'd hatched.
  end

episode back_014_012
  scene dormitory evening summer
  music quiet
  title
  enter solveig (knit, tender)
  solveig: Hold still, dear, I want to measure you. Once round, and once for luck, and a bit for walking into the wind.
  you: Does everybody get one?
  solveig (nod): Theo's is narrow, so that he won't feel he's taking up wool. Kit's is short, because of wheels.
    Elspeth's is black, and secretly very soft.
  you: You must look at us a great deal.
  solveig (smile): At your backs. It was my trade. I had a week to learn how somebody looks when they're walking away.
  solveig (neutral): People arrange their fronts, you know. It's the back of the neck that says how they're getting on.
  you: What does mine say?
  solveig (tender): That it's carrying eighteen people and a roof, and thinks that nobody has noticed.
  > The scarf goes round three times. It's heavy, in just the place where you hadn't known that you were cold.
  you: There's a hole in row nine.
  solveig (wink): That's so you'll know that it was a person. You might try leaving one yourself.
  end

episode back_014_021
  scene rooftop night summer
  music quiet
  title
  enter solveig left (smile), bram right (neutral)
  solveig: Up the coal shed, along the wall, a little jump to the bakery, and round the chimney. It's only twenty minutes.
  bram: There's a ladder. It's nine rungs. It's in the play.
  solveig (shy): I thought that the Moon might come in by the bakery.
  you: You're standing on the gutter, Solveig. With your heels over.
  solveig (neutral): Oh, being up is nothing. And down takes care of itself. It's the part where you could still change your mind.
  solveig (sad): A fall asks you once. A ladder asks you nine times.
  bram (silence)
  sound scrape
  show wool-ladder
  > Next evening there's a bit of wool tied round each rung, every one a different color.
  bram (shy): It's a pattern. Knit one, purl one. You don't decide on every stitch. You just do the row.
  remove wool-ladder
  solveig (surprised): What happens at the end of the row?
  bram (smile): You turn round. And it's the roof.
  end

episode back_014_022
  scene moon night summer
  music show
  title
  enter solveig (card 2, stand, determined)
  > Red, blue, green, and the mistake in row nine. She's up. She runs the length of the ridge, and jumps.
  sound whoosh
  effect sparkles once meanwhile
  sound thud softly
  music off
  solveig (pose watch)
  > She lands perfectly, with her back to the house, and stays like that. It's where somebody always shouted.
  solveig (neutral, thinking): And cut. And the real one comes on, with the nice hair.
  solveig (question, thinking): ...They're very slow tonight.
  you (whispering): Solveig. Turn round.
  music waltz
  effect spotlight
  solveig (stand, bareheaded, awe)
  > She takes off the mask. It's a broad, mild face, a bit out of breath, and two hundred people are delighted to meet it.
  solveig (shy): "Good evening. I'm the Moon. You'll have seen me from behind."
  sound applause
  solveig (joy, whispering): Director, how long does this go on? Doesn't anybody stop it?
  you (whispering): No. This is the part we keep.
  end
