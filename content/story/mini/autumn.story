# After the lessons of The Clerk of Lost Hours: three short stories for each, which build on one another.

episode StoryMini003_001_001
  scene rehearsal day autumn
  music busy
  title
  enter corin left (read, angry), hugo right (smile)
  hugo: "I have waited at this counter eleven years, through frost and thaw, and never ceased to hope that you would come."
  corin: Who wrote that? Don't tell me, I have to live with him. Cut the weather.
  sound paper
  hugo (neutral): "I have waited eleven years, and never ceased to hope that you would come."
  corin (pain): He's at a counter, we can see that he has waited. And nobody says "hope" who's got any. Cut.
  hugo (question): "You would come"?
  corin (neutral): Grammar. Cut.
  hugo (tender): "...You."
  corin (silence)
  you: That was three weeks' work, Corin.
  corin (cross, proud): Yes. And I'm not sure about "you."
  end plain

episode StoryMini003_001_002
  scene rehearsal day autumn
  music tiptoe
  title
  enter corin left (read, neutral), ines right (smile)
  corin: "You" has gone. In its place I've put a pause. It's the best thing in the play, and you will all leave it alone.
  > The pause begins. After two seconds, Ines hums in it.
  corin (angry, anger): That was my pause.
  ines (laugh): It looked so empty! I only put a chair in it.
  you: We're running eight minutes over, Corin. If something has to go...
  corin (cross, determined): Take the detective. Take my name off the poster. Again, and nobody help.
  ines (neutral)
  music off
  wait 2
  > It goes on until it's uncomfortable. Then it goes on until you think of somebody to whom you ought to have written.
  ines (sad, small): Oh. There's somebody in it already.
  corin (tender): There generally is. That's why I didn't want the chair.
  end plain

episode StoryMini003_001_003
  scene stage night autumn
  music quiet
  title
  enter corin left (cross, neutral), mina right (think, neutral)
  mina: It was past midnight. The detective had one question. What does the clerk not say, in the pause?
  corin: If I could say it, I wouldn't have needed a pause.
  you: She has to stand there and not hear it every night. She ought to know what it is.
  corin (shy): Oh, very well. Once. Look at the wall, both of you.
  music off
  mina (pose watch)
  corin (stand, sad): "It was my fault, and I knew it at the time. I kept your mug."
  wait 1
  mina (stand, tender): The clerk, she recalled, did not own a mug.
  corin (shy): It's an early draft.
  music quiet
  mina (neutral): Would it be going back in?
  corin (smile): No. But I'd never heard it. It's much shorter than it felt.
  end plain

episode StoryMini003_002_001
  scene rehearsal day autumn
  music tiptoe
  title
  enter mina left (hold, holding magnifier, determined), desmond right (smile)
  mina: Nobody crosses a stage without a motive. Mr. Fry. In scene two you enter from the left. Where were you at noon?
  desmond: At the depot, with an egg sandwich.
  mina (neutral): Not you. The Tram Driver.
  desmond (surprised): Oh. It doesn't say. I just come on.
  mina (proud): He "just came on." They always said that.
  desmond (neutral): Well, I suppose he'd be at the terminus. He's early, he always is. There's a bench by the duck pond.
  desmond (sad): He looks at it every day. Four minutes, he's got. But if he once sat down, he might like it...
    Oh, the poor man.
  you: Now come on from the left.
  exit desmond
  move mina right
  enter desmond far-left (sad)
  move desmond left 1.5
  > Desmond takes three steps. They are the steps of a man who has never fed a duck.
  mina (stand, smile): No further questions.
  end plain

episode StoryMini003_002_002
  scene kitchen evening autumn
  music tiptoe
  title
  enter mina far-left (think, neutral)
  chat right
    mina (18:02): An exercise for tomorrow. Each of you has something to hide. I already know what.
    hugo (18:03): It was margarine. Only the once. The shop was shut.
    desmond (18:03): In 2009 I let a goose ride at half fare.
    ines (18:04): I have never been to Peru!!
    corin (18:05): I cried at the one about the pony. It was structurally sound.
    mina (18:06): I meant your characters.
    hugo (stamp sweat)
    you (18:07): Then I'd like to withdraw what I was typing.
    read by 5
  mina (stand, sad): Years of study, and it turned out that one only had to ask. She had never felt so cheated.
  mina (wink): It was the biscuits in the prompt box, Director. You may finish typing.
  end plain

