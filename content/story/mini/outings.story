# What happens at the lessons of an outing.

episode StoryMini701_001_010
  scene street day summer
  music quiet
  title
  enter felix left (cheer, smile), kit right (neutral)
  # They fly in a round, behind his head.
  prop cabbage as first -75,200 behind meanwhile
  prop cabbage as second -290,262 behind meanwhile
  prop cabbage as third -480,140 behind meanwhile
  tween first MoveTo path=[-290,262,200][-480,140,200][-290,150,200][-75,200,200] rounds=24 time=60 linear meanwhile
  tween second MoveTo path=[-480,140,200][-290,150,200][-75,200,200][-290,262,200] rounds=24 time=60 linear meanwhile
  tween third MoveTo path=[-290,150,200][-75,200,200][-290,262,200][-480,140,200] rounds=24 time=60 linear meanwhile
  felix: Three cabbages! In the air! At once! And not a soul is watching!
  kit: Greengrocer's sister is. She's been holding that cabbage for ten minutes.
  > She has it in both hands. She's looking at the other three as one looks at a skipping rope.
  The Greengrocer's Sister: Don't mind me. I'm only weighing it.
  felix (proud): Madam, I find I'm one short!
  The Greengrocer's Sister: Oh, no. I couldn't. Thirty years, and I've never so much as dropped one. ...Now?
  felix (joy): Now!
  sound whoosh
  tween first MoveTo x=-80 y=262 time=0.4 meanwhile
  tween second MoveTo x=-350 y=250 time=0.4 meanwhile
  tween third MoveTo x=-480 y=160 time=0.4 meanwhile
  prop cabbage as fourth 60,225 behind meanwhile
  > For one whole second there are four.
  tween first MoveTo y=-420 time=0.5 easeInQuad meanwhile
  tween second MoveTo y=-420 time=0.6 easeInQuad meanwhile
  tween third MoveTo y=-420 time=0.7 easeInQuad meanwhile
  tween fourth MoveTo y=-420 time=0.8 easeInQuad
  sound thud
  > Then they roll down Lantern Street, one after the other.
  kit (joy): Mine! I'll have them back before the corner!
  exit kit
  felix (stand, shy): I'm so sorry, madam. It generally ends like that.
  The Greengrocer's Sister: There's a whole cart, you know.
  end plain
