namespace K7.Game;

/// <summary>Base of the title backgrounds that do something by themselves. The scene tells them of four moments.</summary>
public class Title000Base : MonoAutoHierarchy
{
    public virtual void OnAwake()
    {
    }

    public virtual void OnStart()
    {
    }

    /// <summary>The entrance is over, or was skipped.</summary>
    public virtual void OnAnimeFinish()
    {
    }

    /// <summary>The player is on the way home.</summary>
    public virtual void OnScreen()
    {
    }
}
