namespace K7.Game;

/// <summary>The kinds of icon. The names are the keys of the table of templates.</summary>
public enum FEmotionIconType
{
    EmoIcon01, EmoIcon02, EmoIcon03, EmoIcon04, EmoIcon05, EmoIcon06, EmoIcon07, EmoIcon08, EmoIcon09, EmoIcon10,
    EmoIcon11, EmoIcon12, EmoIcon13, EmoIcon14, EmoIcon15, EmoIcon16, EmoIcon17, EmoIcon18, EmoIcon19, EmoIcon20,
}
