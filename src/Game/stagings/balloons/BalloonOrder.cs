namespace K7.Game;

/// <summary>What an event or a clip asks of a balloon.</summary>
/// <param name="Slot">Counted from 0; 6 means the other object.</param>
/// <param name="FontSize">Below 1 it is 32.</param>
public readonly record struct BalloonOrder(
    int Slot, SceneObject? Other, string Type, int MessageId, int FontSize, Vector2 Offset, float Angle, bool ReverseAll,
    bool ReverseText);
