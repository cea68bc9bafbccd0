namespace K7.Game;

/// <summary>What each member says who has led a won etude.</summary>
[Authored]
public sealed class EtudeWinMessageDataSet : DataSet
{
    public List<EtudeWinMessageData> etudeWinMessageData = [];

    public void Add(EtudeWinMessageData data_) => etudeWinMessageData.Add(data_);

    public void Clear() => etudeWinMessageData = [];
}

[Authored]
public sealed class EtudeWinMessageData
{
    public int chara_id;
    public string winMessage = "";
}
