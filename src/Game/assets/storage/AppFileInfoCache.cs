namespace K7.Game;

/// <summary>A file that the game may lose: the same as <see cref="AppFileInfo"/>, below the cache folder.</summary>
public sealed class AppFileInfoCache(string path) : AppFileInfo(path, AppPath.Type.Cache);
