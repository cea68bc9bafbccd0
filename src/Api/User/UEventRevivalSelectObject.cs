namespace K7.Api.User;

/// <summary>The revival event the player has chosen.</summary>
public sealed class UEventRevivalSelectObject
{
    public int event_revival_id; // which revival
    public int event_id; // the event it brings back
    public int tutorial_flag; // 1 once the guide was shown
    public int start_level_flag; // 1 once the starting levels are chosen
    public int clear_flag;
    public int selected_flag; // 1 when the player has chosen; no lessons before that
}
