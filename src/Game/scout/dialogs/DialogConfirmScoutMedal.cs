using Consume = K7.Game.Sys.ScoutConsumeType;
using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

/// <summary>What a draw costs in medals. Whether they suffice is for the server to say.</summary>
public sealed class DialogConfirmScoutMedal : DialogConfirmBase
{
    private const string m_kSpriteNamePremium = "IconMedal01";
    private const string m_kSpriteNameFreeMedal = "IconMedal10";

    public void Initialize(int playNum, MScoutObject mScoutObject, Consume consumeType)
    {
        var kind = (Sys.ScoutType)mScoutObject.scout_type;
        if (kind is not (Sys.ScoutType.Premium or Sys.ScoutType.FreeMedal))
        {
            App.AssertFatal("DialogConfirmScoutMedal 意図しないScoutTypeが呼ばれています");
            return;
        }
        var medal = mScoutObject.ticket_item_id1 is { } itemId ? SysUser.GetItemObject(itemId) : null;
        var (name, held, cost) = (ScoutTexts.ItemName(medal?.item_id), medal?.num ?? 0, mScoutObject.ticket_consume_num1 ?? 0);
        initialize(ScoutTexts.Of(Sc.Sc_Dialog_Text01, name, cost, SysString.UnitSheet, playNum),
            kind == Sys.ScoutType.Premium ? m_kSpriteNamePremium : m_kSpriteNameFreeMedal, name,
            ScoutTexts.Number(held) + SysString.UnitSheet);
        setAfterNum(ScoutTexts.Number(held - cost) + SysString.UnitSheet);
    }
}
