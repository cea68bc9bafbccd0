namespace K7.Game;

/// <summary>Marks an object that keeps clear of a screen's cut-outs. A window has none, so it does nothing.</summary>
public sealed class SafeAreaLayoutGuide : Component;
