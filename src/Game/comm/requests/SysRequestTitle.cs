/*
 * Sends the titles that the player puts on, and the titles whose reward is asked for, through
 * SysRequest.Request.
 */
namespace K7.Game;

/// <summary>The player's titles.</summary>
public static class SysRequestTitle
{
    /// <summary>
    /// A null titleId2 is passed on as null, so one title can be sent alone.
    /// </summary>
    public static void Equipment(int titleId, int? titleId2, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.TitleEquipment, responseDel, new Api.Title.Equipment.Request.Main
        {
            title_id = titleId,
            title_id2 = titleId2,
        });

    public static void Reward(int[] titleIdList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.TitleReward, responseDel, new Api.Title.Reward.Request.Main { title_id_list = titleIdList });
}
