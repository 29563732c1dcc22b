namespace Client.Screens.SetupFlow;

public sealed partial class RegionSelectPanel
{
    /// <summary>A row of the region table, with the region's country code and its localised name.</summary>
    public sealed class RegionCsvRow
    {
        public string id { get; set; } = "";

        public string value { get; set; } = "";

        public override string ToString() => $"{id} - {value}";
    }
}
