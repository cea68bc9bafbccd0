# Four Nights at the Lighthouse. What happens in each episode stands in world/events/lighthouse.txt.

episode event_601_001
  scene lighthouse evening winter
  music town
  title
  sound wind softly
  > Page forty of the new play says, "She falls, and lies there." It has said so for three weeks. So you've hired a boat.
  enter elspeth far-left (cross, neutral), ottilie middle (pose shy, neutral), silas far-right (smile)
  elspeth: A mile of water on every side. The keeper looks at nothing but ships, and Mr. Hartigan
    is asleep in the luggage. Nobody is watching, Miss Marsh.
  ottilie (shy): Excuse me. There are three gulls.
  silas (wink): I've had a word with them. They're here in a private capacity.
  you: Whenever you're ready. You run in with the news, your foot catches, and down you go.
  ottilie (determined): Yes, Director. I've drawn a diagram. Five, six, seven, and!
  sound whoosh
  tween ottilie PunchRotation z=24 time=0.7
  ottilie (bow, smile, shine)
  > She trips most convincingly. Halfway to the ground something happens, too quick to see, and she ends on one
    knee with her arms out, smiling.
  you: That was a curtsy.
  ottilie (pose shy, surprised): Was it? I'm so sorry. I'll do it again.
  sound whoosh
  tween ottilie PunchRotation z=-30 time=0.7
  ottilie (spin, smile, shine)
  silas (awe): That one had a twirl in it.
  ottilie (pose shy, sad): It's what we're taught. If you're going down, make it look like choreography.
    It's one point off, instead of three.
  ottilie (pain): I can do it on the pond, in the dark. But as soon as there's an eye, my legs go and tell it that I meant to.
  caption Nineteen curtsies later
  music tiptoe
  elspeth (determined): We're getting nowhere, because the child has nothing to go by. She's used to a system.
    Very well, I shall speak her language.
  you: Elspeth, I wouldn't...
  sound paper
  ottilie (sad)
  elspeth (raise, holding score)
  > She has torn up a cereal box, and is writing on the pieces with an eyebrow pencil. She holds one above her head.
  elspeth (proud): That last was a five point five. I want a nine by supper.
  music off
  ottilie (stand, surprised)
  memory on
  monologue ottilie typed center line 3
    Five point five. Five point four. Five point five.
    Smile at them. They can see if you swallow.
    Mother has stopped filming.
    Thank the judges. Thank the ice.
  memory off
  music sad
  ottilie (smile)
  > Her chin goes up. Her feet go into third position. A smile comes onto her face like a lid.
  ottilie (smile): Thank you very much. Could you tell me where I lost the marks?
  elspeth (stand, surprised): Well, it was generally... There wasn't any particular...
  ottilie: I'll go over all of it, then. Thank you for your time. I shan't need any supper.
  sound steps
  exit ottilie
  > She goes down the hundred and twelve stairs with a perfectly straight back. Far below, you hear a voice counting, and no thud.
    And again.
  elspeth (neutral)
  silas (sad): I once told a frightened witness to take her time, and then took out my watch. I've thought of it every day since.
  elspeth (stand, sad): I was being helpful. It's how I was taught. Madame Orlov used to hold up a lemon.
  choice
    - And did it help you?
      elspeth (sad): It made me what I am. ...Oh. Oh dear.
    - We have three more nights.
      elspeth (sad): And I've used the first to put her back two years. I'm nothing if not efficient.
  > She looks at the pieces of cardboard. She had made them all the way up to ten.
    She puts them in her pocket, as there's nowhere to throw them but the sea.
  > The gulls leave, one after another, like people who have seen enough.
  continued

