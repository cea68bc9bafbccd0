namespace K7.Game;

/// <summary>The icon of a stack of practice cards in a list. Holding it shows the card's detail.</summary>
public sealed class MemberStackIcon : CommonLinkIcon
{
    /// <param name="opensOnTap">Whether a tap shows the detail, too.</param>
    public void Show(MaterialCardData stack, bool opensOnTap)
    {
        var icon = GetIcon(AppSceneMember.TagName);
        icon.Object.SetLayerChildren(Object.Layer, true);
        icon.col!.Enabled = false; // this object takes the touches: the list knows of it, and can be dragged by it
        icon.SetTexture(stack.CardId, false, AppSceneMember.TagName);
        icon.SetGroup((Sys.AttrType)stack.attrType);
        icon.EnableGroup(true);
        Object.OnTap(opensOnTap ? Open : null);
        LongTapHelper.Get(Object).OnLongTap = Open;

        void Open() => MemberDialogManager.Instance?.ProfileDialogOpen(stack.CardId);
    }
}
