namespace K7.Game;

/// <summary>Who speaks: a slot of the hub, or another object.</summary>
public enum FMessageOwner { Charactor_1, Charactor_2, Charactor_3, Charactor_4, Charactor_5, Charactor_6, Other }