episode event_601_002
  scene kitchen night winter
  music quiet
  title
  sound gale loop softly
  > On the second day she does sixty falls, all flawless, none of them down.
    At night it blows a gale, and you all sit round the kitchen stove.
  enter noel far-left (smile), silas half-left (smile), elspeth half-right (cross, neutral), ottilie far-right (pose shy, smile)
  noel: You can stop smiling now, if you like. It's gone ten.
  ottilie: Thank you, I'm quite comfortable.
  sound whoosh
  music off
  exit all
  scene tower-room night dissolve
  > A gust comes down the pipe. The stove coughs and goes out, and takes the candle with it.
    There's only the little window, with the moon in it.
  silas (off): Ah. The matches are with the keeper, and the keeper is at the top.
    I propose that we stay where we are, and be cold in company.
  noel (off): This is nice. This is how I see everybody, usually. It's a good time for telling things. Who's had the worst fall?
  music quiet
  memory on
  enter silas (stand, sad)
  silas: I shall open for the prosecution. In my second year on the bench I gave a Mr. Brown six months.
    I made a speech about it. I called him a canker.
  silas (sad): He kept trying to say something, and I told him that he'd said enough. He had come about the radiators.
  ottilie (off): Oh, no. What did you do?
  silas (neutral): I climbed down, in the wig, and begged his pardon. It's a long way down from there, it's built so on purpose.
    I thought that it was the end of me.
  silas (tender): He said, "That's all right, I've bled the wrong radiator before now." He came to my wife's funeral.
    He's the best friend that I have.
  exit silas
  enter noel (stand, shy)
  noel: I slept through my own program. I said, "And now, a moment's quiet," and it was three hours. It all went out.
    You could hear me turn over.
  noel (sad): I wrote my resignation. And then there were twenty-six letters. I'd never had a letter.
    They said it was the best night's sleep that they'd had in years.
  noel (smile): One lady said, "I hadn't known you got tired, too." They ask for it at Christmas.
  exit noel
  ottilie (off): And you, Director?
  choice
    - I once called a whole rehearsal for the wrong day.
      you: I sat there for two hours, deciding that you'd all left me.
        I had forgiven everybody by the time that I saw the calendar.
    - I waved back at somebody who was waving past me.
      you: And to cover it up I kept my arm in the air, and a taxi stopped. I went to the station.
        I didn't know how else to end it.
  > There's a small noise in the dark. It isn't the smile; it's something behind it.
  enter ottilie (stand, sad)
  ottilie: Mine was the triple, at the regionals. It was the first time that I'd been tall. I didn't even hurt myself.
    I only slid, for a long way, with the music going on.
  ottilie (sad): And I saw them all look down, to write. Nine partings. Nobody looked at me again until I was standing up.
  ottilie (cry): So I thought, that's what it is. When you're on the ground, you aren't there.
    And I've been very quick ever since.
  noel (off): We can't see you now. And you're there.
  ottilie (surprised): ...Yes. I suppose that I am.
  ottilie (shy): It's your turn, Miss Varga.
  exit ottilie
  enter elspeth (cross, proud)
  elspeth: I? I'm afraid that I have nothing to contribute. I have never fallen.
  music off
  gaze 2
  > Nobody says anything. Nobody says "balcony," or "snow," or "ten weeks." The wind goes once round the tower.
  elspeth (sad): One is either careful, or one isn't.
  ottilie (off): Yes, ma'am. That's what I thought. I'd like to be just like you.
  elspeth (sad, silence)
  memory off
  sound off
  exit elspeth
  > She's the last to go up to bed. You hear her on the stairs, going slowly, and stopping on the last three, as
    if she were measuring them.
  continued