episode StoryMini003_002_003
  scene rehearsal day autumn
  music quiet
  title
  enter mina left (read, neutral), corin right (cross, neutral)
  corin: I've left the last page on the piano, face down. I'm now going to look out of the window for a careless length of time.
  exit corin
  move mina right
  mina (stand, surprised): It lay there. She had read the ends of four hundred books before their beginnings, so as not to
    get fond of the wrong person.
  you: Go on. You'll have solved it anyway.
  sound paper softly
  > She lifts one corner. She holds it there, like somebody testing a bath.
  mina (shy): The girl in the play doesn't know if he's coming back. Yesterday I didn't either, and my voice did a thing.
  you: I heard it.
  mina (determined): Then the evidence stays where it is.
  enter corin left (surprised)
  corin: You didn't look? It's blank, I haven't written it. I was hoping you'd tell me who did it.
  end plain

episode StoryMini003_003_001
  scene stage day autumn
  music tiptoe
  # It stands before Hugo, of whom one will see a hand.
  prop wardrobe 194,12
  title
  > The Night Porter has a long speech in the second act. Today it's being given by a wardrobe.
  hugo (off): "I have a key to every door in this building, miss, and I've never been asked in."
  enter corin left (cross, pain)
  corin: It's beautiful. It's heartbreaking. It's walnut veneer.
  you: Hugo, could you come out from behind it?
  hugo (off): I'm just steadying it. It's a nervous sort of wardrobe.
  corin (angry): It's screwed to the floor.
  hugo (off): That's what's upset it.
  you: How much of you could we have by Friday?
  enter hugo right (hold, holding ladle)
  > There's a long, kind silence. Then a hand comes round the side, with a spoon in it.
  corin (neutral): Well, it has presence. What's on the spoon?
  hugo: Leek. You sounded peaky.
  end plain

episode StoryMini003_003_002
  scene stage day autumn
  music town
  prop wardrobe 430,-50 behind
  title
  enter hugo half-right (against, shy), desmond far-left (smile)
  > It's Friday. Hugo is beside the wardrobe, with one hand flat against it, like a swimmer at the edge of the pool.
  hugo (sweat): It's very roomy out here, isn't it? I seem to be in the way of such a lot of it.
  desmond: I felt the same when they gave me the double-decker. I kept trying to drive it thinly.
  hugo (question): What did you do?
  desmond (neutral): An old lady said, "I do like a big bus. You can see it coming, and you know you'll get on."
  hugo (neutral, silence)
  hugo (stand)
  move hugo middle 1.5
  > He lets his shoulders down. They turn out to go on for some way.
  hugo (tender): "I have a key to every door in this building, miss."
  you: You've let go of the wardrobe.
  hugo (surprised): So I have. Is it all right? Is it looking?
  end plain

episode StoryMini003_003_003
  scene stage evening autumn
  music quiet
  title
  enter hugo middle (shy)
  effect spotlight
  hugo: So this is the front. It's warm. It's like being a pie.
  you: There are only five of us out here.
  hugo (sad): It's all the faces pointing one way. They did that when I was small, and they always wanted it again, but
    happier.
  you: When else do faces all point at you?
  hugo (neutral): Never. Well, at six, when I bring the pot in.
    But that's not wanting something of me, that's just being hungry.
  hugo (surprised, idea): Oh. Is that all they are?
  music waltz
  hugo (tender): "I have a key to every door in this building, miss, and I've never been asked in."
  > He serves it from left to right, and makes sure that some gets to the back.
  sound clap
  hugo (smile): There's more, if anybody wants. There's a whole second act keeping warm.
  end plain

episode StoryMini003_004_001
  scene stage day autumn
  music quiet
  title
  enter ines left (point, bright), corin right (cross, neutral)
  ines: Listening! Everybody put an ear on the theater. Anywhere, it isn't ticklish.
  corin: I have a degree.
  music off
  ines (stand, neutral)
  move ines far-left meanwhile
  move corin far-right
  tween ines RotateTo z=14 time=0.4 meanwhile
  tween corin RotateTo z=-14 time=0.4
  > You lean your head on the proscenium. Dust, plaster, your own pulse. And under that, very low, one long note.
  tween ines RotateTo z=0 time=0.3 meanwhile
  tween corin RotateTo z=0 time=0.3
  ines (tender): There. It was built by a shipwright, out of a whale's piano.
  corin (neutral): It's the baker's dough mixer. It comes through the back wall.
  ines (wink): It's Sunday. She's shut.
  corin (surprised, silence)
  tween corin RotateTo z=-14 time=0.4
  > He puts his ear back. He stays there for some time, with his glasses pushed crooked.
  tween corin RotateTo z=0 time=0.3
  corin (shy): It's been doing that under all my dialogue?
  ines (laugh): Yes! And you've been a little flat, but it's never said a word.
  end plain

