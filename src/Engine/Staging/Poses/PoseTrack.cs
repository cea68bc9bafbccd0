using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Staging;

/// <summary>
/// Something about an object that is known for every moment of a staging. Posing needs no earlier moment, so pause, speed,
/// skip and seek all come down to asking for a time. Sequences and timelines share these tracks.
/// </summary>
public abstract class PoseTrack : IAuthoredPart
{
    /// <summary>Finds its parts below the owner, before the first pose and whenever the owner changes.</summary>
    public abstract void Bind(SceneObject owner);

    /// <summary>Runs every frame, so it must not allocate.</summary>
    public abstract void Pose(double seconds);

    /// <summary>The timelines of one path went to another: paths that the track keeps may mean that one.</summary>
    public virtual void OnOwnerReplaced(string oldPath, string newPath)
    {
    }

    /// <summary>The staging is over: what can go on by itself does.</summary>
    public virtual void Release()
    {
    }
}