episode event_601_003
  scene kitchen evening winter
  music town
  title
  > The third night. The keeper has lent you his own stove, upstairs, and a ham bone.
    Elspeth has announced that she'll make the soup, and carry it down herself.
  enter noel far-left (neutral), ottilie middle (pose shy, neutral), silas far-right (smile)
  silas: She has been up there for three hours. I heard her ask the keeper which end of a leek is the front.
  ottilie (sad): I've packed, Director. I thought that it would save time.
    If Kit took my part, it would only need the sleeves taking up.
  you: We have tonight and tomorrow.
  ottilie (shy): It's very kind. But some people fall, and some don't. Miss Varga has managed without.
  sound steps
  elspeth (off): Stand clear of the table! It's a potage, and it's to be looked at before it's eaten. A hundred and eight.
    A hundred and nine. One simply keeps the head level, and...
  music off
  sound scrape
  noel + ottilie + silas (surprised)
  sound crash
  shake scene hard
  speedlines on
  sound thud
  speedlines off
  exit all
  prop spilled-pot 270,-100 behind
  enter elspeth (stand, surprised, wearing leek)
  tween elspeth MoveTo y=-110 time=0.3 easeOutBounce
  > It isn't a stage fall. It has a yelp in it, and both legs.
    The first lady of Tarrow is on the flagstones in a gallon of soup, with a leek on her shoulder.
  > She could be up in a second. You see her knees get ready. You see her tell them no.
  enter ottilie far-left (cheeks, pain)
  ottilie (whispering): Don't look. Everybody, please, look at something else, write something down.
    She'll be up in a moment, and it won't have happened.
  elspeth (neutral): I'm not getting up.
  ottilie (surprised): Are you hurt?
  elspeth: Only where I sit. No. I'm going to stay here, and be looked at. Come along. All of you.
  > You look. The clock ticks. A piece of carrot slides down the wall.
    Ottilie has her shoulders round her ears, waiting for the end of the world.
  wait 1.5
  ottilie (neutral)
  > It's slow in coming.
  ottilie (stand, question): You're still there.
  elspeth (tender): So it seems. It's warmer than I expected. There's a sixpence under the dresser.
  show score 240,70
  > She feels in her pocket, and holds out a wet handful of cardboard.
  elspeth (proud): Well, Miss Marsh? I'm waiting for my marks.
  remove score
  music tiptoe
  ottilie (shy, sweat): Oh, I couldn't. ...Well. The takeoff was under-rotated.
  elspeth (nod): Go on.
  ottilie (determined): The arms were all over the place. There was a noise. And you t-two-footed the...
    you landed on the h-ham...
  ottilie (laugh): Pff. I'm so sorry. It's the leek. It looks as if it's going to s-say something...
  elspeth (laugh): The figure, girl!
  ottilie (joy, tears, bounce): Nought point two! It's the worst that I've ever seen! It was beautiful!
  music sunny
  enter silas far-right (laugh)
  > Elspeth has a real laugh, it turns out. It's like a goose being sat on.
    That sets off the Judge, and Noel wakes up and joins in on trust.
  elspeth (smile)
  move ottilie left 0.4
  tween ottilie MoveTo y=-110 time=0.3 easeOutBounce
  > Ottilie's legs give way. She's sitting in the soup, holding on to Elspeth's sleeve, and hasn't noticed how she got there.
  sound knock
  ottilie (smile)
  The Keeper: I live under a foghorn, and I can hear that! There's shipping trying to concentrate!
  exit ottilie silas
  remove spilled-pot
  music quiet
  > Later, you come back with the mop. She's still there, picking barley out of an earring.
  choice
    - You measured those stairs last night.
      elspeth (shy): I did. I'd planned a lovely one, from the second step, onto the mat.
        And then I trod on the ladle at the third, and it was real.
    - Did you do it on purpose?
      elspeth (shy): I was going to. I'd planned a lovely one, from the second step, onto the mat.
        And then I trod on the ladle at the third, and it was real.
  elspeth (sad): I've never been so frightened in my life. And I thought, well, it's no use to her unless I stay.
  elspeth (tender): Nought point two. I think that I'll have it framed. Give me your hand, Director. I really can't get up.
  continued

