namespace K7.Api.Master;

/// <summary>An emotion that an etude can turn on.</summary>
public sealed class MEtudeEmotionObject
{
    public int etude_emotion_id; // with attr_type names the battle's sequences
    public int attr_type; // Sys.AttrType of the etudes that can turn on it
    public uint emotion_name_id; // text (D_Emotion)
}
