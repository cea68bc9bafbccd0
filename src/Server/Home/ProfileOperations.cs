using K7.Server.Rules;
using static K7.Api.enApiType;

namespace K7.Server.Home;

using Down = Api.Announce.Down;
using Equipment = Api.Title.Equipment;
using Progress = Api.Tutorial.Progress;
using Reward = Api.Title.Reward;
using Select = Api.Program.Select;
using Update = Api.Option.Update;

/// <summary>Small changes to a player's own state: notices seen, options, titles worn, the tutorial.</summary>
internal static class ProfileOperations
{
    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Down.Request.Main, Down.Response.Main>(AnnounceDown, AnswerDown);
        handlers.Add<Update.Request.Main, Update.Response.Main>(OptionUpdate, AnswerOptions);
        handlers.Add<Equipment.Request.Main, Equipment.Response.Main>(TitleEquipment, AnswerEquipment);
        handlers.Add<Reward.Request.Main, Reward.Response.Main>(TitleReward, AnswerReward);
        handlers.Add<Progress.Request.Main, Progress.Response.Main>(TutorialProgress, AnswerProgress);
        handlers.Add<Select.Request.Main, Select.Response.Main>(ProgramSelect, AnswerSelect);
    }

    private static Down.Response.Main AnswerDown(Call call, Down.Request.Main request)
    {
        var notices = Notices.Of(call);
        if (request.title_flag == 1)
            Titles.BeTold(call);
        if (request.task_rookie_flag == 1)
            notices.last_get_task_rookie_id = null;
        if (request.task_flag == 1)
            notices.last_get_task_daily_id = notices.last_get_task_weekly_id = notices.last_get_task_limited_id = null;
        if (request.event_finish_flag == 1)
            notices.event_finish_flag = 0;
        if (request.event_reward_receipt_flag == 1)
            notices.event_reward_receipt_flag = 0;
        if (request.review_tutorial_flag == 1)
            notices.review_tutorial_flag = 0;
        if (request.story_open_flag == 1)
            notices.story_open_flag = 0;
        if (request.change_item_flag == 1)
            notices.change_item = null;
        if (request.rank_replace_flag == 1)
            Ranks.BeTold(call);
        return new();
    }

    private static Update.Response.Main AnswerOptions(Call call, Update.Request.Main request)
    {
        call.User.u_option = new UOptionObject
        {
            auto_card_lock_bit = request.auto_card_lock_bit,
            auto_change_coin_bit = request.auto_change_coin_bit,
            change_coin_backstage_flag = request.change_coin_backstage_flag,
            change_coin_bloom_flag = request.change_coin_bloom_flag,
        };
        return new();
    }

    private static Equipment.Response.Main AnswerEquipment(Call call, Equipment.Request.Main request)
    {
        var titles = call.User.u_title ?? [];
        if (!CanWear(request.title_id) || request.title_id2 is { } second && (second == request.title_id || !CanWear(second)))
            throw new Refusal(enStatusCode.BadRequest, "The title can't be worn.");
        (call.User.title_id, call.User.title_id2) = (request.title_id, request.title_id2);
        return new() { user = new() { title_id = request.title_id, title_id2 = request.title_id2 } };

        bool CanWear(int titleId) => titles.Any(title => title.title_id == titleId && title.receipt_flag > 0);
    }

    private static Reward.Response.Main AnswerReward(Call call, Reward.Request.Main request)
    {
        var rewards = new ItemEventInfoRootObject { item_event_info = [] };
        foreach (var titleId in request.title_id_list ?? [])
        {
            var title = Array.Find(call.User.u_title ?? [], row => row.title_id == titleId)
                ?? throw new Refusal(enStatusCode.BadRequest, "The title isn't earned.");
            if (title.receipt_flag > 0)
                continue;
            title.receipt_flag = 1;
            var kind = Array.Find(call.Master.m_title ?? [], row => row.title_id == titleId);
            Goods.Join(rewards, Goods.Send(call, kind?.reward, "Title reward", isKept: true));
        }
        if (Titles.IsTaken(call, Notices.Of(call).last_get_title_id))
            Titles.BeTold(call);
        return new() { title_achievement = rewards };
    }

    private static Progress.Response.Main AnswerProgress(Call call, Progress.Request.Main request)
    {
        var user = call.User;
        if (request.main_tutorial_id is { } step)
        {
            if (step is < 1 or > Tutorial.End)
                throw new Refusal(enStatusCode.BadRequest);
            // Steps can be left out but never taken back; the title sends the held one again.
            user.main_tutorial_id = Math.Max(user.main_tutorial_id, step);
            Tutorial.NoteHelp(call, step);
            if (step == Tutorial.End)
                Tutorial.Finish(call);
        }
        user.scene_tutorial_id |= request.scene_tutorial_id ?? 0;
        return new() { user = new() { main_tutorial_id = user.main_tutorial_id, scene_tutorial_id = user.scene_tutorial_id } };
    }

    private static Select.Response.Main AnswerSelect(Call call, Select.Request.Main request)
    {
        var program = Array.Find(call.User.u_program ?? [], row => row.program_id == request.program_id)
            ?? throw new Refusal(enStatusCode.BadRequest, "The program isn't open.");
        program.new_flag = 0;
        program.last_program_access_date = ServerClock.Text(call.Now);
        return new();
    }
}