episode event_601_004
  scene lighthouse night winter
  music quiet
  title
  > On the last night the wind drops. You carry the chairs up all the stairs, and play on the gallery, with the
    great lamp going round overhead.
  enter ottilie left (card 2, pose shy, neutral), elspeth right (card 2, cross, neutral)
  ottilie: It comes by every twelve seconds. So I'll be lit for the run, and dark for the fall, and lit for the lying there.
    I'd rather it were the other way round.
  elspeth: I dare say. I have a bruise the shape of the county, and I don't intend it to be wasted.
  ottilie (sad): What if my legs do it again?
  choice
    - Then it's a curtsy, and we row home friends.
      ottilie (surprised): Even so? Oh. That makes it much harder to be frightened. I'd been relying on it.
    - We'll be looking. Nobody will write anything.
      ottilie (surprised): The whole time? Even when I'm not doing anything?
      you: Especially then.
  exit all
  music waltz
  effect spotlight middle
  enter noel far-left (tender), silas far-right (neutral)
  > The house is one keeper, on a coil of rope, and the three gulls, who have thought better of it.
  noel: "All winter the girl had carried the news up the hill, and never spilled a word of it."
  silas (sad): "She'll come to grief, going at that rate. I've told her. I'm the hill."
  exit all
  sound running
  enter ottilie (stand, bright)
  ottilie: "It's coming! The thaw's coming, I've seen it, I've run all the..."
  effect spotlight cut
  music off
  exit ottilie
  sound thud
  monologue center line 3
    It's an ugly, flat, honest sound.
    Then there's the dark, and you count.
    Nine. Ten.
  fade out 0.1
  effect spotlight middle already
  enter ottilie (stand, neutral)
  tween ottilie MoveTo x=215 y=-95 time=0.1 meanwhile
  tween ottilie RotateTo z=84 time=0.1
  fade in 0.3
  > She's flat on her back, with one leg bent. She isn't smiling. Nobody looks down.
  exit ottilie
  effect spotlight off
  scene stars night dissolve
  music quiet
  effect sparkles
  monologue ottilie center
    One. Two. This is where I get up.
    Three. The iron is cold. It has a pattern of little diamonds.
    Four. They're all still looking. It feels like a blanket.
    Five.
    Oh.
    ---
    Who put all those there?
    They must have been over the pond, too. Every time.
    They aren't in rows. They aren't even all the same size.
    And nobody has taken anything off for it.
  > The script gives her five seconds. The light comes round four times.
    Noel has the next line, and he's never in his life missed a cue; he lets it go by.
  ottilie (off): "I didn't fall. It's only that the sky was this way."
  you (thinking): That isn't in the play. Corin will be furious, and then he'll keep it.
  effect sparkles off

  fade out 0.4
  scene lighthouse night
  music waltz
  enter ottilie half-left (stand, awe), elspeth half-right (stand, cry), silas far-right (hold, holding watch, tender)
  enter noel far-left (smile)
  tween ottilie RotateTo z=0 time=0.1 meanwhile
  tween elspeth MoveTo x=100 time=0.1 meanwhile
  tween silas MoveTo x=312 time=0.1
  fade in 0.6
  silas: Forty-eight seconds. I've known people get less for arson.
  The Keeper: Hoy. Look to seaward. That's the Saltby collier. She's had her glass on you since the beginning.
  silas (stand)
  > Far out there's a string of yellow lights. They go dim, all together, and bright. And dim, and bright again.
  effect lantern once
  sound horn softly
  The Keeper: She's dipping. They do it for admirals. I've been here for thirty years, and I never got one.
  ottilie (surprised): There were people watching? A whole ship?
  > It goes on for some time. Anybody who liked could count the dips. You see Elspeth notice that, and hold her breath.
  ottilie (tender): How pretty.
  elspeth (shy): You don't wish to know how many that was?
  ottilie (question): How many what?
  elspeth (smile): Nothing. I was thinking of something else.
  ottilie (bright, hop): Director, is there any more in the play, or may I lie down again? I hadn't finished the left-hand side.
  exit all
  scene stars night dissolve
  > In the end all five of you do. The keeper steps over you, on his way to wind the lamp.
  end
