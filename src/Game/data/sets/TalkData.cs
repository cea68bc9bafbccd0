namespace K7.Game;

/// <summary>Two characters speak with each other on an outing.</summary>
[Authored]
public sealed class TalkData
{
    public int talkId;
    public string leftTalk = "";
    public string leftMotion = ""; // three digits
    public string leftFace = "";
    public string rightTalk = "";
    public string rightMotion = "";
    public string rightFace = "";
}
