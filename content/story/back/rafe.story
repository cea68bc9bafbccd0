# Backstage with Rafe: two parts for each of his cards.

episode back_011_011
  scene ferry day summer
  music town
  title
  enter rafe (hip, bright)
  rafe: The four o'clock, Director! Right here's where it happened! A passenger left a book on that bench, in a howling gale!
  you: A gale?
  rafe (stand, shy): A breeze. It turned a page. I'd never seen a play written down. I thought it was a list of who's to blame.
  rafe (laugh): But there was a captain in it! So I tried a bit, while I was coiling. "Stand fast, you dogs, we're sinking!"
  rafe (sweat): I may have carried.
  you: What happened?
  rafe (proud): Thirty-one passengers in life jackets in fifty seconds! It's still the company record!
  music quiet
  rafe (tender): The skipper docked me a week. But all my life I'd been telling folk things that happened, and they said
    "Oh, Rafe."
  rafe (awe): And here's a thing that never happened at all, and a woman handed me her baby.
  rafe (wink): I've still got the book. I gave back the baby.
  end

episode back_011_012
  scene stage day summer
  music tiptoe
  title
  enter pike right (cross, neutral), rafe far-left (shy)
  > Every day Rafe stops in the wings, with his toes at the edge of the boards, and mutters something before he comes on.
  pike: What is it that you say there? It is costing me four seconds.
  rafe (sweat): "Permission to come aboard." It's manners. You don't just walk onto somebody's deck.
  pike (angry): It's a stage. It has nothing in common with a boat.
  rafe (question): Planks. Ropes. A lot of canvas, a hatch, no whistling. And one old man who knows where the leaks are.
  pike (stand, silence)
  music quiet
  pike (neutral): The first flymen were all sailors. That's a bowline up there. ...Has anybody ever answered you?
  rafe (sad): No. I just wait a bit, and then I stow away.
  pike (cross, smile): Three weeks, and no papers. Granted, Mr. Calloway. Wipe your feet.
  move pike far-right meanwhile
  move rafe half-left
  rafe (wide, joy, loud): ABOARD, SIR!
  pike (pain): I can revoke it.
  end

episode back_011_021
  scene seaside night summer
  music tiptoe
  title
  sound drip
  enter rafe left (surprised, sweat), marina right (cross, neutral)
  show water-wing
  > Ten to five. You couldn't sleep. By the jetty, in two feet of water, stands a large man with an orange bag on each arm.
  rafe: Director! I'm inspecting these! For a child!
  remove water-wing
  marina: He can't swim. You haven't seen this. Hold the towel.
  music quiet
  rafe (sad): Six years on the ferry. I know what's under it, that's the trouble.
    It goes down and down, and it's never heard of me.
  marina (stand): It's up to your knees. Lie back. I've got your head.
  rafe (pain): What do I do? Do I fight it? I could shout!
  marina (tender): You do nothing. You're mostly air, I've heard you. Let it carry you for a change.
  sound drip
  tween rafe MoveTo y=-110 time=1
  > His boots come up, first one and then the other. It's the longest you've ever heard him be quiet.
  rafe (awe, small): Marina. How deep is it now?
  marina (smile): It doesn't matter. You're only using the top.
  end

episode back_011_022
  scene seaside morning summer
  music quiet
  title
  enter marina (cross, determined)
  > The two orange bags are lying on the jetty. Far out, something like a slow paddle steamer is nearing the buoy.
  you: How far is it?
  marina: Forty meters. Don't talk to me. I'm not worried, I'm standing on one leg for exercise.
  sound clock softly
  marina (staring)
  > The buoy clanks. The splashing turns round. It takes sixteen minutes, and she doesn't blink in any of them.
  move marina right
  enter rafe left (pain)
  marina (shy): Dreadful stroke. Well done. Blow your nose.
  you: Go on, then, Rafe. How high were the waves? Were there sharks?
  rafe (neutral): No. It was flat. There was a bit of weed.
  rafe (tender): I swam to the buoy, and I swam back.
  you: That's all?
  music waltz
  rafe (joy): I've been trying the whole way in, Director. I can't make it any bigger.
  end

episode back_011_031
  scene rehearsal day summer
  music waltz
  title
  enter rafe left (determined), ottilie right (smile)
  ottilie: It's only a box, Mr. Calloway. Left foot, and two, three. No, I beg your pardon, the other left.
  sound crash
  rafe (pain): It did it again! I put my foot where the floor's going to be, and it's still where it was!
  ottilie (question): Floors generally are.
  rafe (angry): It's sly! A deck comes up to meet you! I've danced a hornpipe in a force nine with a tray of teas!
  you: Try saying port and starboard.
  ottilie (determined): Port, two, three. Starboard, two, three.
  sound thud
  ottilie (pain): That was the correct foot. It was on mine, but it was correct.
  ottilie (neutral): It was the same when I came off the ice. I kept expecting the pavement to go on by itself.
  rafe (sad): What did you do?
  ottilie (shy): I cried in a shoe shop. But I think that for you we might try moving the floor.
  end

episode back_011_032
  scene ferry night summer
  music quiet
  title
  enter ottilie left (smile), rafe right (shy)
  > The last ferry, with no passengers but you. The skipper has agreed to take the long way, across the swell.
  ottilie (cheeks, surprised): Oh! It's tilting! It's tilting back! How does anybody count on this?
  rafe (tender): You don't count. She does. Up, two, three. Down, two, three. May I?
  music waltz
  effect sparkles
  move ottilie far-left meanwhile
  move rafe half-right
  rafe (spin, tender)
  > Fourteen stone of deckhand goes across the planks like a leaf across a pond. He even does something with his little finger.
  ottilie (joy): Mr. Calloway, you're dancing!
  rafe (stand, laugh): I've been telling everybody!
  you: We open on Friday, and the stage won't do this.
  ottilie (stand, idea): But he needn't have it. He only needs to think it. And if all the rest of us leaned at the same time...
  effect sparkles off
  scene stage night
  enter ottilie left (card 2, stand, joy), rafe right (costume 002_01, stand, laugh)
  tween ottilie RotateTo z=7 time=0.8 easeInOutSine meanwhile
  tween rafe RotateTo z=7 time=0.8 easeInOutSine
  > On Friday the whole cast sways, left and right, through the entire ball. Two people in row C have to go out for air.
  tween ottilie RotateTo z=0 time=0.5 meanwhile
  move ottilie far-left meanwhile
  move rafe half-right
  rafe (wide, proud): Best notices I ever had!
  end
