namespace K7.Game;

/// <summary>Where on its new parent an object comes to lie, if not at its origin.</summary>
[Authored]
public sealed class FParentEventData
{
    public bool isSetPos;
    public Vector3 setPos;
}
