namespace Client.GameData.Common;

public sealed partial record OutfitDataDeal
{
    /// <summary>One row of the sheet that lists the deals.</summary>
    public sealed class Buffer
    {
        public string? Category { get; set; }

        public string? Deal { get; set; }
    }
}
