# Backstage with Kit: two parts for each of their cards.

episode back_013_011
  scene steps day summer
  music rush
  title
  sound whoosh
  enter kit (hip, bright)
  kit: Forty flat! Did you get it, boss? Top to bottom!
  you: You'd do thirty-eight if you didn't brake in the third bend.
  kit (stand, neutral): There's a cat.
  you: I stood there all morning. There's no cat.
  music quiet
  kit (shy): There was. Big orange one, wouldn't have moved for a fire engine. Slept right on the racing line.
    I had to go round him every day for five years.
  kit (angry): I hated that cat. I'd have had the record at twelve.
  you: When did he...
  kit (sad): March.
  > Kit spins a wheel of the skateboard with one thumb, and watches it until it stops.
  kit (neutral): It's still warm, that bit. Gets the sun. Some other cat's going to figure that out one day.
  kit (wink): And it's gonna need two seconds.
  end

episode back_013_012
  scene theatre day summer
  music town
  title
  enter kit left (hip, smile), pike right (cross, neutral)
  kit: Know why I stayed, boss? Not the skylight, that was an accident. It was the day after.
    I came down the roof of the bakery with no brakes.
  memory on
  kit (stand, surprised): Stage door, dead ahead, shut. I'm thinking, okay, teeth. And it opens.
    And I go right through the house and out the other side.
  memory off
  kit (neutral): Everywhere else they put up a sign. Here somebody heard me coming, and just held the door.
  pike: I was airing the corridor.
  kit (wink): Both ends?
  pike (angry): It's a long corridor.
  you: He does it every day at ten past four. It's in the prompt book.
  kit (surprised): It's in the BOOK?
  pike (stand, shy): Cue nine. "Kit." Anything that happens daily at the same time is part of the production.
  music quiet
  kit (shy): Huh. I've never been on time for something before. I thought I was just going past.
  end

episode back_013_021
  scene seaside day summer
  music town
  title
  enter kit left (read, neutral), rafe right (hip, question)
  show sandwich
  kit: Forty-seven. "Ferry man, cheese sandwich, half." That's you. Here. It's a whole one, that's interest.
  rafe (surprised): What's this? I never gave you a sandwich!
  remove sandwich
  kit (stand): Four years ago. I was in the lifeboat, under the tarp. I was running away to sea.
  rafe (stand, idea): That was YOU? I thought it was a big gull!
  kit (angry): You said, "Funny, I could swear this lifeboat's crying." And you stuck half your lunch under the tarp.
  music quiet
  kit (shy): And then you sat there for three crossings and told the lifeboat how your mum always came round in the end.
  rafe (tender): ...I knew it wasn't a gull.
  show sandwich
  kit (neutral): Yeah. Eat it, so I can cross you off.
  > Rafe looks at the sandwich. He tears it across, and holds out the bigger half.
  remove sandwich
  kit (pain): No! Don't! Now I've got to put you back on!
  rafe (laugh): That's how you keep a crew, shipmate!
  end

episode back_013_022
  scene rooftop evening summer
  music quiet
  title
  enter kit (shy)
  > A notebook has fallen out of Kit's hood. It lies open at the first page, where a name has been rubbed out and written over.
  kit (angry, sweat): You didn't see that.
  you: It's in order of time, isn't it? I've only been here since spring.
  kit (neutral): It's in order of size. I redid it.
  you: But I haven't given you anything.
  kit (sad): When I'm last out, 'cause I can't find my shoe. Everybody else would yell up the stairs.
    You just stand there with the keys.
  kit (shy): Every night. Like you've got all the time there is. Nobody waits for the fast one, boss. They figure I'll catch up.
  choice
    - You don't owe me for that.
      kit (angry): That's what makes it so big! Ugh!
    - What does a number one cost?
      kit (pain): That's the trouble! I've looked in all the shops!
  kit (tender): So you're just gonna have to stay on there. Could be years.
  kit (hip, wink): I always know where my shoe is, by the way.
  end
