namespace K7.Game;

// These stand where the scrolling lists will be: whoever brings a type of this name deletes its stand-in here.

/// <summary>On an item of a list: hands what the player does to it on to the list's camera.</summary>
public sealed class UIDragCamera : Component
{
    /// <summary>Hands no drags on until the next release.</summary>
    public bool DragDisable { get; set; }
}
