namespace Client.GameData.Common;

public sealed partial class OutfitData
{
    /// <summary>One row of the sheet that lists the outfits.</summary>
    public sealed class Buffer
    {
        public string? Category { get; set; }

        public string? Type { get; set; }

        public int Cost { get; set; }

        public string? Suit { get; set; }

        public string? Asset { get; set; }

        public string? Param1 { get; set; }

        public string? Param2 { get; set; }

        public string? Completed { get; set; }
    }
}
