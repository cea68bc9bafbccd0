namespace K7.Game;

/// <summary>What the events' stories are about.</summary>
[Authored]
public sealed class StorySummaryScriptableObject
{
    public List<SummaryData> summaryDatas = [];

    public void Add(SummaryData row) => summaryDatas.Add(row);

    public void Clear() => summaryDatas = [];

    [Authored]
    public sealed class SummaryData
    {
        public int event_id;
        public List<int> chara_ids = [];
        public string chara_text = ""; // the cast in words, where there are no ids
        public int act_num; // 0: none
        public string summary_text = "";
    }
}
