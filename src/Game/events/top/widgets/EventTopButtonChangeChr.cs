/*
 * Each press moves an index one place on and hands the id found there to the callback.
 */
namespace K7.Game;

/// <summary>Goes round a list of members, one for each press.</summary>
public sealed class EventTopButtonChangeChr : CommonButton
{
    private int m_currentChrNum;

    public void Init(int firstSelectedChrNum, List<int> charaIdList, Action<int>? onChangeChrDel)
    {
        m_currentChrNum = firstSelectedChrNum;
        SetActive(charaIdList.Count > 0);
        SetDelegate(_ =>
        {
            // After the last comes the first: with 3 ids, 2 becomes 0.
            m_currentChrNum = (m_currentChrNum + 1) % charaIdList.Count;
            onChangeChrDel?.Invoke(charaIdList[m_currentChrNum]);
        });
    }
}
