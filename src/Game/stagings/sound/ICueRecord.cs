namespace K7.Game;

/// <summary>The record of a sound or voice, of an event or of a clip.</summary>
public interface ICueRecord
{
    CueOrder Order { get; }
}
