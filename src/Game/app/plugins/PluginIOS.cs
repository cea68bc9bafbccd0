namespace K7.Game;

/// <summary>The place of a second kind of device. Every question goes to the one there is.</summary>
public sealed class PluginIOS : MonoSingleton<PluginIOS>;
