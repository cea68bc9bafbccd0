namespace K7.Game;

/// <summary>How long a show is and how far it has come, as its clock tells. It is over after its last whole second.</summary>
public sealed class ShowTime
{
    private int _length;

    public double Current { get; private set; }

    public bool IsPlaying { get; private set; }

    public bool IsFinished { get; private set; }

    /// <param name="tell">Told the length in whole seconds.</param>
    public void Begin(double length, Action<int>? tell)
    {
        _length = (int)length;
        tell?.Invoke(_length);
        IsPlaying = true;
    }

    public void Reach(double seconds)
    {
        Current = seconds;
        IsFinished |= seconds >= _length;
    }
}
