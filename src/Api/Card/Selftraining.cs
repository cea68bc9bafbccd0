namespace K7.Api.Card.Selftraining;

public static class Request
{
    /// <summary>api/card/selftraining levels a card up by feeding it other cards.</summary>
    public sealed class Main
    {
        public long base_card_no; // the card that levels up
        public long[]? material_card_list; // card numbers of the cards consumed
        // material cards taken from stacks
        public MaterialCardMaterialList.MaterialCardMaterialListObject[]? material_card_material_list;
    }

    public static class MaterialCardMaterialList
    {
        /// <summary>Material cards taken from a stack.</summary>
        public sealed class MaterialCardMaterialListObject
        {
            public int card_id;
            public int num;
        }
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/card/selftraining.</summary>
    public sealed class Main : DeltaBody
    {
        public int great_success_flag; // 1: great success
    }
}
