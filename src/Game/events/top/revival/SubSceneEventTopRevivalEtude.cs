namespace K7.Game;

/// <summary>The first screen of an event of etudes that is played again.</summary>
public sealed class SubSceneEventTopRevivalEtude(MEventObject mEvent)
    : SubSceneEventTopRevival<EventTopRevivalEtudeMain>(mEvent, "Event_Revival_Etude");