episode StoryMini003_004_002
  scene rehearsal day autumn
  music waltz
  title
  enter ines left (smile), mina right (think, neutral)
  ines: Today I talk and you only listen. In my village the streets are so steep that the hens lay square eggs.
  ines (laugh): We have two moons, one for best! And every evening a woman opens a window and calls a child in, a third
    too high.
  ines (bright): And the mayor is a pear tree. Now! What did you hear?
  choice
    - Square eggs.
      ines (proud): They stack beautifully. But that's only what I said.
    - The woman at the window.
      ines (surprised): Her? She's nobody. I put her in to fill the window.
  mina (neutral): The witness had hurried over the moons. But she slowed down for the window, and she knew the note.
  ines (shy, sweat): It's a very small village. It's not on the maps.
  mina (tender): The detective didn't ask. She only wondered if the child went in.
  ines (tender): Always on the third call. You're both much too good at this. Tomorrow we do scales.
  end plain

episode StoryMini003_004_003
  scene stage evening autumn
  music quiet
  title
  enter ines left (violin, smile), desmond right (shy)
  desmond: I'm afraid I go rather flat in this speech. It's only the list of stops.
  ines: Say it anyway. I'll go second. I've never tried second, I hear there's a nice view.
  desmond (neutral): "Harbor. Fish Market. Infirmary. Chapel Road."
  > The violin walks a step behind him. At the Infirmary he's a hair slower, and it waits, and takes his arm.
  desmond (tender): "Lantern Street. All change."
  desmond (surprised): I didn't know that it was about that.
  you: What was the tune, Ines? One of your villages?
  ines (stand, surprised): No. I didn't make up a thing. I only played what he was doing.
  ines (awe): Is that what it's like, telling the truth? Somebody else does all the work!
  end plain

episode StoryMini003_005_001
  scene rehearsal day autumn
  music busy
  title
  enter desmond left (determined), corin right (read, neutral)
  show chair
  corin: For practice, the villain. You storm in, kick the chair aside, and demand the deeds.
  remove chair
  desmond (angry, loud): "So! You thought that you could cheat Baron Grimwald!"
  sound thud
  desmond (shy, small): Sorry.
  corin (pain): The voice curdled my tea. Now without the "sorry."
  desmond (angry, loud): "So!"
  sound thud
  desmond (sad): ...There, now. You weren't to know.
  you: Could you just walk round it?
  desmond (proud, whispering): "So." Excuse me. "You thought." After you. "That you could cheat me."
  corin (surprised): He's tucked it in under the table. He's going to burn down the orphanage, and he has tucked in the chair.
  corin (smile): I shan't sleep for a week. Keep it.
  end plain

episode StoryMini003_005_002
  scene rehearsal day autumn
  music tiptoe
  title
  enter desmond (read, shy)
  desmond: Polly sat in yesterday. She's let me have her notes. I'm to read them out, so that I take them in.
  sound paper
  monologue desmond
    1. Dad. The laugh is the same as the Wicked Otter.
    2. Stop checking if the orphans are all right.
    3. Real bad people don't know it's their turn to be bad.
    4. WHY does he want the orphanage. It has damp.
    5. You had your cardigan on under the cloak.
    6. Quite good.
  you: She's eleven?
  desmond (stand, proud): Since March. I've had the sixth one laminated.
  desmond (neutral): But it's number four that kept me up. I've been threatening those children for a week, and I never
    once asked myself.
  end plain

episode StoryMini003_005_003
  scene stage evening autumn
  music quiet
  title
  enter desmond left (neutral), hugo right (smile)
  desmond: I've found out why he wants it. It came to me at the lights by the gasworks. May I?
  music sad
  desmond (sad): "Top floor, third bed from the window. Every Sunday they came and chose, and I had my hair combed."
  desmond (angry): "Forty years I've driven past. I want it flat, madam. I want to be able to go down that road."
  > It isn't the Baron's voice, or the Otter's. It's hardly a voice at all.
  hugo (cry): Give him the deeds. Somebody give him the deeds, I'll take the orphans.
  you: He's supposed to lose, Desmond.
  desmond (tender): Oh, he must. It wouldn't help. I tried it on Polly last night, and she hid under the quilt.
  you: Too frightening?
  desmond (smile): She said, "Seven. Now do one where somebody picks him."
  end plain
