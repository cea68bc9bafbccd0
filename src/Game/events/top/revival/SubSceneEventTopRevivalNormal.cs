namespace K7.Game;

/// <summary>The first screen of a normal event that is played again.</summary>
public sealed class SubSceneEventTopRevivalNormal(MEventObject mEvent)
    : SubSceneEventTopRevival<EventTopRevivalNormalMain>(mEvent, "Event_Revival_Normal");
