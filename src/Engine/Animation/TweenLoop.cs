namespace K7.Engine.Animation;

/// <summary>What a tween does at its end.</summary>
public enum TweenLoop : byte
{
    /// <summary>It stays there.</summary>
    Once,

    /// <summary>It starts over.</summary>
    Repeat,

    /// <summary>It goes back and forth.</summary>
    PingPong,
}
