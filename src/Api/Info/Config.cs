namespace K7.Api.Info.Config;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>
    /// The answer to api/info/config, which tells the client where everything lies: base URLs, web pages, service switches.
    /// </summary>
    public sealed class Main
    {
        public int apple_review_change_flag; // 1: ask again, at base_url_apple_review
        public int delete_manifesto_flag; // unused
        public int is_refund; // other than 0: the service has ended and refunds are processed
        // replaces the API's base URL for the rest of the run when apple_review_change_flag is 1
        public string? base_url_apple_review;
        public string? base_url_resource; // root of the asset manifest and files
        public string? base_url_image; // root of the banner pictures
        public string? url_store; // where a newer version is to be had
        public string? url_mainte;
        public string? url_news_all;
        public string? url_news_event;
        public string? url_news_trouble;
        public string? url_scout; // ?scout_id= and the id are added
        public string? url_specified; // commercial transactions notice
        public string? url_settlement; // payment notice
        public string? url_before_inquiry; // shown before an inquiry
        public string? url_terms;
        public string? url_privacypolicy;
        public string? url_right;
        public string? url_help;
        public string? url_actors_help; // help on the members screen
        public string? url_transfer_twitter; // takeover by social network
        public string? url_backup_twitter; // backup by social network
        public string? url_daily_lesson; // lesson schedule; ?event_id= and the id are added
        public string? url_cheer_result; // ?event_id= and the id are added
        public string? url_cheer_point_description; // ?event_id= and the id are added
        public string? url_anniv_point_description; // ?event_id= and the id are added
        public string? url_offerwall_history;
        public string? url_offerwall_help;
        public string? url_refund_processing;
    }
}
