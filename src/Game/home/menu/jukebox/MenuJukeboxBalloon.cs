namespace K7.Game;

/// <summary>What Wick says beside the jukebox. The words are the template's.</summary>
public sealed class MenuJukeboxBalloon : CommonAnimatorObject;
