namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>The purpose of a tile in the match master games.</summary>
public enum VocabTileType
{
    /// <summary>A tile that is dragged.</summary>
    Selectable = 0,

    /// <summary>The empty placeholder beside a card.</summary>
    EmptyPlaceholder = 1,

    /// <summary>The card that a dragged tile matches.</summary>
    Target = 2,
}
