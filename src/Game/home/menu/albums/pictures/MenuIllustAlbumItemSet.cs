/*
 * Switches the album's list between sections by giving picture objects a new parent, so a switch
 * creates and destroys nothing. The objects shown hang under link_Item, and the others wait on the
 * scene's m_partObj shelves.
 */
using Section = K7.Game.MenuIllustAlbumTab.Section;

namespace K7.Game;

/// <summary>Hangs the pictures of one part on the list, and puts away those of the part before.</summary>
public sealed class MenuIllustAlbumItemSet : Component
{
    [Authored] private UIScrollViewCamera uIScrollViewCamera = null!;
    [Authored] private SceneObject link_Item = null!;

    public void FirstPartSet(Section rearSection) => Show(Section.First, rearSection);

    public void SecondPartSet(Section rearSection) => Show(Section.Second, rearSection);

    public void ThirdPartSet(Section rearSection) => Show(Section.Third, rearSection);

    public void OtherSet(Section rearSection) => Show(Section.Other, rearSection);

    public void Show(Section section, Section rearSection)
    {
        var shelves = AppSceneMenuIllustAlbum.Instance!.m_partObj;
        // None marks the first selection, when no pictures need to go back. Otherwise the list
        // must be emptied before it is filled, or the new pictures would land on the old shelf
        // too.
        if (rearSection != Section.None)
            MoveAll(link_Item, shelves[rearSection - Section.First]);
        // Shelves count from 0 and sections from First, so Second (2) takes shelf 1.
        MoveAll(shelves[section - Section.First], link_Item);
        uIScrollViewCamera.Reposition();
    }

    private static void MoveAll(SceneObject from, SceneObject to)
    {
        // SetParent takes the item out of from.Children, so the first child is read afresh until
        // none is left. The two parents must differ, or the loop would not end.
        while (from.Children is [var item, ..])
            item.SetParent(to);
    }
}
