namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>What a tile of the match master games is for.</summary>
public enum VocabTileType
{
    /// <summary>It is dragged.</summary>
    Selectable = 0,

    /// <summary>The empty place beside a card.</summary>
    EmptyPlaceholder = 1,

    /// <summary>The card that it belongs to.</summary>
    Target = 2,
}
