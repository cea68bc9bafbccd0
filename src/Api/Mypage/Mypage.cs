namespace K7.Api.Mypage.Mypage;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/mypage/mypage, which gives the home screen its login bonuses and alerts.</summary>
    public sealed class Main : DeltaBody
    {
        public MLoginbonus.MLoginbonusObject[]? m_loginbonus; // normal calendar, in day order
        public MLoginbonusLimited.MLoginbonusLimitedObject[]? m_loginbonus_limited; // special campaigns, each in day order
        public MLoginbonusRookie.MLoginbonusRookieObject[]? m_loginbonus_rookie; // beginners' calendar, in day order
        public MLoginbonusJust.MLoginbonusJustObject[]? m_loginbonus_just; // rewards for login days in all, ascending
        public ULoginbonus.ULoginbonusObject? u_loginbonus;
        public ULoginbonusRookie.ULoginbonusRookieObject? u_loginbonus_rookie;
        public ULoginbonusLimited.ULoginbonusLimitedObject[]? u_loginbonus_limited; // campaigns that give something today
        public ULoginbonusJust.ULoginbonusJustObject? u_loginbonus_just;
        public int box_alert_flag; // 1: warn of a full present box
        public int diamond_alert_flag; // 1: show the diamond alert
        public int tapjoy_show_flag; // unused
        public int friend_support_count; // how often friends chose the player's card
        public int friend_flower_count; // flowers received
        public uint total_friend_point; // friend points from both
        public Offerwall_leave.Offerwall_leaveObject[]? offerwall_leave;
    }

    public static class Offerwall_leave
    {
        /// <summary>How many rewarded videos one place still offers today.</summary>
        public sealed class Offerwall_leaveObject
        {
            public int place; // home screen 1, missions 2, LP 3, SP 4, story 5
            public int leave; // views left today
            public int max_cnt; // views a day
            public Offerwall_leave_Item_data.Item_dataObject[]? item_data; // what one view earns
        }
    }

    public static class Offerwall_leave_Item_data
    {
        /// <summary>What one view earns.</summary>
        public sealed class Item_dataObject
        {
            public int type; // Sys.ItemType
            public int num;
            public int? option_id; // which card, item or the like, or null
        }
    }

    public static class MLoginbonus
    {
        /// <summary>A day of the normal login calendar.</summary>
        public sealed class MLoginbonusObject
        {
            public int login_normal_count; // the day, from 1
            public int type; // Sys.ItemType
            public int num;
            public int? option_id; // which card, item or the like, or null
        }
    }

    public static class MLoginbonusJust
    {
        /// <summary>A reward for a round number of login days.</summary>
        public sealed class MLoginbonusJustObject
        {
            public int just_num; // login days that earn it
            public int type; // Sys.ItemType
            public int num;
            public int? option_id;
        }
    }

    public static class MLoginbonusLimited
    {
        /// <summary>A day of a special login campaign.</summary>
        public sealed class MLoginbonusLimitedObject
        {
            public int loginbonus_limited_id; // the campaign
            public int login_limited_count; // the day, from 1
            public int type; // Sys.ItemType
            public int num;
            public int? option_id;
            public uint loginbonus_limited_resource_no; // number of its pictures, Img/LoginBns01 and 02
            public int pre_filename; // character in the picture
            public int post_filename; // and which of the character's pictures
            public string? serif; // what the character says
            public string? op_date;
            public string? ed_date;
        }
    }

    public static class MLoginbonusRookie
    {
        /// <summary>A day of the beginners' login calendar.</summary>
        public sealed class MLoginbonusRookieObject
        {
            public int login_normal_count; // the day, from 1
            public int type; // Sys.ItemType
            public int num;
            public int? option_id;
        }
    }

    public static class ULoginbonus
    {
        /// <summary>Where the player stands in the normal calendar.</summary>
        public sealed class ULoginbonusObject
        {
            public int? login_count; // today's day, from 1; null: no bonus today
        }
    }

    public static class ULoginbonusJust
    {
        /// <summary>The player's login days, when they earn a reward today.</summary>
        public sealed class ULoginbonusJustObject
        {
            public int? login_count; // null: no reward today
        }
    }

    public static class ULoginbonusLimited
    {
        /// <summary>Where the player stands in a special campaign.</summary>
        public sealed class ULoginbonusLimitedObject
        {
            public int loginbonus_limited_id; // the campaign
            public int login_count; // today's day, from 1
        }
    }

    public static class ULoginbonusRookie
    {
        /// <summary>Where the player stands in the beginners' calendar.</summary>
        public sealed class ULoginbonusRookieObject
        {
            public int? login_count; // today's day, from 1; null: no bonus today
        }
    }

    public static class FriendFlower
    {
        /// <summary>Part of the schema, carried by no reply.</summary>
        public sealed class FriendFlowerObject
        {
            public int friend_point;
        }
    }

    public static class FriendSupport
    {
        /// <summary>Part of the schema, carried by no reply.</summary>
        public sealed class FriendSupportObject
        {
            public int friend_point;
        }
    }

    public static class MLoginbonusSpecial
    {
        /// <summary>Part of the schema, carried by no reply.</summary>
        public sealed class MLoginbonusSpecialObject
        {
            public int loginbonus_limited_count;
            public int login_limited_count;
            public int item_type;
            public int num;
            public int? option_id;
            public int loginbonus_limited_resource_no;
            public int card_id;
            public string? serif;
            public string? op_date;
            public string? ed_date;
        }
    }

    public static class ULoginbonusSpecial
    {
        /// <summary>Part of the schema, carried by no reply.</summary>
        public sealed class ULoginbonusSpecialObject
        {
            public int loginbonus_count;
        }
    }
}
