using K7.Engine.Scene;

namespace K7.Engine.Tests.Scene;

/// <summary>Writes down which hooks run, and can do something in them.</summary>
public sealed class Recorder : Component
{
    public List<string> Journal = [];
    public Action<Recorder>? OnWake;
    public Action<Recorder>? OnTick;

    public static Recorder On(SceneObject target, List<string> journal)
    {
        // Attached while the object is off, so that the test can set it up before it wakes.
        var wasActive = target.ActiveSelf;
        target.SetActive(false);
        var recorder = target.AddComponent<Recorder>();
        recorder.Journal = journal;
        target.SetActive(wasActive);
        return recorder;
    }

    public int Count(string hook) => Journal.Count(entry => entry == $"{Object.Name}.{hook}");

    protected override void Wake()
    {
        Note("wake");
        OnWake?.Invoke(this);
    }

    protected override void Begin() => Note("begin");

    protected override void Tick()
    {
        Note("tick");
        OnTick?.Invoke(this);
    }

    protected override void LateTick() => Note("late");

    protected override void Shown() => Note("shown");

    protected override void Hidden() => Note("hidden");

    protected override void Destroyed() => Note("destroyed");

    private void Note(string hook) => Journal.Add($"{Object.Name}.{hook}");
}
