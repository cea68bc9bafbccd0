namespace K7.Game;

/// <summary>Whatever can show a web page over the game's picture.</summary>
public interface IPluginWebView
{
    void SetMargins(int left, int top, int right, int bottom);

    void SetVisibility(bool visible);

    void LoadURL(string url);

    void Destroy();
}
