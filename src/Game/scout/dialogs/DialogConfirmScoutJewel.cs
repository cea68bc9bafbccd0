using Cmn = K7.Game.FixedStringAppStringCmn.ID;
using Consume = K7.Game.Sys.ScoutConsumeType;
using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

/// <summary>What a draw costs in gems, or that there are too few.</summary>
public sealed class DialogConfirmScoutJewel : DialogConfirmBase
{
    private const string m_kSpriteName = "IconDia";

    [Authored] private SceneObject m_ctrlCaution = null!;
    [Authored] private Label m_labelCaution = null!;

    public bool canPlay { get; private set; }

    public static string getScoutPlayText(ItemEventInfoRootObject? itemEventInfoRootObject, int consumeDiamondNum, int playNum) =>
        ScoutTexts.FirstItem(itemEventInfoRootObject) is { } bonus
            ? ScoutTexts.Of(Sc.Sc_Dialog_Text13, SysString.Diamond, consumeDiamondNum, SysString.UnitPiece, playNum,
                ScoutTexts.ItemName(bonus.option_id), bonus.num, SysString.UnitSheet)
            : ScoutTexts.Of(Sc.Sc_Dialog_Text01, SysString.Diamond, consumeDiamondNum, SysString.UnitPiece, playNum);

    public void Initialize(int playNum, MScoutObject mScoutObject, Consume consumeType)
    {
        if (consumeType == Consume.Item)
        {
            App.AssertFatal("DialogConfirmJewelで consumeType == Item が呼ばれています");
            return;
        }
        var isPaid = consumeType == Consume.DiamondPurchase;
        var (price, bonus) = consumeType switch
        {
            Consume.DiamondPurchase => (mScoutObject.purchase_consume, null),
            Consume.DiamondSingle => (mScoutObject.consume_once, mScoutObject.bonus_once),
            _ => (mScoutObject.consume_continuously, mScoutObject.bonus_continuously),
        };
        var (cost, balance) = (price ?? 0, ScoutManager.DiamondPurchase + (isPaid ? 0 : ScoutManager.DiamondFree));
        var name = isPaid ? ScoutTexts.Of(Cmn.PaidDiamomd) : SysString.Diamond;
        var text = isPaid
            ? ScoutTexts.Of(Sc.Sc_Dialog_Text01, name, cost, SysString.UnitPiece, playNum)
            : getScoutPlayText(bonus, cost, playNum);
        initialize(text, m_kSpriteName, name, ScoutTexts.Number(balance) + SysString.UnitPiece);

        canPlay = balance >= cost;
        enableAfter(canPlay);
        m_ctrlCaution.SetActive(!canPlay);
        if (canPlay)
            setAfterNum(ScoutTexts.Number(balance - cost) + SysString.UnitPiece);
        else
            m_labelCaution.Write(ScoutTexts.Of(isPaid ? Sc.Sc_Dialog_Text06 : Sc.Sc_Dialog_Text07));
    }
}
